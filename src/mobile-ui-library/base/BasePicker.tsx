/*
 * Shows the chosen option in a box and opens the list of options in a dialog without a header. The
 * choice belongs to the caller: a press on an item reports its value and closes the list, and the
 * box changes only when `selectedOption` does. What is kept here is just whether the list is open.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BaseIcon } from '../icon/BaseIcon';
import { RequiredMark } from '../RequiredMark';
import { TouchableOpacity } from '../TouchableOpacity';
import { TextPCaption } from '../text/TextPCaption';
import { TextPStandard } from '../text/TextPStandard';
import { joinClasses } from '../theme/joinClasses';
import { colors } from '../theme/theme';
import { BaseModal } from './BaseModal';
import { BasePickerItem, type PickerOption, type PickerValue } from './BasePickerItem';
import { ControlBorder } from './ControlBorder';
import { ControlNotes } from './ControlNotes';
import { useControlDescription } from './useControlDescription';

type Props = {
  /**
   * Values must differ from each other: they are the React keys of the items, and the lookup of
   * the chosen option stops at the first match.
   */
  options: PickerOption[];
  selectedOption?: PickerValue | null;
  onChange: (value: PickerValue) => void;
  placeholder?: string;
  /** Also marks the label. */
  isRequired?: boolean;
  'aria-required'?: boolean;
  hasError?: boolean;
  errorMessage?: ReactNode;
  disabled?: boolean;
  /** The closed box shows the option's value instead of its label. */
  showValue?: boolean;
  /** A drawing of the site before the text. */
  iconName?: string;
  customStyles?: StyleProp<ViewStyle>;
  /** For a picker whose name stands above it. */
  accessibilityLabel?: string;
  /**
   * Marks the closed box only. The items carry ids made from their values, such as
   * "base-picker-item-5" for the value 5.
   */
  testID?: string;
};

export const BasePicker = ({
  options,
  selectedOption,
  onChange,
  placeholder,
  isRequired,
  'aria-required': isNeeded,
  hasError,
  errorMessage,
  disabled = false,
  showValue = false,
  iconName,
  customStyles,
  accessibilityLabel = placeholder,
  testID,
}: Props) => {
  // Drives the dialog, the active border, the arrow's colour and the expanded state that screen
  // readers hear, so these cannot drift apart.
  const [isOpen, setIsOpen] = useState(false);
  // Null, undefined and an empty string mean that nothing is chosen. The value 0 does count as a
  // choice, since it becomes "0"; a plain truth test would lose it.
  const isSelected = selectedOption != null && String(selectedOption) !== '';
  // The comparison is strict, so a selected "5" does not find an option whose value is the number
  // 5. Without a match the box falls back on the title.
  const option = options.find(({ value }) => value === selectedOption);
  // For an option with the value "kg" and the label "Kilogram", `showValue` puts "kg" in the box.
  // The spoken name uses the same text, while the list gets the whole option either way.
  const text = showValue ? option?.value : option?.label;
  const { notesId, described } = useControlDescription({
    isRequired,
    'aria-required': isNeeded,
    hasError,
    errorMessage,
    isFilled: isSelected,
  });
  // Used in two places: in the text's own place while no option is found, and as a small caption
  // above the text once something is chosen. The mark for a required field goes with it to both.
  const title = (
    <>
      {placeholder}
      {isRequired && <RequiredMark />}
    </>
  );

  return (
    <View className="w-full" style={customStyles}>
      <TouchableOpacity
        role="combobox"
        aria-label={[accessibilityLabel, text].filter(Boolean).join(', ')}
        aria-expanded={isOpen}
        {...described}
        testID={testID}
        disabled={disabled}
        className={joinClasses(
          'h-[48px] w-full flex-row items-center rounded-[8px] border border-transparent px-300',
          disabled && 'bg-action-disabled',
        )}
        onPress={() => setIsOpen(!isOpen)}
      >
        {iconName && (
          <View className="mr-[5px]">
            <BaseIcon svg name={iconName} />
          </View>
        )}
        <View className="flex-1">
          {isSelected && placeholder ? (
            <TextPCaption numberOfLines={1} className="text-grey-500">
              {title}
            </TextPCaption>
          ) : null}
          <TextPStandard
            numberOfLines={1}
            className={`pr-[20px] ${isSelected ? 'text-grey-700' : 'text-grey-500'}`}
          >
            {option ? text : title}
          </TextPStandard>
        </View>
        {!disabled && (
          <View className="absolute right-300">
            <BaseIcon
              name="ArrowDown"
              style={{ fontSize: 16, color: isOpen ? colors['grey-500'] : colors['grey-300'] }}
            />
          </View>
        )}
        <ControlBorder isActive={isOpen} hasError={hasError} />
      </TouchableOpacity>
      <ControlNotes id={notesId} errorMessage={errorMessage} />
      <BaseModal noHeader title={accessibilityLabel} visible={isOpen} onRequestClose={() => setIsOpen(false)}>
        {options.map((item) => (
          <BasePickerItem
            key={item.value}
            item={item}
            selectedOption={selectedOption}
            testID={`base-picker-item-${item.value}`}
            onPress={(value) => {
              // The value is reported before the list closes, and there is no step to confirm it.
              // A tap beside the card closes the list without coming through here, so the old
              // choice stands.
              onChange(value);
              setIsOpen(false);
            }}
          />
        ))}
      </BaseModal>
    </View>
  );
};
