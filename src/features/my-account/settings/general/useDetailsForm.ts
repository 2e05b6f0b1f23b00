import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { useUser } from '@/services/user/useUser';
import { IdentityStatus } from '@/shared-common/schema.generated';
import { UserGeneralInformationsSchema } from '@/shared-common/validation/UserGeneralInformationsSchema';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { useRecordForm } from '../../form/useRecordForm';
import {
  type DetailsValues,
  getDetailFields,
  getDetailNames,
  getNamesToValidate,
  type IdVerification,
  toDetailsValues,
} from './detailsFields';
import { toDetailsInput } from './detailsInput';

const resolver = validationResolverFactory<DetailsValues>(UserGeneralInformationsSchema());

type Options = {
  user: MinimalUserFragment;
  idVerification: IdVerification;
  successKey: string;
  includeProfileName?: boolean;
};

/** The account's type, and the names that go with it. */
export const useDetailsForm = ({ user, idVerification, successKey, includeProfileName }: Options) => {
  const notification = useNotification();
  const { updateUser } = useUser();
  const { form, isSaving, resetTo, save } = useRecordForm<DetailsValues>({
    user,
    toValues: toDetailsValues,
    resolver,
    notification,
  });
  const names = getDetailNames(form.watch('type'), includeProfileName);
  return {
    form,
    fields: getDetailFields(names, idVerification),
    isSaving,
    resetTo,
    validate: () => form.trigger(getNamesToValidate(names, idVerification)),
    /** Saves without checking. Rejects when it fails; the user has been told. */
    save: async () => {
      await save(({ values, record }) => {
        const shown = getDetailNames(values.type, includeProfileName);
        // A check that has ended while the form was open has set the names: what was typed no longer holds.
        const identityVerified =
          idVerification.identityVerified || record.identityStatus === IdentityStatus.Verified;
        const check = { ...idVerification, identityVerified };
        const generalInformations = toDetailsInput(values, shown, record, check);
        return updateUser({ variables: { input: { generalInformations } } });
      });
      notification.successNotification(successKey);
    },
  };
};
