/*
 * Measures a client with 10,000 chats: how long a click on a tab takes until its screen is
 * painted, against a click on a bare page, and how long a start takes, against an empty page. The
 * client's page and the bare one sit in one browser and take turns.
 */
import {test} from 'vitest';
import {getTab, setUpClient} from '../tests/browser/harness';
import {alternate, note} from './figures';
import {click, openBarePage, timeBareClick, timeToPaint} from './paint';
import {ROW, signInAtHome} from './starts';

const client = setUpClient({seed: 'large'});

test('the shell with 10,000 chats', async ({task}) => {
    const {browser, page, timeStarts} = await signInAtHome(client, 'ilse@harborandpine.studio');
    const bare = await openBarePage(browser);
    const goTo = (tab: string, selector: string) => async () => {
        // A page behind another may get no frames, and the wait for a painted answer lives on
        // them.
        await page.bringToFront();
        return timeToPaint(page, {from: 'click', selector}, () => click(getTab(page, tab)));
    };
    const times = await alternate(7, {
        settings: goTo('My settings', '[data-testid="ProfilePage"], [data-testid="InitialSettingsPage"]'),
        inbox: goTo('Inbox', ROW),
        bare: async () => {
            await bare.bringToFront();
            return timeBareClick(bare);
        },
    });
    // The slower tab stands for both: 90 and 120 ms against 30 give 4.
    const slower = Math.max(times.settings, times.inbox);
    note({task}, {what: 'From a click on a tab to its painted screen, against a bare click', value: slower, against: times.bare, aim: 6});

    const starts = await timeStarts();
    note(
        {task},
        {
            what: 'Start with 10,000 chats and as many expenses, against a window with an empty page',
            value: starts.client,
            against: starts.empty,
            // The whole store is read, and each chat's name and dot worked out, before the inbox can be put in order.
            aim: 4,
        },
    );
});
