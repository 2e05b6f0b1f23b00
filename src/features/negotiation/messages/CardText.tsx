import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { Text, type TextVariant } from '@/mobile-ui-library/text/Text';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { externalLinks } from '@/sites';
import { RichText } from '@/translations/RichText';
import { MessageLink } from './MessageLink';
import type { MessageProps } from './MessageProps';

type Props = Pick<MessageProps, 'channel' | 'currentUser' | 'message'> & {
  textKey?: string;
  /** Some texts name the pet that was meant then, others the one that is meant now. */
  petName?: string;
  variant?: TextVariant;
};

/** What a card says: dark while it is live. */
export const CardText = ({
  textKey,
  channel,
  currentUser,
  message,
  petName,
  variant = 'p-standard',
}: Props) => {
  if (!textKey) return null;
  const color = message.isHistoric ? 'text-content-secondary' : 'text-content-primary';
  return (
    <Text variant={variant} className={color}>
      <RichText
        i18nKey={textKey}
        values={{
          buyerName: channel.member,
          sellerName: channel.member,
          price: message.formattedPrice,
          numberOfPets: message.numberOfPets,
          petName,
        }}
        components={{
          b:
            variant === 'p-caption' ? (
              <TextPCaptionSemiBold className={color} />
            ) : (
              <TextH6SemiBold className={color} />
            ),
          // A drawing by itself would take a line of its own in the browser.
          logo: (
            <View>
              <BaseIcon svg name="smallLogo" height={16} />
            </View>
          ),
          paymentTerms: (
            <MessageLink
              link={currentUser.isSeller ? externalLinks.paymentTerms : externalLinks.guaranteeTerms}
            />
          ),
          kycVerification: <MessageLink link={externalLinks.kycVerificationInfo} />,
        }}
      />
    </Text>
  );
};
