export {InvertedFlatList} from './InvertedFlatList';
export {ScrollingSignal} from './ScrollingSignal';
