import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { useContext } from 'react';
import { Modal, type ModalProps } from 'react-native';

const ModalOfScreen = ({ visible, ...props }: ModalProps) => (
  <Modal {...props} visible={useIsFocused() && visible} />
);

/** A link or a notification can open another screen: a dialog must not cover that one, and waits on its own. */
export const ScreenModal = (props: ModalProps) =>
  useContext(NavigationContext) ? <ModalOfScreen {...props} /> : <Modal {...props} />;
