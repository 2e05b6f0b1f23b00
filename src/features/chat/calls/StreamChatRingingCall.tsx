import { CallContent, RingingCallContent } from '@/platform/callKitViews';
import { StreamChatCallControls } from './StreamChatCallControls';

const RunningCall = () => <CallContent CallControls={StreamChatCallControls} />;

export const StreamChatRingingCall = () => <RingingCallContent CallContent={RunningCall} />;
