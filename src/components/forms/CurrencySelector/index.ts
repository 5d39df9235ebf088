export {CurrencySelector} from './CurrencySelector';
export type {CurrencySelectorProps} from './CurrencySelector';
