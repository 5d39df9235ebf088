import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Books} from '../../books';
import {mayRead} from '../../store/reading';
import {fieldsAt, textOf} from '../../store/records';
import {keepAnAdmin} from './keepAnAdmin';

const {NVP_QUICK_ACTION_GLOBAL_CREATE} = LODEXKEYS;
const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

/** Somebody who is out of a chat can't do the same again there. */
function forgetQuickAction({service: {world}, change}: Books, accountID: number, chatID: string) {
    if (fieldsAt(world.view(accountID, NVP_QUICK_ACTION_GLOBAL_CREATE)).chatReportID === chatID) {
        change.setOwn(accountID, NVP_QUICK_ACTION_GLOBAL_CREATE, null);
    }
}

/** Takes people out of a chat, and out of what hangs from it if it is closed to them now. A task or expense of their own stays with them. */
export function takeOutOfChat(books: Books, reportID: string, people: readonly number[]) {
    const {world} = books.service;
    const present = people.filter((accountID) => world.canSee(accountID, `report_${reportID}`));
    if (present.length > 0) {
        books.change.merge(`${REPORT}${reportID}`, {participants: Object.fromEntries(present.map((accountID) => [accountID, null]))});
        present.forEach((accountID) => forgetQuickAction(books, accountID, reportID));
        keepAnAdmin(books, reportID);
    }
    const outsiders = people.filter((accountID) => !mayRead(world, accountID, reportID));
    for (const below of outsiders.length > 0 ? world.reportsBelow(reportID) : []) {
        const entry = fieldsAt(world.shared(`${REPORT_ACTIONS}${reportID}`), textOf(below.parentReportActionID));
        const owners = [below.ownerAccountID, below.managerID, fieldsAt(entry.originalMessage).participantAccountIDs].flat();
        takeOutOfChat(
            books,
            textOf(below.reportID),
            outsiders.filter((accountID) => !owners.includes(accountID)),
        );
    }
}
