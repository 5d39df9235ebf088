/**
 * Holds the English alternate text for the here mention suggestion.
 */
export const mentionSuggestions = {
    hereAlternateText: 'Here alternate text',
};
