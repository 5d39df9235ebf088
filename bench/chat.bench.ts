/*
 * Times a busy account at opening a chat, typing a message and sending it, and then reads how
 * memory grows over many chats. Each timing runs by turns with a fixed one: a short chat, or a
 * bare page that answers the same click or key with next to nothing around it. Client and bare
 * page are tabs of one context, so each measure first brings its own to the front. The parts build
 * on one another, as all use the page signed in at the start.
 */
import type {Page} from 'playwright-core';
import {test} from 'vitest';
import {LONG_CHAT_ID} from '../service/seed/large';
import {TestClient} from '../service/TestClient';
import {setUpClient} from '../tests/browser/harness';
import {alternate, note} from './figures';
import {average, click, openBarePage, pressKey, readMemory, timeBareClick, timeBareKey, timeToPaint, waitUntilQuiet} from './paint';

const client = setUpClient({seed: 'large'});

const ILSE = 'ilse@harborandpine.studio';
/**
 * BigInt adds the one exactly, where a Number would round an ID above 2^53.
 */
const SHORT_CHAT_ID = String(BigInt(LONG_CHAT_ID) + 1n);
const LIST = '[data-testid="report-actions-list"]';

/** As quick as people type, in milliseconds. */
const BETWEEN_KEYS = 100;

const getRow = (page: Page, reportID: string) => page.locator(`[data-report-id="${reportID}"]`);

/** From a click on a row of the inbox to the painted messages of that chat. */
async function timeOpening(page: Page, reportID: string) {
    await page.bringToFront();
    // Lists that are already there are marked, and the selector passes over marked ones. So the
    // time ends at a row of a list that came after the click, not at one left from the chat
    // before.
    await page.evaluate((list) => document.querySelectorAll(list).forEach((element) => element.setAttribute('data-seen', '')), LIST);
    return timeToPaint(page, {from: 'click', selector: `${LIST}:not([data-seen]) [data-row]`}, () => click(getRow(page, reportID)));
}

test('a busy account', async ({task}) => {
    const ilse = await TestClient.signIn(client.service, ILSE);
    // Sent through the service before the page signs in, so that their arrival is no part of a
    // measure.
    for (let message = 1; message <= 8; message += 1) {
        const reportActionID = `77000${message}`;
        await ilse.send('AddComment', {
            reportID: SHORT_CHAT_ID,
            reportComment: `Message ${message}`,
            reportActionID,
            clientCreatedTime: '',
            idempotencyKey: '',
        });
    }
    const page = await client.signIn(ILSE);
    await getRow(page, LONG_CHAT_ID).waitFor({timeout: 120_000});
    await waitUntilQuiet(page);
    const bare = await openBarePage(client.context);
    const onBarePage =
        <Result>(measure: () => Promise<Result>) =>
        async () => {
            // The measures before it leave the client's tab in front, and a tab in the background
            // may not paint.
            await bare.bringToFront();
            return measure();
        };
    // Both have been read before.
    for (const reportID of [SHORT_CHAT_ID, LONG_CHAT_ID]) {
        // The long chat comes last here, and alternate takes its measures in the order in which
        // they are written. So the short chat is opened from the long one and the long one from
        // the short one, in the first round as in later ones, and no click falls on the chat that
        // is already open.
        await getRow(page, reportID).click();
        await page.locator(`${LIST} [data-row]`).filter({visible: true}).first().waitFor();
        await waitUntilQuiet(page);
    }
    const opening = await alternate(9, {
        short: () => timeOpening(page, SHORT_CHAT_ID),
        long: () => timeOpening(page, LONG_CHAT_ID),
        bare: onBarePage(() => timeBareClick(bare)),
    });
    note({task}, {what: 'Open a chat of 20,000 messages, against one of ten', value: opening.long, against: opening.short, aim: 2});
    note({task}, {what: 'The same, against a bare click', value: opening.long, against: opening.bare, aim: 6});

    const composer = page.getByRole('textbox', {name: 'Write something...'});
    const typing = await alternate(9, {
        letter: async () => {
            await page.bringToFront();
            await composer.focus();
            // The field has to be empty because text starts afresh in each round and must equal
            // what the field holds: after the third letter, the wait is for "xxx".
            await composer.fill('');
            let text = '';
            // The first letter also makes a draft, which the inbox marks.
            return average(async () => {
                text += 'x';
                // The time runs from the keydown, so this pause isn't in it, but work left over
                // from the letter before gets its time to end.
                await page.waitForTimeout(BETWEEN_KEYS);
                return timeToPaint(page, {from: 'keydown', selector: 'textarea', text}, () => pressKey(page, 'x'));
            });
        },
        bare: onBarePage(() => timeBareKey(bare, 'x')),
    });
    note(
        {task},
        {
            what: 'Each of the first five letters of a message, against a bare text field',
            value: typing.letter,
            against: typing.bare,
            aim: 1.5,
        },
    );

    let sent = 0;
    const sending = await alternate(9, {
        message: async () => {
            await page.bringToFront();
            return average(async () => {
                // Counts on through all rounds, as a text used before would already stand in the
                // list and end the wait too early.
                sent += 1;
                const text = `Sent number ${sent}.`;
                // Filling the field comes before the measured key, so that the time holds the
                // sending alone. It also gives the composer the focus, without which Enter would
                // go elsewhere.
                await composer.fill(text);
                await page.waitForTimeout(BETWEEN_KEYS);
                return timeToPaint(page, {from: 'keydown', selector: `${LIST} [data-row]`, text}, () => pressKey(page, 'Enter'));
            });
        },
        bare: onBarePage(() => timeBareKey(bare, 'Enter')),
    });
    note(
        {task},
        {what: 'Send a message until it stands in the list, against a bare answer', value: sending.message, against: sending.bare, aim: 3},
    );

    // The last measure of the rounds above left the bare page in front.
    await page.bringToFront();
    const open = async (first: number, last: number) => {
        for (let position = first; position <= last; position += 1) {
            // Takes the rows in eights: positions 1 to 7 are the rows of that index, and 8 is row
            // 0 again. After row 7 the inbox scrolls on by 500 pixels, so that the next eight can
            // be other chats.
            const row = page.locator('[data-report-id]').nth(position % 8);
            await row.click();
            await page.locator(`${LIST} [data-row]`).filter({visible: true}).first().waitFor();
            // The wheel acts on whatever lies under the pointer, which therefore has to be over
            // the inbox.
            await page.getByRole('region', {name: 'List of chats'}).hover();
            if (position % 8 === 7) {
                await page.mouse.wheel(0, 500);
                await page.waitForTimeout(100);
            }
        }
        await page.waitForTimeout(1000);
        return readMemory(page);
    };
    // Eight chats come first as the base, so that what loads just once isn't taken for growth.
    // Positions 9 to 58 are the 50 more.
    const few = await open(1, 8);
    const many = await open(9, 58);
    note({task}, {what: 'Memory after opening 50 more chats, against before', value: many, against: few, aim: 1.2, unit: 'MB'});
});
