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
    takeOverDrafts();
    expect(await Lodex.get(ASSIGN_CARD)).toEqual(left);
});

test('a card that is being described goes on in its workspace, and one that has been ordered only when that was refused', async () => {
    const NEW_CARD = WINDOW_KEYS.ISSUE_NEW_TALLIVO_CARD;
    const [described, ordered, kept] = ['Ads', 'Fuel', 'Rent'].map((cardTitle) => ({data: {cardTitle}}));
    await Lodex.setDaruzuzion(ISSUE_NEW_TALLIVO_CARD, {
        // As an earlier version has left it
        [`${ISSUE_NEW_TALLIVO_CARD}A`]: described,
        [`${ISSUE_NEW_TALLIVO_CARD}gone_B`]: {...ordered, isLoading: true},
        [`${ISSUE_NEW_TALLIVO_CARD}gone_C`]: {...ordered, isLoading: true},
        [`${ISSUE_NEW_TALLIVO_CARD}gone_D`]: described,
        [`${NEW_CARD}D`]: kept,
    });
    takeOverDrafts();
    const shown = () => Lodex.getCached(ISSUE_NEW_TALLIVO_CARD);
    await expect.poll(shown).toEqual({
        [`${NEW_CARD}A`]: described,
        [`${ISSUE_NEW_TALLIVO_CARD}gone_B`]: {...ordered, isLoading: true},
        [`${ISSUE_NEW_TALLIVO_CARD}gone_C`]: {...ordered, isLoading: true},
        [`${NEW_CARD}D`]: kept,
    });
    void Lodex.merge(`${ISSUE_NEW_TALLIVO_CARD}gone_B`, {isLoading: false, errors: {1: 'No'}});
    void Lodex.merge(`${ISSUE_NEW_TALLIVO_CARD}gone_C`, {isLoading: false, isSuccessful: true});
    await expect.poll(shown).toEqual({
        [`${NEW_CARD}A`]: described,
        [`${NEW_CARD}B`]: {...ordered, isLoading: false, errors: {1: 'No'}},
        [`${NEW_CARD}D`]: kept,
    });
});
