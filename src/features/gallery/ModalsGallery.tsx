import { useState } from 'react';
import { View } from 'react-native';
import { BaseFullScreenModal } from '@/mobile-ui-library/base/BaseFullScreenModal';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { GallerySection } from './GallerySection';

const LONG_TEXT = 'A puppy needs eight weeks with its mother. '.repeat(80);

export const ModalsGallery = () => {
  const [open, setOpen] = useState<'short' | 'long' | 'full'>();
  const close = () => setOpen(undefined);
  return (
    <GallerySection title="Dialogs">
      <Button variant="tertiary" onPress={() => setOpen('short')}>
        Open a dialog
      </Button>
      <Button variant="tertiary" onPress={() => setOpen('long')}>
        Open a long dialog
      </Button>
      <Button variant="tertiary" onPress={() => setOpen('full')}>
        Open a whole page
      </Button>
      <BaseModal
        visible={open === 'short' || open === 'long'}
        title="Report this advert?"
        onRequestClose={close}
        footer={
          <View className="mt-300 flex-row gap-200 px-300">
            <Button variant="tertiary" size="large" className="flex-1" onPress={close}>
              Cancel
            </Button>
            <Button variant="danger" size="large" className="flex-1" onPress={close}>
              Report
            </Button>
          </View>
        }
      >
        <TextPStandard>
          {open === 'long' ? LONG_TEXT : 'Our safety team looks at every report.'}
        </TextPStandard>
      </BaseModal>
      <BaseFullScreenModal visible={open === 'full'} onRequestClose={close}>
        <View className="flex-1 justify-center gap-300 bg-surface-primary p-300">
          <TextPStandard>A whole page that slides in.</TextPStandard>
          <Button onPress={close}>Close</Button>
        </View>
      </BaseFullScreenModal>
    </GallerySection>
  );
};
