/**
 * Supplies the English label that explains a mention reaching everyone in the conversation.
 */
export const mentionSuggestions = {
    hereAlternateText: 'Notify everyone in this conversation',
};
