export {CurrencySelectionList} from './CurrencySelectionList';
export type {CurrencySelectionListProps} from './CurrencySelectionList';
export type {CurrencyOption} from './getCurrencySections';
export {getMatchScore} from './getMatchScore';
export {SelectableListItem} from './SelectableListItem';
