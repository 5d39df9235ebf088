/*
 * Gives the Italian tooltip for adding a reaction and the verb phrase linking people to an emoji.
 */
import type {TranslationTable} from '@src/languages/types';

export const emojiReactions = {
    addReactionTooltip: 'Aggiungi reazione',
    reactedWith: 'ha reagito con',
} satisfies TranslationTable['emojiReactions'];
