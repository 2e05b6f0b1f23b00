import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { of } from 'rxjs';
import { MobileAuthTokenStorage } from '@/services/session/MobileAuthTokenStorage';
import { marketplace } from '@/sites/brindlewick/marketplace';
import type { BuyerApplicationQuestionAndAnswer } from '../questionnaire/getTranslatableQuestionnaire';
import type { StepAnswers } from '../questionnaire/useBuyerApplicationWizardStep';
import { useBuyerApplicationWizard } from './useBuyerApplicationWizard';

const named = { __typename: 'BuyerApplicationQuestionAndAnswer' };
const pairs = (answers: Record<string, string>) =>
  Object.entries(answers).map(([question, answer]) => ({ ...named, question, answer }));
const dogAnswers = {
  hadDogsBefore: 'no',
  howLongPetWillBeAlone: 'lessThanTwoHours',
  livingEnvironment: 'flatWithBalcony',
};

/** A phone with a server that knows the last application only. */
const begin = (answers: Record<string, string> = {}, beforeItAnswers?: () => unknown) => {
  let stored = pairs(answers);
  const asked: string[] = [];
  const link = new ApolloLink(({ operationName = '', variables }) => {
    asked.push(operationName);
    const isSent = operationName === 'SubmitBuyerApplication';
    if (isSent) {
      stored = pairs(toRecord(variables.input.userQuestionnaire));
      beforeItAnswers?.();
    }
    const answer = { __typename: 'BuyerApplication', listingId: 'l', petQuestionnaire: null };
    const field = isSent ? 'submitBuyerApplication' : 'buyerApplication';
    return of({ data: { [field]: { ...answer, userQuestionnaire: stored } } });
  });
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const write = async (category: string) => {
    const onSuccess = jest.fn();
    const { result } = renderHook(
      () =>
        useBuyerApplicationWizard({
          category,
          listingId: 'l',
          marketplace,
          notification: {
            successNotification: jest.fn(),
            errorNotification: jest.fn(),
            graphqlErrorNotification: jest.fn(),
          },
          onCancel: jest.fn(),
          onSuccess,
        }),
      {
        wrapper: ({ children }: PropsWithChildren) => (
          <ApolloProvider client={client}>{children}</ApolloProvider>
        ),
      },
    );
    await waitFor(() => expect(result.current.loading).toBe(false));
    const turn = (action: (navigation: typeof result.current.navigation) => void) =>
      act(async () => action(result.current.navigation));
    const send = async (stepId = 'message-form', answers?: StepAnswers) => {
      await turn(({ onNext }) => onNext(stepId, answers));
      await waitFor(() => expect(onSuccess).toHaveBeenCalled());
    };
    return { result, turn, send };
  };
  return { write, asked, stored: () => toRecord(stored) };
};

const toRecord = (answers: BuyerApplicationQuestionAndAnswer[]) =>
  Object.fromEntries(answers.map(({ question, answer }) => [question, answer]));

test('an application for a cat asks for what is missing, and keeps the answers about dogs', async () => {
  const { write, asked, stored } = begin({ ...dogAnswers, aboutMe: 'The last seller’s message' });
  const cat = await write('pets.cats');
  expect(cat.result.current.currentStep?.id).toBe('question-0');
  await cat.turn(({ onBack }) => onBack('question-0', {}));
  await cat.turn(({ onNext }) => onNext('message-form', { aboutMe: 'Hello', preferredDate: '  ' }));
  expect(cat.result.current.currentStep?.id).toBe('question-0');
  const catAnswers = { hadCatsBefore: 'no', catEnvironment: 'indoor' };
  await cat.turn(({ onNext }) => onNext('question-0', { hadCatsBefore: 'no' }));
  for (const id of ['question-1', 'question-2']) {
    const { controls = [] } = cat.result.current.currentStep?.question ?? {};
    const known = { ...dogAnswers, ...catAnswers };
    const answers = Object.entries(known).filter(([key]) => controls.some((control) => control.key === key));
    await cat.turn(({ onNext }) => onNext(id, Object.fromEntries(answers)));
  }
  await cat.send();
  expect(stored()).toEqual({ ...dogAnswers, ...catAnswers, aboutMe: 'Hello' });

  const dog = await write('pets.dogs');
  expect(dog.result.current.currentStep).toMatchObject({ id: 'message-form', withSummary: true });
  await dog.send();
  expect(stored()).toEqual({ ...dogAnswers, ...catAnswers });
  expect(asked).toEqual(['GetBuyerApplication', 'SubmitBuyerApplication', 'SubmitBuyerApplication']);
});

test('the first application is known to the next seller at once', async () => {
  const { write } = begin();
  const first = await write('pets.dogs');
  await first.turn(({ onNext }) => onNext('message-form', { aboutMe: 'Hello' }));
  for (let step = 0; step < 4; step += 1) await first.turn(({ onNext }) => onNext('question-0', dogAnswers));
  await first.send('education');
  const next = await write('pets.dogs');
  expect(next.result.current.wizardData.get('question-0')).toEqual({ hadDogsBefore: 'no' });
});

test('a seller gets an application once, also after two quick presses, or when the answer to it was lost', async () => {
  const { write, asked } = begin(dogAnswers, () => {
    if (asked.length === 2) throw new TypeError('Network request failed');
  });
  const { turn, send } = await write('pets.dogs');
  await turn(({ onNext }) => {
    onNext('message-form', { aboutMe: 'Hello' });
    onNext('message-form', { aboutMe: 'Hello' });
  });
  await send('message-form', { aboutMe: 'Hello' });
  expect(asked).toEqual(['GetBuyerApplication', 'SubmitBuyerApplication', 'GetBuyerApplication']);
});

test('an answer that comes after a sign-out tells the next person nothing', async () => {
  const { write } = begin(dogAnswers, () => MobileAuthTokenStorage.getInstance().setAuthToken(undefined));
  const last = await write('pets.dogs');
  await last.turn(({ onEdit }) => onEdit('message-form'));
  await last.turn(({ onBack }) => onBack('question-0', { hadDogsBefore: 'yesThisBreed' }));
  await last.send();
  const next = await write('pets.dogs');
  expect(next.result.current.wizardData.get('question-0')).toEqual({ hadDogsBefore: 'no' });
});

test.each([
  ['an answer that passes the check', { howLongPetWillBeAlone: 'moreThanSixHours' }, 'moreThanSixHours'],
  ['none at all', { howLongPetWillBeAlone: undefined }, 'lessThanTwoHours'],
])('after "Change" and the way back, with %s', async (_name, answers, expected) => {
  const { write, stored } = begin(dogAnswers);
  const { result, turn, send } = await write('pets.dogs');
  await turn(({ onEdit }) => onEdit('message-form'));
  await turn(({ onNext }) => onNext('question-0', { hadDogsBefore: 'no' }));
  await turn(({ onBack }) => onBack('question-1', answers));
  await turn(({ onBack }) => onBack('question-0', { hadDogsBefore: 'yesThisBreed' }));
  expect(result.current.currentStep?.id).toBe('message-form');
  await send();
  expect(stored()).toMatchObject({ hadDogsBefore: 'yesThisBreed', howLongPetWillBeAlone: expected });
});
