import Lodex, {mergeUpdate} from '@lodex';
import Log from '@src/libs/diagnostics/Log';
import type {FormDraftID, FormID, FormState} from '@src/types/lodex/Form';
import type {ErrorFields, Errors} from '@src/types/lodex/OfflineFeedback';

const getDraftID = (formID: FormID) => `${formID}Draft` as FormDraftID;

function mergeState(formID: FormID, change: {[Field in keyof FormState]?: FormState[Field] | null}) {
    Lodex.merge(formID, change).catch((error: unknown) => Log.warn('[FormActions] A form was not stored', {formID, error: String(error)}));
}

export function setErrors(formID: FormID, errors: Errors) {
    mergeState(formID, {errors});
}

export function setErrorFields(formID: FormID, errorFields: ErrorFields) {
    mergeState(formID, {errorFields});
}

export function clearErrors(formID: FormID) {
    mergeState(formID, {errors: null});
}

export function clearErrorFields(formID: FormID) {
    mergeState(formID, {errorFields: null});
}

/** Keeps what was typed. Inputs that are not named keep their values; without any values the whole draft goes. */
export function setDraftValues(formID: FormID, values: Record<string, unknown> | null | undefined): Promise<void> {
    return Lodex.merge(getDraftID(formID), values ?? null);
}

export function clearDraftValues(formID: FormID) {
    Lodex.set(getDraftID(formID), null).catch((error: unknown) =>
        Log.warn('[FormActions] A draft was not removed', {formID, error: String(error)}),
    );
}

/**
 * Joined to a write, it offers the text again in the form's field for this record when the service refuses. See `useTextDraft`. Forms with
 * `shouldReturnRefused` give their own place and all texts in it.
 */
export function returnRefusedText(formID: FormID, recordID: string, text: string | Record<string, unknown>) {
    return {failureData: [mergeUpdate(getDraftID(formID), {[recordID]: text})]};
}
