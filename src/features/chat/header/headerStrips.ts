import type { ComponentType } from 'react';
import { StreamChatChannelHeaderNegotiation } from '@/features/negotiation/StreamChatChannelHeaderNegotiation';
import { StreamChatChannelHeaderPayByPin } from '@/features/pay-by-pin/StreamChatChannelHeaderPayByPin';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { StreamChatChannelHeaderListingDetails } from '../pet-context/StreamChatChannelHeaderListingDetails';
import type { HeaderStripProps } from './HeaderStripProps';

type StripFlag = typeof FeatureFlags.ChatNegotiationEnabled | typeof FeatureFlags.ChatPayByPin;
type Row = { Strip: ComponentType<HeaderStripProps>; flag?: StripFlag };

/** What a conversation is about, from top to bottom. A strip with a flag shows only while that is on. */
export const headerStrips: readonly Row[] = [
  { Strip: StreamChatChannelHeaderListingDetails },
  { Strip: StreamChatChannelHeaderNegotiation, flag: FeatureFlags.ChatNegotiationEnabled },
  { Strip: StreamChatChannelHeaderPayByPin, flag: FeatureFlags.ChatPayByPin },
];
