/** What the maker's own cards have spent. The issuer keeps its own list of purchases, which no edit of an expense changes. */
import {sumBy} from 'es-toolkit';
import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Card, TallivoCardSettings} from '@src/types/lodex/cards/Card';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {newID} from '../chats/chats';
import {tellFromValetor} from '../chats/tellFromValetor';
import {databaseTime} from '../store/clock';
import {fieldsAt} from '../store/records';
import type {World} from '../store/World';
import {cardsOf, changeCard, isInUse} from './cards';
import {amountOf, dayOf, expenseOf, expensesOf, isUndecided, policyOf, reportOf, signOf} from './records';
import type {Books} from './records';

const {BANK, LIMIT_TYPES} = CONST.TALLIVO_CARD;
/** What a programme of the trial may owe at first, in minor units. */
const FIRST_CREDIT = 2_500_000;
const CASH_BACK_SHARE = 0.01;

/** Money that has left a workspace's bank account. */
export interface Withdrawal {
    id: string;
    time: string;
}

export interface Purchase {
    cardID: number;
    amount: number;
    /** "yyyy-MM-dd" */
    day: string;
    /** The workspace has paid the issuer for it. */
    isSettled: boolean;
}

interface Ledger {
    credit: number;
    purchases: Purchase[];
    /** The bank account in whose place the admins have been asked for another. */
    lostAccountID?: number;
}

export const settingsKey = (fundID: number) => `${LODEXKEYS.DARUZUZION.PRIVATE_TALLIVO_CARD_SETTINGS}${fundID}`;
const ledgerNote = (fundID: number) => `cardLedger_${fundID}`;
const lineNote = (cardID: number) => `cardLine_${cardID}`;
const withdrawalNote = (cardID: number | undefined, day: string) => `cardWithdrawal_${cardID}_${day}`;

export const ledgerOf = (world: World, fundID: number): Ledger => ({
    credit: FIRST_CREDIT,
    purchases: [],
    ...fieldsAt(world.vault.read('service', ledgerNote(fundID))),
});

/** The first of the cards that have replaced one another. They share one limit and one name. */
const lineOf = (world: World, cardID: number) => Number(world.vault.read('service', lineNote(cardID))) || cardID;

/** A card in use, with the damaged one that it replaces, or the one that is on its way to replace it. */
export const cardsInLine = (world: World, {cardID, fundID}: Card) =>
    cardsOf(world, Number(fundID), BANK).filter((other) => isInUse(other) && lineOf(world, other.cardID) === lineOf(world, cardID));

export const continueLine = ({service, change}: Books, former: Card, next: Card) =>
    change.note(lineNote(next.cardID), lineOf(service.world, former.cardID));

export const startOfNextMonth = (now = new Date()) => databaseTime(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + 1));

const startOfNextDay = (now: Date) => databaseTime(Date.UTC(now.getUTCFullYear(), now.getUTCMonth(), now.getUTCDate() + 1));

const total = (items: Array<{amount: number}>) => sumBy(items, ({amount}) => amount);

/** What a workspace has approved. In another, whoever holds the card may be the one who approves. */
function approvedExpenses(world: World, policyID: string | undefined) {
    return [...world.index.transactionsOfReport.keys()]
        .flatMap((reportID) => reportOf(world, reportID) ?? [])
        .filter((report) => report.policyID === policyID && !isUndecided(report))
        .flatMap((report) =>
            expensesOf(world, report.reportID).map((expense) => ({
                cardID: expense.cardID ?? 0,
                amount: signOf(report) * amountOf(expense),
            })),
        )
        .filter(({cardID}) => cardID);
}

/** Works out what each card of a programme may still spend, and what the programme owes and has earned. */
export function countCardSpend(books: Books, fundID: number, now = new Date()) {
    const {world} = books.service;
    const settings: TallivoCardSettings = world.shared(settingsKey(fundID));
    if (!settings.paymentBankAccountID) {
        return;
    }
    const {credit, purchases} = ledgerOf(world, fundID);
    const approved = purchases.length > 0 ? approvedExpenses(world, world.index.funds.get(fundID)?.policyID) : [];
    const month = now.toISOString().slice(0, 7);
    for (const card of cardsOf(world, fundID, BANK).filter(isInUse)) {
        const isOfCard = ({cardID}: {cardID: number}) => lineOf(world, cardID) === lineOf(world, card.cardID);
        const own = purchases.filter(isOfCard);
        const unapprovedSpend = Math.max(0, total(own) - total(approved.filter(isOfCard)));
        const spent = {
            [LIMIT_TYPES.SMART]: unapprovedSpend,
            [LIMIT_TYPES.MONTHLY]: total(own.filter(({day}) => day.startsWith(month))),
            [LIMIT_TYPES.FIXED]: total(own),
        };
        const {unapprovedExpenseLimit = 0, limitType = LIMIT_TYPES.FIXED} = card.nameValuePairs ?? {};
        const availableSpend = unapprovedExpenseLimit - spent[limitType];
        if (availableSpend !== card.availableSpend || unapprovedSpend !== card.unapprovedSpend) {
            changeCard(books, card, {availableSpend, unapprovedSpend});
        }
    }
    const currentBalance = total(purchases.filter(({isSettled}) => !isSettled));
    const earnedCashback = Math.floor((total(purchases) - currentBalance) * CASH_BACK_SHARE);
    books.change.merge(settingsKey(fundID), {currentBalance, remainingLimit: credit - currentBalance, earnedCashback});
}

