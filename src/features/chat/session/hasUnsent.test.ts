import { StreamChat } from 'stream-chat';
import { hasUnsent } from './hasUnsent';

test('an open conversation counts only while something in it would be lost', () => {
  const client = new StreamChat('key');
  client.userID = 'ann';
  const channel = client.channel('messaging', 'one');
  const { textComposer, attachmentManager } = channel.messageComposer;
  const put = (status: string) =>
    channel.state.addMessageSorted({ id: 'm', text: 'Hi', status, created_at: new Date(0) } as never);
  const changes = [
    () => {},
    () => textComposer.setText('Is he still'),
    () => textComposer.setText(''),
    () => attachmentManager.upsertAttachments([{ type: 'image', localMetadata: { id: 'photo' } } as never]),
    () => attachmentManager.removeAttachments(['photo']),
    () => put('sending'),
    () => put('failed'),
    () => put('received'),
  ];
  const counts = changes.map((change) => {
    change();
    return hasUnsent(client);
  });
  expect(counts).toEqual([false, true, false, true, false, true, true, false]);
});
