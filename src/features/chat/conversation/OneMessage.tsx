import type { ComponentProps } from 'react';
import { Message } from '@/platform/chatKit';
import { FaultBoundary } from '../FaultBoundary';

/** The kit's own. One that can't be drawn is missing, and the others can still be read. */
export const OneMessage = (props: ComponentProps<typeof Message>) => (
  <FaultBoundary part={`message ${props.message.id}`}>
    <Message {...props} />
  </FaultBoundary>
);
