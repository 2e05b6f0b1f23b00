/*
 * Slides its children in over the full screen, inside a `KeyboardRoom`. Whether it is open stays
 * with the caller: a request to close is only passed on.
 */
import type { ReactNode } from 'react';
import { KeyboardRoom } from '../KeyboardRoom';
import { ScreenModal } from './ScreenModal';

type Props = {
  visible?: boolean;
  onRequestClose?: () => void;
  statusBarTranslucent?: boolean;
  children?: ReactNode;
};

export const BaseFullScreenModal = ({ statusBarTranslucent = false, children, ...props }: Props) => (
  <ScreenModal
    animationType="slide"
    presentationStyle="fullScreen"
    statusBarTranslucent={statusBarTranslucent}
    {...props}
  >
    <KeyboardRoom>{children}</KeyboardRoom>
  </ScreenModal>
);
