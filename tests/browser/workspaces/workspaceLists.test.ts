/*
 * Drives the list and rule pages of a workspace in a browser, mostly as an admin, and lastly as a
 * member who is turned away. The steps act on the page by visible names and then look for the
 * outcome in three places: the page itself, the data the page keeps on disk, and the records held
 * by the service. Writes reach the service some time after a click, so stored values are mostly
 * polled. Within a test the steps build on one another, since later ones look for names and values
 * that earlier ones have saved.
 */
import {utils, write} from '@e965/xlsx';
import {expect, test} from 'vitest';
import {TestClient} from '../../../service/TestClient';
import {setUpClient} from '../harness';
import {readDisk} from '../pageState';
import {acknowledge, chooseFromMore, closed, getRow, HARBOR, ILSE, openPage, press, save, upload, visit} from './workspacePage';

const client = setUpClient();

/**
 * Makes a workbook in memory with one sheet. A cell can be a plain value or a cell object, where t
 * is the type, v the value and z the number format.
 */
const toWorkbook = (rows: unknown[][]) => write(utils.book_new(utils.aoa_to_sheet(rows)), {type: 'buffer', bookType: 'xlsx'}) as Buffer;
/**
 * Reads the record afresh on each call, so that a poll around it sees later changes; 'policy', for
 * example, becomes the key policy_7A10C0FFEE0D1E01.
 */
const stored = (kind: string) => client.service.world.shared(`${kind}_${HARBOR}`);

