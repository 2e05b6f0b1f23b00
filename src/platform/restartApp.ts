import { reloadAppAsync } from 'expo';

/** Begins anew, as a fresh process would. */
export const restartApp = () => reloadAppAsync('Another server was chosen');
