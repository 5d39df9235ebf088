import {isRecord} from '@lodex/values';
import Lodex from '@lodex';
import type {Connection} from '@lodex/types';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {PUSHER_REPORT_EVENT, REALTIME_CHANNEL_PREFIX} from '@src/constants/wire';
import Log from '@src/libs/Log';
import {sendEvent, subscribe, unsubscribe} from '@src/libs/Pusher';
import {getCurrentUserAccountID, getReport, isHiddenForCurrentUser} from '@src/libs/ReportUtils';

/** What people in a report tell each other at once: that they type, or that somebody leaves. */

const {REPORT, REPORT_USER_IS_LEAVING_ROOM, REPORT_USER_IS_TYPING} = LODEXKEYS.DARUZUZION;
const {USER_IS_LEAVING_ROOM, USER_IS_TYPING} = PUSHER_REPORT_EVENT;
const TYPING_LASTS = 1500;
/** The support agent thinks for a while between its events. */
const SUPPORT_AGENT_TYPING_LASTS = 10_000;

/** Ends the typing mark of one person in one report. */
const typingTimers = new Map<string, ReturnType<typeof setTimeout>>();

export const getReportChannelName = (reportID: string) => `${REALTIME_CHANNEL_PREFIX.REPORT}${reportID}`;

/** Who a status is about, and whether it holds. */
function readStatus(data: unknown): [accountID: string, isOn: boolean] | undefined {
    const [entry] = isRecord(data) ? Object.entries(data) : [];
    return entry && [entry[0], entry[1] === true];
}

/** Which events of each report's channel this window hears; the channel is left with the last one. */
const heardEvents = new Map<string, Set<string>>();

async function listen(reportID: string, eventName: string, onStatus: (accountID: string, isOn: boolean) => void) {
    const pusherChannelName = getReportChannelName(reportID);
    heardEvents.set(reportID, (heardEvents.get(reportID) ?? new Set()).add(eventName));
    try {
        await subscribe(pusherChannelName, eventName, (data) => {
            const status = readStatus(data);
            if (status) {
                onStatus(...status);
            }
        });
    } catch (error) {
        const errorType = isRecord(error) ? error.type : undefined;
        Log.hmmm('[Report] Failed to initially subscribe to Pusher channel', {errorType, pusherChannelName});
    }
}

function stopListening(reportID: string, eventName: string) {
    const events = heardEvents.get(reportID);
    events?.delete(eventName);
    if (events?.size) {
        unsubscribe(getReportChannelName(reportID), eventName);
    } else {
        heardEvents.delete(reportID);
        unsubscribe(getReportChannelName(reportID));
    }
}

/** Reaches the others only while this window listens to the report as well. */
function broadcast(reportID: string, eventName: string) {
    const accountID = getCurrentUserAccountID();
    if (accountID) {
        sendEvent(getReportChannelName(reportID), eventName, {[accountID]: true});
    }
}

/** Shows who types in a report. */
export async function subscribeToReportTypingEvents(reportID: string | undefined) {
    if (!reportID) {
        return;
    }
    const key = `${REPORT_USER_IS_TYPING}${reportID}` as const;
    void Lodex.set(key, {});
    await listen(reportID, USER_IS_TYPING, (accountID, isTyping) => {
        if (accountID === String(getCurrentUserAccountID())) {
            return;
        }
        const timerKey = `${reportID}-${accountID}`;
        clearTimeout(typingTimers.get(timerKey));
        typingTimers.delete(timerKey);
        void Lodex.merge(key, {[accountID]: isTyping});
        if (isTyping) {
            const stop = () => {
                typingTimers.delete(timerKey);
                void Lodex.merge(key, {[accountID]: false});
            };
            const isSupportAgent = Number(accountID) === CONST.ACCOUNT_ID.VALETOR;
            typingTimers.set(timerKey, setTimeout(stop, isSupportAgent ? SUPPORT_AGENT_TYPING_LASTS : TYPING_LASTS));
        }
    });
}

export function unsubscribeFromReportTypingEvents(reportID: string | undefined) {
    if (reportID) {
        void Lodex.set(`${REPORT_USER_IS_TYPING}${reportID}`, {});
        stopListening(reportID, USER_IS_TYPING);
    }
}

/** Tells the others in a report that the user types. */
export function broadcastUserIsTyping(reportID: string) {
    broadcast(reportID, USER_IS_TYPING);
}

const leavingConnections = new Map<string, Connection>();

/**
 * Notices when the user, in another window or on another device, leaves a report that is open here. Everybody on the channel can send
 * this event, so it is only a hint: the mark for the screen is set once the stored report says the same.
 */
export async function subscribeToReportLeavingEvents(reportID: string | undefined) {
    if (!reportID) {
        return;
    }
    const key = `${REPORT_USER_IS_LEAVING_ROOM}${reportID}` as const;
    let wasTakingPart = false;
    let isHinted = false;
    const leaveWhenConfirmed = () => {
        const isTakingPart = !isHiddenForCurrentUser(getReport(reportID));
        wasTakingPart ||= isTakingPart;
        if (isHinted && wasTakingPart && !isTakingPart) {
            void Lodex.set(key, true);
        }
    };
    stopWatchingReport(reportID);
    void Lodex.set(key, false);
    const connection = Lodex.connectWithoutView({key: `${REPORT}${reportID}`, callback: leaveWhenConfirmed});
    leavingConnections.set(reportID, connection);
    await listen(reportID, USER_IS_LEAVING_ROOM, (accountID) => {
        if (accountID === String(getCurrentUserAccountID())) {
            isHinted = true;
            leaveWhenConfirmed();
        }
    });
}

function stopWatchingReport(reportID: string) {
    const connection = leavingConnections.get(reportID);
    if (connection) {
        Lodex.disconnect(connection);
        leavingConnections.delete(reportID);
    }
}

export function unsubscribeFromReportLeavingEvents(reportID: string | undefined) {
    if (reportID) {
        stopWatchingReport(reportID);
        stopListening(reportID, USER_IS_LEAVING_ROOM);
    }
}

/** Tells the user's other windows and devices to leave the report as well. */
export function broadcastUserIsLeavingRoom(reportID: string) {
    broadcast(reportID, USER_IS_LEAVING_ROOM);
}
