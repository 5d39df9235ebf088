import CONST from '@src/constants/CONST';
import type {Report} from '@src/types/lodex/reports/Report';

const {EXPENSE, INVOICE} = CONST.REPORT.TYPE;

/** Stands for the report where only its kind is known. */
export const EXPENSE_REPORT = {type: EXPENSE};

/**
 * An amount as people see it, with the sign that it is stored with on a report, and the other way round: expense reports and invoices hold
 * negative what was spent.
 */
export function toStoredAmount(amount: number, report: Pick<Report, 'type'> | false | null | undefined): number {
    const type = report ? report.type : undefined;
    return type === EXPENSE || type === INVOICE ? 0 - amount : amount;
}
