import type { ComponentType } from 'react';
import type { FeatureFlags } from '@/services/flags/FeatureFlags';
import type { HeaderStripProps } from './HeaderStripProps';

type StripFlag = typeof FeatureFlags.ChatNegotiationEnabled | typeof FeatureFlags.ChatPayByPin;
type Row = { Strip: ComponentType<HeaderStripProps>; flag?: StripFlag };

/** What a conversation is about, from top to bottom. A strip with a flag shows only while that is on. */
export const headerStrips: readonly Row[] = [];
