/*
 * Shows the advert's text and the pet's text as one selectable block under a heading, followed by
 * the advert number if there is one.
 */
import { View } from 'react-native';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';

type Props = {
  description?: string | null;
  petDescription?: string | null;
  listingNumber?: number | null;
};

/**
 * `filter(Boolean)` drops null and empty texts before the join, so a lone text gets no stray blank
 * lines. The number is tested with a ternary because `0 &&` would leave a bare 0 outside a text
 * element.
 */
export const PetDetailsDescription = ({ description, petDescription, listingNumber }: Props) => (
  <View className="gap-300">
    <TextH3PalmMedium role="heading">{t('listingDetails:description')}</TextH3PalmMedium>
    <TextPStandard selectable className="text-content-secondary">
      {[description, petDescription].filter(Boolean).join('\n\n')}
    </TextPStandard>
    {listingNumber ? (
      <TextPStandard className="text-content-secondary">
        {t('listingDetails:advertId')}: <TextPStandard>{listingNumber}</TextPStandard>
      </TextPStandard>
    ) : null}
  </View>
);
