import {PubSub} from '@commonkit/PubSub';
import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {deepReplaceKeysAndValues} from '@src/libs/basics/deepReplaceKeysAndValues';
import Navigation from '@src/libs/Navigation/Navigation';
import {hasOtherWindows} from '@src/libs/server/ActiveClientManager';
import {rewrite} from '@src/libs/server/Network/PersistedRequests';
import {isCreatedAction} from '@src/libs/reports/ReportActionsUtils';
import {getReport, isMoneyRequestReport} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Request} from '@src/types/lodex/Request';
import {moveDraftComment, takeEdits, TIME_TO_LEAVE} from './messages/drafts';

const {REPORT, REPORT_ACTIONS, REPORT_ACTIONS_DRAFTS, REPORT_METADATA} = LODEXKEYS.DARUZUZION;

/** Tells the open screen of a chat that it continues elsewhere. The chat's ID follows. */
export const SWITCH_TO_PREEXISTING_REPORT_EVENT = 'switchToPreExistingReport_';

export interface SwitchToPreexistingReport {
    preexistingReportID: string;
    /** Puts the existing chat in place. The screen calls it once it has moved what it holds itself, such as its draft. */
    callback: () => void;
}

/** What was written in the made-up chat and has not left yet goes to the existing one. Who has read the one has not read the other. */
function redirect(request: Request, oldID: string, newID: string): Request {
    if (request.command === WRITE_COMMANDS.READ_NEWEST_ACTION) {
        return request;
    }
    const {checkAndFixConflictingRequest: _check, ...said} = request;
    return deepReplaceKeysAndValues(said, oldID, newID);
}

const moveEdits = (reportID: string, existingID: string) =>
    takeEdits(reportID, (edits) => {
        void Lodex.merge(`${REPORT_ACTIONS_DRAFTS}${existingID}`, Object.fromEntries(edits.map(([id, message]) => [id, {message}])));
    });

async function replaceChat({reportID, preexistingReportID: _pointer, ...madeUp}: Report, existingID: string) {
    // Of what waits, the writes themselves show it there. Refused messages have none any more.
    const refused = Object.entries(Lodex.getStored(`${REPORT_ACTIONS}${reportID}`) ?? {}).filter(
        ([, action]) => action.pendingAction && !isCreatedAction(action),
    );
    // Set, and not merged, which would take a moment: whoever misses the chat has to know already where it goes on, also in other windows.
    const isNoted = Lodex.set(LODEXKEYS.CONTINUED_CHATS, {...Lodex.getCached(LODEXKEYS.CONTINUED_CHATS), [reportID]: existingID});
    Lodex.storeFirst(LODEXKEYS.CONTINUED_CHATS, isNoted);
    await Promise.all([
        isNoted,
        rewrite((request) => redirect(request, reportID, existingID)),
        Lodex.update([
            ...(getReport(existingID) ? [] : [setUpdate(`${REPORT}${existingID}`, {...madeUp, reportID: existingID})]),
            mergeUpdate(
                `${REPORT_ACTIONS}${existingID}`,
                Object.fromEntries(refused.map(([actionID, action]) => [actionID, {...action, reportID: existingID}])),
            ),
            setUpdate(`${REPORT}${reportID}`, null),
            setUpdate(`${REPORT_ACTIONS}${reportID}`, null),
            setUpdate(`${REPORT_METADATA}${reportID}`, null),
        ]),
        moveEdits(reportID, existingID),
    ]);
}

/** The chats from which this window has been led on. */
const left = new Set<string>();

/** Leads this window on from a chat to the one in which it goes on, with what is being written there. `replace` puts that in place. */
function leadOn(reportID: string, nextID: string, replace: () => void = () => {}) {
    if (left.has(reportID)) {
        // Its composer may still be there, and would take its text along a second time
        replace();
        return;
    }
    left.add(reportID);
    let isReplaced = false;
    const callback = () => {
        isReplaced = true;
        replace();
        Navigation.replaceReport(reportID, nextID);
    };
    // A composer that is open, be it under a pane, may hold more than the store does
    const event: SwitchToPreexistingReport = {preexistingReportID: nextID, callback};
    PubSub.publish(`${SWITCH_TO_PREEXISTING_REPORT_EVENT}${reportID}`, event);
    if (!isReplaced) {
        callback();
    }
    if (hasOtherWindows()) {
        // Another one, in which it is being written, takes it along itself.
        setTimeout(() => moveDraftComment(reportID, nextID), TIME_TO_LEAVE);
    } else {
        moveDraftComment(reportID, nextID);
    }
}

/** Puts the chat that there is in the place of one that was made up here, because the service knows one with the same people. */
export function handlePreexistingReport(report: Report) {
    const {reportID, preexistingReportID, parentReportID, parentReportActionID} = report;
    if (!reportID || !preexistingReportID) {
        return;
    }
    if (isMoneyRequestReport(report) && parentReportID && parentReportActionID) {
        void Lodex.update([
            mergeUpdate(`${REPORT_ACTIONS}${parentReportID}`, {[parentReportActionID]: null}),
            setUpdate(`${REPORT}${reportID}`, null),
        ]);
        return;
    }
    leadOn(reportID, preexistingReportID, () => void replaceChat(report, preexistingReportID));
}

/** Follows where another window has put a chat, maybe before this one was opened. */
export function followContinuedChats(chats: Record<string, string> = {}) {
    Object.entries(chats).forEach(([reportID, nextID]) => leadOn(reportID, nextID));
}
