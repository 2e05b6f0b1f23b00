import type { ReactNode } from 'react';
import { TextPCaption } from '../text/TextPCaption';

/** The error text under a form control. */
export const ControlError = ({ children }: { children?: ReactNode }) =>
  children ? (
    <TextPCaption accessibilityLiveRegion="polite" className="px-300 py-50 text-red-500">
      {children}
    </TextPCaption>
  ) : null;
