/*
 * Lets the service refuse a change and checks that the typed text comes back when the form is
 * opened again. Each round saves a text, waits until the stored draft carries the mark of a
 * refusal, and loads the form's address anew, so the text can only come from what was stored. The
 * first test runs this over a table of forms, the second over a private note that already has an
 * accepted text.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {setUpClient} from '../harness';
import {readDisk, readSealed} from '../pageState';
import {HARBOR} from '../workspaces/workspacePage';

const client = setUpClient();

const {FORMS} = LODEXKEYS;

/** Some forms are stored encrypted. */
async function readDraft(page: Page, key: string) {
    // A key that isn't there gives a pair of quotes, so polling goes on instead of failing on
    // undefined.
    const stored = JSON.stringify((await readDisk(page, key)) ?? '');
    return stored.includes('SEALED') ? readSealed(page, key) : stored;
}

test('the text of a refused setting stands in its field again', async () => {
    const page = await client.signIn();
    // Each row holds the address, the field's label, the command to refuse and the form whose
    // draft is watched.
    for (const [path, label, command, form] of [
        [`workspaces/${HARBOR}/overview/name`, 'Workspace name', 'UpdateWorkspaceGeneralSettings', FORMS.WORKSPACE_SETTINGS_FORM],
        [
            `workspaces/${HARBOR}/members/5107/custom-field/customField1`,
            'Custom field 1',
            'UpdatePolicyMembersCustomFields',
            FORMS.WORKSPACE_MEMBER_CUSTOM_FIELD_FORM,
        ],
        [`workspaces/${HARBOR}/taxes/settings/tax-name`, 'Name', 'SetPolicyCustomTaxName', FORMS.WORKSPACE_FIELD_FORM],
        ['settings/profile/display-name', 'First name', 'UpdateDisplayName', FORMS.DISPLAY_NAME_FORM],
        ['settings/profile/legal-name', 'Legal first name', 'UpdateLegalName', FORMS.LEGAL_NAME_FORM],
        [
            'edit/submit/merchant/420000000000020001/4200000000000200015',
            'Merchant',
            'UpdateMoneyRequestMerchant',
            FORMS.MONEY_REQUEST_MERCHANT_FORM,
        ],
    ] as const) {
        // A full page load, so nothing typed survives in memory.
        const open = async () => {
            await page.goto(new URL(`/${path}`, page.url()).href);
            return page.getByRole('textbox', {name: label, exact: true}).filter({visible: true}).last();
        };
        // Tied to the one command, so that signing in and loading still work.
        client.service.faults.fail({jsonCode: 400}, {command});
        const field = await open();
        await field.fill('Typed');
        await field.press('Enter');
        // The draft must be marked before the form is opened again; a reload that came sooner
        // could overtake the refusal.
        await expect.poll(() => readDraft(page, `${form}Draft`), {message: command}).toContain('"refusedOver"');
        const again = await open();
        await expect.poll(() => again.inputValue(), {message: command}).toBe('Typed');
        await page.getByText('something went wrong').first().waitFor();
    }
});

test('a refused private note stands in its field again, also once the one before has been loaded anew', async () => {
    const page = await client.signIn();
    const open = async (path: string) => {
        await page.goto(new URL(`/r/4100000000000006/notes${path}`, page.url()).href);
        return page.getByRole('textbox', {name: 'Notes'}).filter({visible: true}).last();
    };
    const save = async (text: string) => {
        await (await open('/5101/edit')).fill(text);
        await page.getByRole('button', {name: 'Save'}).filter({visible: true}).last().click();
    };
    await save('Likes boats');
    await expect.poll(() => client.service.journal.of('UpdateReportPrivateNote')).toHaveLength(1);
    // What still waits for its answer is sent again after a reload, and would be refused
    await expect.poll(() => readSealed(page, LODEXKEYS.PERSISTED_REQUESTS)).toBe('');
    // Refuses only from here on, so "Likes boats" is accepted and "Likes trains" is not.
    client.service.faults.fail({jsonCode: 400}, {command: 'UpdateReportPrivateNote'});
    await save('Likes trains');
    await expect.poll(() => readDraft(page, `${FORMS.PRIVATE_NOTES_FORM}Draft`)).toContain('"refusedOver"');
    // Shows the list of notes, where the accepted text has to appear, before the edit form is
    // opened again; loading the old note must not replace the refused one.
    await open('');
    await page.getByText('Likes boats').first().waitFor();
    const again = await open('/5101/edit');
    await expect.poll(() => again.inputValue()).toBe('Likes trains');
});
