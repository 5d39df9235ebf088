/*
 * Decides what one report's ID leads to: a skeleton while the first page loads, a not-found page,
 * or the conversation itself. Effects ask for the report and note the visit, while the store
 * subscriptions bring the answer back and render again. The checks run in a fixed order, waiting
 * first and access second, so that a report still on its way is not taken for a missing one. Money
 * reports and ordinary chats then share one footer, and one list ref that travels through context.
 */
import {useEffect, useRef} from 'react';
import {ErrorMessageRow} from '@src/components/feedback/ErrorMessageRow';
import {ReportHeaderSkeletonView} from '@src/components/feedback/Skeletons';
import type {ListHandle} from '@src/components/lists/FlatList';
import {DragAndDropProvider} from '@src/components/media/DragAndDrop';
import {ActionListContext} from '@src/components/reports/chatContexts';
import {ReactionListWrapper} from '@src/components/reports/Reactions';
import {NotFoundPage} from '@src/components/screen/NotFoundPage';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useParentReportAction} from '@src/hooks/reports/useParentReportAction';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLodex} from '@src/hooks/useLodex';
import {isUnknownToService, openReport, updateLastVisitTime} from '@src/libs/actions/reports/ReportChatActions';
import {markOpenReportEnd} from '@src/libs/diagnostics/markOpenReportEnd';
import {isInvoiceReport, isMoneyRequestReport} from '@src/libs/reports/ReportUtils';
import {isExpenseEntry} from '@src/libs/reports/ReportActionsUtils';
import {canAccessReport} from '@src/libs/reports/ReportUtils/listing';
import {dismissError} from '@src/libs/server/API';
import type {ReportMetadata} from '@src/types/lodex/reports/ReportMetadata';
import {useRule} from '@src/hooks/useRule';
import {HeaderView} from './HeaderView';
import {LoadingBar} from './LoadingBar';
import {ReportFooter} from './ReportFooter';
import {ReportActionsSkeletonView} from './list/ReportActionsSkeletonView';
import {ReportActionsView} from './list/ReportActionsView';
import {MoneyRequestReportView} from './money/MoneyRequestReportView';

/**
 * Prefixes of store keys; the report's ID is appended to make the key of a single entry.
 */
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

/**
 * The back button works while nothing has loaded yet, so a slow answer does not hold the user
 * here. The screen also draws this when it has no report ID.
 */
export function LoadingReport({onBackButtonPress}: {onBackButtonPress: () => void}) {
    return (
        <>
            <ReportHeaderSkeletonView onBackButtonPress={onBackButtonPress} />
            <ReportActionsSkeletonView />
        </>
    );
}

interface ReportContentProps {
    reportID: string;
    /** The entry that a link leads to. */
    reportActionID?: string;
    backTo: string | undefined;
    onBackButtonPress: () => void;
}

/**
 * Both screens that draw this use the report's ID as its key, so another report mounts it afresh,
 * with a new list ref.
 */
export function ReportContent({reportID, reportActionID, backTo, onBackButtonPress}: ReportContentProps) {
    const styles = useThemeStyles();
    const [report] = useLodex(`${REPORT}${reportID}`);
    const [betas] = useLodex(LODEXKEYS.BETAS);
    const [storedMetadata] = useLodex(`${REPORT_METADATA}${reportID}`);
    const isArchived = useReportIsArchived(reportID);
    const parentAction = useParentReportAction(report);
    const flatListRef = useRef<ListHandle>(null);
    // Stored fields win over the defaults, one by one. With nothing stored the first page counts
    // as loading; once false is stored for isLoadingInitialReportActions, that field alone
    // changes.
    const metadata = {...DEFAULT_METADATA, ...storedMetadata};

    // The effect below does not read this value, but lists it as a dependency: when the answer
    // flips, the report is opened again under the same ID. A new linked entry does the same.
    const isOnlyHere = isUnknownToService(report);
    useEffect(() => {
        openReport(reportID, reportActionID);
    }, [reportID, reportActionID, isOnlyHere]);
    const isFocused = useIsScreenFocused();
    // Runs again each time the screen gains focus, so coming back to a mounted report counts as a
    // visit. Losing focus writes nothing.
    useEffect(() => {
        if (isFocused) {
            updateLastVisitTime(reportID);
        }
    }, [reportID, isFocused]);
    // Depends on the report's ID alone, so neither a new linked entry nor a return of focus marks
    // the end again.
    useEffect(() => markOpenReportEnd(reportID), [reportID]);

    // The store keeps nothing under IDs that stand for no report, so no answer would ever end the wait.
    const isMissing = !!report?.errorFields?.notFound || CONST.SKIPPABLE_DARUZUZION_MEMBER_IDS.some((id) => id === reportID);
    const consult = useRule();
    // All three must hold to wait. A report that is already stored is shown even while its first
    // page loads, and a missing one goes straight on to the not-found page.
    if (!report?.reportID && !isMissing && metadata.isLoadingInitialReportActions) {
        return <LoadingReport onBackButtonPress={onBackButtonPress} />;
    }
    // The ID is checked first, so the access rule is not asked about a report that isn't there.
    // Below this point the report exists.
    if (!report?.reportID || !consult(() => canAccessReport(report, betas, isArchived))) {
        return <NotFoundPage />;
    }
    // The parent entry counts too: a report that is no money request itself gets the money view
    // when it hangs under an expense entry.
    const isAboutMoney = isMoneyRequestReport(report) || isInvoiceReport(report) || isExpenseEntry(parentAction);
    // Built once for both layouts: the money view takes it as a prop, the chat puts it below its
    // list. Closing the error clears just the leave field and keeps other errors of the report.
    const footer = (
        <>
            <ErrorMessageRow
                errors={report.errorFields?.leave}
                errorRowStyles={[styles.ph5, styles.pb2]}
                onClose={() => dismissError(`${REPORT}${reportID}`, {fields: ['leave']})}
            />
            <ReportFooter report={report} />
        </>
    );
    return (
        <ActionListContext value={{flatListRef}}>
            <ReactionListWrapper>
                <DragAndDropProvider>
                    {isAboutMoney ? (
                        <MoneyRequestReportView
                            {...{report, reportActionID, backTo, onBackButtonPress}}
                            reportMetadata={metadata}
                            footer={footer}
                        />
                    ) : (
                        <>
                            <HeaderView report={report} onBackButtonPress={onBackButtonPress} />
                            <LoadingBar />
                            <ReportActionsView report={report} reportMetadata={metadata} reportActionID={reportActionID} />
                            {footer}
                        </>
                    )}
                </DragAndDropProvider>
            </ReactionListWrapper>
        </ActionListContext>
    );
}
