export {AmountForm} from './AmountForm';
export type {AmountFormProps} from './AmountForm';
export {AmountWithoutCurrencyInput} from './AmountWithoutCurrencyInput';
export {BigNumberPad} from './BigNumberPad';
export {NumberWithSymbolForm} from './NumberWithSymbolForm';
export type {NumberFormHandle} from './NumberWithSymbolForm';
