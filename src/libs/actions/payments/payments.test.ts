// @vitest-environment node
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getMissingForPayment} from '@src/libs/payments/getMissingForPayment';
import {getWorkspacesPaidFrom} from '@src/libs/payments/getWorkspacesPaidFrom';
import {formatPaymentMethods, listPayingAccounts, listTransferMethods, listWalletMethods} from '@src/libs/payments/PaymentUtils';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {getAll} from '@src/libs/server/Network/PersistedRequests';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {addPersonalAccount, bankAccountsOf, walletOf} from '../../../../service/commands/payments/accounts';
import {movementsOf} from '../../../../service/commands/payments/balance';
import {textOf} from '../../../../service/store/records';
import {TestClient} from '../../../../service/TestClient';
import {getService, loginOf, startSignedInClient, switchPerson, untilAnswered} from '../../../../tests/signedInClient';
import {leaveWorkspace} from '@src/libs/actions/workspaces/members/leaving';
import {testWholeActions} from '../../../../tests/wholeAction';
import {
    addPaymentCard,
    clearDeletePaymentMethodError,
    clearWalletError,
    getPaymentMethods,
    makeDefaultPaymentMethod,
    transferWalletBalance,
} from './PaymentMethodActions';
import {addPersonalBankAccount, deletePaymentBankAccount} from './personalBankAccount';
import {finishTrialIdentityCheck} from './trialProviders';
import {acceptWalletTerms, answerQuestionsForWallet, openOnfidoFlow, updatePersonalDetails, verifyIdentity} from './WalletActions';

const {USER_WALLET, BANK_ACCOUNT_LIST, FUND_LIST, WALLET_ADDITIONAL_DETAILS, WALLET_ONFIDO} = LODEXKEYS;
/**
 * The cases below that name no person work with these two accounts.
 */
const CHECKING = {methodID: 51011, accountType: 'bankAccount'} as const;
const SAVINGS = {methodID: 51012, accountType: 'bankAccount'} as const;

/**
 * Reads the cache at each call, so an assertion after an answer sees the new state.
 */
const getWallet = () => Lodex.getCached(USER_WALLET);
const getMethods = () => formatPaymentMethods(Lodex.getCached(BANK_ACCOUNT_LIST), Lodex.getCached(FUND_LIST));

/**
 * With this ssn the details lead on to the identity check without questions, as the test of
 * refused checks relies on. Cases that need the questions send '2222' instead.
 */
const DETAILS = {
    legalFirstName: 'Lena',
    legalLastName: 'Vos',
    addressStreet: '48 Cannery Wharf',
    addressCity: 'Portland',
    addressState: 'OR',
    addressZip: '97201',
    phoneNumber: '5035550142',
    dob: '1990-04-02',
    ssn: '4821',
};
/**
 * Filled by the prepare step of the identity case and read when its run step is called.
 */
let onfidoData = '';

/**
 * The city stays the same and the year decides whether the answers are right. The idNumber comes
 * from the cached record, so the details must have been answered before this is called.
 */
const answer = (year: string) =>
    answerQuestionsForWallet(
        [
            {question: 'city', answer: 'Portland'},
            {question: 'birthYear', answer: year},
        ],
        Lodex.getCached(WALLET_ADDITIONAL_DETAILS)?.idNumber ?? '',
    );

/**
 * Goes through a trial identity check with the given outcome and returns the JSON string that
 * verifyIdentity sends.
 */
async function checkIdentity(outcome: string) {
    openOnfidoFlow();
    // The token comes with the service's answer; without the wait, the check would be finished
    // with an empty one.
    await expect.poll(() => Lodex.getCached(WALLET_ONFIDO)?.sdkToken).toBeTruthy();
    const {sdkToken = '', applicantID} = Lodex.getCached(WALLET_ONFIDO) ?? {};
    return JSON.stringify({applicantID, checkID: await finishTrialIdentityCheck(sdkToken, outcome)});
}

// Vitest runs a function returned from beforeAll as the teardown, so returning stop ends the
// client after the last test.
beforeAll(async () => (await startSignedInClient()).stop);

