export {AUTO_SCROLL_THRESHOLD, BaseInvertedFlatList} from './BaseInvertedFlatList';
export type {BaseInvertedFlatListProps} from './BaseInvertedFlatList';
export {InvertedFlatList} from './InvertedFlatList';
export type {InvertedFlatListProps} from './InvertedFlatList';
export {ScrollingSignal} from './ScrollingSignal';
