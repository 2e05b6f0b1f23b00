export type Picture = { subject: string; look: string; seed: string; pose: string; scene: string };
type Drawing = Partial<Picture> & { subject: string; width?: number; height?: number };

export const subjectNames: string[];
export const looksOf: (subject: string) => string[];
export const posesOf: (subject: string) => string[];
export const scenesOf: (subject: string) => string[];
export const drawPicture: (drawing: Drawing) => string;
export const album: (wanted: { subject: string; look: string; seed: string; count: number }) => Picture[];
export const buildFor: (subject: string, breedSlug?: string) => string | undefined;
export const lookFor: (subject: string, breedSlug?: string) => string;
