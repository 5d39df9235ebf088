/** The whole store as a file: for whoever looks into a problem, and back into a client of theirs. */
export {maskFragileData} from './maskFragileData';
export {maskLodexState} from './maskLodexState';
export {processLodexKeyWithRule} from './processLodexKeyWithRule';
export {readFromLodexDatabase} from './readFromLodexDatabase';
export type {StoreDump} from './readFromLodexDatabase';
export {transformNumericKeysToArray} from './transformNumericKeysToArray';
