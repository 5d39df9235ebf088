import {storeOptions} from '@src/setup/storeOptions';

/** The store as users have it, but not encrypted: that takes its real time, also in tests that hurry the clock. */
export const readableStore = {...storeOptions, secretKeys: []};
