/*
 * Tests the typed filters against the real search controller: what is typed, when it reaches the
 * search, and what stops it. A small component inside the controller exposes the current search
 * and records its changes. Time is faked, so the tests decide when a typing pause ends.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import { ListingsSearchCriteriaController } from '@/shared-frontend/search/ListingsSearchCriteriaController';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { marketplace } from '@/sites';
import { setupTranslations } from '@/translations/i18n';
import { announceClearing } from './clearing';
import { HeightFilter } from './HeightFilter';
import { RangeFilter } from './RangeFilter';
import { TextFilter } from './TextFilter';

// The tests look for English messages, so the language is set before anything renders.
setupTranslations('en');
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

let search: ReturnType<typeof useListingsSearchCriteria>;
/**
 * The distinct filters in order, used to count how many searches the typing caused.
 */
let searches: ListingsFilters[];

const Search = () => {
  search = useListingsSearchCriteria();
  // Compares by identity, so a render with the same filters object isn't recorded as a new search.
  if (searches.at(-1) !== search.filters) searches.push(search.filters);
  return null;
};

/**
 * Starts a fresh record and renders the filter beside Search. close removes the filter alone: the
 * controller stays mounted, so the search can still be read afterwards.
 */
const show = (filter: ReactElement) => {
  searches = [];
  const draw = (content: ReactElement | null) => (
    <ListingsSearchCriteriaController marketplace={marketplace}>
      <Search />
      {content}
    </ListingsSearchCriteriaController>
  );
  const { rerender } = render(draw(filter));
  return { close: () => act(async () => rerender(draw(null))) };
};

const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`filters-${field}`), text);
/**
 * 400 ms is the pause of the text field. The async form also lets promises settle, which
 * validation may need before a value is applied.
 */
const pause = (milliseconds = 400) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const textIn = (field: string) => screen.getByTestId(`filters-${field}`).props.value;

const price = <RangeFilter name="price" title="Price" prefix="£" />;
/**
 * A maximum of 38 stands in the props, so the limit can be tested apart from the general one.
 */
const age = <RangeFilter name="birthYear" title="Age" prefix="" maxValue={38} />;
const height = <HeightFilter name="height" sizeFromOptions={[]} sizeToOptions={[]} />;
const keyword = (
  <TextFilter
    name="keyword"
    title="Keyword"
    placeholder=""
    validationSchema={schemaBuilder.object().shape({ keyword: schemaBuilder.string().min(3) })}
  />
);

// Columns are the filter, its name, the two typed texts, the filter expected in the search, and
// the texts shown after blur.
test.each<[string, ReactElement, string, [string, string], unknown, [string, string]]>([
  ['a range', price, 'price', ['500', '1500'], { gte: 500, lte: 1500 }, ['500', '1500']],
  ['an open range', price, 'price', ['', '999999999'], { lte: 999999999 }, ['', '999999999']],
  ['a decimal comma', price, 'price', ['12,5', ''], { gte: 12.5 }, ['12.5', '']],
  ['thousands', price, 'price', ['1,000', '2.500'], { gte: 1000, lte: 2500 }, ['1000', '2500']],
  ['leading zeros', price, 'price', ['0100', ''], { gte: 100 }, ['100', '']],
  ['no number', price, 'price', ['1.2.3', ''], undefined, ['', '']],
  ['decimals of whole numbers', height, 'height', ['120.4', ''], { integer: { gte: 120 } }, ['120', '']],
])('typed into a range: %s', async (_case, filter, name, [from, to], expected, texts) => {
  show(filter);
  // An empty entry means that end is never touched, not that it is emptied.
  if (from) type(`${name}-from-input`, from);
  if (to) type(`${name}-to-input`, to);
  await pause();
  expect(search.filters[name]).toEqual(expected);
  // The fields show the number as understood once they are left: "12,5" turns into "12.5" and
  // "1,000" into "1000".
  for (const end of ['from', 'to']) fireEvent(screen.getByTestId(`filters-${name}-${end}-input`), 'blur');
  await pause();
  expect([textIn(`${name}-from-input`), textIn(`${name}-to-input`)]).toEqual(texts);
});