/** For the programmes whose cards have paid these expenses. Their report may be in another workspace by now. */
export function countSpendOn(books: Books, expenses: readonly Transaction[]) {
    const {world} = books.service;
    const cardIDs = new Set(expenses.flatMap(({bank, cardID}) => (bank === BANK && cardID) || []));
    for (const fundID of cardIDs.size > 0 ? world.index.funds.keys() : []) {
        if (ledgerOf(world, fundID).purchases.some(({cardID}) => cardIDs.has(cardID))) {
            countCardSpend(books, fundID);
        }
    }
}

/** Notes that one withdrawal has paid the issuer for these purchases. */
export function noteWithdrawal({change}: Pick<Books, 'change'>, purchases: readonly Purchase[], time: string) {
    const withdrawal: Withdrawal = {id: newID(), time};
    purchases.forEach(({cardID, day}) => change.note(withdrawalNote(cardID, day), withdrawal));
}

/**
 * The withdrawal by which a workspace has paid the issuer for an expense; an earlier version has noted none. Parts of a split may have a day
 * of their own.
 */
export function settlementOf(world: World, expense: Transaction): Withdrawal | undefined {
    if (expense.bank !== BANK) {
        return undefined;
    }
    const day = dayOf(expenseOf(world, expense.comment?.originalTransactionID) ?? expense);
    return (world.vault.read('service', withdrawalNote(expense.cardID, day)) ?? undefined) as Withdrawal | undefined;
}

export function changeLedger(books: Books, fundID: number, fields: Partial<Ledger>, now?: Date) {
    books.change.note(ledgerNote(fundID), {...ledgerOf(books.service.world, fundID), ...fields});
    countCardSpend(books, fundID, now);
}

/** Money leaves only an open account of somebody who is an admin today. */
function canSettle(world: World, fundID: number, bankAccountID: number): boolean {
    const accountOf = (adminID: number) => fieldsAt(world.view(adminID, LODEXKEYS.BANK_ACCOUNT_LIST), `${bankAccountID}`, 'accountData');
    return [...world.adminsOfFund(fundID)].some((adminID) => accountOf(adminID).state === CONST.BANK_ACCOUNT.STATE.OPEN);
}

function askForAccount(books: Books, fundID: number, lostAccountID: number) {
    const {world} = books.service;
    if (ledgerOf(world, fundID).lostAccountID === lostAccountID) {
        return;
    }
    const workspace = policyOf(world, world.index.funds.get(fundID)?.policyID)?.name;
    const html = escapeText(
        `The Tallivo Card balance of ${workspace} could not be paid: its settlement account was deleted, or belongs to nobody who is an admin now. Please choose another one in the settings of the Tallivo Card.`,
    );
    for (const accountID of world.adminsOfFund(fundID)) {
        tellFromValetor(books, accountID, html);
    }
    changeLedger(books, fundID, {lostAccountID});
}

/** A new day: the balances that are due are paid, and in a new month the monthly limits begin again. */
export function settleCardProgrammes(books: Books, now: Date) {
    const {world} = books.service;
    for (const fundID of world.index.funds.keys()) {
        const {paymentBankAccountID, monthlySettlementDate: due, currentBalance}: TallivoCardSettings = world.shared(settingsKey(fundID));
        if (!paymentBankAccountID || (due && due > databaseTime(now.getTime()))) {
            continue;
        }
        const isPaid = !currentBalance || canSettle(world, fundID, paymentBankAccountID);
        if (!isPaid) {
            askForAccount(books, fundID, paymentBankAccountID);
        }
        if (due) {
            books.change.merge(settingsKey(fundID), {monthlySettlementDate: isPaid ? startOfNextMonth(now) : startOfNextDay(now)});
        }
        const {purchases: all} = ledgerOf(world, fundID);
        if (isPaid) {
            noteWithdrawal(
                books,
                all.filter(({isSettled}) => !isSettled),
                databaseTime(now.getTime()),
            );
        }
        const purchases = all.map((purchase) => ({...purchase, isSettled: purchase.isSettled || isPaid}));
        changeLedger(books, fundID, {purchases, ...(isPaid && {lostAccountID: undefined})}, now);
    }
}
