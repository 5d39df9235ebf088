import Lodex, {setUpdate} from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {processFrequentlyUsedEmojis} from '@src/libs/text/EmojiUtils';
import type {Emoji} from '@src/libs/text/EmojiUtils';
import {WRITE_COMMANDS} from '@src/constants/commands';
import {writeReplacingMatch} from '@src/libs/server/API';

const MAX_KEPT = 24;

/** Remembers what somebody likes to use, so that it stands first the next time. */
export function countEmojiUse({code, name}: Emoji) {
    const used = [...(Lodex.getCached(LODEXKEYS.FREQUENTLY_USED_EMOJIS) ?? []), {code, name, count: 1, lastUpdatedAt: Date.now()}];
    const kept = processFrequentlyUsedEmojis(used);
    // The newest one has a chance to become a favourite, also when the list is full. Its name is as it was typed, in any language.
    const newest = kept.find((emoji) => emoji.code === code);
    const list = kept.slice(0, MAX_KEPT);
    const value = newest && !list.includes(newest) ? [...list.slice(0, -1), newest] : list;
    void writeReplacingMatch(
        WRITE_COMMANDS.SET_NAME_VALUE_PAIR,
        {name: LODEXKEYS.FREQUENTLY_USED_EMOJIS, value: JSON.stringify(value)},
        {optimisticData: [setUpdate(LODEXKEYS.FREQUENTLY_USED_EMOJIS, value)]},
        ({command, data}) => command === WRITE_COMMANDS.SET_NAME_VALUE_PAIR && data?.name === LODEXKEYS.FREQUENTLY_USED_EMOJIS,
    );
}
