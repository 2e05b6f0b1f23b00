import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';

type Props = { children: ReactNode };

/** The way out stands left, the way on right. They never change places. */
export const StripRow = ({ children }: Props) => (
  <View className="mx-300 mb-250 flex-row items-center gap-200">{children}</View>
);

/** What is being waited for. */
export const StripText = ({ children, isAlone = false }: Props & { isAlone?: boolean }) =>
  isAlone ? (
    <TextH6SemiBold className="flex-1">{children}</TextH6SemiBold>
  ) : (
    <TextPCaptionSemiBold className="flex-1">{children}</TextPCaptionSemiBold>
  );
