/*
 * Builds the row that lists show for a report, or for a person when no report is given.
 * `createOption` first collects what both kinds share, returns early for a person, and otherwise
 * goes on filling the same object from the report, its name-value pairs and its derived
 * attributes. That part has a fixed order, since `getAlternateText` reads fields of the half-built
 * option. The names and pictures of people come from the same helpers on both ways.
 */
import CONST from '@src/constants/CONST';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {defaultDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import {
    getChatRoomSubtitle,
    getDisplayNameForParticipant,
    getIcons,
    getReportName,
    getReportNameValuePairs,
    getReportNotificationPreference,
    isArchivedReport,
    isChatRoom,
    isGroupChat,
    isInvoiceRoom,
    isMoneyRequestReport,
    isPolicyExpenseChat,
    isSelfDM,
    isTaskReport,
    isThread,
    shouldReportShowSubscript,
} from '@src/libs/reports/ReportUtils';
import type {Icon} from '@src/libs/reports/ReportUtils';
import type {AttributesByID} from '@src/types/lodex/Derived';
import type {PersonalDetails, PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {Report} from '@src/types/lodex/reports/Report';
import {getAlternateText} from './alternateText';
import type {PreviewConfig} from './alternateText';
import {getLastMessageTextForReport} from './lastMessage';
import type {OptionData} from './types';

export interface OptionConfig extends PreviewConfig {
    /** The row is about the person, not about the chat with that person. */
    showPersonalDetails?: boolean;
    /**
     * Either name marks the row as selected. If both are given, `isSelected` wins, and the
     * finished row carries the result under both names.
     */
    selected?: boolean;
    isSelected?: boolean;
    isDisabled?: boolean;
}

/** Those of the accounts that are known, by account ID. @public */
export function getPersonalDetailsForAccountIDs(
    accountIDs: readonly number[] | undefined,
    personalDetails: PersonalDetailsList | undefined,
): Record<number, PersonalDetails> {
    return Object.fromEntries(
        (accountIDs ?? []).flatMap((accountID) => {
            // An account without details is left out instead of getting an empty entry, so the
            // result can hold fewer people than were asked for.
            const details = personalDetails?.[accountID];
            return details ? [[accountID, details]] : [];
        }),
    );
}

/** The picture of a person. Without one it shows the first letter of the name. */
export function getPersonIcon(person: Partial<PersonalDetails> | undefined, fallbackName = ''): Icon {
    // `||` also passes over an empty thumbnail or avatar. The name is always filled in, since the
    // letter is taken from it when `source` stays empty.
    return {
        source: person?.avatarThumbnail || person?.avatar || '',
        type: CONST.ICON_TYPE_AVATAR,
        name: defaultDisplayName(
            person?.accountID ? {...person, accountID: person.accountID} : undefined,
            person?.login ?? fallbackName,
            false,
        ),
        id: person?.accountID ?? CONST.DEFAULT_NUMBER_ID,
    };
}

/**
 * The placeholder for hidden people is allowed only when there is no login. With one, a missing
 * name comes back empty and the formatted login takes its place.
 */
function getPersonName(accountID: number | undefined, personalDetails: PersonalDetailsList, login: string | undefined): string {
    return (
        getDisplayNameForParticipant({accountID, personalDetailsData: personalDetails, shouldFallbackToHidden: !login}) ||
        formatPhoneNumber(login)
    );
}

/** The row of a report, or of a person when there is none. */
export function createOption(
    accountIDs: readonly number[],
    personalDetails: PersonalDetailsList | undefined,
    report: Report | null | undefined,
    config: OptionConfig = {},
    reportAttributes?: AttributesByID,
): OptionData {
    const {showPersonalDetails = false, selected, isSelected = selected ?? false, isDisabled = false} = config;
    const people = personalDetails ?? {};
    // Unknown accounts drop out here, so `participantsList` can be shorter than `accountIDs`, and
    // `first` is undefined when nobody is known.
    const participantsList = accountIDs.flatMap((accountID) => people[accountID] ?? []);
    const [first] = participantsList;
    const login = first?.login;
    const option: OptionData = {
        reportID: report?.reportID ?? '',
        accountID: CONST.DEFAULT_NUMBER_ID,
        policyID: report?.policyID,
        ownerAccountID: report?.ownerAccountID,
        isSelected,
        selected: isSelected,
        isDisabled,
        brickRoadIndicator: null,
        participantsList,
        isPolicyExpenseChat: isPolicyExpenseChat(report),
        isMoneyRequestReport: isMoneyRequestReport(report),
        isThread: isThread(report),
        isTaskReport: isTaskReport(report),
        isSelfDM: isSelfDM(report),
        isChatRoom: isChatRoom(report),
        isInvoiceRoom: isInvoiceRoom(report),
        lastVisibleActionCreated: report?.lastVisibleActionCreated,
        notificationPreference: report ? getReportNotificationPreference(report) : undefined,
        lastMessageText: report?.lastMessageText ?? '',
    };

    // Only a row about a single person gets a login and an account ID. A room, a workspace chat or
    // a group doesn't, even if just one of its members is known. With no known person the login
    // stays undefined and the account ID keeps its default.
    const isAboutOne = participantsList.length <= 1 && !option.isChatRoom && !option.isPolicyExpenseChat && !isGroupChat(report);
    if (isAboutOne) {
        option.login = login;
        option.accountID = first?.accountID ?? CONST.DEFAULT_NUMBER_ID;
    }
    // Everything below needs a report. A person's row ends here, with the account ID as its key.
    if (!report) {
        return {
            ...option,
            text: getPersonName(accountIDs[0], people, login),
            alternateText: formatPhoneNumber(people[accountIDs[0] ?? CONST.DEFAULT_NUMBER_ID]?.login),
            keyForList: String(accountIDs[0] ?? ''),
            icons: [getPersonIcon(first)],
        };
    }

    const nameValuePairs = getReportNameValuePairs(report.reportID);
    const isArchived = isArchivedReport(nameValuePairs);
    const attributes = reportAttributes?.[report.reportID];
    const lastActorDetails = people[report.lastActorAccountID ?? CONST.DEFAULT_NUMBER_ID] ?? {};
    option.private_isArchived = nameValuePairs?.private_isArchived;
    option.keyForList = report.reportID;
    option.allReportErrors = attributes?.reportErrors ?? {};
    // An error outranks the status from the attributes: one entry in `allReportErrors` is enough
    // for "error". A report without either gets an empty string, while a person's row keeps
    // `null`.
    option.brickRoadIndicator = Object.keys(option.allReportErrors).length > 0 ? 'error' : (attributes?.brickRoadStatus ?? '');
    option.subtitle = getChatRoomSubtitle(report, true, isArchived);
    option.shouldShowSubscript = shouldReportShowSubscript(report, isArchived);
    // This replaces the raw text from above by the one worked out for display. It has to come
    // before `alternateText`, which uses it for the preview, as it does with the subtitle.
    option.lastMessageText = getLastMessageTextForReport({report, lastActorDetails, isReportArchived: isArchived});
    // A row about a person shows the login. Without a login it falls back to the line of the chat.
    option.alternateText =
        showPersonalDetails && login ? formatPhoneNumber(login) : getAlternateText(option, config, isArchived, lastActorDetails);
    // The name in the derived attributes spares working it out again; `getReportName` serves
    // reports that have none there.
    option.text = showPersonalDetails ? getPersonName(accountIDs[0], people, login) : (attributes?.reportName ?? getReportName(report));
    // If the person is unknown, the pictures come from the report even when the row is about the
    // person.
    option.icons = showPersonalDetails && first ? [getPersonIcon(first)] : getIcons(report, people);
    return option;
}
