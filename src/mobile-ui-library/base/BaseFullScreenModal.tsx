import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { KeyboardRoom } from '../KeyboardRoom';

type Props = {
  visible?: boolean;
  onRequestClose?: () => void;
  statusBarTranslucent?: boolean;
  children?: ReactNode;
};

export const BaseFullScreenModal = ({ statusBarTranslucent = false, children, ...props }: Props) => (
  <Modal
    animationType="slide"
    presentationStyle="fullScreen"
    statusBarTranslucent={statusBarTranslucent}
    {...props}
  >
    <KeyboardRoom>{children}</KeyboardRoom>
  </Modal>
);
