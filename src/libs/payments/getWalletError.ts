/*
 * Runs a fixed list of checks over the user's wallet, accounts and cards and returns the status of
 * the first that fails, or undefined when none does.
 */
import type {RecordOf} from '@lodex';
import CONST from '@src/constants/CONST';
import {hasErrors} from '@src/libs/basics/hasErrors';
import {isActiveCard, isCardConnectionBroken, listCards} from '@src/libs/cards/CardUtils';
import {hasPaymentMethodError} from './PaymentUtils';

const {INDICATOR_STATUS} = CONST;

/**
 * Every record is optional, so a caller can pass only those it has.
 */
type WalletRecords = {
    [Key in 'userWallet' | 'walletTerms' | 'bankAccountList' | 'fundList' | 'reimbursementAccount' | 'cardList']?: RecordOf<Key>;
};

/** The first thing wrong with the user's accounts and cards. The page of the wallet shows each of them. */
export function getWalletError({userWallet, walletTerms, bankAccountList, fundList, reimbursementAccount, cardList}: WalletRecords) {
    // Inactive cards are dropped before the checks, so neither an error nor a broken connection on
    // them is reported.
    const cards = listCards(cardList).filter(isActiveCard);
    // The order decides which status wins: with both a wallet error and a broken card, the wallet
    // error is returned.
    const tests = [
        [INDICATOR_STATUS.HAS_USER_WALLET_ERRORS, hasErrors(userWallet)],
        [INDICATOR_STATUS.HAS_PAYMENT_METHOD_ERROR, hasPaymentMethodError(bankAccountList, fundList)],
        [INDICATOR_STATUS.HAS_REIMBURSEMENT_ACCOUNT_ERRORS, hasErrors(reimbursementAccount)],
        [INDICATOR_STATUS.HAS_WALLET_TERMS_ERRORS, hasErrors(walletTerms)],
        [INDICATOR_STATUS.HAS_CARD_CONNECTION_ERROR, cards.some((card) => hasErrors(card) || isCardConnectionBroken(card))],
    ] as const;
    return tests.find(([, isTrue]) => isTrue)?.[0];
}
