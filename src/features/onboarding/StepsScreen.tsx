import { useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import { BaseScreen } from '@/mobile-ui-library/base/BaseScreen';
import { colors } from '@/mobile-ui-library/theme/theme';
import { useMediaSize } from '@/mobile-ui-library/useMediaSize';
import { useSystemBack } from '@/navigation/useSystemBack';
import { reducedMotion } from '@/platform/reducedMotion';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { OnBoardingStep } from './OnBoardingStep';
import { makePages } from './onBoardingPages';

/** What the marketplace offers, page by page, for those who open the app for the first time. */
export const StepsScreen = () => {
  const { width } = useMediaSize();
  const hasDeposits = useFeatureFlag(FeatureFlags.DepositsEnabled);
  // A flag that comes later must not add a page under the reader's thumb.
  const [pages] = useState(() => makePages(hasDeposits));
  const [current, setCurrent] = useState(0);
  const [position] = useState(() => new Animated.Value(0));

  const turnTo = (page: number) => {
    setCurrent(page);
    Animated.timing(position, {
      toValue: page,
      duration: reducedMotion.current() ? 0 : 300,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  };

  useSystemBack(() => turnTo(current - 1), current > 0);

  return (
    <>
      <BaseScreen
        edges={['top']}
        containerStyle={{ flex: 0, backgroundColor: colors['grey-50'] }}
        style={{ flex: 0 }}
      />
      <BaseScreen edges={['bottom']} containerStyle={{ backgroundColor: colors.white, overflow: 'hidden' }}>
        {pages.map((page, index) => (
          // The pages lie on a stack: the one on top leaves to the left.
          <Animated.View
            key={page.title}
            aria-hidden={index !== current}
            // Browsers would let Tab reach the buttons of a hidden page.
            {...{ inert: index !== current }}
            style={[
              StyleSheet.absoluteFill,
              {
                zIndex: -index,
                transform: [
                  {
                    translateX: position.interpolate({
                      inputRange: [index, index + 1],
                      outputRange: [0, -width],
                      extrapolate: 'clamp',
                    }),
                  },
                ],
              },
            ]}
          >
            <OnBoardingStep
              {...page}
              currentScreen={index}
              numberOfPages={pages.length}
              onPress={() => turnTo(index + 1)}
            />
          </Animated.View>
        ))}
      </BaseScreen>
    </>
  );
};
