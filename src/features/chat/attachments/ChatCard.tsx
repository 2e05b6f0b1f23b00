import type { ComponentProps } from 'react';
import { Card } from '@/platform/chatKit';

/** The kit opens a card's picture where there is no page, and would not say so. */
export const ChatCard = (props: ComponentProps<typeof Card>) => (
  <Card {...props} og_scrape_url={props.og_scrape_url || props.image_url || props.thumb_url} />
);
