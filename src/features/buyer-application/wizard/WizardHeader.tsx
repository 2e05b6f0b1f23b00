/*
 * Draws the title row of a wizard screen, with a close button that goes back in the navigation
 * stack and not one step within the wizard.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { t } from '@/translations/i18n';

/** Closes the screen, and with it what was entered. */
export const WizardHeader = ({ title }: { title: string }) => {
  const navigation = useNavigation();
  // The empty view on the left balances the button on the right, so that the title stays near the
  // middle of the row; a long title takes two lines at most.
  return (
    <View className="min-h-[48px] flex-row items-center gap-200 px-250">
      <View className="w-[40px]" />
      <TextH3PalmMedium role="heading" numberOfLines={2} className="flex-1 text-center">
        {title}
      </TextH3PalmMedium>
      <Button
        iconOnly
        variant="ghost-primary"
        accessibilityLabel={t('common:close')}
        onPress={() => navigation.goBack()}
      >
        {({ color }) => <BaseIcon name="Close" style={{ color, fontSize: 24 }} />}
      </Button>
    </View>
  );
};
