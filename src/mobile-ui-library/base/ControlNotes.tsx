import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LiveRegion } from '../LiveRegion';
import { TextPCaption } from '../text/TextPCaption';

type Props = { id?: string; errorMessage?: ReactNode; description?: ReactNode };

/** What stands under a form control: its error, and what is to know about it. */
export const ControlNotes = ({ id, errorMessage, description }: Props) => (
  <View id={id}>
    <LiveRegion>
      {errorMessage ? (
        <TextPCaption className="px-300 py-50 text-red-500">{errorMessage}</TextPCaption>
      ) : null}
    </LiveRegion>
    {description ? <TextPCaption className="px-300 py-50 text-grey-500">{description}</TextPCaption> : null}
  </View>
);
