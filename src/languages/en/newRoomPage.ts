/**
 * Holds the English labels and errors for creating a room; only the reserved name error is a
 * function.
 */
export const newRoomPage = {
    groupName: 'Group name',
    pleaseEnterRoomName: 'Please enter room name',
    pleaseSelectWorkspace: 'Please select workspace',
    roomAlreadyExistsError: 'Room already exists error',
    roomName: 'Room name',
    roomNameInvalidError: 'Room name invalid error',
    // Appends the rejected name to the message unchanged.
    roomNameReservedError: ({reservedName}: {reservedName: string}) => `Room name reserved error ${reservedName}`,
    social: 'Social',
    visibility: 'Visibility',
};
