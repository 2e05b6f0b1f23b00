import { type FilterDefinition, FilterRenderAs } from '@/shared-common/filters/FilterDefinition';
import {
  integerOf,
  lowerBound,
  makeRangeChips,
  pairToRange,
  upperBound,
} from '@/shared-common/filters/ranges';

/** The classes that horses compete in, in centimetres. */
const classes = [
  { key: 'attributes:heightOptions.aPonny', from: 1, to: 107 },
  { key: 'attributes:heightOptions.bPonny', from: 108, to: 130 },
  { key: 'attributes:heightOptions.cPonny', from: 131, to: 140 },
  { key: 'attributes:heightOptions.dPonny', from: 141, to: 148 },
  { key: 'attributes:heightOptions.below160', from: 149, to: 159 },
  { key: 'attributes:heightOptions.between160and170', from: 160, to: 170 },
  { key: 'attributes:heightOptions.above170', from: 171, to: 999 },
];

const makeSizeOptions = (end: 'from' | 'to') => () =>
  classes.map((size) => ({ key: size.key, value: String(size[end]), isTranslated: false }));

export const height = {
  name: 'height',
  renderAs: FilterRenderAs.Height,
  title: 'attributes:horseHeight',
  injectEmptyOption: true,
  makeSizeFromOptions: makeSizeOptions('from'),
  makeSizeToOptions: makeSizeOptions('to'),

  valueToFilter: (value) => {
    const integer = pairToRange(value, Math.round);
    return integer && { integer };
  },

  filterToValue: (value) => {
    const centimetres = integerOf(value);
    return centimetres ? [String(centimetres.gte || ''), String(centimetres.lte || '')] : [];
  },

  transformFilterToUrl: (value) => {
    const centimetres = integerOf(value);
    return centimetres && `${lowerBound(centimetres) ?? ''},${upperBound(centimetres) ?? ''}`;
  },

  transformFilterToChips: (value, translate) => {
    const { gte, lte } = integerOf(value) ?? {};
    const label = (end: 'from' | 'to', bound?: number) => {
      const size = classes.find((candidate) => candidate[end] === bound);
      return size ? translate(size.key) : bound && `${bound}cm`;
    };
    return makeRangeChips('height', { from: label('from', gte), to: label('to', lte) }, translate);
  },
} satisfies FilterDefinition;
