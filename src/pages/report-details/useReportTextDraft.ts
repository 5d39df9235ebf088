import type LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {setDraftValues} from '@src/libs/actions/interface/FormActions';

type TextFormID = typeof LODEXKEYS.FORMS.PRIVATE_NOTES_FORM | typeof LODEXKEYS.FORMS.REPORT_DESCRIPTION_FORM;

/** Keeps what is typed about a report until it is saved. One form serves all reports, so its draft has a text for each. */
export function useReportTextDraft(formID: TextFormID, reportID: string, savedText: string) {
    const [drafts, {status}] = useLodex(`${formID}Draft`);
    const draft: unknown = Object.entries(drafts ?? {}).find(([key]) => key === reportID)?.[1];
    const store = (text: unknown) => void setDraftValues(formID, {[reportID]: text});
    return {
        isLoaded: status === 'loaded',
        text: typeof draft === 'string' ? draft : savedText,
        keep: (text: unknown) => store(text === savedText ? null : text),
        forget: () => store(null),
    };
}
