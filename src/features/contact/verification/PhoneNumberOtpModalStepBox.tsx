import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';

type Props = { step: '1' | '2' | '3'; isActive: boolean; children: ReactNode };

/** All steps are there from the start, so that the form holds its fields whichever is shown. */
export const PhoneNumberOtpModalStepBox = ({ step, isActive, children }: Props) => (
  <View className={isActive ? 'items-center gap-300' : 'hidden'}>
    <BaseIcon svg name={`PhoneNumberVerificationStep${step}`} width={96} height={96} />
    {children}
  </View>
);
