import type LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {setDraftValues} from '@src/libs/actions/interface/FormActions';

type TextFormID = (typeof LODEXKEYS.FORMS)[
    | 'PRIVATE_NOTES_FORM'
    | 'REPORT_DESCRIPTION_FORM'
    | 'REPORT_FIELDS_EDIT_FORM'
    | 'ROOM_NAME_FORM'
    | 'RULES_CUSTOM_FORM'
    | 'WORKSPACE_DESCRIPTION_FORM'];

/** Keeps what is typed about a report or workspace until it is saved. One form serves all of them, so its draft has a text for each. */
export function useTextDraft(formID: TextFormID, recordID: string, savedText: string) {
    const [drafts, {status}] = useLodex(`${formID}Draft`);
    const draft: unknown = Object.entries(drafts ?? {}).find(([key]) => key === recordID)?.[1];
    const store = (text: unknown) => void setDraftValues(formID, {[recordID]: text});
    return {
        isLoaded: status === 'loaded',
        text: typeof draft === 'string' ? draft : savedText,
        keep: (text: unknown) => store(text === savedText ? null : text),
        forget: () => store(null),
    };
}
