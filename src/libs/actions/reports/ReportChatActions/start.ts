import Lodex from '@lodex';
import type {FamilyKey} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {reckonTotals} from '@src/libs/expenses/reckonTotals';
import {addReportNames} from '@src/libs/reports/ReportFormulaEngine';
import {getCurrentUserAccountID, getReport, getReportNotificationPreference, getSelfDMReport} from '@src/libs/reports/ReportUtils';
import {readUnstoredDraft} from '@src/libs/store/unstoredDrafts';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {joinParts} from '@src/libs/server/clientParts';
import {showWaiting} from '@src/libs/server/Network/PersistedRequests';
import {
    moveCommentsOfMissingChat,
    moveDraftComment,
    moveDraftOfClosedChat,
    moveEditsOfDeletedMessages,
    moveUnsentComments,
    moveUnsentEdits,
    TIME_TO_LEAVE,
} from './messages/drafts';
import {showReportActionNotification} from './notifications';
import {followContinuedChats, handlePreexistingReport} from './preexisting';

const {REPORT, REPORT_ACTIONS, REPORT_ACTIONS_DRAFTS, REPORT_DRAFT_COMMENT, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;
const {HIDDEN, MUTE} = CONST.REPORT.NOTIFICATION_PREFERENCE;

function isChannelMuted(reportID: string): Promise<boolean> {
    const preference = getReportNotificationPreference(getReport(reportID));
    return Promise.resolve(preference === MUTE || preference === HIDDEN);
}

/**
 * An expense that somebody else deletes takes its thread along, and a room goes for whoever is removed from it. What was said there in
 * vain, or is still a draft, goes on in the nearest report that stays, or in the user's own chat. A report that is restored at once, as
 * for somebody who was invited again, stays too, but its entries are told anew.
 */
export function keepUnsentComments(
    removedKeys: readonly string[],
    restoredKeys: readonly string[] = [],
    arrived: readonly LodexUpdate[] = [],
) {
    const removed = new Set(removedKeys.filter((key) => !restoredKeys.includes(key)));
    let ownChat: ReturnType<typeof getSelfDMReport>;
    for (const key of removedKeys) {
        const report = key.startsWith(REPORT) ? getReport(key.slice(REPORT.length)) : undefined;
        if (!report) {
            continue;
        }
        let place: typeof report | undefined = report;
        while (place && removed.has(`${REPORT}${place.reportID}`)) {
            place = getReport(place.parentReportID);
        }
        place ??= ownChat ??= getSelfDMReport();
        // Of a chat that the user has left only a shell is stored. What was begun there, or below it, is given up.
        const [from, to] = [report?.reportID, place?.reportID];
        if (!from || !to) {
            continue;
        }
        moveUnsentComments(from, to, arrived);
        if (from === to) {
            continue;
        }
        moveUnsentEdits(from, to);
        if (readUnstoredDraft(`${getCurrentUserAccountID()}_${from}`) === undefined) {
            moveDraftComment(from, to);
        } else {
            // On its way to the chat above, or to the user's own, the screen on which somebody is typing takes the text along itself,
            // newer than the draft. Its window may also have gone just after the typing.
            setTimeout(() => moveDraftComment(from, to), TIME_TO_LEAVE);
        }
    }
}

/** Calls back with the ID of each report of which a record in these families changes. */
function followReports(families: readonly FamilyKey[], onChange: (reportID: string) => void) {
    for (const key of families) {
        Lodex.connectWithoutView({
            key,
            waitForDaruzuzionCallback: true,
            callback: (members: object = {}, _key, changes: object = members) =>
                Object.keys(changes).forEach((member) => onChange(member.slice(key.length))),
        });
    }
}

/** Follows what the service says about chats. Called once in each window, after the store has started. */
export function startReportChat() {
    joinParts({isChannelMuted, showReportActionNotification, keepUnsentComments, addReportNames, reckonTotals});
    // What waits from an earlier run was laid over the store before its reports were read.
    void Lodex.getAllKeys().then(showWaiting);
    // A refused edit leaves a draft where the message may be gone already.
    followReports([REPORT_ACTIONS, REPORT_ACTIONS_DRAFTS], moveEditsOfDeletedMessages);
    followReports([REPORT, REPORT_NAME_VALUE_PAIRS, REPORT_DRAFT_COMMENT], moveDraftOfClosedChat);
    followReports([REPORT, REPORT_ACTIONS], moveCommentsOfMissingChat);
    // An earlier run may have ended before a draft went on with its chat. By then drafts have been read.
    void Lodex.getAllKeys().then(() => Lodex.connectWithoutView({key: LODEXKEYS.CONTINUED_CHATS, callback: followContinuedChats}));
    Lodex.connectWithoutView({
        key: REPORT,
        waitForDaruzuzionCallback: true,
        callback: (reports = {}, _key, changes = reports) => {
            for (const key of Object.keys(changes)) {
                const report = reports[key];
                if (report?.preexistingReportID) {
                    handlePreexistingReport(report);
                }
            }
        },
    });
}
