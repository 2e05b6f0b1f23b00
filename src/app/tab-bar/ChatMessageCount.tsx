import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';

/** The chat's icon with the number of messages that wait. */
export const ChatMessageCount = ({ count, children }: PropsWithChildren<{ count: number }>) => (
  <View>
    {children}
    {count > 0 && (
      <View className="absolute -top-[2px] -right-200 size-[18px] items-center justify-center rounded-full bg-action-secondary">
        <TextPCaption
          testID="unread-message-count"
          className="font-text-bold text-[10px] text-yellow-900 leading-[12px]"
        >
          {`${Math.min(count, 9)}${count > 9 ? '+' : ''}`}
        </TextPCaption>
      </View>
    )}
  </View>
);
