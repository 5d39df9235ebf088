/*
 * Checks that an emoji used once gets into a full list, and under its English name.
 */
import {expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {emojiList} from '@src/libs/text/EmojiUtils';
import {countEmojiUse} from './countEmojiUse';

test('the newest emoji stands among the favourites of a full list, by whatever name it was typed', async () => {
    Lodex.init({keys: LODEXKEYS});
    // Entries 1 to 24 fill the list; their count of 9 outranks the newcomer's 1.
    const favourites = emojiList.slice(1, 25).map(({code}) => ({code, count: 9, lastUpdatedAt: 1}));
    await Lodex.set(LODEXKEYS.FREQUENTLY_USED_EMOJIS, favourites);
    countEmojiUse({code: '❤️', name: 'corazón_rojo'});
    await expect.poll(() => Lodex.getCached(LODEXKEYS.FREQUENTLY_USED_EMOJIS)?.at(-1)).toMatchObject({name: 'heart', count: 1});
});
