import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { useUser } from '@/services/user/useUser';
import { getKcLicenseInputSchema } from '@/shared-common/validation/licenseSchemas';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { MyAccountProfileForm } from '../../form/MyAccountProfileForm';
import { MyAccountProfileBox } from '../MyAccountProfileBox';
import { getKcLicenseFields } from './licenseFields';
import { toLicenseInput } from './licenseValues';
import { useLicenseForm } from './useLicenseForm';

/** The proof that a kennel club has accepted the breeder. */
export const MyAccountProfileKCLicense = ({ user }: { user: MinimalUserFragment }) => {
  const notification = useNotification();
  const { upsertMyKcLicense, upsertMyKcLicenseLoading } = useUser({
    update: {
      onError: notification.graphqlErrorNotification,
      onCompleted: () => notification.successNotification('myAccount:profile.userKcLicenseHasBeenUpdated'),
    },
  });
  const fields = getKcLicenseFields(marketplace);
  const license = useLicenseForm({
    fields,
    stored: user.kcLicense,
    makeSchema: () => getKcLicenseInputSchema(marketplace),
    save: (values) => upsertMyKcLicense({ variables: { input: toLicenseInput(values) } }),
  });
  return (
    <MyAccountProfileBox headerText={t(`myAccount:${marketplace.kcLicense.title}`)}>
      <MyAccountProfileForm {...license} fields={fields} loading={upsertMyKcLicenseLoading} />
    </MyAccountProfileBox>
  );
};
