import { colors } from '@/mobile-ui-library/theme/theme';
import type { DeepPartial, Theme } from '@/platform/chatKit';

const regular = { fontFamily: 'WorkSans-Regular', fontWeight: '400' } as const;
const bold = { fontFamily: 'WorkSans-SemiBold', fontWeight: '600' } as const;
const caption = { ...regular, fontSize: 12, lineHeight: 16, color: colors['color-content-secondary'] };
const words = { ...regular, color: colors['grey-900'], fontSize: 15, lineHeight: 20 } as const;

/** Tells of a lost connection or a failure, over what is being read. */
const notice = { paddingVertical: 4, backgroundColor: colors['grey-500'] } as const;
const noticeText = { ...regular, fontSize: 12, lineHeight: 16, color: colors.white } as const;

/** On a narrow phone the picture beside a bubble leaves it less room. */
const widthFor = (windowWidth: number) => Math.min(272, windowWidth - 88);

/** The bubble is the text's own: pictures and files stand above it, with corners of their own. */
const bubble = (backgroundColor: string, maxWidth: number) => ({
  containerInner: { borderRadius: 0, backgroundColor: 'transparent', borderWidth: 0 },
  markdown: {
    text: words,
    autolink: { color: colors['color-action-primary'], textDecorationLine: 'underline' as const },
  },
  textContainer: {
    maxWidth,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 45,
    backgroundColor,
  },
});

/** How the ready-made views look here. */
export const makeChatTheme = (windowWidth: number): DeepPartial<Theme> => ({
  colors: {
    accent_blue: colors['color-action-primary'],
    accent_dark_blue: colors['color-action-primary'],
    accent_error: colors['color-error-dark'],
    accent_red: colors['color-error-dark'],
    bg_user: colors['grey-50'],
    black: colors['grey-900'],
    border: colors['color-border-secondary'],
    grey: colors['color-content-secondary'],
    grey_dark: colors['color-content-secondary'],
    grey_gainsboro: colors['grey-100'],
    grey_whisper: colors['color-border-secondary'],
    light_blue: colors['teal-100'],
    light_gray: colors['grey-100'],
    text_high_emphasis: colors['grey-900'],
    text_low_emphasis: colors['color-content-secondary'],
    white_smoke: colors['grey-50'],
    // The kit adds a transparency of its own to it, so it must be in this form.
    white_snow: '#FFFFFF',
  },
  messageSimple: {
    // It would lie under the last message that was read.
    unreadUnderlayColor: 'transparent',
    content: {
      ...bubble(colors['grey-100'], widthFor(windowWidth)),
      // The bubble of the words is enough.
      deletedContainerInner: { backgroundColor: 'transparent', borderWidth: 0 },
      timestampText: caption,
      metaText: caption,
      editedLabel: caption,
    },
    reactionListTop: { item: { iconFillColor: colors['color-action-primary'] } },
    file: { title: bold, fileSize: caption },
    card: {
      container: {
        width: widthFor(windowWidth),
        marginTop: 4,
        borderWidth: 1,
        borderColor: colors['color-border-secondary'],
        borderRadius: 8,
      },
      cover: { marginHorizontal: 0 },
      // A browser lets the words run out of the card otherwise.
      authorNameFooterContainer: { flexShrink: 1 },
      footer: { title: bold, description: regular },
    },
    gallery: {
      // A narrow phone has less room than the kit takes.
      gridWidth: Math.min(256, widthFor(windowWidth)),
      maxWidth: Math.min(256, widthFor(windowWidth)),
      galleryContainer: { marginBottom: 4, borderRadius: 8 },
      moreImagesText: bold,
    },
  },
  screenPadding: 16,
  imageGallery: {
    header: { usernameText: bold, dateText: regular },
    footer: { imageCountText: bold },
  },
  channelListHeaderErrorIndicator: { container: notice, errorText: noticeText },
  messageList: {
    errorNotification: notice,
    errorNotificationText: noticeText,
    inlineUnreadIndicator: {
      // On a phone the kit's own upper margin would win over one for both sides.
      container: { marginTop: 8, marginBottom: 8, paddingVertical: 4, backgroundColor: colors['grey-50'] },
      text: caption,
    },
    unreadMessagesNotification: { text: bold },
  },
  reply: {
    messageContainer: { backgroundColor: 'transparent', borderWidth: 0 },
    textContainer: {
      maxWidth: windowWidth - 170,
      paddingHorizontal: 12,
      paddingVertical: 6,
      borderRadius: 8,
      backgroundColor: colors['grey-100'],
    },
    markdownStyles: { text: { ...regular, fontSize: 13, lineHeight: 18 } },
  },
  messageInput: {
    container: { paddingHorizontal: 8, paddingVertical: 8, borderTopWidth: 1 },
    composerContainer: { alignItems: 'flex-end' },
    // The choice of what to attach lies over pictures that wait beside it.
    optionsContainer: { zIndex: 1 },
    inputBoxContainer: { marginHorizontal: 4, borderWidth: 0, backgroundColor: colors['grey-50'] },
    inputBox: words,
    fileAttachmentUploadPreview: { filenameText: bold },
    editingStateHeader: { editingBoxHeaderTitle: bold },
  },
  messageMenu: { actionListItem: { title: regular } },
  typingIndicator: { text: caption },
});

/** Sets apart what one has written oneself. */
export const makeMyMessageTheme = (windowWidth: number): DeepPartial<Theme> => ({
  messageSimple: { content: bubble(colors['teal-100'], widthFor(windowWidth)) },
});
