// @vitest-environment node
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {clearErrors} from '@src/libs/actions/interface/FormActions';
import {setWorkspaceReimbursement} from '@src/libs/actions/workspaces';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {setupOf} from '../../../../service/commands/payments/setup';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {getService, ILSE, startSignedInClient, switchPerson, untilAnswered} from '../../../../tests/signedInClient';
import {readStore} from '../../../../tests/storeLeaves';
import {testWholeActions} from '../../../../tests/wholeAction';
import type {WholeAction} from '../../../../tests/wholeAction';
import * as actions from './businessBankAccount';
import {saveCorpayOnboardingCompanyDetails} from './corpay';
import {handlePlaidError, holdPlaidLogin, openPlaidBankLogin} from './PlaidActions';
import {finishTrialIdentityCheck} from './trialProviders';

const HARBOR = '7A10C0FFEE0D1E01';
/**
 * The client may keep the last four digits: 000123456789 has twelve, so it comes back as eight X
 * and 6789.
 */
const NUMBERS = {routingNumber: '011401533', accountNumber: '000123456789'};
/**
 * The requestor and the owner share these values, so one search for the surname, birth date or
 * digits covers both. Their streets differ, 1 Quay and 2 Quay, and the company's is 3 Quay, which
 * lets the privacy test tell personal addresses from the company's.
 */
const PERSON = {firstName: 'Ilse', lastName: 'Brandt', dob: '1984-03-09', ssnLast4: '4821'};
const REQUESTOR = {
    ...PERSON,
    requestorAddressStreet: '1 Quay',
    requestorAddressCity: 'Portland',
    requestorAddressState: 'OR',
    requestorAddressZipCode: '97201',
};
const OWNER = {...PERSON, key: '1', street: '2 Quay', city: 'Portland', state: 'OR', zipCode: '97201'};
const COMPANY = {
    companyName: 'Pine LLC',
    companyTaxID: '123456789',
    website: 'https://pine.example',
    companyPhone: '5032261211',
    addressStreet: '3 Quay',
    addressCity: 'Portland',
    addressState: 'OR',
    addressZipCode: '97201',
    incorporationType: 'LLC',
    incorporationDate: '2015-06-01',
    incorporationState: 'OR',
    industryCode: '541430',
};
const AGREED = {isAuthorizedToUseBankAccount: true, certifyTrueInformation: true, acceptTermsAndConditions: true};

const getAccount = () => Lodex.getCached(LODEXKEYS.REIMBURSEMENT_ACCOUNT);
/**
 * Falls back to 0 while the client holds no account, which is what connecting sends for a set-up
 * that has none yet.
 */
const getID = () => getAccount()?.achData?.bankAccountID ?? 0;
const getWorkspaceAccount = () => Lodex.getCached(`policy_${HARBOR}`)?.achAccount;
/**
 * Reads the deposits from the service's own record and turns cents into dollars: 11 and 27 become
 * 0.11 and 0.27.
 */
const getAmounts = () => (setupOf(getService().world, HARBOR).deposits ?? []).map((cents) => cents / 100);

/**
 * Ends the check that belongs to the token now in the store, so the requestor has to be saved
 * first. The pair it returns is what verifyIdentityForBankAccount sends.
 */
async function finishCheck(outcome: string) {
    const checkID = await finishTrialIdentityCheck(Lodex.getCached(LODEXKEYS.ONFIDO_TOKEN) ?? '', outcome);
    return {checkID, applicantID: Lodex.getCached(LODEXKEYS.ONFIDO_APPLICANT_ID)};
}

/**
 * Each entry is a function so that getID() is read when the step runs. The ID changes as accounts
 * are begun and given up, and a value taken here would be stale.
 */
