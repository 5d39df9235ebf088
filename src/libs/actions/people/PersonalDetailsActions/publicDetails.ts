/*
 * Changes what others see of the user: name, pronouns, time zone and picture. Most updates build
 * one change and hand it to changePublic, which shows it at once and files a refusal under the
 * field, while write sends the command. The user's own account number is the key into the shared
 * list, so these updates do nothing to the store or the service without one. Changing a picture
 * takes more: its file is kept until the write is settled, and the caller's details supply the old
 * picture for a refusal. A time zone change first lets keepStatusEnd adjust the status.
 */
import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import type {ChangeOf} from '@lodex';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {keepStatusEnd} from '@src/libs/actions/people/UserAccountActions/customStatus';
import {read, write} from '@src/libs/server/API';
import {getKeptFileKey, keepFile} from '@src/libs/files/FileUtils/keptFiles';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {buildDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import type {PersonalDetails, Timezone} from '@src/types/lodex/people/PersonalDetails';
import {changePublic} from './changes';
import type {CurrentUser, FormatPhoneNumber} from './changes';

const {PERSONAL_DETAILS_LIST, PERSONAL_DETAILS_METADATA} = LODEXKEYS;

/** A picture of the user's own, or one of the presets. */
export type AvatarChoice = {
    /** Where this client shows it from until the service has it. */
    uri: string;
    /**
     * Stored as originalFileName beside the picture. It is not among the parameters of the
     * command.
     */
    name: string;
} & ({file: File} | {customTallivoAvatarID: string});

/**
 * The parts and the display name made from them are built together, so that an update can't store
 * one without the other.
 */
const buildName = (firstName: string, lastName: string, formatPhoneNumber: FormatPhoneNumber, email = '') => ({
    firstName,
    lastName,
    displayName: buildDisplayName(email, {firstName, lastName}, formatPhoneNumber),
});

/** Changes what others call the user. */
export function updateDisplayName(
    firstName: string,
    lastName: string,
    formatPhoneNumber: FormatPhoneNumber,
    accountID: number | undefined,
    email: string | undefined,
) {
    // An account number of 0 counts as missing too. Nothing is stored or sent then, and the caller
    // is not told.
    if (accountID) {
        const change = buildName(firstName, lastName, formatPhoneNumber, email);
        void write(WRITE_COMMANDS.UPDATE_DISPLAY_NAME, {firstName, lastName}, changePublic(accountID, 'displayName', change));
    }
}

/** Shows the name on this client only, until a later command tells the service. */
export function setDisplayName(
    firstName: string,
    lastName: string,
    formatPhoneNumber: FormatPhoneNumber,
    accountID: number | undefined,
    email: string | undefined,
) {
    // A plain merge has no command behind it, so there is no refusal that would take the name
    // back.
    if (accountID) {
        void Lodex.merge(PERSONAL_DETAILS_LIST, {[accountID]: buildName(firstName, lastName, formatPhoneNumber, email)});
    }
}

export function updatePronouns(pronouns: string, accountID: number | undefined) {
    if (accountID) {
        void write(WRITE_COMMANDS.UPDATE_PRONOUNS, {pronouns}, changePublic(accountID, 'pronouns', {pronouns}));
    }
}

export function updateAutomaticTimezone(timezone: Timezone, accountID: number | undefined) {
    if (accountID) {
        // The same converted zone goes to the status, the command and the store, so the three
        // can't disagree.
        const supported = DateUtils.formatToSupportedTimezone(timezone);
        // This gets just the new zone, so it has to come before the write, whose optimistic change
        // replaces the old zone in the store. A status until 12:00 in Oslo must read 20:00 after a
        // move to Tokyo in January.
        keepStatusEnd(supported);
        void write(
            WRITE_COMMANDS.UPDATE_AUTOMATIC_TIMEZONE,
            {timezone: JSON.stringify(supported)},
            changePublic(accountID, 'timezone', {timezone: supported}),
        );
    }
}

export function updateSelectedTimezone(selected: string, accountID: number | undefined, backTo?: string) {
    if (accountID) {
        // Holds the chosen zone and nothing else, where the automatic update passes on a whole
        // Timezone.
        const timezone = {selected};
        keepStatusEnd(timezone);
        void write(
            WRITE_COMMANDS.UPDATE_SELECTED_TIMEZONE,
            {timezone: JSON.stringify(timezone)},
            changePublic(accountID, 'timezone', {timezone}),
        );
    }
    // Stands outside the check, so the screen closes even when there was no account to change.
    Navigation.goBack(getUrlWithBackToParam(ROUTES.SETTINGS_TIMEZONE, backTo));
}

/** Loads what everybody may know of an account. */
export function openPublicProfilePage(accountID: number, login?: string) {
    // The flag is kept by account, so loading one profile doesn't mark another. Success and
    // failure both take it down, or a failed load would look as if it still ran.
    const setLoading = (isLoading: boolean) => [mergeUpdate(PERSONAL_DETAILS_METADATA, {[accountID]: {isLoading}})];
    read(
        READ_COMMANDS.OPEN_PUBLIC_PROFILE_PAGE,
        {accountID, login},
        {optimisticData: setLoading(true), successData: setLoading(false), failureData: setLoading(false)},
    );
}

/** Changes the user's picture; a refused one gives way to the old one, and says so. */
export function updateAvatar({uri, name: originalFileName, ...picture}: AvatarChoice, user: CurrentUser) {
    // These are the values a refusal puts back, taken before the new picture is shown. A user with
    // a picture but no thumbnail gets the picture for both; one with neither gets null, which
    // takes the new address away again. The defaults stand in for undefined alone.
    const {accountID, avatar = null, avatarThumbnail = avatar, fallbackIcon = null} = user;
    if (!accountID) {
        return;
    }
    const change = (details: ChangeOf<PersonalDetails>) => [mergeUpdate(PERSONAL_DETAILS_LIST, {[accountID]: details})];
    const settled = {pendingFields: {avatar: null}};
    // A preset has no file. Nothing is kept for it then, and finallyData below is undefined.
    const file = 'file' in picture ? picture.file : undefined;
    if (file) {
        // Kept before the write is made, so that a restart while it waits doesn't lose the
        // picture. The key comes from the address, and finallyData empties the same key after
        // either outcome.
        keepFile(uri, file);
    }
    // With the address and the name taken out above, picture holds just the file or the id of the
    // preset, which is what the command sends. The updates are spelled out here because a refusal
    // has its own text and the success must end the pending mark.
    void write(WRITE_COMMANDS.UPDATE_USER_AVATAR, picture, {
        optimisticData: change({
            avatar: uri,
            avatarThumbnail: uri,
            fallbackIcon: uri,
            originalFileName,
            errorFields: {avatar: null},
            pendingFields: {avatar: 'update', originalFileName: null},
        }),
        successData: change(settled),
        failureData: change({
            ...settled,
            avatar,
            avatarThumbnail,
            fallbackIcon,
            originalFileName: user.originalFileName ?? null,
            errorFields: {avatar: errorWithTranslationKey('profilePage.avatarUploadFailureMessage')},
        }),
        finallyData: file && [setUpdate(getKeptFileKey(uri), null)],
    });
}

/** Takes the user's picture away: the letter of the name stands in for it. */
export function deleteAvatar({accountID}: CurrentUser) {
    if (accountID) {
        // The four fields change together, since a leftover thumbnail or fallback would still show
        // the old picture. changePublic files a refusal under avatar, the same field that
        // updateAvatar uses.
        const change = {avatar: '', avatarThumbnail: '', fallbackIcon: '', originalFileName: ''};
        void write(WRITE_COMMANDS.DELETE_USER_AVATAR, {}, changePublic(accountID, 'avatar', change));
    }
}