test('an admin imports and sets up the lists and rules of a workspace, and finds them again at another computer', async () => {
    const page = await client.signIn();
    await visit(page, 'categories');
    await chooseFromMore(page, 'Import spreadsheet');
    // The refused empty file leaves the pane ready for another, so the next upload needs no new
    // visit to the menu.
    await upload(page, 'empty.csv', '');
    await page.getByText('File size must be greater than 0 bytes').waitFor();
    // The header "Kind" is not taken for the required name, so the first Import is refused until
    // the column is mapped by hand. The code 007 is there for its leading zeros, which have to be
    // intact when the second computer shows it.
    await upload(page, 'categories.csv', 'Kind,GL code\nCafé,007\nFerries,6480\n');
    await press(page, 'Import');
    await page.getByText('A required field ("Name") hasn\'t been mapped').waitFor();
    await getRow(page, 'Kind').getByRole('button').click();
    await page.getByRole('menuitem', {name: /^Name/}).click();
    // The button carries the chosen field once the mapping has taken effect; importing before that
    // could meet the same refusal again.
    await getRow(page, 'Kind').getByRole('button', {name: /Name/}).waitFor();
    await press(page, 'Import');
    await acknowledge(page, '2 categories have been added.');

    await openPage(page, 'Tags');
    await chooseFromMore(page, 'Import spreadsheet');
    await press(page, 'Single level of tags');
    await upload(
        page,
        'tags.xlsx',
        toWorkbook([
            ['Name', 'Enabled'],
            ['Tromsø', 'FALSCH'],
        ]),
    );
    await press(page, 'Import');
    await acknowledge(page, '1 tag has been added.');

    await openPage(page, 'Per diem');
    await chooseFromMore(page, 'Import spreadsheet');
    // The format '0' would display 61.5 without decimals, so €61.50 on the page shows that the
    // value is read and not its formatted text. 30.125 has a digit more than euros can show and
    // appears as €30.13. The currency is accepted in lower case.
    await upload(
        page,
        'rates.xlsx',
        toWorkbook([
            ['Destination', 'Subrate', 'Amount', 'Currency'],
            ['Iceland', 'Full day', {t: 'n', v: 61.5, z: '0'}, 'eur'],
            ['Iceland', 'Half day', {t: 'n', v: 30.125}, 'eur'],
        ]),
    );
    await press(page, 'Import');
    await acknowledge(page, '2 per diem rates have been added.');
    await page.getByText('€61.50').waitFor();
    await page.getByText('€30.13').waitFor();
    // Two rows bear this name, and getRow settles for the last visible one.
    await getRow(page, 'Iceland').click();
    await press(page, /^Amount/);
    await save(page, 'Amount', '-12.50');
    await page.getByRole('button', {name: 'Amount -€12.50'}).waitFor();
    await press(page, 'Back');

    await openPage(page, 'Taxes');
    await press(page, 'Add rate');
    await page.getByRole('textbox', {name: 'Name'}).fill('Books');
    await press(page, /^Value/);
    // The leading zero is dropped: 07.5 is shown as 7.5%.
    await save(page, 'Value', '07.5');
    await page.getByRole('button', {name: /^Value 7\.5%/}).waitFor();
    // Enter in the name field submits the whole form, with the value that was set in between.
    await page.getByTestId('WorkspaceCreateTaxPage').getByRole('textbox', {name: 'Name'}).press('Enter');
    await getRow(page, 'Books').waitFor();

    await openPage(page, 'Distance rates');
    await press(page, 'Add rate');
    // Four decimals have to survive, as the second computer looks for 0.5525 in full. No name is
    // typed here, and the row appears as "New Rate".
    await save(page, 'Rate', '0.5525');
    await getRow(page, 'New Rate').waitFor();

    await openPage(page, 'Reports');
    await press(page, 'Add field');
    await page.getByRole('textbox', {name: 'Name'}).fill('Season');
    await press(page, /^Type/);
    await getRow(page, /^List/).click();
    await press(page, /^List values/);
    await press(page, 'Add value');
    await save(page, 'Value', 'Winter');
    await getRow(page, 'Winter').waitFor();
    // The button is sought within the page of list values, so that Back leaves this page and not
    // another one that is open.
    await page.getByTestId('ReportFieldsListValuesPage').getByRole('button', {name: 'Back'}).click();
    // A field of type List can't be saved without an initial value. The first Save is refused with
    // a message and keeps the pane open; the second one, after Winter is chosen, closes it.
    await press(page, 'Save');
    await page.getByText('Please choose a report field initial value').waitFor();
    await press(page, /^Initial value/);
    await getRow(page, 'Winter').click();
    await page.getByRole('dialog', {name: 'Initial value'}).waitFor({state: 'detached'});
    await press(page, 'Save');
    await closed(page);

    await openPage(page, 'Rules');
    await press(page, /^Max expense amount/);
    await save(page, 'Amount', '312.5');
    // Amounts are stored in hundredths: 312.5 becomes 31250, and the second computer shows it as
    // 312.50.
    await expect.poll(() => stored('policy').maxExpenseAmount).toBe(31250);

    const again = await client.signInElsewhere(ILSE);
    await visit(again, 'categories');
    await getRow(again, 'Café').getByText('007').waitFor();
    // Pairs of a page and a text that was saved above. The per diem text is the edited amount, not
    // one from the file.
    for (const [name, text] of [
        ['Tags', 'Tromsø'],
        ['Per diem', '-€12.50'],
        ['Taxes', '7.5%'],
        ['Distance rates', '0.5525'],
        ['Reports', 'Season'],
        ['Rules', '312.50'],
    ] as const) {
        await openPage(again, name);
        await again.getByText(text).first().waitFor();
    }
});

