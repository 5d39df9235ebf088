import Lodex, {mergeUpdate} from '@lodex';
import Log from '@src/libs/diagnostics/Log';
import type {FormDraftID, FormID, FormState} from '@src/types/lodex/Form';
import type {ErrorFields, Errors} from '@src/types/lodex/OfflineFeedback';

const getDraftID = (formID: FormID): FormDraftID => `${formID}Draft` as const;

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

/** Joined to a write, it offers the texts again in these places of the form's draft when the service refuses. */
export function returnRefusedTexts(formID: FormID, places: readonly string[], texts: Record<string, unknown>) {
    return {failureData: [mergeUpdate(getDraftID(formID), Object.fromEntries(places.map((place) => [place, texts])))]};
}
