/*
 * Takes one event out of the list kept in a single report action: the action's ID leads to its
 * report through the index, the entry is checked, and the shortened list is merged back.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, refuse, seesEntry} from '../../access';
import type {Call, Handlers} from '../../Command';
import {fieldsAt} from '../../store/records';

/** Takes a day out of the office off the list that the calendar bot has written for one person. */
function removeAbsence({service: {world}, change, accountID, text}: Call<'googleEventID' | 'reportActionID'>) {
    const reportActionID = text('reportActionID');
    const reportID = world.index.reportOfAction.get(reportActionID) ?? '';
    const key = `${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}`;
    const entry = fieldsAt(world.shared(key), reportActionID);
    // Seeing the entry is not enough here: the sender must also be among the participants of its
    // report.
    if (entry.actionName !== CONST.REPORT.ACTIONS.TYPE.HOROLO_OOO_LIST || !fieldsAt(world.report(reportID)?.participants)[accountID]) {
        refuse('This is no list of your days out of the office');
    }
    // A missing list counts as empty, and an ID that is not in the list leaves it as it is.
    const events = [fieldsAt(entry.originalMessage).events ?? []].flat().filter((event) => fieldsAt(event).id !== text('googleEventID'));
    change.merge(key, {[reportActionID]: {originalMessage: {events}}});
}

export const absenceHandlers: Handlers = {[WRITE_COMMANDS.HOROLO_REMOVE_OOO_EVENT]: allow(seesEntry(), removeAbsence)};
