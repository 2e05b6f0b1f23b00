import { Linking } from 'react-native';
import { incomingLinks } from './incomingLinks';

test('after a restart for an update only a link opens that is new', async () => {
  // The activity holds the last link that has opened it, and each start of the app's code finds it there.
  const held = jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('app://one');
  const now = jest.spyOn(Date, 'now').mockReturnValue(1_000_000);
  const restart = async () => {
    await incomingLinks.forgetOld();
    return incomingLinks.getInitial();
  };
  const opened = [await incomingLinks.getInitial(), await restart()];
  now.mockReturnValue(2_000_000);
  opened.push(await restart(), await restart());
  // Another process, opened by the same link; then a link that comes right before the restart.
  opened.push(await incomingLinks.getInitial());
  now.mockReturnValue(3_000_000);
  held.mockResolvedValue('app://two');
  opened.push(await restart());
  // A restart that fails, and a later start.
  now.mockReturnValue(4_000_000);
  await incomingLinks.forgetOld();
  now.mockReturnValue(5_000_000);
  opened.push(await incomingLinks.getInitial());
  expect(opened).toEqual(['app://one', 'app://one', null, null, 'app://one', 'app://two', 'app://two']);
});
