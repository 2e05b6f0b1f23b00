/*
 * Shows one phone number of a seller under a numbered label, with buttons for the ways to get in
 * touch. The picture takes precedence over the text when there is one. The buttons work from the
 * number itself, whichever of the two is shown.
 */
import { View } from 'react-native';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import { TextH4Small } from '@/mobile-ui-library/text/TextH4Small';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { PreferredContactMethod } from '@/shared-common/schema.generated';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { PhoneNumberAction } from './PhoneNumberAction';
import { formatPhoneNumberForDisplay, getContactActions, type PhoneRecord } from './phoneNumbers';

/**
 * Counts from zero, so an index of 0 is labelled as number 1.
 */
type Props = PhoneRecord & { index: number };

/** A number as text, or as the picture that keeps it from being collected by machines. */
export const PhoneNumberItem = ({
  index,
  number,
  countryCode,
  extension,
  image,
  preferredContactMethod,
}: Props) => {
  const phoneNumberData = { countryCode, number, extension };
  // No number means no buttons, even if there is a picture, since a link needs the digits. With
  // TextAndCall there are two actions, so isTextOnly is false for both.
  const actions = number ? getContactActions(preferredContactMethod) : [];
  return (
    <View className="gap-200">
      <View className="gap-50">
        <TextPStandard className="text-content-secondary">
          {t('phoneNumber:modal.phoneLabel', { number: index + 1 })}
        </TextPStandard>
        {image ? (
          <BaseImage
            source={{ uri: image }}
            contentFit="cover"
            accessibilityLabel={t('phoneNumber:modal.phoneLabel', { number: index + 1 })}
            className="h-[40px] w-[400px] max-w-full"
          />
        ) : (
          <TextH4Small selectable>
            {formatPhoneNumberForDisplay({
              ...phoneNumberData,
              displayConfig: marketplace.phoneNumberDisplayConfig,
            })}
          </TextH4Small>
        )}
      </View>
      {actions.length > 0 && (
        <View className="flex-row justify-between">
          {actions.map((type) => (
            <PhoneNumberAction
              key={type}
              type={type}
              isTextOnly={type === PreferredContactMethod.Text && actions.length === 1}
              phoneNumberData={phoneNumberData}
            />
          ))}
        </View>
      )}
    </View>
  );
};
