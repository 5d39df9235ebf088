/*
 * Keeps what people choose or tell about themselves: settings, the public profile, and private
 * details such as legal name and address. Many commands are built from three helpers, each taking
 * a function that reads the new value from the call: setting writes one key of the person's own,
 * profile merges into the details shared with others, and privateDetails into the private ones.
 * Commands that need an old value or several writes spell their work out. Legal name, home
 * address, date of birth and phone number also demand notLocked and noLimitedDelegate, where the
 * rest ask only for signedIn.
 */
import {Str} from '@commonkit/str';
import {getAvatarAddress, isPresetAvatarID} from '@src/constants/avatars';
import CONST from '@src/constants/CONST';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, noLimitedDelegate, notLocked, refuse, signedIn} from '../../access';
import {timeNow} from '../../store/clock';
import type {Call, Handlers, Work} from '../../Command';
import {fieldsAt, mergeUpdate, type Fields} from '../../store/records';
import {nameOf, oneOf} from '../workspaces/values';
import {readTimezone} from './readTimezone';

/** Named like settings, but not the person's to choose, or not in this way. */
const IMPOSED = new Set<string>([
    LODEXKEYS.NVP_PRIVATE_LOCK_ACCOUNT_DETAILS,
    LODEXKEYS.NVP_BLOCKED_FROM_CHAT,
    LODEXKEYS.NVP_BLOCKED_FROM_VALETOR,
    // A newcomer may give the account away
    LODEXKEYS.NVP_ONBOARDING,
    // Who approves in the person's place is checked before it is kept
    LODEXKEYS.NVP_PRIVATE_VACATION_DELEGATE,
    // Whoever has accepted the terms books at the company's expense
    LODEXKEYS.NVP_TRAVEL_SETTINGS,
]);

/** None, or one of those that emojis come in. */
const SKIN_TONE = /^(-1|[0-4])$/;

/** Keeps a setting of the person's own. */
function setting<Name extends string>(key: string, valueOf: (call: Call<Name>) => unknown): Work<Name> {
    // valueOf runs before setOwn is called, so a refusal inside it, as for an unknown skin tone,
    // leaves the setting as it was.
    return (call) => call.change.setOwn(call.accountID, key, valueOf(call));
}

/** Changes what everybody may know of the person. */
function profile<Name extends string>(fieldsOf: (call: Call<Name>) => Fields): Work<Name> {
    // The record is shared and holds people under their account IDs, so the change is keyed by the
    // sender's and names no other entry.
    return (call) => call.change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {[call.accountID]: fieldsOf(call)});
}

function privateDetails<Name extends string>(fieldsOf: (call: Call<Name>) => Fields): Work<Name> {
    // It merges, so a command that brings only the date of birth leaves the phone number and the
    // addresses alone.
    return (call) => call.change.mergeOwn(call.accountID, LODEXKEYS.PRIVATE_PERSONAL_DETAILS, fieldsOf(call));
}

/**
 * One address serves as both picture and thumbnail. DELETE_USER_AVATAR passes empty texts, which
 * blank all three fields instead of leaving an old file name behind.
 */
const pictureAt = (address: string, originalFileName: string) => ({avatar: address, avatarThumbnail: address, originalFileName});

