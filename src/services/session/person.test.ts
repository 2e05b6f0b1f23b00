import { getPerson, setPersonId } from './person';

test('only somebody else than the last person of this run begins anew', () => {
  const numbers = ['ann', undefined, 'ann', undefined, 'bob', 'ann', 'ann'].map((id) => {
    setPersonId(id);
    return getPerson().number;
  });
  expect(numbers).toEqual([0, 0, 0, 0, 1, 2, 2]);
  expect(getPerson().id).toBe('ann');
});
