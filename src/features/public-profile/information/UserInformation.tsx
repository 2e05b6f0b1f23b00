import { View } from 'react-native';
import { isLicenseApproved } from '@/shared-frontend/users/sellerStanding';
import type { ProfileUser } from '../ProfileUser';
import { LicenseInformation } from './LicenseInformation';
import { UserBasicInfo } from './UserBasicInfo';
import { UserTitle } from './UserTitle';

/** Who somebody is, how quick to answer, and under which licence. */
export const UserInformation = ({ user, name }: { user: ProfileUser; name: string }) => {
  const { license } = user;
  return (
    <View className="px-300">
      <UserTitle user={user} name={name} />
      <View className="border-t border-border-secondary">
        <UserBasicInfo user={user} />
      </View>
      {license?.number && license.authorityName && isLicenseApproved(user) ? (
        <View className="border-t border-border-secondary">
          <LicenseInformation license={license} />
        </View>
      ) : null}
    </View>
  );
};
