/*
 * German reaction texts; "reagierte mit" is a fragment needing a name before it and an emoji after
 * it.
 */
import type {TranslationTable} from '@src/languages/types';

export const emojiReactions = {
    addReactionTooltip: 'Reaktion hinzufügen',
    reactedWith: 'reagierte mit',
} satisfies TranslationTable['emojiReactions'];
