export const roomChangeLog = {
    changedRoomAvatar: 'changed the room avatar',
    clearRoomDescription: 'cleared the room description',
    removedRoomAvatar: 'removed the room avatar',
    updateRoomDescription: 'set the room description to:',
};
