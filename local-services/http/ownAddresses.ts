const ownPath = /^\/(images|videos|storage)\//;

/** Pictures and videos are kept by path, since the phone and the browser reach this machine by other names. */
export const withOrigin = (value: unknown, origin: string) =>
  typeof value === 'string' && ownPath.test(value) ? `${origin}${value}` : value;

export const withoutOrigin = (value: unknown, origin: string) =>
  typeof value === 'string' && value.startsWith(origin) && ownPath.test(value.slice(origin.length))
    ? value.slice(origin.length)
    : value;
