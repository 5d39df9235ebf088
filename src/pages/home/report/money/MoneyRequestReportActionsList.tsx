import {useEffect, useEffectEvent, useRef, useState} from 'react';
import type {ReactNode} from 'react';
import {View} from '@src/components/controls/View';
import {FlatList} from '@src/components/lists/FlatList';
import type {ListHandle} from '@src/components/lists/FlatList';
import {useIsScrollHeld} from '@src/hooks/reports/useIsScrollHeld';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useCopySelectionHelper} from '@src/hooks/focus/useCopySelectionHelper';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLodex} from '@src/hooks/useLodex';
import {isField} from '@src/libs/focus/focusedElement';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {isCreatedAction, isProgressAction} from '@src/libs/reports/ReportActionsUtils';
import {getCurrentUserAccountID, getReportName, isUnread} from '@src/libs/reports/ReportUtils';
import {variables} from '@src/styles';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {useRule} from '@src/hooks/useRule';
import {FloatingMessageCounter} from '../list/FloatingMessageCounter';
import {isGroupedWithOlder} from '../list/isGroupedWithOlder';
import {ListBoundaryLoader} from '../list/ListBoundaryLoader';
import type {ReportActionsListProps} from '../list/ReportActionsList';
import {StoredReportActionItem} from '../list/StoredReportActionItem';
import {useFadingHighlight} from '../list/useFadingHighlight';
import {useMarkAsRead} from '../list/useMarkAsRead';
import {useSingleTabStop} from '../list/useSingleTabStop';
import {useUnreadMarker} from '../list/useUnreadMarker';

type Row = {key: string} & (
    | {kind: 'expense'; expense: Transaction; index: number}
    | {kind: 'divider'}
    | {kind: 'entry'; action: ReportAction; index: number}
);

interface MoneyRequestReportActionsListProps extends ReportActionsListProps {
    /** What the page is about; it scrolls with the rest. */
    head: ReactNode;
    /** Those of the entries that the values and expenses don't stand for. */
    actions: readonly ReportAction[];
    expenses: readonly Transaction[];
    renderExpense: (expense: Transaction, index: number) => ReactNode;
    /** Stands before the conversation. */
    renderDivider: (hasComments: boolean) => ReactNode;
}

const {REPORT_ACTIONS, REPORT_METADATA} = LODEXKEYS.DARUZUZION;
const getKey = ({key}: Row) => key;
const NEAR_END = 80;

interface RowEndProps {
    rowKey: string | undefined;
    /** Hears the row once all of it has come into view, and nothing when it leaves. */
    onSeen: (rowKey: string | undefined) => void;
}

/** Stands below a row. */
function RowEnd({rowKey, onSeen}: RowEndProps) {
    const mark = useRef<HTMLDivElement>(null);
    useEffect(() => {
        const observer = new IntersectionObserver((changes) => onSeen(changes.at(-1)?.isIntersecting ? rowKey : undefined));
        if (mark.current) {
            observer.observe(mark.current);
        }
        return () => {
            observer.disconnect();
            onSeen(undefined);
        };
    }, [rowKey, onSeen]);
    return <div ref={mark} />;
}

