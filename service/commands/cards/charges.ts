import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Card} from '@src/types/lodex/cards/Card';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {offeredCategory, policyOf, reportOf, type Books} from '../../books';
import {newID} from '../../chats/chats';
import {timeNow} from '../../store/clock';
import type {World} from '../../store/World';
import {fileExpense, isArchived} from '../expenses/creating/filing';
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

interface Import {
    /** "yyyy-MM-dd"; earlier charges are left out. */
    startDate?: string;
    liabilityType?: NonNullable<Transaction['comment']>['liabilityType'];
}

/**
 * Files a card's charges on its holder's open report; without a workspace chat they stay unreported. What is left of an earlier time
 * with the same card does not come again, whoever has it.
 */
export function importCharges({service, change}: Books, card: Card, {startDate = '', liabilityType}: Import = {}) {
    const {accountID = 0, cardID, bank, fundID} = card;
    const policyID = policyIDOfFund(service.world, fundID);
    const {outputCurrency = CONST.CURRENCY.USD, defaultBillable = false, eReceipts, mccGroup} = policyOf(service.world, policyID) ?? {};
    const chat = expenseChatOf(service.world, policyID, accountID);
    // A card that is assigned again has a new ID but the same number, which is unique in its feed only
    const cardNumber = card.cardName;
    const people = Object.keys(service.world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST)) as Array<`${number}`>;
    const known = (['shared', ...people] as const)
        .flatMap((scope) => service.world.vault.entries(scope, LODEXKEYS.DARUZUZION.TRANSACTION))
        .map(([, expense]) => expense as Transaction)
        .filter((expense) => expense.bank === bank && expense.cardNumber === cardNumber)
        // What was split lives on in its parts, which may be gone
        .filter(({reportID}) => reportID !== CONST.REPORT.SPLIT_REPORT_ID)
        .filter(({reportID}) => (reportOf(service.world, reportID)?.policyID ?? policyID) === policyID)
        // Merging and splitting can change the merchant, but charges of an earlier version have nothing else
        .map((expense) => expense.mccGroup ?? CHARGES.find(({merchant}) => merchant === expense.merchant)?.kind);
    for (const {merchant, kind, amount, daysAgo} of CHARGES) {
        const created = new Date(Date.now() - daysAgo * DAY).toISOString().slice(0, 10);
        if (created < startDate || known.includes(kind)) {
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
            billable: defaultBillable,
            category: offeredCategory(service.world, policyID, mccGroup?.[kind.toLowerCase()]?.category),
            hasEReceipt: !!eReceipts && outputCurrency === CONST.CURRENCY.USD,
            created,
            merchant,
            mccGroup: kind,
            amount,
            cardID,
            cardNumber,
            bank,
        };
        if (chat) {
            fileExpense({service, change, accountID}, chat, expense, () => '');
        } else {
            change.setOwn(accountID, `${LODEXKEYS.DARUZUZION.TRANSACTION}${expense.transactionID}`, expense);
        }
    }
}
