import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Card} from '@src/types/lodex/cards/Card';
import type {MccGroup, Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Report} from '@src/types/lodex/reports/Report';
import {dayBy, offeredCategory, policyOf, reportOf, roundIn, smallestStep, usualTax, type Books} from '../../books';
import {newID} from '../../chats/chats';
import type {Call} from '../../Command';
import {timeNow} from '../../store/clock';
import type {World} from '../../store/World';
import {fileExpense, isArchived} from '../expenses/creating/filing';
import {advanceIfSubmitted} from '../expenses/creating/request';
import {policyIDOfFund} from './records';

const DAY = 86_400_000;

/** What every trial card has paid, oldest first. The merchants' names say that it is made up. */
const CHARGES = [
    {merchant: 'Trial Stationers', kind: CONST.MCC_GROUPS.GOODS, amount: 4280, daysAgo: 9},
    {merchant: 'Trial Cab Company', kind: CONST.MCC_GROUPS.TAXI, amount: 1850, daysAgo: 3},
    {merchant: 'Trial Coffee House', kind: CONST.MCC_GROUPS.MEALS, amount: 640, daysAgo: 0},
];

/** A member's own chat with a workspace. */
export function expenseChatOf(world: World, policyID: string, accountID = 0) {
    return world
        .homesOf(accountID, 'report_')
        .map((reportID) => reportOf(world, reportID))
        .find(
            (chat) =>
                chat?.chatType === CONST.REPORT.CHAT_TYPE.POLICY_EXPENSE_CHAT &&
                chat.policyID === policyID &&
                chat.ownerAccountID === accountID &&
                !chat.parentReportID &&
                !isArchived(world, chat.reportID),
        );
}

/** Merging and splitting can change the merchant, but charges of an earlier version have nothing else. */
const kindOf = ({mccGroup, merchant}: Transaction) => mccGroup ?? CHARGES.find((charge) => charge.merchant === merchant)?.kind;

/** Whoever assigns the card has chosen the first day by their own clocks. */
function chargesSince({service, accountID}: Call, startDate: string) {
    const today = Date.parse(dayBy(service.world, accountID));
    return CHARGES.map((charge) => ({...charge, created: new Date(today - charge.daysAgo * DAY).toISOString().slice(0, 10)})).filter(
        ({created}) => created >= startDate,
    );
}

const fundNote = (cardID: number | undefined) => `fundOfCard_${cardID}`;

/**
 * Whether a card has paid an expense, now or when it was assigned before: then it had another ID, but the same number, which is unique in
 * its feed only. Charges of an earlier version don't say whose card it was, and are taken for those of the workspace that they are in.
 */
export function isChargeOf(world: World, {cardID, bank, cardName, fundID}: Card, expense: Transaction): boolean {
    const {policyID} = reportOf(world, expense.reportID) ?? {};
    const payerID =
        world.vault.read('service', fundNote(expense.cardID)) ?? (policyID ? policyOf(world, policyID)?.workspaceAccountID : fundID);
    return expense.cardID === cardID || (expense.bank === bank && expense.cardNumber === cardName && payerID === fundID);
}

/** Whether an expense is one of the charges that a card brings when it is assigned. */
export const comesWith = (call: Call, card: Card, startDate: string, expense: Transaction) =>
    isChargeOf(call.service.world, card, expense) && chargesSince(call, startDate).some(({kind}) => kind === kindOf(expense));

/** What of each charge is on reports by now, or was kept by somebody for themselves. */
function knownCharges(world: World, card: Card): Map<string | undefined, number> {
    const people = Object.keys(world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST)) as Array<`${number}`>;
    const known = new Map<string | undefined, number>();
    for (const scope of ['shared', ...people] as const) {
        for (const [, expense] of world.vault.entries(scope, LODEXKEYS.DARUZUZION.TRANSACTION) as Array<[string, Transaction]>) {
            // What was split lives on in its parts, which may be gone
            if (expense.reportID !== CONST.REPORT.SPLIT_REPORT_ID && isChargeOf(world, card, expense)) {
                known.set(kindOf(expense), (known.get(kindOf(expense)) ?? 0) + Math.abs(expense.amount));
            }
        }
    }
    return known;
}

