/*
 * Covers what surrounds the messages of a room: its name and members, the head of a thread, text
 * that runs from right to left, completion of mentions and emoji in the composer, drafts, and
 * tasks. The tests act through roles and labels as a user would, and then compare the page with
 * the records and the journal of the service. Some changes are made directly in those records to
 * see that an open page follows them. Tests start from the room in the inbox, mostly through
 * openChat, and wait for its composer before doing anything else.
 */
import type {Locator, Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {NARROW, setUpClient} from '../harness';
import {readDisk} from '../pageState';

const client = setUpClient();

const ROOM = '4100000000000002';
const getPath = (page: Page) => new URL(page.url()).pathname;
const openChat = async (page: Page, name: string) => {
    await page.getByRole('region', {name: 'List of chats'}).getByRole('button', {name}).first().click();
    await page.getByRole('textbox', {name: 'Write something...'}).waitFor();
};
const openDetails = async (page: Page) => {
    await page.getByRole('button', {name: /, Details$/}).click();
    return page.getByTestId('ReportDetailsPage');
};
/**
 * Reads the service's own record, so polling it shows that a change has arrived there and is not
 * merely displayed by the page.
 */
const getReport = (reportID: string) => client.service.world.report(reportID);

test('a room gets another name from its details', async () => {
    const page = await client.signIn();
    await openChat(page, '#travel-desk');
    const details = await openDetails(page);
    await details.getByRole('button', {name: 'Settings'}).click();
    await page.getByRole('button', {name: /^Room name/}).click();
    const field = page.getByRole('textbox', {name: 'Room name'});
    // A reserved name is refused in the form, which stays open so that the next name can be filled
    // into the same field.
    await field.fill('admins');
    await page.keyboard.press('Enter');
    await page.getByText('#admins is a default room on all workspaces').waitFor();
    // The name is brought into shape on the way: spaces become hyphens and a # goes in front, so
    // "on the road" ends up as "#on-the-road".
    await field.fill('on the road');
    await page.keyboard.press('Enter');
    await page.getByTestId('ReportSettingsPage').getByText('#on-the-road').waitFor();
    await expect.poll(() => getReport(ROOM)?.reportName).toBe('#on-the-road');

    // Refuses just the next renaming. The old name must come back together with an error, while
    // the field still offers the refused "at-sea" for another try.
    client.service.faults.fail({jsonCode: 400}, {command: 'UpdatePolicyRoomName', times: 1});
    await page.getByRole('button', {name: /^Room name/}).click();
    await field.fill('at sea');
    await page.keyboard.press('Enter');
    const settings = page.getByTestId('ReportSettingsPage');
    await settings.getByText('something went wrong').waitFor();
    await settings.getByText('#on-the-road').click();
    await expect.poll(() => field.inputValue()).toBe('at-sea');
});

test('the head of an open thread follows the names of its room and workspace', async () => {
    const page = await client.signIn();
    // Changes the service's records without any command from the page, as if somebody else had
    // done it.
    const change = (key: string, fields: object) => client.service.world.change((records) => records.merge(key, {...fields}));
    await openChat(page, '#travel-desk');
    await page.getByText('Northline has new seats').hover();
    await page.getByRole('button', {name: 'Reply in thread'}).click();
    const origin = page.getByText(/^From #/);
    await expect.poll(() => origin.innerText()).toBe('From #travel-desk in Harbor & Pine');
    // The room and the workspace are renamed one after the other, so each part of the line is seen
    // to follow its own record.
    change(`report_${ROOM}`, {reportName: '#on-the-road'});
    await expect.poll(() => origin.innerText()).toBe('From #on-the-road in Harbor & Pine');
    change(`policy_${String(getReport(ROOM)?.policyID)}`, {name: 'Harbor'});
    await expect.poll(() => origin.innerText()).toBe('From #on-the-road in Harbor');
});

test('somebody is invited to a room, also in a narrow window, and removed again', async () => {
    const page = await client.signIn(undefined, NARROW);
    await openChat(page, '#travel-desk');
    const details = await openDetails(page);
    await details.getByRole('button', {name: /^Members/}).click();
    await page.getByTestId('MembersPage').getByRole('button', {name: 'Invite'}).click();
    await page.getByLabel('Name, email, or phone number').fill('astrid');
    await page
        .getByTestId('InvitePage')
        .getByRole('option', {name: /Astrid Moen/})
        .click();
    await page.getByTestId('InvitePage').getByRole('button', {name: 'Invite'}).click();
    const member = page.getByTestId('MembersPage').getByRole('group', {name: /Astrid Moen/});
    await member.waitFor();
    const getMemberCount = () => Object.keys(getReport(ROOM)?.participants ?? {}).length;
    // Eight with Astrid, seven again once she is removed. The page is checked as well, because the
    // service could be right while the row stays.
    await expect.poll(getMemberCount).toBe(8);

    await member.click();
    await page.getByTestId('MemberPage').getByRole('button', {name: 'Remove'}).click();
    await expect.poll(getMemberCount).toBe(7);
    await member.waitFor({state: 'detached'});
});

/** How far right each of these words ends, beyond the left edge of the text, in widths of it. */
const findEnds = (text: Locator, words: string[]) =>
    text.evaluate((element, sought) => {
        const box = element.getBoundingClientRect();
        // Visits the text nodes one by one. A word has to lie whole within one node to be found,
        // and if several nodes contain it, the last one counts.
        const walker = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
        const ends = new Map<string, number>();
        while (walker.nextNode()) {
            const node = walker.currentNode;
            for (const word of sought.filter((name) => node.textContent?.includes(name))) {
                const range = document.createRange();
                const start = node.textContent?.indexOf(word) ?? 0;
                range.setStart(node, start);
                range.setEnd(node, start + word.length);
                // Dividing by the width makes the result independent of the size of the box: with
                // a left edge at 100 and a width of 400, a word that ends at 300 gives 0.5.
                ends.set(word, (range.getBoundingClientRect().right - box.left) / box.width);
            }
        }
        // Answers in the order of the words asked for, with NaN for a word that was not found.
        return sought.map((word) => ends.get(word) ?? Number.NaN);
    }, words);

test('words that run from right to left keep their order among others, and a cut line shows how they begin', async () => {
    const page = await client.signIn();
    await openChat(page, '#travel-desk');
    const composer = page.getByRole('textbox', {name: 'Write something...'});
    await composer.fill('وصلت شحنة الزعفران اليوم صباحا إلى المستودع من DHL رجاء الرد');
    // A range cannot measure the text inside a textarea, so the words are looked up in the div
    // that stands before it.
    const typed = await findEnds(composer.locator('xpath=preceding-sibling::div'), ['وصلت', 'DHL', 'الرد']);
    // Read from right to left, the first word ends furthest right, so the values must fall. This
    // includes the Latin "DHL" in the middle of the sentence.
    expect(typed).toEqual(typed.toSorted((one, other) => other - one));

    // Puts the mention in front of the Arabic text. Although it is Latin, it must not turn the
    // direction of the whole line: "@" still has to end furthest right.
    await composer.press('Home');
    await composer.pressSequentially('@tomas ');
    await composer.press('Enter');
    const sent = await findEnds(page.getByTestId('report-actions-list').getByText('وصلت'), ['@', 'وصلت', 'DHL', 'الرد']);
    expect(sent).toEqual(sent.toSorted((one, other) => other - one));

    // A value above 1 would mean that the first word sticks out beyond the right edge, so that the
    // shortened line in the inbox hides its own beginning.
    const [start] = await findEnds(page.locator('[aria-current="page"]').getByText('وصلت'), ['وصلت']);
    expect(start).toBeLessThanOrEqual(1);
});

test('a suggestion completes a mention, and keys choose among emoji', async () => {
    const page = await client.signIn();
    await openChat(page, '#travel-desk');
    const composer = page.getByRole('textbox', {name: 'Write something...'});
    await composer.pressSequentially('Thanks @tom');
    await page.getByRole('option', {name: /Tomás Peña/}).waitFor();
    // With suggestions open, Enter takes the offered one and does not send the message, as the
    // text left in the composer shows.
    await page.keyboard.press('Enter');
    expect(await composer.inputValue()).toBe('Thanks @tomas ');
    await composer.pressSequentially(':smi');
    await page.getByRole('option', {name: ':smiley:'}).waitFor();
    await page.keyboard.press('Escape');
    await page.getByRole('listbox').waitFor({state: 'detached'});
    // Escape puts the list away only for the moment; typing another letter brings it back.
    await composer.pressSequentially('l');
    await page.getByRole('option', {name: ':smiley:'}).waitFor();
    await page.keyboard.press('ArrowDown');
    await page.keyboard.press('Tab');
    // The typed ":smil" is replaced as a whole by the emoji and a space.
    expect(await composer.inputValue()).toBe('Thanks @tomas 😃 ');

    await page.getByRole('button', {name: 'Add reaction'}).last().click();
    // The picker was opened for a reaction first. The composer's button then opens it for the
    // composer, closes it and opens it again, so the emoji chosen next must go into the text and
    // not to the message.
    for (const state of ['visible', 'detached', 'visible'] as const) {
        await page.getByRole('button', {name: 'Emoji', exact: true}).click();
        await page.getByRole('dialog', {name: 'Emoji'}).waitFor({state});
    }
    await page.keyboard.type('rocket');
    await page.keyboard.press('Enter');
    await expect.poll(() => composer.inputValue()).toBe('Thanks @tomas 😃 🚀 ');
    // The message whose reaction was given up is left alone
    await page.getByRole('button', {name: 'Reply in thread'}).waitFor({state: 'detached'});
    await page.keyboard.press('Control+z');
    expect(await composer.inputValue()).toBe('Thanks @tomas 😃 ');
    // Each inserted emoji is a step of its own. The first undo took the rocket back, this one
    // restores the letters that the smiley had replaced.
    await page.keyboard.press('Control+z');
    expect(await composer.inputValue()).toBe('Thanks @tomas :smil');
    await page.keyboard.press('Control+Shift+z');
    expect(await composer.inputValue()).toBe('Thanks @tomas 😃 ');

    await page.getByRole('button', {name: 'Emoji', exact: true}).click();
    await page.getByRole('dialog', {name: 'Emoji'}).getByRole('textbox').fill('rocket');
    await page.keyboard.press('Enter');
    // Typed without a click into the composer, so the focus must have returned there after the
    // choice.
    await page.keyboard.type('See you there');
    await expect.poll(() => composer.inputValue()).toBe('Thanks @tomas 😃 🚀 See you there');
    // What was written in one go is taken back in one step
    await page.keyboard.press('Control+z');
    expect(await composer.inputValue()).toBe('Thanks @tomas 😃 ');
    await page.keyboard.press('Control+Shift+z');
    await page.keyboard.press('Enter');
    await page.getByRole('link', {name: '@tomas'}).waitFor();
    await page.keyboard.type('Or a bit later');
    // Sending starts the history afresh: undo removes the new words but does not bring back the
    // message already sent.
    await page.keyboard.press('Control+z');
    expect(await composer.inputValue()).toBe('');
});

test('a draft that ends in a mention offers nobody before somebody types on', async () => {
    const page = await client.signIn();
    await openChat(page, '#travel-desk');
    const composer = page.getByRole('textbox', {name: 'Write something...'});
    await composer.pressSequentially('Ask @to');
    await page.getByRole('option', {name: /Tomás Peña/}).waitFor();
    // The draft must be stored before the reload, or there would be nothing to restore.
    await expect.poll(() => readDisk(page, `reportDraftComment_${ROOM}`)).toBe('Ask @to');
    await page.reload();
    await composer.and(page.locator(':focus')).waitFor();
    await expect.poll(() => composer.evaluate((field: HTMLTextAreaElement) => field.selectionStart)).toBe('Ask @to'.length);
    expect(await page.getByRole('listbox').count()).toBe(0);
    await page.keyboard.type('m');
    await page.getByRole('option', {name: /Tomás Peña/}).waitFor();
});

test('a task is written by keyboard, stands in its chat and is ticked off', async () => {
    const page = await client.signIn();
    await openChat(page, '#travel-desk');
    await page.getByRole('button', {name: 'New', exact: true}).first().click();
    await page.getByText('Assign task').click();
    const form = page.getByTestId('NewTaskPage');
    // Tried without a title at first, to see that the form says what is missing and stays open.
    await form.getByRole('button', {name: 'Assign task'}).click();
    await form.getByText('Please enter a title').waitFor();
    await form.getByRole('button', {name: /^Title/}).press('Enter');
    await page.getByRole('textbox', {name: 'Title'}).pressSequentially('Book the night train');
    await page.keyboard.press('Enter');
    await form.getByRole('button', {name: /^Assignee/}).press('Enter');
    await page.getByRole('textbox', {name: 'Name, email, or phone number'}).pressSequentially('Ilse');
    await page.getByRole('option', {name: 'Ilse Brandt'}).click();
    await form.getByRole('button', {name: /^Chat/}).press('Enter');
    // The search words are not a piece of the room's name as written, yet they must lead to
    // #travel-desk.
    await page.getByTestId('TaskShareDestinationPage').getByRole('textbox', {name: 'Search'}).pressSequentially('pine travel');
    await page.keyboard.press('Enter');
    await form.getByText('#travel-desk').waitFor();
    await form.getByRole('button', {name: 'Assign task'}).focus();
    await page.keyboard.press('Enter');
    const announcements = page.getByTestId('announcements');
    await announcements.getByText('Done').waitFor();
    expect(await announcements.getByText('Please enter a title').count(), 'once for the first try').toBeLessThan(2);

    await page.getByRole('article', {name: 'Mark as complete: Book the night train'}).waitFor();
    const box = page.getByRole('checkbox', {name: 'Book the night train'});
    // The first attempt to tick the box is refused, later ones are not.
    client.service.faults.fail({jsonCode: 402}, {command: 'CompleteTask', times: 1});
    await box.click();
    const refusal = page.getByText("You don't have permission to do this");
    await refusal.waitFor();
    await page.getByRole('button', {name: 'Close', exact: true}).click();
    // The message has to be gone before the second click, so that it is clear which attempt the
    // rest of the test looks at.
    await refusal.waitFor({state: 'detached'});

    await box.click();
    await expect.poll(() => box.getAttribute('aria-checked')).toBe('true');
    await page.getByRole('article', {name: 'Completed: Book the night train'}).waitFor();
    await page.getByRole('button', {name: 'Task: Book the night train'}).click();
    await page.getByRole('button', {name: 'Mark as incomplete'}).waitFor();
    // Opening the task leaves the room's address, which shows that it has a place of its own.
    await expect.poll(() => getPath(page)).not.toBe(`/r/${ROOM}`);
    // One entry is expected although the box was clicked twice, since the first click was refused.
    await expect.poll(() => client.service.journal.of('CompleteTask')).toHaveLength(1);
});
