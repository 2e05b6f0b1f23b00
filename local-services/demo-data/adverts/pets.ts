import { type Pet, PetStatus } from '@/shared-common/schema.generated';
import type { Dice } from '../../pictures/shapes.mjs';
import { petName } from '../names';
import { uuidOf } from '../uuidOf';
import { type Motif, onePhoto } from './media';

type Litter = {
  id: string;
  slug: string;
  category: string;
  motif: Motif;
  males: number;
  females: number;
  price: number;
  currency: string;
  readyToLeave?: string;
};

const characters = [
  'First at the food bowl and first to fall asleep in it.',
  'A thinker, who watches the others before joining in.',
  'Bold, bright and always carrying something.',
  'The cuddly one. Melts into any lap on offer.',
];

const statusOf = (roll: Dice) => {
  if (roll.chance(0.72)) return PetStatus.Available;
  return roll.chance(0.7) ? PetStatus.Reserved : PetStatus.Rehomed;
};

export const litterPets = (roll: Dice, litter: Litter): Pet[] => {
  const names: string[] = [];
  return Array.from({ length: litter.males + litter.females }, (_, index) => {
    const name = petName(roll, names);
    names.push(name);
    const photo = onePhoto({ ...litter.motif, seed: `${litter.motif.seed}-${index}` });
    const price = litter.price + (index % 3 === 2 ? 50 : 0);
    return {
      id: uuidOf(`pet ${index + 1} ${litter.id}`),
      slug: `${name.toLowerCase()}-${litter.slug}-${index + 1}`,
      name,
      description: roll.pick(characters),
      gender: `${litter.category}.sex.${index < litter.males ? 'male' : 'female'}`,
      status: index === 0 ? PetStatus.Available : statusOf(roll),
      price: { amount: price, currency: litter.currency },
      depositAmount: Math.round(price * 0.2) * 100,
      readyToLeave: litter.readyToLeave,
      media: { images: [{ url: photo?.originalImage }] },
    };
  });
};

/** Adverts without a litter carry one placeholder, which pet search lists in their place. */
export const placeholderPet = (id: string, slug: string, price: number, currency: string): Pet => ({
  id: uuidOf(`pet 1 ${id}`),
  slug: `${slug}-1`,
  name: 'DefaultPet',
  status: PetStatus.Available,
  price: { amount: price, currency },
  media: { images: [] },
});
