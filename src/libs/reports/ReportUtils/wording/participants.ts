/*
 * Selects the participants of a report that a screen or a title should show, and finds the text to
 * call them by. Names start from the personal details in the store unless a caller passes its own,
 * with the formatted login as the fallback. Account IDs run through one shared filter that drops
 * invalid ones, duplicates made up offline and, on request, hidden, leaving or current users. The
 * same naming also serves mentions inside comment HTML. Formatted logins are cached for the life
 * of the module.
 */
import {Str} from '@commonkit/str';
import {escapeText} from '@commonkit/escapeText';
import {htmlDecode} from '@commonkit/htmlDecode';
import CONST from '@src/constants/CONST';
import {formatPhoneNumberWithCountryCode, getOwnCountryCode} from '@src/libs/formats/LocalePhoneNumber';
import {translateLocal} from '@src/libs/formats/Localize';
import Log from '@src/libs/diagnostics/Log';
import {areEmailsFromSamePrivateDomain} from '@src/libs/people/LoginUtils';
import {defaultDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import type {TranslationPath} from '@src/languages/types';
import type {PersonalDetails, PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {Participants, Report} from '@src/types/lodex/reports/Report';
import type {ReportMetadata} from '@src/types/lodex/reports/ReportMetadata';
import {
    getParticipantAccountIDs,
    isGroupChat,
    isInvoiceReport,
    isInvoiceRoom,
    isMoneyRequestReport,
    isOneOnOneChat,
    isSystemChat,
    isTaskReport,
    isThread,
} from '../kinds';
import {isHiddenForCurrentUser, isMoneyRequest} from '../predicates';
import {getCurrentUserAccountID, getCurrentUserEmail, getParentReport, getPersonalDetailsList, getReportMetadata} from '../store';

/** Who takes part in a report, and what to call them. */

const formattedLogins = new Map<string, string>();

function formatLogin(login: string): string {
    const countryCode = getOwnCountryCode();
    // The result depends on the user's own country code, so it is part of the key; after that code
    // changes, the old entries are no longer hit.
    const key = `${countryCode} ${login}`;
    const known = formattedLogins.get(key);
    if (known !== undefined) {
        return known;
    }
    const formatted = formatPhoneNumberWithCountryCode(login, countryCode);
    formattedLogins.set(key, formatted);
    return formatted;
}

interface DisplayNameOptions {
    accountID?: number | null;
    shouldUseShortForm?: boolean;
    shouldFallbackToHidden?: boolean;
    shouldAddCurrentUserPostfix?: boolean;
    personalDetailsData?: PersonalDetailsList;
    shouldRemoveDomain?: boolean;
}

export function getDisplayNameForParticipant({
    accountID,
    shouldUseShortForm = false,
    shouldFallbackToHidden = true,
    shouldAddCurrentUserPostfix = false,
    personalDetailsData = getPersonalDetailsList(),
    shouldRemoveDomain = false,
}: DisplayNameOptions): string {
    // Null, undefined and 0 all mean that there is nobody to look up.
    const details = accountID ? personalDetailsData[accountID] : undefined;
    const login = formatLogin(details?.login ?? '');
    // Somebody unknown, or known only from a made-up record, goes by the login; without details
    // that is the formatting of an empty string.
    if (!details || details.isOptimisticPersonalDetail) {
        return login;
    }
    const isCurrentUser = shouldAddCurrentUserPostfix && accountID === getCurrentUserAccountID();
    const name = defaultDisplayName(details, login, shouldFallbackToHidden, isCurrentUser);
    // Only a name that is really the login loses its domain, so a chosen name with an @ in it
    // stays whole.
    if (shouldRemoveDomain && name === login) {
        return name.split('@')[0] ?? name;
    }
    // The placeholder for hidden people is returned before shortening, which would put their first
    // name in its place.
    if (shouldFallbackToHidden && name === translateLocal('common.hidden')) {
        return name;
    }
    // If shortening leaves nothing, as it may when first and last name are missing, the full name
    // is used.
    return shouldUseShortForm ? Str.shortenNames(details.firstName, details.lastName) || name : name;
}

/** How a mention calls somebody: by the login, which among colleagues needs no domain. */
export function getMentionedName(details: PersonalDetails | null | undefined, writtenLogin = ''): string {
    // The stored login wins over the one written in the mention.
    const login = details?.login || writtenLogin;
    if (!login) {
        return getDisplayNameForParticipant({accountID: details?.accountID});
    }
    return areEmailsFromSamePrivateDomain(login, getCurrentUserEmail()) ? (login.split('@')[0] ?? login) : formatLogin(login);
}

/** A mention that somebody typed holds the login, and one of the system the account. */
const MENTION = /<mention-user(?:\s+accountID=["']?(\d+)["']?)?\s*(?:\/>|>@?([^<]*)<\/mention-user>)/gi;

/** Puts names in place of the mentions in comment HTML, except for people who are not known yet. */
export const writeOutMentions = (html: string): string =>
    html.replace(MENTION, (mention, accountID: string | undefined, written: string | undefined) => {
        const details = accountID ? getPersonalDetailsList()[accountID] : undefined;
        // The written login comes from HTML, so it is decoded before it is compared or formatted,
        // and the name is escaped on its way back in. For a mention by account the written text is
        // ignored, and the mention stays untouched if no name is found.
        const name = getMentionedName(details, accountID ? '' : htmlDecode(written ?? ''));
        return name ? `@${escapeText(name)}` : mention;
    });

interface ExcludeOptions {
    shouldExcludeHidden?: boolean;
    shouldExcludeDeleted?: boolean;
    shouldExcludeCurrentUser?: boolean;
}

function excludeParticipantsForDisplay(
    accountIDs: number[],
    participants: Participants | undefined,
    reportMetadata: ReportMetadata | undefined,
    {shouldExcludeHidden = false, shouldExcludeDeleted = false, shouldExcludeCurrentUser = false}: ExcludeOptions = {},
): number[] {
    // The last pending change counts: somebody removed and then added again is not being removed.
    // The IDs are converted to numbers to compare with those of the participants.
    const isBeingRemoved = (accountID: number) =>
        reportMetadata?.pendingChatMembers?.findLast((member) => Number(member.accountID) === accountID)?.pendingAction === 'delete';
    // Each rule applies only if asked for. A participant without a notification preference is
    // treated as 'always'.
    return accountIDs.filter(
        (accountID) =>
            !(shouldExcludeCurrentUser && accountID === getCurrentUserAccountID()) &&
            !(shouldExcludeHidden && isHiddenForCurrentUser(participants?.[accountID]?.notificationPreference ?? 'always')) &&
            !(shouldExcludeDeleted && isBeingRemoved(accountID)),
    );
}

/** Somebody who was added offline exists twice until the record that was made up for them goes. */
function isOptimisticDuplicate(accountID: number): boolean {
    // Only the made-up record is reported as the duplicate, and only once a real one with the same
    // login is in the store, so one of the two remains.
    const list = getPersonalDetailsList();
    const details = list[accountID];
    if (!details?.isOptimisticPersonalDetail || !details.login) {
        return false;
    }
    return Object.values(list).some((other) => !!other && other.login === details.login && !other.isOptimisticPersonalDetail);
}

export function getParticipantsAccountIDsForDisplay(
    report: Report | null | undefined,
    shouldExcludeHidden = false,
    shouldExcludeDeleted = false,
    shouldForceExcludeCurrentUser = false,
    reportMetadata: ReportMetadata | undefined = getReportMetadata(report?.reportID),
): number[] {
    // Ascending IDs give the same order on each call, whatever order the participants are stored
    // in. The filter makes a new array, so the sort does not reorder the source.
    const accountIDs = getParticipantAccountIDs(report ?? undefined)
        .filter((accountID) => Number.isSafeInteger(accountID) && accountID > 0 && !isOptimisticDuplicate(accountID))
        .sort((a, b) => a - b);
    // In one-on-one and system chats the current user is left out even if the caller did not ask
    // for it.
    return excludeParticipantsForDisplay(accountIDs, report?.participants, reportMetadata, {
        shouldExcludeHidden,
        shouldExcludeDeleted,
        shouldExcludeCurrentUser: shouldForceExcludeCurrentUser || isOneOnOneChat(report) || isSystemChat(report),
    });
}

/** The members that a list of them shows. */
export function getParticipantsList(
    report: Report,
    personalDetails: PersonalDetailsList | undefined,
    isRoomMembersList = false,
    reportMetadata?: ReportMetadata,
): number[] {
    // In these kinds hidden participants are still listed, unless the list is that of a room's
    // members; elsewhere they are left out.
    const isChatOfItsMembers =
        isGroupChat(report) || isInvoiceReport(report) || isInvoiceRoom(report) || isMoneyRequestReport(report) || isMoneyRequest(report);
    const accountIDs = getParticipantsAccountIDsForDisplay(report, isRoomMembersList || !isChatOfItsMembers, false, false, reportMetadata);
    return accountIDs.filter((accountID) => {
        const details = personalDetails?.[accountID];
        // Looks for twins in the details passed in, whereas the earlier check for duplicates uses
        // the store, and the two may differ.
        const hasTwin =
            isRoomMembersList &&
            !!details?.isOptimisticPersonalDetail &&
            accountIDs.some((other) => other !== accountID && personalDetails?.[other]?.login === details.login);
        if (details && !hasTwin) {
            return true;
        }
        const list = isRoomMembersList
            ? '[RoomMembersPage] no personal details found for room member'
            : '[ReportParticipantsPage] no personal details found for Group chat member';
        Log.hmmm(`${list} with accountID: ${accountID}`);
        return false;
    });
}

export interface DisplayNameWithTooltip {
    displayName: string;
    avatar?: string;
    login: string;
    accountID: number;
    pronouns?: string;
}

function getPronouns(pronouns: string | undefined): string | undefined {
    const {PREFIX} = CONST.PRONOUNS;
    // What follows the prefix becomes the last part of a translation key; text without the prefix
    // is shown as it was typed.
    return pronouns?.startsWith(PREFIX) ? translateLocal(`pronouns.${pronouns.slice(PREFIX.length)}` as TranslationPath) : pronouns;
}

export function getDisplayNamesWithTooltips(
    personalDetails: PersonalDetailsList | ReadonlyArray<PersonalDetails | null>,
    shouldUseShortForm: boolean,
    localeCompare: (a: string, b: string) => number,
    shouldFallbackToHidden = true,
    shouldAddCurrentUserPostfix = false,
): DisplayNameWithTooltip[] {
    // Works for a list by ID as well as for an array. The names come from the store and not from
    // the records passed in, whose login steps in when the store gives an empty name. Equal names
    // are ordered by account ID to keep the result stable.
    return Object.values(personalDetails)
        .filter((details) => details !== null)
        .map(({accountID, avatar, login = '', pronouns}) => ({
            displayName:
                getDisplayNameForParticipant({accountID, shouldUseShortForm, shouldFallbackToHidden, shouldAddCurrentUserPostfix}) || login,
            avatar,
            login,
            accountID,
            pronouns: getPronouns(pronouns),
        }))
        .sort((a, b) => localeCompare(a.displayName, b.displayName) || a.accountID - b.accountID);
}

/** Who gets what is written in a report. */
export function getReportRecipientAccountIDs(report: Report | null | undefined, currentLoginAccountID: number): number[] {
    // A thread in a one-on-one chat reaches the people of that chat; under other parents the
    // thread's own participants count. Tasks and money reports do not look at their parent.
    const parentReport = isThread(report) && !isTaskReport(report) && !isMoneyRequestReport(report) ? getParentReport(report) : undefined;
    const source = isOneOnOneChat(parentReport) ? parentReport : report;
    // A task goes to its manager alone. Without one the list is [0], which the filter below
    // empties, so nobody is notified.
    const accountIDs = isTaskReport(report) ? [report?.managerID ?? 0] : getParticipantAccountIDs(source ?? undefined);
    const leftOut = new Set([0, currentLoginAccountID, ...CONST.TALLIVO_ACCOUNT_IDS]);
    return accountIDs.filter((accountID) => !leftOut.has(accountID));
}
