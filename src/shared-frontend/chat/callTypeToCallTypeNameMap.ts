import { StreamChatCallType } from '@/shared-common/enums/StreamChatCallType';

/** What the call service calls each kind of call. */
export const callTypeToCallTypeNameMap = {
  [StreamChatCallType.Video]: 'default',
  [StreamChatCallType.Audio]: 'audio_call',
} as const;
