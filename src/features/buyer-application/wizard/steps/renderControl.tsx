import type { UseFormReturn } from 'react-hook-form';
import { BaseSwitch } from '@/mobile-ui-library/base/BaseSwitch';
import { fieldErrorText } from '@/mobile-ui-library/form/fieldErrorText';
import { SelectField } from '@/mobile-ui-library/form/SelectField';
import { TextField } from '@/mobile-ui-library/form/TextField';
import type { Translate } from '@/translations/i18n';
import {
  type BuyerApplicationWizardControl,
  BuyerApplicationWizardControlType,
} from '../../questionnaire/controls';
import type { StepAnswers } from '../../questionnaire/useBuyerApplicationWizardStep';
import { BuyerApplicationWizardCardGroup } from './BuyerApplicationWizardCardGroup';

type Options = {
  control: BuyerApplicationWizardControl;
  form: UseFormReturn<StepAnswers>;
  translate: Translate;
};

const { Checkbox, Radio, Input, Select } = BuyerApplicationWizardControlType;

/** Every answer is checked as it is given. */
export const renderControl = ({ control, form, translate }: Options) => {
  const { key } = control;
  const error = form.formState.errors[key];
  const answer = form.watch(key);
  const write = (value: string | boolean) =>
    form.setValue(key, value, { shouldValidate: true, shouldDirty: true });

  switch (control.type) {
    case Radio:
      return (
        <BuyerApplicationWizardCardGroup
          key={key}
          title={translate(control.title)}
          icon={control.icon}
          options={control.options}
          value={answer === undefined ? undefined : String(answer)}
          error={fieldErrorText(error)}
          onOptionSelect={({ value }) => write(value)}
        />
      );
    case Checkbox:
      return (
        <BaseSwitch
          key={key}
          testId={key}
          label={translate(control.label)}
          value={answer === true}
          hasError={Boolean(error)}
          onValueChange={write}
        />
      );
    case Input:
      return (
        <TextField
          key={key}
          {...form}
          name={key}
          testID={`buyer-application-wizard-input-${key}`}
          placeholder={translate(control.placeholder)}
          autoCapitalize="sentences"
          error={error}
          validateOnChange
        />
      );
    case Select:
      return (
        <SelectField
          key={key}
          {...form}
          name={key}
          testID={`buyer-application-wizard-select-${key}`}
          accessibilityLabel={control.message && translate(control.message)}
          options={control.options.map((option) => ({ key: option.key, value: option.value }))}
          error={error}
        />
      );
  }
};
