import {useEffect, useRef} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {areEmojisLoaded, extractEmojis, loadEmojis, replaceAndExtractEmojis} from '@src/libs/text/EmojiUtils';
import {countEmojiUse} from '@src/libs/actions/people/countEmojiUse';

const HAS_CODE = /:[^\s:]+:/;

/**
 * Turns codes such as ":joy:" into emoji while somebody types. Codes in other languages than English have to be loaded first; a text that
 * was typed before goes to `onLateLoad` then.
 */
export function useEmojiCodes(onLateLoad: (text: string) => void) {
    const {preferredLocale} = useLocalize();
    const [skinTone = CONST.EMOJI_DEFAULT_SKIN_TONE] = useLodex(LODEXKEYS.PREFERRED_EMOJI_SKIN_TONE);
    const waitingText = useRef<string>(undefined);
    const waitForEmojis = async () => {
        await loadEmojis(preferredLocale);
        const text = waitingText.current;
        waitingText.current = undefined;
        if (text !== undefined && areEmojisLoaded(preferredLocale)) {
            onLateLoad(text);
        }
    };
    useEffect(() => {
        const handle = requestIdleCallback(() => void loadEmojis(preferredLocale));
        return () => cancelIdleCallback(handle);
    }, [preferredLocale]);
    return (text: string, caret?: number): {text: string; cursorPosition?: number} => {
        if (!HAS_CODE.test(text)) {
            return {text};
        }
        const replaced = replaceAndExtractEmojis(text, skinTone, preferredLocale, caret);
        if (!areEmojisLoaded(preferredLocale)) {
            waitingText.current = replaced.text;
            void waitForEmojis();
        }
        // Those that stood in the text already come last, and would count again at every key
        replaced.emojis.slice(0, replaced.emojis.length - extractEmojis(text).length).forEach(countEmojiUse);
        return replaced;
    };
}
