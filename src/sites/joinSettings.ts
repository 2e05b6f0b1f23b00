const isGroup = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Both halves of a site's settings as one record; a group that stands in both holds the settings of both. */
export const joinSettings = <TRead extends object, TCarried extends object>(
  read: TRead,
  carried: TCarried,
): TRead & TCarried => {
  const shared = Object.entries(carried).flatMap(([name, value]) => {
    const own: unknown = Reflect.get(read, name);
    return isGroup(value) && isGroup(own) ? [[name, joinSettings(own, value)]] : [];
  });
  // The names of a record built from entries are lost to the type.
  return { ...carried, ...read, ...Object.fromEntries(shared) } as TRead & TCarried;
};