// Lena's cases are the steps of one set-up and belong in this order: account, details, questions,
// identity check, terms. Each accepted step leaves the wallet where the next begins, with
// currentStep going from OnfidoStep to TermsStep to ActivateStep.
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
        // No amount is passed, since a transfer empties the wallet.
        accepted: () => expect(getWallet()?.currentBalance).toBe(0),
        ignore: ['walletTransfer'],
    },
    {
        name: 'deleting the default account',
        // Without the third argument the failure state spreads undefined, which adds no fields. It
        // sets just the errors and the pending mark on the account.
        run: () => deletePaymentBankAccount(SAVINGS.methodID),
        // The list is checked before the error is cleared, because the point is that a refused
        // deletion leaves the account usable while its error still shows.
        dismiss: () => {
            expect(listPayingAccounts(Lodex.getCached(BANK_ACCOUNT_LIST)).map(({methodID}) => methodID)).toContain(SAVINGS.methodID);
            clearDeletePaymentMethodError(BANK_ACCOUNT_LIST, SAVINGS.methodID);
        },
        // The wallet falls back to the account that remains instead of staying linked to a deleted
        // one.
        accepted: () => expect(getWallet()?.walletLinkedAccountID).toBe(CHECKING.methodID),
    },
    {
        name: 'adding a first account',
        as: 'lena',
        run: () =>
            addPersonalBankAccount({plaidAccountID: 'a', accountNumber: '1111222233330000', routingNumber: '011401533', isSavings: false}),
        // An array in toMatchObject must also match in length, so this proves that there is
        // exactly one account. It is the default though nobody chose it, and of its 16 digits the
        // last four are readable.
        accepted: () => expect(getMethods()).toMatchObject([{isDefault: true, accountData: {accountNumber: 'XXXXXXXXXXXX0000'}}]),
        ignore: ['personalBankAccount', 'currentStep'],
    },
    {
        name: 'sending the details for the wallet',
        as: 'lena',
        run: () => updatePersonalDetails({...DETAILS, ssn: '2222'}),
        accepted: () => expect(Lodex.getCached(WALLET_ADDITIONAL_DETAILS)?.questions).toHaveLength(2),
        ignore: [WALLET_ADDITIONAL_DETAILS],
    },
    {
        name: 'answering the questions',
        as: 'lena',
        // 1990 is the year of birth in DETAILS, so this is the right answer.
        run: () => answer('1990'),
        accepted: () => expect(getWallet()?.currentStep).toBe('OnfidoStep'),
        ignore: [WALLET_ADDITIONAL_DETAILS],
    },
    {
        name: 'sending the identity check',
        as: 'lena',
        // The check needs several round trips, which are done here so that the run step sends
        // nothing but the command under test.
        prepare: async () => {
            onfidoData = await checkIdentity('passed');
        },
        run: () => verifyIdentity({onfidoData}),
        accepted: () => expect(getWallet()?.currentStep).toBe('TermsStep'),
        ignore: [WALLET_ONFIDO, 'shouldShowFailedKYC'],
    },
    {
        name: 'accepting the terms',
        as: 'lena',
        run: () => acceptWalletTerms({hasAcceptedTerms: true}),
        // GOLD is the tier of an enabled wallet; the refused checks below must leave it at SILVER.
        accepted: () => expect(getWallet()).toMatchObject({tierName: 'GOLD', currentStep: 'ActivateStep'}),
        ignore: ['shouldShowFailedKYC'],
    },
]);

// Each row names a person, the outcome of the check and what the wallet must show after it. A
// different person per row keeps one outcome from colouring the next.
test.each([
    ['tomas', 'failed', {hasFailedOnfido: true}],
    ['amelie', 'pending', {isPendingOnfidoResult: true}],
    ['jonas', 'forged', {currentStep: 'OnfidoStep'}],
])('the terms do not enable the wallet of %s after a %s identity check', async (person, outcome, wallet) => {
    await switchPerson(person);
    updatePersonalDetails(DETAILS);
    await untilAnswered();
    // The forged case skips the trial check and sends a checkID that was never issued. The wallet
    // then stays at OnfidoStep, with the identity check still to be done.
    verifyIdentity({onfidoData: outcome === 'forged' ? '{"checkID":"made up"}' : await checkIdentity(outcome)});
    await untilAnswered();
    expect(getWallet()).toMatchObject(wallet);
    // The terms are sent even though the identity check hasn't been passed, so the tier below
    // shows whether accepting them alone would be enough.
    acceptWalletTerms({hasAcceptedTerms: true});
    await untilAnswered();
    expect(getWallet()?.tierName).toBe('SILVER');
});

