import {useEffect, useEffectEvent, useRef} from 'react';
import type {RefObject} from 'react';
import {PubSub} from '@commonkit/PubSub';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useLodex} from '@src/hooks/useLodex';
import {readNewestAction, UNREAD_ACTION_EVENT} from '@src/libs/actions/reports/ReportChatActions';
import {clearReportNotifications} from '@src/libs/platform/LocalNotification';
import {useIsWindowActive} from '../useIsWindowActive';

interface ReadingState {
    reportID: string;
    /** The thread of the report's only expense, whose entries are shown too. */
    threadID?: string;
    isUnread: boolean;
    newestActionID: string | undefined;
    isNewestInView: () => boolean;
    /** Set when new messages came in that could not count as read yet. */
    readActionSkippedRef: RefObject<boolean>;
}

/**
 * A chat that is marked as unread in another window or on another device is so here, too, where it would else be read again at once. One in
 * which an own message arrives late is not: what others wrote before it is read as soon as it is seen.
 */
function useUnreadElsewhere(reportID: string | undefined) {
    const [report] = useLodex(reportID ? `${LODEXKEYS.DARUZUZION.REPORT}${reportID}` : undefined);
    const {lastReadTime = '', lastVisibleActionCreated = ''} = report ?? {};
    const before = useRef({reportID, lastReadTime, lastVisibleActionCreated});
    useEffect(() => {
        const {current} = before;
        const isSame = current.reportID === reportID && current.lastVisibleActionCreated === lastVisibleActionCreated;
        before.current = {reportID, lastReadTime, lastVisibleActionCreated};
        if (lastReadTime && isSame && lastReadTime < current.lastReadTime && lastReadTime < lastVisibleActionCreated) {
            PubSub.publish(`${UNREAD_ACTION_EVENT}${reportID}`, lastReadTime);
        }
    }, [reportID, lastReadTime, lastVisibleActionCreated]);
}

/** Counts a chat as read while the user looks at its end. One that was marked as unread stays so until the next visit or message. */
export function useMarkAsRead({reportID, threadID, isUnread, newestActionID, isNewestInView, readActionSkippedRef}: ReadingState) {
    const isFocused = useIsScreenFocused();
    const isLookedAt = useIsWindowActive() && isFocused;
    const isKeptUnread = useRef(false);

    useEffect(() => {
        const keepUnread = () => {
            isKeptUnread.current = true;
            readActionSkippedRef.current = false;
        };
        const subscriptions = [reportID, threadID].filter(Boolean).map((id) => PubSub.subscribe(`${UNREAD_ACTION_EVENT}${id}`, keepUnread));
        return () => subscriptions.forEach((subscription) => PubSub.unsubscribe(subscription));
    }, [reportID, threadID, readActionSkippedRef]);
    useUnreadElsewhere(reportID);
    useUnreadElsewhere(threadID);
    useEffect(() => {
        isKeptUnread.current = false;
    }, [isFocused, newestActionID]);

    const markAsRead = useEffectEvent(() => {
        clearReportNotifications(reportID);
        if (!isUnread || isKeptUnread.current) {
            return;
        }
        readActionSkippedRef.current = !isNewestInView();
        if (!readActionSkippedRef.current) {
            readNewestAction(reportID);
        }
    });
    useEffect(() => {
        if (isLookedAt) {
            markAsRead();
        }
    }, [isLookedAt, isUnread, newestActionID]);
}
