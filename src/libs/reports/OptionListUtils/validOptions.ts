/*
 * Builds the rows for all reports and people, then picks those that one particular list offers.
 * createOptionList makes the full OptionList, and getValidOptions narrows it down: reports are
 * filtered, limited and ordered by optionsOrderBy and then copied with their display texts, while
 * people are filtered in the order they come in. The result is split into recent chats, workspace
 * chats, the self chat and people, with a login to invite if asked for. getSearchOptions takes the
 * same path with a mostly fixed, wide configuration.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {isMoneyRequestAction, isReportPreviewAction} from '@src/libs/reports/ReportActionsUtils';
import {
    canUserPerformWriteAction,
    getParticipantAccountIDs,
    getParticipantsAccountIDsForDisplay,
    getPolicyName,
    getReport,
    isArchivedReport,
    isHiddenForCurrentUser,
    isOneOnOneChat,
    isOneTransactionThread,
    isUsableReportRecord,
    isUnread,
    reasonForReportToBeInOptionList,
} from '@src/libs/reports/ReportUtils';
import type {Reports} from '@src/libs/reports/ReportUtils';
import {getCurrentUserAccountID} from '@src/libs/reports/ReportUtils/store';
import {endSpan, startSpan} from '@src/libs/diagnostics/spans';
import {Performance} from '@src/libs/diagnostics/Telemetry/Performance';
import {Timing} from '@src/libs/diagnostics/Telemetry/Timing';
import type {AttributesByID} from '@src/types/lodex/Derived';
import type {PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {Report} from '@src/types/lodex/reports/Report';
import {getAlternateText, getWorkspaceChatText} from './alternateText';
import type {PreviewConfig} from './alternateText';
import {createOption} from './createOption';
import {filterReports, filterUserToInvite} from './filtering';
import {isCurrentUser} from './inviteOptions';
import {getLatestActions} from './latestActions';
import {optionsOrderBy} from './ordering';
import {getApproverOfReport} from './participantOptions';
import type {OptionData, OptionList, OptionSet} from './types';

const CREATE_OPTION_LIST = 'createOptionList';

interface ProcessedReport {
    reportOption?: OptionData;
    /** The other person of a chat between two, and the chat. */
    reportMapEntry?: [number, Report];
}

/** The row of a report, and whose chat it is. */
function processReport(
    report: Report | null | undefined,
    personalDetails: PersonalDetailsList | undefined,
    reportAttributes?: AttributesByID,
): ProcessedReport {
    if (!isUsableReportRecord(report) || isOneTransactionThread(report)) {
        return {};
    }
    const accountIDs = getParticipantsAccountIDsForDisplay(report, false, false, isOneOnOneChat(report));
    // Skipped only when the report has no participants at all; if just the list for display is
    // empty, the row is still made.
    if (accountIDs.length === 0 && getParticipantAccountIDs(report).length === 0) {
        return {};
    }
    const [otherAccountID] = accountIDs;
    // For a one-on-one chat with account 7 the entry is [7, report], from which createOptionList
    // gives that person their chat. Other reports have no entry.
    return {
        reportOption: {...createOption(accountIDs, personalDetails, report, {}, reportAttributes), item: report},
        reportMapEntry: isOneOnOneChat(report) && otherAccountID !== undefined ? [otherAccountID, report] : undefined,
    };
}

/** The rows of all chats and all people. */
export function createOptionList(
    personalDetails: PersonalDetailsList | undefined,
    reports: Reports | undefined,
    reportAttributes?: AttributesByID,
): OptionList {
    startSpan(CREATE_OPTION_LIST, {
        name: CREATE_OPTION_LIST,
        attributes: {personalDetails: Object.keys(personalDetails ?? {}).length, reports: Object.keys(reports ?? {}).length},
    });
    // The loop over reports has to finish before people are handled, since a person's row takes
    // its chat from here.
    const chatByAccountID = new Map<number, Report>();
    const reportOptions: OptionData[] = [];
    for (const report of Object.values(reports ?? {})) {
        const {reportOption, reportMapEntry} = processReport(report, personalDetails, reportAttributes);
        if (reportMapEntry) {
            // If two chats belong to one account, the later one in the loop replaces the earlier.
            chatByAccountID.set(...reportMapEntry);
        }
        if (reportOption) {
            reportOptions.push(reportOption);
        }
    }
    const people = Object.values(personalDetails ?? {}).flatMap((details) => {
        if (!details) {
            return [];
        }
        // Undefined for a person without a chat, who still gets a row.
        const report = chatByAccountID.get(details.accountID);
        const option = createOption([details.accountID], personalDetails, report, {showPersonalDetails: true}, reportAttributes);
        return {...option, item: details};
    });
    endSpan(CREATE_OPTION_LIST);
    return {reports: reportOptions, personalDetails: people};
}

