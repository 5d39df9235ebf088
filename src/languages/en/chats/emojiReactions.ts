/**
 * English tooltip and a lower case connecting phrase to sit between names and an emoji.
 */
export const emojiReactions = {
    addReactionTooltip: 'Add reaction',
    reactedWith: 'reacted with',
};
