import Lodex, {mergeUpdate} from '@lodex';
import Log from '@src/libs/diagnostics/Log';
import {findUnstoredDrafts, forgetUnstoredDrafts, noteUnstoredChange, readUnstoredDraft} from '@src/libs/store/unstoredDrafts';
import {untilStored} from '@src/libs/server/Network/lostWrites';
import {getCurrentAccountID} from '@src/libs/server/Network/NetworkStore';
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

/** So begin the names of the notes about what the account's drafts may not have on disk yet. */
const getNotesStart = () => `form_${getCurrentAccountID()}\n`;

/**
 * Keeps what was typed, also when the window closes before it is on disk, unless it may not lie there in clear. Inputs that are not named
 * keep their values; without any values the whole draft goes.
 */
export async function setDraftValues(formID: FormID, values: Record<string, unknown> | null | undefined): Promise<void> {
    const draftID = getDraftID(formID);
    const canNote = getCurrentAccountID() !== undefined && !Lodex.isPrivate(draftID);
    const forgetNotes = noteUnstoredChange(`${getNotesStart()}${formID}\n`, canNote ? (values ?? null) : null);
    await Lodex.merge(draftID, values ?? null);
    void untilStored(draftID).then(forgetNotes);
}

/** Brings into the drafts what was typed in the last moment before a window went away. */
export function takeUpUnstoredValues() {
    const start = getNotesStart();
    for (const id of findUnstoredDrafts(start)) {
        const [formID, ...place] = id.slice(start.length, -1).split('\n');
        const values = place.reduceRight<unknown>((value, name) => ({[name]: value}), readUnstoredDraft(id));
        setDraftValues(formID as FormID, values as Record<string, unknown>).catch((error: unknown) =>
            Log.warn('[FormActions] A draft was not stored', {formID, error: String(error)}),
        );
    }
}

export function clearDraftValues(formID: FormID) {
    forgetUnstoredDrafts(`${getNotesStart()}${formID}\n`);
    Lodex.set(getDraftID(formID), null).catch((error: unknown) =>
        Log.warn('[FormActions] A draft was not removed', {formID, error: String(error)}),
    );
}

/** Joined to a write, it offers the texts again in these places of the form's draft when the service refuses. */
export function returnRefusedTexts(formID: FormID, places: readonly string[], texts: Record<string, unknown>) {
    return {failureData: [mergeUpdate(getDraftID(formID), Object.fromEntries(places.map((place) => [place, texts])))]};
}
