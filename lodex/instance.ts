import {Store} from './Store';

/** The one store of this process. */
export const store = new Store();
