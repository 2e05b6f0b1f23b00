// Jest's stand-ins for React Native's parts pass on whatever they get. Imported first, this lets the real ones work out
// what the phone gets, down to the views that only a phone has.
for (const part of [
  'Components/ActivityIndicator/ActivityIndicator',
  'Components/TextInput/TextInput',
  'Components/View/View',
  'Text/Text',
]) {
  jest.unmock(`react-native/Libraries/${part}`);
}
jest.mock('react-native/Libraries/Components/View/ViewNativeComponent', () => ({
  __esModule: true,
  default: jest.requireActual('@react-native/jest-preset/jest/mockNativeComponent').default('View'),
}));
// The name by which tests look for texts.
jest.mock('react-native/Libraries/Text/TextNativeComponent', () => ({
  NativeText: 'Text',
  NativeVirtualText: 'Text',
  NativeSelectableText: 'Text',
}));
