import CONST from '@src/constants/CONST';
import {getEmojiCodeWithSkinColor, suggestEmojis} from '@src/libs/text/EmojiUtils';
import type {SuggestionSet} from './types';

const {REGEX} = CONST;
/** A colon and one letter are more often a smiley than the begin of a name. */
const SHORTEST_CODE = 3;

/** The emoji that a code such as ":smi" before the caret may become. */
export function findEmojis(textBeforeCaret: string, locale: string, skinTone: number | string): SuggestionSet | undefined {
    const piece = textBeforeCaret.split(REGEX.SPECIAL_CHAR_OR_EMOJI).at(-1) ?? '';
    if (piece.length < SHORTEST_CODE || !REGEX.HAS_COLON_ONLY_AT_THE_BEGINNING.test(piece)) {
        return undefined;
    }
    return {
        start: textBeforeCaret.lastIndexOf(':'),
        prefix: piece.slice(1),
        items: suggestEmojis(textBeforeCaret, locale).map((emoji) => {
            const code = getEmojiCodeWithSkinColor(emoji, skinTone);
            return {key: emoji.name, text: `:${emoji.name}:`, emoji: code, insertion: code};
        }),
    };
}
