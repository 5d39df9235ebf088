export {AmountForm} from './AmountForm';
export type {AmountFormProps} from './AmountForm';
export {AmountTextInput} from './AmountTextInput';
export {AmountWithoutCurrencyInput} from './AmountWithoutCurrencyInput';
export {BigNumberPad} from './BigNumberPad';
export {NumberWithSymbolForm} from './NumberWithSymbolForm';
export type {NumberFormHandle, NumberWithSymbolFormProps} from './NumberWithSymbolForm';
export {SymbolButton} from './SymbolButton';
export {TextInputWithSymbol} from './TextInputWithSymbol';
