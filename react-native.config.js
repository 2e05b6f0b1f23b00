module.exports = {
  dependencies: {
    '@stream-io/react-native-webrtc': {
      platforms: {
        android: {
          packageImportPath: 'import app.calls.CallsPackage;',
          packageInstance: 'new CallsPackage()',
        },
      },
    },
  },
};
