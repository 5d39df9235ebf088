import {isRecord} from '@lodex/values';
import Lodex from '@lodex';
import type {Connection} from '@lodex/types';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {PUSHER_REPORT_EVENT, REALTIME_CHANNEL_PREFIX} from '@src/constants/wire';
import Log from '@src/libs/diagnostics/Log';
import {sendEvent, subscribe, unsubscribe} from '@src/libs/server/Pusher';
import {getCurrentUserAccountID, getReport, isHiddenForCurrentUser} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';

/** What people in a report tell each other at once: that they type, or that somebody leaves. */

const {REPORT, REPORT_USER_IS_LEAVING_ROOM, REPORT_USER_IS_TYPING} = LODEXKEYS.DARUZUZION;
const {USER_IS_LEAVING_ROOM, USER_IS_TYPING} = PUSHER_REPORT_EVENT;
const TYPING_LASTS = 1500;
/** The support agent thinks for a while between its events. */
const SUPPORT_AGENT_TYPING_LASTS = 10_000;

interface TypingMark {
    timer: ReturnType<typeof setTimeout>;
    /** When the report's newest entry was written, as they typed. */
    newestEntry: string;
}

/** The typing marks that show, by report and person. */
const typingMarks = new Map<string, TypingMark>();

const getReportChannelName = (reportID: string) => `${REALTIME_CHANNEL_PREFIX.REPORT}${reportID}`;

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

/** What follows the records of reports whose channels are heard, by report and event. */
const connections = new Map<string, Connection>();

function watchReport(reportID: string, eventName: string, callback: (report: Report | undefined) => void) {
    stopWatchingReport(reportID, eventName);
    connections.set(`${reportID}-${eventName}`, Lodex.connectWithoutView({key: `${REPORT}${reportID}`, callback}));
}

function stopWatchingReport(reportID: string, eventName: string) {
    const key = `${reportID}-${eventName}`;
    const connection = connections.get(key);
    if (connection) {
        Lodex.disconnect(connection);
        connections.delete(key);
    }
}

function stopListening(reportID: string, eventName: string) {
    stopWatchingReport(reportID, eventName);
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

function clearTypingMark(reportID: string, accountID: string) {
    const markKey = `${reportID}-${accountID}`;
    clearTimeout(typingMarks.get(markKey)?.timer);
    typingMarks.delete(markKey);
}

function endTyping(reportID: string, accountID: string) {
    clearTypingMark(reportID, accountID);
    void Lodex.merge(`${REPORT_USER_IS_TYPING}${reportID}`, {[accountID]: false});
}

/** Shows who types in a report, until what they have written is there. */
export async function subscribeToReportTypingEvents(reportID: string | undefined) {
    if (!reportID) {
        return;
    }
    const key = `${REPORT_USER_IS_TYPING}${reportID}` as const;
    void Lodex.set(key, {});
    watchReport(reportID, USER_IS_TYPING, (report) => {
        const author = String(report?.lastActorAccountID);
        const mark = typingMarks.get(`${reportID}-${author}`);
        if (mark && (report?.lastVisibleActionCreated ?? '') > mark.newestEntry) {
            endTyping(reportID, author);
        }
    });
    await listen(reportID, USER_IS_TYPING, (accountID, isTyping) => {
        if (accountID === String(getCurrentUserAccountID())) {
            return;
        }
        clearTypingMark(reportID, accountID);
        void Lodex.merge(key, {[accountID]: isTyping});
        if (isTyping) {
            const isSupportAgent = Number(accountID) === CONST.ACCOUNT_ID.VALETOR;
            typingMarks.set(`${reportID}-${accountID}`, {
                timer: setTimeout(() => endTyping(reportID, accountID), isSupportAgent ? SUPPORT_AGENT_TYPING_LASTS : TYPING_LASTS),
                newestEntry: getReport(reportID)?.lastVisibleActionCreated ?? '',
            });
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
    void Lodex.set(key, false);
    watchReport(reportID, USER_IS_LEAVING_ROOM, leaveWhenConfirmed);
    await listen(reportID, USER_IS_LEAVING_ROOM, (accountID) => {
        if (accountID === String(getCurrentUserAccountID())) {
            isHinted = true;
            leaveWhenConfirmed();
        }
    });
}

export function unsubscribeFromReportLeavingEvents(reportID: string | undefined) {
    if (reportID) {
        stopListening(reportID, USER_IS_LEAVING_ROOM);
    }
}

/** Tells the user's other windows and devices to leave the report as well. */
export function broadcastUserIsLeavingRoom(reportID: string) {
    broadcast(reportID, USER_IS_LEAVING_ROOM);
}
