/**
 * Labels the English tabs for chats, rooms and ways of entering expenses.
 */
export const tabSelector = {
    chat: 'Chat',
    distance: 'Distance',
    manual: 'Manual',
    map: 'Map',
    room: 'Room',
    scan: 'Scan',
};
