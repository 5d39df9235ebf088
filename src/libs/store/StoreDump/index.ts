/** The whole store as a file: for whoever looks into a problem, and back into a client of theirs. */
export {maskLodexState} from './maskLodexState';
export {readFromLodexDatabase} from './readFromLodexDatabase';
export type {StoreDump} from './readFromLodexDatabase';
export {transformNumericKeysToArray} from './transformNumericKeysToArray';
