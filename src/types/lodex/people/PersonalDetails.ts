import type {ErrorFields, Errors, OfflineFeedback} from '../OfflineFeedback';

export interface Timezone {
    /** Follows the time zone of the device. */
    automatic?: boolean;
    /** A zone's name, such as "America/Los_Angeles". */
    selected?: string;
}

/** What a person shows beside the name for a while. */
export interface CustomStatus {
    emojiCode?: string;
    text?: string;
    /** When the status goes away by itself; empty for never. */
    clearAfter?: string;
}

/** A status that is being written. */
export interface CustomStatusDraft extends CustomStatus {
    /** Which of the offered times `clearAfter` was reckoned from. */
    clearAfterType?: string;
}

/** Where an error of the own public details stands. */
export type PublicField = 'avatar' | 'displayName' | 'pronouns' | 'status' | 'timezone';

/** What everybody may know of an account. */
export interface PersonalDetails extends OfflineFeedback<PublicField | 'originalFileName'> {
    accountID: number;
    login?: string;
    displayName?: string;
    firstName?: string;
    lastName?: string;
    phoneNumber?: string;
    /** The currency of the country that the person signs in from. */
    localCurrencyCode?: string;
    avatar?: string;
    avatarThumbnail?: string;
    /** Name of the file that the avatar was made from. */
    originalFileName?: string;
    /** Shown while the avatar cannot be loaded. */
    fallbackIcon?: string;
    /** Empty, or "__predefined_" and a key of the list of pronouns. */
    pronouns?: string;
    timezone?: Timezone;
    status?: CustomStatus | null;
    validated?: boolean;
    /** Nobody comes back into the account, so no money can reach it. */
    isClosed?: boolean;
    /** Made up on this device for an account that the server has not confirmed yet. */
    isOptimisticPersonalDetail?: boolean;
}

/** By account ID. */
export type PersonalDetailsList = Record<string, PersonalDetails | null>;

/** By account ID. */
export type PersonalDetailsMetadata = Record<string, {isLoading?: boolean}>;

export interface Address {
    /** Two lines, parted by a line feed. */
    street?: string;
    city?: string;
    state?: string;
    zip?: string;
    /** Two letters. */
    country?: string;
    /** The last address with this mark is the one where the user lives. */
    current?: boolean;
}

/** Where an error of the own private details stands. */
export type PrivateField = 'legalName' | 'dob' | 'phoneNumber' | 'addresses';

/** What only the signed-in user sees of the own account. */
export interface PrivatePersonalDetails {
    legalFirstName?: string;
    legalLastName?: string;
    /** Date of birth, as "yyyy-MM-dd". */
    dob?: string;
    phoneNumber?: string;
    addresses?: Address[];
    isLoading?: boolean;
    errors?: Errors | null;
    errorFields?: ErrorFields<PrivateField> | null;
}
