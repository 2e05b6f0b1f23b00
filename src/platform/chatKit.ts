import { Platform } from 'react-native';
import { registerNativeHandlers } from 'stream-chat-expo';
import { takePhoto } from './takePhoto';

// The chat's ready-made views. Whoever imports this loads all of them.
export * from 'stream-chat-expo';

if (Platform.OS === 'android') registerNativeHandlers({ takePhoto });
