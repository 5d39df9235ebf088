/*
 * Draws one report as a PDF in three blocks: the facts about it, a table of its expenses with the
 * total, and the decisions taken on it. All blocks write rows to the same sheets, so the order of
 * calls sets the order on paper. Amounts arrive from lineOf as signed hundredths and become text
 * only in money. The reader's account matters in the last block alone, where it decides whether a
 * delegate is named.
 */
import CONST from '@src/constants/CONST';
import type {Report} from '@src/types/lodex/reports/Report';
import {expensesOf, formatAmount, levelsOf, nameOf, owedOn, partiesOf, plainTag, policyOf, signOf, titleOf} from '../../../books';
import {messageOf, sortedActions} from '../../../chats/chats';
import {fieldsAt, textOf, type Fields} from '../../../store/records';
import {drawPDF, FULL_WIDTH, type Cell, type Sheets} from '../../../files/Sheets';
import type {World} from '../../../store/World';
import {filledFieldsOf} from './bookings';
import {attendeeNamesOf, byDay, lineOf, statusOf} from './lines';

const {TYPE} = CONST.REPORT.ACTIONS;
/**
 * Typed as unknown because action names come from loosely typed fields. Payments are missing here
 * on purpose of the lookup: isDecision knows them by the type in their message, not by their
 * action name.
 */
const DECISIONS = new Set<unknown>([
    TYPE.SUBMITTED,
    TYPE.FORWARDED,
    TYPE.APPROVED,
    TYPE.UNAPPROVED,
    TYPE.RETRACTED,
    TYPE.REOPENED,
    TYPE.REIMBURSEMENT_QUEUED,
    TYPE.REIMBURSEMENT_DEQUEUED,
]);

/** Some signs of currencies are in no standard font, so every amount goes by its code. */
const money = (amount: number, currency: string) => `${formatAmount(amount, currency).replace(/[^\d.,-]/g, '')} ${currency}`;

/**
 * The two widths add up to FULL_WIDTH. Facts and decisions both use this pair, so their second
 * column starts at the same place.
 */
const pair = (label: string, text: string): Cell[] => [
    {text: label, width: 110},
    {text, width: FULL_WIDTH - 110},
];

/**
 * Shared with the rows for stops and attendees, whose empty first cell puts their text right under
 * the merchant.
 */
const DAY_WIDTH = 70;
/**
 * The first three widths make 70 + 190 + 125 = 385, and the amount takes what is left. Whoever
 * changes one of them must change the 385 too, or the row no longer fills the width.
 */
const columns = (day: string, what: string, codes: string, amount: string): Cell[] => [
    {text: day, width: DAY_WIDTH},
    {text: what, width: 190},
    {text: codes, width: 125},
    {text: amount, width: FULL_WIDTH - 385, isRight: true},
];

function drawFacts(sheets: Sheets, world: World, report: Report) {
    // For anything but an invoice both names are undefined, and the loop below then leaves their
    // rows out.
    const {companyName, companyWebsite} = (report.type === CONST.REPORT.TYPE.INVOICE && policyOf(world, report.policyID)?.invoice) || {};
    const {fromID, toID} = partiesOf(world, report);
    const facts = [
        ['Company', companyName],
        ['Website', companyWebsite],
        ['From', nameOf(world, fromID)],
        ['To', nameOf(world, toID)],
        ['Workspace', report.policyName],
        ['Status', statusOf(report)],
        ['Report ID', report.reportID],
        ...filledFieldsOf(world, report),
    ];
    // A fact without text gets no row, so an unfilled report field does not show up as a bare
    // label.
    for (const [label, text] of facts) {
        if (label && text) {
            sheets.row(pair(label, text));
        }
    }
}

