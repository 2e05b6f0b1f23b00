import { Platform, ScrollView } from 'react-native';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { updates } from '@/platform/updates';

const monospace = { fontFamily: Platform.select({ ios: 'Menlo', default: 'monospace' }) };

/** Which update of its code the app runs. */
export const DebugMenuRemoteUpdatesScreen = () => {
  const metadata = updates.getUpdateMetadata();
  return (
    <ScrollView className="flex-1 bg-surface-primary" contentContainerClassName="gap-300 p-300">
      <TextH2PalmBig role="heading">Code Push Info</TextH2PalmBig>
      <TextPStandard>
        {metadata ? 'This app is running an update' : 'This app is running from built-in code'}
      </TextPStandard>
      <TextPStandard selectable style={monospace}>
        {JSON.stringify(metadata ?? null, null, 2)}
      </TextPStandard>
    </ScrollView>
  );
};
