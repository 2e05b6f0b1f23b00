import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { type ColorName, colors } from '@/mobile-ui-library/theme/theme';
import { CardText } from './CardText';
import type { MessageProps } from './MessageProps';
import {
  StreamChatNegotiationMessage,
  type StreamChatNegotiationMessageType,
} from './StreamChatNegotiationMessage';

type Side = {
  type: StreamChatNegotiationMessageType;
  icon?: { name: string; color: ColorName };
  /** The next step, on the live message only. */
  button?: (props: MessageProps) => ReactNode;
};

/** What each side sees of a status. A side that is missing sees nothing. */
export type MessageLook = {
  seller?: Side;
  buyer?: Side;
  /** The pet named in the message, even if the conversation has moved on to another. */
  namesPetOfMessage?: boolean;
};

export const StatusMessage = ({ look, ...props }: MessageProps & { look: MessageLook }) => {
  const { currentUser, message, pet, translations } = props;
  const side = currentUser.isSeller ? look.seller : look.buyer;
  if (!side) return null;
  const { type, icon, button } = side;
  const { isHistoric, withAction } = message;
  const text = (
    <CardText
      {...props}
      textKey={currentUser.isSeller ? translations.sellerMessage : translations.buyerMessage}
      petName={look.namesPetOfMessage ? message.petName : pet.name}
    />
  );
  return (
    <StreamChatNegotiationMessage type={type} isHistoric={isHistoric}>
      {icon ? (
        <View className="flex-row gap-250">
          <BaseIcon
            name={icon.name}
            style={{ color: colors[isHistoric ? 'grey-100' : icon.color], fontSize: 20 }}
          />
          <View className="flex-1">{text}</View>
        </View>
      ) : (
        text
      )}
      {withAction && button?.(props)}
    </StreamChatNegotiationMessage>
  );
};
