import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import {read, write} from '@src/libs/server/API';
import type {PlaidData} from '@src/types/lodex/payments/BankAccount';
import {requestStates} from '@src/libs/server/API/requestStates';

const {PLAID_DATA, PLAID_LINK_TOKEN, PLAID_CURRENT_EVENT, FORMS} = LODEXKEYS;
const NO_LOGIN: PlaidData = {...CONST.PLAID.DEFAULT_DATA, bankAccounts: []};

const failed = () => ({isLoading: false, errors: errorWithMessage('common.genericErrorMessage')});

/** Where a bank's own sign-in page sends the user back to. */
function getPlaidLinkTokenParameters() {
    const route = window.location.href.includes('personal') ? ROUTES.BANK_ACCOUNT_PERSONAL : ROUTES.BANK_ACCOUNT;
    return {redirectURI: `${CONFIG.TALLIVO.NEW_TALLIVO_URL}${route}`, androidPackage: undefined};
}

/** One login at a time: a new one wipes the accounts and the token of the last. */
const startLogin = () => ({
    optimisticData: [setUpdate(PLAID_DATA, {...NO_LOGIN, isLoading: true}), setUpdate(PLAID_LINK_TOKEN, '')],
    failureData: [mergeUpdate(PLAID_DATA, failed())],
});

export function openPlaidBankLogin(allowDebit: boolean, bankAccountID?: number) {
    const {optimisticData, failureData} = startLogin();
    read(
        READ_COMMANDS.OPEN_PLAID_BANK_LOGIN,
        {...getPlaidLinkTokenParameters(), allowDebit, bankAccountID},
        {optimisticData: [...optimisticData, mergeUpdate(FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT, {plaidAccountID: ''})], failureData},
    );
}

export function openPlaidCompanyCardLogin(country: string, domain?: string, feed?: string) {
    read(READ_COMMANDS.OPEN_PLAID_CARDS_BANK_LOGIN, {...getPlaidLinkTokenParameters(), country, domain, feed}, startLogin());
}

/** Exchanges the token of a finished login for the accounts at that bank. */
export function openPlaidBankAccountSelector(publicToken: string, bankName: string, allowDebit: boolean, bankAccountID?: number) {
    read(
        READ_COMMANDS.OPEN_PLAID_BANK_ACCOUNT_SELECTOR,
        {publicToken, allowDebit, bank: bankName, bankAccountID},
        requestStates(PLAID_DATA, {
            optimistic: {isLoading: true, errors: null, bankName},
            success: {isLoading: false, errors: null},
            failure: failed(),
        }),
    );
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function importPlaidAccounts(
    publicToken: string,
    feed: string,
    feedName: string,
    country: string,
    domainName: string,
    plaidAccounts: string,
    statementPeriodEnd?: string,
    statementPeriodEndDay?: number,
    plaidAccessToken?: string,
) {
    // Somebody waits for a new login; nobody does for a refresh.
    const failureData = publicToken ? [mergeUpdate(LODEXKEYS.ADD_NEW_COMPANY_CARD, {errors: failed().errors})] : [];
    write(
        WRITE_COMMANDS.IMPORT_PLAID_ACCOUNTS,
        {
            publicToken,
            feed,
            feedName,
            country,
            domainName,
            plaidAccounts,
            statementPeriodEnd,
            statementPeriodEndDay,
            plaidAccessToken,
        },
        {failureData},
    );
}

/** Tells the service of a login that went wrong. After too many it switches bank logins off for a day. */
export function handlePlaidError(bankAccountID: number | undefined, error: unknown) {
    void write(WRITE_COMMANDS.BANK_ACCOUNT_HANDLE_PLAID_ERROR, {bankAccountID, error: String(error)});
}

export const setPlaidEvent = (eventName: string | null) => Lodex.set(PLAID_CURRENT_EVENT, eventName);

export async function clearPlaid() {
    await Promise.all([Lodex.set(PLAID_LINK_TOKEN, ''), setPlaidEvent(null), Lodex.set(PLAID_DATA, NO_LOGIN)]);
}

/** The last page that has begun a login at a bank. */
let lastHolder = 0;

/** For a page with such a login. The result forgets it, unless another page has come while this one was leaving: the login is that one's. */
export function holdPlaidLogin() {
    lastHolder += 1;
    const holder = lastHolder;
    return () => {
        if (holder === lastHolder) {
            void clearPlaid();
        }
    };
}
