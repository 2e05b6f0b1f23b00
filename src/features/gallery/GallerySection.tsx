/*
 * Frames one part of the gallery: a rounded surface with the title as a heading and evenly spaced
 * children below it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';

type Props = { title: string; testID?: string; children: ReactNode };

export const GallerySection = ({ title, testID, children }: Props) => (
  <View testID={testID} className="gap-300 rounded-[16px] bg-surface-primary p-300">
    <TextH3PalmMedium role="heading">{title}</TextH3PalmMedium>
    {children}
  </View>
);
