/** The push token that the chat last knew this device by. */
export const STREAM_CHAT_PUSH_TOKEN_KEY = '@stream_chat_push_token';
/** For whom calls ring while the app isn't running. */
export const CHAT_USER_ID = 'streamChatVideoUserId';
export const CHAT_NAME = 'streamChatVideoName';
/** For which conversation the camera is open. */
export const PHOTO_BEING_TAKEN_KEY = 'streamChatPhotoBeingTaken';
export const VIDEO_CALL_TOOLTIP_SEEN_KEY = 'streamChatVideoCallTooltipSeen';
