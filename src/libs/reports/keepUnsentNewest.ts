import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

/** Whether an entry still waits for the service. A refused one does not. */
export const isOnItsWay = ({pendingAction, errors}: ReportAction) => pendingAction === 'add' && !errors;

/**
 * Keeps the user's newest messages in the order in which they were written, the newest first. The service gives each the time at
 * which it arrives, and with that alone it would change places with those that are still on their way.
 */
export function keepUnsentNewest(actions: ReportAction[], accountID: number | undefined): ReportAction[] {
    const end = actions.findIndex(({actorAccountID}) => actorAccountID !== accountID);
    const own = end === -1 ? actions : actions.slice(0, end);
    const firstSent = own.findIndex((action) => !isOnItsWay(action));
    if (firstSent === -1 || !own.some((action, index) => index > firstSent && isOnItsWay(action))) {
        return actions;
    }
    return [...own.filter(isOnItsWay), ...own.filter((action) => !isOnItsWay(action)), ...actions.slice(own.length)];
}
