import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { ModalToasts } from '../toast/ModalToasts';

const ModalWithToasts = ({ children, ...props }: ModalProps) => (
  <Modal {...props}>
    {children}
    {/* While a closed one fades away, the next window has them already. */}
    {props.visible !== false && <ModalToasts isFullScreen={!props.transparent} />}
  </Modal>
);

const ModalOfScreen = ({ visible, ...props }: ModalProps) => (
  <ModalWithToasts {...props} visible={useIsFocused() && visible} />
);

/**
 * A link or a notification can open another screen: a dialog must not cover that one, and waits on its own. Most dialogs
 * of a page are never opened, and none is drawn before.
 */
export const ScreenModal = (props: ModalProps) => {
  const isOfScreen = useContext(NavigationContext) !== undefined;
  const isOpen = props.visible !== false;
  const [wasOpened, setWasOpened] = useState(isOpen);
  if (isOpen && !wasOpened) setWasOpened(true);
  if (!wasOpened) return null;
  return isOfScreen ? <ModalOfScreen {...props} /> : <ModalWithToasts {...props} />;
};
