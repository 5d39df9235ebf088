export {MagicCodeInput} from './MagicCodeInput';
export type {MagicCodeInputHandle, MagicCodeInputProps} from './MagicCodeInput';
