/*
 * Turns people and chats that were chosen earlier, or that are only displayed, into rows for
 * lists. Rows of chats start from createOption and spread their own texts and flags over it, so
 * later properties win. Rows of people are put together from stored details and the participant's
 * own values. Attendees go through getParticipantsOption as well, but are told apart by
 * getAttendeeKey, since a guest may have no login.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {translateLocal} from '@src/libs/formats/Localize';
import {personToAttendee} from '@src/libs/expenses/TransactionUtils';
import {defaultDisplayName, personalDetailsForLogin, readDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import {getPolicy, getSubmitToAccountID} from '@src/libs/workspaces/PolicyUtils';
import {
    getCurrentUserAccountID,
    getCurrentUserEmail,
    getDetailsOfAccount,
    getParticipantsAccountIDsForDisplay,
    getPersonalDetailsList,
    getPolicyName,
    getReport,
    getReportName,
    isHiddenForCurrentUser,
    isInvoiceRoom,
    isSelfDM,
} from '@src/libs/reports/ReportUtils';
import type {AttributesByID} from '@src/types/lodex/Derived';
import type {PersonalDetails, PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Attendee} from '@src/types/lodex/expenses/Transaction';
import {getWorkspaceChatText} from './alternateText';
import {createOption, getPersonIcon} from './createOption';
import type {OptionData} from './types';

/** Somebody, or a chat, that was chosen earlier. */
export interface OptionParticipant {
    accountID?: number;
    login?: string;
    displayName?: string;
    text?: string;
    firstName?: string;
    lastName?: string;
    avatar?: string;
    phoneNumber?: string;
    searchText?: string;
    reportID?: string;
    policyID?: string;
    isPolicyExpenseChat?: boolean;
    selected?: boolean;
}

/**
 * Keyed by the draft prefix followed by the report ID, not by the bare ID.
 */
type DraftReports = Record<string, Report | undefined>;

/** The person who gets the expenses of a workspace chat. */
export function getApproverOfReport(report: Report | undefined): PersonalDetails | undefined {
    const policy = getPolicy(report?.policyID);
    // Without a policy the lookup is skipped and there is no approver.
    return policy && getDetailsOfAccount(getSubmitToAccountID(policy, report));
}

const getWorkspaceName = (report: Report | undefined) => getPolicyName({report});

/** What a chat with the user, or with an invoice's receiver, is called; nothing for other chats. */
function getSpecialTexts(report: Report | undefined): Partial<OptionData> | undefined {
    // A self chat gets only a second line here and keeps the title from createOption; an invoice
    // room gets both lines.
    if (isSelfDM(report)) {
        return {alternateText: translateLocal('reportActionsView.yourSpace')};
    }
    if (isInvoiceRoom(report)) {
        return {text: getReportName(report), alternateText: translateLocal('workspace.common.invoices')};
    }
    return undefined;
}

/** The row of a chosen workspace chat, self chat or invoice room. */
export function getReportOption(
    participant: OptionParticipant,
    reportAttributes?: AttributesByID,
    draftReports?: DraftReports,
): OptionData {
    const stored = getReport(participant.reportID);
    // A draft is consulted only when no stored report has this ID, so a stored one wins as soon as
    // it exists.
    const report = stored ?? draftReports?.[`${LODEXKEYS.DARUZUZION.REPORT_DRAFT}${participant.reportID}`];
    const accountIDs = getParticipantsAccountIDsForDisplay(report, true);
    // The order of the spreads matters: the texts replace those of createOption, and the flags
    // come last.
    return {
        ...createOption(accountIDs, getPersonalDetailsList(), report, {}, reportAttributes),
        ...(getSpecialTexts(report) ?? {text: getWorkspaceName(report), alternateText: getWorkspaceChatText(getApproverOfReport(report))}),
        // A chat that is only drafted has nowhere to lead.
        isDisabled: !stored && !!report,
        isSelected: participant.selected,
        selected: participant.selected,
        brickRoadIndicator: null,
    };
}

/** A row that only shows a report. @public */
export function getReportDisplayOption(
    report: Report | undefined,
    unknownUserDetails: OptionParticipant | undefined,
    reportAttributes?: AttributesByID,
): OptionData {
    const accountIDs = getParticipantsAccountIDsForDisplay(report, true);
    const option = createOption(accountIDs, getPersonalDetailsList(), report, {}, reportAttributes);
    let texts = getSpecialTexts(report);
    if (!texts && unknownUserDetails) {
        // An empty text falls back on the login too, hence || further down. With an empty text and
        // the login 'ann', both lines read 'ann'.
        const {login = '', text, accountID = CONST.DEFAULT_NUMBER_ID} = unknownUserDetails;
        texts = {text: text || login, alternateText: login, participantsList: [{...unknownUserDetails, displayName: login, accountID}]};
    } else if (!texts && !(report?.ownerAccountID === CONST.REPORT.OWNER_ACCOUNT_ID_FAKE && option.text)) {
        // Reached by reports with neither special texts nor an unknown user. A report of the fake
        // owner that already got a text from createOption skips this and keeps that text.
        texts = {text: getWorkspaceName(report), alternateText: translateLocal('workspace.common.workspace')};
    }
    // The row is disabled and unselected whatever createOption returned.
    return {...option, ...texts, isDisabled: true, isSelected: false, selected: false};
}

