/*
 * Walks through the set-up of a business bank account in the browser and compares what the screens
 * show with what the service has stored. The early tests go the whole way from a pay button or a
 * settings page. The later ones put a half-finished set-up into the service with `beginWith`, sign
 * in, and enter at a chosen step with `openStep`. All share one client, whose service is read
 * directly through `getSetup` and the look-ups of reports and policies.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import ROUTES from '@src/constants/ROUTES';
import type {ACHData} from '@src/types/lodex/payments/BankAccount';
import {policyOf, reportOf} from '../../../service/books';
import {saveSetup, setupOf} from '../../../service/commands/payments/setup';
import {valetorChatOf} from '../../../service/chats/newcomers';
import {TestClient} from '../../../service/TestClient';
import {answer, enterAddress, enterAmounts, enterPerson, field, pick, see} from './bankSteps';
import {NARROW, setUpClient} from '../harness';
import {closed, getRow, HARBOR, ILSE, press, save, visit} from '../workspaces/workspacePage';

const client = setUpClient();
const APPROVED_REPORT = '4200000000000201';
const DEBT = '4200000000000204';
const NGOZI = 5106;
/**
 * A string, because a number would lose the leading zeros. Its twelve digits are later expected as
 * eight X and the last four.
 */
const ACCOUNT_NUMBER = '000123456789';

/**
 * A function and not a value, so that each poll sees the present state of the service.
 */
const getSetup = () => setupOf(client.service.world, HARBOR);

