import {setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {write} from '@src/libs/server/API';

/** The skin tone in which the user's emoji appear from now on; -1 for none. */
export function savePreferredEmojiSkinTone(skinTone: number) {
    const optimisticData = [setUpdate(LODEXKEYS.PREFERRED_EMOJI_SKIN_TONE, skinTone)];
    void write(WRITE_COMMANDS.UPDATE_PREFERRED_EMOJI_SKIN_TONE, {value: skinTone}, {optimisticData});
}
