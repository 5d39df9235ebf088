import type {TranslationTable} from '@src/languages/types';

export const emojiReactions = {
    addReactionTooltip: 'Dodaj reakcję',
    reactedWith: '– reakcja',
} satisfies TranslationTable['emojiReactions'];
