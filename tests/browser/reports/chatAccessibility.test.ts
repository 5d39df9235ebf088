/*
 * Walks one page through chats, suggestions, menus, panes and a narrow window, once in each colour
 * theme, and looks for accessibility violations at every stop. Each stop first waits for an
 * element that proves the place is open, then calls check, which gathers findings in one shared
 * list. That list is compared at the very end, so a single run reports all places.
 */
import {expect, test} from 'vitest';
import {findViolations, installAxe} from '../accessibility';
import {getComposer, getList, openChat, ZOFIAS_CHAT} from './chatPage';
import {NARROW, setUpClient} from '../harness';

const client = setUpClient();

const ROOM = '4100000000000002';
const PANES = {
    [`/r/${ROOM}/details`]: 'ReportDetailsPage',
    [`/r/${ROOM}/members`]: 'MembersPage',
    [`/r/${ROOM}/settings`]: 'ReportSettingsPage',
    [`/r/${ROOM}/description`]: 'ReportDescriptionPage',
    [`/r/${ZOFIAS_CHAT}/notes`]: 'PrivateNotesListPage',
    '/new/chat': 'NewChatSelectorPage',
    '/new/room': 'NewChatSelectorPage',
    '/new/task': 'NewTaskPage',
};

/** A thread's footer and a report's slip are named by their gist; what else they show is left out on purpose. */
const SHORT_NAMES = /label-content-name-mismatch.*aria-label="(\d+ replies|October client visit, \$)/;

test.each(['light', 'dark'] as const)(
    'the inbox, a chat, its menus and its panes can be used by everybody in the %s theme',
    async (colorScheme) => {
        const page = await client.signIn();
        await page.emulateMedia({colorScheme});
        await installAxe(page);
        const found: string[] = [];
        const check = async (place: string) => {
            // Added at each check because loading another address discards earlier styles. Without
            // it, colours could be measured halfway through a transition.
            await page.addStyleTag({content: '*, *::before, *::after {transition: none !important; animation: none !important}'});
            await page.locator('#splash').waitFor({state: 'detached'});
            // Animations that are cancelled reject their promise, so allSettled is used. The empty
            // then keeps the results from being sent back to the test.
            await page.evaluate(() => Promise.allSettled(document.getAnimations().map(({finished}) => finished)).then(() => {}));
            // The place goes before each finding, since the list is compared only after the whole
            // walk.
            found.push(
                ...(await findViolations(page, {shouldCompareNames: true}))
                    .filter((violation) => !SHORT_NAMES.test(violation))
                    .map((violation) => `${place} ${violation}`),
            );
        };

        for (const reportID of [ZOFIAS_CHAT, ROOM]) {
            await openChat(page, reportID);
            await check(reportID);
        }
        await getComposer(page).fill('@');
        await page.getByRole('listbox').waitFor();
        await check('suggestions');
        await getComposer(page).fill('');
        await getList(page).getByRole('article').first().press('Enter');
        await page.getByText('Copy link').waitFor();
        await check('menu');
        await page.keyboard.press('Escape');
        await page.locator('#emojiPickerButton').click();
        await page.getByText('Change default skin tone').waitFor();
        await check('emoji');

        for (const [path, testID] of Object.entries(PANES)) {
            // Resolves the path against the current address, so the test needs no knowledge of
            // host or port.
            await page.goto(new URL(path, page.url()).href);
            await page.getByTestId(testID).waitFor();
            await check(path);
        }
        await page.setViewportSize(NARROW);
        await openChat(page);
        await check('narrow');
        expect(found).toEqual([]);
    },
);
