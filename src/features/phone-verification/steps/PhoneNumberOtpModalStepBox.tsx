import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';

/** Below this the keyboard leaves no room for more than field and button. */
const ROOM_FOR_DRAWING = 600;

type Props = { step: '1' | '2' | '3'; isActive: boolean; children: ReactNode };

/** All steps are there from the start, so that the form holds its fields whichever is shown. */
export const PhoneNumberOtpModalStepBox = ({ step, isActive, children }: Props) => {
  const { height } = useWindowDimensions();
  return (
    <View className={isActive ? 'items-center gap-300' : 'hidden'}>
      {height >= ROOM_FOR_DRAWING && (
        <BaseIcon svg name={`PhoneNumberVerificationStep${step}`} width={96} height={96} />
      )}
      {children}
    </View>
  );
};
