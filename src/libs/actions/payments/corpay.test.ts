// @vitest-environment node
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {setupOf} from '../../../../service/commands/payments/setup';
import {TestClient} from '../../../../service/TestClient';
import {getService, loginOf, startSignedInClient} from '../../../../tests/signedInClient';
import {testWholeActions} from '../../../../tests/wholeAction';
import type {WholeAction} from '../../../../tests/wholeAction';
import * as actions from './corpay';

/**
 * One workspace serves the whole file, and its account moves on from test to test, so the order of
 * the tests matters.
 */
const HARBOR = '7A10C0FFEE0D1E01';
const HOLDER = {
    bankName: 'Reef Bank',
    accountHolderName: 'Pine',
    accountHolderAddress1: '1 Bay St',
    accountHolderCity: 'Perth',
    accountHolderPostal: '6000',
};
/**
 * The service answers with other spellings of these: the routing code comes back as 062000,
 * without its hyphen, and the nine digits of the account number as XXXXX6789, five of them masked.
 */
const BANK = {
    ...HOLDER,
    accountNumber: '123456789',
    routingCode: '062-000',
    accountHolderRegion: 'WA',
    accountHolderCountry: 'AU',
    country: 'AU',
    currency: 'AUD',
};
/**
 * Kept apart from the company because enabling global reimbursements sends these answers too,
 * without a name or an address.
 */
const PICKS = {
    businessRegistrationIncorporationNumber: '51824753556',
    applicantTypeId: '1',
    natureOfBusiness: '3',
    annualVolume: '2',
    tradeVolume: '1',
};
const COMPANY = {
    ...PICKS,
    companyName: 'Pine Pty',
    companyStreet: '1 Bay St',
    companyCity: 'Perth',
    companyPostalCode: '6000',
    businessContactNumber: '+61812345678',
    businessConfirmationEmail: 'a@example.com',
    taxIDEINNumber: '51824753556',
    businessType: '1',
};
const AGREED = {
    provideTruthfulInformation: true,
    agreeToTermsAndConditions: true,
    consentToPrivacyNotice: true,
    authorizedToBindClientToAgreement: true,
};
/**
 * Text already, since both the action and the bare command take `inputs` as a string. The company
 * stays an object: its action is given the object, and only the bare command needs it stringified.
 */
const SIGNER = JSON.stringify({
    signerFullName: 'A B',
    signerJobTitle: 'Director',
    signerDateOfBirth: '1980-02-03',
    signerCompleteResidentialAddress: '2 Bay St',
    downloadedPDSandFSG: true,
});
/**
 * The `a` within the keys is the owner's ID. It has to match `beneficialOwnerIDs` and the name of
 * the parameter that carries the proof.
 */
const OWNER = {
    anyIndividualOwn25PercentOrMore: true,
    beneficialOwner_a_fullName: 'A B',
    beneficialOwner_a_residentialAddress: '2 Bay St',
    beneficialOwner_a_dob: '1980-02-03',
    beneficialOwner_a_country: 'AU',
    beneficialOwner_a_ownershipPercentage: '60',
};
const proof = new File(['%PDF'], 'proof.pdf');

/**
 * Reads what the service holds, while `getACHData` reads what has reached this client. The two can
 * differ, as they do for the director who was asked.
 */
const getSetup = () => setupOf(getService().world, HARBOR);
/**
 * Gives 0 while no set-up has an account. The rows call it inside their functions, so that it is
 * read when they run, after the set-up has begun, and not when the list is built.
 */
const getID = () => getSetup().achData.bankAccountID ?? 0;
const getACHData = () => Lodex.getCached(LODEXKEYS.REIMBURSEMENT_ACCOUNT)?.achData;
/**
 * Used by two rows with the same answers, so that only the person who is signed in tells the first
 * director from the second.
 */
const sign = () =>
    actions.saveCorpayOnboardingDirectorInformation({
        inputs: SIGNER,
        bankAccountID: getID(),
        proofOfDirectors: proof,
        signerCopyOfID: proof,
        signerAddressProof: proof,
    });

