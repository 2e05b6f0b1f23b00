import { useState } from 'react';
import { isOpenable } from '@/platform/isOpenable';
import { isTrustedDomain } from '@/shared-frontend/chat/isTrustedDomain';
import { getPressedAddress, isOwnFile, leadsOut, type MessagePress } from './getPressedAddress';

/** Asks before a link, a card or a file leads out of the site. Other presses do what they always do. */
export const useExternalLink = () => {
  const [isExternalLinkModalVisible, setIsExternalLinkModalVisible] = useState(false);
  // The address stays while the question fades away.
  const [pending, setPending] = useState<{ address: string; open?: () => void }>();

  const onPressMessage = (press: MessagePress) => {
    if (!leadsOut(press)) return press.defaultHandler?.();
    const address = getPressedAddress(press);
    if (!address) return;
    const isFile = press.emitter === 'fileAttachment';
    if (isTrustedDomain(address) || (isFile && isOwnFile(address))) {
      press.defaultHandler?.();
    } else if (isOpenable(address)) {
      setPending({ address, open: press.defaultHandler });
      setIsExternalLinkModalVisible(true);
    }
  };
  const handleStayOn = () => setIsExternalLinkModalVisible(false);
  const handleContinue = () => {
    if (isExternalLinkModalVisible) pending?.open?.();
    handleStayOn();
  };

  return {
    isExternalLinkModalVisible,
    setIsExternalLinkModalVisible,
    address: pending?.address,
    onPressMessage,
    handleContinue,
    handleStayOn,
  };
};
