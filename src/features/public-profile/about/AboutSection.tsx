/*
 * Renders the part of a profile in which users present themselves: a title with the public name,
 * then breeds, free text and a website link as far as they exist. Whether the section appears at
 * all is the caller's decision, which UserDetails takes from useIsShownAboutUs.
 */
import { View } from 'react-native';
import { IconText } from '@/mobile-ui-library/IconText';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { openLink } from '@/services/links/openLink';
import { toWebsiteUrl } from '@/shared-common/validation/website';
import { getPublicName } from '@/shared-frontend/users/getPublicName';
import { t } from '@/translations/i18n';
import type { ProfileUser } from '../ProfileUser';
import { BreedTiles } from './BreedTiles';

type Props = {
  user: ProfileUser;
  breeds?: readonly (string | null)[] | null;
  website?: string | null;
  /**
   * Has to agree with the other props: true without text, breeds or website would leave a title
   * with nothing beneath it.
   */
  isShownAboutUs: boolean;
};

export const AboutSection = ({ user, breeds, website, isShownAboutUs }: Props) => {
  if (!isShownAboutUs) return null;
  // The stored text is never linked as it stands; the link needs a result from toWebsiteUrl.
  // useIsShownAboutUs applies the same function, so a website it rejects neither shows a link nor
  // opens the section.
  const websiteUrl = toWebsiteUrl(website);
  // The breeds hang on a ternary for the sake of the empty list, whose length of 0 would otherwise
  // be rendered as a bare number.
  return (
    <View className="gap-250 px-300 pt-200 pb-400">
      <TextH3PalmMedium role="heading" testID="about-title">
        {t('userDetails:information.aboutTitle')} {getPublicName(user) || '-'}
      </TextH3PalmMedium>
      {breeds?.length ? (
        <View testID="breeds-row">
          <BreedTiles breeds={breeds} />
        </View>
      ) : null}
      {user.about ? <TextPStandard className="text-content-secondary">{user.about}</TextPStandard> : null}
      {websiteUrl ? (
        <TouchableOpacity
          role="link"
          className="self-start"
          onPress={() => openLink(websiteUrl, { errorName: 'UserDetailsOpenWebsiteError' })}
        >
          <IconText icon="LinkExternal" iconSize={20} color="color-brand">
            <TextH6SemiBold className="text-brand">{t('userDetails:information.website')}</TextH6SemiBold>
          </IconText>
        </TouchableOpacity>
      ) : null}
    </View>
  );
};
