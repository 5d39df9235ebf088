/*
 * Checks what the suggestion list offers, what it marks and where it stands, by calling the plain
 * functions behind it, so that nothing is drawn. The finders get the text before the caret and,
 * for mentions, the IDs of a chat and a workspace. People come from the store that fillStore sets
 * up in the people test; the rooms test runs after it and adds a workspace to the same store.
 * Marking and placing need no store at all.
 */
import {expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {loadEmojis} from '@src/libs/text/EmojiUtils';
import {findEmojis} from './findEmojis';
import {findMentions} from './findMentions';
import {getStyledTextArray} from './getStyledTextArray';
import {placeSuggestions} from './placement';

const person = (accountID: number, login: string, displayName: string) => ({accountID, login, displayName});

async function fillStore() {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
    // Each person stands for a case: 2 shares the user's domain, 3 is in chat 7, 4 has a phone
    // login and a name, 5 is named by the number alone, 6 has a login that begins with zeros, and
    // 7 has a name without a blank.
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {accountID: 1, email: 'ilse@pine.studio'},
        [LODEXKEYS.PERSONAL_DETAILS_LIST]: {
            1: person(1, 'ilse@pine.studio', 'Ilse Brandt'),
            2: person(2, 'tomas@pine.studio', 'Tomás Peña'),
            3: person(3, 'tora@lumen.example', 'Tora Lind'),
            4: person(4, '+4791234567@tallivo.sms', 'Toril'),
            5: person(5, '+4791234599@tallivo.sms', '+4791234599'),
            6: person(6, '0045123@lumen.example', 'Nils'),
            7: {...person(7, 'yamada@lumen.example', '山田さくら'), firstName: 'さくら', lastName: '山田'},
        },
        [`${LODEXKEYS.DARUZUZION.REPORT}7`]: {reportID: '7', participants: {1: {}, 3: {}}},
    });
}

test('a colon opens the emoji only at the start of a piece with two letters more', async () => {
    await loadEmojis('en');
    const find = (text: string) => findEmojis(text, 'en', -1)?.items.length ?? 0;
    expect(find('nice :joy')).toBeGreaterThan(0);
    expect(find('nice~:joy')).toBeGreaterThan(0);
    // In turn: one letter is too few, the colon follows a word, nothing follows the last colon,
    // and a time is no emoji.
    expect(['nice :j', 'nice:joy', ':joy: :', 'at 10:30'].map(find)).toEqual([0, 0, 0, 0]);
    // With the u flag the dot takes one whole code point, here the skin tone after the thumb.
    expect(findEmojis('ok :+1', 'en', 2)?.items.find(({key}) => key === '+1')?.insertion).toMatch(/^👍./u);
});

test('people of the chat come first, colleagues go by their short name, and the user is left out', async () => {
    await fillStore();
    const found = findMentions('thanks @to', '7');
    expect(found?.start).toBe(7);
    // Tora is in the chat and comes first. The others are equally close, as no workspace is given,
    // so "tomás" goes before "toril" by name.
    expect(found?.items.map(({insertion}) => insertion)).toEqual([
        '@tora@lumen.example',
        '@tomas',
        expect.stringMatching(/^@\+4791234567/),
    ]);
    expect(findMentions('@he', '7')?.items[0]?.insertion).toBe('@here');
    expect(findMentions('@+4791234599')?.items).toMatchObject([{text: '+47 912 34 599', alternateText: undefined}]);
    expect(findMentions('@Tomás P')?.items[0]?.text).toBe('Tomás Peña');
    // Leading zeros are dropped only in a comparison with a phone login, so this one still matches
    // from its beginning.
    expect(findMentions('@0045123')?.items[0]?.text).toBe('Nils');
    // A wide sign may follow kana directly, the second half of a name is found through firstName,
    // and the wide space becomes a plain one.
    expect(['確認を＠山田', '@さくら', '@山田\u3000さ'].map((text) => findMentions(text)?.items[0]?.text)).toEqual(
        Array(3).fill('山田さくら'),
    );
    // 155 characters without a blank are more than the 100 the pattern takes, so there is no set,
    // not even an empty one.
    expect(findMentions(`@tomas${'さんへ'.repeat(50)}`)).toBeUndefined();
    expect(findMentions('@tomas pena', '7')?.items).toHaveLength(0);
    // Blanks, brackets and a leading 0 must not matter: "0912 34 567" is looked for as "91234567"
    // inside the login.
    for (const number of ['1234567', '+47 912 34 567', '(912) 34-567', '0912 34 567']) {
        expect(findMentions(`@${number}`, '7')?.items.map(({text}) => text)).toEqual(['Toril']);
    }
    expect(['mail@to', 'plain', '@ilse'].flatMap((text) => findMentions(text, '7')?.items ?? [])).toEqual([]);
});

test('rooms are found without accents, those that begin so first', async () => {
    // Without a paid workspace findRooms returns nothing, whatever rooms it is handed.
    await Lodex.set(`${LODEXKEYS.DARUZUZION.POLICY}A`, {
        id: 'A',
        type: 'team',
        name: 'Pine',
        role: 'user',
        owner: 'ilse@pine.studio',
        outputCurrency: 'EUR',
    });
    const rooms = ['#eski-fırın', '#fırın', '#admins'].map((reportName) => ({
        reportID: reportName,
        reportName,
        chatType: 'policyRoom' as const,
    }));
    // The better match comes first although it was handed in second, and "#admins" drops out.
    expect(findMentions('ask #firin', undefined, 'A', rooms)?.items.map(({text}) => text)).toEqual(['#fırın', '#eski-fırın']);
});

test('the typed part is marked whatever its accents and signs', () => {
    expect(getStyledTextArray('Tomás Peña', 'pen')).toEqual([
        {text: 'Tomás ', isColored: false},
        {text: 'Peñ', isColored: true},
        {text: 'a', isColored: false},
    ]);
    const getMarked = (name: string, typed: string) => getStyledTextArray(name, typed).find(({isColored}) => isColored)?.text;
    expect(getMarked('김민수', '민수')).toBe('민수');
    expect(getMarked('a+b', '+')).toBe('+');
    expect(getMarked('#eski-fırın', 'firin')).toBe('fırın');
    // "ß" folds to two letters, so six typed letters mark only five of the name.
    expect(getMarked('Jo Weißmann', 'weissm')).toBe('Weißm');
});

test('the list stays in the window: over the line that is written, smaller, or below it', () => {
    // The line is 20 high and by default begins 14 under the composer's top, near enough for the
    // list to keep clear of the whole composer.
    const place = (y: number, height = 48, line = y + 14) =>
        placeSuggestions({
            window: {width: 1000, height: 800},
            composer: {x: 0, y, width: 1000, height},
            sign: {left: 900, top: line, bottom: line + 20},
            count: 20,
            isNarrow: false,
        });
    expect(place(700)).toMatchObject({left: 700, width: 300, height: 200, bottom: 106});
    // 150 above the composer is too little for 200 of rows and their frame, but enough for 100.
    expect(place(150)).toMatchObject({height: 100, bottom: 656});
    // Not even the small list fits over 60. It goes 6 under the composer's end at 108, and takes
    // 200 of rows and 16 of frame.
    expect(place(60)).toMatchObject({height: 200, bottom: 800 - 114 - 216});
    // In a tall composer the list stands over the written line at 666, not over the composer's top
    // at 500.
    expect(place(500, 200, 666)).toMatchObject({height: 200, bottom: 800 - 666 + 6});
});
