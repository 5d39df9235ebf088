import {chunk, uniq} from 'es-toolkit';
import type {BrowserContext, Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {findViolations, installAxe} from '../accessibility';
import {setUpClient} from '../harness';
import type {Stop} from './addresses';
import type {Client, Situation} from './situations';
import {returnTo, untilShown, untilStarted, watchRequests} from './visit';

const STOPS_OF_A_TEST = 20;

const NOT_HERE = 'FullPageNotFoundView';
const DEAD_ENDS = new RegExp(`^(${NOT_HERE}|FailedPage|UnreachablePage|GenericErrorPage)$`);

/** What a text looks like whose key or parameter was missing. */
const HOLES = /.{0,30}(\bundefined\b|\bNaN\b|\[object |Invalid Date|\b[a-z]+[A-Za-z]*(\.[a-z]+)*\.[a-z]+[A-Z][a-z]+).{0,30}/g;

/** Gives what React has caught so far: a part of a screen that fails is replaced, and only the console hears of it. */
function watchConsole(context: BrowserContext) {
    const caught: string[] = [];
    context.on('console', (message) => {
        if (message.type() === 'error' && !message.text().startsWith('Failed to load resource')) {
            caught.push(message.text());
        }
    });
    return caught;
}

async function findFaults(page: Page, {screen, address, before, reach, leadsTo, isForPhones}: Stop) {
    await before?.(page);
    await (reach ? reach(page, address) : returnTo(page, address));
    await untilShown(page, leadsTo ?? screen);
    const deadEnds = await page
        .getByTestId(DEAD_ENDS)
        .evaluateAll((all) => all.flatMap((one) => (one.checkVisibility({visibilityProperty: true}) ? [one.dataset.testid] : [])));
    if (isForPhones) {
        return deadEnds.includes(NOT_HERE) ? [] : ['shown, though it is for phones'];
    }
    const holes = (await page.locator('body').innerText()).match(HOLES) ?? [];
    return [...deadEnds, ...holes, ...(await findViolations(page))];
}

/** Opens the screens one after the other, and gives what is wrong with each. */
export async function tour(client: Client, enter: Situation['enter'], stops: Stop[]) {
    const caught = watchConsole(client.context);
    watchRequests(client.context);
    await installAxe(client.context);
    const page = await enter(client);
    await page.emulateMedia({reducedMotion: 'reduce'});
    // The browser is told to hand file dialogs over only once somebody listens, and a quick press would beat that.
    page.on('filechooser', () => {});
    await untilStarted(page);
    const faults: Record<string, unknown[]> = {};
    for (const stop of stops) {
        const found = [...(await findFaults(page, stop).catch((error: unknown) => [String(error)])), ...caught.splice(0)];
        if (found.length > 0) {
            faults[`${stop.screen} at /${stop.address}`] = found;
        }
    }
    return faults;
}

/** The tests of an area's screens. Those that one person sees share a window, a few at a time. */
export function testScreens(stops: Stop[]) {
    const client = setUpClient();
    const tours = uniq(stops.map(({situation}) => situation)).flatMap((situation) => {
        const own = stops.filter((stop) => stop.situation === situation);
        return chunk(own, STOPS_OF_A_TEST).map((some) => [some[0]?.screen, situation.name, situation, some] as const);
    });
    test.for(tours)('the screens from %s on are whole and accessible for %s', async ([, , situation, some]) => {
        expect(await tour(client, situation.enter, some)).toEqual({});
    });
}