test('three wrong answers end the identity check', async () => {
    await switchPerson('priya');
    updatePersonalDetails({...DETAILS, ssn: '2222'});
    await untilAnswered();
    // The first year comes up twice, so attempts are counted and not different answers. The error
    // code must be absent before the first, second and third answer and present after the third,
    // which fixes the limit at exactly three.
    for (const year of ['1987', '1992', '1987']) {
        expect(getWallet()?.errorCode).toBeUndefined();
        answer(year);
        // Without this wait the next round would look at the error code before the service had
        // judged the answer.
        await untilAnswered();
    }
    expect(getWallet()?.errorCode).toBe('kycFailed');
});

test('a card never waits in the queue, and only its last digits come back', async () => {
    await switchPerson('zofia');
    const card = {
        cardNumber: '4000 0566 5566 5556',
        expirationDate: '12/99',
        securityCode: '123',
        nameOnCard: 'Z',
        addressZipCode: '10001',
    };
    // Not awaited yet, because the queue has to be inspected while the request is under way. After
    // the answer it would be empty in any case and the check would prove nothing.
    const sent = addPaymentCard(5102, card as Parameters<typeof addPaymentCard>[1]);
    expect(getAll()).toEqual([]);
    await sent;
    // The 16 digits come back as twelve X and 5556, without the spaces, and the year 99 is read as
    // 2099. Polling allows for the list arriving after the command's own answer.
    await expect.poll(() => getMethods().at(-1)?.accountData).toMatchObject({cardNumber: 'XXXXXXXXXXXX5556', cardYear: 2099});
    const known = getMethods();
    // Repeating the same card stands for a client that missed the first answer; the list must stay
    // equal, without a second entry.
    await addPaymentCard(5102, card as Parameters<typeof addPaymentCard>[1]);
    expect(getMethods(), 'a card whose answer was lost comes again').toEqual(known);
});

/**
 * Puts an account straight into the service's data, because addPersonalBankAccount has no
 * parameters for the currency or for allowDebit. The result is the new account's ID. Tests that
 * then read the client's records call switchPerson after it.
 */
const open = (accountID: number, currency: string, allowDebit: boolean) =>
    getService().world.change((change) =>
        addPersonalAccount(
            {service: getService().service, change},
            accountID,
            {accountNumber: '12345678', allowDebit, additionalData: {currency}},
            false,
        ),
    );

test('the wallet neither draws on an account in another currency nor pays into one', async () => {
    await switchPerson('astrid');
    const {world} = getService();
    // Both accounts allow debits, so the currency alone explains why the first isn't linked to the
    // wallet and the second is.
    open(5124, 'EUR', true);
    expect(walletOf(world, 5124).walletLinkedAccountID).toBeUndefined();
    open(5124, 'USD', true);
    expect(walletOf(world, 5124).walletLinkedAccountID).toBeDefined();

    // Opened before the sign-in, so that the client's list holds both accounts when it is taken
    // apart below.
    open(5106, 'EUR', true);
    await switchPerson('ngozi');
    const [home, abroad] = getMethods();
    // Neither request may change anything: the balance stays at 1500 and the wallet stays linked
    // to the home account.
    transferWalletBalance(abroad!);
    makeDefaultPaymentMethod(abroad!.methodID, 0, home, abroad);
    await untilAnswered();
    expect(walletOf(world, 5106)).toMatchObject({currentBalance: 1500, walletLinkedAccountID: home?.methodID});
    // Only the EUR account is left after this, and the wallet would rather have no linked account
    // than fall back to that one.
    deletePaymentBankAccount(home!.methodID);
    await untilAnswered();
    expect(walletOf(world, 5106).walletLinkedAccountID).toBeUndefined();
});

