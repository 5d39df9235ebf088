/**
 * Supplies the form labels, validation errors and visibility choices for creating a room. The four
 * keys under visibilityOptions each have a sentence under the same key plus "Description", so a
 * new visibility needs both entries.
 */
export const newRoomPage = {
    createRoom: 'Create room',
    groupName: 'Group name',
    pleaseEnterRoomName: 'Please enter a room name',
    pleaseSelectWorkspace: 'Please select a workspace',
    roomAlreadyExistsError: 'A room with this name already exists',
    roomName: 'Room name',
    roomNameInvalidError: 'Room names can only include lowercase letters, numbers, and hyphens',
    // The name is quoted as passed in: "admins" gives "admins is a default room on all
    // workspaces."
    roomNameReservedError: ({reservedName}: {reservedName: string}) =>
        `${reservedName} is a default room on all workspaces. Please choose another name.`,
    social: 'social',
    visibility: 'Visibility',
    privateDescription: 'People invited to this room can find it',
    publicDescription: 'Anyone can find this room',
    public_announceDescription: 'Anyone can find this room, and only admins can post in it',
    restrictedDescription: 'People in your workspace can find this room',
    visibilityOptions: {
        private: 'Private',
        public: 'Public',
        public_announce: 'Public announce',
        restricted: 'Workspace',
    },
};
