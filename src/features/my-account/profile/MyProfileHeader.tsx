/*
 * Draws the heading of the breeder profile with two icon buttons, one that shares the profile's
 * link and one that opens the profile. Sharing is done here through the system's share sheet,
 * while opening is left to the `onViewProfile` callback. Both actions are reported to analytics.
 */
import { Share, View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { makeSharableUserUrl } from '@/navigation/makeSharableUserUrl';
import { amplitude } from '@/services/analytics/amplitude';
import { logger } from '@/services/logger/logger';
import { isBreederOrFeaturedBreeder } from '@/services/user/isBreeder';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { t } from '@/translations/i18n';
import { viewMyProfileCtaClickedAmplitudeEvent } from './profileEvents';

/**
 * Without a link for this user nothing happens: no sheet and no event. The event waits for
 * `Share.share`, so an error there skips it and reaches the `catch` of the button below.
 */
const shareProfile = async (user: MinimalUserFragment) => {
  const url = makeSharableUserUrl(user);
  if (!url) return;
  await Share.share({ message: url });
  amplitude.breederProfileShared({ 'Event Source': 'Account - Edit view' });
};

type IconButtonProps = { icon: string; label: string; testID: string; onPress: () => void };

/**
 * The label gives screen readers something to say, as the icon has no text. The box is larger than
 * the icon to be easy to hit, which leaves (44 - 24) / 2 = 10 free on each side; the header's
 * `-mr-[10px]` takes that back, so that the last icon ends where the padding begins.
 */
const IconButton = ({ icon, label, ...props }: IconButtonProps) => (
  <TouchableOpacity
    role="button"
    aria-label={label}
    className="size-[44px] items-center justify-center"
    {...props}
  >
    <BaseIcon name={icon} style={{ fontSize: 24, color: colors['color-brand'] }} />
  </TouchableOpacity>
);

type Props = { user: MinimalUserFragment; onViewProfile: () => void };

export const MyProfileHeader = ({ user, onViewProfile }: Props) => (
  <View className="gap-50 bg-surface-primary p-300 pb-100">
    <View className="flex-row items-center">
      <TextH2PalmBig role="heading" className="flex-1">
        {t('myAccount:profile.breederProfileTitle')}
      </TextH2PalmBig>
      <View className="-mr-[10px] flex-row">
        <IconButton
          icon="Share"
          label={t('userDetails:information.shareUser')}
          testID="share-button"
          onPress={() =>
            shareProfile(user).catch((error) => logger.recordError(error, 'MyProfileShareError'))
          }
        />
        <IconButton
          icon="LinkExternal"
          label={t('chat:viewUserProfile')}
          testID="view-profile-button"
          onPress={() => {
            // Reported first, before `onViewProfile` can lead away from this screen.
            viewMyProfileCtaClickedAmplitudeEvent({ isBreeder: isBreederOrFeaturedBreeder(user) });
            onViewProfile();
          }}
        />
      </View>
    </View>
    <TextPStandard className="text-content-secondary">
      {t('myAccount:profile.breederProfileSubtitle')}
    </TextPStandard>
  </View>
);
