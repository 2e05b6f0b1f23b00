import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';

/** What every strip below the header's first row gets. */
export type HeaderStripProps = { channel: ChannelSnapshot; currentUserId?: string };
