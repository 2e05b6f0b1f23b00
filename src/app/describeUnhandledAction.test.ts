import { describeUnhandledAction } from './describeUnhandledAction';

test.each([
  ['a going back', { type: 'GO_BACK' }, 'Unhandled navigation action: GO_BACK'],
  [
    'route names at every depth, and no other parameter',
    {
      type: 'NAVIGATE',
      payload: {
        name: 'Auth',
        pop: true,
        params: {
          screen: 'ConfirmEmail',
          token: 'secret',
          name: 'Ann',
          params: { screen: 'Deep', pin: '1234' },
        },
      },
    },
    'Unhandled navigation action: NAVIGATE with payload: {"name":"Auth","params":{"screen":"ConfirmEmail","params":{"screen":"Deep"}}}',
  ],
])('%s', (_name, action, expected) => {
  expect(describeUnhandledAction(action)).toBe(expected);
});
