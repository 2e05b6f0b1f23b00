import type { AcceptPaymentRouteParams } from '../negotiationParams';

/** In whole units. What is being typed and can't be read is no number. */
export type AcceptRequestValues = {
  amount: number;
  depositAmount: number;
  pets: { price: number; deposit: number }[];
};

type Options = Pick<AcceptPaymentRouteParams, 'price' | 'deposit' | 'pets'> & {
  isMultiPetNegotiation: boolean;
};

export const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

/** Totals are those of the pets. Deposits are whole: a rest that no field shows would hold up the form without a word. */
export const getStartValues = ({
  price,
  deposit,
  pets,
  isMultiPetNegotiation,
}: Options): AcceptRequestValues => {
  const rows = pets.map((pet) => ({ price: pet.price, deposit: Math.trunc(pet.deposit) }));
  return {
    // What the price field shows is what is sent; a total of several pets is rounded then.
    amount: isMultiPetNegotiation ? sum(rows.map((row) => row.price)) : Math.trunc(price),
    depositAmount: rows.length > 1 ? sum(rows.map((row) => row.deposit)) : Math.trunc(deposit),
    pets: isMultiPetNegotiation ? rows : [],
  };
};
