/**
 * Describes changes to a room as phrases that start in lowercase, ready to follow the name of
 * whoever acted.
 */
export const roomChangeLog = {
    changedRoomAvatar: 'changed the room avatar',
    clearRoomDescription: 'cleared the room description',
    removedRoomAvatar: 'removed the room avatar',
    // Unlike its neighbours, this one continues into a second sentence quoting both names.
    renamed: ({newName, oldName}: {newName: string; oldName: string}) =>
        `renamed this report. New title is '${newName}' (previously '${oldName}').`,
    updateRoomDescription: 'set the room description to:',
};
