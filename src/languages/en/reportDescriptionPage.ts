/**
 * Holds fixed English labels and explanatory text for describing a room.
 */
export const reportDescriptionPage = {
    explainerText: 'Explainer text',
    roomDescription: 'Room description',
    roomDescriptionOptional: 'Room description optional',
};