/** Whether a row is among the chosen ones. */
function isReportSelected(option: OptionData, selectedOptions: readonly OptionData[]): boolean {
    // Either match is enough. Empty values are ruled out first, otherwise two people without a
    // reportID would count as the same row.
    return selectedOptions.some(({reportID, login}) => (!!reportID && reportID === option.reportID) || (!!login && login === option.login));
}

/** Whether the title says that there is something new. */
function shouldUseBoldText(option: OptionData): boolean {
    const {notificationPreference} = option;
    // An unread chat that is muted or hidden doesn't count as new.
    return isUnread(getReport(option.reportID)) && notificationPreference !== 'mute' && !isHiddenForCurrentUser(notificationPreference);
}

/** When the newest expense of a chat was touched. */
function getLastExpenseDate(reportID: string | undefined): string | undefined {
    // Goes down two levels: the first report preview in the chat leads to its child report, whose
    // first money request action gives the date. Both searches take the first hit, so they depend
    // on sorted running newest first. Without a preview the result is undefined.
    const preview = getLatestActions(reportID).sorted.find(isReportPreviewAction);
    return preview && getLatestActions(preview.childReportID).sorted.find(isMoneyRequestAction)?.lastModified;
}

export interface DisplayConfig extends PreviewConfig {
    action?: string;
    selectedOptions?: readonly OptionData[];
    shouldBoldTitleByDefault?: boolean;
    shouldSeparateWorkspaceChat?: boolean;
    /**
     * Takes effect only together with shouldSeparateWorkspaceChat.
     */
    isPerDiemRequest?: boolean;
    /** Red dots. */
    showRBR?: boolean;
    /** Green dots. */
    shouldShowGBR?: boolean;
}

/** The rows of reports as a list shows them. */
function prepareReportOptionsForDisplay(options: ReadonlyArray<OptionData | undefined>, config: DisplayConfig = {}): OptionData[] {
    const {selectedOptions = [], shouldBoldTitleByDefault = true, showRBR = true, shouldShowGBR = false} = config;
    // With flatMap a row can be dropped by returning an empty list, as for per diem below.
    return options.flatMap((option) => {
        if (!option) {
            return [];
        }
        const isArchived = !!option.private_isArchived;
        const isSelected = isReportSelected(option, selectedOptions);
        // Changes go to a copy, because the option belongs to the caller's OptionList, which must
        // not take on the selection or texts of one list.
        const shown: OptionData = {
            ...option,
            alternateText: getAlternateText(option, config, isArchived),
            isSelected,
            selected: isSelected,
            isBold: shouldBoldTitleByDefault || shouldUseBoldText(option),
        };
        // orderReportOptionsWithSearch uses this date to rank and sort chats by recent expenses.
        if (config.action === CONST.IOU.ACTION.CREATE) {
            shown.lastIOUCreationDate = getLastExpenseDate(option.reportID);
        }
        // With showRBR off every dot goes, green ones too. With showRBR on and shouldShowGBR off,
        // 'info' is cleared and 'error' stays.
        if (!showRBR || (option.brickRoadIndicator === 'info' && !shouldShowGBR)) {
            shown.brickRoadIndicator = null;
        }
        if (config.shouldSeparateWorkspaceChat && option.isPolicyExpenseChat && !isArchived) {
            const report = getReport(option.reportID);
            // A policy that isn't found counts as one without per diem rates.
            if (config.isPerDiemRequest && !getPolicy(report?.policyID)?.arePerDiemRatesEnabled) {
                return [];
            }
            // Both lines replace what was set above, so getAlternateText has no say in the rows of
            // separated workspace chats.
            shown.text = getPolicyName({report});
            shown.alternateText = getWorkspaceChatText(getApproverOfReport(report));
        }
        return [shown];
    });
}

