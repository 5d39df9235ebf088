/*
 * Edits one value of a list field as text, either a new one or the one at the index in the
 * address. Saving adds the text or renames the value at that index, and a rename to the same text
 * is skipped. Fields with imported values are blocked here in addition to what the shared frame
 * blocks.
 */
import {TextPane} from '@src/components/workspaces/TextPane';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {renameReportFieldsListValue} from '@src/libs/actions/workspaces';
import {validateReportFieldListValueName} from '@src/libs/workspaces/WorkspaceReportFieldUtils';
import {useReportField} from './useReportField';

/** Names a new value of a list field, or the one of the draft that the address names. */
export default function ReportFieldsEditValuePage() {
    const {translate} = useLocalize();
    const {policyID, params, listValues, addValue, isImported, valuesRoute, frame} = useReportField();
    // Without the parameter this is NaN, so the lookup in listValues finds nothing and the text
    // starts empty. Uses of the index therefore depend on isNew being checked first.
    const valueIndex = Number(params.valueIndex);
    const isNew = params.valueIndex === undefined;
    const value = listValues[valueIndex] ?? '';
    return (
        <TextPane
            {...frame}
            testID="ReportFieldsEditValuePage"
            title={translate(isNew ? 'workspace.reportFields.addValue' : 'workspace.reportFields.editValue')}
            shouldBeBlocked={frame.shouldBeBlocked || isImported}
            backButtonRoute={isNew ? valuesRoute : ROUTES.WORKSPACE_REPORT_FIELDS_VALUE_SETTINGS.getRoute(policyID, valueIndex)}
            label={translate('common.value')}
            value={value}
            getError={(text) => validateReportFieldListValueName(text, value, listValues, 'text').text}
            onSave={(text) =>
                isNew ? addValue(text) : text !== value && renameReportFieldsListValue({valueIndex, newValueName: text, listValues})
            }
        />
    );
}
