import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type ModalProps,
  Platform,
  Pressable,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { useRestartHold } from '@/services/updates/useRestartHold';
import { t } from '@/translations/i18n';
import { DOUBLE_TAP } from '../doubleTap';
import { KeyboardRoom } from '../KeyboardRoom';
import { floatingShadow } from '../theme/floatingShadow';
import { BaseModalHeader } from './BaseModalHeader';
import { ScreenModal } from './ScreenModal';

type Props = {
  visible?: boolean;
  /** A tap beside the card or on its close button. The phone's back button does nothing. */
  onRequestClose?: () => void;
  /** For a dialog that only its own buttons close: what the Escape key does. */
  onEscape?: () => void;
  /** Names the dialog for screen readers, also without a header. */
  title?: string;
  footer?: ReactNode;
  children?: ReactNode;
  animationType?: ModalProps['animationType'];
  transparent?: boolean;
  scrollEnabled?: boolean;
  /** Draws the card only once the area around it has its size. */
  waitForLayout?: boolean;
  noHeader?: boolean;
  style?: StyleProp<ViewStyle>;
  mainContainer?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<ViewStyle>;
};

const LOW = 420;

export const BaseModal = ({
  visible = false,
  onRequestClose,
  onEscape = onRequestClose,
  title,
  footer,
  children,
  animationType = 'fade',
  transparent = true,
  scrollEnabled = true,
  waitForLayout = false,
  noHeader = false,
  style,
  mainContainer,
  titleStyle,
}: Props) => {
  useRestartHold(visible);
  const [room, setRoom] = useState(0);
  if (!visible && room > 0) setRoom(0);
  // Beside a keyboard, a footer that stands still would leave no room for the field in use.
  const doesFooterScroll = scrollEnabled && room > 0 && room < LOW;
  // The second tap of a double tap on what opens the dialog lands beside its card.
  const openedAt = useRef(0);
  useEffect(() => {
    if (visible) openedAt.current = Date.now();
  }, [visible]);
  const pressBeside = () => {
    if (Date.now() - openedAt.current > DOUBLE_TAP) onRequestClose?.();
  };
  const body = <View className="mx-300 shrink pt-[20px]">{children}</View>;

  return (
    <ScreenModal
      visible={visible}
      animationType={animationType}
      transparent={transparent}
      statusBarTranslucent
      testID="BaseModal"
      // On a phone this would be the back button.
      onRequestClose={Platform.OS === 'web' ? onEscape : undefined}
    >
      <KeyboardRoom>
        <View
          aria-modal
          role="dialog"
          aria-label={title}
          testID="BaseModalViewContainer"
          // Flattened away, a phone would sort what lies behind the card behind this view too.
          collapsable={false}
          className="flex-1 items-center justify-center bg-[rgba(61,62,78,0.4)] px-300"
          style={mainContainer}
          onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
        >
          {(room > 0 || !waitForLayout) && (
            <View
              className="max-h-[90%] w-full rounded-[8px] bg-surface-primary pb-[20px]"
              style={[floatingShadow, style]}
            >
              {!noHeader && <BaseModalHeader title={title} onClose={onRequestClose} style={titleStyle} />}
              {scrollEnabled ? (
                <ScrollView
                  testID="BaseModalScrollView"
                  keyboardShouldPersistTaps="handled"
                  className="shrink grow-0"
                >
                  {body}
                  {doesFooterScroll && footer}
                </ScrollView>
              ) : (
                body
              )}
              {!doesFooterScroll && footer}
            </View>
          )}
          <Pressable
            {...(noHeader && onRequestClose
              ? { role: 'button', 'aria-label': t('common:close') }
              : { accessible: false, tabIndex: -1 })}
            // Behind the card, but after it for whoever walks from control to control.
            className="absolute inset-0"
            style={{ zIndex: -1 }}
            onPress={pressBeside}
          />
        </View>
      </KeyboardRoom>
    </ScreenModal>
  );
};
