import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { crashReports } from '@/platform/crashReports';

/** Around all of the app: a crash report tells what was touched before. */
export const CrashReportWrapper = ({ children }: PropsWithChildren) => (
  <View className="flex-1" onTouchStart={crashReports.noteTouch}>
    {children}
  </View>
);
