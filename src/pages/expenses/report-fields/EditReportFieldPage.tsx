/*
 * Shows one report field of a report for editing and writes the new value back. The route names
 * the report and the field; the field is looked up on the report first and among the workspace's
 * fields second. Lists go to a dropdown, everything else to a form, and both hand their result to
 * the same save function. That function treats the title field apart, because its value is the
 * name of the report. A field the workspace no longer has can also be deleted from here.
 */
import {icons} from '@src/assets/icons';
import {ExpensePane} from '@src/components/expenses/ExpensePane';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import {deleteReportField, updateReportField, updateReportName} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    getAvailableReportFields,
    getReportFieldKey,
    getReportFieldLabel,
    isReportFieldDisabled,
    isReportFieldOfTypeTitle,
} from '@src/libs/reports/ReportUtils';
import type {PolicyReportField} from '@src/types/lodex/workspaces/PolicyReportField';
import {EditReportFieldDropdownPage} from './EditReportFieldDropdownPage';
import {EditReportFieldFormPage} from './EditReportFieldFormPage';

interface EditReportFieldPageProps {
    route: {params: {reportID: string; fieldID: string; backTo?: string}};
}

const {DATE, LIST} = CONST.REPORT_FIELD_TYPES;

/** The value that one of a workspace's fields has on a report. */
export default function EditReportFieldPage({route}: EditReportFieldPageProps) {
    const {reportID, fieldID, backTo} = route.params;
    const {translate} = useLocalize();
    const consult = useRule();
    const {ask} = useConfirmModal();
    const [report, {status}] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT}${reportID}`);
    const policy = usePolicy(report?.policyID);
    const isAsked = (candidate: PolicyReportField) => candidate.fieldID === fieldID;
    const workspaceFields = Object.values(policy?.fieldList ?? {});
    const workspaceField = workspaceFields.find(isAsked);
    // The report's own entry wins, since it can carry a value; the workspace's entry is the
    // fallback, also while the report is still undefined.
    const field = (report && getAvailableReportFields(report, workspaceFields).find(isAsked)) ?? workspaceField;
    const goBack = () => Navigation.goBack(backTo);
    const pane = {testID: 'EditReportFieldPage', onBack: goBack};
    // Past this point both report and field are defined, which the code below relies on. The hooks
    // all stand above this return, so their order is the same in each render.
    if (!report || !field || consult(() => isReportFieldDisabled(report, field, policy))) {
        return <ExpensePane {...pane} title="" isLoading={status === 'loading'} isMissing />;
    }

    const fieldKey = getReportFieldKey(fieldID);
    const isTitle = isReportFieldOfTypeTitle(field);
    // For the title this is the report's name. Any other field shows its value, then its default,
    // then an empty string: value undefined with default "Q1" gives "Q1", while a value of ""
    // stays "" because ?? skips only null and undefined.
    const fieldValue = (isTitle ? report.reportName : (field.value ?? field.defaultValue)) ?? '';
    // The report's copy of a list may be older than the workspace's.
    const {values = [], disabledOptions} = workspaceField ?? field;

    // Leaves the page in either case. An ordinary field is written only if the value differs from
    // the one shown, so submitting an untouched default stores nothing. The old field goes along
    // as the third argument, next to the copy with the new value.
    const save = (value: string) => {
        if (isTitle) {
            updateReportName(reportID, value, report.reportName);
        } else if (value !== fieldValue) {
            updateReportField(report, {...field, value}, field);
        }
        goBack();
    };
    const remove = async () => {
        const question = {
            title: translate('workspace.reportFields.delete'),
            prompt: translate('workspace.reportFields.deleteConfirmation'),
        };
        // The page is left before the field is deleted, because the deletion can take away the
        // very field this page is rendering.
        if (await ask({...question, confirmText: translate('common.delete'), danger: true})) {
            goBack();
            deleteReportField(reportID, field);
        }
    };
    // Offered only when the workspace has no field with this ID; otherwise the pane gets no menu.
    const menu = [
        {icon: icons.trashcan, text: translate('common.delete'), shouldCallAfterModalHide: true, onSelected: () => void remove()},
    ];
    // The dropdown's options are filtered by index, as disabledOptions runs parallel to values:
    // with values A, B, C and disabledOptions false, true, false, A and C remain. In the form, the
    // title must be filled in, and so must a field that is not deletable.
    return (
        <ExpensePane {...pane} title={consult(() => getReportFieldLabel(field))} threeDotsMenuItems={workspaceField ? undefined : menu}>
            {field.type === LIST ? (
                <EditReportFieldDropdownPage
                    {...{fieldKey, fieldValue}}
                    policyID={policy?.id}
                    fieldOptions={values.filter((_value, index) => !disabledOptions?.[index])}
                    onSubmit={save}
                />
            ) : (
                <EditReportFieldFormPage
                    {...{fieldKey, fieldValue}}
                    fieldName={field.name}
                    isDate={field.type === DATE}
                    isRequired={isTitle || !field.deletable}
                    fieldList={policy?.fieldList}
                    onSubmit={save}
                />
            )}
        </ExpensePane>
    );
}
