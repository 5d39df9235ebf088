/*
 * Keeps wallet balances in step with the ledger of movements behind them, and pays cents from one
 * wallet into another. moveBalance checks the payer, then hands each movement to book, which notes
 * the ledger entry and merges the new balance in the same change. The other functions read the
 * vault and change nothing.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {WalletMovement} from '@src/types/lodex/payments/Wallet';
import {refuse} from '../../access';
import {nameOf} from '../../books';
import type {Books} from '../../books';
import {timeNow} from '../../store/clock';
import type {World} from '../../store/World';
import {bankAccountsOf, findFunding, fundsOf, isOpenPersonalAccount, walletOf} from './accounts';

const {GOLD, PLATINUM} = CONST.WALLET.TIER_NAME;

export function hasEnabledWallet(world: World, accountID: number): boolean {
    const {tierName} = walletOf(world, accountID);
    return tierName === GOLD || tierName === PLATINUM;
}

/** Whether a payment to somebody has an account to arrive in. */
export const canBePaid = (world: World, accountID: number) => Object.values(bankAccountsOf(world, accountID)).some(isOpenPersonalAccount);

const ledgerKey = (accountID: number) => `walletLedger_${accountID}`;

/** Oldest first. */
export const movementsOf = (world: World, accountID: number) =>
    (world.vault.read('service', ledgerKey(accountID)) ?? []) as WalletMovement[];

/** The one way in which a balance changes, so that the statements always add up. */
export function book({service: {world}, change}: Books, accountID: number, movement: Omit<WalletMovement, 'created'>) {
    change.note(ledgerKey(accountID), [...movementsOf(world, accountID), {...movement, created: timeNow()}]);
    change.mergeOwn(accountID, LODEXKEYS.USER_WALLET, {currentBalance: (walletOf(world, accountID).currentBalance ?? 0) + movement.amount});
}

export function nameOfMethod(world: World, accountID: number, methodID: number | undefined): string {
    // A bank account wins over a fund that has the same ID. When neither is found, the name comes
    // out as an empty text.
    const method = bankAccountsOf(world, accountID)[`${methodID}`] ?? fundsOf(world, accountID)[`${methodID}`];
    return method?.accountData?.addressName ?? '';
}

/** Pays cents from one wallet into another. What the payer's balance lacks comes from the linked account. */
export function moveBalance(books: Books, fromAccountID: number, toAccountID: number, amount: number) {
    const {world} = books.service;
    const {currentBalance = 0} = walletOf(world, fromAccountID);
    // Looked up only when the balance falls short, so a set fundingID also means that a top-up is
    // needed.
    const fundingID = amount > currentBalance ? findFunding(books, fromAccountID) : undefined;
    // The negated comparison also refuses NaN, which `amount <= 0` would let through.
    if (!hasEnabledWallet(world, fromAccountID) || !(amount > 0) || (amount > currentBalance && !fundingID)) {
        refuse('The wallet cannot pay this');
    }
    if (fundingID) {
        const name = nameOfMethod(world, fromAccountID, fundingID);
        // With a balance of 300 and an amount of 1000, 700 is booked in first and the payment then
        // leaves 0. Each booking starts from the balance as walletOf reads it at that moment.
        book(books, fromAccountID, {kind: 'funded', name, amount: amount - currentBalance});
    }
    book(books, fromAccountID, {kind: 'paid', name: nameOf(world, toAccountID), amount: -amount});
    book(books, toAccountID, {kind: 'received', name: nameOf(world, fromAccountID), amount});
}
