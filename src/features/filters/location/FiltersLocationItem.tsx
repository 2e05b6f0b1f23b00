/*
 * One row of the suggestion list: the name of a place above the name of what it lies in. Both
 * texts come from describeSuggestion, while a press hands back the whole item, so the caller gets
 * the place and not its label.
 */
import { Pressable } from 'react-native';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import type { SearchLocationV3 } from '@/shared-common/schema.generated';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { describeSuggestion } from './searchLocationNames';

type Props = { item: SearchLocationV3; onItemPress: (place: SearchLocationV3) => void };

export const FiltersLocationItem = ({ item, onItemPress }: Props) => {
  // The name may carry mark tags, which RichText below draws in semibold; an empty parent leaves
  // out the second line.
  const { name, parent } = describeSuggestion(item, marketplace);
  return (
    <Pressable
      role="button"
      testID={`filters-location-autocomplete-item-${item.urlTree}`}
      className="min-h-[56px] justify-center bg-surface-primary px-300 py-200 active:bg-grey-50"
      onPress={() => onItemPress(item)}
    >
      <TextPStandard>
        <RichText text={name} components={{ mark: TextH6SemiBold }} />
      </TextPStandard>
      {parent ? (
        <TextPCaption className="text-content-secondary">
          {t('common:in')} {parent}
        </TextPCaption>
      ) : null}
    </Pressable>
  );
};
