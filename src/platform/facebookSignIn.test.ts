import { facebookSignIn } from './facebookSignIn';

type Answer = (error: Error | undefined, profile: object) => void;

let mockKept: { accessToken: string } | undefined;
let mockError: Error | undefined;
let mockAnswer: Answer;
jest.mock('react-native-fbsdk-next', () => ({
  Settings: { initializeSDK: () => {} },
  LoginManager: {
    setLoginBehavior: () => {},
    logInWithPermissions: async () => {
      mockKept = { accessToken: 'f-1' };
      return { isCancelled: false };
    },
    logOut: () => {
      mockKept = undefined;
    },
  },
  AccessToken: { getCurrentAccessToken: async () => mockKept },
  GraphRequest: function GraphRequest(_path: string, _config: object, answer: Answer) {
    mockAnswer = answer;
  },
  GraphRequestManager: function GraphRequestManager() {
    return { addRequest: () => ({ start: () => mockAnswer(mockError, { first_name: 'Ann' }) }) };
  },
}));

test.each([
  ['that works', undefined, { firstName: 'Ann', accessToken: 'f-1' }],
  ['that fails half-way', new Error('offline'), 'offline'],
])('a sign-in %s leaves no token with the kit', async (_name, failure, outcome) => {
  mockError = failure;
  expect(await facebookSignIn().catch(({ message }) => message)).toEqual(outcome);
  expect(mockKept).toBeUndefined();
});
