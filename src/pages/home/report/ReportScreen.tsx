import {isEqual} from 'es-toolkit';
import {memo, useEffect, useRef, useState} from 'react';
import {ReportHeaderSkeletonView} from '@src/components/feedback/Skeletons';
import type {ListHandle} from '@src/components/lists/FlatList';
import {DragAndDropProvider} from '@src/components/media/DragAndDrop';
import {ActionListContext} from '@src/components/reports/chatContexts';
import {ReactionListWrapper} from '@src/components/reports/Reactions';
import {NotFoundPage} from '@src/components/screen/NotFoundPage';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useLodex} from '@src/hooks/useLodex';
import {openReport, updateLastVisitTime} from '@src/libs/actions/reports/ReportChatActions';
import {markOpenReportEnd} from '@src/libs/diagnostics/markOpenReportEnd';
import Navigation from '@src/libs/Navigation/Navigation';
import {canAccessReport} from '@src/libs/reports/ReportUtils';
import type {ReportMetadata} from '@src/types/lodex/ReportMetadata';
import {HeaderView} from './HeaderView';
import {ReportActionsSkeletonView} from './list/ReportActionsSkeletonView';
import {ReportActionsView} from './list/ReportActionsView';
import {LoadingBar} from './LoadingBar';
import {ReportFooter} from './ReportFooter';
import {useInitialReport} from './useInitialReport';
import {useLeaveReport} from './useLeaveReport';

interface ReportRoute {
    key: string;
    name: string;
    params?: {reportID?: string; reportActionID?: string; backTo?: string; openOnAdminRoom?: boolean};
}

const {REPORT, REPORT_METADATA} = LODEXKEYS.DARUZUZION;

/** A report that was never loaded is loading its first page. */
const DEFAULT_METADATA: ReportMetadata = {
    hasOnceLoadedReportActions: false,
    isLoadingInitialReportActions: true,
    isLoadingOlderReportActions: false,
    hasLoadingOlderReportActionsError: false,
    isLoadingNewerReportActions: false,
    hasLoadingNewerReportActionsError: false,
    isOptimisticReport: false,
};

function LoadingReport() {
    return (
        <>
            <ReportHeaderSkeletonView onBackButtonPress={() => Navigation.goBack()} />
            <ReportActionsSkeletonView />
        </>
    );
}

interface ReportContentProps {
    reportID: string;
    /** The entry that a link leads to. */
    reportActionID?: string;
}

function ReportContent({reportID, reportActionID}: ReportContentProps) {
    const [report] = useLodex(`${REPORT}${reportID}`);
    const [betas] = useLodex(LODEXKEYS.BETAS);
    const [storedMetadata] = useLodex(`${REPORT_METADATA}${reportID}`);
    const isArchived = useReportIsArchived(reportID);
    const flatListRef = useRef<ListHandle>(null);
    const [scrollPosition, setScrollPosition] = useState<{offset: number} | null>(null);
    const metadata = {...DEFAULT_METADATA, ...storedMetadata};

    useEffect(() => {
        openReport(reportID, reportActionID);
    }, [reportID, reportActionID]);
    const isFocused = useIsScreenFocused();
    useEffect(() => {
        if (isFocused) {
            updateLastVisitTime(reportID);
        }
    }, [reportID, isFocused]);
    useEffect(() => markOpenReportEnd(reportID), [reportID]);

    if (!report?.reportID && !report?.errorFields?.notFound && metadata.isLoadingInitialReportActions) {
        return <LoadingReport />;
    }
    if (!report?.reportID || !canAccessReport(report, betas, isArchived)) {
        return <NotFoundPage isReportRelatedPage />;
    }
    return (
        <ActionListContext value={{flatListRef, scrollPosition, setScrollPosition}}>
            <ReactionListWrapper>
                <DragAndDropProvider>
                    <HeaderView report={report} />
                    <LoadingBar />
                    <ReportActionsView report={report} reportMetadata={metadata} reportActionID={reportActionID} />
                    <ReportFooter report={report} />
                </DragAndDropProvider>
            </ReactionListWrapper>
        </ActionListContext>
    );
}

/** One conversation, of any kind: who it is with, what has been said, and where to say more. */
function ReportScreen({route}: {route: ReportRoute}) {
    const {reportID = '', reportActionID, openOnAdminRoom} = route.params ?? {};
    const [report] = useLodex(reportID ? `${REPORT}${reportID}` : undefined, {allowDynamicKey: true});
    useInitialReport(reportID, openOnAdminRoom);
    useLeaveReport(reportID, report);
    return (
        <ScreenWrapper testID="report-screen" shouldShowOfflineIndicatorInWideScreen>
            {reportID ? <ReportContent key={reportID} reportID={reportID} reportActionID={reportActionID} /> : <LoadingReport />}
        </ScreenWrapper>
    );
}

export default memo(ReportScreen, (previous, next) => isEqual(previous.route, next.route));
