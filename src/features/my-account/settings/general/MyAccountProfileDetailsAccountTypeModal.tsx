import { useState } from 'react';
import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { UserInfoSelector } from '@/mobile-ui-library/user-info/UserInfoSelector';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { makeAccountTypeKey } from '@/shared-common/keys/makeAccountTypeKey';
import type { UserTypeEnum } from '@/shared-common/schema.generated';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { MyAccountProfileForm } from '../../form/MyAccountProfileForm';
import type { IdVerification } from './detailsFields';
import { useDetailsForm } from './useDetailsForm';

type Props = { user: MinimalUserFragment; idVerification: IdVerification; onClose: () => void };

const makeTitle = (type: string) => makeAccountTypeKey(type as UserTypeEnum); // the site's types are the choices
const makeDescription = (type: string) => `accountTypes:${type}.description`;

/** First the new type, then what it needs to know. */
export const MyAccountProfileDetailsAccountTypeModal = ({ user, idVerification, onClose }: Props) => {
  const [isDetailsStep, setIsDetailsStep] = useState(false);
  const { form, fields, isSaving, validate, save } = useDetailsForm({
    user,
    idVerification,
    successKey: 'myAccount:profile.userAccountTypeHasBeenChanged',
    includeProfileName: true,
  });
  const type = form.watch('type');
  const currentType = user.generalInformations?.userType?.type;

  const submit = async () => {
    if (!(await validate())) return;
    await save().then(onClose, () => {
      // The reason has been told, and the fields keep what was typed.
    });
  };

  return (
    <BaseModal visible title={t('myAccount:profile.changeAccountTitle')} onRequestClose={onClose}>
      {isDetailsStep ? (
        <MyAccountProfileForm form={form} fields={fields} loading={isSaving} onSubmit={submit} />
      ) : (
        <View className="gap-300">
          <UserInfoSelector
            name="type"
            register={form.register}
            watch={form.watch}
            setValue={form.setValue}
            userInfo={Object.values(marketplace.accountTypes).filter((offered) => offered !== currentType)}
            makeTitle={makeTitle}
            makeDescription={makeDescription}
          />
          <Button
            size="large"
            disabled={!type || type === currentType}
            onPress={() => setIsDetailsStep(true)}
          >
            {t('myAccount:profile.continue')}
          </Button>
        </View>
      )}
    </BaseModal>
  );
};
