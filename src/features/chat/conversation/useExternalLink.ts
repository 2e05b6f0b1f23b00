import { useState } from 'react';
import { isTrustedDomain } from '@/shared-frontend/chat/isTrustedDomain';

type Press = { additionalInfo?: unknown; defaultHandler?: () => void; emitter?: string };

const linkEmitters: readonly (string | undefined)[] = ['textLink', 'card'];

const urlOf = ({ additionalInfo }: Press) => {
  const url = additionalInfo && typeof additionalInfo === 'object' && Reflect.get(additionalInfo, 'url');
  return typeof url === 'string' ? url : undefined;
};

/** Asks before a link leads out of the site. Everything else that is pressed does what it always does. */
export const useExternalLink = () => {
  const [isExternalLinkModalVisible, setIsExternalLinkModalVisible] = useState(false);
  const [pending, setPending] = useState<{ open?: () => void }>({});

  const onPressMessage = (press: Press) => {
    const url = linkEmitters.includes(press.emitter) ? urlOf(press) : undefined;
    if (!url || isTrustedDomain(url)) {
      press.defaultHandler?.();
      return;
    }
    setPending({ open: press.defaultHandler });
    setIsExternalLinkModalVisible(true);
  };
  const handleStayOn = () => {
    setIsExternalLinkModalVisible(false);
    setPending({});
  };
  const handleContinue = () => {
    handleStayOn();
    pending.open?.();
  };

  return {
    isExternalLinkModalVisible,
    setIsExternalLinkModalVisible,
    onPressMessage,
    handleContinue,
    handleStayOn,
  };
};
