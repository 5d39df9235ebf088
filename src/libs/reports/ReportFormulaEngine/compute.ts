import CONST from '@src/constants/CONST';
import {getBase62ReportID} from '@src/libs/basics/NumberUtils';
import {getReportTransactions, isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import {convertToDisplayString, getCurrencySymbol} from '@src/libs/formats/CurrencyUtils';
import {readDBTime} from '@src/libs/formats/databaseTime';
import {getMoneyRequestSpendBreakdown} from '@src/libs/reports/ReportUtils/money/totals';
import {STATUS_WORDS} from '@src/libs/reports/ReportUtils/wording/status';
import {getAvailableReportFields} from '@src/libs/reports/ReportUtils/reportFields';
import {getAllReportActions} from '@src/libs/reports/ReportUtils/store';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getAutoReportingDates, getExpenseDates} from './dates';
import {formatDate} from './formatDate';
import {FORMULA_PART_TYPES, parse} from './parse';
import type {FormulaPart} from './parse';

export interface FormulaContext {
    report: Partial<Report>;
    policy?: Partial<Policy>;
    /** An expense as it will be once the change that is on its way applies. */
    transaction?: Partial<Transaction>;
    allTransactions?: Record<string, Transaction | undefined>;
    /** All that the report has by then, where that is not what the store says. */
    expenses?: readonly Transaction[];
}

/** Names are stored for everybody, so they are in the service's language. */
const TYPE_WORDS: Partial<Record<string, string>> = {
    expense: 'Expense Report',
    invoice: 'Invoice',
    chat: 'Chat',
    bill: 'Bill',
    paycheck: 'Paycheck',
    iou: 'IOU',
    task: 'Task',
    trip: 'Trip',
};

function formatAmount(amount: number | undefined, currency = ''): string {
    return amount === undefined ? '' : `${getCurrencySymbol(currency) ?? currency}${(Math.abs(amount) / 100).toFixed(2)}`;
}

const getSpend = (report: Partial<Report>) => getMoneyRequestSpendBreakdown({reportID: '', ...report});

function countExpenses({
    report: {reportID, transactionCount = 0},
    transaction: changed,
    allTransactions,
    expenses,
}: FormulaContext): number {
    if (expenses) {
        return expenses.length;
    }
    if (!reportID || !allTransactions) {
        return reportID ? transactionCount : 0;
    }
    const others = Object.values(allTransactions).filter(
        (other) => other?.reportID === reportID && other.transactionID !== changed?.transactionID && !isTransactionPendingDelete(other),
    );
    return others.length + Number(changed?.reportID === reportID && changed.pendingAction !== 'delete');
}

function getPeriodDate({policy, report}: FormulaContext, [edge = '', ...pattern]: string[]): string {
    // A later change leaves it in the period in which it began
    const {startDate, endDate} = getAutoReportingDates(policy, report, report.created ? readDBTime(report.created) : undefined);
    return formatDate(
        new Map([
            ['start', startDate],
            ['end', endDate],
        ]).get(edge.toLowerCase()),
        pattern.join(':'),
    );
}

function getReportValue([keyword = '', ...rest]: string[], context: FormulaContext): string | undefined {
    const {report, policy, transaction, expenses} = context;
    const pattern = rest.join(':');
    switch (keyword.toLowerCase()) {
        case 'id':
            return report.reportID && getBase62ReportID(Number(report.reportID));
        case 'status':
            return STATUS_WORDS[report.statusNum ?? -1];
        case 'expensescount':
            return String(countExpenses(context));
        case 'type':
            return TYPE_WORDS[report.type?.toLowerCase() ?? ''] ?? report.type;
        case 'startdate':
            return formatDate(getExpenseDates(report.reportID, transaction, expenses)[0], pattern);
        case 'enddate':
            return formatDate(getExpenseDates(report.reportID, transaction, expenses).at(-1), pattern);
        case 'total':
            return formatAmount(report.total, report.currency);
        case 'reimbursable':
            return formatAmount(getSpend(report).reimbursableSpend, report.currency);
        case 'currency':
            return report.currency;
        case 'policyname':
        case 'workspacename':
            return policy?.name;
        case 'created': {
            const [first = report.created] = Object.values(getAllReportActions(report.reportID))
                .flatMap((action) => action?.created || [])
                .toSorted();
            return formatDate(first && readDBTime(first), pattern);
        }
        case 'autoreporting':
            return getPeriodDate(context, rest);
        default:
            return undefined;
    }
}

