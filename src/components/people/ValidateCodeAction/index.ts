export {MagicCodeEntryForm} from './MagicCodeEntryForm';
export {ValidateCodeActionContent} from './ValidateCodeActionContent';
export {ValidateCodeActionForm} from './ValidateCodeActionForm';
export {ValidateCodeActionModal} from './ValidateCodeActionModal';
