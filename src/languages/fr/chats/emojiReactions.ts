/*
 * French tooltip and linking phrase for emoji reactions.
 */
import type {TranslationTable} from '@src/languages/types';

export const emojiReactions = {
    addReactionTooltip: 'Ajouter une réaction',
    reactedWith: 'a réagi avec',
} satisfies TranslationTable['emojiReactions'];
