import {mapValues, omit, omitBy} from 'es-toolkit';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import Lodex from '@lodex';
import {isRecord} from '@lodex/values';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getClientParts} from '@src/libs/server/clientParts';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {hasError, isNeverMade} from './marks';
import {spreadByKey} from './spreadByKey';

const {MERGE} = LODEX_METHOD;
const {REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;

const isRefused = (record: unknown) => isNeverMade(record) && hasError(record);

const findRefused = (reportID: string) => Lodex.getCachedMembersWith(TRANSACTION, 'reportID', reportID).filter(isRefused);

/** Leaves a report that ends with its last expense as if it had been refused with the others, which can be seen and put away there. */
function keepReport(updates: readonly LodexUpdate[], reportID: string): readonly LodexUpdate[] {
    const [key, entriesKey] = [`${REPORT}${reportID}`, `${REPORT_ACTIONS}${reportID}`] as const;
    const report = Lodex.getStored(key);
    const refused = findRefused(reportID);
    const {parentReportID, parentReportActionID = ''} = report ?? {};
    const endsCard = (update: LodexUpdate) =>
        update.key === `${REPORT_ACTIONS}${parentReportID}` && isRecord(update.value) && update.value[parentReportActionID] === null;
    if (!report || refused.length === 0 || !updates.some(endsCard)) {
        return updates;
    }
    const card = {pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD, errors: refused[0]?.errors};
    const totals = getClientParts().reckonTotals(
        report,
        undefined,
        refused.map((expense) => ({after: omit(expense, ['errors'])})),
    );
    const others = omitBy(
        Lodex.getStored(entriesKey) ?? {},
        (entry) => isRefused(entry) || entry.actionName === CONST.REPORT.ACTIONS.TYPE.CREATED,
    );
    return [
        ...updates
            .filter((update) => update.value !== null || (update.key !== key && update.key !== entriesKey))
            .map((update) => (endsCard(update) ? {...update, value: {...(update.value as object), [parentReportActionID]: card}} : update)),
        {lodexMethod: MERGE, key, value: totals},
        {lodexMethod: MERGE, key: entriesKey, value: mapValues(others, () => null)},
    ];
}

/** Whoever opens such a report before they have heard of its end is told that there is none, which would hide it. */
const isNotFound = ({key, value}: LodexUpdate) =>
    key.startsWith(REPORT) &&
    isRecord(value) &&
    isRecord(value.errorFields) &&
    !!value.errorFields.notFound &&
    findRefused(key.slice(REPORT.length)).length > 0;

/**
 * An expense that was on its way to such a report begins it again, with another card in the same chat. The old card would take the report
 * along when it is put away.
 */
function findOldCard(reportID: string, report: Record<string, unknown>): LodexUpdate[] {
    const {parentReportID, parentReportActionID} = Lodex.getStored(`${REPORT}${reportID}`) ?? {};
    const isReplaced =
        !!report.parentReportActionID && report.parentReportActionID !== parentReportActionID && report.parentReportID === parentReportID;
    return parentReportActionID && isReplaced && findRefused(reportID).length > 0
        ? [{lodexMethod: MERGE, key: `${REPORT_ACTIONS}${parentReportID}`, value: {[parentReportActionID]: null}}]
        : [];
}

/** The service ends a report with its last expense, and knows nothing of those that it has refused there. For these the report stays. */
export function keepReportsOfRefused(updates: readonly LodexUpdate[]): readonly LodexUpdate[] {
    const found = updates.filter((update) => !isNotFound(update));
    const ended = new Set<string>();
    const oldCards: LodexUpdate[] = [];
    for (const {key, value} of spreadByKey(found).filter((change) => change.key.startsWith(REPORT))) {
        const reportID = key.slice(REPORT.length);
        if (value === null) {
            ended.add(reportID);
        } else if (isRecord(value) && value.reportID) {
            ended.delete(reportID);
            oldCards.push(...findOldCard(reportID, value));
        }
    }
    return [...[...ended].reduce(keepReport, found), ...oldCards];
}
