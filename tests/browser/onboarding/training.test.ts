/*
 * Follows the guidance that newcomers get around the questions themselves: the tour in a frame,
 * booked calls, a test expense, explanations, banners and hints that show one at a time. The tests
 * press what a user would press and then read the journal through sent, which tells whether a
 * dismissal or an expense reached the service in the right form. Pages that open outside the
 * client, as for booking, are caught from the browser context. The last two tests also change the
 * service's world directly, to bring about the state they need.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {getTab, NARROW, setUpClient} from '../harness';

const client = setUpClient();

/**
 * Screens that were passed can still lie in the page with a button of the same name, so the last
 * one is taken. exact has no effect when the name is a pattern.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).last();
const getTourTask = (page: Page) => page.getByRole('checkbox', {name: /: Take a test drive$/});
const getOffer = (page: Page) => page.getByRole('dialog', {name: 'Take us for a test drive'});
const getHint = (page: Page, text: RegExp) => page.getByRole('tooltip').filter({hasText: text});
const go = (page: Page, address: string) => page.goto(new URL(`/${address}`, page.url()).href);
/**
 * Gives the parameters of the accepted requests in the order of the journal, so a check can tell
 * both their number and their content. Amounts and flags are compared as text, such as '1800' and
 * 'true'.
 */
const sent = (command: string) =>
    client.service.journal.of(command).flatMap(({jsonCode, parameters}) => (jsonCode === 200 ? [parameters] : []));

/**
 * Without a choice the step is confirmed as it stands, as the manager does with the features.
 */
async function answer(page: Page, title: RegExp, choice?: string) {
    const step = page.getByRole('dialog', {name: title});
    if (choice) {
        await step.getByRole('radio', {name: choice, exact: true}).click();
    }
    await step.getByRole('button', {name: 'Continue'}).click();
}

async function signUpAsEmployee(login: string, viewport?: typeof NARROW) {
    const page = await client.signUp(login, viewport);
    await answer(page, /do today/, 'Get paid back by my employer');
    await page.getByLabel('First name').fill('Nora');
    await page.keyboard.press('Enter');
    await getOffer(page).waitFor();
    return page;
}

async function openOutside(page: Page, name: string, role: 'button' | 'menuitem') {
    // The wait is started before the click and awaited after it, as a page that opens at once
    // would otherwise go unnoticed.
    const opening = client.context.waitForEvent('page');
    await page.getByRole(role, {name, exact: true}).last().click();
    return opening;
}

test('a manager takes the tour, books a call, moves and cancels it, and closes a hint for good', async () => {
    const page = await client.signUp('nora@lind.example');
    await answer(page, /do today/, "Manage my team's expenses");
    await answer(page, /How many/, '11-50 employees');
    await answer(page, /accounting software/, 'Xero');
    await answer(page, /What features/);
    await getOffer(page).waitFor();
    await button(page, 'Start test drive').click();
    const tour = page.frameLocator('iframe[title="Test Drive"]');
    await tour.getByRole('link', {name: 'Keep these categories'}).click();
    await tour.getByText('Bring your team').waitFor();
    // An opaque origin reads as the text 'null'. It shows that the frame does not share the
    // client's origin, so scripts in the tour cannot reach into the client's page or storage.
    expect(await tour.locator('main').evaluate(() => origin)).toBe('null');
    await button(page, 'Get started').click();
    await page.locator('iframe').waitFor({state: 'detached'});
    await expect.poll(() => getTourTask(page).isChecked()).toBe(true);
    await expect.poll(() => sent('SelfTourViewed')).toHaveLength(1);

    await button(page, 'Help').click();
    await page.getByRole('menuitem', {name: 'Schedule call'}).click();
    await page.getByText(/Available times for/).waitFor();
    await page
        .getByTestId('ScheduleCallPage')
        .getByRole('button', {name: /\d:\d\d [AP]M/})
        .first()
        .click();
    await page.getByTestId('ScheduleCallConfirmationPage').getByText('Robin Achterberg').waitFor();
    const booking = await openOutside(page, 'Confirm call', 'button');
    await booking.getByText('Choose a day').waitFor();
    expect(new URL(booking.url()).searchParams.get('email')).toBe('nora@lind.example');
    await booking.getByRole('button').nth(1).click();
    await booking
        .getByRole('button', {name: /[AP]M$/})
        .first()
        .click();
    // The button appears here because of a booking made in another window, so the click waits
    // until that news has come through.
    await button(page, 'Call scheduled').click();
    const moving = await openOutside(page, 'Reschedule', 'menuitem');
    await moving.getByRole('button').last().click();
    await moving
        .getByRole('button', {name: /[AP]M$/})
        .first()
        .click();
    await moving.getByText('Your call is booked').waitFor();
    await button(page, 'Call scheduled').click();
    const cancelling = await openOutside(page, 'Cancel', 'menuitem');
    await button(cancelling, 'Cancel the call').click();
    await button(page, 'Call scheduled').waitFor({state: 'detached'});

    await getTab(page, 'Reports').click();
    await getHint(page, /need approval/).waitFor();
    await getHint(page, /need approval/)
        .getByRole('button', {name: 'No thanks'})
        .click();
    // The list must have exactly one entry of this form. Closing by the button is noted as
    // 'click', while the hint closed in the last test gives 'x'.
    await expect.poll(() => sent('DismissProductTraining')).toMatchObject([{name: 'outstandingFilter', dismissedMethod: 'click'}]);
    await button(page, 'Take a test drive').click();
    // A frame locator looks for its frame anew at each use, so the same one serves here although
    // the first frame has left the page.
    await tour.getByText('Say how spending is sorted').waitFor();
});

