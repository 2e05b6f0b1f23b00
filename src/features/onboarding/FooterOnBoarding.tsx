/*
 * Draws the buttons at the foot of an onboarding page. Before the last page there are two, a quiet
 * one to skip and a green one to go on; the last page has a single button to start. Skipping and
 * starting lead to the same place, and turning the page is left to the caller.
 */
import { View } from 'react-native';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { useRedirect } from '@/navigation/useRedirect';
import { t } from '@/translations/i18n';

type Props = { currentScreen: number; numberOfPages: number; onPress: () => void };
/**
 * The width is a class name, not a number. The pair uses 30% and 70%, which together fill the row.
 */
type ButtonProps = { text: string; onPress: () => void; testID?: string; isQuiet?: boolean; width: string };

const FooterButton = ({ text, onPress, testID, isQuiet = false, width }: ButtonProps) => (
  <TouchableOpacity
    role="button"
    testID={testID}
    onPress={onPress}
    className={`h-[44px] items-center justify-center ${width} ${isQuiet ? 'bg-white' : 'bg-green-500'}`}
  >
    <TextPCaptionSemiBold className={`text-[14px] ${isQuiet ? 'text-green-500' : 'text-white'}`}>
      {text}
    </TextPCaptionSemiBold>
  </TouchableOpacity>
);

/** On to the next page or, from any page, to the sign-in. */
export const FooterOnBoarding = ({ currentScreen, numberOfPages, onPress }: Props) => {
  const { welcomePageRedirect } = useRedirect();
  const leave = () => welcomePageRedirect();

  // Pages count from zero, so with four of them the last is page 3.
  if (currentScreen === numberOfPages - 1) {
    return <FooterButton text={t('onBoarding:common.start')} onPress={leave} width="w-full" />;
  }
  return (
    <View className="flex-row">
      <FooterButton
        isQuiet
        testID={`onboarding-skip-button-${currentScreen}`}
        text={t('onBoarding:common.skip')}
        onPress={leave}
        width="w-[30%]"
      />
      <FooterButton text={t('onBoarding:common.nextStep')} onPress={onPress} width="w-[70%]" />
    </View>
  );
};
