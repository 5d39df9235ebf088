/**
 * Labels the room description field, with a separate label marking it as optional.
 */
export const reportDescriptionPage = {
    explainerText: 'Set a custom description for the room.',
    roomDescription: 'Room description',
    roomDescriptionOptional: 'Room description (optional)',
};
