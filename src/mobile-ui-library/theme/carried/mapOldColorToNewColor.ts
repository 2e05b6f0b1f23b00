const renamed: Record<string, string> = {
  black: 'black',
  white: 'white',
  'white-yellow': 'white',
  'info-700': 'blue-500',
  'info-500': 'blue-300',
  'light-blue-700': 'blue-500',
  'light-blue-500': 'blue-300',
  'purple-700': 'blue-500',
  'purple-500': 'blue-300',
  'aqua-700': 'blue-500',
  'aqua-500': 'blue-300',
};

const hues = [
  ['primary-', 'green-'],
  ['secondary-', 'yellow-'],
  ['success-', 'teal-'],
  ['info-', 'blue-'],
  ['error-', 'red-'],
  ['light-blue-', 'blue-'],
  ['purple-', 'blue-'],
  ['aqua-', 'blue-'],
] as const;

/** The palette key for a colour name of the older palette, which badge and icon settings still use. */
export const mapOldColorToNewColor = (name: string): string => {
  const fixed = renamed[name];
  if (fixed) return fixed;
  const hue = hues.find(([old]) => name.startsWith(old));
  return hue ? hue[1] + name.slice(hue[0].length) : name;
};
