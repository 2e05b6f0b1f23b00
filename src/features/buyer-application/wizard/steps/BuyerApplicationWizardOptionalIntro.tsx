/*
 * Shows a full screen with two ways on: answering the questions, or writing to the seller without
 * them. It keeps no state and doesn't navigate; each button calls what the parent passed in. It
 * uses BaseScreen directly and not the step layout, so it has no wizard header, counter or back
 * handler of its own. The automatic top margin pushes the buttons to the bottom, however long the
 * text above is.
 */
import { View } from 'react-native';
import { BaseScreen } from '@/mobile-ui-library/base/BaseScreen';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

/**
 * Both are required, since this component draws no other button to leave by.
 */
type Props = { onAnswerQuestions: () => void; onSendMessage: () => void };

/**
 * Gives the test ids a common prefix: id('body') becomes
 * buyer-application-wizard-optional-intro-body.
 */
const id = (name: string) => `buyer-application-wizard-optional-intro-${name}`;

/** Where nobody has to answer, a person may go straight to the conversation. */
export const BuyerApplicationWizardOptionalIntro = ({ onAnswerQuestions, onSendMessage }: Props) => (
  <BaseScreen
    edges={['top', 'bottom']}
    containerStyle={{ backgroundColor: colors['color-surface-primary'] }}
    style={{ paddingHorizontal: 16, paddingBottom: 16 }}
  >
    <View className="h-[45%] items-center justify-center">
      <BaseIcon svg name="FindAPet" width={188} height={160} />
    </View>
    <TextH2PalmBig role="heading" testID={id('heading')} className="text-center">
      {t('buyerApplicationWizard:optionalIntro.heading')}
    </TextH2PalmBig>
    <TextPStandard testID={id('body')} className="mt-250 text-center text-content-secondary">
      {t('buyerApplicationWizard:optionalIntro.body')}
    </TextPStandard>
    <View className="mt-auto gap-250">
      <Button size="large" testID={id('answer-button')} onPress={onAnswerQuestions}>
        {t('buyerApplicationWizard:optionalIntro.answerButton')}
      </Button>
      <Button size="large" variant="tertiary" testID={id('skip-button')} onPress={onSendMessage}>
        {t('buyerApplicationWizard:optionalIntro.skipButton')}
      </Button>
    </View>
  </BaseScreen>
);
