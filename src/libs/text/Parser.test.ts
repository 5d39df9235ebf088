/*
 * Exercises the client's parser and its link helpers from outside. The first two tests fill the
 * Lodex store and await each merge, since the parser reads names from its cache at the moment of
 * the call. The other tests pass what they need as arguments.
 */
import {expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {Parser, detectAndRewritePaste, isStandaloneURL, parseWithShortMentions, toMarkdownLink} from './Parser';

test('names the people and rooms that the client knows', async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {5: {accountID: 5, login: 'ann@firm.com'}});
    await Lodex.merge(`${LODEXKEYS.DARUZUZION.REPORT}9`, {reportID: '9', reportName: '#admins'});
    const html = '<mention-user accountID="5"/> in <mention-report reportID="9"/>';
    expect(Parser.htmlToText(html)).toBe('@ann@firm.com in #admins');
    // The caller's map replaces only the one for accounts; report names still come from the store.
    expect(Parser.htmlToMarkdown(html, {accountIDToName: {5: 'me'}})).toBe('@me in #admins');
});

test('a mention that was copied as it is drawn still mentions the person', async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {5: {accountID: 5, login: 'ann@firm.com', displayName: 'Ann Lee'}});
    const copied = (accountID: number) =>
        `<mention-user href="https://app.test/a/${accountID}" style="color: red">@Ann Lee</mention-user>!`;
    // Account 6 isn't stored, so its tag stays as it was and the drawn name remains.
    expect([5, 6].map((accountID) => Parser.htmlToMarkdown(copied(accountID)))).toEqual(['@ann@firm.com!', '@Ann Lee!']);
});

test('knows a text that is one address', () => {
    // An inner blank or a letter outside ASCII fails the character check, and a lone blank is
    // trimmed to nothing. "word" passes that check and is turned down by isValidURL.
    expect(['<https://b.com>', ' b.com/x ', 'https://b.com c.com', 'https://é.com', ' ', 'word'].map(isStandaloneURL)).toEqual([
        true,
        true,
        false,
        false,
        false,
        false,
    ]);
});

test('a pasted address links the selected text', () => {
    expect(detectAndRewritePaste('see [this\n one] now', 4, 15, '<https://b.com/a b>').didReplace).toBe(false);
    expect(detectAndRewritePaste('see [this\n one] now', 4, 15, 'https://b.com/"x"%20y')).toEqual({text: undefined, didReplace: false});
    // Characters 4 to 15 are the bracketed words with their line break. encodeURI turns "%20" into
    // "%2520", which is then put back, while "|" becomes "%7C".
    expect(detectAndRewritePaste('see [this\n one] now', 4, 15, '<https://b.com/|%20y>')).toEqual({
        text: 'see [&#91;this one&#93;](https://b.com/%7C%20y) now',
        didReplace: true,
    });
    // Equal offsets are a mere caret, with no text to link.
    expect(detectAndRewritePaste('abc', 1, 1, 'https://b.com')).toEqual({text: undefined, didReplace: false});
    expect(toMarkdownLink(undefined, 'r/1')).toBe('[](r/1)');
});

test('short mentions mean colleagues', () => {
    const parse = (userEmailDomain: string) =>
        parseWithShortMentions({text: '@Ann *@bob*', availableMentionLogins: ['ann@firm.com', 'bob@other.com'], userEmailDomain});
    expect(parse('firm.com')).toBe('<mention-user>@Ann@firm.com</mention-user> <strong>@bob</strong>');
    expect(parse('')).toBe('@Ann <strong>@bob</strong>');
});