// 1000000000 is one more than the largest number allowed, which the table above accepts.
test.each([
  ['the end before the beginning', price, 'price', ['500', '100'], 'Should be at least 500'],
  ['a negative beginning', price, 'price', ['-1', ''], 'Should be at least 0'],
  ['too much', price, 'price', ['', '1000000000'], 'Should be less than 999999999'],
  ['too old', age, 'birthYear', ['', '40'], 'Should be less than 38'],
])('not applied: %s', async (_case, filter, name, [from, to], message) => {
  show(filter);
  // Removes any starting value, so that undefined at the end shows the typed pair was not applied.
  act(() => search.setFilter(name, undefined));
  type(`${name}-from-input`, from ?? '');
  type(`${name}-to-input`, to ?? '');
  await pause();
  expect(screen.getByText(message)).toBeTruthy();
  expect(search.filters[name]).toBeUndefined();
});

test('a price typed digit by digit is searched once, and emptied again it is no filter', async () => {
  show(price);
  // The steps are 300 ms apart, less than the pause, so each digit restarts the wait and 1500
  // alone is searched.
  for (const text of ['1', '15', '150', '1500']) {
    type('price-from-input', text);
    await pause(300);
  }
  await pause();
  // Searches without a price add nothing to the list, so the initial filters don't count.
  expect(searches.flatMap((filters) => filters.price ?? [])).toEqual([{ gte: 1500 }]);
  type('price-from-input', '');
  await pause();
  // The key itself has to be gone; a price of undefined would fail.
  expect(search.filters).not.toHaveProperty('price');
});

test.each([
  ['price', price, 'price-from-input', '1500', { gte: 1500 }],
  ['keyword', keyword, 'keyword-input', 'beagle', 'beagle'],
])(
  'the %s typed last is not lost when the panel closes at once',
  async (name, filter, field, text, expected) => {
    const { close } = show(filter);
    type(field, text);
    // No time passes between typing and closing, so the value can't have come from a finished
    // pause.
    await close();
    expect(search.filters[name]).toEqual(expected);
  },
);

test.each([
  ['price', price, 'price-from-input', '1500'],
  ['keyword', keyword, 'keyword-input', 'beagle'],
])('the %s being typed does not come back after "clear"', async (name, filter, field, text) => {
  show(filter);
  type(field, text);
  // The fields are told but the search isn't reset, so the checks below show that the field itself
  // dropped its waiting text.
  act(announceClearing);
  await pause();
  expect(search.filters).not.toHaveProperty(name);
  expect(textIn(field)).toBe('');
});

test('a keyword is searched after the last letter, at once when its field is left, and gone when others remove it', async () => {
  show(keyword);
  for (const text of ['b', 'be', 'bea']) type('keyword-input', text);
  await pause();
  expect(searches.flatMap((filters) => filters.keyword ?? [])).toEqual(['bea']);

  // The blur writes the trimmed text with no time advanced. It is shorter than 3 letters, so it is
  // in the search and the message still appears.
  type('keyword-input', 'be ');
  fireEvent(screen.getByTestId('filters-keyword-input'), 'blur');
  expect(search.filters.keyword).toBe('be');
  await pause();
  expect(screen.getByText('Should be at least 3 characters')).toBeTruthy();

  type('keyword-input', 'beagle');
  // "beagle" is still waiting here. The outside change from "be" to nothing empties the field and
  // cancels the wait, so the word doesn't come back after the pause.
  act(() => search.setFilter('keyword', undefined));
  await pause();
  expect(search.filters.keyword).toBeUndefined();
  expect(textIn('keyword-input')).toBe('');
});
