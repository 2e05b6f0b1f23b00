import '../../../../../scripts/tests/nativeViews';
import { render, screen } from '@testing-library/react-native';
import { setupTranslations } from '@/translations/i18n';
import { listenTo } from '../../../../../scripts/tests/talkBack';
import { FileState } from '../MediaItem';
import { ImageBox } from './ImageBox';

setupTranslations('en');

test('a photo that becomes the cover gets its name, and loses the action that made it so', () => {
  const file = { fileType: 'IMAGE', fileState: FileState.Uploaded, internalId: 'a' } as const;
  const hasActions = (count: number) =>
    screen.root.findAll(({ props }) => props.accessibilityActions?.length === count).length > 0;
  render(<ImageBox file={file} index={1} onMakeCover={() => {}} />);
  expect(listenTo(screen.toJSON())).toEqual(['Photos 2']);
  expect(hasActions(1)).toBe(true);
  screen.rerender(<ImageBox file={file} index={0} label="Cover" />);
  expect(listenTo(screen.toJSON())).toEqual(['Cover']);
  // Where none are given, Android keeps the last ones.
  expect(hasActions(0)).toBe(true);
});