test('a sheet is forgotten when its pane closes, and its late answer is not taken for that of the next one', async () => {
    const page = await client.signIn();
    await visit(page, 'categories');
    await chooseFromMore(page, 'Import spreadsheet');
    // The handler below swaps in the real function once the page asks for the spreadsheet reader.
    // Until goOn is called, that request stays pending.
    let goOn = () => {};
    await page.route('**/assets/xlsx-*', (route) => {
        goOn = () => void route.continue();
    });
    // The wait has to begin before the upload, or the request could go out before anything listens
    // for it.
    const reader = page.waitForRequest('**/assets/xlsx-*');
    await upload(page, 'none.csv', 'Name\nNone\n');
    await reader;
    await page.keyboard.press('Escape');
    await closed(page);
    // The reader arrives only now, when the pane of none.csv is already closed, so its sheet must
    // not turn up in the next import.
    goOn();
    await chooseFromMore(page, 'Import spreadsheet');
    await upload(page, 'first.csv', 'Name\nCafé\n');
    // Holds back the answer but not the work: Café is stored while the page still waits. It has to
    // be set before Import is pressed.
    const release = client.service.faults.hold('ImportCategoriesSpreadsheet');
    await press(page, 'Import');
    await expect.poll(() => stored('policyCategories')).toHaveProperty('Café');
    // The first Escape leads back to the upload step, the second closes the pane.
    await page.keyboard.press('Escape');
    await page.getByText('Upload a spreadsheet').waitFor();
    await page.keyboard.press('Escape');
    await closed(page);
    // Closing also clears the rows of the sheet from the page's disk, not just from view.
    await expect.poll(() => readDisk(page, 'importedSpreadsheet_')).not.toHaveProperty('data');

    await chooseFromMore(page, 'Import spreadsheet');
    await upload(page, 'second.csv', 'Name\nBoats\nTrains\n');
    await getRow(page, 'Name').waitFor();
    // The late answer is let go while the second sheet is being mapped. Café showing up on the
    // page beneath proves that it has arrived, and only then is the second import sent; its
    // verdict must count Boats and Trains, which makes 2.
    release();
    await page.getByTestId('WorkspaceCategoriesPage').getByText('Café').waitFor();
    await press(page, 'Import');
    await acknowledge(page, '2 categories have been added.');
    expect(stored('policyCategories')).toHaveProperty('Trains');
});

test('a pane follows its category through a rename and a refused one, also over an expense', async () => {
    const page = await client.signIn();
    await visit(page, 'categories', 'settings');
    await getRow(page, 'Lodging').click();
    await press(page, /^Name/);
    await save(page, 'Name', 'Beds / berths');
    await expect.poll(() => stored('policyCategories')).toHaveProperty(['Beds / berths']);
    // The slash in the name is encoded as %2F; left bare, it would split the name into two parts
    // of the path.
    await page.waitForURL(`**/settings/${HARBOR}/category/Beds%20%2F%20berths`);

    // Has to be set before the next save, which is the one to be refused. The pane then stays at
    // the address of the old name and shows the error, while the name field keeps the refused text
    // "Hotels".
    client.service.faults.fail({jsonCode: 400}, {command: 'RenameWorkspaceCategory'});
    await press(page, /^Name/);
    await save(page, 'Name', 'Hotels');
    const pane = page.getByTestId('CategorySettingsPage');
    await pane.getByText('An error occurred while updating the category').waitFor();
    await page.waitForURL('**/category/Beds%20%2F%20berths');
    await press(page, /^Name/);
    const name = page.getByTestId('CategoryNamePage').getByRole('textbox', {name: 'Name'});
    await expect.poll(() => name.inputValue()).toBe('Hotels');
    await page.getByTestId('CategoryNamePage').getByText('something went wrong').first().waitFor();
    await page.getByTestId('CategoryNamePage').getByRole('button', {name: 'Back'}).click();
    await pane.getByRole('button', {name: 'Back'}).click();
    await page.waitForURL(`**/settings/${HARBOR}/categories`);
});

