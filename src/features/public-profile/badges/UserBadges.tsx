/*
 * Lists a user's badges as rows of image, title and label, in the order useUserBadges gives them.
 */
import { Image, View } from 'react-native';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { colors } from '@/mobile-ui-library/theme/theme';
import type { ProfileUser } from '../ProfileUser';
import { useUserBadges } from './useUserBadges';

export const UserBadges = ({ user }: { user: ProfileUser }) => {
  const { badges } = useUserBadges({ user });
  // Border and padding sit on the container, so without this a user with no badges would get an
  // empty strip.
  if (!badges.length) return null;
  // The type can serve as key because the hook yields each at most once. Colours arrive as theme
  // names and are looked up here.
  return (
    <View className="gap-300 border-border-secondary border-y p-300">
      {badges.map(({ type, image, title, label, color }) => (
        <View key={type} className="flex-row items-center gap-250">
          <Image source={image} resizeMode="contain" accessibilityLabel="" className="size-[50px]" />
          <View className="flex-1">
            <TextH6SemiBold style={{ color: colors[color] }}>{title}</TextH6SemiBold>
            <TextPCaption className="text-content-secondary">{label}</TextPCaption>
          </View>
        </View>
      ))}
    </View>
  );
};
