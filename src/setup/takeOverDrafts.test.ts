/*
 * Checks which drafts of closed windows the only window goes on with and which are deleted. Each
 * test fills a whole family of records, calls takeOverDrafts and compares all that is left of the
 * family, so a draft that stays by mistake fails it too. The store is opened once and emptied
 * before each test.
 */
import {beforeAll, beforeEach, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import {takeOverDrafts} from './takeOverDrafts';

const {ASSIGN_CARD, ISSUE_NEW_TALLIVO_CARD} = LODEXKEYS.DARUZUZION;
const OWN = WINDOW_KEYS.ASSIGN_CARD;
const gone = {data: {email: 'ada@firm.example'}};
const own = {data: {email: 'bo@firm.example'}};

beforeAll(() => Lodex.init({keys: LODEXKEYS}));
beforeEach(() => Lodex.clear());

test.each([
    ['the draft of a window that has gone goes on', {[`${ASSIGN_CARD}gone`]: gone}, {[OWN]: gone}],
    ['a window keeps its own draft', {[OWN]: own, [`${ASSIGN_CARD}gone`]: gone}, {[OWN]: own}],
])('%s, and no other stays behind', async (_name, stored, left) => {
    await Lodex.setDaruzuzion(ASSIGN_CARD, stored);
    // There is no promise to wait for, so the expectation relies on the read below seeing the
    // writes begun here.
    takeOverDrafts();
    expect(await Lodex.get(ASSIGN_CARD)).toEqual(left);
});

test('a card that is being issued goes on in its workspace, first of all one that has been ordered', async () => {
    const [NEW_CARD, GONE] = [WINDOW_KEYS.ISSUE_NEW_TALLIVO_CARD, `${ISSUE_NEW_TALLIVO_CARD}gone_`] as const;
    const [described, ordered, own] = ['Ads', 'Fuel', 'Rent'].map((cardTitle) => ({data: {cardTitle}}));
    const waiting = {...ordered, isLoading: true};
    // A has only an old draft, B an order that waits, C a finished one, D a draft of this window,
    // and E a mere pointer beside the draft it names.
    await Lodex.setDaruzuzion(ISSUE_NEW_TALLIVO_CARD, {
        // As an earlier version has left it
        [`${ISSUE_NEW_TALLIVO_CARD}A`]: described,
        [`${GONE}B`]: waiting,
        [`${ISSUE_NEW_TALLIVO_CARD}other_B`]: described,
        [`${GONE}C`]: {...ordered, isSuccessful: true},
        [`${GONE}D`]: described,
        [`${NEW_CARD}D`]: own,
        [`${GONE}E`]: {goesOnAt: `${ISSUE_NEW_TALLIVO_CARD}other_E`},
        [`${ISSUE_NEW_TALLIVO_CARD}other_E`]: described,
    });
    takeOverDrafts();
    // C is gone entirely, and B lost its described card although that stood later in the list.
    expect(await Lodex.get(ISSUE_NEW_TALLIVO_CARD)).toEqual({
        [`${NEW_CARD}A`]: {goesOnAt: `${ISSUE_NEW_TALLIVO_CARD}A`},
        [`${ISSUE_NEW_TALLIVO_CARD}A`]: described,
        [`${NEW_CARD}B`]: {goesOnAt: `${GONE}B`},
        [`${GONE}B`]: waiting,
        [`${NEW_CARD}D`]: own,
        [`${NEW_CARD}E`]: {goesOnAt: `${ISSUE_NEW_TALLIVO_CARD}other_E`},
        [`${ISSUE_NEW_TALLIVO_CARD}other_E`]: described,
    });
});