test('an account that only receives money takes the balance, but pays neither a debt nor an invoice', async () => {
    await switchPerson('mira');
    const {world} = getService();
    // Emptying the list makes the account opened next the only one, so the expected lists can be
    // exact. The GOLD tier rules out the wallet itself as the reason for a refusal.
    world.change((change) => {
        change.setOwn(5201, BANK_ACCOUNT_LIST, null);
        change.setOwn(5201, USER_WALLET, {tierName: 'GOLD', currentBalance: 100});
    });
    const {result: methodID} = open(5201, 'USD', false);
    // Signing in again brings the account, which was added in the service, into the client's
    // records.
    await switchPerson('mira');
    expect(walletOf(world, 5201).walletLinkedAccountID).toBeUndefined();
    // As a tuple the pair can be spread into functions that take two parameters.
    const records = [Lodex.getCached(BANK_ACCOUNT_LIST), Lodex.getCached(FUND_LIST)] as const;
    // An account without debits is missing from the lists for paying and for the wallet, and turns
    // up for transfers alone.
    expect([listPayingAccounts(records[0]), listWalletMethods(...records), listTransferMethods(...records)]).toMatchObject([
        [],
        [],
        [{methodID}],
    ]);

    // Sends commands directly to the service, so the status codes are its own decisions and don't
    // depend on what the client's lists offer.
    const mira = await TestClient.signIn(getService(), loginOf('mira'));
    const send = async (command: string, parameters: Record<string, string>) => (await mira.send(command, parameters)).jsonCode;
    const bankAccountID = String(methodID);
    const [invoice, policyID] = [{reportID: '4200000000000203', paymentMethodType: 'Tallivo'}, '7A10C0FFEE0D1E02'];
    // Makes the workspace the receiver of the invoice and gives it a bank account, which lets the
    // invoice be paid without naming one.
    world.change((change) => {
        change.merge(`policy_${policyID}`, {achAccount: {bankAccountID: 9}});
        change.merge(`report_${textOf(world.report(invoice.reportID)?.parentReportID)}`, {invoiceReceiver: {type: 'policy', policyID}});
    });
    // The amount is one more than the balance of 100, so the wallet would have to draw the missing
    // 1 from a linked account, and there is none.
    const money = {amount: '101', currency: 'USD', recipientAccountID: '5101'};
    // The awaits run one after another, and their order counts. The two PayInvoice calls differ in
    // the bank account alone, and the refused one comes first, while the invoice is still unpaid.
    // The transfer comes last because it empties the wallet.
    expect([
        await send('MakeDefaultPaymentMethod', {bankAccountID}),
        await send('PayInvoice', {...invoice, bankAccountID}),
        await send('PayInvoice', invoice),
        await send('SendMoneyWithWallet', {...money, paymentMethodType: 'Tallivo', transactionID: '71'}),
        await send('TransferWalletBalance', {bankAccountID}),
    ]).toEqual([403, 403, 200, 403, 200]);
});

test('a wallet whose card has expired draws on the next account that can pay', async () => {
    const {world} = getService();
    const amelie = await TestClient.signIn(getService(), loginOf('amelie'));
    const accountID = getService().service.accounts.find(loginOf('amelie')) ?? 0;
    const {result: methodID} = open(accountID, 'USD', true);
    // This has to follow the opening of the account, which may link itself to the wallet; here the
    // link is set to the card that expired in January 2020. The bank list is cut down to the new
    // account, so there is one candidate to fall back on.
    world.change((change) => {
        change.setOwn(accountID, BANK_ACCOUNT_LIST, {[methodID]: bankAccountsOf(world, accountID)[methodID]});
        change.setOwn(accountID, FUND_LIST, {5: {methodID: 5, accountData: {cardMonth: 1, cardYear: 2020}}});
        change.setOwn(accountID, USER_WALLET, {tierName: 'GOLD', currentBalance: 100, walletLinkedAccountID: 5});
    });
    const money = {amount: '101', currency: 'USD', recipientAccountID: '5101', paymentMethodType: 'Tallivo', transactionID: '72'};
    expect(await amelie.send('SendMoneyWithWallet', money)).toMatchObject({jsonCode: 200});
    // Of the 101 sent, 100 came from the balance, which leaves 0, and 1 from the new account,
    // which is now the linked one.
    expect(walletOf(world, accountID)).toMatchObject({currentBalance: 0, walletLinkedAccountID: methodID});
});