function applyFunction(value: string, call: string): string {
    const [name = '', start, length] = call.split(':');
    const toNumber = (text = '') => Number.parseInt(text, 10) || 0;
    switch (name.toLowerCase()) {
        case 'frontpart':
            return value.trim().split(value.includes('@') ? '@' : ' ')[0] ?? '';
        case 'domain':
            return value.trim().split('@')[1] ?? '';
        case 'substr':
            return value.substring(toNumber(start), length === undefined ? undefined : toNumber(start) + toNumber(length));
        default:
            return value;
    }
}

/** What only the service can fill in, and what has no value, stays as it was written. */
function computePart({definition, type, fieldPath, functions}: FormulaPart, context: FormulaContext): string {
    const value = type === FORMULA_PART_TYPES.REPORT ? getReportValue(fieldPath, context) : undefined;
    return functions.reduce(applyFunction, value || definition);
}

export function compute(formula: string | undefined, context: FormulaContext | undefined): string {
    return context
        ? parse(formula)
              .map((part) => computePart(part, context))
              .join('')
        : '';
}

/** The parts of a day. A day with any other letter, as for a time, is written plainly. */
const DAY_PATTERN = /^(jS|[YyFMnWlDdj]|[^A-Za-z])*$/;

/** Formulas that repeat each other would grow without end. */
const LONGEST_TEXT = 10_000;

/** Writes what a report says in its other fields in their place. These may be formulas too, each of which is empty within its own. */
function fillInFields(formula: string, context: FormulaContext, filled = new Map<string, string>()): string {
    const {report, policy} = context;
    const fields = getAvailableReportFields({reportID: '', ...report}, Object.values(policy?.fieldList ?? {}));
    const read = (name: string) => {
        const {type, value, defaultValue} = fields.find((field) => field.name === name) ?? {};
        if (type !== CONST.REPORT_FIELD_TYPES.FORMULA) {
            return value ?? defaultValue ?? '';
        }
        if (!filled.has(name)) {
            filled.set(name, '');
            filled.set(
                name,
                fillInFields(defaultValue ?? '', context, filled)
                    .trim()
                    .slice(0, LONGEST_TEXT),
            );
        }
        return filled.get(name) ?? '';
    };
    return formula.replaceAll(/\{field:([^{}|]*)((?:\|[^{}|]*)*)\}/gi, (_, name: string, calls: string) =>
        calls.split('|').slice(1).reduce(applyFunction, read(name)),
    );
}

/**
 * Fills in what the builders of reports leave out, or write in one way only, and all days as if they were told when the report began. A trip
 * lasts from its first expense to its last, and a report without expenses tells the day on which it began, also later.
 */
export function fillIn(formula: string, context: FormulaContext): string {
    const {policy, report} = context;
    const {expenses = getReportTransactions(report.reportID).filter((expense) => !isTransactionPendingDelete(expense))} = context;
    const isTrip = policy?.autoReportingFrequency === CONST.POLICY.AUTO_REPORTING_FREQUENCIES.TRIP;
    return fillInFields(formula, context)
        .replaceAll(/\{report:submit:from/gi, '{user:email')
        .replaceAll(/\{report:(total|reimbursable)\}/gi, (_, part: string) => {
            const {totalDisplaySpend, reimbursableSpend} = getSpend(report);
            const amount = part.toLowerCase() === 'total' ? totalDisplaySpend : reimbursableSpend;
            return convertToDisplayString(amount, report.currency, false, CONST.LOCALES.DEFAULT);
        })
        .replaceAll(/\{report:((start|end)date|created|autoreporting|expensescount)[^{}]*\}/gi, (part) => {
            const told = isTrip ? part.replace(/autoreporting:(start|end)/i, '$1date') : part;
            const plain = told.replace(/(date|created|:start|:end):([^{}|]*)/i, (whole, day: string, pattern: string) =>
                DAY_PATTERN.test(pattern) ? whole : day,
            );
            return compute(expenses.length === 0 ? plain.replace(/(start|end)date/i, 'created') : plain, {...context, expenses});
        });
}