test('the pay button leads through the whole set-up, and then pays with the new account', async () => {
    // A second client of the same login resets the workspace's account before the browser opens,
    // so that the pay button has to lead into the set-up.
    const ilse = await TestClient.signIn(client.service, ILSE);
    await ilse.send('RestartBankAccountSetup', {bankAccountID: 7001, policyID: HARBOR});
    const page = await client.signIn();
    await page.goto(new URL(`/r/${APPROVED_REPORT}`, page.url()).href);
    await press(page, /^Pay /);
    await press(page, 'Connect manually');
    await press(page, 'Confirm');

    await field(page, 'Account number').fill(ACCOUNT_NUMBER);
    // The last digit is a check digit: the digits, weighted 3, 7, 1 in turn, must add up to a
    // multiple of ten. This number gives 61 and is refused, while the one ending in 3 gives 60.
    await save(page, 'Routing number', '011401534');
    await see(page, 'Please enter a valid routing number');
    await save(page, 'Routing number', '011401533');
    await press(page, 'Confirm');

    await enterPerson(page, 'Ilse');
    // An edit that is left backwards changes nothing
    await press(page, /Legal name/);
    await field(page, 'Legal first name').fill('Nobody');
    await press(page, 'Back');
    await see(page, /^Ilse Brandt$/);
    await press(page, 'Confirm');
    await page.getByRole('radio', {name: "My ID can't be read"}).click();
    // The failed check must not end the set-up: the same step is confirmed and gone through again
    // with the other outcome.
    await press(page, 'Finish check');
    await see(page, /An unexpected error occurred/);
    await press(page, 'Confirm');
    await page.getByRole('radio', {name: 'My identity is confirmed'}).click();
    await press(page, 'Finish check');

    await save(page, 'Legal company name', 'Harbor & Pine LLC');
    await save(page, 'Tax ID number', '123456789');
    await save(page, 'Company website', 'Harborandpine.studio');
    // The address was typed with a capital and without a scheme, and is stored in lower case with
    // one. The poll also makes sure that the step has reached the service before the page is
    // reloaded.
    await expect.poll(() => getSetup().achData.website).toBe('https://harborandpine.studio');
    await page.reload();
    // No earlier step is repeated after the reload, so the set-up has to resume where the
    // service's record left it.
    await save(page, 'Phone number', '(503) 226-1211');
    await enterAddress(page, 'Company address');
    await pick(page, /Company type/, 'Partnership');
    await press(page, 'Next');
    await field(page, 'Incorporation date').fill('2015-06-01');
    await press(page, 'Next');
    await pick(page, /Incorporation state/, 'Alaska');
    await press(page, 'Next');
    // Four digits are refused. The row chosen next stands for the full code, 541430, which is
    // checked further down.
    await field(page, 'Search for industry classification code').fill('5414');
    await press(page, 'Next');
    await see(page, 'Please enter a valid industry classification code');
    await getRow(page, 'Graphic Design Services').click();
    await press(page, 'Next');
    await see(page, 'I confirm that this company');
    // Pressed once without the tick, to see that the step refuses to go on.
    await press(page, 'Confirm');
    await see(page, "Please confirm the business isn't on the list");
    await page.getByRole('checkbox', {name: /I confirm that this company/}).click();
    await press(page, 'Confirm');

    // The first answer speaks for the person signed in, the second leads to the form for another
    // owner. Only that other owner ends up in `beneficialOwners`; the array has to match in length
    // too.
    await answer(page, /Do you own 25% or more of Harbor & Pine LLC/, 'Yes');
    await answer(page, /Are there more/, 'Yes');
    await enterPerson(page, 'Jonas');
    await press(page, 'Confirm');
    await answer(page, /Are there more/, 'No');
    await see(page, 'Jonas Brandt');
    await press(page, 'Confirm');
    for (const name of [/I am authorized/, /I certify/, /I accept/]) {
        await page.getByRole('checkbox', {name}).click();
    }
    await press(page, 'Confirm');

    // Wrong amounts come first, to show that a failed attempt still leaves the form open for the
    // right ones.
    await enterAmounts(page, [900, 900, 900], 'The validation amounts you entered are incorrect');
    await expect
        .poll(() => getSetup().achData)
        .toMatchObject({
            companyPhone: '5032261211',
            industryCode: '541430',
            beneficialOwners: [{firstName: 'Jonas'}],
        });
    // The right amounts exist only in the service, so they are read from it at this point.
    await enterAmounts(page, getSetup().deposits ?? [], 'All set!');
    await press(page, 'Done');
    await closed(page);

    // The same button that opened the set-up now pays, since the workspace has an account.
    await press(page, /^Pay /);
    await expect.poll(() => reportOf(client.service.world, APPROVED_REPORT)?.statusNum).toBe(4);
    await expect
        .poll(() => policyOf(client.service.world, HARBOR)?.achAccount)
        .toMatchObject({accountNumber: 'XXXXXXXX6789', state: 'OPEN'});
    // The whole list is searched as text, so the full number would be found in whatever field it
    // stood.
    expect(JSON.stringify(client.service.world.vault.entries('service'))).not.toContain(ACCOUNT_NUMBER);
});

