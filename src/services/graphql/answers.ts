import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';

/** Called when a request goes out. What it returns gets the answer's data, before anybody else. */
export type AnswerWatcher = () => (data: unknown) => void;

const watchers = new Set<AnswerWatcher>();

/** For what is known of many answers together. Returns what ends that. */
export const watchAnswers = (watcher: AnswerWatcher) => {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
  };
};

export const answersLink = new ApolloLink((operation, forward) => {
  const receivers = [...watchers].map((watcher) => watcher());
  return forward(operation).pipe(
    tap(({ data }) => {
      for (const receive of receivers) receive(data);
    }),
  );
});
