import { setStringAsync } from 'expo-clipboard';
import { Alert, FlatList } from 'react-native';
import { registerNativeHandlers } from 'stream-chat-react-native-core';
import { showAlert } from './showAlert';

export * from 'stream-chat-react-native-core';

// Browsers have none of their own, and the kit asks there before it deletes a message.
Alert.alert = (title, message = '', buttons = [{ text: 'OK' }]) =>
  showAlert(
    title,
    message,
    buttons.map(({ text = '', onPress }) => ({ text, onPress })),
  );

/** Opens the browser's own window for files. */
const pickFiles = (accept: string) => async () => {
  const input = Object.assign(document.createElement('input'), { type: 'file', multiple: true, accept });
  const files = await new Promise<File[]>((resolve) => {
    input.onchange = () => resolve(Array.from(input.files ?? []));
    input.oncancel = () => resolve([]);
    input.click();
  });
  return {
    cancelled: files.length === 0,
    assets: files.map((file) => ({
      uri: URL.createObjectURL(file),
      name: file.name,
      type: file.type,
      size: file.size,
    })),
  };
};

// The kit looks for null to learn that a browser lacks something, which its types don't say.
const missing = null as unknown as undefined;

registerNativeHandlers({
  SDK: 'stream-chat-expo',
  FlatList,
  pickImage: pickFiles('image/*,video/*'),
  pickDocument: pickFiles(''),
  // Without it the button for pictures is missing. The camera itself isn't offered.
  takePhoto: async () => ({ cancelled: true, name: '', size: 0, type: '', uri: '' }),
  setClipboardString: (text) => {
    setStringAsync(text);
  },
  compressImage: async ({ uri }) => uri,
  triggerHaptic: () => {},
  deleteFile: async () => true,
  // Else the pictures' button for it would show and do nothing.
  shareImage: missing,
  getPhotos: missing,
  getLocalAssetUri: missing,
  iOS14RefreshGallerySelection: missing,
  oniOS14GalleryLibrarySelectionChange: missing,
  Audio: missing,
  Sound: { Player: null, initializeSound: async () => null },
});
