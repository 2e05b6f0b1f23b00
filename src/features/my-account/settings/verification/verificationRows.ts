import { isIdCheckOffered } from '@/features/id-verification/isIdCheckOffered';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { KcLicenseStatus, MyIdVerificationStatus } from '@/shared-common/schema.generated';
import { getPublicName } from '@/shared-frontend/users/getPublicName';

export type VerificationAction = 'KcLicense' | 'Email' | 'PhoneNumber' | 'IdVerification';
export type VerificationState = 'NotProvided' | 'Pending' | 'Success' | 'Error';
/** Texts are keys below the profile of the account; `value` is a text of the user. */
export type VerificationRow = {
  state: VerificationState;
  title: string;
  value?: string;
  text?: string;
  action?: VerificationAction;
  actionText?: string;
};

const licenseStates: Record<string, Pick<VerificationRow, 'state' | 'title'> | undefined> = {
  [KcLicenseStatus.Approved]: { state: 'Success', title: 'kcLicenseVerified' },
  [KcLicenseStatus.Pending]: { state: 'Pending', title: 'kcLicenseNotVerified' },
  [KcLicenseStatus.Rejected]: { state: 'Error', title: 'kcLicenseRejected' },
};
const noLicense = { state: 'NotProvided', title: 'kcLicenseNotProvided' } as const;

export const isKnownLicenseStatus = (status?: string | null) => !status || status in licenseStates;

const identityRows: Partial<Record<MyIdVerificationStatus, VerificationRow>> = {
  [MyIdVerificationStatus.Verified]: {
    state: 'Success',
    title: 'idVerificationVerified',
    text: 'idVerificationVerifiedInfo',
  },
  [MyIdVerificationStatus.Pending]: {
    state: 'Pending',
    title: 'idVerificationPending',
    text: 'idVerificationPendingInfo',
  },
};
const notVerified: VerificationRow = {
  state: 'Error',
  title: 'idVerificationNotVerified',
  text: 'idVerificationNotVerifiedInfo',
  action: 'IdVerification',
  actionText: 'idVerificationAction',
};

type Options = {
  user: MinimalUserFragment;
  idVerificationStatus?: MyIdVerificationStatus | null;
  /** Breeders, where the site asks for the kennel club's licence. */
  hasKcLicense: boolean;
};

/** What the platform has verified about the user. */
export const makeVerificationRows = ({
  user,
  idVerificationStatus,
  hasKcLicense,
}: Options): VerificationRow[] => {
  const { verifications, contactDetails, kcLicense } = user;
  const { countryCode, number } = contactDetails?.phoneNumber ?? {};
  const rows: VerificationRow[] = [
    {
      ...(verifications?.email
        ? { state: 'Success', title: 'emailAddressVerified' }
        : { state: 'Error', title: 'emailAddressNotVerified' }),
      value: contactDetails?.email || '-',
      action: 'Email',
    },
    {
      ...(verifications?.phoneNumber
        ? { state: 'Success', title: 'phoneNumberVerified' }
        : { state: 'Error', title: 'phoneNumberNotVerified' }),
      value: number ? `${countryCode} ${number}` : '-',
      action: 'PhoneNumber',
    },
  ];
  if (hasKcLicense) {
    const state = licenseStates[kcLicense?.status ?? ''] ?? noLicense;
    rows.unshift({ ...state, value: getPublicName(user), action: 'KcLicense' });
  }
  const { identityVerificationEnabled } = user;
  const checkedRow = idVerificationStatus && identityRows[idVerificationStatus];
  if (isIdCheckOffered({ identityVerificationEnabled, status: idVerificationStatus }))
    rows.unshift(notVerified);
  else if (identityVerificationEnabled && checkedRow) rows.unshift(checkedRow);
  return rows;
};