/** The row of a workspace chat. */
export function getPolicyExpenseReportOption(participant: OptionParticipant, reportAttributes?: AttributesByID): OptionData {
    // Only a participant flagged as a workspace chat is looked up; for others the report stays
    // undefined and the list of accounts is empty.
    const report = participant.isPolicyExpenseChat ? getReport(participant.reportID) : undefined;
    // Object keys are strings, so the IDs are turned back into numbers. Members whose preference
    // counts as hidden are left out.
    const accountIDs = Object.entries(report?.participants ?? {}).flatMap(([accountID, {notificationPreference}]) =>
        isHiddenForCurrentUser(notificationPreference) ? [] : [Number(accountID)],
    );
    return {
        ...createOption(accountIDs, getPersonalDetailsList(), report, {}, reportAttributes),
        text: getWorkspaceName(report),
        alternateText: translateLocal('workspace.common.workspace'),
        isSelected: participant.selected,
        selected: participant.selected,
    };
}

/** The row of one person. */
export function getParticipantsOption(participant: OptionParticipant, personalDetails: PersonalDetailsList | undefined): OptionData {
    // An accountID of 0 counts as no account, and a null entry becomes undefined.
    const details = participant.accountID ? (personalDetails?.[participant.accountID] ?? undefined) : undefined;
    const login = details?.login || participant.login || '';
    // The participant's own name goes before the stored one here, the reverse of the login above.
    const text = participant.displayName || formatPhoneNumber(defaultDisplayName(details, login || participant.text));
    // With details the key is the account ID, such as '12'; without them it is the login, which
    // may be empty. Names use ??, so an empty stored first name stays empty. An avatar of the
    // participant also clears avatarThumbnail, otherwise the stored thumbnail would go along with
    // a different picture.
    return {
        keyForList: details ? String(details.accountID) : login,
        login,
        accountID: details?.accountID,
        text,
        firstName: details?.firstName ?? participant.firstName ?? '',
        lastName: details?.lastName ?? participant.lastName ?? '',
        phoneNumber: details?.phoneNumber ?? participant.phoneNumber ?? '',
        alternateText: formatPhoneNumber(login) || text,
        icons: [
            getPersonIcon({...details, ...(participant.avatar && {avatar: participant.avatar, avatarThumbnail: undefined})}, login || text),
        ],
        isSelected: participant.selected,
        selected: participant.selected,
        searchText: participant.searchText,
    };
}

/** Who is paid, on the last step of an expense. @public */
export function getIOUConfirmationOptionsFromPayeePersonalDetail(details: PersonalDetails | undefined, amountText?: string): OptionData {
    // Works without details too: accountID and keyForList then take the default ID, and the login
    // is empty.
    return {
        text: formatPhoneNumber(defaultDisplayName(details, details?.login)),
        alternateText: formatPhoneNumber(details?.login) || readDisplayName(details?.displayName),
        icons: [getPersonIcon(details)],
        descriptiveText: amountText ?? '',
        login: details?.login ?? '',
        accountID: details?.accountID ?? CONST.DEFAULT_NUMBER_ID,
        keyForList: String(details?.accountID ?? CONST.DEFAULT_NUMBER_ID),
        isInteractive: false,
    };
}

/** What a list of members needs of a row. @public */
export function formatMemberForList(member: OptionData) {
    const accountID = member.accountID;
    // Texts and the key use ||, so an empty string moves on to the next candidate as well.
    return {
        text: member.text || member.displayName || '',
        alternateText: member.alternateText || member.login || '',
        keyForList: member.keyForList || String(accountID ?? CONST.DEFAULT_NUMBER_ID),
        isSelected: member.isSelected ?? false,
        isDisabled: member.isDisabled ?? false,
        accountID,
        login: member.login ?? '',
        icons: member.icons,
        pendingAction: member.pendingAction,
        reportID: member.reportID ?? '',
    };
}

/** A guest has a name and no address. */
export const getAttendeeKey = ({email, displayName}: Attendee) => email || displayName || '';

/** The row of somebody who was present. */
export function getAttendeeOption(attendee: Attendee, personalDetails: PersonalDetailsList | undefined) {
    const {email: login = '', displayName} = attendee;
    // The person is looked up by login first, because getParticipantsOption finds details only by
    // account ID.
    const details = personalDetailsForLogin(login);
    const participant = {
        login,
        displayName: readDisplayName(details?.displayName || displayName),
        accountID: details?.accountID,
    };
    const {text, icons} = getParticipantsOption(participant, personalDetails);
    // The key comes from the attendee and not from the row, so it equals the one that
    // getFilteredRecentAttendees compares, also for a guest.
    return {attendee, text, icons, alternateText: formatPhoneNumber(login), keyForList: getAttendeeKey(attendee)};
}

/** Whom the user may want to add to an expense again, the user included. */
export function getFilteredRecentAttendees(
    personalDetails: PersonalDetailsList | undefined,
    attendees: readonly Attendee[],
    recentAttendees: readonly Attendee[],
) {
    const login = getCurrentUserEmail();
    // If no details are found by login, a minimal person with just an ID and a login takes their
    // place.
    const own = personToAttendee(
        personalDetailsForLogin(login) ?? {accountID: getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID, login},
    );
    const isMissing = own && !recentAttendees.some(({email}) => email === login);
    const chosenKeys = new Set(attendees.map(getAttendeeKey));
    // The user goes last, and those already chosen drop out by key. With a and b recent, c the
    // user and b already chosen, the rows are a and c.
    return [...recentAttendees, ...(isMissing ? [own] : [])]
        .filter((attendee) => !chosenKeys.has(getAttendeeKey(attendee)))
        .map((attendee) => getAttendeeOption(attendee, personalDetails));
}

/** The workspace that the user works in. */
export const getActivePolicyID = () => Lodex.getCached(LODEXKEYS.NVP_ACTIVE_POLICY_ID);
