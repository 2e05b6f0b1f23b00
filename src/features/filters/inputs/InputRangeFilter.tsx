/*
 * Draws the two ends of a range as inputs to type in. Typing goes into the form passed in, and the
 * pair is checked and applied after a pause, so half-typed numbers don't start searches.
 */
import { View } from 'react-native';
import { NumberField } from '@/mobile-ui-library/form/NumberField';
import { PriceField } from '@/mobile-ui-library/form/PriceField';
import { t } from '@/translations/i18n';
import type { useFiltersRange } from './useFiltersRange';

/**
 * Both ends share one pause, so moving on to the second end in time leads to one check of the
 * pair.
 */
type Props = Pick<ReturnType<typeof useFiltersRange>, 'fromName' | 'toName' | 'form' | 'pause'> & {
  name: string;
  /** What the two are the ends of. */
  title: string;
  prefix?: string;
  suffix?: string;
  /** Checks the pair and applies it. */
  handleSubmit: () => void;
};

export const InputRangeFilter = ({
  name,
  title,
  prefix,
  suffix,
  fromName,
  toName,
  handleSubmit,
  form,
  pause,
}: Props) => {
  // The end picks the translation key and the test id, such as filters-price-from-input.
  const ends = [
    { field: fromName, end: 'from' },
    { field: toName, end: 'to' },
  ];
  // The choice hangs on the filter's name, not on its prefix.
  const Field = name === 'price' ? PriceField : NumberField;
  return (
    <View className="flex-row gap-200">
      {ends.map(({ field, end }) => (
        <View key={field} className="flex-1">
          <Field
            {...form}
            name={field}
            error={form.formState.errors[field]}
            placeholder={t(`common:${end}`)}
            accessibilityLabel={`${title}, ${t(`common:${end}`)}`}
            prefix={prefix}
            postfix={suffix}
            testID={`filters-${name}-${end}-input`}
            onChange={() => pause.wait(handleSubmit)}
          />
        </View>
      ))}
    </View>
  );
};
