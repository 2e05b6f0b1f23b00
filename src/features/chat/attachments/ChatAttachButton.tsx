import { useEffect, useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { floatingShadow } from '@/mobile-ui-library/theme/floatingShadow';
import { colors } from '@/mobile-ui-library/theme/theme';
import { useMessageInputContext } from '@/platform/chatKit';
import { onDismissKey } from '@/platform/onDismissKey';
import { t } from '@/translations/i18n';
import { useCameraInChat } from './useCameraInChat';

const green = { fontSize: 24, color: colors['color-action-primary'] };

/** Opens the choice of what to attach, right above itself. */
export const ChatAttachButton = () => {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => (isOpen ? onDismissKey(() => setIsOpen(false)) : undefined), [isOpen]);
  const { width, height } = useWindowDimensions();
  const { hasCameraPicker, pickAndUploadImageFromNativePicker, pickFile } = useMessageInputContext();
  const { takePhoto } = useCameraInChat();
  const choices = [
    { icon: 'Picture', text: 'chat:attach.media', pick: pickAndUploadImageFromNativePicker },
    { icon: 'Clipboard', text: 'chat:attach.file', pick: pickFile },
    ...(hasCameraPicker ? [{ icon: 'Photo', text: 'chat:attach.camera', pick: takePhoto }] : []),
  ];

  return (
    <View>
      <TouchableOpacity
        role="button"
        aria-label={t('chat:attach.title')}
        aria-expanded={isOpen}
        testID="attach-button"
        className="size-600 items-center justify-center"
        onPress={() => setIsOpen(!isOpen)}
      >
        <BaseIcon name="Attachment" style={green} />
      </TouchableOpacity>
      {isOpen && (
        <>
          {/* A press anywhere else closes it. A modal would send the keyboard away, and with it the place. */}
          <Pressable
            aria-hidden
            tabIndex={-1}
            testID="attach-backdrop"
            className="absolute bottom-600 left-0"
            style={{ width: width - 16, height }}
            onPress={() => setIsOpen(false)}
          />
          <View
            role="menu"
            className="absolute bottom-700 left-0 z-10 w-[220px] rounded-[8px] border border-border-secondary bg-surface-primary py-100"
            style={floatingShadow}
          >
            {choices.map(({ icon, text, pick }) => (
              <TouchableOpacity
                key={text}
                role="menuitem"
                className="h-[48px] flex-row items-center gap-250 px-300"
                onPress={() => {
                  setIsOpen(false);
                  pick();
                }}
              >
                <BaseIcon name={icon} style={green} />
                <TextPStandard>{t(text)}</TextPStandard>
              </TouchableOpacity>
            ))}
          </View>
        </>
      )}
    </View>
  );
};
