import {beforeAll, beforeEach, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import {takeOverDrafts} from './takeOverDrafts';

const {ASSIGN_CARD} = LODEXKEYS.DARUZUZION;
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
