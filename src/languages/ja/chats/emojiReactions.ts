/*
 * Gives the Japanese tooltip and wording for emoji reactions.
 */
import type {TranslationTable} from '@src/languages/types';

export const emojiReactions = {
    addReactionTooltip: 'リアクションを追加',
    reactedWith: 'リアクションしました',
} satisfies TranslationTable['emojiReactions'];
