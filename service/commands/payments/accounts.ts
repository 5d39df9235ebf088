import {randomInt} from 'node:crypto';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {BankAccount, BankAccountData, BankAccountList, Fund, FundList} from '@src/types/lodex/payments/BankAccount';
import type {UserWallet} from '@src/types/lodex/payments/Wallet';
import {over, when} from '../../access';
import {reportOf, settleReport} from '../../books';
import type {Books} from '../../books';
import {fieldsAt} from '../../store/records';
import type {World} from '../../store/World';
import {newestEntryOf, tellOfPayment} from '../expenses/deciding/shared';
import {exportByItself} from '../expenses/exporting/accounting';

const {BANK_ACCOUNT_LIST, FUND_LIST, USER_WALLET} = LODEXKEYS;

export const bankAccountsOf = (world: World, accountID: number) => fieldsAt(world.view(accountID, BANK_ACCOUNT_LIST)) as BankAccountList;
export const fundsOf = (world: World, accountID: number) => fieldsAt(world.view(accountID, FUND_LIST)) as FundList;
export const walletOf = (world: World, accountID: number): UserWallet => fieldsAt(world.view(accountID, USER_WALLET));

export const isOpenPersonalAccount = ({accountData}: BankAccount) =>
    accountData?.state === CONST.BANK_ACCOUNT.STATE.OPEN && accountData.type !== CONST.BANK_ACCOUNT.TYPE.BUSINESS;

/** Some accounts only receive money. */
const allowsDebit = ({accountData}: BankAccount) => accountData?.allowDebit === true;

/** The wallet holds dollars, so it neither draws on an account in another currency nor pays into one. */
export const takesBalance = (account: BankAccount) =>
    isOpenPersonalAccount(account) && (account.accountData?.additionalData?.currency ?? CONST.CURRENCY.USD) === CONST.CURRENCY.USD;

export const fundsWallet = (account: BankAccount) => takesBalance(account) && allowsDebit(account);

/** An account that is still being set up stands in its holder's list, but no money may move through it. */
const openAccountOf = (world: World, accountID: number, bankAccountID = '') =>
    Object.values(bankAccountsOf(world, accountID)).find(
        ({methodID, accountData}) => String(methodID) === bankAccountID && accountData?.state === CONST.BANK_ACCOUNT.STATE.OPEN,
    );

export const ownsOpenAccount = when<'bankAccountID'>(
    ({service, accountID, text}) => !!openAccountOf(service.world, accountID, text('bankAccountID')),
);

export function canPayFrom(world: World, accountID: number, bankAccountID: string | undefined): boolean {
    const account = openAccountOf(world, accountID, bankAccountID);
    return !!account && allowsDebit(account);
}

/** A debit card is good until the end of the month that stands on it. */
const hasExpired = ({accountData: {cardYear = Infinity, cardMonth = 0} = {}}: Fund) => Date.UTC(cardYear, cardMonth) <= Date.now();

/** Whether this is a debit card of somebody's, or an account that suits. */
export function ownsMethod(
    world: World,
    accountID: number,
    methodID: number | undefined,
    suits: (account: BankAccount) => boolean,
): boolean {
    const account = bankAccountsOf(world, accountID)[methodID ?? ''];
    const card = fundsOf(world, accountID)[methodID ?? ''];
    return account ? suits(account) : !!card && !hasExpired(card);
}
export const ownsBankAccount = over('bankAccountID', ({service, accountID}, id) =>
    Object.hasOwn(bankAccountsOf(service.world, accountID), id),
);
export const ownsFund = over('fundID', ({service, accountID}, id) => Object.hasOwn(fundsOf(service.world, accountID), id));

export const newMethodID = () => randomInt(10 ** 8, 10 ** 9);

/** The service keeps no more of a number than this. */
export const mask = (number: string) => `${'X'.repeat(Math.max(number.length - 4, 4))}${number.slice(-4)}`;

/** Makes one method the one that the wallet draws on and pays into; without one the wallet has none. */
export function linkWallet({service: {world}, change}: Books, accountID: number, methodID: number | undefined) {
    const marks = (list: BankAccountList | FundList) =>
        Object.fromEntries(Object.keys(list).map((id) => [id, {isDefault: Number(id) === methodID}]));
    const funds = fundsOf(world, accountID);
    const type = methodID && methodID in funds ? CONST.PAYMENT_METHODS.DEBIT_CARD : CONST.PAYMENT_METHODS.PERSONAL_BANK_ACCOUNT;
    change.mergeOwn(accountID, BANK_ACCOUNT_LIST, marks(bankAccountsOf(world, accountID)));
    change.mergeOwn(accountID, FUND_LIST, marks(funds));
    change.mergeOwn(accountID, USER_WALLET, {walletLinkedAccountID: methodID ?? null, walletLinkedAccountType: methodID ? type : null});
}

/** Gives the account or card that the wallet draws on. Where that is gone, or has expired, the next one takes its place. */
export function findFunding(books: Books, accountID: number): number | undefined {
    const {world} = books.service;
    const linkedID = walletOf(world, accountID).walletLinkedAccountID;
    const others = [bankAccountsOf, fundsOf].flatMap((listOf) => Object.keys(listOf(world, accountID)).map(Number));
    const methodID = [linkedID, ...others].find((id) => ownsMethod(world, accountID, id, fundsWallet));
    if (methodID !== linkedID) {
        linkWallet(books, accountID, methodID);
    }
    return methodID;
}

/** Payments that only waited for somewhere to go. */
export function releasePayments(books: Books, accountID: number) {
    const {world} = books.service;
    for (const report of world.homesOf(accountID, 'report_').map((reportID) => reportOf(world, reportID))) {
        if (report?.isWaitingOnBankAccount && report.ownerAccountID === accountID) {
            books.change.merge(`${LODEXKEYS.DARUZUZION.REPORT}${report.reportID}`, {
                isWaitingOnBankAccount: false,
                stateNum: CONST.REPORT.STATE_NUM.APPROVED,
                statusNum: CONST.REPORT.STATUS_NUM.REIMBURSED,
            });
            const payerID = Number(newestEntryOf(world, report.reportID, CONST.REPORT.ACTIONS.TYPE.REIMBURSEMENT_QUEUED)?.actorAccountID);
            tellOfPayment({...books, accountID: payerID}, report, CONST.IOU.PAYMENT_TYPE.VBBA);
            settleReport(books, report.reportID);
            exportByItself(books, report.reportID);
        }
    }
}

/** Opens a personal account, at home or abroad, and gives its ID. The first one that can pay dollars becomes the wallet's. */
export function addPersonalAccount(
    books: Books,
    accountID: number,
    data: BankAccountData & {accountNumber: string},
    isSavings: boolean,
): number {
    const methodID = newMethodID();
    const accountData = {
        ...data,
        bankAccountID: methodID,
        accountNumber: mask(data.accountNumber),
        state: CONST.BANK_ACCOUNT.STATE.OPEN,
        defaultCredit: true,
    };
    books.change.mergeOwn(accountID, BANK_ACCOUNT_LIST, {[methodID]: {methodID, isSavings, isDefault: false, accountData}});
    findFunding(books, accountID);
    releasePayments(books, accountID);
    return methodID;
}