export interface ValidOptionsConfig extends DisplayConfig {
    betas?: readonly string[];
    draftComments?: Record<string, string | undefined>;
    includeRecentReports?: boolean;
    /** Groups, rooms and workspace chats, beside chats between two. */
    includeMultipleParticipantReports?: boolean;
    /** People and chats with one person. */
    includeP2P?: boolean;
    includeOwnedWorkspaceChats?: boolean;
    includeThreads?: boolean;
    includeMoneyRequests?: boolean;
    includeTasks?: boolean;
    /** Chats in which the user can't write. */
    includeReadOnly?: boolean;
    includeSelfDM?: boolean;
    /** The self chat stands by itself. */
    shouldSeparateSelfDMChat?: boolean;
    /**
     * Concerns only the list of people; currentUserOption is looked up either way.
     */
    includeCurrentUser?: boolean;
    includeUserToInvite?: boolean;
    excludeHiddenThreads?: boolean;
    /**
     * Must hold lower-case logins, because a row's login is lower-cased before the lookup.
     */
    excludeLogins?: ReadonlySet<string>;
    /**
     * Limits reports and people separately: with 20, up to 20 of each can come back.
     */
    maxElements?: number;
    searchString?: string;
    countryCode?: number;
}

function isReportWanted(option: OptionData, config: ValidOptionsConfig): boolean {
    // Read from the store by ID, so a row whose report is gone is refused even if the OptionList
    // still has it.
    const report = getReport(option.reportID);
    if (!report || (option.login && config.excludeLogins?.has(option.login.toLowerCase()))) {
        return false;
    }
    const isArchived = isArchivedReport({private_isArchived: option.private_isArchived});
    // Threads and the self chat follow their own switches, even if they carry a login.
    const isAboutOne = !!option.login && !option.isThread && !option.isSelfDM;
    // By default a list offers chats with one person, read-only ones included, but no rooms,
    // workspace chats or self chat.
    const {
        includeMultipleParticipantReports = false,
        includeOwnedWorkspaceChats = false,
        includeP2P = true,
        includeReadOnly = true,
        includeSelfDM = false,
    } = config;
    // One true line is enough to reject. The user's own workspace chat depends on
    // includeOwnedWorkspaceChats, somebody else's on includeMultipleParticipantReports. A room
    // without a login isn't about one person, so it needs includeMultipleParticipantReports too;
    // the self chat is exempt from that and hinges on includeSelfDM.
    if (
        (option.isSelfDM && !includeSelfDM) ||
        (option.isThread && !config.includeThreads) ||
        (option.isTaskReport && !config.includeTasks) ||
        (option.isMoneyRequestReport && !config.includeMoneyRequests) ||
        (option.isInvoiceRoom && !includeMultipleParticipantReports) ||
        (option.isPolicyExpenseChat && !!report.isOwnPolicyExpenseChat && !includeOwnedWorkspaceChats) ||
        (isAboutOne && !includeP2P) ||
        (!isAboutOne && !option.isSelfDM && !option.isPolicyExpenseChat && !includeMultipleParticipantReports) ||
        (option.isPolicyExpenseChat && !report.isOwnPolicyExpenseChat && !includeMultipleParticipantReports) ||
        (config.excludeHiddenThreads && option.isThread && isHiddenForCurrentUser(report)) ||
        (!includeReadOnly && !canUserPerformWriteAction(report, isArchived))
    ) {
        return false;
    }
    // Asked last, after the list's own switches. Any reason but null lets the report in; which one
    // it is makes no difference here.
    const reason = reasonForReportToBeInOptionList({
        report,
        chatReport: getReport(report.chatReportID),
        currentReportId: undefined,
        isInFocusMode: false,
        betas: config.betas,
        excludeEmptyChats: false,
        doesReportHaveViolations: false,
        draftComment: config.draftComments?.[`${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}${report.reportID}`],
        includeSelfDM,
        login: option.login,
        includeDomainEmail: false,
        isReportArchived: isArchived,
    });
    return reason !== null;
}

