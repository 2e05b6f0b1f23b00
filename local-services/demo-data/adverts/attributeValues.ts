import type { Dice } from '../../pictures/shapes.mjs';
import { day } from '../../world/time';
import { petName } from '../names';

const yes = (roll: Dice, share: number) => String(roll.chance(share));
const whole = (roll: Dice, from: number, to: number) => String(Math.round(roll.between(from, to)));

/** Values of the attributes without options, as the API writes them: always text. */
export const freeValues: Record<string, (roll: Dice, now: number) => string | undefined> = {
  birthYear: (roll, now) => String(new Date(now).getUTCFullYear() - Math.round(roll.between(3, 18))),
  height: (roll) => whole(roll, 98, 174),
  microchipped: (roll) => yes(roll, 0.9),
  neutered: (roll) => yes(roll, 0.15),
  vaccinations: (roll) => yes(roll, 0.8),
  treatedForWorms: (roll) => yes(roll, 0.95),
  healthChecked: (roll) => yes(roll, 0.85),
  parentsHealthTested: (roll) => yes(roll, 0.6),
  kennelRegistered: (roll) => yes(roll, 0.4),
  isBreeder: (roll) => yes(roll, 0.8),
  name: (roll) => petName(roll),
  sire: (roll) => `${petName(roll)} of Stonecroft`,
  dam: (roll) => `Lady ${petName(roll)}`,
  's-s': (roll) => `Old ${petName(roll)}`,
  'd-s': (roll) => `${petName(roll)} the Bold`,
  iDNumber: (roll) => `8260${whole(roll, 10_000_000, 99_999_999)}`,
  brand: (roll) => roll.pick(['Stonecroft', 'Larkrise', 'Northbridle', 'Hasselö', 'Tarn & Sons']),
  model: (roll) => roll.pick(['Classic', 'Comfort', 'Junior', 'Sport 2', 'Allround']),
  year: (roll, now) => String(new Date(now).getUTCFullYear() - Math.round(roll.between(1, 14))),
  loadWeight: (roll) => whole(roll, 900, 1600),
  totalWeight: (roll) => whole(roll, 1600, 3500),
  rooms: (roll) => whole(roll, 1, 8),
  livingArea: (roll) => whole(roll, 18, 260),
  hectars: (roll) => whole(roll, 1, 40),
  buildingYear: (roll) => whole(roll, 1890, 2015),
};

/** When a litter was born, and the day on which it may leave. */
export const litterDates = (roll: Dice, now: number) => {
  const born = Math.floor((now - roll.between(1, 16) * 7 * day) / day) * day;
  return { dateOfBirth: String(born), readyToLeave: new Date(born + 56 * day).toISOString().slice(0, 10) };
};

/** Grown animals are a few months to many years old. */
export const dateOfBirth = (roll: Dice, now: number) =>
  String(Math.floor((now - roll.between(0.2, 7) * 365 * day) / day) * day);
