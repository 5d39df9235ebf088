import {setDraftValues} from '@src/libs/actions/interface/FormActions';
import Log from '@src/libs/diagnostics/Log';
import type {FormInputs} from '@src/types/lodex/FormInputs';

interface UseStepFormSubmitOptions<ID extends keyof FormInputs, FieldID extends keyof FormInputs[ID]> {
    formId: ID;
    onNext: (values?: Pick<FormInputs[ID], FieldID>) => void;
    /** The inputs of this step. */
    fieldIds: readonly FieldID[];
    /** Whether the step's answers are kept only now: an answer that is being changed must not be lost by going back. */
    shouldSaveDraft: boolean;
}

/** What a step's form does with its values: it keeps them where asked, and goes on. */
export function useStepFormSubmit<ID extends keyof FormInputs, FieldID extends keyof FormInputs[ID]>({
    formId,
    onNext,
    fieldIds,
    shouldSaveDraft,
}: UseStepFormSubmitOptions<ID, FieldID>) {
    return (values: Pick<FormInputs[ID], FieldID>) => {
        if (!shouldSaveDraft) {
            onNext();
            return;
        }
        const answers = Object.fromEntries(fieldIds.map((fieldID) => [fieldID, values[fieldID]])) as Pick<FormInputs[ID], FieldID>;
        setDraftValues(formId, answers).catch((error: unknown) =>
            Log.warn('[useStepFormSubmit] The answers of a step were not stored', {formId, error: String(error)}),
        );
        onNext(answers);
    };
}
