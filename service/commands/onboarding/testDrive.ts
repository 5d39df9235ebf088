/*
 * Serves a product tour as a plain HTML page, and tells whether an e-mail address belongs to the
 * owner of a workspace. showTour picks the stops by the path and the place among them by the stop
 * parameter, and drawScreen turns one stop into markup. No progress is stored, because the links
 * carry the place. verifyRecipient has no part in the tour and only reads accounts and policies.
 */
import {readFileSync} from 'node:fs';
import path from 'node:path';
import {escapeText} from '@commonkit/escapeText';
import {Str} from '@commonkit/str';
import {SIDE_EFFECT_REQUEST_COMMANDS, TRIAL_PAGES} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, anybody, refuse, signedIn} from '../../access';
import type {Answer, Call, Handlers, Pages} from '../../Command';
import {TOURS, type Stop} from './tours';

/**
 * Resolved from the folder of this module, so the working directory does not matter, but moving
 * the module breaks the path.
 */
const FONTS = path.resolve(import.meta.dirname, '../../../src/assets/fonts');

/** The client's own letters. They come with the page, since it has no origin that could load them. */
const drawLetters = () =>
    [
        ['Tallivo Neue', 400, 'TallivoNeue-Regular'],
        ['Tallivo Neue', 700, 'TallivoNeue-Bold'],
        ['Tallivo New Kansas', 500, 'TallivoNewKansas-Medium'],
    ]
        .map(([family, weight, file]) => {
            // Read anew for each page, since showTour calls drawLetters each time. A missing font
            // file throws, and the page fails with it.
            const bytes = readFileSync(path.join(FONTS, `${file}.woff2`), 'base64');
            return `@font-face{font-family:'${family}';font-weight:${weight};src:url(data:font/woff2;base64,${bytes}) format('woff2')}`;
        })
        .join('');

/**
 * The class names must agree with the markup: drawScreen uses screen, row and go, and showTour
 * sets narrow, which hides the navigation and widens the button.
 */
const STYLE = `*{box-sizing:border-box}body{margin:0;font:15px/20px 'Tallivo Neue',system-ui,sans-serif;color:#1d2a24;background:#f7f5f0}
main{max-width:52rem;margin:0 auto;padding:min(8vh,4rem) 20px 20px}h1,h2{font-family:'Tallivo New Kansas',Georgia,serif;font-weight:500}
h1{font-size:28px;line-height:32px;margin:8px 0}h2{font-size:20px;margin:0 0 12px}small,p,nav{color:#5d6b63}p{margin:0 0 24px;max-width:36rem}
a{color:inherit}.screen{display:flex;background:#fff;border:1px solid #e2ded4;border-radius:12px;overflow:hidden;margin-bottom:16px}
nav{width:10rem;padding:12px 8px;background:#efece4}nav>*{display:block;padding:10px 12px;border-radius:8px}nav b{background:#e2ded4;color:#1d2a24}
section{flex:1;padding:20px}.row{display:flex;justify-content:space-between;align-items:center;gap:12px;padding:10px 0;border-top:1px solid #efece4}
.row small{display:block}.go{display:inline-block;margin-top:20px;padding:12px 24px;border-radius:8px;background:#14694a;color:#fff;font-weight:700;text-decoration:none;outline:4px solid #bfe5d2}
.go:focus-visible{outline-color:#1d2a24}.narrow nav{display:none}.narrow .go{display:block;text-align:center}`;

/**
 * For the last stop, next equals the number of stops, and showTour answers that with its closing
 * text.
 */
function drawScreen({tab, heading, rows, action}: Stop, next: number): string {
    const tabs = ['Inbox', 'Reports', 'Workspaces'].map((name) => (name === tab ? `<b>${name}</b>` : `<span>${name}</span>`));
    // Cells such as "Paper & Ink" are escaped before the tags go around them. The other way round,
    // the tags would turn into visible text.
    const lines = rows
        .map((row) => row.map(escapeText))
        .map(([name, detail, value]) => `<div class="row"><div>${name}<small>${detail}</small></div><b>${value}</b></div>`);
    const button = `<a class="go" href="?stop=${next}">${escapeText(action)}</a>`;
    return `<div class="screen"><nav>${tabs.join('')}</nav><section><h2>${escapeText(heading)}</h2>${lines.join('')}${button}</section></div>`;
}

/** Plays the tour service with drawn screens. The page needs no script: each stop links to the next. */
function showTour({text}: Call<'path' | 'stop'>): Answer {
    // employee-mobile shows the same stops as employee, and the suffix only decides the layout.
    const name = text('path').replace(/-mobile$/, '');
    // The own-property test keeps a path such as "constructor" from finding what every object
    // inherits.
    const stops = (Object.hasOwn(TOURS, name) && TOURS[name]) || refuse('There is no such tour');
    // The result lies between 0 and stops.length. With four stops, 2.7 gives 2, "abc" gives NaN
    // and so 0, -3 gives 0, and 99 gives 4, where there is no stop and the closing text appears.
    const place = Math.min(Math.max(Math.trunc(Number(text('stop'))) || 0, 0), stops.length);
    const stop = stops[place];
    const back = place > 0 ? `<a href="?stop=${place - 1}">Back</a>` : '';
    const content = stop
        ? `<small>Trial tour with sample data · ${place + 1} of ${stops.length}</small><h1>${escapeText(stop.title)}</h1><p>${escapeText(stop.text)}</p>${drawScreen(stop, place + 1)}${back}`
        : '<small>Trial tour</small><h1>That is all there is to it</h1><p>Nothing in your account has changed. Press “Get started” above to do it for real.</p><a href="?stop=0">Take the tour again</a>';
    const head = `<!doctype html><html lang="en"><meta charset="utf-8"><title>Product tour</title><style>${drawLetters()}${STYLE}</style>`;
    return {page: `${head}<main class="${name === text('path') ? 'wide' : 'narrow'}">${content}</main></html>`};
}

function verifyRecipient({service: {world, accounts}, text}: Call<'email'>): Answer {
    // A well-formed address without an account is no error: it gives undefined, and the answer is
    // then false.
    const accountID = Str.isValidEmail(text('email')) ? accounts.find(text('email')) : refuse('Not an e-mail address');
    const isOwn = (policyID: string) => {
        // Being in a policy is not enough, since the account has to own it, and a personal policy
        // does not count.
        const {ownerAccountID, type} = world.shared(`${LODEXKEYS.DARUZUZION.POLICY}${policyID}`);
        return ownerAccountID === accountID && type !== CONST.POLICY.TYPE.PERSONAL;
    };
    return {ownsWorkspace: accountID !== undefined && world.homesOf(accountID, 'policy_').some(isOwn)};
}

/**
 * Needs no sign-in, as the page shows sample data and reads nothing of an account.
 */
export const tourPages: Pages = {[TRIAL_PAGES.PRODUCT_TOUR]: allow(anybody, showTour)};

export const testDriveHandlers: Handlers = {[SIDE_EFFECT_REQUEST_COMMANDS.VERIFY_TEST_DRIVE_RECIPIENT]: allow(signedIn, verifyRecipient)};
