/*
 * Draws the step where the buyer types the PIN. The state lives in the hook: withLogic pairs the
 * two, and the hook's result arrives as props, typed by ReturnType, so a field renamed there fails
 * to compile here. Typing goes back through setPin and the buttons through handleContinue and
 * handleCancel; each change of state then decides the text below the cells and which buttons can
 * be pressed.
 */
import { useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { ButtonBar } from '@/mobile-ui-library/ButtonBar';
import { Button } from '@/mobile-ui-library/button/Button';
import { CodeField } from '@/mobile-ui-library/form/CodeField';
import { FormScrollView } from '@/mobile-ui-library/form/FormScrollView';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { LiveRegion } from '@/mobile-ui-library/LiveRegion';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { withLogic } from '@/navigation/withLogic';
import { t } from '@/translations/i18n';
import { usePayByPinHeader } from '../usePayByPinHeader';
import { PIN_LENGTH, useReservePetModalLogic } from './useReservePetModalLogic';

/**
 * CodeField asks for its value through watch and returns it through setValue with a field name,
 * which is ignored because there is one field. The error it gets is an empty object, since the
 * text itself stands in the live region below. That region holds either the hint or the error:
 * isInfoTextVisible is true just when errorMessage is empty.
 */
const ReservePetModal = ({
  pin,
  setPin,
  isLoading,
  errorMessage,
  isInfoTextVisible,
  isContinueDisabled,
  handleContinue,
  handleCancel,
}: ReturnType<typeof useReservePetModalLogic>) => {
  // No onClose is passed, so the cross dismisses the modal. Unlike Cancel it isn't disabled during
  // a request, so the screen can go away while the hook is still waiting for an answer.
  usePayByPinHeader('payByPin:checkout.headerTitle');
  // Null until the scroll view is mounted, hence the optional call in showCells.
  const scrollView = useRef<ScrollView>(null);
  // Above the keyboard of a small phone there is room for the cells and what is said below them.
  const showCells = () => scrollView.current?.scrollToEnd({ animated: false });
  return (
    <View className="flex-1 bg-surface-primary">
      <FormScrollView
        ref={scrollView}
        onLayout={showCells}
        onContentSizeChange={showCells}
        contentContainerClassName="gap-400 px-300 pt-400 pb-300"
      >
        <View className="gap-200">
          <TextH2PalmBig role="heading" className="text-center">
            {t('payByPin:pinModal.title')}
          </TextH2PalmBig>
          <TextPStandard className="text-center text-content-secondary">
            {t('payByPin:pinModal.description')}
          </TextPStandard>
        </View>
        <CodeField
          isLarge
          autoFocus
          name="pin"
          cellCount={PIN_LENGTH}
          accessibilityLabel={t('payByPin:transactionPinLabel')}
          accessibilityHint={errorMessage}
          watch={() => pin}
          setValue={(_name, value) => setPin(String(value))}
          error={errorMessage ? {} : undefined}
        />
        <LiveRegion>
          {isInfoTextVisible ? (
            <View className="flex-row gap-200">
              <BaseIcon svg name="Tooltip" width={20} height={20} />
              <TextPStandard className="flex-1 text-content-secondary">
                {t('payByPin:pinModal.infoText')}
              </TextPStandard>
            </View>
          ) : (
            <View className="flex-row items-center justify-center gap-100">
              <BaseIcon name="NotVerified" style={{ fontSize: 20, color: colors['red-500'] }} />
              <TextPStandard className="shrink text-red-500">{errorMessage}</TextPStandard>
            </View>
          )}
        </LiveRegion>
      </FormScrollView>
      <ButtonBar isBare>
        <Button size="large" variant="ghost-primary" disabled={isLoading} onPress={handleCancel}>
          {t('common:cancel')}
        </Button>
        <Button
          size="large"
          className="flex-1"
          loading={isLoading}
          disabled={isContinueDisabled}
          onPress={handleContinue}
        >
          {t('payByPin:pinModal.continue')}
        </Button>
      </ButtonBar>
    </View>
  );
};

/** Takes the PIN that the seller has handed out. */
export const ReservePetModalScreen = withLogic(useReservePetModalLogic, ReservePetModal);
