import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

/** Whether an entry still waits for the service, also when it has been changed since. A refused one does not. */
export const isOnItsWay = ({pendingAction, isOptimisticAction, errors}: ReportAction) =>
    (pendingAction === 'add' || (!!pendingAction && !!isOptimisticAction)) && !errors;

/**
 * Keeps the user's newest messages in the order in which they were written, the newest first. The service gives each the time at
 * which it arrives, and with that alone it would change places with those that are still on their way.
 */
export function keepUnsentNewest(actions: ReportAction[], accountID: number | undefined): ReportAction[] {
    const isOwn = (action: ReportAction) => action.actorAccountID === accountID;
    const newestSent = actions.findIndex((action) => isOwn(action) && !isOnItsWay(action));
    const overtaken = newestSent === -1 ? [] : actions.slice(newestSent).filter((action) => isOwn(action) && isOnItsWay(action));
    if (overtaken.length === 0) {
        return actions;
    }
    const others = actions.slice(newestSent).filter((action) => !overtaken.includes(action));
    return [...actions.slice(0, newestSent), ...overtaken, ...others];
}