test('an employee sends a test expense to a boss who has no workspace yet', async () => {
    const page = await signUpAsEmployee('nora@lind.example');
    const sendTo = async (boss: string) => {
        await page.getByLabel("Enter your boss's email").fill(boss);
        await page.keyboard.press('Enter');
    };
    await sendTo('ilse@harborandpine.studio');
    await page.getByText(/That member owns a workspace/).waitFor();
    await sendTo('Boss@lind.example');
    await getHint(page, /complete the test drive/).waitFor();
    await button(page, 'Create $18.00 expense').click();
    await page.getByText('Nora invited you to test drive Tallivo').last().waitFor();
    // The capital in the address is gone by the time it is sent, and $18.00 goes out as 1800
    // cents.
    await expect.poll(() => sent('RequestMoney')).toMatchObject([{amount: '1800', payerEmail: 'boss@lind.example', isTestDrive: 'true'}]);
    await expect.poll(() => sent('CompleteTask')).toHaveLength(1);
    await expect.poll(() => sent('DismissProductTraining')).toMatchObject([{name: 'scanTestDriveConfirmation'}]);
});

test('a newcomer in a narrow window meets the track training, the referral banner and the sample receipt', async () => {
    const page = await signUpAsEmployee('nora@lind.example', NARROW);
    await button(page, 'Skip').click();
    await getOffer(page).waitFor({state: 'detached'});
    // Opening another address while the client is still leaving onboarding could be undone by its
    // own navigation.
    await page.waitForURL((url) => !url.pathname.includes('onboarding'));
    await go(page, 'track-expense');
    await page.getByRole('checkbox', {name: "Don't show me this again"}).click();
    await button(page, 'Got it').click();
    await expect.poll(() => sent('SetNameValuePair')).toMatchObject([{name: 'nvp_hasSeenTrackTraining', value: 'true'}]);

    await page.waitForURL((url) => !url.pathname.includes('training'));
    await go(page, 'new/chat');
    await page.getByText('refer a friend', {exact: true}).click();
    await button(page, 'Copy invite link').waitFor();
    await page.getByTestId('ReferralDetailsPage').getByRole('button', {name: 'Back'}).click();
    await page.getByTestId('ReferralDetailsPage').waitFor({state: 'detached'});
    await button(page, 'Close').click();
    await expect.poll(() => sent('DismissReferralBanner')).toMatchObject([{type: 'startChat'}]);

    await go(page, 'create/create/start/1/77/manual');
    await page.getByRole('textbox', {name: 'Amount'}).fill('5');
    await page.keyboard.press('Enter');
    await getHint(page, /test manager/).waitFor();

    await go(page, 'create/create/start/1/77/scan');
    await button(page, 'Try it out').waitFor();
    await button(page, 'Try it out').click();
    await getHint(page, /submit your expense/).waitFor();
    await button(page, /^Create.* expense$/).click();
    // The 5 typed on the manual page has led to no accepted request: the one expense here is the
    // sample receipt with its 1800 cents.
    await expect.poll(() => sent('RequestMoney')).toMatchObject([{amount: '1800'}]);
});

test.each([
    {login: 'moved@fjordpost.example', title: 'Welcome to New Tallivo!', confirm: "Let's go!", command: 'DismissProductTraining'},
    {login: 'trying@fjordpost.example', title: 'Welcome to Tallivo', confirm: 'Get started', command: 'CompleteHybridAppOnboarding'},
])('$login is welcomed from the older product', async ({login, title, confirm, command}) => {
    const page = await client.open();
    await client.enterLogin(page, login);
    await client.enterCode(page, login);
    await page.getByRole('dialog', {name: title}).waitFor();
    await page.getByRole('dialog', {name: title}).getByRole('button', {name: confirm}).click();
    await expect.poll(() => sent(command)).toHaveLength(1);
    await expect.poll(() => page.url()).not.toContain('onboarding');
});

