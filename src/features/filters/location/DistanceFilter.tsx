/*
 * Draws the distance picker from the radius part of the view model, or nothing when that is
 * hidden.
 */
import { BasePicker } from '@/mobile-ui-library/base/BasePicker';
import type { PickerValue } from '@/mobile-ui-library/base/BasePickerItem';
import { spacing } from '@/mobile-ui-library/theme/spacing';
import type { LocationViewModel } from '../model/FilterViewModel';

type Props = {
  radius: LocationViewModel['radius'];
  /**
   * Left out, the picker shows disabledValue while disabled and defaultValue otherwise; a value of
   * 0 counts as given.
   */
  value?: number;
  onRadiusChange: (value: PickerValue) => void;
};

export const DistanceFilter = ({ radius, value, onRadiusChange }: Props) => {
  const { options, hidden, disabled, defaultValue, disabledValue } = radius;
  if (hidden) return null;
  return (
    <BasePicker
      options={options}
      disabled={disabled}
      selectedOption={value ?? (disabled ? disabledValue : defaultValue)}
      onChange={onRadiusChange}
      customStyles={{ marginTop: spacing['spacing-250'] }}
      testID="filters-radius"
    />
  );
};
