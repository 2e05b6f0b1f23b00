import { makeToastOperations } from './ToastContext';
import { removeErrorsAction, type ToastAction, type ToastState, ToastType, toastReducer } from './toastState';

const setUp = () => {
  let state: ToastState = { toasts: [] };
  const dispatch = (action: ToastAction) => {
    state = toastReducer(state, action);
  };
  const operations = makeToastOperations(dispatch);
  return {
    tryAgain: (operation: object) => dispatch(removeErrorsAction(operation)),
    ...operations,
    shown: () => state.toasts.map(({ content }) => content),
    first: () => state.toasts[0],
  };
};
const toast = (content: string) => ({ content, type: ToastType.Error });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('each toast leaves after its own time, and 0 keeps it', () => {
  const { addToast, shown } = setUp();
  addToast(toast('usual'));
  addToast(toast('long'), 10000);
  addToast(toast('stays'), 0);
  jest.advanceTimersByTime(4999);
  expect(shown()).toEqual(['usual', 'long', 'stays']);
  jest.advanceTimersByTime(1);
  expect(shown()).toEqual(['long', 'stays']);
  jest.advanceTimersByTime(60000);
  expect(shown()).toEqual(['stays']);
});

test('of two toasts raised in the same millisecond a tap removes one', () => {
  const { addToast, removeToast, shown, first } = setUp();
  addToast(toast('first error'));
  addToast(toast('second error'));
  removeToast(first()?.id ?? '');
  expect(shown()).toEqual(['second error']);
});

test('an error goes when its operation is tried again, and no text stands there twice', () => {
  const { addToast, removeErrors, tryAgain, shown } = setUp();
  const login = {};
  addToast({ ...toast('wrong password'), operation: login });
  addToast(toast('no such file'));
  addToast(toast('no such file'));
  addToast({ content: 'saved', type: ToastType.Success });
  expect(shown()).toEqual(['wrong password', 'no such file', 'saved']);
  tryAgain(login);
  expect(shown()).toEqual(['no such file', 'saved']);
  removeErrors();
  expect(shown()).toEqual(['saved']);
});
