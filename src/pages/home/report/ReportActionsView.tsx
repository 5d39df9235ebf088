/*
 * Draws the entries of one report as an inverted list. The entries come from the pagination hook,
 * which is given the report's ID and the optional linked entry, then pass a visibility filter and
 * become rows keyed by their own ID.
 */
import {InvertedFlatList} from '@src/components/InvertedFlatList';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {shouldReportActionBeVisible} from '@src/libs/ReportActionsUtils';
import type {Report} from '@src/types/lodex/Report';
import type {ReportAction} from '@src/types/lodex/ReportAction';
import {ReportActionItem} from './item';
import {usePaginatedReportActions} from './usePaginatedReportActions';

const getKey = ({reportActionID}: ReportAction) => reportActionID;

export function ReportActionsView({report, reportActionID}: {report: Report; reportActionID?: string}) {
    const styles = useThemeStyles();
    const {reportActions} = usePaginatedReportActions(report.reportID, reportActionID);
    // Filtering comes before the list, so a row's index counts visible entries: if the second of
    // three is hidden, the third gets index 1.
    const visible = reportActions.filter((action) => shouldReportActionBeVisible(action, action.reportActionID, true));
    return (
        <InvertedFlatList
            data={visible}
            keyExtractor={getKey}
            renderItem={({item, index}) => <ReportActionItem action={item} index={index} report={report} displayAsGroup={false} />}
            style={styles.flex1}
        />
    );
}