function drawExpenses(sheets: Sheets, world: World, report: Report) {
    const {currency = CONST.CURRENCY.USD} = report;
    sheets.row(columns('Date', 'Merchant', 'Category', 'Amount'), {isBold: true});
    sheets.rule();
    // Each expense takes two rows, up to two more for stops and attendees, and a rule that closes
    // it.
    for (const expense of byDay(expensesOf(world, report.reportID))) {
        const line = lineOf(expense, report);
        // The amount column holds the worth in the report's currency, so the expense's own amount
        // is noted only where the currencies differ. An expense of 5000 in EUR, converted to 5400
        // on a USD report, shows the 5400 in the column and the 5000 in this note. Conditions that
        // fail leave false, which is filtered out before joining.
        const notes = [
            line.currency !== currency && money(line.amount, line.currency),
            line.tax !== 0 && `incl. tax ${money(line.tax, line.currency)}`,
            !line.isReimbursable && 'not reimbursable',
        ];
        sheets.row(columns(line.day, line.merchant, line.category, money(line.worth, currency)));
        // Empty levels are dropped before joining, so a tag with only its first and third level
        // filled shows two names and one comma. Invoices show no tags.
        const levels = report.type === CONST.REPORT.TYPE.INVOICE ? [] : levelsOf(expense.tag ?? '').filter(Boolean);
        sheets.row(columns('', line.description, plainTag(levels.join(', ')), notes.filter(Boolean).join(', ')), {size: 8.5, isGrey: true});
        const attendees = attendeeNamesOf(world, report, expense);
        // That the submitter was there needs no line of its own
        const isInCompany = attendees.some((name) => name !== nameOf(world, report.ownerAccountID));
        for (const text of [line.stops, isInCompany && `Attendees: ${attendees.join(', ')}`]) {
            if (text) {
                sheets.row(
                    [
                        {text: '', width: DAY_WIDTH},
                        {text, width: FULL_WIDTH - DAY_WIDTH},
                    ],
                    {size: 8.5, isGrey: true},
                );
            }
        }
        sheets.rule();
    }
    // With a sign of -1 a total of 0 would become -0; the final `|| 0` turns that into a plain 0.
    const total = signOf(report) * (report.total ?? 0) || 0;
    sheets.row(columns('', '', 'Total', money(total, currency)), {size: 11, isBold: true});
    // A second sum appears only where it says something new: with a total of 12000 and 9000 owed
    // both are drawn, with 12000 owed just the total.
    if (owedOn(report) !== total) {
        sheets.row(columns('', '', 'Reimbursable', money(owedOn(report) || 0, currency)));
    }
}

const isDecision = ({actionName, originalMessage}: Fields) =>
    DECISIONS.has(actionName) || fieldsAt(originalMessage).type === CONST.IOU.REPORT_ACTION_TYPE.PAY;

/** Who decided, and in whose name, as far as the reader may know them. Two people may have become one since. */
function doerFor(world: World, readerID: number, entry: Fields): string {
    const {actorAccountID, delegateAccountID} = entry;
    // Looked up on behalf of the reader. If no name comes back for the delegate, the line below
    // yields an empty text and the owner stands alone.
    const {displayName, login} = fieldsAt(world.delegatesIn(readerID, [entry])[Number(delegateAccountID)]);
    // Equal accounts are ruled out first, or a person would be named as acting on behalf of
    // themselves.
    const delegate = delegateAccountID !== actorAccountID && (textOf(displayName) || textOf(login));
    const owner = nameOf(world, Number(actorAccountID));
    return delegate ? `${delegate} on behalf of ${owner}` : owner;
}

/** A report on paper: who and what it is, its expenses with the total, and who decided what. */
export function drawReport(world: World, report: Report, readerID: number): Promise<Uint8Array> {
    return drawPDF(titleOf(world, report), (sheets) => {
        drawFacts(sheets, world, report);
        sheets.skip(20);
        drawExpenses(sheets, world, report);
        sheets.skip(20);
        // The filter makes a new array, so reversing it in place does not disturb the list that
        // sortedActions returned.
        for (const entry of sortedActions(world, report.reportID).filter(isDecision).reverse()) {
            const text = `${doerFor(world, readerID, entry)} ${textOf(messageOf(entry).text)}`;
            sheets.row(pair(`${textOf(entry.created).slice(0, 16)} UTC`, text), {size: 8.5, isGrey: true});
        }
    });
}
