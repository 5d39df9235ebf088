/*
 * Times the way from confirming an expense to its painted slip, for an account with 10,000 stored
 * expenses against one without them. The expenses are put in first, then both people sign in, each
 * in their own chat, and the same steps run on both pages by turns. Everything up to the last
 * button is preparation and isn't timed.
 */
import type {Page} from 'playwright-core';
import {test} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {people} from '../service/seed/people';
import {setUpClient} from '../tests/browser/harness';
import {alternate, note} from './figures';
import {timeToPaint} from './paint';

const client = setUpClient();

const STORED = 10_000;
const SLIP = '[data-testid="slip"]';
/** Each of the two has a chat with Ilse. */
const CHATS = {ngozi: '4100000000000004', priya: '4100000000000006'};

async function openChat(name: keyof typeof CHATS) {
    const page = await client.signInElsewhere(`${name}@harborandpine.studio`);
    await page.goto(new URL(`/r/${CHATS[name]}`, page.url()).href);
    await page.locator('#splash').waitFor({state: 'detached'});
    return page;
}

/** Asks for more each time, so that the new expense heads the slip's lines. */
async function timeConfirming(page: Page, dollars: number) {
    await page.bringToFront();
    await page.getByRole('button', {name: 'Add to this chat'}).click();
    await page.getByRole('menuitem', {name: 'Create expense'}).click();
    const pane = page.getByRole('dialog', {name: 'Side pane'});
    await pane.getByRole('textbox', {name: 'Amount'}).fill(String(dollars));
    await pane.getByRole('button', {name: 'Next', exact: true}).click();
    // The pattern asks for a digit, so the button is found once its caption holds an amount;
    // "Create expense" alone doesn't match.
    const confirm = pane.getByRole('button', {name: /^Create .*\d/});
    // With the pointer there already, whatever hovering sets off is done before the click.
    await confirm.hover();
    const time = await timeToPaint(page, {from: 'click', selector: SLIP, text: `${dollars}.00`}, () => confirm.click());
    // The pane has to be gone before this page's next turn, which opens it anew.
    await pane.waitFor({state: 'hidden'});
    return time;
}

test('a new expense', async ({task}) => {
    client.service.world.change((change) => {
        for (let position = 0; position < STORED; position += 1) {
            // Runs from 9000000 to 9009999, so no two expenses share a key.
            const transactionID = String(9_000_000 + position);
            const expense = {
                transactionID,
                reportID: '0',
                amount: 100 + position,
                currency: 'USD',
                merchant: `Shop ${position}`,
                created: '2026-01-15',
            };
            change.setOwn(people.ngozi?.accountID ?? 0, `${LODEXKEYS.DARUZUZION.TRANSACTION}${transactionID}`, expense);
        }
    });
    const [full, empty] = [await openChat('ngozi'), await openChat('priya')];
    // Both pages draw on one counter: 501 for the full account, 502 for the empty one, then 503
    // and so on to 514. Each account thus sees its amounts rise, and no slip shows a text that was
    // there before.
    let dollars = 500;
    const times = await alternate(7, {
        full: () => timeConfirming(full, (dollars += 1)),
        empty: () => timeConfirming(empty, (dollars += 1)),
    });
    note(
        {task},
        {
            what: 'From confirming an expense to its slip, with 10,000 stored, against none',
            value: times.full,
            against: times.empty,
            aim: 1.5,
        },
    );
});
