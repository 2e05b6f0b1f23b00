import { reloadAppAsync } from 'expo';

/** Begins anew, as a fresh process would. Restarts for an update are in `updates.ts`. */
export const restartApp = () => reloadAppAsync('Another server was chosen');
