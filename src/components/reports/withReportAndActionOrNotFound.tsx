/*
 * Wraps a screen so that it gets a report, one of its entries and their parents from the local
 * store. The route's two IDs select the data, and a narrow layout also asks for a missing report
 * or entry. On each render the access check and the loading flags then decide between the loading
 * view, the not-found page and the screen.
 */
import {useEffect, useEffectEvent} from 'react';
import type {ComponentType} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {openReport} from '@src/libs/actions/reports/ReportChatActions/open';
import {canAccessReport} from '@src/libs/reports/ReportUtils/listing';
import {isArchivedReport} from '@src/libs/reports/ReportUtils/kinds';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {NotFoundPage} from '@src/components/screen/NotFoundPage';
import {useRule} from '@src/hooks/useRule';

/** What a screen about one entry of a report is given. */
export interface WithReportAndActionOrNotFoundProps {
    report: Report | undefined;
    parentReport: Report | undefined;
    /**
     * The parent entry stands in where the report lacks the named one; undefined if neither is
     * there.
     */
    reportAction: ReportAction | undefined;
    parentReportAction: ReportAction | undefined;
}

interface ReportActionRouteProps {
    route: {params: {reportID: string; reportActionID: string}};
}

const {REPORT, REPORT_ACTIONS, REPORT_METADATA, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;

/** Gives a screen the entry of a report that its route names, or shows that it is on its way or not there. */
export function withReportAndActionOrNotFound<Props extends ReportActionRouteProps>(
    Screen: ComponentType<Props & WithReportAndActionOrNotFoundProps>,
) {
    function WithReportAndActionOrNotFound(props: Props) {
        const {reportID, reportActionID} = props.route.params;
        const {shouldUseNarrowLayout} = useResponsiveLayout();
        const [report] = useLodex(`${REPORT}${reportID}`);
        // With `||` an empty parent ID also falls back to the default one, which `??` would let
        // through.
        const [parentReport] = useLodex(`${REPORT}${report?.parentReportID || CONST.DEFAULT_NUMBER_ID}`);
        const [parentActions] = useLodex(`${REPORT_ACTIONS}${report?.parentReportID || CONST.DEFAULT_NUMBER_ID}`);
        const [reportActions] = useLodex(`${REPORT_ACTIONS}${reportID}`);
        const [reportMetadata] = useLodex(`${REPORT_METADATA}${reportID}`);
        const [nameValuePairs] = useLodex(`${REPORT_NAME_VALUE_PAIRS}${reportID}`);
        const [isLoadingReportData] = useLodex(LODEXKEYS.IS_LOADING_REPORT_DATA);
        const [betas] = useLodex(LODEXKEYS.BETAS);

        const parentReportAction = parentActions?.[report?.parentReportActionID ?? ''];
        const ownAction = reportActions?.[reportActionID];
        // An entry without an ID of its own counts as absent.
        const reportAction = ownAction?.reportActionID ? ownAction : parentReportAction;

        // An effect event sees the latest report and entry without making them dependencies. The
        // fetch is therefore considered on mount and when the report ID or the layout changes, not
        // each time the stored data does.
        const fetchMissing = useEffectEvent(() => {
            if (shouldUseNarrowLayout && (!report?.reportID || !reportAction)) {
                openReport(reportID);
            }
        });
        useEffect(() => fetchMissing(), [reportID, shouldUseNarrowLayout]);

        const isLoadingReport = !!isLoadingReportData && !report?.reportID;
        // An empty set of entries counts as loading whatever the metadata says. Once there are
        // some, a missing entry counts as loading only while the first fetch is marked as running.
        const isLoadingAction =
            Object.keys(reportActions ?? {}).length === 0 || (!!reportMetadata?.isLoadingInitialReportActions && !reportAction);
        const consult = useRule();
        // Access is asked about only once the report is there.
        const canSee = !!report?.reportID && consult(() => canAccessReport(report, betas, isArchivedReport(nameValuePairs)));
        const isHidden = !isLoadingReport && !canSee;

        // A hidden report goes to the not-found page even if its entries are still loading;
        // otherwise the empty set of entries would keep the loading view up for good.
        if ((isLoadingReport || isLoadingAction) && !isHidden) {
            return <FullScreenLoadingIndicator />;
        }
        if (isHidden || (parentReportAction && !reportAction)) {
            return <NotFoundPage />;
        }
        return <Screen {...props} {...{report, parentReport, reportAction, parentReportAction}} />;
    }
    WithReportAndActionOrNotFound.displayName = `withReportOrNotFound(${Screen.displayName ?? (Screen.name || 'Component')})`;
    return WithReportAndActionOrNotFound;
}
