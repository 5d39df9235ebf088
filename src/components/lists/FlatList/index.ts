export {defaultKeyExtractor} from './defaultKeyExtractor';
export {FlatList} from './FlatList';
export type {FlatListProps, ListHandle, ListScrollEvent} from './types';
