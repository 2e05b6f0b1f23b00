/*
 * Shows text inputs, pickers, switches and checkboxes in their different states. Several controls
 * share one piece of state, so changing one visibly moves others. Some are given constant values
 * instead, to keep a particular look on show. The last part repeats the same four controls for
 * each entry of `states`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { BaseDatePicker } from '@/mobile-ui-library/base/BaseDatePicker';
import { BaseInput } from '@/mobile-ui-library/base/BaseInput';
import { BasePicker } from '@/mobile-ui-library/base/BasePicker';
import type { PickerValue } from '@/mobile-ui-library/base/BasePickerItem';
import { BaseSwitch } from '@/mobile-ui-library/base/BaseSwitch';
import { Checkbox } from '@/mobile-ui-library/Checkbox';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { Label } from '@/mobile-ui-library/Label';
import { colors } from '@/mobile-ui-library/theme/theme';
import { GallerySection } from './GallerySection';

/**
 * The first value is 0, which is falsy but a real choice. The picker with `selectedOption={0}`
 * shows it as such, distinct from nothing chosen.
 */
const options = [
  { value: 0, label: 'Any age' },
  { value: 1, label: 'Up to a year' },
  { value: 2, label: 'Older' },
];

/**
 * `name` is split off for the labels and the key, and the rest is spread as props. The first entry
 * therefore adds no props and shows the plain control.
 */
const states = [
  { name: 'enabled' },
  { name: 'with an error', hasError: true },
  { name: 'disabled', disabled: true },
];

export const InputsGallery = () => {
  // Shared by two email inputs, one plain and one with an error, so typing in either changes both.
  const [text, setText] = useState('hazel@combe');
  // Shared by the required email input and the breed search, which both start out showing their
  // placeholders.
  const [empty, setEmpty] = useState('');
  const [password, setPassword] = useState('Secret!23');
  const [sortCode, setSortCode] = useState('');
  // An empty text matches none of the `options` values, so the first picker starts with nothing
  // chosen. The picker fixed at 0 does not read this state.
  const [age, setAge] = useState<PickerValue>('');
  // Starts undefined, so the birth date picker opens without a value. The viewing picker gets a
  // constant value instead; `Date` counts months from 0, so its month 2 is March.
  const [date, setDate] = useState<Date>();
  // Drives all 3 × 4 = 12 switches and boxes. Two in each group show `isOn` and the other two its
  // opposite. Turning on a control that shows `!isOn` sets `isOn` to false, so the others in the
  // group flip with it and each pair keeps showing both looks.
  const [isOn, setIsOn] = useState(true);
  return (
    <GallerySection title="Inputs">
      <BaseInput placeholder="Email" value={empty} isRequired onChangeText={setEmpty} />
      <BaseInput placeholder="Email" value={text} onChangeText={setText} />
      <BaseInput
        placeholder="Email"
        value={text}
        hasError
        errorMessage="Should be an email"
        onChangeText={setText}
      />
      <BaseInput placeholder="Disabled" value="" disabled onChangeText={setText} />
      <BaseInput placeholder="Password" value={password} secureTextEntry onChangeText={setPassword} />
      <BaseInput
        label="Sort code"
        placeholder="00-00-00"
        mask="[00]-[00]-[00]"
        keyboardType="numeric"
        value={sortCode}
        onChangeText={setSortCode}
      />
      <BaseInput
        placeholder="Search for breed"
        disablePlaceholderRenderedAsLabel
        prefix={<BaseIcon name="Search" style={{ fontSize: 24, color: colors['grey-500'] }} />}
        value={empty}
        onChangeText={setEmpty}
      />
      <BaseInput
        placeholder="About you"
        multiline
        numberOfLines={4}
        value={'We live by the sea.\nOur dogs do too.'}
        onChangeText={setText}
        style={{ height: 120 }}
      />
      <BasePicker placeholder="Age" options={options} selectedOption={age} onChange={setAge} />
      <BasePicker placeholder="Age" options={options} selectedOption={0} onChange={setAge} />
      <BasePicker
        placeholder="Age"
        isRequired
        options={options}
        hasError
        errorMessage="This field is required."
        onChange={setAge}
      />
      <BasePicker placeholder="Age" options={options} disabled onChange={setAge} />
      <BaseDatePicker title="Date of birth" value={date} onChange={setDate} />
      <BaseDatePicker
        title="Viewing"
        mode="datetime"
        value={new Date(2024, 2, 5, 14, 30)}
        hasError
        errorMessage="Should be earlier than today"
        onChange={setDate}
      />
      {states.map(({ name, ...state }) => (
        <View key={name} className="gap-200">
          <BaseSwitch label={`Switch, ${name}`} value={isOn} onValueChange={setIsOn} {...state} />
          <BaseSwitch
            label={`Switch off, ${name}`}
            value={!isOn}
            onValueChange={() => setIsOn(!isOn)}
            {...state}
          />
          <Checkbox
            checked={isOn}
            onCheckedChange={setIsOn}
            {...state}
            renderLabel={({ nativeID }) => (
              <Label variant="inline" nativeID={nativeID} disabled={state.disabled}>
                Box, {name}
              </Label>
            )}
          />
          <Checkbox
            checked={!isOn}
            onCheckedChange={() => setIsOn(!isOn)}
            {...state}
            renderLabel={({ nativeID }) => (
              <Label variant="inline" nativeID={nativeID} disabled={state.disabled} required>
                Empty box, {name}
              </Label>
            )}
          />
        </View>
      ))}
    </GallerySection>
  );
};
