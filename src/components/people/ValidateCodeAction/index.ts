export {MagicCodeEntryForm} from './MagicCodeEntryForm';
export type {MagicCodeEntryFormProps} from './MagicCodeEntryForm';
export {ValidateCodeActionContent} from './ValidateCodeActionContent';
export type {ValidateCodeActionContentProps} from './ValidateCodeActionContent';
export {ValidateCodeActionForm} from './ValidateCodeActionForm';
export type {ValidateCodeActionFormProps} from './ValidateCodeActionForm';
export {ValidateCodeActionModal} from './ValidateCodeActionModal';
export type {ValidateCodeActionModalProps} from './ValidateCodeActionModal';
