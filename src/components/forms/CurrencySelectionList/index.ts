export {CurrencySelectionList} from './CurrencySelectionList';
