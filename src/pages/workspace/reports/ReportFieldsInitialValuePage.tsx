/*
 * Sets a report field's initial value, by a choice among the enabled values for a list field and
 * by free text for the other kinds. Both forms share one set of pane properties and one save call.
 * In a list, choosing the current value again saves an empty string in its place; in the text
 * form, unchanged text isn't saved.
 */
import {SettingChoiceScreen} from '@src/components/workspaces/SettingChoiceScreen';
import {TextPane} from '@src/components/workspaces/TextPane';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {updateReportFieldInitialValue} from '@src/libs/actions/workspaces';
import {getInitialTextError, getReportFieldInitialValue} from '@src/libs/workspaces/WorkspaceReportFieldUtils';
import {useReportField} from './useReportField';

const {DATE, LIST} = CONST.REPORT_FIELD_TYPES;

/** The value that a field has on a new report. */
export default function ReportFieldsInitialValuePage() {
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, policy, reportFieldID, field, enabledValues, fieldRoute, frame} = useReportField();
    const value = consult(() => getReportFieldInitialValue(field));
    const save = (newInitialValue: string) => updateReportFieldInitialValue({policyID, reportFieldID, newInitialValue});
    // The frame is spread first so that the properties after it win, among them a shouldBeBlocked
    // that also covers date fields.
    const pane = {
        ...frame,
        value,
        testID: 'ReportFieldsInitialValuePage',
        title: translate('common.initialValue'),
        shouldBeBlocked: !field || field.type === DATE,
        backButtonRoute: fieldRoute,
    };
    // A missing field takes the text branch, where the pane is already told to block.
    return field?.type === LIST ? (
        <SettingChoiceScreen
            {...pane}
            description={translate('workspace.reportFields.listValuesInputSubtitle')}
            choices={enabledValues.map((text) => ({value: text, text}))}
            shouldSelectAgain
            onSelect={(chosen) => save(chosen === value ? '' : chosen)}
        />
    ) : (
        <TextPane
            {...pane}
            description={translate('workspace.reportFields.initialValueInputSubtitle')}
            getError={(text) => getInitialTextError(policy, field?.name ?? '', text)}
            onSave={(text) => text !== value && save(text)}
        />
    );
}
