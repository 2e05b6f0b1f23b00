/*
 * Checks the questionnaire from its definitions to the listed rows and the form of a step. One
 * group verifies that the text keys exist, another turns answers into pairs and back into rows,
 * and the last submits the step hook with prepared answers. The tests use the real builders and
 * the real schema, so a change in a definition can show up in several of them.
 */
import { act, renderHook } from '@testing-library/react-native';
import { exists, setupTranslations } from '@/translations/i18n';
import { makeBuyerApplicationWizardQuestionAndAnswer } from '../wizard/wizardRecords';
import { getTranslatableQuestionnaire } from './getTranslatableQuestionnaire';
import { makeBuyerApplicationWizardQuestionnaire } from './makeBuyerApplicationWizardQuestionnaire';
import { type StepAnswers, useBuyerApplicationWizardStep } from './useBuyerApplicationWizardStep';

const texts = 'buyerApplicationQuestionnaire';

test('every question has its texts, and no other animal has questions', () => {
  setupTranslations('en');
  const steps = ['pets.dogs', 'pets.cats'].flatMap((category) =>
    makeBuyerApplicationWizardQuestionnaire({ category }),
  );
  // Searching the serialized steps finds the keys at any depth, so a new field that holds a text
  // key is covered without changing the test.
  const keys = JSON.stringify(steps).match(new RegExp(`${texts}:[\\w.]+`, 'g')) ?? [];
  // Guards the next check, which would also pass on an empty list if the pattern stopped matching.
  expect(keys.length).toBeGreaterThan(60);
  expect(keys.filter((key) => !exists(key))).toEqual([]);
  expect(makeBuyerApplicationWizardQuestionnaire({ category: 'pets.rabbits' })).toEqual([]);
});

// Each case gives a name, a category, the raw answers and the expected rows as question, answer
// and an optional mark for typed text. In the first case `aboutMe` yields no row because it isn't
// a control of the dog questionnaire.
test.each<[string, string, Record<string, string>, [string, string, boolean?][]]>([
  [
    'what was typed stands in place of "Yes"',
    'pets.dogs',
    { aboutMe: 'Hello', haveOtherPets: 'true', otherPetType: 'A tortoise' },
    [[`${texts}:haveOtherPets.message`, 'A tortoise', true]],
  ],
  [
    'so does what was chosen',
    'pets.cats',
    { haveChildren: 'true', youngestChildrenAge: 'betweenOneThreeYears' },
    [[`${texts}:haveChildren.message`, `${texts}:youngestChildrenAge.answers.betweenOneThreeYears`]],
  ],
  [
    'a no is a no, in the order of the answers',
    'pets.cats',
    { haveChildren: 'false', hadCatsBefore: 'yes' },
    [
      [`${texts}:haveChildren.message`, 'common:no'],
      [`${texts}:hadCatsBefore.message`, `${texts}:hadCatsBefore.answers.yes`],
    ],
  ],
  [
    'a missing follow-up',
    'pets.dogs',
    { haveOtherPets: 'true' },
    [[`${texts}:haveOtherPets.message`, 'true', true]],
  ],
  ['an answer that is no longer offered', 'pets.dogs', { hadDogsBefore: 'perhaps' }, []],
  ['another animal', 'pets.rabbits', { haveOtherPets: 'true' }, []],
])('rows: %s', (_name, category, answers, expected) => {
  // The answers take the real way through the wizard's own conversion, so the pairs have the shape
  // that gets sent.
  const pairs = makeBuyerApplicationWizardQuestionAndAnswer(new Map([['question-0', answers]]));
  const rows = getTranslatableQuestionnaire(pairs, category);
  // Both sides are spread to three entries, since a two-entry array wouldn't equal one that ends
  // in undefined.
  expect(rows.map(({ question, answer, freeText }) => [question, answer, freeText])).toEqual(
    expected.map(([question, answer, freeText]) => [question, answer, freeText]),
  );
});

test('what was never touched or left empty is no answer', () => {
  const data = new Map<string, StepAnswers>([
    ['message-form', { aboutMe: ' Hi ', preferredDate: '' }],
    ['question-0', { hadDogsBefore: 'no', haveOtherPets: false, otherPetType: undefined }],
  ]);
  // Undefined and empty answers are gone, whereas `false` is kept as the string `'false'` because
  // turning a switch off is an answer. The blanks around `Hi` stay, so this conversion doesn't
  // trim.
  expect(makeBuyerApplicationWizardQuestionAndAnswer(data)).toEqual([
    { question: 'aboutMe', answer: ' Hi ' },
    { question: 'hadDogsBefore', answer: 'no' },
    { question: 'haveOtherPets', answer: 'false' },
  ]);
});

/**
 * The first dog step has a switch with a typed follow-up.
 */
const [dogs] = makeBuyerApplicationWizardQuestionnaire({ category: 'pets.dogs' });
/**
 * The third cat step has a switch with a follow-up chosen from a list. Reordering the steps would
 * make these cases test other controls.
 */
const [, , cats] = makeBuyerApplicationWizardQuestionnaire({ category: 'pets.cats' });

// The last entry maps field names to the expected message keys; undefined means that the step
// should be submitted.
test.each<[string, typeof dogs, StepAnswers, Record<string, string> | undefined]>([
  ['nothing chosen', dogs, {}, { hadDogsBefore: 'field.selectOneOption' }],
  [
    'a follow-up of blanks',
    dogs,
    { hadDogsBefore: 'no', haveOtherPets: true, otherPetType: '   ' },
    { otherPetType: 'field.pleaseSpecify' },
  ],
  ['a follow-up that is off', dogs, { hadDogsBefore: 'no', haveOtherPets: false }, undefined],
  [
    'the prompt of a list',
    cats,
    { catEnvironment: 'indoorOnly', haveChildren: true, youngestChildrenAge: '' },
    { youngestChildrenAge: 'field.required' },
  ],
])('a step with %s', async (_name, question, answers, expected) => {
  const onSubmit = jest.fn();
  // The errors are read inside the callback, so each render puts the current ones into
  // `result.current`.
  const { result } = renderHook(() => {
    const controls = question?.controls ?? [];
    const step = useBuyerApplicationWizardStep({ controls, onSubmit, defaultValues: answers });
    return { ...step, errors: step.form.formState.errors };
  });
  await act(() => result.current.handleSubmit());
  // Read after `act`, because the result taken before it belongs to an earlier render.
  const { errors } = result.current;
  for (const [name, key] of Object.entries(expected ?? {})) {
    // The message is serialized first, so the check works whether it is a plain string or an
    // object that contains the key.
    expect(JSON.stringify(errors[name]?.message)).toContain(key);
  }
  // Any expected error has to stop `onSubmit` altogether, not just be reported beside it.
  expect(onSubmit).toHaveBeenCalledTimes(expected ? 0 : 1);
});