test('several levels of tags replace one after a warning, and members come from a file with the role that is asked for', async () => {
    const page = await client.signIn();
    await visit(page, 'tags');
    await chooseFromMore(page, 'Import spreadsheet');
    await press(page, 'Multi-level tags');
    await upload(page, 'levels.csv', 'Region,Team\nNorth,Design\nSouth,Build\n');
    await press(page, 'Next');
    await press(page, 'Import');
    // The dialog comes up because the workspace already has a single level of tags, which this
    // import replaces.
    await page.getByRole('dialog', {name: 'Switch Tag Levels'}).getByRole('button', {name: 'Import tags'}).click();
    await acknowledge(page, 'Multi-level tags have been added.');
    await getRow(page, 'Team').getByRole('checkbox').click();
    await press(page, '1 selected');
    await page.getByRole('menuitem', {name: 'Require tag'}).click();
    await expect.poll(() => stored('policyTags')).toMatchObject({Region: {required: false}, Team: {required: true}});

    // A second session without a browser changes the tags while the page is open.
    const ilse = await TestClient.signIn(client.service, ILSE);
    await visit(page, 'tags/name/1');
    await page.getByRole('textbox', {name: 'Custom tag name'}).waitFor();
    // The same tags with the columns turned round. Team was second, at index 1 of the open
    // address, and becomes first, with weight 0; index 1 now means Region.
    const file = new File(['Team,Region\nDesign,North\nBuild,South\n'], 'turned.csv');
    await ilse.send('ImportMultiLevelTags', {policyID: HARBOR, file, isFirstLineHeader: 'true', isIndependent: 'true'});
    // Saving has to wait until the page itself has the new order, otherwise the test would not
    // cover the swap. The rename must then reach Team, the list that was opened, and not Region,
    // which has taken its place.
    await expect.poll(() => readDisk(page, `policyTags_${HARBOR}`)).toMatchObject({Team: {orderWeight: 0}});
    await save(page, 'Custom tag name', 'Crew');
    await expect.poll(() => stored('policyTags')).toMatchObject({Region: {tags: {North: {}}}, Crew: {tags: {Design: {}}}});

    // Borg gets seven cases without a code, besides a General of its own. Acme has a General too,
    // so that name stands under two clients, with the codes 101 and 202.
    const cases = Array.from({length: 7}, (_, index) => `Borg,,Case ${index},\n`).join('');
    const matters = new File([`Client,GL,Matter,GL\nAcme,,General,101\nBorg,,General,202\n${cases}`], 'matters.csv');
    await ilse.send('ImportMultiLevelTags', {policyID: HARBOR, file: matters, isGLAdjacent: 'true', isIndependent: 'false'});
    await visit(page, 'tag-list/1');
    await page.getByLabel('Find tag').fill('101');
    // General is in the list before the search as well, so the disappearance of the cases is what
    // shows that the filter has acted.
    await getRow(page, /^Case/).waitFor({state: 'detached'});
    await getRow(page, 'General').waitFor();

    // The login under which the number +1 202 555 0144 is stored. The file below writes it with
    // spaces, and it has to be recognised as the same member.
    const phoneLogin = '+12025550144@tallivo.sms';
    await ilse.send('AddMembersToWorkspace', {policyID: HARBOR, employees: JSON.stringify([{email: phoneLogin, role: 'admin'}])});
    await visit(page, 'members/import');
    await upload(page, 'people.csv', `Email,Role\nNora@Example.com,\n${ILSE},\n+1 202 555 0144,Member\n`);
    await press(page, 'Import');
    // Two rows of the file have no role, so one is asked for, with Member as the preset.
    await press(page, /^Role Member/);
    await getRow(page, /^Auditor/).click();
    await page.getByRole('dialog', {name: 'Role'}).waitFor({state: 'detached'});
    await press(page, 'Import');
    // Only Nora is new, hence 1. Her address is stored in lower case with the role chosen for
    // empty cells, while the two existing members stay admins, even the one whom the file calls
    // Member.
    await acknowledge(page, '1 member has been added.');
    expect(stored('policy').employeeList).toMatchObject({
        'nora@example.com': {role: 'auditor'},
        [ILSE]: {role: 'admin'},
        [phoneLogin]: {role: 'admin'},
    });
});

test('a member who types the addresses gets none of the pages', async () => {
    const page = await client.signIn('zofia@harborandpine.studio');
    const lists = ['categories', 'tags', 'taxes', 'distance-rates', 'per-diem', 'reports', 'rules'];
    const panes = [
        'category/Lodging',
        'categories/import',
        'members/import',
        'taxes/new',
        'distance-rates/new',
        'reports/new-field',
        'rules/custom',
    ];
    for (const path of [...lists, ...panes]) {
        await visit(page, path);
        // For a pane the search is limited to the dialog, since the page beneath could show the
        // same message.
        const scope = panes.includes(path) ? page.getByRole('dialog', {name: 'Side pane'}) : page;
        await scope.getByText("You don't have access to this page").first().waitFor();
        // count() doesn't wait, so it is of use only after the message has appeared.
        expect(await scope.getByRole('switch').or(scope.getByRole('textbox')).or(scope.getByRole('checkbox')).count()).toBe(0);
    }
});
