/*
 * Shows a chat in an inverted list, where index 0 is the newest entry and sits at the bottom. The
 * scroll offset lives in a ref that the marker, the scroll tracking and the marking as read all
 * consult. The unread marker gives the position of the line, and from this comes newsIndex, the
 * place to which the floating button leads. Loaders at both ends stand in for missing pages, and
 * loading more is left to the two callbacks from the parent.
 */
import {use, useEffect, useEffectEvent, useRef} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {ActionListContext} from '@src/components/reports/chatContexts';
import {useIsScrollHeld} from '@src/hooks/reports/useIsScrollHeld';
import {InvertedFlatList} from '@src/components/lists/InvertedFlatList';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {subscribeToNewActionEvent} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {isActionableTrackExpense, isWhisperAction} from '@src/libs/reports/ReportActionsUtils';
import {getCurrentUserAccountID, isUnread} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ReportMetadata} from '@src/types/lodex/reports/ReportMetadata';
import {useCopySelectionHelper} from '@src/hooks/focus/useCopySelectionHelper';
import {useRule} from '@src/hooks/useRule';
import {FloatingMessageCounter} from './FloatingMessageCounter';
import {isGroupedWithOlder} from './isGroupedWithOlder';
import {ListBoundaryLoader} from './ListBoundaryLoader';
import {ReportActionsListItemRenderer} from './ReportActionsListItemRenderer';
import {useReportScrollManager} from './useReportScrollManager';
import {useReportUnreadMessageScrollTracking} from './useReportUnreadMessageScrollTracking';
import {useUnreadMarker} from './useUnreadMarker';
import {useFadingHighlight} from './useFadingHighlight';
import {useMarkAsRead} from './useMarkAsRead';
import {useSingleTabStop} from './useSingleTabStop';

export interface ReportActionsListProps {
    report: Report;
    transactionThreadReport?: Report;
    /** What is shown, newest first. */
    reportActions: ReportAction[];
    reportMetadata: ReportMetadata;
    linkedReportActionID?: string;
    /**
     * While this is true, index 0 is not the newest entry of the chat. Automatic scrolling is then
     * off, nothing counts as the newest in view, and the floating button stays up.
     */
    hasNewerActions: boolean;
    isReportArchived: boolean;
    /**
     * Reaching an end of the list calls the loaders without an argument; the retry buttons pass
     * true.
     */
    loadOlderChats: (isForced?: boolean) => void;
    loadNewerChats: (isForced?: boolean) => void;
}

const getKey = ({reportActionID}: ReportAction) => reportActionID;
const ESTIMATED_ROW_HEIGHT = 58;

