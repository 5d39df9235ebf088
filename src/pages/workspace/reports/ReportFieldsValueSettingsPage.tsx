/*
 * Shows one choice of a list field, with its switch, its actions and its text. The address holds
 * the position of the value and not its text, so the page reads the lists of useReportField by
 * that index. The text links to an editor only while the field is a draft.
 */
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {EntryPane} from '../entries/EntryPane';
import {useAddressedEntry} from '../entries/useAddressedEntry';
import {useReportField} from './useReportField';

/** One value of a list field. It can be renamed as long as no report can have it. */
export default function ReportFieldsValueSettingsPage() {
    const {translate} = useLocalize();
    const {policyID, field, listValues, disabledListValues, valueActions, feedback, valuesRoute, frame} = useReportField();
    // The list becomes a record keyed by position, ['A', 'B'] giving {0: 'A', 1: 'B'}, so that the
    // index in the address can be looked up like an ID. An index outside the list finds nothing,
    // which blocks the page.
    const {key: valueIndex, entry: value} = useAddressedEntry(Object.fromEntries(listValues.entries()), 'valueIndex');
    return (
        <EntryPane
            {...frame}
            testID="ReportFieldsValueSettingsPage"
            title={value ?? ''}
            shouldBeBlocked={frame.shouldBeBlocked || value === undefined}
            backButtonRoute={valuesRoute}
            entryKey={value ?? ''}
            actions={valueActions}
            feedback={feedback}
            status={{isOn: !disabledListValues[Number(valueIndex)]}}
            settings={[
                {
                    label: translate('common.value'),
                    value,
                    route: field ? undefined : ROUTES.WORKSPACE_REPORT_FIELDS_EDIT_VALUE.getRoute(policyID, valueIndex),
                },
            ]}
        />
    );
}
