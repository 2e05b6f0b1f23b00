import type { CameraPhoto } from './cameraPhoto';

/** A browser's page stays open behind its camera. */
export const findCameraPhoto = async (_since: number): Promise<CameraPhoto | undefined> => undefined;
