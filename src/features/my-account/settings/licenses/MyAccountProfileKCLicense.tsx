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
  const { upsertMyKcLicense } = useUser();
  const license = useLicenseForm({
    user,
    name: 'kcLicense',
    fields: getKcLicenseFields(marketplace),
    makeSchema: () => getKcLicenseInputSchema(marketplace),
    send: (values) => upsertMyKcLicense({ variables: { input: toLicenseInput(values) } }),
    successKey: 'myAccount:profile.userKcLicenseHasBeenUpdated',
  });
  return (
    <MyAccountProfileBox headerText={t(`myAccount:${marketplace.kcLicense.title}`)}>
      <MyAccountProfileForm {...license} />
    </MyAccountProfileBox>
  );
};
