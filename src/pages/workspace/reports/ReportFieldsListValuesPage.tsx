/*
 * Lists the choices of a list field in a table, sorted for reading while each row keeps its place
 * in the stored list. The values, their switches and the bulk actions come from useReportField, so
 * the same table serves a saved field and one still in draft. Opening a row sends its stored index
 * on to the value's own page. An imported field gets no add button.
 */
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {EntryTable} from '../entries/EntryTable';
import {useReportField} from './useReportField';

const TEXTS = 'workspace.reportFields';

/** What members can choose from in a list field. */
export default function ReportFieldsListValuesPage() {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const {policyID, reportFieldID, listValues, disabledListValues, valueActions, isImported, feedback, fieldRoute, frame} =
        useReportField();
    // The index is taken before sorting, because both the disabled flags and the address of a
    // value go by stored position. With values ['B', 'A'] and flags [true, false], the rows come
    // out as A (index 1, enabled) and B (index 0, disabled).
    const rows = listValues
        .map((text, index) => ({keyForList: text, text, index, isEnabled: !disabledListValues[index]}))
        .toSorted((one, other) => localeCompare(one.text, other.text));
    const add = {
        text: translate(`${TEXTS}.addValue`),
        onPress: () => Navigation.navigate(ROUTES.WORKSPACE_REPORT_FIELDS_ADD_VALUE.getRoute(policyID, reportFieldID)),
    };
    return (
        <EntryTable
            {...frame}
            testID="ReportFieldsListValuesPage"
            title={translate(`${TEXTS}.listValues`)}
            isPane
            backButtonRoute={fieldRoute}
            description={translate(`${TEXTS}.listInputSubtitle`)}
            rows={rows}
            actions={valueActions}
            mainButton={isImported ? undefined : add}
            emptyState={{
                headerMedia: 'FolderOpen',
                title: translate(`${TEXTS}.emptyReportFieldsValues.title`),
                subtitle: translate(`${TEXTS}.emptyReportFieldsValues.subtitle`),
            }}
            onOpen={({index}) =>
                Navigation.navigate(ROUTES.WORKSPACE_REPORT_FIELDS_VALUE_SETTINGS.getRoute(policyID, index, reportFieldID))
            }
        >
            <OfflineWithFeedback {...feedback} errorRowStyles={[styles.ph5, styles.pv2]} />
        </EntryTable>
    );
}
