/*
 * Compares the store with a simple model while writes and changes by hand hit the same draft
 * record. The stubbed fetch answers each request after 5 ms with the current `jsonCode`: 200 while
 * the random stories run, 400 for the refusals at the end. Both tests set the record to START
 * first and look at it through `plain`, so that empty records make no difference.
 */
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import {mergeChanges} from '@lodex/merge';
import {isRecord} from '@lodex/values';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isReady} from '@src/libs/server/ActiveClientManager';
import {write} from '@src/libs/server/API';
import {startRoad} from '@src/libs/server/API/start';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {readableStore} from '../../../../tests/readableStore';
import {seeded} from '../../../../tests/seeded';
import {waitForIdle} from './SequentialQueue';

const KEY = LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT;
const START = {city: 'Bonn', zip: '53111', owner: {first: 'Ilse', last: 'Brandt'}};

/**
 * Read when a reply is made, not when the request goes out, so a test must set it before its
 * write.
 */
let jsonCode = 200;

beforeAll(async () => {
    vi.stubGlobal('fetch', async () => {
        await new Promise((resolve) => setTimeout(resolve, 5));
        return Response.json({jsonCode});
    });
    Lodex.init(readableStore);
    startRoad();
    await isReady();
    await Lodex.set(LODEXKEYS.SESSION, {accountID: 1, email: 'ilse@harborandpine.studio', authToken: 'token'});
});

/** Without empty records, which are as good as none. */
function plain(value: unknown): unknown {
    if (!isRecord(value)) {
        return value ?? undefined;
    }
    // Works from the inside out: {owner: {first: null}} loses `first`, then the empty `owner`, and
    // ends as undefined, like a record that is not there.
    const members = Object.entries(value).flatMap(([name, member]) => (plain(member) === undefined ? [] : [[name, plain(member)]]));
    return members.length > 0 ? Object.fromEntries(members) : undefined;
}

test.each(Array.from({length: 25}, (_, seed) => seed))(
    'what is changed by hand while changes of the same record wait shows as if none did (%i)',
    async (seed) => {
        // The seed fixes the draws, so a failing number can be run again alone.
        const random = seeded(seed);
        const pick = <Item>(...items: readonly Item[]) => items[Math.floor(random() * items.length)] as Item;
        const story: string[] = [];
        // The story stands on both sides, so it never causes a failure itself but is printed with
        // one.
        const check = () => expect({story, value: plain(Lodex.getCached(KEY))}).toEqual({story, value: expected});
        let expected: unknown = START;
        await Lodex.set(KEY, START);
        for (let step = 0; step < 8; step += 1) {
            const text = pick(null, `${step}`, `${step}`, `${step}`);
            const value = pick(null, {[pick('city', 'zip')]: text}, {owner: null}, {owner: {[pick('first', 'last')]: text}});
            const update = {lodexMethod: pick('set', 'merge', 'merge'), key: KEY, value} as LodexUpdate;
            // The model makes no difference between a write and a change by hand: each goes onto
            // the result of the one before.
            expected = plain(update.lodexMethod === 'set' ? value : mergeChanges([value], expected).result);
            const isByHand = random() < 0.5;
            story.push(`${isByHand ? 'by hand' : 'written'}: ${JSON.stringify(update)}`);
            void (isByHand ? Lodex.update([update]) : write('ResetBankAccountSetup', {}, {optimisticData: [update]}));
            // Waits up to 8 ms against replies that take 5, so a step may come before or after the
            // answer to an earlier one.
            await pick(Promise.resolve(), new Promise((resolve) => setTimeout(resolve, 8 * random())));
            check();
        }
        await waitForIdle();
        check();
    },
);

test.each([
    [null, undefined],
    [{city: null, zip: null}, START.owner],
])('what is typed into a draft after a write has emptied it by %j stays when that is refused', async (value, owner) => {
    jsonCode = 400;
    await Lodex.set(KEY, START);
    const update = {lodexMethod: 'merge', key: KEY, value} as const;
    void write('ResetBankAccountSetup', {}, {optimisticData: [update]});
    await Lodex.merge(KEY, {city: 'Kiel'});
    await waitForIdle();
    // The city typed later wins over the old 'Bonn', and the zip stays away in both cases. Only
    // the owner differs: the merge of single fields never touched it.
    expect(plain(Lodex.getCached(KEY))).toEqual({city: 'Kiel', ...(owner && {owner})});
});
