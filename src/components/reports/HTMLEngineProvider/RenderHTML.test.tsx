/*
 * Checks what comment HTML looks like once drawn, and where its links lead. The cases go through
 * RenderHTML inside a locale provider, apart from one that calls prepareHTML directly. They share
 * one store, filled once before the first test, with Ann signed in and Bob known to her.
 */
import {fireEvent, screen} from '@testing-library/react';
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
// Fetched here, so that the time it takes does not count as the time of a test
import '@src/languages/en';
import {IntlStore} from '@src/languages/IntlStore';
import Navigation from '@src/libs/Navigation/Navigation';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {RenderHTML} from '../RenderHTML';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {prepareHTML} from './parse';

beforeAll(async () => {
    // The store must know its keys before anything is written to it. Mentions are drawn from the
    // session and the personal details, so both are in place before the first test.
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {accountID: 1, email: 'ann@firm.com'},
        [LODEXKEYS.PERSONAL_DETAILS_LIST]: {
            1: {accountID: 1, login: 'ann@firm.com', displayName: 'Ann'},
            2: {accountID: 2, login: 'bob@firm.com', displayName: 'Bob'},
        },
    });
});

const draw = (html: string) =>
    renderInTheme(
        <LocaleContextProvider>
            <RenderHTML html={html} />
        </LocaleContextProvider>,
    ).container;

test('an emoji is marked once, and written brackets are brackets', () => {
    // The emoji that is already wrapped stays as it is, while the bare one gets its element. The
    // brackets come in escaped twice and leave as plain characters.
    expect(prepareHTML('<emoji>👍</emoji> 👍 &amp;#91;x&amp;#93;')).toBe('<emoji>👍</emoji> <emoji>👍</emoji> [x]');
});

test.each([
    ['<a href="javascript:alert(1)">x</a>', 'x'],
    ['<a href="data:text/html,boo">x</a>', 'x'],
    ['<a href="file:///etc/passwd">x</a>', 'x'],
    ['<script>alert(1)</script><style>a{}</style>ok', 'ok'],
    ['<iframe src="https://a.com"></iframe><svg onload="x()"><b>y</b></svg>', 'y'],
    ['<b onclick="x()" style="position:fixed">y</b>', 'y'],
])('nothing in %s can run or load', (html, text) => {
    // The readable text must survive while the element around it goes: the b inside the svg still
    // reads "y". The search for "fixed" covers the inline style, which no selector here would
    // catch.
    const container = draw(html);
    expect(container.textContent).toBe(text);
    expect(container.querySelector('a, script, style, iframe, svg, [onclick], [onload]')).toBeNull();
    expect(container.innerHTML).not.toContain('fixed');
});

test('a message made to exhaust the page is text', () => {
    // 20,000 levels go far beyond the 60 that HTMLNodes draws as elements, so the word at the
    // bottom has to arrive as text.
    expect(draw(`${'<b>'.repeat(20_000)}deep`).textContent).toBe('deep');
});

test('links open outside, those to the client itself inside', () => {
    // Both ways out are replaced, so a click is recorded but opens and navigates nowhere.
    const open = vi.spyOn(window, 'open').mockReturnValue(null);
    const navigate = vi.spyOn(Navigation, 'navigate').mockReturnValue(undefined);
    draw(
        `<a href="https://a.com/x">out</a> <a href="${CONST.NEW_TALLIVO_URL}/r/12">in</a> <a href="mailto:a@b.com">mail</a> <a href="tel:+4712">call</a>`,
    );
    fireEvent.click(screen.getByText('out'));
    fireEvent.click(screen.getByText('mail'));
    fireEvent.click(screen.getByText('call'));
    fireEvent.click(screen.getByText('in'));
    // Only the address and the target are compared, not further arguments. Three entries for four
    // clicks also show that the inner link didn't go through window.open. Mail and phone links
    // stay in the same window.
    expect(open.mock.calls.map(([address, target]) => [address, target])).toEqual([
        ['https://a.com/x', '_blank'],
        ['mailto:a@b.com', '_self'],
        ['tel:+4712', '_self'],
    ]);
    // The client's own host and the slash after it are cut off, which leaves "r/12".
    expect(navigate).toHaveBeenCalledWith('r/12');
});

test.each([
    ['<mention-user accountID="2">@old name</mention-user>', '@bob'],
    ['<mention-user accountID="2"/> paid', '@bob paid'],
    ['<mention-user>@bob@firm.com</mention-user>', '@bob'],
    ['<mention-user>@eve@firm.com</mention-user>', '@eve'],
    ['<mention-user>@eve@other.com</mention-user>', '@eve@other.com'],
    ['<mention-user></mention-user>', ''],
    ['<mention-short>@bob</mention-short>', '@bob'],
    ['<mention-short>@nobody</mention-short>', '@nobody'],
    ['<mention-report>#room</mention-report>', '#room'],
])('%s reads %j', (html, text) => {
    expect(draw(html).textContent).toBe(text);
});