/** The entries of a chat, the newest at the bottom. */
export function ReportActionsList({
    report,
    transactionThreadReport,
    reportActions,
    reportMetadata,
    linkedReportActionID,
    hasNewerActions,
    isReportArchived,
    loadOlderChats,
    loadNewerChats,
}: ReportActionsListProps) {
    const {reportID} = report;
    const styles = useThemeStyles();
    const {flatListRef} = use(ActionListContext);
    const {scrollToBottom, scrollToIndex} = useReportScrollManager();
    const [actionsByID] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}`);
    const isHeld = useIsScrollHeld();
    // A ref and not state, so that scrolling does not redraw the list by itself. Readers get the
    // offset at the moment they ask.
    const scrollOffsetRef = useRef(0);
    // The scroll tracking and useMarkAsRead must be given this same object, since it is how they
    // share whether a reading was skipped.
    const readActionSkippedRef = useRef(false);

    const {isLoadingInitialReportActions, isLoadingOlderReportActions, isLoadingNewerReportActions} = reportMetadata;
    const markerActionID = useUnreadMarker({
        reportID,
        actions: reportActions,
        actionsByID,
        isLoadingInitially: !!isLoadingInitialReportActions,
        getScrollOffset: () => scrollOffsetRef.current,
    });
    // Gives -1 both when there is no marker and when the marked entry is not among those shown.
    const markerIndex = markerActionID ? reportActions.findIndex((action) => action.reportActionID === markerActionID) : -1;

    const consult = useRule();
    // Undefined for an empty list, hence the optional access to it below.
    const [newestAction] = reportActions;
    // What the user alone is asked is no news of the chat, and so does not make it unread
    const isQuestion = isWhisperAction(newestAction) || isActionableTrackExpense(newestAction);
    // A question counts as new if it was created after the last reading. It is joined with
    // isUnread below, because otherwise it would leave the chat looking read.
    const hasNewQuestion = isQuestion && (newestAction?.created ?? '') > (report.lastReadTime ?? '');
    const isUnreadNow = hasNewQuestion || consult(() => isUnread(report, transactionThreadReport, isReportArchived));
    // The line stays above what was new when the chat opened. What came after that was read begins further down.
    const readIndex = isUnreadNow ? reportActions.findIndex(({created}) => created <= (report.lastReadTime ?? '')) : -1;
    // Suppose the marker is at 5 and entries 0 and 1 came after the last reading. Then readIndex
    // is 2 and newsIndex 1, the oldest of the unread ones. If nothing below the line has been
    // read, readIndex is 6 and the marker's 5 stands. Without a marker the result is -1, as no
    // positive readIndex can be at most -1.
    const newsIndex = readIndex > 0 && readIndex <= markerIndex ? readIndex - 1 : markerIndex;
    const {isFloatingMessageCounterVisible, setIsFloatingMessageCounterVisible, trackVerticalScrolling, onViewableItemsChanged} =
        useReportUnreadMessageScrollTracking({
            reportID,
            currentVerticalScrollingOffsetRef: scrollOffsetRef,
            readActionSkippedRef,
            // Keeps the ref in step with the list. In an inverted list an offset near 0 means that
            // the newest end is in view.
            onTrackScrolling: ({offset}) => {
                scrollOffsetRef.current = offset;
            },
            unreadMarkerReportActionIndex: newsIndex,
            isInverted: true,
        });

    useMarkAsRead({
        reportID,
        threadID: transactionThreadReport?.reportID,
        isUnread: isUnreadNow,
        newestActionID: newestAction?.reportActionID,
        // A small offset is not enough while newer pages are missing, because the bottom of the
        // list is then not the bottom of the chat.
        isNewestInView: () => scrollOffsetRef.current < CONST.REPORT.ACTIONS.ACTION_VISIBLE_THRESHOLD && !hasNewerActions,
        readActionSkippedRef,
    });
    const highlightedActionID = useFadingHighlight(linkedReportActionID);
    useSingleTabStop(flatListRef);
    useCopySelectionHelper();

    // With newer pages missing, scrolling down would stop short of the newest message, so the
    // linked position is given up instead by emptying the parameter. The button is hidden at once
    // and does not wait for the scrolling to report back.
    const goToNewest = () => {
        setIsFloatingMessageCounterVisible(false);
        if (hasNewerActions) {
            Navigation.setParams({reportActionID: ''});
        } else {
            scrollToBottom();
        }
    };
    // Only the user's own message moves the list; anyone else's leaves the reader where they are.
    // As an effect event this sees the current hasNewerActions without a new subscription each
    // time it changes.
    const handleNewAction = useEffectEvent((accountID: number | undefined) => {
        if (accountID === getCurrentUserAccountID()) {
            goToNewest();
        }
    });
    // The arrow function passes on what the subscription returns, which React takes as the cleanup
    // when the report changes or the list goes away.
    useEffect(() => subscribeToNewActionEvent(reportID, (accountID) => handleNewAction(accountID)), [reportID]);

    // What is new may be far from the end while pages are missing
    const leadsToNews = newsIndex !== -1 && !hasNewerActions;
    // Its kind tells the footer whether the beginning of the chat has been loaded.
    const oldest = reportActions.at(-1);
    // The entry that carries the marker is not drawn as a continuation, so that it starts afresh
    // below the line. With three entries, a marker at index 1 belongs to the first reply after the
    // oldest entry, and the replies divider then leaves out its own line.
    return (
        <View style={[styles.flex1, styles.overflowHidden]}>
            <InvertedFlatList
                ref={flatListRef}
                testID="report-actions-list"
                tabIndex={-1}
                data={reportActions}
                keyExtractor={getKey}
                estimatedItemSize={ESTIMATED_ROW_HEIGHT}
                initialScrollKey={linkedReportActionID}
                shouldEnableAutoScrollToTopThreshold={!hasNewerActions}
                isHeld={isHeld}
                renderItem={({item, index}) => (
                    <ReportActionsListItemRenderer
                        action={item}
                        report={report}
                        displayAsGroup={
                            item.reportActionID !== markerActionID && consult(() => isGroupedWithOlder(reportActions, index, report))
                        }
                        shouldDisplayNewMarker={item.reportActionID === markerActionID}
                        shouldHighlight={item.reportActionID === highlightedActionID}
                        shouldDisplayReplyDivider={reportActions.length > 1}
                        shouldHideThreadDividerLine={markerIndex === reportActions.length - 2}
                        isReportArchived={isReportArchived}
                    />
                )}
                onScroll={trackVerticalScrolling}
                onViewableItemsChanged={(rows) => {
                    // The list counts from the first row that it draws, which a link may have put further back
                    const [first] = rows;
                    // If a link makes the list draw from entry 20 on, its first row reports index
                    // 0 but holds reportActions[20], which gives a shift of 20 for all rows. When
                    // item and index already agree, or no row is visible, the shift is 0.
                    const shift = first && reportActions[first.index] !== first.item ? reportActions.indexOf(first.item) - first.index : 0;
                    // An item that has since left reportActions makes indexOf return -1 and the
                    // shift negative. The rows are then passed on as they came.
                    onViewableItemsChanged(shift > 0 ? rows.map(({index}) => ({index: index + shift})) : rows);
                }}
                onEndReached={() => loadOlderChats()}
                onStartReached={() => loadNewerChats()}
                ListHeaderComponent={
                    <ListBoundaryLoader
                        type={CONST.LIST_COMPONENTS.HEADER}
                        isLoadingNewerReportActions={hasNewerActions && isLoadingNewerReportActions}
                        hasError={hasNewerActions && reportMetadata.hasLoadingNewerReportActionsError}
                        onRetry={() => loadNewerChats(true)}
                    />
                }
                ListFooterComponent={
                    <ListBoundaryLoader
                        type={CONST.LIST_COMPONENTS.FOOTER}
                        isLoadingOlderReportActions={isLoadingOlderReportActions}
                        isLoadingInitialReportActions={isLoadingInitialReportActions}
                        lastReportActionName={oldest?.actionName}
                        hasError={reportMetadata.hasLoadingOlderReportActionsError}
                        onRetry={() => loadOlderChats(true)}
                    />
                }
                contentContainerStyle={styles.pb3}
                style={styles.flex1}
            />
            <FloatingMessageCounter
                isActive={isFloatingMessageCounterVisible || hasNewerActions}
                hasNewMessages={leadsToNews}
                onPress={() => (leadsToNews ? scrollToIndex(newsIndex) : goToNewest())}
            />
        </View>
    );
}
