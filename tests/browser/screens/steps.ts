/*
 * Clicks through the app to screens that an address alone cannot show, because they need a draft,
 * a selection or an uploaded file. Longer paths begin by running shorter ones, as the merge steps
 * do, so a step can be called by itself on any started page. Between clicks the steps wait for
 * whatever the next click needs. Many end right after their last click, and the caller then waits
 * for the screen it wants.
 */
import fs from 'node:fs';
import type {Page} from 'playwright-core';
import SCREENS from '@src/constants/SCREENS';
import {pick} from '../reports/chatPage';
import {getRow, HARBOR, press, upload} from '../workspaces/workspacePage';
import {DINNER, EXPENSE_CHAT, FAIR, ROOM, SAME_SHUTTLE, SHUTTLE, threadOf} from './records';
import {untilShown, visit} from './visit';

/** What somebody does on the way to a screen that shows a draft or a selection. */

const PICTURE = {
    name: 'receipt.png',
    mimeType: 'image/png',
    buffer: fs.readFileSync('src/assets/test-receipt.png'),
};

/**
 * Gives a locator and does not wait by itself. Hidden elements are left out, so a screen that is
 * still mounted but covered does not match.
 */
const see = (page: Page, testID: string) => page.getByTestId(testID).filter({visible: true});

/**
 * Waiting for the screen keeps the next click from landing on whatever was shown before the visit.
 */
async function open(page: Page, address: string, screen: string) {
    await visit(page, address);
    await untilShown(page, screen);
}

async function chooseFromMenu(page: Page, button: string | RegExp, entry: string | RegExp) {
    await press(page, button);
    await page.getByRole('menuitem', {name: entry}).click();
}

/**
 * Returns a step and does not run one, so a list of stops can hold the result while other steps
 * call it at once with their page. The tab 'scan' makes an address that ends in /scan.
 */
export const beginExpense = (tab: string, screen: string) => (page: Page) =>
    open(page, `create/submit/start/1/${EXPENSE_CHAT}/${tab}`, screen);

export async function beginPerDiem(page: Page) {
    await beginExpense('manual', SCREENS.MONEY_REQUEST.CREATE_TAB_MANUAL)(page);
    // The per diem form is reached by switching tabs from the manual one, so that one has to be
    // shown first.
    await page.getByRole('tab', {name: 'Per diem'}).click();
    await page.getByText('Germany').filter({visible: true}).click();
    await untilShown(page, SCREENS.MONEY_REQUEST.STEP_TIME);
}

export async function scanReceipt(page: Page) {
    await beginExpense('scan', SCREENS.MONEY_REQUEST.CREATE_TAB_SCAN)(page);
    // The wait for the file dialog starts together with the press. Begun afterwards, it could miss
    // the event, which is fired only once.
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(page, /^Choose file/)]);
    await chooser.setFiles(PICTURE);
    await untilShown(page, SCREENS.MONEY_REQUEST.STEP_CONFIRMATION);
}

export async function viewPhotograph(page: Page) {
    // Granted before the screen opens, so that no permission prompt stands between the press and
    // the picture.
    await page.context().grantPermissions(['camera']);
    await beginExpense('scan', SCREENS.MONEY_REQUEST.CREATE_TAB_SCAN)(page);
    await press(page, 'Take a photo');
    await page.getByRole('switch', {name: 'Scan multiple receipts'}).click();
    await press(page, 'Got it');
    // The button of the same name is pressed a second time below, and that press takes the
    // picture, so the video element must be there first.
    await page.locator('video').waitFor();
    await press(page, 'Take a photo');
    await press(page, 'Receipt 1');
}

export async function gatherGroup(page: Page) {
    await open(page, 'new/chat', SCREENS.NEW_CHAT.NEW_CHAT);
    const selector = see(page, 'NewChatSelectorPage');
    for (const name of ['David Osei', 'Elin Berg']) {
        await selector.getByRole('group', {name}).getByRole('button', {name: 'Add to group'}).click();
        // The checkbox shows that the person has been added. Going on earlier could press Next
        // with a group that is still incomplete.
        await selector.getByRole('checkbox', {name}).first().waitFor();
    }
    await press(page, 'Next');
}

export async function nameGroup(page: Page) {
    await gatherGroup(page);
    await untilShown(page, SCREENS.NEW_CHAT.NEW_CHAT_CONFIRM);
    await press(page, /Group name/);
}

/** Keeps one of two duplicates, and answers the questions about them until the wanted one is asked. */
export async function reviewDuplicates(page: Page, address: string) {
    await open(page, `r/${threadOf(SHUTTLE)}/duplicates/review`, SCREENS.TRANSACTION_DUPLICATE.REVIEW);
    // Read afresh on each call, because every answer moves the page to another address.
    const getPath = () => new URL(page.url()).pathname;
    let answer = () => press(page, 'Keep this one');
    // Only the last segment is compared: for an address ending in /duplicates/review/merchant the
    // loop stops once the path ends in /merchant. That question is left open, since its screen is
    // the one wanted.
    while (!getPath().endsWith(address.slice(address.lastIndexOf('/')))) {
        const answered = getPath();
        await answer();
        // Without this wait the loop could read the old path again and answer the same question
        // twice.
        await page.waitForURL(({pathname}) => pathname !== answered);
        // The first page asks which duplicate to keep; from then on each page asks about one
        // field, and its first option will do.
        answer = () => see(page, 'ReviewFieldPage').last().getByRole('option').first().click();
    }
}

