import { Platform, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Config } from '@/config/Config';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { openLink } from '@/services/links/openLink';
import { appStore, googlePlay } from './storeBadges';

const isApple = Platform.OS === 'ios';
const { caption, store, height, shapes } = isApple ? appStore : googlePlay;

/** Leads to the app's page in the store. Looks as the store wants its badge to look. */
export const AppStoreButton = () => {
  const url = isApple ? Config.APP_STORE_IOS_URL : Config.APP_STORE_ANDROID_URL;
  return (
    <TouchableOpacity
      role="link"
      aria-label={`${caption} ${store}`}
      className="h-[56px] flex-row items-center gap-[10px] rounded-[8px] bg-black px-[16px]"
      onPress={() => openLink(url ?? '', { errorName: 'AppStoreButtonError' })}
    >
      <Svg width={28} height={30} viewBox={`0 0 256 ${height}`}>
        {shapes.map((shape) => (
          <Path key={shape.d} {...shape} />
        ))}
      </Svg>
      <View>
        <TextPCaption className="text-[10px] leading-[12px] text-white">{caption}</TextPCaption>
        <TextH5SemiBold className="leading-[22px] text-white">{store}</TextH5SemiBold>
      </View>
    </TouchableOpacity>
  );
};