const steps = {
    open: () => actions.openReimbursementAccountPage('', '', '', HARBOR),
    startOver: () => actions.startOverUSDBankAccountSetup(getID(), HARBOR),
    connect: () => actions.connectBankAccountManually(getID(), NUMBERS, HARBOR),
    person: (changes = {}) => actions.updatePersonalInformationForBankAccount(getID(), {...REQUESTOR, ...changes}, HARBOR),
    identity: async (outcome = 'passed') => actions.verifyIdentityForBankAccount(getID(), await finishCheck(outcome), HARBOR),
    company: () => actions.updateCompanyInformationForBankAccount(getID(), COMPANY, HARBOR),
    owners: () =>
        actions.updateBeneficialOwnersForBankAccount(
            getID(),
            {ownsMoreThan25Percent: false, beneficialOwners: JSON.stringify([OWNER])},
            HARBOR,
        ),
    contract: () => actions.acceptACHContractForBankAccount(getID(), AGREED, HARBOR),
    // The default is worked out on each call, after the contract has led to the deposits. The
    // amounts go in reverse, 0.11 and 0.27 as "0.27,0.11", so success shows that their order does
    // not matter.
    validate: (amounts = getAmounts().toReversed()) => actions.validateBankAccount(getID(), amounts.join(), HARBOR),
};

/**
 * Runs the steps strictly one after another. A step's promise may settle before the service has
 * answered, and the next step needs the ID and state from that answer. Steps are called without
 * arguments, so one that needs its own is wrapped in an arrow function.
 */
async function walk(...todo: ReadonlyArray<() => unknown>) {
    for (const step of todo) {
        await step();
        await untilAnswered();
    }
}

/** The record is asked for by its page, so no start brings it. */
const row = (name: string, run: () => unknown, achData: object, more?: Partial<WholeAction>): WholeAction => ({
    name,
    run,
    dismiss: () => clearErrors(LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM),
    // Compares only the named fields, so achData may hold more. The first pattern below matches
    // reimbursementAccount/achData but, through its lookahead, not reimbursementAccount/errors.
    accepted: () => expect(getAccount()?.achData).toMatchObject(achData),
    ignore: [/^reimbursementAccount\/(?!errors)/, /^onfido/],
    ...more,
});

// Vitest runs a function returned from beforeAll once the tests are over, so handing back stop
// ends the client. The tests of this suite share that one client, which is why most of them start
// over first.
beforeAll(async () => (await startSignedInClient()).stop);

/**
 * Filled by a row's prepare and read later by its run or shows. Those are arrow functions, since a
 * value read while the table is built would still be the empty start.
 */
let checkResult = {};
let begunID = 0;
// The rows follow the order of the set-up. Those without a prepare rely on what the rows before
// them left, so moving one breaks the ones after it.
testWholeActions([
    row(
        'disconnecting',
        steps.startOver,
        {state: 'SETUP'},
        {prepare: steps.open, shows: () => expect(getWorkspaceAccount()).toBeUndefined()},
    ),
    row(
        'giving up an account that was only begun',
        steps.startOver,
        {state: 'SETUP'},
        {
            prepare: async () => {
                await walk(steps.connect);
                // Kept aside because the account is gone from the record after starting over, and
                // getID() could no longer name it.
                begunID = getID();
                // Proves that the entry was there; otherwise its absence afterwards would show
                // nothing.
                expect(Lodex.getCached(LODEXKEYS.BANK_ACCOUNT_LIST)).toHaveProperty(`${begunID}`);
            },
            shows: () => expect(Lodex.getCached(LODEXKEYS.BANK_ACCOUNT_LIST)).not.toHaveProperty(`${begunID}`),
        },
    ),
    row('sending the numbers', steps.connect, {accountNumber: 'XXXXXXXX6789', currentStep: 'RequestorStep'}),
    row('saving the requestor', steps.person, REQUESTOR),
    row(
        'proving the identity',
        () => actions.verifyIdentityForBankAccount(getID(), checkResult, HARBOR),
        {isOnfidoSetupComplete: true, currentStep: 'CompanyStep'},
        {prepare: async () => (checkResult = await finishCheck('passed'))},
    ),
    row('saving the company', steps.company, {...COMPANY, currentStep: 'BeneficialOwnersStep'}),
    row('saving the owners', steps.owners, {beneficialOwners: [OWNER], currentStep: 'ACHContractStep'}),
    row('accepting the contract', steps.contract, {state: 'PENDING', currentStep: 'ValidationStep'}),
    row('sending the test amounts', steps.validate, {state: 'OPEN'}),
]);

/**
 * The identity step is left out between the two lists so that each test can choose how the check
 * ends.
 */
const begin = [steps.open, steps.startOver, steps.connect, steps.person];
const rest = [steps.company, steps.owners, steps.contract];

