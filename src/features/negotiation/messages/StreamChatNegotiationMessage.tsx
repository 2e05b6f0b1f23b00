/*
 * Draws the bordered frame that the negotiation cards share. The type picks the border's colour,
 * and a historic message gets grey whatever its type.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

/**
 * The object and the type below share a name, so one import serves as both.
 */
export const StreamChatNegotiationMessageType = {
  Info: 'Info',
  Success: 'Success',
  Error: 'Error',
  Warn: 'Warn',
} as const;
export type StreamChatNegotiationMessageType =
  (typeof StreamChatNegotiationMessageType)[keyof typeof StreamChatNegotiationMessageType];

/**
 * As a Record over the type, this fails to compile until a new type has a border.
 */
const borders: Record<StreamChatNegotiationMessageType, string> = {
  Info: 'border-blue-300',
  Success: 'border-green-300',
  Error: 'border-red-500',
  Warn: 'border-orange-500',
};

type Props = { type: StreamChatNegotiationMessageType; isHistoric: boolean; children: ReactNode };

/** A card among the messages. Only a live one has its colour. */
export const StreamChatNegotiationMessage = ({ type, isHistoric, children }: Props) => (
  <View
    className={`mx-300 my-100 gap-250 rounded-[8px] border bg-surface-primary px-300 py-250 ${
      isHistoric ? 'border-grey-100' : borders[type]
    }`}
  >
    {children}
  </View>
);
