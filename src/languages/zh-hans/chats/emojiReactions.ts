/*
 * Short Chinese texts for adding an emoji reaction and describing who reacted.
 */
import type {TranslationTable} from '@src/languages/types';

export const emojiReactions = {
    addReactionTooltip: '添加表情回应',
    reactedWith: '回应了',
} satisfies TranslationTable['emojiReactions'];