/** A page of money from the top down: its values, its expenses, and then what has been said, the newest last. */
export function MoneyRequestReportActionsList({
    head,
    actions,
    expenses,
    renderExpense,
    renderDivider,
    report,
    transactionThreadReport,
    reportActions,
    reportMetadata,
    linkedReportActionID,
    hasNewerActions,
    isReportArchived,
    loadOlderChats,
    loadNewerChats,
}: MoneyRequestReportActionsListProps) {
    const {reportID} = report;
    const styles = useThemeStyles();
    const {isOffline} = useNetwork();
    const list = useRef<ListHandle>(null);
    /** At the last scroll, and so before what has come in since. */
    const distanceFromEnd = useRef(0);
    const threadID = transactionThreadReport?.reportID;
    const [ownActionsByID] = useLodex(`${REPORT_ACTIONS}${reportID}`);
    const [threadActionsByID] = useLodex(threadID ? `${REPORT_ACTIONS}${threadID}` : undefined);
    const [isLoadingThread = false] = useLodex(threadID ? `${REPORT_METADATA}${threadID}` : undefined, {
        selector: (metadata) => !!metadata?.isLoadingInitialReportActions,
    });
    const [seenKey, setSeenKey] = useState<string>();
    const [seenNewKey, setSeenNewKey] = useState<string>();
    const isLoadingInitially = !!reportMetadata.isLoadingInitialReportActions;

    const markerActionID = useUnreadMarker({
        reportID,
        threadID,
        actions,
        actionsByID: {...ownActionsByID, ...threadActionsByID},
        isLoadingInitially,
        getScrollOffset: () => {
            const element = list.current?.getElement();
            return element ? element.scrollHeight - element.clientHeight - element.scrollTop : 0;
        },
    });
    const rows: Row[] = [
        ...expenses.map((expense, index) => ({kind: 'expense', key: `expense ${expense.transactionID}`, expense, index}) as const),
        {kind: 'divider', key: 'divider'},
        ...actions.map((action, index) => ({kind: 'entry', key: action.reportActionID, action, index}) as const).toReversed(),
    ];
    const newestKey = rows.at(-1)?.key;

    // Each expense opens through its entry, so all pages of entries are needed, and not only those scrolled to.
    const loadOlder = useEffectEvent(() => loadOlderChats());
    useEffect(() => {
        if (!isLoadingInitially) {
            loadOlder();
        }
    }, [reportActions.at(-1)?.reportActionID, isLoadingInitially, isOffline]);

    const consult = useRule();
    const isUnreadNow = consult(() => isUnread(report, transactionThreadReport, isReportArchived));
    const isNew = ({reportActionID, created, actorAccountID}: ReportAction) => {
        const place = threadActionsByID?.[reportActionID] ? transactionThreadReport : report;
        const isMarked = reportActionID === markerActionID;
        const isOfOthers = actorAccountID !== getCurrentUserAccountID();
        // The line stands above the first entry since the report was read, which may be one of the thread
        const places = isMarked ? [place, report] : [place];
        return (isOfOthers || isMarked) && places.some((conversation) => created > (conversation?.lastReadTime ?? ''));
    };
    // Until the first entry is here, a comment may be among what is still to be fetched
    const isWhole = reportActions.some(isCreatedAction);
    // The head tells of progress, too. What was read up to right before an entry was marked as unread there, which is then to be seen
    const isToldAbove = (action: ReportAction) =>
        isWhole && isProgressAction(action) && report.lastReadTime !== DateUtils.subtractMillisecondsFromDateTime(action.created, 1);
    // What comes in near the end has no line above it, but may still stand below what is in view
    const newKey = consult(() => actions.find((action) => isNew(action) && !isToldAbove(action))?.reportActionID);
    // Below it may stand what the user has done since, such as an approval
    const isAllSeen = !newKey || seenNewKey === newKey || seenKey === newestKey;
    const newestID = actions[0]?.reportActionID;
    const readActionSkippedRef = useRef(false);
    const isAllThere = isOffline || (!isLoadingInitially && !isLoadingThread);
    useMarkAsRead({
        reportID,
        threadID,
        // What is new stands below the values and expenses, and counts as read once the user has come there
        isUnread: isUnreadNow && isAllThere && isAllSeen,
        newestActionID: newestID,
        isNewestInView: () => true,
        readActionSkippedRef,
    });
    const highlightedActionID = useFadingHighlight(linkedReportActionID);
    useSingleTabStop(list);
    useCopySelectionHelper();

    const followNewest = useEffectEvent(() => {
        const [newest] = actions;
        const isOwnWord =
            newest?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD &&
            newest.actionName === CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT;
        const element = list.current?.getElement();
        if (isOwnWord || (!!element?.scrollTop && distanceFromEnd.current < NEAR_END)) {
            list.current?.scrollToEnd({animated: false});
        }
    });
    // A glide, such as the browser's own, stops short of rows that turn out taller on the way
    const goToEnd = () => list.current?.scrollToEnd({animated: false});
    const isHeld = useIsScrollHeld();
    const [followedID, setFollowedID] = useState(newestID);
    if (!isHeld && followedID !== newestID) {
        setFollowedID(newestID);
    }
    useEffect(() => followNewest(), [followedID]);

    // A refused submission, approval or payment says so at its entry, which may stand far below the button.
    const hasFailed = Object.values(actions[0]?.errors ?? {}).some(Boolean);
    useEffect(() => {
        if (hasFailed) {
            list.current?.scrollToEnd({animated: false});
        }
    }, [hasFailed]);

    const linkedIndex = linkedReportActionID ? rows.findIndex(({key}) => key === linkedReportActionID) : -1;
    useEffect(() => {
        if (linkedIndex !== -1) {
            list.current?.scrollToIndex({index: linkedIndex, animated: false});
        }
    }, [linkedIndex]);

    const renderItem = ({item}: {item: Row}) => {
        if (item.kind !== 'entry') {
            return item.kind === 'expense' ? renderExpense(item.expense, item.index) : renderDivider(actions.length > 0);
        }
        return (
            <>
                <StoredReportActionItem
                    {...{report, isReportArchived}}
                    action={item.action}
                    shouldHighlight={item.key === highlightedActionID}
                    displayAsGroup={item.key !== markerActionID && consult(() => isGroupedWithOlder(actions, item.index, report))}
                    shouldDisplayNewMarker={item.key === markerActionID}
                />
                {item.key === newKey && <RowEnd rowKey={newKey} onSeen={setSeenNewKey} />}
            </>
        );
    };
    return (
        <View style={[styles.flex1, styles.overflowHidden]}>
            <FlatList
                ref={list}
                testID="money-report-list"
                tabIndex={0}
                role="region"
                accessibilityLabel={consult(() => getReportName(report))}
                data={rows}
                keyExtractor={getKey}
                estimatedItemSize={variables.tableRowHeight}
                renderItem={renderItem}
                onKeyDown={(event) => {
                    const {key, target, currentTarget} = event;
                    if (key === 'End' && target instanceof Element && currentTarget.contains(target) && !isField(target)) {
                        event.preventDefault();
                        goToEnd();
                    }
                }}
                onScroll={({offset, contentSize, viewportSize}) => {
                    distanceFromEnd.current = contentSize - viewportSize - offset;
                }}
                onEndReached={() => loadNewerChats()}
                ListHeaderComponent={head}
                ListFooterComponent={
                    <>
                        <RowEnd rowKey={newestKey} onSeen={setSeenKey} />
                        <ListBoundaryLoader
                            type={CONST.LIST_COMPONENTS.HEADER}
                            isLoadingOlderReportActions={reportMetadata.isLoadingOlderReportActions}
                            isLoadingNewerReportActions={hasNewerActions && reportMetadata.isLoadingNewerReportActions}
                            hasError={
                                reportMetadata.hasLoadingOlderReportActionsError ||
                                (hasNewerActions && reportMetadata.hasLoadingNewerReportActionsError)
                            }
                            onRetry={() => (reportMetadata.hasLoadingOlderReportActionsError ? loadOlderChats(true) : loadNewerChats(true))}
                        />
                    </>
                }
                contentContainerStyle={styles.pb3}
                style={styles.flex1}
            />
            <FloatingMessageCounter isActive={isUnreadNow && !isAllSeen} hasNewMessages edge="bottom" onPress={goToEnd} />
        </View>
    );
}
