/*
 * Draws a search field that keeps its text in a small form and passes it on through
 * onSearchOption. It filters nothing itself, so the caller decides when the text is applied and to
 * which options.
 */
import { View } from 'react-native';
import { TextField } from '@/mobile-ui-library/form/TextField';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

export const ListingsFiltersWizardSearch = ({
  onSearchOption,
}: {
  onSearchOption: (text: string) => void;
}) => {
  // This form belongs to the field alone, so the typed text doesn't become one of the chosen
  // filters.
  const { register, unregister, watch, setValue } = useForm<{ search: string }>();
  return (
    <View className="px-300 py-250">
      <TextField
        name="search"
        register={register}
        unregister={unregister}
        watch={watch}
        setValue={setValue}
        placeholder={t('common:search')}
        prefix={<BaseIcon name="Search" style={{ fontSize: 24, color: colors['color-content-secondary'] }} />}
        onChange={onSearchOption}
      />
    </View>
  );
};
