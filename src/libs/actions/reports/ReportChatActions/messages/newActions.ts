import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

type Subscriber = (accountID: number | undefined, reportAction?: ReportAction) => void;

const subscribersOfReport = new Map<string, Set<Subscriber>>();

/** Calls back when something new is said in a report, by the user or by others. Gives the function that ends this. */
export function subscribeToNewActionEvent(reportID: string, callback: Subscriber): () => void {
    const subscribers = subscribersOfReport.get(reportID) ?? new Set();
    subscribersOfReport.set(reportID, subscribers.add(callback));
    return () => {
        subscribers.delete(callback);
        if (subscribers.size === 0 && subscribersOfReport.get(reportID) === subscribers) {
            subscribersOfReport.delete(reportID);
        }
    };
}

/** Tells the open screens of a report that a new entry has arrived, so that they can scroll to it. */
export function notifyNewAction(reportID: string | undefined, accountID: number | undefined, reportAction?: ReportAction) {
    const subscribers = reportID ? subscribersOfReport.get(reportID) : undefined;
    subscribers?.forEach((notify) => notify(accountID, reportAction));
}
