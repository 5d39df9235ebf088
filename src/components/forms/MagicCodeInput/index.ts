export {MagicCodeInput} from './MagicCodeInput';
export type {MagicCodeInputHandle} from './MagicCodeInput';
