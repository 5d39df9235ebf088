import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Call} from '../../Command';
import {mayRead} from '../../store/reading';
import {fieldsAt, textOf} from '../../store/records';
import {keepAnAdmin} from './keepAnAdmin';

const {NVP_QUICK_ACTION_GLOBAL_CREATE} = LODEXKEYS;
const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

/** Somebody who is out of a chat can't do the same again there. */
function forgetQuickAction({service: {world}, change}: Call, accountID: number, chatID: string) {
    if (fieldsAt(world.view(accountID, NVP_QUICK_ACTION_GLOBAL_CREATE)).chatReportID === chatID) {
        change.setOwn(accountID, NVP_QUICK_ACTION_GLOBAL_CREATE, null);
    }
}

/** Takes people out of a chat, and out of what hangs from it if it is closed to them now. A task or expense of their own stays with them. */
export function takeOut(call: Call, reportID: string, people: readonly number[]) {
    const {world} = call.service;
    const present = people.filter((accountID) => world.canSee(accountID, `report_${reportID}`));
    if (present.length > 0) {
        call.change.merge(`${REPORT}${reportID}`, {participants: Object.fromEntries(present.map((accountID) => [accountID, null]))});
        present.forEach((accountID) => forgetQuickAction(call, accountID, reportID));
        keepAnAdmin(call, reportID);
    }
    const outsiders = people.filter((accountID) => !mayRead(world, accountID, reportID));
    for (const below of outsiders.length > 0 ? world.reportsBelow(reportID) : []) {
        const entry = fieldsAt(world.shared(`${REPORT_ACTIONS}${reportID}`), textOf(below.parentReportActionID));
        const owners = [below.ownerAccountID, below.managerID, fieldsAt(entry.originalMessage).participantAccountIDs].flat();
        takeOut(
            call,
            textOf(below.reportID),
            outsiders.filter((accountID) => !owners.includes(accountID)),
        );
    }
}
