/*
 * Checks the HTML that parseMessage gives for a list of fragments. A session email is stored
 * first, because the wording with "you" and "your" depends on it; the other cases cover email
 * break points, escaping, an unusable type and a missing message.
 */
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {parseMessage} from './parseMessage';

const ME = 'me@studio.example';

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.set(LODEXKEYS.SESSION, {email: ME});
});

test.each([
    [[{text: ME}, {text: "'s"}, {text: ' %expenses'}], '<strong>your</strong><span></span><span> expenses</span>'],
    [
        [
            {text: 'Kim', clickToCopyText: ME},
            {text: '%tobe', type: 'em'},
        ],
        '<strong>you</strong><em>are</em>',
    ],
    [[{text: 'a@b.com'}], '<next-step-email>a\u200B@b\u200B.com</next-step-email>'],
    [[{text: '<b>&', type: 'img src=x'}], '<span>&lt;b&gt;&amp;</span>'],
    [undefined, ''],
])('%j reads %s', (fragments, html) => {
    expect(parseMessage(fragments)).toBe(`<next-step>${html}</next-step>`);
});
