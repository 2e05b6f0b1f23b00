/*
 * Draws a phone number with the actions that belong to it: changing the first number, or deleting
 * one that may go. The field's name decides which number it is, and the flags in `data` decide
 * whether it can be typed in place. The row only reports presses and leaves the steps that follow
 * to its owner.
 */
import { View } from 'react-native';
import { PhoneNumberField } from '@/mobile-ui-library/form/PhoneNumberField';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import type {
  MyAccountProfileFormField,
  ProfileFormData,
  ProfileFormHandle,
} from '../MyAccountProfileFormField';

type Props = {
  field: MyAccountProfileFormField;
  form: ProfileFormHandle;
  data?: ProfileFormData;
  /**
   * Reached only from the first number, and not while `isMarketerBreederUser` is set, as the
   * button is then absent.
   */
  onChangePress: () => void;
  /**
   * The button depends on `canBeDeleted` alone; without this callback it appears but does nothing.
   */
  onDeletePress?: () => void;
};

/**
 * Names and placeholder for the second number. For the first they are not passed, and
 * `PhoneNumberField` uses its own defaults.
 */
const secondary = {
  countryCodeName: 'secondaryPhoneNumber.countryCode',
  numberName: 'secondaryPhoneNumber.number',
  extensionName: 'secondaryPhoneNumber.extension',
  numberPlaceholder: 'myAccount:profile.secondaryPhoneNumberPlaceholder',
};

/** The first number changes only through a code sent to it, unless a marketer runs the account. */
export const PhoneRow = ({ field, form, data, onChangePress, onDeletePress }: Props) => {
  // Without `data` the flags are false, so a disabled field stays disabled. With
  // `isMarketerBreederUser` set, `disabled` becomes true && false, and the number can be edited.
  // The extension needs the marketplace's setting and also one of the two marketer flags.
  const { isMarketerBreederUser = false, isMarketerUser = false, marketplace } = data ?? {};
  // Spreading `false` adds no props, so this flag can guard the `secondary` names directly in the
  // JSX.
  const isSecondary = field.name === 'secondaryPhoneNumber';
  return (
    <View className="flex-row items-center gap-300">
      <View className="flex-1">
        <PhoneNumberField
          register={form.register}
          unregister={form.unregister}
          watch={form.watch}
          setValue={form.setValue}
          {...(isSecondary && secondary)}
          disabled={field.disabled && !isMarketerBreederUser}
          showExtensionInput={
            marketplace?.showPhoneNumberExtensionInMyAccount && (isMarketerBreederUser || isMarketerUser)
          }
        />
      </View>
      {!isSecondary && !isMarketerBreederUser && (
        <TouchableOpacity
          role="button"
          aria-label={`${t('myAccount:profile.change')}: ${t('myAccount:profile.phoneNumberPlaceholder')}`}
          onPress={onChangePress}
        >
          <TextH6SemiBold className="text-action-primary">{t('myAccount:profile.change')}</TextH6SemiBold>
        </TouchableOpacity>
      )}
      {field.canBeDeleted && (
        <TouchableOpacity
          role="button"
          aria-label={t('myAccount:profile.secondaryPhoneNumber.deleteButton')}
          className="size-[40px] items-center justify-center"
          onPress={onDeletePress}
        >
          <BaseIcon name="Trash" style={{ fontSize: 20, color: colors['color-error-dark'] }} />
        </TouchableOpacity>
      )}
    </View>
  );
};