test("an account's whole number is gone from the client once it is sent", async () => {
    await walk(steps.open, steps.startOver, () => actions.updateReimbursementAccountDraft(NUMBERS), steps.connect);
    expect(getAccount()?.achData?.accountNumber).toBe('XXXXXXXX6789');
    // The whole store is turned into text, so a copy under any key is found, including the draft
    // filled just before.
    expect(JSON.stringify([...(await readStore())])).not.toContain(NUMBERS.accountNumber);
});

// After a failed check the company step is sent but not taken, so its name stays undefined.
test('no step can be left out, and a check holds only for the person who passed it', async () => {
    await walk(...begin, () => steps.identity('failed'));
    expect(getAccount()?.achData?.isOnfidoSetupComplete).toBe(false);
    await walk(steps.company);
    expect(getAccount()?.achData?.companyName).toBeUndefined();

    await walk(steps.person);
    const result = await finishCheck('passed');
    // Holds on to one result so that it can be sent twice. The first time it counts, yet the
    // contract alone cannot skip the company and the owners. After the surname changes, the same
    // result no longer proves anything and the later steps leave the state at SETUP.
    const prove = () => actions.verifyIdentityForBankAccount(getID(), result, HARBOR);
    await walk(prove, steps.contract);
    expect(getAccount()?.achData).toMatchObject({state: 'SETUP', isOnfidoSetupComplete: true});
    await walk(() => actions.updatePersonalInformationForBankAccount(getID(), {lastName: 'Other'}, HARBOR, false), prove, ...rest);
    expect(getAccount()?.achData).toMatchObject({state: 'SETUP', isOnfidoSetupComplete: false});
});

test('an identity under review holds the account back until a new check passes', async () => {
    // A pending check lets the remaining steps through, but the contract then ends in VERIFYING
    // and not PENDING. Saving the requestor again and passing a new check takes the same steps to
    // PENDING.
    await walk(...begin, () => steps.identity('pending'), ...rest);
    expect(getAccount()?.achData).toMatchObject({state: 'VERIFYING', ACHRequestReportActionID: expect.any(String)});
    await walk(steps.person, steps.identity, ...rest);
    expect(getAccount()?.achData?.state).toBe('PENDING');
});

test('no workspace can pay from an account that is still being set up', async () => {
    await walk(...begin, () =>
        setWorkspaceReimbursement({
            policyID: HARBOR,
            reimbursementChoice: 'reimburseYes',
            bankAccountID: getID(),
            reimburserEmail: ILSE.login,
        }),
    );
    expect(getWorkspaceAccount()?.bankAccountID).toBeUndefined();
});

test('after five wrong guesses the right amounts open nothing', async () => {
    await walk(...begin, steps.identity, ...rest, () => steps.validate([9, 9, 9]));
    // Accepts the words with or without a space and in either case, so it matches a message key as
    // well as a readable text.
    expect(getLatestErrorMessage(getAccount()?.errors)).toMatch(/validation ?amounts/i);
    // One wrong guess came before, and four more make five. The sixth try sends the right amounts,
    // yet the state stays PENDING and the workspace gets no account.
    await walk(...Array.from({length: 4}, () => () => steps.validate([9, 9, 9])), steps.validate);
    expect(getAccount()).toMatchObject({maxAttemptsReached: true, achData: {state: 'PENDING'}});
    expect(getWorkspaceAccount()?.bankAccountID).toBeUndefined();
});

test('an open account stays open when its disconnection is refused', async () => {
    await walk(...begin, steps.identity, ...rest, steps.validate);
    const {achData} = getAccount() ?? {};
    expect(achData?.state).toBe('OPEN');
    // Set after the walk, so that the single refusal falls on the disconnection. The record must
    // then equal the achData taken before, which means that the optimistic reset has been undone.
    getService().faults.fail({jsonCode: 403}, {times: 1});
    await walk(steps.startOver);
    expect(getAccount()).toMatchObject({achData, errors: expect.anything()});
});

test('the company that signed keeps its name and tax ID', async () => {
    const changed = {...COMPANY, companyName: 'Other LLC', companyTaxID: '987654321', addressCity: 'Bend'};
    // The contract is already accepted when the change is sent. Of the three altered fields only
    // the city is taken over, and neither the state nor the current step moves back.
    await walk(...begin, steps.identity, ...rest, () => actions.updateCompanyInformationForBankAccount(getID(), changed, HARBOR));
    expect(getAccount()?.achData).toMatchObject({...COMPANY, addressCity: 'Bend', state: 'PENDING', currentStep: 'ValidationStep'});
});

