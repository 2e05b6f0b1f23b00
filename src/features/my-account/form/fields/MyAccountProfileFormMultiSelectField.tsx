/*
 * Lets the user build a list of choices: each chosen option is a button that removes it, and a row
 * below opens a separate screen to add another. The component keeps no list itself. It gets the
 * selected options from its owner and answers with functions that turn the current values into the
 * new ones, and the owner applies them.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { ControlBorder } from '@/mobile-ui-library/base/ControlBorder';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { MY_ACCOUNT_ROUTE } from '@/navigation/routes';
import { getLanguage, t } from '@/translations/i18n';
import type { BreedsListParams, Option } from '../../myAccountParams';
import type { FieldOption } from '../MyAccountProfileFormField';

type Props = {
  label: string;
  placeholder: string;
  options: FieldOption[];
  /**
   * Labels here are already translated; `label`, `placeholder` and the keys in `options` are not.
   */
  selectedOptions: Option[];
  disabled?: boolean;
  /**
   * Takes a function and not a finished list, so that the owner can apply it to the values of that
   * moment.
   */
  onChange: (change: (values: string[]) => string[]) => void;
};

/** What can still be chosen, by name. */
const makeChoices = (options: FieldOption[], selected: Option[]): Option[] => {
  // Values already chosen are not offered again, and options without a key are skipped because
  // they have no text to show.
  const taken = new Set(selected.map(({ value }) => value));
  // Sorts by the rules of the current language; comparing plain strings would put accented letters
  // after "z".
  const { compare } = new Intl.Collator(getLanguage());
  return options
    .flatMap(({ key, value }) => (key && !taken.has(value) ? [{ value, label: t(key) }] : []))
    .sort((one, other) => compare(one.label, other.label));
};

export const MyAccountProfileFormMultiSelectField = ({
  label,
  placeholder,
  options,
  selectedOptions,
  disabled = false,
  onChange,
}: Props) => {
  const navigation = useNavigation();
  // The choices are worked out at the press, so the opened screen keeps that list even if the
  // selection changes meanwhile.
  const openList = () => {
    const params: BreedsListParams = {
      options: makeChoices(options, selectedOptions),
      header: t(label),
      // Appends to the values as they are when the option is picked, not to those seen when the
      // list was opened.
      onSelect: ({ value }) => onChange((values) => [...values, value]),
    };
    navigation.navigate(MY_ACCOUNT_ROUTE.BreedsList, params);
  };
  return (
    <View className="gap-200 border-border-secondary border-t py-400">
      <TextH6SemiBold role="heading">{t(label)}</TextH6SemiBold>
      {selectedOptions.length > 0 && (
        <View className="flex-row flex-wrap gap-100">
          {selectedOptions.map((option) => (
            <Button
              key={option.value}
              size="small"
              accessibilityLabel={`${option.label}, ${t('common:clear')}`}
              onPress={() => onChange((values) => values.filter((value) => value !== option.value))}
            >
              {({ color }) => (
                <>
                  {option.label} <BaseIcon name="Close" style={{ fontSize: 12, color }} />
                </>
              )}
            </Button>
          ))}
        </View>
      )}
      <TouchableOpacity
        role="button"
        aria-label={`${t(label)}, ${t(placeholder)}`}
        disabled={disabled}
        className={`h-[48px] flex-row items-center justify-between rounded-[8px] px-300 ${disabled ? 'bg-action-disabled' : ''}`}
        onPress={openList}
      >
        <TextPStandard className="text-grey-500">{t(placeholder)}</TextPStandard>
        <BaseIcon name="ArrowDown" style={{ fontSize: 16, color: colors['grey-500'] }} />
        <ControlBorder />
      </TouchableOpacity>
    </View>
  );
};
