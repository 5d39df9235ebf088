import {DiscardChangesConfirmation} from './DiscardChangesConfirmation';
import {useFormFields} from './Form';

/** Asks before a form is left with something typed in it that was neither saved nor kept as a draft. Stands inside that form. */
export function DiscardTypedConfirmation() {
    const fields = useFormFields();
    return <DiscardChangesConfirmation getHasUnsavedChanges={() => fields.hasUnsavedChanges()} />;
}
