/*
 * Maps the stored entries of a report to rows for DebugList, which does the searching and the
 * navigation.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {getReportActionText, getSortedReportActions} from '@src/libs/reports/ReportActionsUtils';
import {DebugList} from './DebugList';

/** Every stored entry of a report, the hidden ones too, newest first. */
export function DebugReportActions({reportID}: {reportID: string}) {
    const {translate} = useLocalize();
    const [actions] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}`, {canEvict: false});
    // No entries yet means an empty list and not an error. An entry without readable text, the
    // empty string included, shows its action name instead, so no row is blank as long as it has
    // one. The ID serves as keyForList, which DebugList searches too, so an entry can be found by
    // its ID.
    const rows = getSortedReportActions(Object.values(actions ?? {}), true).map((action) => ({
        keyForList: action.reportActionID,
        text: getReportActionText(action) || action.actionName,
        alternateText: `${action.created} · ${action.actionName}`,
        route: ROUTES.DEBUG_REPORT_ACTION.getRoute(reportID, action.reportActionID),
    }));
    return (
        <DebugList
            rows={rows}
            createText={translate('debug.createReportAction')}
            createRoute={ROUTES.DEBUG_REPORT_ACTION_CREATE.getRoute(reportID)}
        />
    );
}
