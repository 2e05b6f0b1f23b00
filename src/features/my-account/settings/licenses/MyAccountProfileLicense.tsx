import { useNotification } from '@/mobile-ui-library/toast/useNotification';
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
  const notification = useNotification();
  const { upsertMyLicense, upsertMyLicenseLoading } = useUser({
    update: {
      onError: notification.graphqlErrorNotification,
      onCompleted: () => notification.successNotification('myAccount:profile.userLicenseHasBeenUpdated'),
    },
  });
  const fields = getLicenseFields(marketplace);
  const license = useLicenseForm({
    fields,
    stored: user.license,
    makeSchema: () => getLicenseInputSchema(marketplace, categoriesInfo),
    save: (values) => upsertMyLicense({ variables: { input: toLicenseInput(values) } }),
  });
  return (
    <MyAccountProfileBox headerText={t(marketplace.breedersLicense.licenseName)}>
      <MyAccountProfileForm {...license} fields={fields} loading={upsertMyLicenseLoading} />
    </MyAccountProfileBox>
  );
};