/** What a list offers before anybody searches in it. */
export function getValidOptions(options: OptionList, config: ValidOptionsConfig = {}): OptionSet {
    const {
        includeRecentReports = true,
        includeP2P = true,
        includeCurrentUser = false,
        excludeLogins,
        maxElements,
        searchString = '',
    } = config;
    // ' Ann  Lee ' becomes 'ann' and 'lee'. Splitting an empty string gives one empty word, which
    // filter(Boolean) removes, so no search means no words.
    const words = searchString.trim().toLowerCase().split(/\s+/).filter(Boolean);
    const matches = (option: OptionData) => words.length === 0 || filterReports([option], words).length > 0;

    // The filter runs before the limit counts, so maxElements is filled with rows that pass, the
    // newest of them. Only rows that match the words reach isReportWanted. A row without a date
    // gets an empty key and ranks behind dated ones.
    const reports = includeRecentReports
        ? optionsOrderBy(
              options.reports,
              ({lastVisibleActionCreated = ''}) => lastVisibleActionCreated,
              maxElements,
              (option) => matches(option) && isReportWanted(option, config),
          )
        : [];
    // The workspace part has to agree with the condition in prepareReportOptionsForDisplay, which
    // gives just these chats the workspace's name; otherwise a retitled chat could land among the
    // recent ones.
    const isSeparate = (option: OptionData) =>
        (!!config.shouldSeparateSelfDMChat && !!option.isSelfDM) ||
        (!!config.shouldSeparateWorkspaceChat && !!option.isPolicyExpenseChat && !option.private_isArchived);
    // Comes after the limit, so texts and expense dates are worked out only for rows that were
    // picked.
    const shown = prepareReportOptionsForDisplay(reports, config);

    const ownAccountID = getCurrentUserAccountID();
    const currentUserOption = options.personalDetails.find(({accountID}) => accountID === ownAccountID) ?? null;
    // Nothing is sorted here: slice keeps the first matches in incoming order, and all of them if
    // maxElements is undefined.
    const people = includeP2P
        ? options.personalDetails
              .filter(
                  (option) =>
                      !!option.login &&
                      !option.isOptimisticAccount &&
                      (includeCurrentUser || !isCurrentUser(option.login)) &&
                      !excludeLogins?.has(option.login.toLowerCase()) &&
                      matches(option),
              )
              .slice(0, maxElements)
              .map((option) => {
                  // People don't pass through prepareReportOptionsForDisplay, so their selection,
                  // boldness and missing dots are set here.
                  const isSelected = isReportSelected(option, config.selectedOptions ?? []);
                  return {
                      ...option,
                      isSelected,
                      selected: isSelected,
                      isBold: config.shouldBoldTitleByDefault ?? true,
                      brickRoadIndicator: null,
                  };
              })
        : [];

    // With neither separating switch on, all shown rows stay in recentReports, workspaceChats is
    // empty and selfDMChat is undefined.
    const found = {
        recentReports: shown.filter((option) => !isSeparate(option)),
        personalDetails: people,
        currentUserOption,
        workspaceChats: shown.filter((option) => isSeparate(option) && !option.isSelfDM),
        selfDMChat: shown.find((option) => isSeparate(option) && option.isSelfDM),
    };
    // Comes last because it is handed the finished set. It gets the trimmed search string with its
    // case kept, not the split words.
    const userToInvite = config.includeUserToInvite
        ? filterUserToInvite(found, searchString.trim(), config.countryCode, {excludeLogins, selectedOptions: config.selectedOptions})
        : null;
    return {...found, userToInvite};
}

/**
 * Callers may set only these; getSearchOptions fixes the other switches itself.
 */
interface SearchOptionsParams extends Pick<
    ValidOptionsConfig,
    | 'draftComments'
    | 'betas'
    | 'includeReadOnly'
    | 'includeUserToInvite'
    | 'includeRecentReports'
    | 'includeCurrentUser'
    | 'countryCode'
    | 'shouldShowGBR'
> {
    options: OptionList;
    /** Rows show the newest message. */
    isUsedInChatFinder?: boolean;
    searchQuery?: string;
    maxResults?: number;
}

/** What the search over the screens finds. */
export function getSearchOptions({
    options,
    isUsedInChatFinder = true,
    searchQuery = '',
    maxResults,
    ...config
}: SearchOptionsParams): OptionSet {
    Timing.start(CONST.TIMING.LOAD_SEARCH_OPTIONS);
    Performance.markStart(CONST.TIMING.LOAD_SEARCH_OPTIONS);
    // The fixed settings stand after the spread, so they win over config. Neither separating
    // switch is set, so workspace chats and the self chat stay in recentReports. In the chat
    // finder shouldBoldTitleByDefault is false, which leaves people unbolded and chats to
    // shouldUseBoldText.
    const found = getValidOptions(options, {
        ...config,
        includeMultipleParticipantReports: true,
        showChatPreviewLine: isUsedInChatFinder,
        includeP2P: true,
        includeOwnedWorkspaceChats: true,
        includeThreads: true,
        includeMoneyRequests: true,
        includeTasks: true,
        includeSelfDM: true,
        shouldBoldTitleByDefault: !isUsedInChatFinder,
        excludeHiddenThreads: true,
        maxElements: maxResults,
        searchString: searchQuery,
    });
    Timing.end(CONST.TIMING.LOAD_SEARCH_OPTIONS);
    Performance.markEnd(CONST.TIMING.LOAD_SEARCH_OPTIONS);
    return found;
}
