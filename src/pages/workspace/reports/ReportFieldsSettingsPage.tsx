/*
 * Shows the settings of a saved report field and lets it be deleted. The field comes from the
 * address through useReportField, whose frame blocks the page when no such field exists. Which
 * rows appear, and which of them lead to an editor, depends on the type of the field.
 */
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {deleteReportFields} from '@src/libs/actions/workspaces';
import {getReportFieldKey} from '@src/libs/reports/ReportUtils';
import {getReportFieldInitialValue, getReportFieldTypeTranslationKey} from '@src/libs/workspaces/WorkspaceReportFieldUtils';
import {EntryPane} from '../entries/EntryPane';
import {useReportField} from './useReportField';

const {DATE, LIST, TEXT} = CONST.REPORT_FIELD_TYPES;

/** One field of a workspace's reports. */
export default function ReportFieldsSettingsPage() {
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, reportFieldID, field, listValues, enabledValues, isConnected, feedback, valuesRoute, frame} = useReportField();
    // While the field is missing, the type falls back to text, so the rows and the label of the
    // type can still be built.
    const type = field?.type ?? TEXT;
    // A list can only start with an enabled value, so the row goes when none is left. The other
    // types keep it even when they have no initial value. A date shows the row without a route, so
    // it can't be edited from here.
    const hasInitialValue = type !== LIST || enabledValues.length > 0;
    return (
        <EntryPane
            {...frame}
            testID="ReportFieldsSettingsPage"
            title={field?.name ?? ''}
            backButtonRoute={ROUTES.WORKSPACE_REPORTS.getRoute(policyID)}
            entryKey={getReportFieldKey(reportFieldID)}
            actions={{
                // With an accounting connection there is no remove action.
                getLabel: () => translate('workspace.reportFields.delete'),
                getDeletePrompt: () => translate('workspace.reportFields.deleteConfirmation'),
                remove: isConnected ? undefined : (reportFieldsToUpdate) => deleteReportFields({policyID, reportFieldsToUpdate}),
            }}
            feedback={feedback}
            settings={[
                {label: translate('common.name'), value: field?.name},
                {label: translate('common.type'), value: translate(getReportFieldTypeTranslationKey(type))},
                type === LIST && {
                    label: translate('workspace.reportFields.listValues'),
                    value: listValues.join(', '),
                    numberOfLinesTitle: 5,
                    route: valuesRoute,
                },
                hasInitialValue && {
                    label: translate('common.initialValue'),
                    value: consult(() => getReportFieldInitialValue(field)),
                    route: type === DATE ? undefined : ROUTES.WORKSPACE_EDIT_REPORT_FIELDS_INITIAL_VALUE.getRoute(policyID, reportFieldID),
                },
            ]}
        />
    );
}
