import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {refuse} from '../../access';
import type {Books} from '../../books';
import type {World} from '../../World';
import {bankAccountsOf, isOpenPersonalAccount, walletOf} from './accounts';

const {GOLD, PLATINUM} = CONST.WALLET.TIER_NAME;

export function hasEnabledWallet(world: World, accountID: number): boolean {
    const {tierName} = walletOf(world, accountID);
    return tierName === GOLD || tierName === PLATINUM;
}

/** Whether a payment to somebody has an account to arrive in. */
export const canBePaid = (world: World, accountID: number) => Object.values(bankAccountsOf(world, accountID)).some(isOpenPersonalAccount);

/** Pays cents from one wallet into another. What the payer's balance lacks comes from the linked account. */
export function moveBalance({service: {world}, change}: Books, fromAccountID: number, toAccountID: number, amount: number) {
    const {currentBalance = 0, walletLinkedAccountID} = walletOf(world, fromAccountID);
    if (!hasEnabledWallet(world, fromAccountID) || !(amount > 0) || (amount > currentBalance && !walletLinkedAccountID)) {
        refuse('The wallet cannot pay this');
    }
    change.mergeOwn(fromAccountID, LODEXKEYS.USER_WALLET, {currentBalance: Math.max(currentBalance - amount, 0)});
    change.mergeOwn(toAccountID, LODEXKEYS.USER_WALLET, {currentBalance: (walletOf(world, toAccountID).currentBalance ?? 0) + amount});
}
