import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { BaseKeyboardAvoidingView } from '@/mobile-ui-library/base/BaseKeyboardAvoidingView';
import { BaseScreen } from '@/mobile-ui-library/base/BaseScreen';
import { colors } from '@/mobile-ui-library/theme/theme';
import { HeaderLogo } from './HeaderLogo';

type Props = { children?: ReactNode; keyboardVerticalOffset?: number };

/** The white screen of everything between the welcome screen and the app: the logo, and what fits below it. */
export const BaseSignupScreen = ({ children, keyboardVerticalOffset = 40 }: Props) => (
  <BaseScreen edges={['top', 'bottom']} containerStyle={{ backgroundColor: colors.white }}>
    <BaseKeyboardAvoidingView style={{ flex: 1 }} keyboardVerticalOffset={keyboardVerticalOffset}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerClassName="gap-400 px-300 pt-400 pb-400"
      >
        <HeaderLogo />
        {children}
      </ScrollView>
    </BaseKeyboardAvoidingView>
  </BaseScreen>
);
