/** When photos were handed in after Android had ended the app, which then never heard of it. Says so once. */
export const findLoneHandIn = async (): Promise<number | undefined> => {
  const { deleteAsync, documentDirectory, getInfoAsync } = await import('expo-file-system/legacy');
  const mark = `${documentDirectory}identity-photos-handed-in`;
  const file = await getInfoAsync(mark);
  if (!file.exists) return undefined;
  await deleteAsync(mark);
  return file.modificationTime * 1000;
};

/** Resolves when the person has gone through the check. Rejects with a code and a message, also when they leave it. */
export const startIdentityCheck = async ({ sdkToken }: { sdkToken: string }): Promise<unknown> => {
  const { Onfido, OnfidoCaptureType } = await import('@onfido/react-native-sdk');
  return Onfido.start({
    sdkToken,
    flowSteps: { welcome: false, captureFace: { type: OnfidoCaptureType.PHOTO }, captureDocument: {} },
    localisation: { ios_strings_file_name: 'Localizable' },
  });
};
