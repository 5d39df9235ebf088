import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import Lodex from '@lodex';
import {EDIT_MARK} from '@lodex/merge';
import {isRecord} from '@lodex/values';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ExpenseChange} from '@src/libs/expenses/getChangedTotals';
import {getClientParts} from '@src/libs/server/clientParts';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';

const {REPORT, TRANSACTION} = LODEXKEYS.DARUZUZION;

const isExpense = (key: string) => key.startsWith(TRANSACTION);

export const haveTotals = (keys: Iterable<string>) => [...keys].some((key) => isExpense(key) || key.startsWith(REPORT));

/** Only a new report comes with totals, of the expense that it began with. */
const isNewReport = ({key, value}: LodexUpdate) => key.startsWith(REPORT) && isRecord(value) && 'total' in value;

/**
 * The totals of reports while these changes are laid over the store. Since they were made the service may have carried one out, refused
 * another, or heard something else of the same expenses: so what counts is how these stand now.
 */
export function findTotals(shown: readonly LodexUpdate[]): LodexUpdate[] {
    const expenses = new Map<string | undefined, ExpenseChange[]>();
    for (const key of new Set(shown.map((update) => update.key).filter(isExpense)) as Set<`${typeof TRANSACTION}${string}`>) {
        const change = {before: Lodex.getStored(key), after: Lodex.getCached(key)};
        for (const reportID of new Set([change.before?.reportID, change.after?.reportID])) {
            expenses.set(reportID, [...(expenses.get(reportID) ?? []), change]);
        }
    }
    const newReports = shown.filter(isNewReport).map(({key}) => key.slice(REPORT.length));
    return [...new Set([...newReports, ...expenses.keys()])].flatMap((reportID) => {
        const key = `${REPORT}${reportID}` as const;
        const report = Lodex.getCached(key);
        // While the account is loaded anew there may be no more of a report than what changes say of it.
        const totals = report?.reportID && getClientParts().reckonTotals(report, Lodex.getStored(key), expenses.get(reportID) ?? []);
        return totals ? [{lodexMethod: LODEX_METHOD.MERGE, key, value: {...totals, [EDIT_MARK]: true}}] : [];
    });
}
