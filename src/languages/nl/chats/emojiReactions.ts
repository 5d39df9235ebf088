/*
 * Dutch tooltip and the joining phrase "reacted with" for emoji reactions.
 */
import type {TranslationTable} from '@src/languages/types';

export const emojiReactions = {
    addReactionTooltip: 'Reactie toevoegen',
    reactedWith: 'reageerde met',
} satisfies TranslationTable['emojiReactions'];
