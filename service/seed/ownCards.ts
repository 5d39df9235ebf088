/*
 * Writes the cards of one fund with their settings, and derives the withdrawal and the ledger from
 * the expenses charged to them. Card and expense are linked by a card ID made from the position in
 * CARDS: paidWith puts it on an expense, and plantOwnCards gives it to the card itself.
 * plantOwnCards finds the purchases in the world's vault, so the expenses have to be planted
 * before it runs. mendOwnCharges stands apart and works on a world that already has such charges.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {changeLedger, noteWithdrawal, settingsKey, startOfNextMonth} from '../books';
import type {Change} from '../store/Change';
import {addCard, domainNameOf, policyIDOfFund} from '../commands/cards/records';
import type {World} from '../store/World';
import {people} from './people';
import {Timeline} from './Timeline';

const {BANK, STATE, LIMIT_TYPES, FRAUD_TYPES} = CONST.TALLIVO_CARD;
const HARBOR_FUND = 910_001;
const STUDIO_ACCOUNT = 7001;
/**
 * Card IDs count up from here in the order of CARDS, so 1146 at index 1 gets 81,000,002. Moving an
 * entry of CARDS changes the IDs.
 */
const FIRST_ID = 81_000_001;
/** Its holder can't delete such a charge. */
const PAID_BY_COMPANY = {liabilityType: CONST.TRANSACTION.LIABILITY_TYPE.RESTRICT};

const CARDS = [
    {holder: 'ilse', title: 'Tallivo Card', lastFour: '5508', isVirtual: false, limit: 500_000, limitType: LIMIT_TYPES.SMART},
    {holder: 'ilse', title: 'Software subscriptions', lastFour: '1146', isVirtual: true, limit: 80_000, limitType: LIMIT_TYPES.MONTHLY},
    {holder: 'omar', title: 'Print samples', lastFour: '7320', isVirtual: true, limit: 150_000, limitType: LIMIT_TYPES.FIXED},
];

/** The fields of an expense that one of these cards has paid. */
export function paidWith(lastFour: string): Partial<Transaction> {
    // The digits must be those of a card in CARDS, as no match gives -1 and so an ID that no card
    // has.
    const at = CARDS.findIndex((card) => card.lastFour === lastFour);
    return {cardID: FIRST_ID + at, cardName: CARDS[at]?.title, bank: BANK, comment: PAID_BY_COMPANY};
}

/** Stores of an earlier version let holders delete what these cards have paid. */
export function mendOwnCharges(world: World) {
    // Charges that already have a liability type are passed over, so what is mended once is not
    // written again.
    const charges = world.vault.entries('shared', LODEXKEYS.DARUZUZION.TRANSACTION) as Array<[string, Transaction]>;
    world.change((change) => {
        for (const [key] of charges.filter(([, {bank, comment}]) => bank === BANK && !comment?.liabilityType)) {
            change.merge(key, {comment: PAID_BY_COMPANY});
        }
    });
}

/** The studio has three cards of the maker's own out. It pays monthly, and still owes what they have bought in the last weeks. */
export function plantOwnCards(world: World, change: Change) {
    const domainName = domainNameOf(policyIDOfFund(world, HARBOR_FUND));
    change.merge(settingsKey(HARBOR_FUND), {
        domainName,
        paymentBankAccountID: STUDIO_ACCOUNT,
        isMonthlySettlementAllowed: true,
        monthlySettlementDate: startOfNextMonth(),
    });
    for (const [at, {holder, title, lastFour, isVirtual, limit, limitType}] of CARDS.entries()) {
        addCard(
            {change},
            {
                cardID: FIRST_ID + at,
                accountID: people[holder]?.accountID,
                bank: BANK,
                fundID: HARBOR_FUND,
                domainName,
                lastFourPAN: lastFour,
                state: STATE.OPEN,
                fraud: FRAUD_TYPES.NONE,
                nameValuePairs: {
                    cardTitle: title,
                    unapprovedExpenseLimit: limit,
                    limitType,
                    isVirtual,
                    issuedBy: people.ilse?.accountID,
                    feedCountry: CONST.COUNTRY.US,
                },
            },
        );
    }
    const timeline = new Timeline();
    const settledUntil = timeline.day('30');
    const expenses = world.vault.entries('shared', LODEXKEYS.DARUZUZION.TRANSACTION) as Array<[string, Transaction]>;
    // The dates are compared as text, and strictly: a purchase of day 31 is settled, one of day 30
    // is still owed. Amounts are stored with the sign of their report, which Math.abs takes off.
    const purchases = expenses
        .filter(([, {bank}]) => bank === BANK)
        .map(([, {cardID = 0, amount, created}]) => ({cardID, amount: Math.abs(amount), day: created, isSettled: created < settledUntil}));
    noteWithdrawal(
        {change},
        purchases.filter(({isSettled}) => isSettled),
        timeline.time('30 06:00'),
    );
    // The withdrawal above covers the settled purchases alone, while the ledger gets all of them
    // and tells them apart by isSettled.
    changeLedger({service: {world}, change}, HARBOR_FUND, {purchases});
}
