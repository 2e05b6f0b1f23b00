import { mapOldColorToNewColor } from './carried/mapOldColorToNewColor';
import { fonts } from './fonts';
import { spacing } from './spacing';
import { colors } from './theme';

const { readFileSync } = jest.requireActual<{ readFileSync: (path: string, encoding: string) => string }>(
  'node:fs',
);
const css = readFileSync('global.css', 'utf8');

/** The value that a class name made from this token gets. */
const inStylesheet = (token: string): string | undefined => {
  const value = css.match(new RegExp(`--${token}: (.+);`))?.[1];
  const target = value?.match(/^var\(--(.+)\)$/)?.[1];
  return target ? inStylesheet(target) : value;
};

test('class names and the theme give the same colours, steps and text styles', () => {
  for (const [name, value] of Object.entries(colors))
    expect([name, inStylesheet(name.startsWith('color-') ? name : `color-${name}`)]).toEqual([name, value]);
  for (const [name, value] of Object.entries(spacing))
    expect([name, inStylesheet(name)]).toEqual([name, `${value}px`]);

  const inClasses = [...css.matchAll(/@utility font-[^{]+\{([^}]+)\}/g)].map(([, body = '']) => body);
  const inTheme = Object.values(fonts);
  expect(inClasses).toHaveLength(inTheme.length);
  inTheme.forEach(({ fontFamily, fontSize, lineHeight, fontWeight }, index) => {
    const family = inClasses[index]?.match(/font-family: var\(--(.+)\)/)?.[1] ?? '';
    expect(inStylesheet(family)).toBe(`'${fontFamily}'`);
    expect(inClasses[index]).toContain(`font-size: ${fontSize}px`);
    expect(inClasses[index]).toContain(`line-height: ${lineHeight}px`);
    expect(inClasses[index]).toContain(`font-weight: ${fontWeight}`);
  });
});

test.each([
  ['info-700', 'blue-500'],
  ['info-500', 'blue-300'],
  ['info-100', 'blue-100'],
  ['light-blue-500', 'blue-300'],
  ['purple-100', 'blue-100'],
  ['primary-500', 'green-500'],
  ['secondary-900', 'yellow-900'],
  ['success-700', 'teal-700'],
  ['error-100', 'red-100'],
  ['white-yellow', 'white'],
  ['grey-700', 'grey-700'],
  ['', ''],
])('the old colour "%s" is now "%s"', (old, current) => {
  expect(mapOldColorToNewColor(old)).toBe(current);
});
