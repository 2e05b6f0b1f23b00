/*
 * Lays out one onboarding page: logo and picture on a grey ground, the page dots, the texts, and a
 * footer that stays in place while the rest scrolls. The sizes are worked out from the window, so
 * that the picture shrinks before the texts are pushed out of sight.
 */
import { ScrollView, View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH4Small } from '@/mobile-ui-library/text/TextH4Small';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useMediaSize } from '@/mobile-ui-library/useMediaSize';
import { logo as Logo } from '@/sites';
import { t } from '@/translations/i18n';
import { FooterOnBoarding } from './FooterOnBoarding';
import type { OnBoardingPage } from './onBoardingPages';

type Props = OnBoardingPage & { currentScreen: number; numberOfPages: number; onPress: () => void };

// Dots, title, three lines of text and the footer.
const TEXT_HEIGHT = 224;
/**
 * The logo's height of 36 with its margin of 40 above and below. It has to change along with those
 * two values.
 */
const LOGO_HEIGHT = 116;

/**
 * Gives the page numbers from zero, so 4 becomes 0, 1, 2, 3, ready to compare with currentScreen.
 */
const pageNumbers = (count: number) => Array.from({ length: count }, (_, page) => page);

export const OnBoardingStep = ({
  title,
  description,
  picture,
  currentScreen,
  numberOfPages,
  onPress,
}: Props) => {
  const { width, height } = useMediaSize();
  // Where the window is low, the picture makes room for the texts beneath it.
  const pictureHeight = Math.min((width * 34) / 25, height - TEXT_HEIGHT);
  // The picture is square and keeps to the tighter limit. In a window of 400 by 900 the grey
  // ground is 544 high and the picture 384, bound by the width. At a height of 600 the ground is
  // 376 and the picture 260, bound by the height.
  const pictureSize = Math.min(width - 16, pictureHeight - LOGO_HEIGHT);
  return (
    <View className="flex-1 bg-white">
      <ScrollView className="flex-1">
        <View className="items-center overflow-hidden bg-grey-50" style={{ height: pictureHeight }}>
          <Logo height={36} style={{ marginVertical: 40 }} />
          <BaseIcon svg name={picture} width={pictureSize} height={pictureSize} />
        </View>
        <View
          accessible
          role="img"
          aria-label={`${t('common:page')} ${currentScreen + 1} / ${numberOfPages}`}
          className="my-[16px] w-[46px] flex-row justify-between self-center"
        >
          {pageNumbers(numberOfPages).map((page) => (
            <BaseIcon key={page} svg name={page === currentScreen ? 'Ellipsis' : 'Circle'} />
          ))}
        </View>
        <View className="px-[10px] pb-[10px] pt-[6px]">
          <TextH4Small role="heading" className="text-center leading-[28px]">
            {title}
          </TextH4Small>
          <TextPStandard className="mx-[45px] mt-200 text-center leading-[24px] text-content-secondary">
            {description}
          </TextPStandard>
        </View>
      </ScrollView>
      <FooterOnBoarding currentScreen={currentScreen} numberOfPages={numberOfPages} onPress={onPress} />
    </View>
  );
};
