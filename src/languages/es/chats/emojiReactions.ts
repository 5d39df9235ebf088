/*
 * Gives the Spanish wording for adding and describing emoji reactions.
 */
import type {TranslationTable} from '@src/languages/types';

export const emojiReactions = {
    addReactionTooltip: 'Añadir reacción',
    reactedWith: 'reaccionó con',
} satisfies TranslationTable['emojiReactions'];