test('a page that is slow to leave does not end the bank login of the next one', async () => {
    // The second hold gets the higher number, so leaving the first page finds that it is no longer
    // the last holder and clears nothing. Leaving the second matches and clears the token.
    const [leaveFirst, leaveSecond] = [holdPlaidLogin(), holdPlaidLogin()];
    await walk(() => openPlaidBankLogin(true));
    const token = Lodex.getCached(LODEXKEYS.PLAID_LINK_TOKEN);
    leaveFirst();
    // Checks first that there was a token at all, since two equal but empty values would also
    // pass.
    expect([token, Lodex.getCached(LODEXKEYS.PLAID_LINK_TOKEN)]).toEqual([expect.stringMatching(/./), token]);
    leaveSecond();
    expect(Lodex.getCached(LODEXKEYS.PLAID_LINK_TOKEN)).toBe('');
});

test('five failed bank logins switch the login off for a day', async () => {
    const fail = () => handlePlaidError(0, new Error('No answer'));
    const isOff = () => Lodex.getCached(LODEXKEYS.IS_PLAID_DISABLED);
    await walk(fail, fail, fail, fail);
    expect(isOff()).toBe(false);
    await walk(fail, () => openPlaidBankLogin(true));
    expect([isOff(), Lodex.getCached(LODEXKEYS.PLAID_LINK_TOKEN)]).toEqual([true, '']);

    // Five failures of 25 hours ago, just past the day, are written into the service's record in
    // place of waiting. Opening the page then brings the client the new answer.
    const failedAt = Array.from({length: 5}, () => Date.now() - 25 * 60 * 60 * 1000);
    getService().world.change((change) => change.note(`bankLogin_${ILSE.accountID}`, {failedAt}));
    await walk(steps.open);
    expect(isOff()).toBe(false);
});

test('another admin sees the company, but nothing personal, and goes on as themself', async () => {
    await walk(...begin, steps.identity, steps.company, steps.owners);
    const {world} = getService();
    const zofia = 'zofia@harborandpine.studio';
    world.change((change) => change.merge(`policy_${HARBOR}`, {employeeList: {[zofia]: {role: 'admin'}}}));
    await walk(() => switchPerson(zofia), steps.open);
    expect(getAccount()?.achData?.companyName).toBe(COMPANY.companyName);
    // The quotes around 4821 keep the pattern from matching those digits inside a longer number.
    // The company's street is left out because the second admin may see it.
    expect(JSON.stringify(getAccount())).not.toMatch(/"4821"|Brandt|1984-03-09|1 Quay|2 Quay/);

    await walk(() => actions.updateBeneficialOwnersForBankAccount(getID(), {ownsMoreThan25Percent: true, beneficialOwners: '[]'}, HARBOR));
    // Looks at the service's record, since the client's could hide a change that got through. The
    // second admin has not proved who they are, so the owners stay as they were.
    expect(setupOf(world, HARBOR).achData).toMatchObject({ownsMoreThan25Percent: false, beneficialOwners: [OWNER]});
    await walk(() => actions.updatePersonalInformationForBankAccount(getID(), {firstName: 'Zofia', ssnLast4: '7305'}, HARBOR, false));
    expect(getAccount()?.achData).toMatchObject({firstName: 'Zofia', isOnfidoSetupComplete: false, currentStep: 'RequestorStep'});
    // The owner carries the same surname and digits as the first requestor, so this covers the
    // list of owners as well as the requestor's fields.
    expect(JSON.stringify(setupOf(world, HARBOR))).not.toMatch(/Brandt|"4821"/);
    await walk(() => switchPerson(ILSE.login), steps.open);
    expect(JSON.stringify(getAccount())).not.toMatch(/Zofia|"7305"/);
});