test('whoever deletes an account is told which workspaces pay from it, also once they have left them', async () => {
    const {world} = getService();
    const [policyID, tomas] = ['7A10C0FFEE0D1E01', 5103];
    // Account 8 is entered both as the person's own and as the one the workspace pays from; the
    // name is found through this match.
    world.change((change) => {
        change.mergeOwn(tomas, BANK_ACCOUNT_LIST, {8: {methodID: 8}});
        change.merge(`policy_${policyID}`, {achAccount: {bankAccountID: 8}});
    });
    await switchPerson('tomas');
    expect(getWorkspacesPaidFrom(8)).toEqual(['Harbor & Pine']);
    leaveWorkspace(policyID);
    // Polls both facts together: the workspace itself is gone from the client, yet its name is
    // still known for account 8.
    const expectNamed = () => expect.poll(() => [getPolicy(policyID), getWorkspacesPaidFrom(8)]).toEqual([undefined, ['Harbor & Pine']]);
    await expectNamed();
    // Signs in once more and asks for the payment methods again, so the name must also be there
    // for somebody who was no longer a member at sign-in.
    await switchPerson('tomas');
    getPaymentMethods();
    await expectNamed();
});

test('an instant transfer to a card costs a fee, which the statement names', async () => {
    await switchPerson('mira');
    const {world} = getService();
    // Replaces both records, so nothing from the earlier test with the same person, such as its
    // balance, affects the sums.
    world.change((change) => {
        change.setOwn(5201, FUND_LIST, {77: {methodID: 77, accountData: {fundID: 77, addressName: 'Debit card'}}});
        change.setOwn(5201, USER_WALLET, {tierName: 'GOLD', currentBalance: 24810});
    });
    transferWalletBalance({accountType: 'debitCard', methodID: 77});
    await untilAnswered();
    expect(getWallet()?.currentBalance).toBe(0);
    // The fee is taken out of the balance and not added to it: 24437 reaches the card and 373 is
    // the fee, together the 24810 that were there. Only the last two movements are compared, since
    // the person may have earlier ones.
    expect(movementsOf(world, 5201).slice(-2)).toMatchObject([
        {kind: 'transferred', amount: -24437},
        {kind: 'fee', amount: -373},
    ]);
});

test('an account that is not validated can neither add a bank account nor begin the wallet', async () => {
    await switchPerson('omar');
    const {world, accounts} = getService().service;
    // The change comes after the sign-in, so the service has to judge the commands by its present
    // data.
    world.change((change) => accounts.changePrivate(change, 5112, {validated: false}));
    addPersonalBankAccount({plaidAccountID: 'a', accountNumber: '1111222233330000', routingNumber: '011401533', isSavings: false});
    updatePersonalDetails(DETAILS);
    await untilAnswered();
    // The one account is the one he had before. A successful addition would also have set
    // currentStep, so the undefined step below speaks for the refusal of both commands.
    expect(getMethods()).toHaveLength(1);
    expect(getWallet()?.currentStep).toBeUndefined();
});

/**
 * The account of the rows that get past the bank account check. It must be open and also allow
 * debits: the row with an open account that lacks allowDebit still misses a bank account, even
 * with a GOLD wallet.
 */
const personal = {1: {accountData: {state: 'OPEN' as const, allowDebit: true}}};

// For a debt between people the account is asked for first and the wallet's tier after it; another
// payment type lacks nothing. For an expense report a personal account doesn't count, and the
// workspace's own must be OPEN, not PENDING. An undefined result means that nothing is missing.
test.each([
    ['iou', {paymentType: 'Elsewhere'}, undefined],
    ['iou', {}, 'bankAccount'],
    ['iou', {bankAccountList: {1: {accountData: {state: 'OPEN', type: 'BUSINESS'}}}}, 'bankAccount'],
    ['iou', {bankAccountList: {1: {accountData: {state: 'OPEN'}}}, wallet: {tierName: 'GOLD'}}, 'bankAccount'],
    ['iou', {bankAccountList: personal, wallet: {tierName: 'SILVER'}}, 'wallet'],
    ['iou', {bankAccountList: personal, wallet: {tierName: 'GOLD'}}, undefined],
    ['expense', {bankAccountList: personal}, 'businessBankAccount'],
    ['expense', {policy: {achAccount: {bankAccountID: 1, state: 'PENDING'}} as Policy}, 'businessBankAccount'],
    ['expense', {policy: {achAccount: {bankAccountID: 1, state: 'OPEN'}} as Policy}, undefined],
] as const)('paying an %s report with %j lacks %s', (type, records, missing) => {
    // A row's records are spread last and replace these defaults, so each row names just what it
    // has.
    const nothing = {policy: undefined, paymentType: 'Tallivo', wallet: undefined, bankAccountList: undefined, fundList: undefined};
    expect(getMissingForPayment({...nothing, iouReport: {reportID: '1', type}, ...records})).toBe(missing);
});
