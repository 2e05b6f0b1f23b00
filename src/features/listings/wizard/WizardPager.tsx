import { useEffect, useRef } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { WizardOptions } from './WizardOptions';
import type { StepState, WizardOption } from './wizardState';

/** All steps side by side, opened at the current one. Only a choice moves from one to the next. */
export const WizardPager = ({
  steps,
  currentStep,
  onPress,
}: {
  steps: StepState[];
  currentStep?: StepState;
  onPress: (option: WizardOption) => void;
}) => {
  const pager = useRef<ScrollView>(null);
  const isOpen = useRef(false);
  const { width } = useWindowDimensions();
  const position = steps.findIndex(({ id }) => id === currentStep?.id);

  useEffect(() => {
    // The page must be drawn before it can be scrolled to.
    const timer = setTimeout(() => {
      pager.current?.scrollTo({ x: position * width, animated: isOpen.current });
      isOpen.current = true;
    }, 0);
    return () => clearTimeout(timer);
  }, [position, width]);

  return (
    <ScrollView
      ref={pager}
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      {steps.map(({ id, filteredOptions }) => (
        <WizardOptions
          key={id}
          options={filteredOptions}
          isCurrent={id === currentStep?.id}
          onPress={onPress}
        />
      ))}
    </ScrollView>
  );
};
