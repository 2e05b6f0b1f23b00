import { Linking } from 'react-native';
import { incomingLinks } from './incomingLinks';

test('a link that was followed before the app’s code starts anew is not followed again, later ones are', async () => {
  // The activity holds the last link that has opened it.
  const held = jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('app://one');
  const opened = [await incomingLinks.getInitial()];
  await incomingLinks.forgetInitial();
  opened.push(await incomingLinks.getInitial());
  // The next process is opened by the same link.
  opened.push(await incomingLinks.getInitial());
  await incomingLinks.forgetInitial();
  held.mockResolvedValue('app://two');
  opened.push(await incomingLinks.getInitial());
  expect(opened).toEqual(['app://one', null, 'app://one', 'app://two']);
});
