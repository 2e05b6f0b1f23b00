/*
 * Draws the search input above a list of options, with a clear link beside it when `onClear` is
 * given. The input is controlled: `value` comes from the caller, and typing shows only after
 * `onChangeText` has led to a new `value`.
 */
import { View } from 'react-native';
import { BaseInput } from '@/mobile-ui-library/base/BaseInput';
import { BaseLink } from '@/mobile-ui-library/base/BaseLink';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { colors } from '@/mobile-ui-library/theme/theme';
import { capitalize } from '@/shared-frontend/search/capitalize';
import { t } from '@/translations/i18n';

/**
 * `title` is used only for the placeholder, after the translated word for search. `onClear` is
 * separate from `value`: pressing the link does not itself empty the search text.
 */
type Props = { title: string; value: string; onChangeText: (text: string) => void; onClear?: () => void };

/** `onClear` removes what is chosen; without it there is nothing to remove. */
export const SelectSearchBar = ({ title, value, onChangeText, onClear }: Props) => (
  <View className="flex-row items-center gap-300 border-b border-border-secondary bg-surface-primary px-300 py-250">
    <View className="flex-1">
      <BaseInput
        value={value}
        onChangeText={onChangeText}
        placeholder={`${t('common:search')} ${title}`}
        disablePlaceholderRenderedAsLabel
        prefix={<BaseIcon name="Search" style={{ fontSize: 24, color: colors['green-500'] }} />}
        testID="filter-breed-search-input"
      />
    </View>
    {onClear && <BaseLink role="button" text={capitalize(t('common:clear'))} onPress={onClear} />}
  </View>
);
