export const getKeyLastLevel = (key?: string | null) => key?.split('.').at(-1) ?? '';
