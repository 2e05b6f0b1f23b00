import { getVimeoEmbedUrl, getYoutubeEmbedUrl } from './embedUrls';
import { formatTime } from './formatTime';
import { initialState, type VideoPlayerAction, videoPlayerReducer } from './videoPlayerState';

test.each([
  ['https://www.youtube.com/watch?v=aqz-KE-bpKQ&t=4', 'aqz-KE-bpKQ'],
  ['https://youtube.com/shorts/aqz-KE-bpKQ', 'aqz-KE-bpKQ'],
  ['https://youtu.be/aqz-KE-bpKQ', 'aqz-KE-bpKQ'],
  ['http://youtu.be/aqz-KE-bpKQ', undefined],
  ['https://m.youtube.com/watch?v=aqz-KE-bpKQ', undefined],
  ['https://youtube.com.evil.example/watch?v=aqz-KE-bpKQ', undefined],
  ['https://www.youtube.com/watch?t=4&v=aqz-KE-bpKQ', undefined],
  ['https://youtu.be/short', undefined],
  ['no address', undefined],
])('the player for %s', (url, id) => {
  const query = 'autoplay=1&mute=1&playsinline=1&controls=0&rel=0';
  expect(getYoutubeEmbedUrl(url)).toBe(id && `https://www.youtube.com/embed/${id}?${query}`);
});

test('what is wrong with a link is told to those who ask', () => {
  const report = jest.fn();
  getYoutubeEmbedUrl('no address', report);
  getYoutubeEmbedUrl('https://youtu.be/short', report);
  getYoutubeEmbedUrl('https://elsewhere.example/', report);
  expect(report.mock.calls).toEqual([
    ['[GetYoutubeEmbedUrl] Invalid URL: no address'],
    ['[GetYoutubeEmbedUrl] No video ID found in URL: https://youtu.be/short'],
  ]);
});

test('only a number is a film of the other service', () => {
  expect(getVimeoEmbedUrl('76979871')).toContain('/video/76979871?autoplay=0');
  expect(['', undefined, '7697x', '1/../2'].map(getVimeoEmbedUrl)).toEqual(Array(4).fill(undefined));
});

test.each([
  [0, '0:00'],
  [75.9, '1:15'],
  [3600, '60:00'],
  [Number.NaN, '--:--'],
])('%d seconds read %s', (seconds, text) => expect(formatTime(seconds)).toBe(text));

const stream = 'https://a.example/film.m3u8';
const file = 'https://a.example/film.mp4';
const play: VideoPlayerAction = { type: 'playPressed' };
const fail: VideoPlayerAction = { type: 'failed', fallbackUrl: file };
const leave: VideoPlayerAction = { type: 'hidden', by: 'view' };
const comeBack: VideoPlayerAction = { type: 'shown', by: 'view' };

test.each<[string, VideoPlayerAction[], object]>([
  ['waits to be started', [comeBack], { isStarted: false, isPlaying: false }],
  ['plays when started', [play], { isStarted: true, isPlaying: true }],
  ['goes on after its page was left', [play, leave, comeBack], { isPlaying: true }],
  ['waits while its page is away', [play, leave, { type: 'shown', by: 'app' }], { isPlaying: false }],
  ['stays paused when the person paused it', [play, play, leave, comeBack], { isPlaying: false }],
  [
    'takes the file, from its start',
    [play, { type: 'moved', progress: 9 }, fail],
    { source: file, progress: 0 },
  ],
  ['goes on playing after the change', [play, fail], { isPlaying: true }],
  ['has one fallback only', [play, fail, { type: 'failed', fallbackUrl: stream }], { source: file }],
  ['has no fallback', [play, { type: 'failed' }], { source: stream, isPlaying: false, hasFailed: true }],
  [
    'is tried again from its start, at the last address',
    [play, fail, { type: 'moved', progress: 9 }, { type: 'failed', fallbackUrl: file }, play],
    { source: file, hasFallenBack: true, isPlaying: true, progress: 0, hasFailed: false },
  ],
  [
    'goes on beside the page after fullscreen',
    [play, play, { type: 'fullscreen', isFullscreen: false }],
    { isPlaying: true, isFullscreen: false },
  ],
  [
    'plays on when its full screen covers the app',
    [play, { type: 'fullscreen', isFullscreen: true }, { type: 'hidden', by: 'app' }],
    { isPlaying: true },
  ],
  [
    'is silent when a notification leads away from its full screen',
    [play, { type: 'fullscreen', isFullscreen: true }, leave, { type: 'fullscreen', isFullscreen: false }],
    { isPlaying: false, pausedBy: 'view' },
  ],
  ['can be played again from its start', [play, { type: 'ended' }, play], { isPlaying: true, progress: 0 }],
])('a film %s', (_name, actions, expected) => {
  expect(actions.reduce(videoPlayerReducer, initialState(stream))).toMatchObject(expected);
});
