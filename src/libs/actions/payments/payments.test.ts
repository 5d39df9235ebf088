// @vitest-environment node
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getMissingForPayment} from '@src/libs/payments/getMissingForPayment';
import {formatPaymentMethods} from '@src/libs/payments/PaymentUtils';
import {getAll} from '@src/libs/server/Network/PersistedRequests';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {startSignedInClient, switchPerson} from '../../../../tests/signedInClient';
import {testWholeActions} from '../../../../tests/wholeAction';
import {
    addPaymentCard,
    clearDeletePaymentMethodError,
    clearWalletError,
    makeDefaultPaymentMethod,
    transferWalletBalance,
} from './PaymentMethodActions';
import {addPersonalBankAccount, deletePaymentBankAccount} from './personalBankAccount';

const {USER_WALLET, BANK_ACCOUNT_LIST, FUND_LIST} = LODEXKEYS;
const CHECKING = {methodID: 51011, accountType: 'bankAccount'} as const;
const SAVINGS = {methodID: 51012, accountType: 'bankAccount'} as const;

const getWallet = () => Lodex.getCached(USER_WALLET);
const getMethods = () => formatPaymentMethods(Lodex.getCached(BANK_ACCOUNT_LIST), Lodex.getCached(FUND_LIST));

beforeAll(async () => (await startSignedInClient()).stop);

testWholeActions([
    {
        name: 'choosing the default account',
        run: () => makeDefaultPaymentMethod(SAVINGS.methodID, 0, CHECKING, SAVINGS),
        shows: () => expect(getWallet()?.walletLinkedAccountID).toBe(SAVINGS.methodID),
        dismiss: clearWalletError,
    },
    {
        name: 'transferring the balance',
        run: () => transferWalletBalance(SAVINGS),
        accepted: () => expect(getWallet()?.currentBalance).toBe(0),
        ignore: ['walletTransfer'],
    },
    {
        name: 'deleting the default account',
        run: () => deletePaymentBankAccount(SAVINGS.methodID),
        dismiss: () => clearDeletePaymentMethodError(BANK_ACCOUNT_LIST, SAVINGS.methodID),
        accepted: () => expect(getWallet()?.walletLinkedAccountID).toBe(CHECKING.methodID),
    },
    {
        name: 'adding a first account',
        as: 'lena',
        run: () =>
            addPersonalBankAccount({plaidAccountID: 'a', accountNumber: '1111222233330000', routingNumber: '011401533', isSavings: false}),
        accepted: () => expect(getMethods()).toMatchObject([{isDefault: true, accountData: {accountNumber: 'XXXXXXXXXXXX0000'}}]),
        ignore: ['personalBankAccount', 'currentStep', 'lastPaymentMethod'],
    },
]);

test('a card never waits in the queue, and only its last digits come back', async () => {
    await switchPerson('zofia');
    const card = {
        cardNumber: '4000 0566 5566 5556',
        expirationDate: '12/99',
        securityCode: '123',
        nameOnCard: 'Z',
        addressZipCode: '10001',
    };
    const sent = addPaymentCard(5102, card as Parameters<typeof addPaymentCard>[1]);
    expect(getAll()).toEqual([]);
    await sent;
    await expect.poll(() => getMethods().at(-1)?.accountData).toMatchObject({cardNumber: 'XXXXXXXXXXXX5556', cardYear: 2099});
});

const personal = {1: {accountData: {state: 'OPEN' as const}}};

test.each([
    ['iou', {paymentType: 'Elsewhere'}, undefined],
    ['iou', {}, 'bankAccount'],
    ['iou', {bankAccountList: {1: {accountData: {state: 'OPEN', type: 'BUSINESS'}}}}, 'bankAccount'],
    ['iou', {bankAccountList: personal, wallet: {tierName: 'SILVER'}}, 'wallet'],
    ['iou', {bankAccountList: personal, wallet: {tierName: 'GOLD'}}, undefined],
    ['expense', {bankAccountList: personal}, 'businessBankAccount'],
    ['expense', {policy: {achAccount: {bankAccountID: 1, state: 'PENDING'}} as Policy}, 'businessBankAccount'],
    ['expense', {policy: {achAccount: {bankAccountID: 1, state: 'OPEN'}} as Policy}, undefined],
] as const)('paying an %s report with %j lacks %s', (type, records, missing) => {
    const nothing = {policy: undefined, paymentType: 'Tallivo', wallet: undefined, bankAccountList: undefined, fundList: undefined};
    expect(getMissingForPayment({...nothing, iouReport: {reportID: '1', type}, ...records})).toBe(missing);
});