test('an account is disconnected, another begun at the bank and given up, and the first chosen again', async () => {
    const page = await client.signIn(ILSE, NARROW);
    await visit(page, 'workflows');
    await press(page, /Payment account/);
    await press(page, 'Disconnect bank account');
    await see(page, 'Harbor & Pine 4417');
    await press(page, 'Yes, disconnect my bank account');

    await press(page, 'Log into your bank');
    await press(page, 'Confirm');
    // The first visit to the bank is left at once, so that the second shows the way in still works
    // afterwards.
    await press(page, 'Leave');
    await press(page, 'Log into your bank');
    await press(page, 'Confirm');
    await page.getByRole('radio', {name: 'Millrace Credit Union'}).waitFor();
    // A bank's own sign-in page leads back to an address that names no workspace
    await page.goto(new URL('/bank-account?oauth_state_id=trial', page.url()).href);
    await page.getByRole('radio', {name: 'Millrace Credit Union'}).click();
    await press(page, 'Log in');
    await page.getByRole('radio', {name: /Trial business checking/}).click();
    await press(page, 'Next');
    await see(page, "What's your legal name?");
    // The number comes from the bank and is checked only for its shape: some X and then four
    // digits.
    await expect
        .poll(() => getSetup().achData)
        .toMatchObject({bankName: 'Millrace Credit Union', accountNumber: expect.stringMatching(/^X+\d{4}$/)});

    // Two presses lie between these two headings, so the first round goes back once more. With the
    // press after the loop that makes four.
    for (const heading of ['Bank info', 'Confirm currency and country']) {
        await press(page, 'Back');
        await see(page, heading);
        if (heading === 'Bank info') {
            await press(page, 'Back');
        }
    }
    await press(page, 'Back');
    await press(page, 'Start over');
    // The restart stays unanswered while the old account is chosen again. Once released, the late
    // reply must not undo that choice.
    const release = client.service.faults.hold('RestartBankAccountSetup');
    await press(page, 'Yes, start over');
    await see(page, 'Streamline payments');
    await visit(page, 'workflows');
    await press(page, 'Add bank account');
    await press(page, /Ending in 4417/);
    release();
    await press(page, 'Go on');
    // 7001 is the account that the workspace had at the start.
    await expect.poll(() => policyOf(client.service.world, HARBOR)?.achAccount?.bankAccountID).toBe(7001);
});

test('a debt between two people is paid through a new workspace, whose account then waits for a review', async () => {
    const page = await client.signIn('ngozi@harborandpine.studio');
    await page.goto(new URL(`/r/${DEBT}`, page.url()).href);
    await press(page, 'More options');
    await page.getByRole('menuitem', {name: 'Pay with business account'}).click();
    // The button takes no press in the moment in which the menu leaves it
    await page.getByRole('menu').waitFor({state: 'detached'});
    await press(page, /^Pay /);
    await see(page, 'Streamline payments');
    // The workspace is made on the way, so its ID can only be learnt from the address.
    await page.waitForURL(/policyID=/);
    const policyID = new URL(page.url()).searchParams.get('policyID') ?? '';
    // Paying this way turns the debt into an expense report of the new workspace.
    await expect.poll(() => reportOf(client.service.world, DEBT)).toMatchObject({policyID, type: 'expense'});

    const {service, world} = client.service;
    const achData = {bankAccountID: 1, state: 'VERIFYING', currentStep: 'ValidationStep', isOnfidoSetupComplete: true} as const;
    // The state of waiting for a review is written straight into the service, which spares the
    // test the whole set-up. The page has to be reloaded afterwards to start from it.
    world.change((change) => saveSetup({service, change}, policyID, {holderID: NGOZI, achData}));
    await page.reload();
    await press(page, 'Continue setup');
    await press(page, 'Secure your account');
    await page.getByRole('heading', {name: 'Two-factor authentication', exact: true}).waitFor();
    await press(page, 'Back');
    // The heading must have left before the next press, which is meant for the screen beneath.
    await page.getByRole('heading', {name: 'Two-factor authentication', exact: true}).waitFor({state: 'detached'});
    await press(page, 'Update details');
    await see(page, "What's your legal name?");
    await press(page, 'Back');
    await press(page, 'Continue setup');
    await press(page, 'Finish in chat');
    await closed(page);
    await expect.poll(() => page.url()).toContain(`/r/${valetorChatOf(world, NGOZI)}`);
});

/**
 * The personal answers of a set-up that is already under way. `beginWith` puts them into each
 * record it saves.
 */
const PERSON = {
    firstName: 'Ilse',
    lastName: 'Brandt',
    dob: '1984-03-09',
    ssnLast4: '4821',
    requestorAddressStreet: '1 Quay',
    requestorAddressCity: 'Portland',
    requestorAddressState: 'OR',
    requestorAddressZipCode: '97201',
};
/**
 * The company's answers, which a test has to pass to `beginWith` itself, together with the step at
 * which it wants to begin.
 */
