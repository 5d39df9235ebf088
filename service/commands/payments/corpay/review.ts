/*
 * Plays the review of a submitted account: the holder is told that it has begun, and a timer later
 * opens the account and tells them so. What is due is worked out from the stored `submittedAt`,
 * not from a timer per account.
 */
import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import type {Books} from '../../../books';
import {tellFromValetor} from '../../../chats/tellFromValetor';
import type {Service} from '../../../Service';
import {hasRoomFor} from '../../../store/Vault';
import {openAccount, policyIDsWithSetup, setupOf, type Setup} from '../setup';

/**
 * Builds the phrase for the account once, and escapes the whole message after the words are put
 * around it. A set-up without a holder gets no message.
 */
function tellHolder(books: Books, {holderID, achData}: Setup, words: (account: string) => string) {
    const account = `your ${achData.currency} business bank account ending in ${achData.accountNumber?.slice(-4)}`;
    if (holderID) {
        tellFromValetor(books, holderID, escapeText(words(account)));
    }
}

export function announceReview(books: Books, setup: Setup) {
    tellHolder(
        books,
        setup,
        (account) => `I have the details of ${account}. This is a trial: nobody reviews them, and the account opens in a moment.`,
    );
}

/** Opens each account that has been under review for a while, also over a restart. Gives a function that ends this. */
export function startAccountReviews(service: Service, duration: number): () => void {
    const {world} = service;
    const openDueAccounts = () => {
        for (const policyID of policyIDsWithSetup(world)) {
            const setup = setupOf(world, policyID);
            // Without a time of submission the sum is Infinity, so the account is never due.
            if (setup.achData.state === CONST.BANK_ACCOUNT.STATE.VERIFYING && (setup.submittedAt ?? Infinity) + duration <= Date.now()) {
                world.change((change) => {
                    openAccount({service, change}, policyID);
                    tellHolder({service, change}, setup, (account) => `Good news: ${account} is ready to pay expenses.`);
                });
            }
        }
    };
    // Looks eight times per duration, but at most every 200 ms: a minute gives 7.5 seconds. An
    // account may therefore open up to about one interval late. `unref` lets the process end while
    // the timer runs.
    const timer = setInterval(() => hasRoomFor(openDueAccounts), Math.max(duration / 8, 200)).unref();
    return () => clearInterval(timer);
}