test('a draft that goes off by itself is explained, and a teacher is introduced after a refusal', async () => {
    const page = await client.signIn();
    const {world} = client.service;
    const reportID = '4200000000000002';
    world.change((change) => change.setOwn(5101, 'betas', ['asapSubmit']));
    await go(page, `r/${reportID}`);
    // The report has to be on the screen as a draft before it is changed, so that the client sees
    // the submission happen.
    await button(page, 'Submit').waitFor();
    world.change((change) => {
        // The action and the report's new state belong together and are put in by one change. The
        // far-off date makes this action later than what the report already holds.
        const entry = {reportActionID: '9', actionName: 'SUBMITTED', actorAccountID: 5101, created: '2099-01-01 00:00:00.000'};
        change.merge(`reportActions_${reportID}`, {9: {...entry, originalMessage: {harvesting: true}}});
        change.merge(`report_${reportID}`, {stateNum: 1, statusNum: 1});
    });
    await page.getByRole('checkbox', {name: "Don't show me this again"}).click();
    await page.keyboard.press('Escape');
    // Other values may be set along the way, so the list is searched for this one instead of being
    // compared whole.
    await expect
        .poll(() => sent('SetNameValuePair'))
        .toContainEqual(expect.objectContaining({name: 'nvp_dismissedASAPSubmitExplanation', value: 'true'}));

    await page.getByRole('dialog').waitFor({state: 'detached'});
    await getTab(page, 'My settings').click();
    await page.getByText('Worldmend').click();
    await page.getByText('I know a teacher').waitFor();
    await page.getByText('I know a teacher').click();
    await page.getByLabel('First name').fill('Ada');
    await page.getByLabel('Last name').fill('Quist');
    await page.getByLabel('Phone or email').fill('ada@school.example');
    const stopRefusing = client.service.faults.fail({jsonCode: 403, message: '403 Refused'}, {command: 'ReferChalkwingVolunteer'});
    await button(page, 'Submit').click();
    await page.getByText(/something went wrong/).waitFor();
    stopRefusing();
    // Nothing is typed again after the refusal, yet the reply has to name the teacher, so the form
    // must have kept what was filled in.
    await button(page, 'Submit').click();
    await page
        .getByText(/noted Ada Quist \(ada@school.example\) as a teacher/)
        .last()
        .waitFor();
    await page.getByLabel('First name').waitFor({state: 'detached'});
});

test('hints take turns, and that of a tab which was left holds up no other', async () => {
    const page = await client.signIn();
    const query = 'type:expense merchant:bakery';
    client.service.world.change((change) => {
        // Emptying the dismissals makes the hints due again, and the saved search and the
        // delegator give two of them something to point at.
        change.setOwn(5101, 'nvp_dismissedProductTraining', {});
        change.setOwn(5101, 'nvp_savedSearches', {1: {name: query, query}});
        change.mergeOwn(5101, 'account', {delegatedAccess: {delegators: [{email: 'zofia@harborandpine.studio', role: 'all'}]}});
    });
    await getTab(page, 'My settings').click();
    await getHint(page, /Sidekar accounts/).waitFor();
    // The hint in the settings is left without being closed. It must give up its turn, or the one
    // in the reports would never show.
    await getTab(page, 'Reports').click();
    await getHint(page, /need approval/).waitFor();
    await expect.poll(() => page.getByRole('tooltip').count()).toBe(1);
    const isClearOfTable = async () => {
        const [hint, head] = await Promise.all(
            [getHint(page, /need approval/), button(page, 'Sort by Merchant')].map((part) => part.boundingBox()),
        );
        // The hint's lower edge may touch the table's head but not pass it: at y 100 with a height
        // of 40 it ends at 140, which passes for a head at 140 and fails for one at 130. A part
        // not yet visible has no box, so the comparison meets NaN, gives false, and the poll goes
        // on.
        return Number(hint?.y) + Number(hint?.height) <= Number(head?.y);
    };
    await expect.poll(isClearOfTable).toBe(true);
    // Opening the filter that the hint speaks of is enough to dismiss it, which frees the turn for
    // the next hint.
    await button(page, 'Status').click();
    await button(page, 'Apply').waitFor();
    await page.keyboard.press('Escape');
    await getHint(page, /Rename your saved searches/).waitFor();
    await getHint(page, /Rename your saved searches/)
        .getByRole('button')
        .press('Enter');
    // The entries stand in the order of the turns: the first came from using the filter, the
    // second from the hint's own button, pressed by keyboard.
    await expect
        .poll(() => sent('DismissProductTraining'))
        .toMatchObject([{name: 'outstandingFilter'}, {name: 'renameSavedSearch', dismissedMethod: 'x'}]);
});