const COMPANY = {
    companyName: 'Pine LLC',
    companyTaxID: '123456789',
    website: 'https://pine.example.com',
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

/**
 * Takes the account from the workspace and, if given data, saves a set-up in its place. The
 * argument is spread last and so wins over the defaults: COMPANY with the state PENDING gives
 * account 1, both sets of answers and that state. Without an argument no set-up is saved. The
 * tests call it before they sign in, so that the client loads the result.
 */
function beginWith(achData?: ACHData) {
    const {service, world} = client.service;
    world.change((change) => change.merge(`policy_${HARBOR}`, {achAccount: null}));
    if (achData) {
        world.change((change) =>
            saveSetup({service, change}, HARBOR, {holderID: 5101, achData: {bankAccountID: 1, ...PERSON, ...achData}}),
        );
    }
}

/**
 * Opens the step by its address, as a full page load, so the client has to work from what it finds
 * stored and not from earlier screens.
 */
const openStep = (page: Page, step: string) =>
    page.goto(new URL(`/${ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(HARBOR, step)}`, page.url()).href);

test('a login is proven first, and a bank login that keeps failing is switched off', async () => {
    beginWith();
    const page = await client.signIn();
    const {service, world} = client.service;
    world.change((change) => service.accounts.changePrivate(change, 5101, {validated: false}));
    // The code used for signing in is remembered, so that the new one can be told from it.
    const signInCode = client.service.codes.get(ILSE);
    await openStep(page, '');
    await press(page, 'Log into your bank');
    // A code that is missing for the moment counts as the old one, so the poll ends only when a
    // different code is there.
    await expect.poll(() => client.service.codes.get(ILSE) ?? signInCode).not.toBe(signInCode);
    await client.enterCode(page, ILSE);
    await see(page, 'Confirm business bank account currency and country');
    await press(page, 'Confirm');
    // Four errors are each followed by another try. The fifth, after the loop, is the one that
    // switches the bank login off.
    for (let attempt = 1; attempt < 5; attempt += 1) {
        await press(page, 'Simulate an error');
        await press(page, 'Try again');
    }
    await press(page, 'Simulate an error');
    await see(page, /disabled for 24 hours/);
    await press(page, 'Go back');
    await expect.poll(() => page.getByRole('button', {name: /^Log into your bank/}).isDisabled()).toBe(true);
    // The manual way has to stay open when the bank login is off.
    await press(page, 'Connect manually');
    await press(page, 'Confirm');
    await field(page, 'Routing number').waitFor();
});

test('an interrupted identity check starts over, and an owner is kept half entered, then removed', async () => {
    beginWith({...COMPANY, currentStep: 'BeneficialOwnersStep'});
    const page = await client.signIn();
    await openStep(page, 'personal-information');
    await press(page, /^Date of birth/);
    await field(page, 'Date of birth').fill('1984-03-10');
    await press(page, 'Confirm');
    await press(page, /^Date of birth/);
    // The form is opened a second time to see that it starts from the confirmed date and not from
    // the one first loaded.
    expect(await field(page, 'Date of birth').inputValue()).toBe('1984-03-10');
    await press(page, 'Confirm');
    await see(page, '1984-03-10');
    await press(page, 'Confirm');
    const choice = page.getByRole('radio', {name: "My ID can't be read"});
    await choice.click();
    await page.evaluate(() => {
        // An own property hides the real `hidden` of the document. It has to be configurable so
        // that it can be deleted again, which brings the real value back; the listeners have run
        // by then, as `dispatchEvent` calls them at once.
        Object.defineProperty(document, 'hidden', {value: true, configurable: true});
        document.dispatchEvent(new Event('visibilitychange'));
        Reflect.deleteProperty(document, 'hidden');
    });
    // The choice made before the page was hidden must be gone, which shows that the check has
    // begun anew.
    await expect.poll(() => choice.isChecked()).toBe(false);
    await press(page, 'Finish check');
    await page.getByRole('checkbox', {name: /I confirm that this company/}).click();
    await press(page, 'Confirm');

    await answer(page, /Do you own/, 'No');
    await answer(page, /Do any individuals/, 'Yes');
    await field(page, 'Legal first name').fill('Jonas');
    await press(page, 'Back');
    // Going back from the owner's form leads to the question about owners, not to the step with
    // the user's own details.
    expect(page.url()).not.toContain('personal-information');
    await answer(page, /Do any individuals/, 'Yes');
    // The name was never confirmed, yet it must be there when the form is opened again.
    expect(await field(page, 'Legal first name').inputValue()).toBe('Jonas');
    await enterPerson(page, 'Jonas');
    await press(page, 'Confirm');
    await answer(page, /Are there more/, 'No');
    await press(page, /Jonas Brandt/);
    await press(page, 'Remove');
    // With the only owner removed, the question about owners is asked afresh.
    await answer(page, /Do any individuals/, 'No');
    await see(page, 'Complete verification');
    // The list must be stored as empty, not left out: `toEqual([])` fails on undefined.
    await expect.poll(() => getSetup().achData.beneficialOwners).toEqual([]);
});

test('a company that waits for its test amounts is corrected, but for its name; a click right after scrolling counts', async () => {
    beginWith({...COMPANY, state: 'PENDING', currentStep: 'ValidationStep', isOnfidoSetupComplete: true});
    const page = await client.signIn();
    await openStep(page, 'company');
    await press(page, /^Legal company name/);
    // The name can be looked at but not changed at this stage, unlike the fields that follow.
    expect(await field(page, 'Legal company name').isEditable()).toBe(false);
    await press(page, 'Back');
    await press(page, /^Phone number/);
    await field(page, 'Phone number').fill('(503) 226-1212');
    await page.keyboard.press('Escape');
    await see(page, 'Discard changes?');
    // Cancelling keeps the typed number, so the confirmation after it saves the new one, which is
    // checked at the end.
    await press(page, 'Cancel');
    await press(page, 'Confirm');

    await press(page, /^Incorporation state/);
    await see(page, 'Which state was');
    // The same label is pressed twice: the first press opens the step, this one the list of
    // states.
    await press(page, /^Incorporation state/);
    const ohio = getRow(page, 'Ohio');
    // Puts the pointer over the row now, so that the bare mouse press below needs no further
    // search for it.
    await ohio.hover();
    // A list that goes on scrolling, by a pixel to and fro
    await page
        .getByTestId('RowWithPane')
        .locator('.flat-list')
        .evaluate((list) => {
            let step = 1;
            // The sign turns before it is added, so the list moves by -1, +1, -1 and so on, each
            // 20 ms, and goes on scrolling while the row stays under the pointer.
            setInterval(() => (list.scrollTop += step = -step), 20);
            // Resolves two frames after a scroll event, so that the page has had time to draw
            // itself as scrolling. Later calls of `resolve` have no effect.
            return new Promise((resolve) =>
                list.addEventListener('scroll', () => requestAnimationFrame(() => requestAnimationFrame(resolve))),
            );
        });
    // A locator's click would wait for the row to stand still, which it doesn't do here. The bare
    // mouse presses in the middle of the scrolling.
    await page.mouse.down();
    await page.mouse.up();
    await page.getByTestId('RowWithPane').waitFor({state: 'detached'});
    await press(page, 'Confirm');
    await page.getByRole('checkbox', {name: /I confirm that this company/}).click();
    await press(page, 'Confirm');
    await see(page, 'Validate your bank account');
    // Both corrections are stored, and the account still waits for its amounts: correcting the
    // details must not change the state.
    await expect.poll(() => getSetup().achData).toMatchObject({companyPhone: '5032261212', incorporationState: 'OH', state: 'PENDING'});
});
