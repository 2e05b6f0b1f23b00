import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import { FILTER_ROUTE, ROOT_ROUTE } from '@/navigation/routes';
import { t } from '@/translations/i18n';

/** Opens the filters panel. The badge counts what a person chose there. */
export const FiltersButton = ({ appliedFiltersCount }: { appliedFiltersCount: number }) => {
  const navigation = useNavigation();
  const openFilters = () =>
    navigation.navigate(ROOT_ROUTE.Filters, { screen: FILTER_ROUTE.Main, params: { category: undefined } });

  return (
    <TouchableOpacity
      role="button"
      testID="search-bar-filters-button"
      className="flex-1 items-center justify-center gap-100"
      onPress={openFilters}
    >
      <View>
        <BaseIcon name="Filters" style={{ fontSize: 24, color: colors['color-action-primary'] }} />
        {appliedFiltersCount > 0 && (
          <View className="absolute -top-[6px] left-[16px] h-[22px] min-w-[22px] items-center justify-center rounded-[11px] border-2 border-surface-primary bg-action-secondary px-100">
            <TextPCaptionSemiBold className="text-[10px] leading-[18px] text-yellow-900">
              {appliedFiltersCount}
            </TextPCaptionSemiBold>
          </View>
        )}
      </View>
      <TextPCaptionSemiBold numberOfLines={1} className="text-action-primary">
        {t('common:filters')}
      </TextPCaptionSemiBold>
    </TouchableOpacity>
  );
};
