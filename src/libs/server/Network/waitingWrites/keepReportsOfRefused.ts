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

/** Leaves a report that ends with its last expense as if it had been refused with the others, which can be seen and put away there. */
function keepReport(updates: readonly LodexUpdate[], reportID: string): readonly LodexUpdate[] {
    const [key, entriesKey] = [`${REPORT}${reportID}`, `${REPORT_ACTIONS}${reportID}`] as const;
    const report = Lodex.getStored(key);
    const refused = Lodex.getCachedMembersWith(TRANSACTION, 'reportID', reportID).filter(isRefused);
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

/** The service ends a report with its last expense, and knows nothing of those that it has refused there. For these the report stays. */
export function keepReportsOfRefused(updates: readonly LodexUpdate[]): readonly LodexUpdate[] {
    const ended = spreadByKey(updates).flatMap(({key, value}) =>
        key.startsWith(REPORT) && value === null ? key.slice(REPORT.length) : [],
    );
    return [...new Set(ended)].reduce(keepReport, updates);
}
