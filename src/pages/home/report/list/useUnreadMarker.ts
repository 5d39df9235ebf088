import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import {PubSub} from '@commonkit/PubSub';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useNetworkWithOfflineStatus} from '@src/hooks/basics/useNetworkWithOfflineStatus';
import {READ_NEWEST_ACTION_EVENT, UNREAD_ACTION_EVENT} from '@src/libs/actions/reports/ReportChatActions';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {isDeletedAction, isWhisperAction, wasMessageReceivedWhileOffline} from '@src/libs/reports/ReportActionsUtils';
import {getAllReportActions, getCurrentUserAccountID, getReport, isUnread} from '@src/libs/reports/ReportUtils';
import type {ReportAction, ReportActions} from '@src/types/lodex/reports/ReportAction';
import {useIsWindowActive} from '../useIsWindowActive';
import {findUnreadMarkerIndex} from './unreadMarker';

interface UnreadMarkerInput {
    reportID: string;
    /** The thread of the report's only expense, whose entries are shown too. */
    threadID?: string;
    /** What is shown, newest first. */
    actions: readonly ReportAction[];
    /** All entries by their ID. */
    actionsByID: ReportActions | undefined;
    isLoadingInitially: boolean;
    getScrollOffset: () => number;
}

interface Marker {
    actions: readonly ReportAction[];
    actionsByID: ReportActions | undefined;
    isSettled: boolean;
    time: string;
    /** Absent when the chat was marked as unread, which makes everything after that old news. */
    opened?: {time: string; actions: ReportActions | undefined};
    /** When the user last said what counts as read; what came before is no news from the time without a connection. */
    decidedTime: string;
    actionID: string | undefined;
}

const EMPTY: Marker = {actions: [], actionsByID: undefined, isSettled: false, time: '', decidedTime: '', actionID: undefined};

/** All that came later is new. */
const startAt = (time: string): Marker => ({...EMPTY, time, decidedTime: time});

/**
 * Until when a page was read. Its report and the thread that is part of it are read apart, where somebody writes in one or approves from a
 * list, so the later time counts unless something before it is still unread in its own place. What was deleted, or is asked of the user
 * alone, makes no place unread.
 */
function getPageReadTime(reportID: string, threadID: string | undefined): string {
    const places = [getReport(reportID), getReport(threadID)].flatMap((place) => place ?? []);
    const latest = places.reduce((time, {lastReadTime = ''}) => (lastReadTime > time ? lastReadTime : time), '');
    const unread = places
        .filter((place) => isUnread(place))
        .flatMap(({reportID: placeID, lastReadTime = ''}) =>
            Object.values(getAllReportActions(placeID)).filter(({created}) => created > lastReadTime && created < latest),
        )
        .filter((action) => !isDeletedAction(action) && !isWhisperAction(action));
    const first = unread.reduce((time, {created}) => (created < time ? created : time), latest);
    return first < latest ? DateUtils.subtractMillisecondsFromDateTime(first, 1) : latest;
}

/**
 * The entry above which the line before the new ones stands. It stays there while the chat is open, wherever the time up to which
 * the chat counts as read may have moved since.
 */
export function useUnreadMarker({
    reportID,
    threadID,
    actions,
    actionsByID,
    isLoadingInitially,
    getScrollOffset,
}: UnreadMarkerInput): string | undefined {
    const {isOffline, lastOfflineAt: offline, lastOnlineAt: online} = useNetworkWithOfflineStatus();
    const {getLocalDateFromDatetime} = useLocalize();
    const consult = useRule();
    const [marker, setMarker] = useState<Marker>(() => ({
        ...EMPTY,
        opened: {time: DateUtils.getDBTimeWithSkew(), actions: actionsByID},
        time: consult(() => getPageReadTime(reportID, threadID)),
    }));

    const findEarliestOfflineMessage = (decidedTime: string) => {
        if (!offline || !online) {
            return undefined;
        }
        let earliest: ReportAction | undefined;
        for (const action of actions) {
            if (action.created <= decidedTime || getLocalDateFromDatetime(action.created) <= offline) {
                break;
            }
            if (wasMessageReceivedWhileOffline(action, isOffline, offline, online, getLocalDateFromDatetime)) {
                earliest = action;
            }
        }
        return earliest?.reportActionID;
    };

    const place = (previous: Marker): Marker => {
        const {time, decidedTime} = previous;
        const index = findUnreadMarkerIndex(actions, {
            unreadMarkerTime: time,
            currentUserAccountID: getCurrentUserAccountID(),
            earliestReceivedOfflineMessageID: findEarliestOfflineMessage(decidedTime),
            lostConnectionAt: offline && DateUtils.getDBTime(offline.getTime()),
            previousActions: previous.isSettled ? previous.actionsByID : undefined,
            opened: previous.opened,
            previousMarkerActionID: previous.actionID,
            scrollOffset: getScrollOffset(),
        });
        // Messages on their way stand first, with times older than those of what has arrived. Others may have written before them, unheard
        const newest = actions.reduce(
            (latest, {created, pendingAction}) => (created > latest && pendingAction !== 'add' ? created : latest),
            '',
        );
        return {
            actions,
            actionsByID,
            isSettled: !isLoadingInitially && actions.length > 0,
            // What came in under the eyes of the user is read: it must not be marked by the next message
            time: index === -1 && newest > time ? newest : time,
            opened: previous.opened,
            decidedTime,
            actionID: actions[index]?.reportActionID,
        };
    };

    if (marker.actions !== actions || marker.isSettled !== (!isLoadingInitially && actions.length > 0)) {
        setMarker(consult(() => place(marker)));
    }

    // What comes while the window is behind others comes in under nobody's eyes. It is no news any more once it is read elsewhere
    const isLookedAt = useIsWindowActive();
    const [wasLookedAt, setWasLookedAt] = useState(isLookedAt);
    const unseen = isLookedAt && wasLookedAt ? undefined : consult(() => place(startAt(getPageReadTime(reportID, threadID))));
    if (isLookedAt !== wasLookedAt) {
        setWasLookedAt(isLookedAt);
        if (isLookedAt && unseen?.actionID) {
            setMarker(unseen);
        }
    }

    useEffect(() => {
        const moveTo = (time: unknown) => {
            if (typeof time === 'string') {
                setMarker(startAt(time));
            }
        };
        const names = [`${READ_NEWEST_ACTION_EVENT}${reportID}`, `${UNREAD_ACTION_EVENT}${reportID}`];
        const subscriptions = [...names, ...(threadID ? [`${UNREAD_ACTION_EVENT}${threadID}`] : [])].map((name) =>
            PubSub.subscribe(name, moveTo),
        );
        return () => subscriptions.forEach((subscription) => PubSub.unsubscribe(subscription));
    }, [reportID, threadID]);

    // Who comes back from another page begins anew: what was read before the visit there is old by now, and the rest counts as read right after this
    const beginAnew = useEffectEvent(() => {
        const opened = {
            time: DateUtils.getDBTimeWithSkew(),
            actions: {...getAllReportActions(reportID), ...getAllReportActions(threadID)},
        };
        setMarker({...startAt(getPageReadTime(reportID, threadID)), opened});
    });
    const wasCovered = useRef(false);
    useLayoutEffect(() => {
        if (wasCovered.current) {
            beginAnew();
        }
        return () => {
            wasCovered.current = true;
        };
    }, []);

    return unseen?.actionID ?? marker.actionID;
}
