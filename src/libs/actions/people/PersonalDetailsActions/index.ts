/** What a user changes about the own name, picture and address. */
export {clearPhoneNumberError, updateAddress, updateDateOfBirth, updateLegalName, updatePhoneNumber} from './privateDetails';
export {
    deleteAvatar,
    openPublicProfilePage,
    setDisplayName,
    updateAutomaticTimezone,
    updateAvatar,
    updateDisplayName,
    updatePronouns,
    updateSelectedTimezone,
} from './publicDetails';
export type {AvatarChoice} from './publicDetails';
