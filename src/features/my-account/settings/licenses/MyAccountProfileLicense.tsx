import type { MinimalUserFragment } from '@/services/user/user.generated';
import { useUser } from '@/services/user/useUser';
import { getLicenseInputSchema } from '@/shared-common/validation/licenseSchemas';
import { categoriesInfo, marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { MyAccountProfileForm } from '../../form/MyAccountProfileForm';
import { MyAccountProfileBox } from '../MyAccountProfileBox';
import { getLicenseFields } from './licenseFields';
import { toLicenseInput } from './licenseValues';
import { useLicenseForm } from './useLicenseForm';

/** The licence that the breeder's authority gives. */
export const MyAccountProfileLicense = ({ user }: { user: MinimalUserFragment }) => {
  const { upsertMyLicense } = useUser();
  const license = useLicenseForm({
    user,
    name: 'license',
    fields: getLicenseFields(marketplace),
    makeSchema: () => getLicenseInputSchema(marketplace, categoriesInfo),
    send: (values) => upsertMyLicense({ variables: { input: toLicenseInput(values) } }),
    successKey: 'myAccount:profile.userLicenseHasBeenUpdated',
  });
  return (
    <MyAccountProfileBox headerText={t(marketplace.breedersLicense.licenseName)}>
      <MyAccountProfileForm {...license} />
    </MyAccountProfileBox>
  );
};
