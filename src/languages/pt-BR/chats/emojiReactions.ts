/*
 * Supplies the Portuguese tooltip for adding a reaction and the fragment "reagiu com".
 */
import type {TranslationTable} from '@src/languages/types';

export const emojiReactions = {
    addReactionTooltip: 'Adicionar reação',
    reactedWith: 'reagiu com',
} satisfies TranslationTable['emojiReactions'];
