import type { Dice } from '../pictures/shapes.mjs';

const firstNames =
  `Hazel Martha Priya Joan Eleanor Sophie Amara Bridget Lucy Niamh Grace Freya Imogen Ruth Anna Beth
Tom Callum Dev Marcus George Owen Rhys Ewan Samuel Peter Hugh Jonas Felix Adam Leon Arthur`.split(/\s+/);

const lastNames =
  `Combe Whitfield Ashdown Pryce Marlow Okafor Lindqvist Fairley Hartnell Doyle Kaur Bramley Thorne
Sutcliffe Mercer Aldous Penrose Garrick Quill Rowntree Tennant Wycliffe Yardley Holloway Dunmore Castell`.split(
    /\s+/,
  );

const kennelNames =
  `Willowbrook Fernhollow Larkrise Copperfield Mossgate Thistledown Ravensford Honeywell Kestrel
Meadowsweet Oakhurst Silverbirch Stonecroft Tillingbourne Hollybank Wrenfield`.split(/\s+/);

const breedersAbouts = [
  'We have shared our home with animals for more than twenty years and have one or two litters a year at most. Our mothers live in the house, sleep by the stove and choose their own retirement sofa.',
  'Small family home at the edge of the village with a large garden. Everyone here is used to children, visitors, the vacuum cleaner and the postman. We are happy to keep in touch for life.',
  'I work as a veterinary nurse and raise every litter in my kitchen. You get a folder with the health tests of both parents, food for the first week and my number for the day you need it.',
  'Visits are welcome in the evenings and at weekends. Bring the whole family, and the dog you already have. We would rather wait for the right home than hurry to the first one.',
];

/** These sell a puppy, a horse or a saddle. */
const sellersAbouts = [
  'We have shared our home with animals for more than twenty years. Ask whatever you like: we answer the same evening.',
  'Small family place at the edge of the village, with room for everybody. Children and visitors are welcome, and we are happy to keep in touch.',
  'I work as a veterinary nurse and look after everything as if it were to stay. You get all the papers, and my number for the day you need it.',
  'Visits are welcome in the evenings and at weekends. Bring the whole family, and take your time: we are in no hurry.',
];

export const firstName = (dice: Dice) => dice.pick(firstNames);
export const lastName = (dice: Dice) => dice.pick(lastNames);
export const kennelName = (dice: Dice, kind: string) => `${dice.pick(kennelNames)} ${kind}`;
export const about = (dice: Dice, isBreeder: boolean) =>
  dice.pick(isBreeder ? breedersAbouts : sellersAbouts);

const petNames =
  `Bramble Sorrel Clover Maple Biscuit Juniper Otis Pepper Hugo Willow Nettle Tansy Bracken Olive Rufus Poppy
Teasel Barley Moss Fern Conker Pip Dotty Ziggy Monty Luna Bertie Daisy Hector Mabel`.split(/\s+/);

/** Brothers and sisters have names of their own: where the one drawn is taken, the next free one. */
export const petName = (dice: Dice, taken: readonly string[] = []) => {
  const drawn = dice.pick(petNames);
  const first = petNames.indexOf(drawn);
  return [...petNames.slice(first), ...petNames].find((name) => !taken.includes(name)) ?? drawn;
};
