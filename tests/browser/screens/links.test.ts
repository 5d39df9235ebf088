/*
 * Checks what an address may do when it comes from outside the client. Addresses of committing
 * screens have to stop at the page before, addresses that lead on have to end at the right place,
 * and none may open an outside page. The tests sign in through a shared client, move with full
 * loads or with visit, and wait for a screen by name before they look at anything. The journal of
 * the service shows which commands were sent meanwhile.
 */
import {expect, test} from 'vitest';
import {PLAIN_COMMANDS, READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import {PAGES_BEFORE} from '@src/constants/navigation/pagesBefore';
import {fillRoute} from '@src/constants/navigation/route';
import SCREENS from '@src/constants/SCREENS';
import {getNavigationStateFromPath} from '@src/libs/Navigation/helpers/getNavigationStateFromPath';
import {getFocusedRoute} from '@src/libs/Navigation/helpers/state';
import {setUpClient} from '../harness';
import {HARBOR, press} from '../workspaces/workspacePage';
import {STOPS} from './addresses';
import {WITH_SECOND_FACTOR} from './situations';
import {untilShown, untilStarted, visit, watchRequests} from './visit';

const client = setUpClient();

async function enter() {
    // The watch has to be set before signing in, or the requests of the start would be missed.
    watchRequests(client.context);
    const page = await client.signIn();
    await page.emulateMedia({reducedMotion: 'reduce'});
    await untilStarted(page);
    return page;
}

/** What the client sends whatever is shown: it reads that, keeps in touch and writes its log. */
const ROUTINE = new Set<string>([
    ...Object.values(READ_COMMANDS),
    WRITE_COMMANDS.OPEN_REPORT,
    WRITE_COMMANDS.READ_NEWEST_ACTION,
    WRITE_COMMANDS.RECONNECT_APP,
    WRITE_COMMANDS.PUSHER_PING,
    SIDE_EFFECT_REQUEST_COMMANDS.AUTHENTICATE_PUSHER,
    PLAIN_COMMANDS.LOG,
]);

/** The screen that somebody ends up on who opens an address from outside. */
function findOpenScreen(address: string): string {
    // An address that leads to no route gives an empty name, which is returned as it is unless a
    // page before is listed for it.
    const {name = '', params} = getFocusedRoute(getNavigationStateFromPath(address)) ?? {};
    const before = PAGES_BEFORE[name];
    // The page before may have a page before it too, so the search goes on until a screen has
    // none. The parameters found on the way fill the next route. A circle in PAGES_BEFORE would
    // never end.
    return before === undefined ? name : findOpenScreen(fillRoute(before, {...params}));
}

test('an address alone leads to the page before the one that commits something, and sends nothing', async () => {
    const page = await enter();
    const stops = STOPS.filter(({screen}) => PAGES_BEFORE[screen]);
    // A listed screen without a stop would otherwise be skipped silently, so the counts have to
    // agree.
    expect(stops).toHaveLength(Object.keys(PAGES_BEFORE).length);
    for (const {screen, address} of stops) {
        // Each round starts from the same chat, and the journal is cleared only once that chat is
        // shown. What is recorded after that belongs to the address under test.
        await visit(page, 'home');
        await untilShown(page, SCREENS.REPORT);
        client.service.journal.clear();
        await visit(page, address);
        await untilShown(page, findOpenScreen(address));
        const sent = client.service.journal.entries.flatMap(({command}) => (ROUTINE.has(command) ? [] : [command]));
        // The screen's name stands on both sides only so that a failure tells which address it
        // was. The zero means that the committing screen is not even in the document behind the
        // one shown.
        expect([screen, await page.locator(`[data-screen="${screen}"]`).count(), sent]).toEqual([screen, 0, []]);
    }
});

test('the button of the page before goes on, and neither a reload nor the way back and forth leads away again', async () => {
    const page = await enter();
    const {DELEGATE_CONFIRM, DELEGATE_CONFIRM_MAGIC_CODE} = SCREENS.SETTINGS.DELEGATE;
    await page.goto(new URL('/settings/security/delegate/zofia%40harborandpine.studio/role/all/confirm', page.url()).href);
    await untilShown(page, DELEGATE_CONFIRM);
    await press(page, 'Add sidekar');
    await untilShown(page, DELEGATE_CONFIRM_MAGIC_CODE);
    // The press has to be remembered across a load, since the address by itself would lead back to
    // the confirm page.
    await page.reload();
    await untilShown(page, DELEGATE_CONFIRM_MAGIC_CODE);
    await page.goBack();
    await untilShown(page, DELEGATE_CONFIRM);
    await page.goForward();
    await untilShown(page, DELEGATE_CONFIRM_MAGIC_CODE);

    // The press counted for one login only. The same address with another login in it has to ask
    // again, and keep the new login while doing so.
    await page.goto(page.url().replace('zofia', 'tomas'));
    await untilShown(page, DELEGATE_CONFIRM);
    expect(page.url()).toContain('tomas');
});

test('a page that leads on, or takes what its address hands over, does so as the first one of a start and when it comes again', async () => {
    const page = await enter();
    const untilAt = async (screen: string, address: string) => {
        await untilShown(page, screen);
        // The query is compared too, so "?country=DE" must be gone from the address once the page
        // has taken it over.
        expect(new URL(page.url()).pathname + new URL(page.url()).search).toBe(address);
    };
    for (const [address, screen, end] of [
        ['settings/security/unlock-account', SCREENS.SETTINGS.SECURITY, '/settings/security'],
        ['settings/profile/contact-methods/verify-account', SCREENS.SETTINGS.PROFILE.ROOT, '/settings/profile'],
        ['settings/profile/address?country=DE', SCREENS.SETTINGS.PROFILE.ADDRESS, '/settings/profile/address'],
    ] as const) {
        // The first time is a full load, where the address is the start of the client. The second
        // comes through visit after another screen was shown, when the client may already hold the
        // page from before.
        await page.goto(new URL(`/${address}`, page.url()).href);
        await untilAt(screen, end);
        await visit(page, 'workspaces');
        await untilShown(page, SCREENS.WORKSPACES_LIST);
        await visit(page, address);
        await untilAt(screen, end);
    }
    await page.goto(new URL('/2fa-required', page.url()).href);
    await untilShown(page, SCREENS.REPORT);
});

test('the list of time zones leads back to the call that is being booked, also after a reload', async () => {
    const page = await enter();
    // The query decodes to "r/4100000000000009/schedule-call". It has to outlast the first press
    // of Back, because only the second one leads to the call.
    await page.goto(new URL('/settings/profile/timezone/select?backTo=r%2F4100000000000009%2Fschedule-call', page.url()).href);
    for (const [screen, next] of [
        [SCREENS.SETTINGS.PROFILE.TIMEZONE_SELECT, SCREENS.SETTINGS.PROFILE.TIMEZONE],
        [SCREENS.SETTINGS.PROFILE.TIMEZONE, SCREENS.SCHEDULE_CALL.BOOK],
    ] as const) {
        await untilShown(page, screen);
        await press(page, 'Back');
        await untilShown(page, next);
    }
    expect(new URL(page.url()).pathname).toBe('/r/4100000000000009/schedule-call');
});

test('no address opens a page of the web by itself, or shows a picture from there', async () => {
    const page = await WITH_SECOND_FACTOR.enter(client);
    await untilStarted(page);
    const outside: string[] = [];
    // Both listeners stand before the first visit. One notes any new tab, whatever its address,
    // and the other notes requests that mention the outside host, such as one for a picture.
    client.context.on('page', (tab) => outside.push(tab.url()));
    client.context.on('request', (request) => /elsewhere/.test(request.url()) && outside.push(request.url()));

    await visit(page, 'settings/security/two-factor-auth/success?forwardTo=https%3A%2F%2Felsewhere.example');
    await press(page, 'Got it');
    // The button has to be gone before the next visit, so that the press has taken effect while
    // the listeners still watch for it.
    await page.getByRole('button', {name: 'Got it'}).waitFor({state: 'detached'});
    await visit(page, 'a/5102/avatar?source=https%3A%2F%2Felsewhere.example%2Fpicture.png');
    await untilShown(page, SCREENS.PROFILE_AVATAR);
    await visit(page, `workspaces/${HARBOR}/accounting?connect=quickbooks-online`);
    // The dialog has to ask first. A tab opened straight from the query would show up in the list
    // below.
    await page.getByRole('dialog', {name: 'Connect QuickBooks Online'}).waitFor();
    expect(outside).toEqual([]);
});