/** Its expenses say how a card is called. What is on no report stands among its holder's own records. */
export function renameOnExpenses({service: {world}, change}: Books, {cardID, accountID = 0}: Card, cardName: string) {
    const paidIn = (scope: 'shared' | `${number}`) =>
        (world.vault.entries(scope, LODEXKEYS.DARUZUZION.TRANSACTION) as Array<[string, Transaction]>).filter(
            ([, expense]) => expense.cardID === cardID,
        );
    paidIn('shared').forEach(([key]) => change.merge(key, {cardName}));
    paidIn(`${accountID}`).forEach(([key]) => change.mergeOwn(accountID, key, {cardName}));
}

/** How a workspace files what a card has paid at such a merchant. */
export function codesOfCharge(world: World, policyID: string, mccGroup: MccGroup) {
    const {areRulesEnabled, defaultBillable = false, disabledFields, mccGroup: groups} = policyOf(world, policyID) ?? {};
    return {
        mccGroup,
        category: offeredCategory(world, policyID, groups?.[mccGroup.toLowerCase()]?.category),
        billable: disabledFields?.defaultBillable === false && areRulesEnabled !== false && defaultBillable,
    };
}

interface Import {
    /** "yyyy-MM-dd"; earlier charges are left out. */
    startDate?: string;
    liabilityType?: NonNullable<Transaction['comment']>['liabilityType'];
}

/**
 * Files a card's charges on its holder's open report; without a workspace chat they stay unreported. What is left of an earlier time
 * with the same card does not come again, whoever has it.
 */
export function importCharges(call: Call, card: Card, {startDate = '', liabilityType}: Import = {}) {
    const {service, change} = call;
    const {accountID = 0, cardID, bank, fundID} = card;
    const policyID = policyIDOfFund(service.world, fundID);
    const {outputCurrency = CONST.CURRENCY.USD, eReceipts} = policyOf(service.world, policyID) ?? {};
    const chat = expenseChatOf(service.world, policyID, accountID);
    const known = knownCharges(service.world, card);
    change.note(fundNote(cardID), fundID);
    const holder = {...call, accountID};
    const reports = new Map<string, Report>();
    for (const {merchant, kind, amount: whole, created} of chargesSince(call, startDate)) {
        const amount = roundIn(outputCurrency, whole) - (known.get(kind) ?? 0);
        // An earlier version brought fractions of a yen
        if (amount < smallestStep(outputCurrency)) {
            continue;
        }
        const expense: Transaction = {
            transactionID: newID(),
            reportID: CONST.REPORT.UNREPORTED_REPORT_ID,
            inserted: timeNow(),
            currency: outputCurrency,
            cardName: card.nameValuePairs?.cardTitle ?? card.cardName,
            comment: liabilityType ? {liabilityType} : {},
            status: CONST.TRANSACTION.STATUS.POSTED,
            managedCard: true,
            reimbursable: false,
            ...codesOfCharge(service.world, policyID, kind),
            hasEReceipt: !!eReceipts && outputCurrency === CONST.CURRENCY.USD,
            created,
            merchant,
            amount,
            cardID,
            cardNumber: card.cardName,
            bank,
        };
        const taxed = {...expense, ...usualTax(service.world, policyID, expense)};
        if (chat) {
            const report = fileExpense(holder, chat, taxed, () => '');
            reports.set(report.reportID, report);
        } else {
            change.setOwn(accountID, `${LODEXKEYS.DARUZUZION.TRANSACTION}${expense.transactionID}`, taxed);
        }
    }
    // Where a report closes with its first expense, each charge has one of its own
    for (const report of reports.values()) {
        advanceIfSubmitted(holder, report);
    }
}