export async function beginMerge(page: Page) {
    await open(page, `r/${threadOf(SHUTTLE)}`, SCREENS.REPORT);
    await chooseFromMenu(page, /^More/, 'Merge');
    await see(page, 'MergeTransactionsListPage').waitFor();
}

export async function chooseMergePartner(page: Page) {
    await beginMerge(page);
    // The rows of the list carry the transaction's ID as their test ID, so the partner is found
    // without relying on its text.
    await see(page, 'MergeTransactionsListPage').getByTestId(SAME_SHUTTLE).click();
    await press(page, 'Continue');
    await see(page, 'ReceiptReviewPage').waitFor();
}

export async function chooseMergeReceipt(page: Page) {
    await chooseMergePartner(page);
    await see(page, 'ReceiptReviewPage').getByRole('radio').last().click();
    await press(page, 'Continue');
}

export async function chooseMergeDetails(page: Page) {
    await chooseMergeReceipt(page);
    // Of the details, only this choice is made before going on.
    await see(page, 'DetailsReviewPage').getByRole('radio', {name: 'Studio'}).click();
    await press(page, 'Continue');
}

export async function beginSplit(page: Page) {
    await open(page, `r/${threadOf(DINNER)}`, SCREENS.REPORT);
    await chooseFromMenu(page, /^More/, /^Split/);
}

export async function editSplit(page: Page) {
    await beginSplit(page);
    await see(page, 'SplitExpensePage')
        .getByRole('button', {name: /Split 1/})
        .first()
        .click();
}

/** Selects an expense on its report or among the results of a search, and chooses what to do with it. */
export const selectExpense = (place: 'report' | 'search', entry: string | RegExp) => async (page: Page) => {
    const isOnReport = place === 'report';
    // The search is written into the address, with %20 as the space between its two filters.
    await visit(page, isOnReport ? `search/r/${FAIR}` : 'search?q=type:expense%20merchant:Wawel');
    await untilShown(page, isOnReport ? SCREENS.SEARCH.MONEY_REQUEST_REPORT : SCREENS.SEARCH.ROOT);
    // check() makes sure that the box is ticked, whereas a click would clear one that already was.
    await page.getByRole('checkbox', {name: 'Bistro Wawel'}).filter({visible: true}).check();
    // The button is found by a label ending in "selected", so the expense has to be ticked before
    // the menu is opened.
    await chooseFromMenu(page, /selected$/, entry);
};

export async function pickAttachment(page: Page) {
    await open(page, `r/${ROOM}`, SCREENS.REPORT);
    await pick(page, PICTURE);
}

/** One sheet does for every list: the screen after the upload asks what its columns hold. */
async function uploadSheet(page: Page) {
    await open(page, `workspaces/${HARBOR}/members/import`, SCREENS.WORKSPACE_MEMBERS_IMPORT);
    await upload(page, 'people.csv', 'Email,Name\nnora@fjordpost.example,Nora\n');
    await untilShown(page, SCREENS.WORKSPACE_MEMBERS_IMPORTED);
}

/** An import ends with its pane: each list gets the sheet in its own. */
export async function uploadInto(page: Page, address: string) {
    // The address names the screen after the upload, so the visit goes one step back:
    // categories/imported becomes categories/import. An address without that ending is visited as
    // it stands.
    await visit(page, address.replace(/imported$/, 'import'));
    await upload(page, 'people.csv', 'Email,Name\nnora@fjordpost.example,Nora\n');
}

export async function uploadLevels(page: Page) {
    await open(page, `workspaces/${HARBOR}/tags/import/options`, SCREENS.WORKSPACE_TAGS_IMPORT_OPTIONS);
    // This choice comes before the upload, whose sheet has two columns, one for each level of
    // tags.
    await press(page, 'Multi-level tags');
    await upload(page, 'levels.csv', 'Region,Team\nNorth,Design\n');
}

export async function importLevels(page: Page) {
    await uploadLevels(page);
    await press(page, 'Next');
}

export async function importMembers(page: Page) {
    await uploadSheet(page);
    await press(page, 'Import');
}

export async function chooseInvitee(page: Page) {
    await open(page, `workspaces/${HARBOR}/invite`, SCREENS.WORKSPACE.INVITE);
    // The name may stand in several visible places, and the last one is clicked.
    await page.getByText('Mira Solberg').filter({visible: true}).last().click();
    await press(page, 'Next');
}

export async function addWorkflow(page: Page) {
    await open(page, `workspaces/${HARBOR}/workflows/approvals/expenses-from`, SCREENS.WORKSPACE_WORKFLOWS_APPROVALS_EXPENSES_FROM);
    await getRow(page, 'Astrid Moen').click();
    await press(page, 'Next');
    // Looks for the approver only within the approver's own page, as the page before it lists
    // people too.
    await see(page, 'WorkspaceWorkflowsApprovalsApproverPage').getByRole('option', {name: 'David Osei'}).click();
}

/**
 * The approver's login is part of the path, so its @ is written as %40.
 */
export const editWorkflow = (page: Page) =>
    open(page, `workspaces/${HARBOR}/workflows/approvals/edit/tomas%40harborandpine.studio`, SCREENS.WORKSPACE_WORKFLOWS_APPROVALS_EDIT);

export async function copyRecoveryCodes(page: Page) {
    await open(page, 'settings/security/two-factor-auth', SCREENS.TWO_FACTOR_AUTH.ROOT);
    await press(page, 'Copy');
}
