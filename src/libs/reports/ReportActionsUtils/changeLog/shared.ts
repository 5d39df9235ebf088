import type {OriginalMessagePolicyChangeLog} from '@src/types/lodex/reports/OriginalMessage';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getReportActionText} from '../messages';

export const isText = (value: unknown): value is string => typeof value === 'string';

const isLogEntry = (action: ReportAction): action is ReportAction & {originalMessage?: OriginalMessagePolicyChangeLog} =>
    action.actionName.startsWith('POLICYCHANGELOG_');

export function getChange(action: ReportAction): OriginalMessagePolicyChangeLog {
    return (isLogEntry(action) && action.originalMessage) || {};
}

/** A sentence made of what an entry carries; the text that the service sent, when something is missing for it. */
export const worded =
    <Extra extends unknown[]>(
        word: (change: OriginalMessagePolicyChangeLog, actionName: string, ...extra: Extra) => string | false | undefined,
    ) =>
    (action: ReportAction, ...extra: Extra): string =>
        word(getChange(action), action.actionName, ...extra) || getReportActionText(action);