test("what was typed for one workspace is gone in another's set-up, and back in its own", async () => {
    const getDraft = () => Lodex.getCached(LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    // Claiming the form for the workspace that already holds it must leave the draft alone;
    // claiming it for another puts the draft away.
    await actions.claimBusinessBankAccountForm(HARBOR);
    await actions.updateReimbursementAccountDraft(NUMBERS);
    await actions.claimBusinessBankAccountForm(HARBOR);
    expect(getDraft()).toEqual(NUMBERS);
    await actions.claimBusinessBankAccountForm('OTHER');
    // A page in another window may still show the first one's
    await actions.returnBusinessBankAccountDraft(HARBOR);
    expect(getDraft()).toBeFalsy();
    await actions.claimBusinessBankAccountForm(HARBOR);
    expect(getDraft()).toEqual(NUMBERS);

    // A reset acts on the draft of the workspace it names, whoever holds the form. For OTHER it
    // leaves the returned numbers in place; for HARBOR, while OTHER holds the form, it discards
    // the ones put away, so the last claim finds nothing.
    await actions.resetBusinessBankAccountForm('OTHER');
    expect(getDraft()).toEqual(NUMBERS);
    await actions.claimBusinessBankAccountForm('OTHER');
    await actions.resetBusinessBankAccountForm(HARBOR);
    await actions.claimBusinessBankAccountForm(HARBOR);
    expect(getDraft()).toBeFalsy();
});

test.each([
    ['disconnecting', steps.startOver],
    ['the numbers', steps.connect],
    ["a company's details abroad", () => void saveCorpayOnboardingCompanyDetails({}, getID())],
])('what a refusal of %s gives back reaches only the set-up that it belongs to', async (_name, send) => {
    const getDraft = () => Lodex.getCached(LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    await walk(() => actions.claimBusinessBankAccountForm(HARBOR), steps.open);
    await actions.updateReimbursementAccountDraft(NUMBERS);
    getService().faults.fail({jsonCode: 403}, {times: 1});
    // Being offline holds the answer back until the form and the record belong to the other
    // workspace. The refusal then arrives late, which is the case under test.
    await setIsOffline(true);
    send();
    await actions.claimBusinessBankAccountForm('OTHER');
    // Stands for the other workspace's page having loaded its record, without asking the service
    // for it.
    await Lodex.merge(LODEXKEYS.REIMBURSEMENT_ACCOUNT, {achData: {policyID: 'OTHER'}});
    await setIsOffline(false);
    await untilAnswered();
    expect(getDraft()).toBeFalsy();
    // The page of the other set-up knows by the ID that this isn't for it
    expect(getAccount()?.achData).toEqual({policyID: HARBOR, state: 'SETUP'});
    await actions.claimBusinessBankAccountForm(HARBOR);
    // The numbers were kept for their own workspace and come back with its claim, although the
    // refusal came while the other one held the form.
    expect(getDraft()).toEqual(NUMBERS);
});

test('a number that was sent is kept nowhere, also when another workspace is looked at meanwhile', async () => {
    await walk(() => actions.claimBusinessBankAccountForm(HARBOR), steps.open, steps.startOver);
    await actions.updateReimbursementAccountDraft(NUMBERS);
    // Called without walk, so the form changes hands before the answer. The claim puts the draft
    // away, and that copy must lose the number too.
    steps.connect();
    await actions.claimBusinessBankAccountForm('OTHER');
    await untilAnswered();
    expect(JSON.stringify(Object.fromEntries(await readStore()))).not.toContain(NUMBERS.accountNumber);
});

test("a late answer leaves alone what was typed for another workspace's set-up", async () => {
    // Differs from NUMBERS in the account number alone, so a draft that was mixed up or
    // overwritten would not be equal.
    const typed = {routingNumber: '011401533', accountNumber: '000987654321'};
    await actions.claimBusinessBankAccountForm('OTHER');
    await actions.updateReimbursementAccountDraft(typed);
    // Puts the typed draft away by claiming HARBOR, sends from there, and is back at OTHER before
    // the answer comes. What it returns is the draft after that late answer.
    const leaveDuring = async (send: () => void) => {
        await walk(() => actions.claimBusinessBankAccountForm(HARBOR), steps.open);
        await actions.updateReimbursementAccountDraft(NUMBERS);
        send();
        await actions.claimBusinessBankAccountForm('OTHER');
        await untilAnswered();
        return Lodex.getCached(LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    };
    expect(await leaveDuring(steps.startOver)).toEqual(typed);
    expect(await leaveDuring(steps.connect)).toEqual(typed);
    // The test amounts can be checked only once the contract is accepted, so the set-up is
    // finished first, while OTHER still holds the form.
    await walk(steps.person, steps.identity, ...rest);
    expect(await leaveDuring(steps.validate)).toEqual(typed);
});
