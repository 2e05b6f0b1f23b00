/** Resolves when the person has gone through the check. Rejects with a code and a message, also when they leave it. */
export const startIdentityCheck = async ({ sdkToken }: { sdkToken: string }): Promise<unknown> => {
  const { Onfido, OnfidoCaptureType } = await import('@onfido/react-native-sdk');
  return Onfido.start({
    sdkToken,
    flowSteps: { welcome: false, captureFace: { type: OnfidoCaptureType.PHOTO }, captureDocument: {} },
    localisation: { ios_strings_file_name: 'Localizable' },
  });
};
