/*
 * Gives the report field pages one view of a field, whether it is saved on the policy or still a
 * form draft. An ID in the address selects the saved field, and without one the lists come from
 * the draft. The value actions make the same choice between policy and draft, so the pages needn't
 * know which they are changing. The routes and the blocking rule follow from the ID as well.
 */
import {keyBy} from 'es-toolkit';
import type {FormValuesOf} from '@src/components/forms/Form';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {
    addReportFieldListValue,
    createReportFieldsListValue,
    deleteReportFieldsListValue,
    removeReportFieldListValue,
    setReportFieldsListValueEnabled,
    updateReportFieldListValueEnabled,
} from '@src/libs/actions/workspaces';
import {getReportFieldKey} from '@src/libs/reports/ReportUtils';
import {hasAccountingConnection} from '@src/libs/workspaces/PolicyUtils';
import {getOwnReportFields} from '@src/libs/workspaces/WorkspaceReportFieldUtils';
import type {EntryActions} from '../entries/EntryActions';
import {useAddressedEntry} from '../entries/useAddressedEntry';
import {useFieldMarks} from '../entries/useFieldMarks';

const TEXTS = 'workspace.reportFields';
/**
 * Singular ends of translation keys. The label appends an 's' unless the count is 1, so disabling
 * 3 values reads 'workspace.reportFields.disableValues'. The plural keys must keep that form.
 */
const VALUE_LABELS = {delete: 'deleteValue', disable: 'disableValue', enable: 'enableValue'} as const;

const REPORT_FIELDS_FEATURE = CONST.POLICY.MORE_FEATURES.ARE_REPORT_FIELDS_ENABLED;

/** The report field that the address names with its list of values; where it names none, the values of the field that is being drafted. */
export function useReportField() {
    const {translate, localeCompare} = useLocalize();
    const {policyID, policy, params} = useWorkspace();
    const draft = useLodex(LODEXKEYS.FORMS.WORKSPACE_REPORT_FIELDS_FORM_DRAFT)[0] as
        | Partial<FormValuesOf<typeof LODEXKEYS.FORMS.WORKSPACE_REPORT_FIELDS_FORM>>
        | undefined;
    const fields = keyBy(getOwnReportFields(policy), ({fieldID}) => fieldID);
    const {key: reportFieldID, entry: field} = useAddressedEntry(fields, 'reportFieldID');
    const marksOf = useFieldMarks(policy);
    const isConnected = hasAccountingConnection(policy);
    // Both parts are needed: a field with an origin counts as imported only while a connection
    // exists, and a field without one keeps its values editable even then.
    const isImported = isConnected && !!field?.origin;

    // The choice goes by the ID and not by the field found. An unknown ID therefore gives empty
    // lists instead of showing the values of an unrelated draft, and the frame blocks the page.
    const listValues = (reportFieldID ? field?.values : draft?.listValues) ?? [];
    const disabledListValues = (reportFieldID ? field?.disabledOptions : draft?.disabledListValues) ?? [];
    const address = {policyID, reportFieldID};
    // The two lists run in parallel by index, and a missing flag counts as enabled. The draft
    // actions receive both lists whole, whereas those for a saved field get its IDs.
    const lists = {listValues, disabledListValues};
    // The tables name values by their text, but the actions work on positions. Texts must come
    // from the current list: one that isn't in it gives -1, and a repeated one gives its first
    // position.
    const indexesOf = (values: readonly string[]) => values.map((value) => listValues.indexOf(value));
    const removeValues = (valueIndexes: number[]) =>
        field ? removeReportFieldListValue({...address, valueIndexes}) : deleteReportFieldsListValue({...lists, valueIndexes});
    const valueActions: EntryActions = {
        getLabel: (action, count) => translate(`${TEXTS}.${VALUE_LABELS[action]}${count === 1 ? '' : 's'}`),
        getDeletePrompt: (count) => translate(count === 1 ? `${TEXTS}.deleteValuePrompt` : `${TEXTS}.deleteValuesPrompt`),
        setEnabled: (values, enabled) => {
            const change = {valueIndexes: indexesOf(values), enabled};
            return field
                ? updateReportFieldListValueEnabled({...address, ...change})
                : setReportFieldsListValueEnabled({...lists, ...change});
        },
        remove: isImported ? undefined : (values) => removeValues(indexesOf(values)),
    };
    // The enabled values are filtered before they are sorted, since the flags match stored order
    // only. From ['c', 'a', 'b'] with flags [false, true, false] come 'b' and 'c'.
    return {
        policyID,
        policy,
        params,
        reportFieldID,
        field,
        isConnected,
        isImported,
        listValues,
        disabledListValues,
        valueActions,
        enabledValues: listValues.filter((_, index) => !disabledListValues[index]).toSorted(localeCompare),
        addValue: (valueName: string) =>
            field ? addReportFieldListValue({...address, valueName}) : createReportFieldsListValue({...lists, valueName}),
        feedback: {...marksOf(getReportFieldKey(reportFieldID)), pendingAction: field?.pendingAction},
        valuesRoute: ROUTES.WORKSPACE_REPORT_FIELDS_LIST_VALUES.getRoute(policyID, reportFieldID),
        fieldRoute: reportFieldID
            ? ROUTES.WORKSPACE_REPORT_FIELDS_SETTINGS.getRoute(policyID, reportFieldID)
            : ROUTES.WORKSPACE_CREATE_REPORT_FIELD.getRoute(policyID),
        /** An accounting service decides which fields there are, so none is drafted beside it. */
        frame: {featureName: REPORT_FIELDS_FEATURE, shouldBeBlocked: reportFieldID ? !field : isConnected},
    };
}
