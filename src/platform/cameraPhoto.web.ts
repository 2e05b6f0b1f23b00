import type { TakenPhoto } from './TakenPhoto';

/** A browser's page stays open behind its camera. */
export const findCameraPhoto = async (_since: number): Promise<TakenPhoto | undefined> => undefined;
