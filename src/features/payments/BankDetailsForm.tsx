/*
 * Takes an account number twice and a routing number, validates them and hands them to onSubmit.
 * With a stored account number the form is in editing mode: the routing number is filled in, while
 * the account number has to be typed again, its redacted form being no value to send. Validation
 * and onSubmit work on the same values. When an error changes, the hooks get the parent's scroll
 * view to bring it into sight.
 */
import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { Keyboard, type ScrollView, type TextInput, View } from 'react-native';
import { BaseInput, type BaseInputProps } from '@/mobile-ui-library/base/BaseInput';
import { Button } from '@/mobile-ui-library/button/Button';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import type { BankDetails } from './BankDetails';
import { useAndroidKeyboardAutoScrollToEnd } from './bank-details/useAndroidKeyboardAutoScrollToEnd';
import { useAutoScrollIfErrorChanges } from './bank-details/useAutoScrollIfErrorChanges';
import { useInputValidation } from './bank-details/useInputValidation';

type Props = {
  /** What is stored, the account number redacted: it shows as a hint only. */
  defaultValues?: BankDetails;
  onSubmit?: (details: BankDetails) => void;
  isLoading: boolean;
  scrollViewRef: RefObject<ScrollView | null>;
  /** Stands between the fields and the button. */
  warningNode?: ReactNode;
};

/**
 * Undefined means no error; an empty string would still mark the field.
 */
const errorProps = (error?: string) => ({ hasError: error !== undefined, errorMessage: error });

export const BankDetailsForm = ({
  defaultValues,
  onSubmit,
  isLoading,
  scrollViewRef,
  warningNode,
}: Props) => {
  const { accountNumberMaskRN, routingNumberMaskRN } = marketplace.petPayments.bankDetails;
  // The account number decides, not defaultValues as such: when it is empty, a stored routing
  // number is ignored too.
  const isEditing = Boolean(defaultValues?.accountNumber);
  const storedRouting = isEditing ? (defaultValues?.routingNumber ?? '') : '';
  const [accountNumber, setAccountNumber] = useState('');
  const [repeatAccountNumber, setRepeatAccountNumber] = useState('');
  const [shownRouting, setShownRouting] = useState(storedRouting);
  const [routingDigits, setRoutingDigits] = useState(storedRouting);
  // The stored details may come after the form.
  const [wasEditing, setWasEditing] = useState(isEditing);
  // Setting state during render makes React render again before anything is shown. Updating
  // wasEditing ends the loop. Only a switch of mode refills the routing number, replacing what was
  // typed until then; other changes to defaultValues leave the fields alone.
  if (isEditing !== wasEditing) {
    setWasEditing(isEditing);
    setShownRouting(storedRouting);
    setRoutingDigits(storedRouting);
  }
  const repeatField = useRef<TextInput>(null);
  const routingField = useRef<TextInput>(null);

  // With a mask the shown text can hold the mask's own characters, so the extracted digits are
  // used: a mask that shows 12-34 would give 1234. Without a mask the shown text is the value.
  const routingNumber = routingNumberMaskRN ? routingDigits : shownRouting;
  const validation = useInputValidation({ accountNumber, repeatAccountNumber, routingNumber });
  const { isActionDisabled, accountNumberError, repeatAccountNumberError, routingNumberError } = validation;
  useAutoScrollIfErrorChanges(
    scrollViewRef,
    accountNumberError,
    repeatAccountNumberError,
    routingNumberError,
  );
  useAndroidKeyboardAutoScrollToEnd(scrollViewRef);

  const performSaveAction = () => {
    Keyboard.dismiss();
    onSubmit?.({ accountNumber, routingNumber });
  };
  const common = {
    keyboardType: 'numeric',
    disabled: isLoading,
    onBlur: validation.validateInputsOnBlur,
  } satisfies Partial<BaseInputProps>;
  // When editing, the placeholder is taken by the redacted number, so the caption moves to the
  // label.
  const accountCaption = (key: string) =>
    isEditing ? { label: t(key), placeholder: defaultValues?.accountNumber } : { placeholder: t(key) };

  return (
    <View className="gap-250">
      <BaseInput
        {...common}
        {...accountCaption('petPayment:bankDetails.accountNumber')}
        {...errorProps(accountNumberError)}
        testID="accountNumber"
        mask={accountNumberMaskRN}
        value={accountNumber}
        onChangeText={setAccountNumber}
        returnKeyType="next"
        onSubmit={() => repeatField.current?.focus()}
      />
      <BaseInput
        {...common}
        {...accountCaption('petPayment:bankDetails.repeatAccountNumber')}
        {...errorProps(repeatAccountNumberError)}
        ref={repeatField}
        testID="repeatAccountNumber"
        mask={accountNumberMaskRN}
        value={repeatAccountNumber}
        onChangeText={setRepeatAccountNumber}
        returnKeyType="next"
        onSubmit={() => routingField.current?.focus()}
      />
      <BaseInput
        {...common}
        {...errorProps(routingNumberError)}
        ref={routingField}
        testID="routingNumber"
        placeholder={t('petPayment:bankDetails.branchCode')}
        mask={routingNumberMaskRN}
        value={shownRouting}
        onChangeText={setShownRouting}
        onChangeExtractedText={setRoutingDigits}
        onSubmit={() => {
          // The keyboard's submit key doesn't pass through the disabled button, so the same
          // condition is checked here.
          if (!isActionDisabled) performSaveAction();
        }}
      />
      {warningNode}
      <Button size="large" disabled={isActionDisabled} loading={isLoading} onPress={performSaveAction}>
        {t('petPayment:bankDetails.saveAction')}
      </Button>
    </View>
  );
};
