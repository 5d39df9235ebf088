/*
 * Derives whether a task is done and hands out a toggle that picks the opposite action from that
 * same state, run through the check for anonymous users.
 */
import CONST from '@src/constants/CONST';
import {completeTask, reopenTask} from '@src/libs/actions/reports/Task';
import {runUnlessAnonymous} from '@src/libs/actions/people/Session';
import {canActionTask, getCurrentUserAccountID, isCompletedTaskReport, isReportArchived} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {useRule} from '@src/hooks/useRule';

/** Whether a task is done, and the way to change that. */
export function useTaskCompletion(task: Report | undefined) {
    const isCompleted = isCompletedTaskReport(task);
    const consult = useRule();
    return {
        isCompleted,
        canAct: consult(() => canActionTask(task, isReportArchived(task?.parentReportID))),
        toggle: () =>
            runUnlessAnonymous(() => {
                // The state is that of the render which made this function, so a toggle kept from
                // an earlier render would repeat the earlier choice. Without a task it does
                // nothing.
                if (task && isCompleted) {
                    reopenTask(task, getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID);
                } else if (task) {
                    completeTask(task);
                }
            }),
    };
}
