/*
 * Gives each person who is not on the list of exceptions a set of bank accounts and a wallet
 * linked to their checking account. Both are set under the person's own account ID, and the method
 * IDs tie them together. Those on the list get neither.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {BankAccount, BankAccountData} from '@src/types/lodex/payments/BankAccount';
import type {Change} from '../store/Change';
import {people} from './people';

const {BANK_ACCOUNT, WALLET, PAYMENT_METHODS} = CONST;
/** They have never told where their money should go, so a payment to them has to wait. */
const WITHOUT_ACCOUNT = ['lena', 'astrid', 'valetor', 'quillby'];
const BALANCES: Record<string, number | undefined> = {ilse: 24810, ngozi: 1500};

/**
 * A caller that passes more replaces the default as a whole: the business account gets its type
 * but no defaultCredit. Since more is spread last, it could also override the fields before it.
 */
function entry(
    methodID: number,
    addressName: string,
    bankName: string,
    ending: number,
    more: BankAccountData = {defaultCredit: true},
): BankAccount {
    return {
        methodID,
        isDefault: false,
        isSavings: addressName === 'Savings',
        accountData: {
            bankAccountID: methodID,
            addressName,
            accountNumber: `XXXXXXXX${ending}`,
            routingNumber: '011401533',
            state: BANK_ACCOUNT.STATE.OPEN,
            allowDebit: true,
            additionalData: {bankName, beneficialOwners: []},
            ...more,
        },
    };
}

/** A checking account for nearly everybody; Ilse has the studio's account too, and two people have an enabled wallet. */
export function plantWallets(change: Change) {
    for (const [name, {accountID}] of Object.entries(people).filter(([person]) => !WITHOUT_ACCOUNT.includes(person))) {
        // Ten IDs are set aside for each person, so those of neighbors cannot meet: account 12
        // would have 121 for checking and 122 for savings.
        const checking = accountID * 10 + 1;
        const accounts = [{...entry(checking, 'Everyday checking', 'Quayside Bank', name === 'ilse' ? 2093 : accountID), isDefault: true}];
        const others =
            name === 'ilse'
                ? [
                      entry(checking + 1, 'Savings', 'Quayside Bank', 7761),
                      entry(7001, 'Harbor & Pine', 'Alder Bank', 4417, {type: BANK_ACCOUNT.TYPE.BUSINESS}),
                  ]
                : [];
        // The list is keyed by method ID, so two accounts with the same ID would leave only the
        // later one.
        change.setOwn(
            accountID,
            LODEXKEYS.BANK_ACCOUNT_LIST,
            Object.fromEntries([...accounts, ...others].map((account) => [account.methodID, account])),
        );
        // Somebody without an entry in BALANCES gets 0 and the silver tier; ilse has 24810 and so
        // gets gold. A balance of 0 would mean silver too.
        change.setOwn(accountID, LODEXKEYS.USER_WALLET, {
            walletLinkedAccountID: checking,
            walletLinkedAccountType: PAYMENT_METHODS.PERSONAL_BANK_ACCOUNT,
            currentBalance: BALANCES[name] ?? 0,
            tierName: BALANCES[name] ? WALLET.TIER_NAME.GOLD : WALLET.TIER_NAME.SILVER,
        });
    }
}
