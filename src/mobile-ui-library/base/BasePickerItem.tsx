import { Pressable, View } from 'react-native';
import { t } from '@/translations/i18n';
import { BaseIcon } from '../icon/BaseIcon';
import { TextPStandard } from '../text/TextPStandard';
import { colors } from '../theme/theme';

export type PickerValue = string | number;
export type PickerOption = { value: PickerValue; label?: string; key?: string };

type Props = {
  item: PickerOption;
  onPress: (value: PickerValue) => void;
  selectedOption?: PickerValue | null;
  testID?: string;
};

export const BasePickerItem = ({ item, onPress, selectedOption, testID }: Props) => {
  const isSelected = selectedOption === item.value;
  return (
    <Pressable
      role="option"
      aria-selected={isSelected}
      testID={testID}
      className="min-h-[40px] justify-center px-300 py-200 active:bg-grey-50"
      onPress={() => onPress(item.value)}
    >
      <View>
        {isSelected && (
          <View className="absolute top-1/2 -left-300 -mt-[5px] size-[10px]">
            <BaseIcon name="Checkmark" style={{ fontSize: 10, color: colors['grey-700'] }} />
          </View>
        )}
        <TextPStandard className="text-grey-700">{item.label || (item.key && t(item.key))}</TextPStandard>
      </View>
    </Pressable>
  );
};
