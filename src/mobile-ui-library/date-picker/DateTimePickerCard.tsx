/*
 * Frames a picker in a modal with a cancel and a confirm button. It holds no state: the caller
 * decides when it is visible and what confirming means.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { t } from '@/translations/i18n';
import { BaseModal } from '../base/BaseModal';
import { Button } from '../button/Button';

type Props = {
  isVisible: boolean;
  title?: string;
  /**
   * Passing undefined, as a picker does when its own caller gave no text, brings in the translated
   * default.
   */
  cancelText?: string;
  confirmText?: string;
  onConfirm: () => void;
  /**
   * Serves both the cancel button and the modal's own request to close.
   */
  onCancel: () => void;
  children: ReactNode;
};

/** The window around a picker that has none of its own. */
export const DateTimePickerCard = ({
  isVisible,
  title,
  cancelText = t('common:cancel'),
  confirmText = t('common:confirm'),
  onConfirm,
  onCancel,
  children,
}: Props) => (
  <BaseModal
    noHeader
    title={title}
    visible={isVisible}
    scrollEnabled={false}
    onRequestClose={onCancel}
    footer={
      <View className="mt-300 flex-row justify-end gap-200 px-300">
        <Button variant="ghost-primary" onPress={onCancel}>
          {cancelText}
        </Button>
        <Button onPress={onConfirm}>{confirmText}</Button>
      </View>
    }
  >
    {children}
  </BaseModal>
);
