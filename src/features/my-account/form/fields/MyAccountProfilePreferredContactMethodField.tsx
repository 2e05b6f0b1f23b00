/*
 * Shows one contact preference as two checkboxes, Text and Call, under a title. The hook turns the
 * form's value into a pair of booleans and takes each tick back, and it also supplies the error.
 * Both boxes are marked when there is an error, since the rule concerns the pair and not one of
 * them.
 */
import { View } from 'react-native';
import { Checkbox } from '@/mobile-ui-library/Checkbox';
import type { FormContract } from '@/mobile-ui-library/form/FormContract';
import { Label } from '@/mobile-ui-library/Label';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';
import { ErrorMessage } from './ErrorMessage';
import { usePreferredContactMethodField } from './usePreferredContactMethodField';

/**
 * No `error` is asked for, because the one shown comes from the hook.
 */
type Props = Pick<FormContract, 'name' | 'register' | 'watch' | 'setValue'> & { title: string };

/**
 * `method` doubles as the property name in `choice`, so the two must keep the same spelling.
 */
const methods = [
  { method: 'Text', label: 'myAccount:profile.preferredContactMethod.text' },
  { method: 'Call', label: 'myAccount:profile.preferredContactMethod.call' },
] as const;

/**
 * `title` is shown as given and must be translated already.
 */
export const MyAccountProfilePreferredContactMethodField = ({ title, ...form }: Props) => {
  const { choice, error, onChange } = usePreferredContactMethodField(form);
  return (
    <View role="group" aria-label={title} className="gap-200">
      <TextPStandard>{title}</TextPStandard>
      <View className="flex-row gap-500">
        {methods.map(({ method, label }) => (
          <Checkbox
            key={method}
            checked={choice[method]}
            hasError={error !== undefined}
            onCheckedChange={(isTicked) => onChange(method, isTicked)}
            renderLabel={({ nativeID }) => (
              <Label variant="inline" nativeID={nativeID}>
                {t(label)}
              </Label>
            )}
          />
        ))}
      </View>
      <ErrorMessage name="choice" errors={{ choice: error }} />
    </View>
  );
};
