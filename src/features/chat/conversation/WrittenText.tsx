import { Text } from 'react-native';
import type { MessageTextProps } from '@/platform/chatKit';
import { openLink } from '@/services/links/openLink';
import { splitLinks } from '@/shared-frontend/chat/splitLinks';

type LinkProps = Pick<MessageTextProps, 'onLongPress' | 'onPress' | 'preventPress' | 'theme'> & {
  text: string;
  url: string;
};

const WrittenLink = ({ text, url, onLongPress, onPress, preventPress, theme }: LinkProps) => {
  const press = { additionalInfo: { url }, emitter: 'textLink' } as const;
  const defaultHandler = () => {
    openLink(url, { errorName: 'ChatMessageLinkError' });
  };
  return (
    <Text
      role="link"
      style={theme.theme.messageSimple.content.markdown.autolink}
      suppressHighlighting
      onPress={(event) => !preventPress && onPress?.({ ...press, defaultHandler, event })}
      onLongPress={(event) => !preventPress && onLongPress?.({ ...press, event })}
    >
      {text}
    </Text>
  );
};

/** What people wrote, letter by letter. The kit would read it as markdown and drop what looks like that. */
export const WrittenText = (props: MessageTextProps) => {
  const { message, markdownStyles, messageTextNumberOfLines, onlyEmojis, theme } = props;
  const { markdown, textContainer } = theme.theme.messageSimple.content;
  const text = message?.text?.trim() ?? '';

  if (message?.type === 'deleted') {
    return (
      <Text style={[markdown.text, markdownStyles?.em]}>
        {/* The kit marks its own words as italics. */}
        {text.replace(/^_|_$/g, '')}
      </Text>
    );
  }
  return (
    <Text
      numberOfLines={messageTextNumberOfLines}
      style={onlyEmojis ? textContainer.onlyEmojiMarkdown.text : [markdown.text, markdownStyles?.text]}
    >
      {splitLinks(text).map(({ text: piece, address }, index) =>
        address ? <WrittenLink key={index} {...props} text={piece} url={address} /> : piece,
      )}
    </Text>
  );
};