export const settingsHandlers: Handlers = {
    [WRITE_COMMANDS.UPDATE_PREFERRED_LOCALE]: allow(
        signedIn,
        setting(LODEXKEYS.NVP_PREFERRED_LOCALE, ({text}) => oneOf(text('value'), CONST.LOCALES)),
    ),
    [WRITE_COMMANDS.UPDATE_THEME]: allow(
        signedIn,
        setting(LODEXKEYS.PREFERRED_THEME, ({text}) => oneOf(text('value'), CONST.THEME)),
    ),
    [WRITE_COMMANDS.UPDATE_PREFERRED_EMOJI_SKIN_TONE]: allow(
        signedIn,
        setting(LODEXKEYS.PREFERRED_EMOJI_SKIN_TONE, ({text}) =>
            SKIN_TONE.test(text('value')) ? Number(text('value')) : refuse('No such skin tone'),
        ),
    ),
    [WRITE_COMMANDS.UPDATE_CHAT_PRIORITY_MODE]: allow(signedIn, ({change, accountID, text}) => {
        change.setOwn(accountID, LODEXKEYS.NVP_PRIORITY_MODE, oneOf(text('value'), CONST.PRIORITY_MODE));
        change.setOwn(accountID, LODEXKEYS.NVP_TRY_FOCUS_MODE, true);
    }),
    [WRITE_COMMANDS.OPEN_SIDE_PANEL]: allow(
        signedIn,
        setting(LODEXKEYS.NVP_SIDE_PANEL, () => ({open: true, openNarrowScreen: false})),
    ),
    [WRITE_COMMANDS.CLOSE_SIDE_PANEL]: allow(
        signedIn,
        setting(LODEXKEYS.NVP_SIDE_PANEL, () => ({open: false, openNarrowScreen: false})),
    ),
    [WRITE_COMMANDS.DISMISS_PRODUCT_TRAINING]: allow(signedIn, ({change, accountID, text}) => {
        const dismissal = {timestamp: timeNow(), dismissedMethod: text('dismissedMethod')};
        // Dismissals are keyed by name, so a new one leaves the others in place, and a repeated
        // one takes the latest time and method.
        change.mergeOwn(accountID, LODEXKEYS.NVP_DISMISSED_PRODUCT_TRAINING, {[nameOf(text('name'))]: dismissal});
    }),
    [WRITE_COMMANDS.DISMISS_REFERRAL_BANNER]: allow(signedIn, ({change, accountID, text}) =>
        change.mergeOwn(accountID, LODEXKEYS.NVP_DISMISSED_REFERRAL_BANNERS, {[nameOf(text('type'))]: true}),
    ),
    [WRITE_COMMANDS.TOGGLE_PLATFORM_MUTE]: allow(signedIn, ({service, change, accountID, text}) => {
        const platform = nameOf(text('platformToMute'));
        // The old state counts only when the request does not say which state it wants.
        const wasMuted = fieldsAt(service.world.view(accountID, LODEXKEYS.NVP_MUTED_PLATFORMS))[platform];
        // Another device may have chosen the same meanwhile
        const isMuted = text('isMuted') ? text('isMuted') === 'true' : !wasMuted;
        // Unmuting stores null, which the next toggle reads as not muted. For a muted platform and
        // no isMuted in the request, true turns into false and is stored as null; an isMuted of
        // 'true' sent twice leaves it muted both times.
        change.mergeOwn(accountID, LODEXKEYS.NVP_MUTED_PLATFORMS, {[platform]: isMuted || null});
    }),
    [WRITE_COMMANDS.SELF_TOUR_VIEWED]: allow(signedIn, ({change, accountID}) =>
        change.mergeOwn(accountID, LODEXKEYS.NVP_ONBOARDING, {selfTourViewed: true}),
    ),
    // The answer is for the product team, who have no part in this service: the journal is all that keeps it
    [WRITE_COMMANDS.SWITCH_TO_OLD_DECK]: allow(signedIn, ({change, accountID}) =>
        change.mergeOwn(accountID, LODEXKEYS.NVP_TRY_NEW_DECK, {classicRedirect: {dismissed: true}}),
    ),
    [WRITE_COMMANDS.SET_NAME_VALUE_PAIR]: allow(signedIn, ({change, accountID, text, json}) => {
        // Read as a text too, since a setting is no longer than one
        const [name, value] = [text('name'), text('value')];
        // The name comes from the request, so it has to pass two tests: the prefix keeps it from
        // naming records that are no settings, and IMPOSED holds back those with rules of their
        // own. Any other name with the prefix is accepted, known or not.
        if (!name.startsWith('nvp_') || IMPOSED.has(name)) {
            return {jsonCode: 400, message: 'Not a setting'};
        }
        // With ?? a parsed false or 0 is kept as it is; || would fall through to the text, and the
        // text 'false' counts as true in a condition. The text itself is stored only where parsing
        // gives nothing.
        change.setOwn(accountID, name, json('value') ?? value);
    }),

    [WRITE_COMMANDS.UPDATE_DISPLAY_NAME]: allow(
        signedIn,
        profile(({service, accountID, text}) => ({
            firstName: text('firstName'),
            lastName: text('lastName'),
            displayName: Str.joinNames(text('firstName'), text('lastName')) || service.accounts.loginOf(accountID),
        })),
    ),
    [WRITE_COMMANDS.UPDATE_PRONOUNS]: allow(
        signedIn,
        profile(({text}) => ({pronouns: text('pronouns')})),
    ),
    [WRITE_COMMANDS.UPDATE_SELECTED_TIMEZONE]: allow(
        signedIn,
        profile((call) => ({timezone: readTimezone(call) ?? refuse('No such time zone')})),
    ),
    [WRITE_COMMANDS.UPDATE_AUTOMATIC_TIMEZONE]: allow(
        signedIn,
        profile((call) => ({timezone: readTimezone(call) ?? refuse('No such time zone')})),
    ),
    [WRITE_COMMANDS.UPDATE_STATUS]: allow(
        signedIn,
        profile(({text}) => ({
            status: {text: text('text'), emojiCode: text('emojiCode'), clearAfter: text('clearAfter')},
        })),
    ),
    [WRITE_COMMANDS.CLEAR_STATUS]: allow(
        signedIn,
        profile(() => ({status: null})),
    ),
    [WRITE_COMMANDS.UPDATE_USER_AVATAR]: allow(
        signedIn,
        profile(({service, text, file}) => {
            // The preset is looked at first, so a file sent along with a valid one is ignored. Its
            // ID also stands in as the file name.
            const preset = text('customTallivoAvatarID');
            if (isPresetAvatarID(preset)) {
                return pictureAt(getAvatarAddress(preset), preset);
            }
            const picture = file('file') ?? refuse('No such avatar');
            // The profile holds only the address that files.add gives back, so the picture has to
            // be stored before the fields can be built.
            return pictureAt(service.files.add(picture), picture.name);
        }),
    ),
    [WRITE_COMMANDS.DELETE_USER_AVATAR]: allow(
        signedIn,
        profile(() => pictureAt('', '')),
    ),
    [READ_COMMANDS.OPEN_PUBLIC_PROFILE_PAGE]: allow(signedIn, ({service: {world, accounts}, accountID: viewerID, text}) => {
        // Two accounts are in play: viewerID asks, and accountID is asked about. Text that is no
        // number becomes NaN, which equals no account, so the given login is not confirmed then.
        const accountID = Number(text('accountID'));
        const login = accounts.normalize(text('login'));
        // A stranger who was given an address may hear that it is right, and write to it, also when the person goes by another one by now
        const isGiven = accounts.find(login) === accountID && accounts.opensAccount(login);
        // Spreading false adds nothing, so an unconfirmed login is simply left out. What
        // detailsFor gives comes second and wins where it has a login of its own.
        const details = {...(isGiven && {login}), ...world.detailsFor(viewerID, accountID)};
        return {lodexData: [mergeUpdate(LODEXKEYS.PERSONAL_DETAILS_LIST, {[accountID]: details})]};
    }),

    [WRITE_COMMANDS.UPDATE_LEGAL_NAME]: allow(noLimitedDelegate, notLocked, ({service, change, accountID, text}) => {
        const [legalFirstName, legalLastName] = [text('legalFirstName'), text('legalLastName')];
        change.mergeOwn(accountID, LODEXKEYS.PRIVATE_PERSONAL_DETAILS, {legalFirstName, legalLastName});
        // The legal name fills in the public one only while that is wholly empty. If just a first
        // name is there, nothing public changes, so a legal name does not end up beside a chosen
        // one.
        const {firstName, lastName} = fieldsAt(service.world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST)[accountID]);
        if (!firstName && !lastName) {
            const displayName = Str.joinNames(legalFirstName, legalLastName);
            change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {
                [accountID]: {firstName: legalFirstName, lastName: legalLastName, displayName},
            });
        }
    }),
    [WRITE_COMMANDS.UPDATE_HOME_ADDRESS]: allow(noLimitedDelegate, notLocked, ({service, change, accountID, text}) => {
        // The new address goes to the end of those already kept, and the list is written as a
        // whole, so it has to be read first. Anything but an array counts as none.
        const {addresses} = fieldsAt(service.world.view(accountID, LODEXKEYS.PRIVATE_PERSONAL_DETAILS));
        // An empty part of the street is filtered out: '2200 Pine Street' and '5B' become two
        // lines, while a street alone gets no trailing line break.
        const address = {
            street: [text('homeAddressStreet'), text('addressStreet2')].filter(Boolean).join('\n'),
            city: text('homeAddressCity'),
            state: text('addressState'),
            zip: text('addressZipCode'),
            country: text('addressCountry'),
            current: true,
        };
        change.mergeOwn(accountID, LODEXKEYS.PRIVATE_PERSONAL_DETAILS, {
            addresses: [...(Array.isArray(addresses) ? addresses : []), address],
        });
    }),
    [WRITE_COMMANDS.UPDATE_DATE_OF_BIRTH]: allow(
        noLimitedDelegate,
        notLocked,
        privateDetails(({text}) => ({dob: text('dob')})),
    ),
    [WRITE_COMMANDS.UPDATE_PHONE_NUMBER]: allow(
        noLimitedDelegate,
        notLocked,
        privateDetails(({text}) => ({phoneNumber: text('phoneNumber')})),
    ),
};
