import CONST from '@src/constants/CONST';
import {isActionableTrackExpense, isCreatedAction, isReportPreviewAction} from '@src/libs/reports/ReportActionsUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

export interface UnreadMarkerContext {
    /** Everything later counts as unread. */
    unreadMarkerTime: string;
    currentUserAccountID: number | undefined;
    /** The first message that came while the client was cut off. */
    earliestReceivedOfflineMessageID?: string;
    /** When the connection was last lost. */
    lostConnectionAt?: string;
    /** What the list held when it was last drawn; nothing while it still fills for the first time. */
    previousActions: Readonly<Record<string, ReportAction | undefined>> | undefined;
    /** When the chat was opened, and what was there by then. Only the rest can have come in under the eyes of the user, whenever it is loaded. */
    opened?: {time: string; actions: Readonly<Record<string, ReportAction | undefined>> | undefined};
    previousMarkerActionID: string | undefined;
    /** Pixels between the newest message and what is in view. */
    scrollOffset: number;
}

/** Whose words an entry holds: the card of a report speaks for whoever acted last there. */
const getAuthor = (action: ReportAction) => (isReportPreviewAction(action) ? action.childLastActorAccountID : action.actorAccountID);

const isUnreadAt = (action: ReportAction | undefined, time: string) => !!action && action.created > time;

/** Whether the line before what is new stands above this entry of a list. `nextAction` is the one just older. */
function shouldShowUnreadMarkerOnAction(
    action: ReportAction,
    nextAction: ReportAction | undefined,
    actions: readonly ReportAction[],
    {
        unreadMarkerTime,
        currentUserAccountID,
        earliestReceivedOfflineMessageID,
        previousActions,
        opened,
        previousMarkerActionID,
        scrollOffset,
    }: UnreadMarkerContext,
): boolean {
    const isNextUnread = isUnreadAt(nextAction, unreadMarkerTime);
    if (action.reportActionID === earliestReceivedOfflineMessageID) {
        return !isNextUnread;
    }
    if (isCreatedAction(action) || !isUnreadAt(action, unreadMarkerTime) || isNextUnread) {
        return false;
    }
    const previous = previousActions?.[action.reportActionID];
    const cameSinceOpening = !!opened && action.created > opened.time && !opened.actions?.[action.reportActionID];
    const isNew = previousActions ? !previous && (!opened || cameSinceOpening) : cameSinceOpening;
    if (getAuthor(action) !== currentUserAccountID) {
        return !isNew || scrollOffset >= CONST.REPORT.ACTIONS.ACTION_VISIBLE_THRESHOLD;
    }
    // The service may give it a later time before it counts as sent
    const before = previous ?? opened?.actions?.[action.reportActionID];
    // One that was written just before the chat opened may be stored just after
    const isBeingSent = [action, before].some((state) => state?.pendingAction === 'add' || !!state?.isOptimisticAction);
    // A preview comes down to the newest entries with each expense that the user adds
    const hasMoved = !!before && before.created < action.created;
    // What the user wrote on another device comes in late
    const hasJustCome = !before && !!(previousActions ?? opened?.actions);
    // The line goes up while older ones load. Where its message is deleted, the user's own words after that are no news
    return previousMarkerActionID
        ? actions.some(({reportActionID}) => reportActionID === previousMarkerActionID)
        : !isNew && !hasJustCome && !isBeingSent && !hasMoved;
}

/** Where the marker stands in a list with the newest entry first, or -1. Only what is unread is looked at. */
export function findUnreadMarkerIndex(actions: readonly ReportAction[], context: UnreadMarkerContext): number {
    const {unreadMarkerTime, earliestReceivedOfflineMessageID: offlineID, currentUserAccountID, lostConnectionAt = ''} = context;
    // What the user wrote without a connection can count as sent before it gets its later time
    const isOnItsWay = (action: ReportAction | undefined, isBeforeOfflineMessage: boolean) =>
        action?.pendingAction === 'add' ||
        (!!action && isBeforeOfflineMessage && action.created > lostConnectionAt && getAuthor(action) === currentUserAccountID);
    let isOfflineMessageAhead = !!offlineID;
    for (const [index, action] of actions.entries()) {
        // The user's own words that still wait are no news, and will stand behind what others wrote meanwhile
        let next = index + 1;
        while (isOnItsWay(actions[next], action.reportActionID === offlineID)) {
            next += 1;
        }
        if (shouldShowUnreadMarkerOnAction(action, actions[next], actions, context)) {
            // The question what to do with a tracked expense comes with that, and is no news by itself
            return actions.slice(0, index + 1).every(isActionableTrackExpense) ? -1 : index;
        }
        isOfflineMessageAhead &&= action.reportActionID !== offlineID;
        if (!isUnreadAt(action, unreadMarkerTime) && !isOfflineMessageAhead) {
            return -1;
        }
    }
    return -1;
}
