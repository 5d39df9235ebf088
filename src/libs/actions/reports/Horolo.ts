/*
 * Removes one event from a message that lists days out of the office, showing the shorter list at
 * once and settling it when the reply comes.
 */
import {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {write} from '@src/libs/server/API';
import {getOriginalMessage} from '@src/libs/reports/ReportActionsUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

/** Takes a day out of the office back. All of them return when the calendar refuses. */
export function removeOOOEvent(reportID: string | undefined, action: ReportAction<'HOROLOOOOLIST'>, googleEventID: string) {
    const {reportActionID} = action;
    // Read before the optimistic write, because a refusal puts this list back whole. With events
    // a, b and c, removing b shows a and c until then. A message without events counts as an empty
    // list.
    const events = getOriginalMessage(action)?.events ?? [];
    const key = `${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}` as const;
    void write(
        WRITE_COMMANDS.HOROLO_REMOVE_OOO_EVENT,
        {googleEventID, reportActionID},
        {
            optimisticData: [
                mergeUpdate(key, {
                    [reportActionID]: {pendingAction: 'update', originalMessage: {events: events.filter(({id}) => id !== googleEventID)}},
                }),
            ],
            successData: [mergeUpdate(key, {[reportActionID]: {pendingAction: null}})],
            failureData: [mergeUpdate(key, {[reportActionID]: {pendingAction: null, originalMessage: {events}}})],
        },
    );
}
