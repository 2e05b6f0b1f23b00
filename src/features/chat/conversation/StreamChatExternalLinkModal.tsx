import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { readableAddress } from './getPressedAddress';

type Props = {
  isExternalLinkModalVisible: boolean;
  /** What "Continue anyway" opens. */
  address?: string;
  handleStayOn: () => void;
  handleContinue: () => void;
};

const site = { marketplace: marketplace.name };

const webTexts = {
  heading: 'chat:externalLinkModalHeading',
  description: 'chat:externalLinkModalDescription',
};
const mailTexts = {
  heading: 'chat:externalLinkModalMailHeading',
  description: 'chat:externalLinkModalMailDescription',
};

export const StreamChatExternalLinkModal = ({
  isExternalLinkModalVisible,
  address = '',
  handleStayOn,
  handleContinue,
}: Props) => {
  const texts = /^mailto:/i.test(address) ? mailTexts : webTexts;
  return (
    <BaseModal
      visible={isExternalLinkModalVisible}
      waitForLayout
      title={t('chat:externalLinkModalTitle')}
      onRequestClose={handleStayOn}
      footer={
        <View className="gap-200 px-300 pt-400">
          <Button size="large" onPress={handleStayOn}>
            {t('chat:externalLinkModalStayOn', site)}
          </Button>
          <Button
            variant="ghost-primary"
            size="large"
            icon={({ color, size }) => <BaseIcon name="LinkExternal" style={{ color, fontSize: size }} />}
            onPress={handleContinue}
          >
            {t('chat:externalLinkModalContinue')}
          </Button>
        </View>
      }
    >
      <TextH3PalmMedium testID="external-link-modal-heading">{t(texts.heading, site)}</TextH3PalmMedium>
      <TextH6SemiBold testID="external-link-modal-address" className="mt-200 wrap-anywhere">
        {readableAddress(address)}
      </TextH6SemiBold>
      <TextPStandard testID="external-link-modal-description" className="mt-200 text-content-secondary">
        {t(texts.description, site)}
      </TextPStandard>
    </BaseModal>
  );
};
