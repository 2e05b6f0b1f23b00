import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { findCategoryMainAttribute } from '@/shared-common/catalogue/findCategoryAttributes';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { categoriesInfo } from '@/sites';
import { t } from '@/translations/i18n';
import { useSearchBar } from './useSearchBar';
import { useSearchBarTexts } from './useSearchBarTexts';
import { useWizardOpening } from './useWizardOpening';

const SearchBarTexts = ({ filters }: { filters: ListingsFilters }) => {
  const mainAttributeName = findCategoryMainAttribute(categoriesInfo, filters.category)?.name;
  const { mainText, secondaryText } = useSearchBarTexts({ filters, mainAttributeName });
  if (!filters.category) {
    return (
      <TextPStandard numberOfLines={1} className="text-content-secondary">
        {t('header:searchInputPlaceholder')}
      </TextPStandard>
    );
  }
  return (
    <>
      {mainText ? (
        <TextPCaption numberOfLines={1} className="text-content-secondary">
          {mainText}
        </TextPCaption>
      ) : null}
      <TextH6SemiBold numberOfLines={1}>{secondaryText}</TextH6SemiBold>
    </>
  );
};

/** Holds the wizard's form, from its first opening on: before that it would only hold up the start. */
const WizardForm = ({ opening }: { opening: number }) => {
  useWizardOpening(opening);
  return null;
};

/** What is being searched. A press leads to the wizard, the cross back to the site's first search. */
export const SearchBar = () => {
  const { filters, openings, openWizard, clear } = useSearchBar();
  const isClearable = Object.keys(filters).length > 0;

  return (
    <View className="h-[56px] justify-center">
      <TouchableOpacity
        role="button"
        testID="search-bar"
        className={`h-full flex-row items-center gap-250 rounded-[28px] bg-surface-background pl-300 ${isClearable ? 'pr-700' : 'pr-300'}`}
        onPress={openWizard}
      >
        <BaseIcon name="Search" style={{ fontSize: 24, color: colors['color-content-secondary'] }} />
        <View className="flex-1">
          <SearchBarTexts filters={filters} />
        </View>
      </TouchableOpacity>
      {isClearable && (
        <TouchableOpacity
          role="button"
          accessibilityLabel={t('common:clear')}
          className="absolute right-0 h-full w-[48px] items-center justify-center"
          onPress={clear}
        >
          <BaseIcon name="Close" style={{ fontSize: 16, color: colors['color-content-secondary'] }} />
        </TouchableOpacity>
      )}
      {openings > 0 && <WizardForm opening={openings} />}
    </View>
  );
};
