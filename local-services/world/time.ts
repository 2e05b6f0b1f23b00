export const hour = 60 * 60 * 1000;
export const day = 24 * hour;

export const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
