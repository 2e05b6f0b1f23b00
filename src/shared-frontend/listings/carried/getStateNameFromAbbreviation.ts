import { usStatesMap } from '../usStates';

export const getStateNameFromAbbreviation = (code: string) => usStatesMap[code.toUpperCase()];
