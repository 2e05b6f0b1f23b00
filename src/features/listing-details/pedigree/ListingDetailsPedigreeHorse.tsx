/*
 * Draws one box of the pedigree, with the label above the horse's name. Boxes that aren't top
 * level are indented to leave room for the trunk's branches, and z-10 lifts each box above the
 * trunk.
 */
import { View } from 'react-native';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';

type Props = { value?: string; label?: string; topLevel?: boolean };

/**
 * An empty name counts as unknown, just like a missing one.
 */
export const ListingDetailsPedigreeHorse = ({ value, label, topLevel = false }: Props) => (
  <View className={`z-10 mb-300 rounded-[8px] bg-grey-50 px-[14px] py-[6px] ${topLevel ? '' : 'ml-400'}`}>
    <TextPCaption className="text-grey-500">{label}</TextPCaption>
    <TextPStandard className="text-grey-700">{value || t('listingDetails:unknownValue')}</TextPStandard>
  </View>
);
