type RealProcess = { env: Record<string, string> };

/** For tables of dates. Tests see a copy of the environment, so the zone is set where the runtime looks for it. */
export const setDeviceTimeZone = (zone: string) => {
  const vm = jest.requireActual<{ runInThisContext: (code: string) => RealProcess }>('node:vm');
  vm.runInThisContext('process').env.TZ = zone;
};
