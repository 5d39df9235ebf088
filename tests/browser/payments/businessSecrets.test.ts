/*
 * Drives a business bank set-up in a browser three times, by typed account number, by bank login
 * and by German IBAN, and takes dumps along the way. The full numbers and the bank's token
 * gathered on the way are then searched for in one closing check. The steps build on each other:
 * each new run first starts over the set-up that the one before left behind.
 */
import {expect, test} from 'vitest';
import {setupOf} from '../../../service/commands/payments/setup';
import {getTab} from '../harness';
import {watchForSecrets} from '../secrets';
import {closed, HARBOR, ILSE, openPage, press, save} from '../workspaces/workspacePage';
import {enterPerson, field, see} from './bankSteps';

const ACCOUNT_NUMBER = '730194628501';
const IBAN = 'DE89370400440532013000';

test("a company's account numbers and its bank's token stand in no file of the profile, no log and no dump", async () => {
    const {page, service, takeDump, expectNowhere} = await watchForSecrets(ILSE, ({world}) =>
        world.change((change) => {
            // With no account on the workspace and none in the user's own list, the first opening
            // begins a new set-up. Later openings continue it, hence the two labels in
            // `openSetup`.
            change.merge(`policy_${HARBOR}`, {achAccount: null});
            change.setOwn(5101, 'bankAccountList', {});
        }),
    );
    const openSetup = async () => {
        await openPage(page, 'Workflows');
        await press(page, /^(Add bank account|Continue setup)/);
    };
    // Leaves the pane before dumping and returns to the Workspaces tab, so that `openSetup` can be
    // called next.
    const closePaneAndDump = async () => {
        await page.keyboard.press('Escape');
        await closed(page);
        await getTab(page, 'Account').click();
        await takeDump();
        await getTab(page, 'Workspaces').click();
    };
    const startOver = async () => {
        await openSetup();
        await press(page, /^Start over/);
        await press(page, 'Yes, start over');
    };

    // One dump is taken while a number lies in the draft, one while the bank's accounts are known
    await getTab(page, 'Workspaces').click();
    await page
        .getByTestId('WorkspacesListPage')
        .getByRole('button', {name: /^Harbor & Pine/})
        .click();
    await openSetup();
    await press(page, /^Connect manually/);
    await press(page, 'Confirm');
    await field(page, 'Account number').fill(ACCOUNT_NUMBER);
    await save(page, 'Routing number', '011401533');
    await see(page, ACCOUNT_NUMBER);
    await closePaneAndDump();
    await openSetup();
    await press(page, /^Connect manually/);
    await press(page, 'Confirm');
    await press(page, 'Confirm');
    await enterPerson(page, 'Ilse');
    await closePaneAndDump();

    await startOver();
    await press(page, /^Log into your bank/);
    await press(page, 'Confirm');
    await press(page, 'Log in');
    await page.getByRole('radio', {name: /Trial business checking/}).click();
    // The wait has to be registered before the click, since the request may leave at once.
    const [request] = await Promise.all([page.waitForRequest(/ConnectBankAccountWithPlaid/), press(page, 'Next')]);
    // Read off the request, since these values aren't known beforehand. Exactly two matches are
    // demanded, as an empty list would let the closing search pass without looking for them.
    const ofBank = request.postData()?.match(/11112222\d{8}|access-trial-[\w-]{36}/g) ?? [];
    expect(ofBank).toHaveLength(2);
    await see(page, "What's your legal name?");
    await closePaneAndDump();

    await startOver();
    await page.keyboard.press('Escape');
    await closed(page);
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {outputCurrency: 'EUR'}));
    await openSetup();
    await press(page, /^Connect manually/);
    await press(page, /^Country/);
    await page.getByTestId('RowWithPane').getByText('Germany', {exact: true}).click();
    await press(page, 'Confirm');
    await field(page, 'IBAN').fill(IBAN);
    await field(page, 'SWIFT/BIC code').fill('TRIADEFF');
    await save(page, 'Bank name', 'Linden Bank');
    for (const [label, text] of Object.entries({name: 'Pine GmbH', address: 'Linden 12', city: 'Bonn', 'postal code': '53111'})) {
        await field(page, `Account holder ${label}`).fill(text);
    }
    await press(page, 'Next');
    await see(page, IBAN);
    await press(page, 'Confirm');
    await save(page, 'Legal business name', 'Pine GmbH');
    // The mask keeps the last four characters, so the IBAN ends up as X's and 3000. Polling holds
    // the last dump back until the service has stored the account.
    await expect.poll(() => setupOf(service.world, HARBOR).achData.accountNumber).toMatch(/^X+3000$/);
    await closePaneAndDump();

    await getTab(page, 'Account').click();
    await expectNowhere([ACCOUNT_NUMBER, IBAN, ...ofBank], {text: 'Linden Bank', command: 'BankAccount_CreateCorpay'});
});
