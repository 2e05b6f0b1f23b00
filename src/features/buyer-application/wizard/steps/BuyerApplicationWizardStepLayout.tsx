/*
 * Frames a wizard step with a header, an optional counter, scrolling content and the button bar.
 * The button props are gathered by the rest pattern and passed on whole, so this layout reads only
 * onBack from them. The header's close button doesn't use that handler and leaves the screen
 * instead.
 */
import type { ReactNode, Ref } from 'react';
import type { ScrollView, StyleProp, ViewStyle } from 'react-native';
import { BaseScreen } from '@/mobile-ui-library/base/BaseScreen';
import { FormScrollView } from '@/mobile-ui-library/form/FormScrollView';
import { colors } from '@/mobile-ui-library/theme/theme';
import { useSystemBack } from '@/navigation/useSystemBack';
import { t } from '@/translations/i18n';
import { WizardHeader } from '../WizardHeader';
import type { BuyerApplicationWizardStepCounter } from '../wizardRecords';
import { BuyerApplicationWizardCounter } from './BuyerApplicationWizardCounter';
import {
  BuyerApplicationWizardNavigation,
  type WizardNavigationProps,
} from './BuyerApplicationWizardNavigation';

type Props = WizardNavigationProps & {
  children: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  /**
   * Left out by steps that aren't counted, and no dots are drawn then.
   */
  stepCounter?: BuyerApplicationWizardStepCounter;
  /**
   * Lets a step scroll its own content, as the question step does after a submit or when a control
   * is added.
   */
  scrollView?: Ref<ScrollView>;
};

/** The frame of every step: what it asks scrolls between the header and the buttons. */
export const BuyerApplicationWizardStepLayout = ({
  children,
  contentStyle,
  stepCounter,
  scrollView,
  ...navigation
}: Props) => {
  // The system's back gets the same handler as the back button, so a question step hands over its
  // values either way.
  useSystemBack(navigation.onBack);
  return (
    <BaseScreen edges={['top']} containerStyle={{ backgroundColor: colors['color-surface-primary'] }}>
      <WizardHeader title={t('buyerApplicationWizard:introScreen.header')} />
      {stepCounter && <BuyerApplicationWizardCounter {...stepCounter} />}
      <FormScrollView
        ref={scrollView}
        contentContainerClassName="grow gap-300 px-300 pt-250 pb-300"
        contentContainerStyle={contentStyle}
      >
        {children}
      </FormScrollView>
      <BuyerApplicationWizardNavigation {...navigation} />
    </BaseScreen>
  );
};
