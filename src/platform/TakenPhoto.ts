export type TakenPhoto = { uri: string; name: string; type: string; size: number };
