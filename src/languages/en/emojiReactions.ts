/**
 * Supplies the reaction tooltip and the phrase naming a reaction.
 */
export const emojiReactions = {
    addReactionTooltip: 'Add reaction tooltip',
    reactedWith: 'Reacted with',
};
