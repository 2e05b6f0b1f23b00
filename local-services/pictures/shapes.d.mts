/** Dice that always fall the same way for one seed. */
export type Dice = {
  pick: <T>(list: readonly T[]) => T;
  between: (low: number, high: number) => number;
  chance: (share: number) => boolean;
};

export const dice: (seed: string | number) => Dice;
