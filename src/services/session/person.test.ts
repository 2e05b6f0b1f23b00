import { forgetLastPerson, getPerson, setPersonId } from './person';

test('only somebody else than the last person of this run begins anew', () => {
  const numbers = ['ann', undefined, 'ann', undefined, 'bob', 'ann', 'ann'].map((id) => {
    setPersonId(id);
    return getPerson().number;
  });
  expect(numbers).toEqual([0, 0, 0, 0, 1, 2, 2]);
  expect(getPerson().id).toBe('ann');
});

test('whoever signs out by hand leaves a fresh app, which the next person goes on with', () => {
  setPersonId('ann');
  const { number } = getPerson();
  setPersonId(undefined);
  forgetLastPerson();
  expect(getPerson().number).toBe(number + 1);
  setPersonId('bob');
  expect(getPerson()).toEqual({ id: 'bob', number: number + 1 });
});