/** The set-up's record is read by its page, not at the start. */
const row = (name: string, run: WholeAction['run'], more: Partial<WholeAction> = {}) => ({
    name,
    run,
    ignore: [/^reimbursementAccount\//],
    ...more,
});

/**
 * Sends a bare command from a client of its own, past the actions, and gives back the code of the
 * answer. Parameters come last, so a case could replace the account's ID.
 */
async function codeOf(person: string, command: string, parameters: Record<string, string>) {
    const client = await TestClient.signIn(getService(), loginOf(person));
    return (await client.send(command, {bankAccountID: `${getID()}`, ...parameters})).jsonCode;
}

beforeAll(async () => {
    const {stop} = await startSignedInClient();
    // The set-up has to start without an account, and in the currency of `BANK`: the service
    // refuses one that differs from the workspace's.
    getService().world.change((change) => change.merge(`policy_${HARBOR}`, {achAccount: null, outputCurrency: 'AUD'}));
    // Vitest runs a function returned from here once all tests of the file are over.
    return stop;
});

testWholeActions([
    row(
        'adding a personal account abroad for what invoices bring',
        () => {
            // The country replaces the one a holder would have at home. Without its spaces the
            // number has 22 characters, of which the last four stay readable behind 18 masked
            // ones.
            const values = {...HOLDER, accountNumber: 'DE89 3704 0044 0532 0130 00', swiftBicCode: 'COBADEFF', accountHolderCountry: 'DE'};
            const place = {bankAddressLine1: 'Markt 1', bankCity: 'Bonn', bankCountry: 'DE', bankCurrency: 'EUR'};
            return actions.createCorpayBankAccountForWalletFlow({...values, ...place}, 'Individual', 'DE', 'EFT', HARBOR);
        },
        {
            accepted: () => {
                // The new account's ID isn't known beforehand. The workspace's invoice settings
                // name it, and with it the account is found in the list.
                const receivingID = getPolicy(HARBOR)?.invoice?.bankAccount?.transferBankAccountID;
                const account = Lodex.getCached(LODEXKEYS.BANK_ACCOUNT_LIST)?.[`${receivingID}`];
                expect(account?.accountData?.accountNumber).toBe('XXXXXXXXXXXXXXXXXX3000');
            },
        },
    ),
    row(
        'enabling global reimbursements',
        () =>
            actions.enableGlobalReimbursementsForUSDBankAccount({
                inputs: JSON.stringify({...PICKS, ...AGREED}),
                achAuthorizationForm: proof,
                bankAccountID: 7001,
            }),
        {
            accepted: () =>
                expect(Lodex.getCached(LODEXKEYS.BANK_ACCOUNT_LIST)?.[7001]?.accountData?.additionalData?.hasGlobalReimbursements).toBe(
                    true,
                ),
        },
    ),
    row("beginning a workspace's account", () => actions.createCorpayBankAccount(BANK, HARBOR), {
        isSilent: true,
        accepted: () =>
            expect(getACHData()).toMatchObject({policyID: HARBOR, accountNumber: 'XXXXX6789', routingNumber: '062000', state: 'SETUP'}),
    }),
    row('describing the company', () => actions.saveCorpayOnboardingCompanyDetails(COMPANY, getID()), {
        accepted: () => expect(getACHData()?.corpay?.companyName).toBe('Pine Pty'),
    }),
    row(
        'correcting the account under its masked number',
        () => actions.createCorpayBankAccount({...BANK, accountNumber: 'XXXXX6789', bankName: 'Dune'}, HARBOR),
        {
            isSilent: true,
            // The masked number sent back leaves the account's number as it was, and the company
            // described in the row before is still there: the second call corrects the set-up
            // instead of beginning another.
            accepted: () =>
                expect(getACHData()).toMatchObject({bankName: 'Dune', accountNumber: 'XXXXX6789', corpay: {companyName: 'Pine Pty'}}),
        },
    ),
    row('naming the owners', () =>
        actions.saveCorpayOnboardingBeneficialOwners({
            inputs: JSON.stringify(OWNER),
            beneficialOwnerIDs: 'a',
            beneficialOwner_a_proofOfOwnership: proof,
            bankAccountID: getID(),
        }),
    ),
    row('signing as the first director', sign, {accepted: () => expect(getACHData()?.corpay?.hasAllSigners).toBe(false)}),
    row('asking a second director', () =>
        actions.askForCorpaySignerInformation({bankAccountID: getID(), secondSignerEmail: loginOf('zofia')}),
    ),
    row('reminding them', () => actions.sendReminderForCorpaySignerInformation({bankAccountID: getID()}), {
        // The request and the reminder are both on record, which makes two.
        accepted: () => expect(getSetup().signerRequests).toHaveLength(2),
    }),
]);

// These run between the two lists because the third case needs a set-up whose second director has
// been asked but hasn't signed. The company's details are those accepted before, so there it is
// the person who is refused.
test.each([
    ['a step by a plain member', 'zofia', 'SaveCorpayOnboardingCompanyDetails', {inputs: JSON.stringify(COMPANY)}],
    ['an owner without the proof', 'ilse', 'SaveCorpayOnboardingBeneficialOwner', {inputs: JSON.stringify(OWNER), beneficialOwnerIDs: 'a'}],
    ['the end before the second director', 'ilse', 'FinishCorpayBankAccountOnboarding', {inputs: JSON.stringify(AGREED)}],
    [
        'another currency than the workspace has',
        'ilse',
        'BankAccount_CreateCorpay',
        {policyID: HARBOR, inputs: JSON.stringify({...BANK, currency: 'EUR', swiftBicCode: 'COBADEFF'})},
    ],
])('the service refuses %s', async (_case, person, command, parameters) => {
    expect(await codeOf(person, command, parameters)).toBe(403);
});

testWholeActions([
    row('signing as the director who was asked', sign, {
        as: 'zofia',
        prepare: async () => {
            // Someone who was never asked sends the same answers first. The message is compared,
            // not just a code, to show that she is turned away for who she is and not for the
            // files she leaves out.
            const stranger = await TestClient.signIn(getService(), loginOf('lena'));
            const answer = await stranger.send('SaveCorpayOnboardingDirectorInformation', {inputs: SIGNER, bankAccountID: `${getID()}`});
            expect(answer.message).toBe('Not allowed here');
        },
        accepted: () => {
            // One signature settles the request together with its reminder, and `hasAllSigners`,
            // false after the first director, turns true.
            expect(getSetup()).toMatchObject({signerRequests: [], achData: {corpay: {hasAllSigners: true}}});
            // The director who was asked may sign, but the set-up's data doesn't reach their
            // client.
            expect(getACHData()).toBeUndefined();
        },
    }),
    row(
        'handing it all in',
        () =>
            actions.finishCorpayBankAccountOnboarding(
                {inputs: JSON.stringify(AGREED), achAuthorizationForm: proof, bankAccountID: getID()},
                HARBOR,
            ),
        {
            accepted: () => expect(getACHData()?.state).toBe('VERIFYING'),
        },
    ),
]);

test('the account opens once its review is over', async () => {
    // Only `Date.now` stands a minute ahead. Timers keep their real pace, so `waitFor` can go on
    // trying for up to ten seconds, and the clock is put back even if it gives up, or the next
    // test would run with the wrong time.
    const now = vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
    await vi.waitFor(() => expect(getSetup().achData.state).toBe('OPEN'), 10_000).finally(() => now.mockRestore());
    expect(getService().world.shared(`policy_${HARBOR}`).achAccount).toMatchObject({bankAccountID: getID(), reimburser: loginOf('ilse')});
});

test('only a proven login begins a set-up; another currency ends it, and takes its account off the list', async () => {
    const {world, accounts} = getService().service;
    // The account opened in the test before has to go from the workspace before another set-up can
    // be tried.
    world.change((change) => change.merge(`policy_${HARBOR}`, {achAccount: null}));
    const ilse = await TestClient.signIn(getService(), loginOf('ilse'));
    // Refused first, accepted second, with nothing but the login's state changed between. The
    // accepted one also leaves the set-up that the rest of the test ends.
    for (const validated of [false, true]) {
        world.change((change) => accounts.changePrivate(change, 5101, {validated}));
        const {jsonCode} = await ilse.send('BankAccount_CreateCorpay', {policyID: HARBOR, inputs: JSON.stringify(BANK)});
        expect(jsonCode).toBe(validated ? 200 : 403);
    }
    // Kept now, since the change of currency ends the set-up from which the ID is read.
    const begun = getID();
    expect(await codeOf('ilse', 'UpdateWorkspaceGeneralSettings', {policyID: HARBOR, currency: 'EUR'})).toBe(200);
    // Looks at the service's own record for the user, so the result doesn't depend on an update
    // reaching a client.
    expect(getService().record(loginOf('ilse'), LODEXKEYS.BANK_ACCOUNT_LIST)).not.toHaveProperty(`${begun}`);
});
