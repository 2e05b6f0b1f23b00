import { useRef, useState } from 'react';
import type { ViewStyle } from 'react-native';
import { Carousel, type CarouselRef } from 'react-native-reanimated-carousel';
import { BaseScreen } from '@/mobile-ui-library/base/BaseScreen';
import { colors } from '@/mobile-ui-library/theme/theme';
import { useMediaSize } from '@/mobile-ui-library/useMediaSize';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { OnBoardingStep } from './OnBoardingStep';
import { makePages } from './steps';

/** The pages lie on a stack: the one on top leaves to the left. */
const slideOffTheStack = (progress: number, index: number): ViewStyle => {
  'worklet';
  return { zIndex: -index, transform: [{ translateX: `${Math.min(0, progress) * 100}%` }] };
};

/** What the marketplace offers, page by page, for those who open the app for the first time. */
export const StepsScreen = () => {
  const carousel = useRef<CarouselRef>(null);
  const { width } = useMediaSize();
  const hasDeposits = useFeatureFlag(FeatureFlags.DepositsEnabled);
  // A flag that comes later must not add a page under the reader's thumb.
  const [pages] = useState(() => makePages(hasDeposits));

  return (
    <>
      <BaseScreen
        edges={['top']}
        containerStyle={{ flex: 0, backgroundColor: colors['grey-50'] }}
        style={{ flex: 0 }}
      />
      <BaseScreen edges={['bottom']} containerStyle={{ backgroundColor: colors.white }}>
        <Carousel
          ref={carousel}
          data={pages}
          itemAnimation={slideOffTheStack}
          animation={{ type: 'timing', duration: 300 }}
          itemSize={width}
          style={{ width, flex: 1 }}
          scrollEnabled={false}
          loop={false}
          renderItem={({ item, index }) => (
            <OnBoardingStep
              {...item}
              currentScreen={index}
              numberOfPages={pages.length}
              onPress={() => carousel.current?.next()}
            />
          )}
        />
      </BaseScreen>
    </>
  );
};
