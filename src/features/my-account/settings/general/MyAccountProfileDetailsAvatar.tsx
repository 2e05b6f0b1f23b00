import { View } from 'react-native';
import { AvatarBadge } from '@/mobile-ui-library/avatar/AvatarBadge';
import { UserAvatar } from '@/mobile-ui-library/avatar/UserAvatar';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { BusyVeil } from '@/mobile-ui-library/loader/BusyVeil';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { colors } from '@/mobile-ui-library/theme/theme';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { t } from '@/translations/i18n';
import { useProfilePhoto } from './useProfilePhoto';

/** The user's picture, with the button that exchanges it. */
export const MyAccountProfileDetailsAvatar = ({ user }: { user: MinimalUserFragment }) => {
  const { isLoading, openMediaPicker } = useProfilePhoto();
  return (
    <View>
      <UserAvatar size="xl" profileImage={user.profileImage}>
        <AvatarBadge size="xl" className="bg-action-primary">
          <TouchableOpacity
            role="button"
            aria-label={t('addListing:mediaUploadForm.selectImages')}
            disabled={isLoading}
            className="size-full items-center justify-center"
            onPress={openMediaPicker}
          >
            <BaseIcon name="UploadPhoto" style={{ fontSize: 20, color: colors.white }} />
          </TouchableOpacity>
        </AvatarBadge>
      </UserAvatar>
      {isLoading && <BusyVeil />}
    </View>
  );
};
