import type { ReactNode } from 'react';
import { LiveRegion } from '../LiveRegion';
import { TextPCaption } from '../text/TextPCaption';

/** The error text under a form control. */
export const ControlError = ({ children }: { children?: ReactNode }) => (
  <LiveRegion>
    {children ? <TextPCaption className="px-300 py-50 text-red-500">{children}</TextPCaption> : null}
  </LiveRegion>
);
