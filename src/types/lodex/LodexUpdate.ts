/** One change of the store, as it travels in requests, replies and pushed updates. */
export type {LodexUpdate} from '@lodex/types';
