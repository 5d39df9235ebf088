/*
 * Decides which reports the inbox lists and in what order. getReportsToDisplayInLHN builds the
 * list from all reports, while updateReportsToDisplayInLHN redoes only the given keys; both get
 * their entries from getListedReport, which asks shouldDisplayReportInLHN. The resulting list goes
 * to sortReportsToDisplayInLHN, which splits it into categories, sorts each and joins their IDs.
 * The error flag found during listing travels on the entry, so that sorting need not look for
 * errors again.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {
    getOneTransactionThread,
    getReportName,
    hasReportErrorsOtherThanFailedReceipt,
    isArchivedNonExpenseReport,
    isArchivedReport,
    isHiddenForCurrentUser,
    isOneTransactionThread,
    isSystemChat,
    reasonForReportToBeInOptionList,
    shouldDisplayViolationsRBRInLHN,
} from '@src/libs/reports/ReportUtils';
import type {Reports} from '@src/libs/reports/ReportUtils';
import {getReportActionByID} from '@src/libs/reports/ReportUtils/store';
import type {AllTransactionViolations} from '@src/libs/expenses/TransactionUtils';
import type {AttributesByID} from '@src/types/lodex/Derived';
import type {PriorityMode} from '@src/types/lodex/people/Profile';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportNameValuePairs} from '@src/types/lodex/reports/ReportNameValuePairs';

/** Which reports the inbox lists, and in what order. */

const {REPORT, REPORT_DRAFT_COMMENT, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;
/**
 * The element type includes undefined so that report.type can be looked up even when it is not
 * set.
 */
const UNSUPPORTED_TYPES = new Set<string | undefined>(Object.values(CONST.REPORT.UNSUPPORTED_TYPE));

/**
 * The flag is put on a copy of the report by getListedReport and read by categorizeReportsForLHN;
 * it is absent, not false, when there is nothing to flag.
 */
export type ListedReport = Report & {hasErrorsOtherThanFailedReceipt?: boolean};
/** By key. The order of the entries decides between reports that are otherwise equal. */
export type DisplayedReports = Record<string, ListedReport>;
/**
 * Keyed by the REPORT_DRAFT_COMMENT prefix followed by the report ID, not by the bare ID.
 */
export type DraftComments = Record<string, string | undefined>;
export type AllNameValuePairs = Record<string, ReportNameValuePairs | undefined>;
type Compare = (a: string, b: string) => number;

interface DisplayDecision {
    shouldDisplay: boolean;
    hasErrorsOtherThanFailedReceipt?: true;
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function shouldDisplayReportInLHN(
    report: Report | null | undefined,
    reports: Reports,
    currentReportId: string | undefined,
    isInFocusMode: boolean,
    betas: readonly string[] | undefined,
    transactionViolations: AllTransactionViolations | undefined,
    draftComment: string | undefined,
    isReportArchived: boolean,
    reportAttributes: AttributesByID | undefined,
): DisplayDecision {
    // The checks run from the strictest to the most general, and their order matters: what returns
    // early here cannot be brought back by an error, a pin or a draft further down.
    if (!report || UNSUPPORTED_TYPES.has(report.type)) {
        return {shouldDisplay: false};
    }
    const parentReportAction = getReportActionByID(report.parentReportID, report.parentReportActionID);
    const parentReport = reports[`${REPORT}${report.parentReportID}`];
    // The thread of a report's only expense gets no row of its own, not even when it is pinned or
    // open. getListedReport makes up for it by lending the thread's newer time to the report.
    if (isOneTransactionThread(report, parentReport, parentReportAction)) {
        return {shouldDisplay: false};
    }
    const chatReport = reports[`${REPORT}${report.chatReportID}`];
    const doesReportHaveViolations = shouldDisplayViolationsRBRInLHN(report, transactionViolations);
    const hasErrors = hasReportErrorsOtherThanFailedReceipt(
        report,
        chatReport,
        doesReportHaveViolations,
        transactionViolations,
        reportAttributes,
    );
    // Such errors list a report at once, even a hidden one. With errorFields.notFound set, the
    // report goes on through the checks below and, if listed after all, does not carry the flag.
    if (hasErrors && !report.errorFields?.notFound) {
        return {shouldDisplay: true, hasErrorsOtherThanFailedReceipt: true};
    }
    // These exceptions only cancel the hidden state. A hidden report with a draft, say, still
    // needs a reason from reasonForReportToBeInOptionList to be listed.
    const escapesHiding =
        !!draftComment ||
        hasErrors ||
        report.reportID === currentReportId ||
        isSystemChat(report) ||
        !!report.isPinned ||
        !!reportAttributes?.[report.reportID]?.requiresAttention ||
        !!report.isOwnPolicyExpenseChat;
    if (isHiddenForCurrentUser(report) && !escapesHiding) {
        return {shouldDisplay: false};
    }
    const reason = reasonForReportToBeInOptionList({
        report,
        chatReport,
        currentReportId,
        isInFocusMode,
        betas,
        excludeEmptyChats: true,
        doesReportHaveViolations,
        draftComment,
        includeSelfDM: true,
        isReportArchived,
    });
    // Only null means that there is no reason; whatever else comes back lists the report.
    return {shouldDisplay: reason !== null};
}

/**
 * Both ways of building the list pass this same bundle to getListedReport, so a report is judged
 * alike in a full build and in an update.
 */
interface ListingInputs {
    reports: Reports;
    currentReportId: string | undefined;
    isInFocusMode: boolean;
    betas: readonly string[] | undefined;
    transactionViolations: AllTransactionViolations | undefined;
    reportNameValuePairs: AllNameValuePairs | undefined;
    reportAttributes: AttributesByID | undefined;
    draftComments: DraftComments | undefined;
}

/** The entry of a report in the list; nothing when it is not listed. */
function getListedReport(report: Report, inputs: ListingInputs): ListedReport | undefined {
    const {shouldDisplay, hasErrorsOtherThanFailedReceipt} = shouldDisplayReportInLHN(
        report,
        inputs.reports,
        inputs.currentReportId,
        inputs.isInFocusMode,
        inputs.betas,
        inputs.transactionViolations,
        inputs.draftComments?.[`${REPORT_DRAFT_COMMENT}${report.reportID}`],
        isArchivedReport(inputs.reportNameValuePairs?.[`${REPORT_NAME_VALUE_PAIRS}${report.reportID}`]),
        inputs.reportAttributes,
    );
    if (!shouldDisplay) {
        return undefined;
    }
    // What is written in a report of one expense stands in the thread of that
    const {lastMessageText, lastVisibleActionCreated = ''} = getOneTransactionThread(report) ?? {};
    // The times are compared as strings, which works only while their format sorts in order of
    // time. The thread must also have a last message; a newer time alone does not move the report.
    const isThreadNewer = !!lastMessageText && lastVisibleActionCreated > (report.lastVisibleActionCreated ?? '');
    // Spreading into a new object keeps the report in the inputs unchanged; without a newer thread
    // or a flag, the entry is the very same object as the report.
    const listed = isThreadNewer ? {...report, lastVisibleActionCreated} : report;
    return hasErrorsOtherThanFailedReceipt ? {...listed, hasErrorsOtherThanFailedReceipt} : listed;
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function getReportsToDisplayInLHN(
    currentReportId: string | undefined,
    reports: Reports | undefined,
    betas: readonly string[] | undefined,
    priorityMode: PriorityMode | undefined,
    draftComments: DraftComments | undefined,
    transactionViolations: AllTransactionViolations | undefined,
    reportNameValuePairs: AllNameValuePairs | undefined,
    reportAttributes: AttributesByID | undefined,
): DisplayedReports {
    // Missing reports give an empty list, and a missing priority mode counts as the default mode,
    // just as it does in sortReportsToDisplayInLHN.
    const inputs: ListingInputs = {
        reports: reports ?? {},
        currentReportId,
        isInFocusMode: priorityMode === CONST.PRIORITY_MODE.GSD,
        betas,
        transactionViolations,
        reportNameValuePairs,
        reportAttributes,
        draftComments,
    };
    const displayed: DisplayedReports = {};
    for (const [key, report] of Object.entries(inputs.reports)) {
        const listed = report && getListedReport(report, inputs);
        if (listed) {
            displayed[key] = listed;
        }
    }
    return displayed;
}

interface UpdateParams extends ListingInputs {
    displayedReports: DisplayedReports;
    /** Keys of the reports that changed. */
    updatedReportsKeys: Iterable<string>;
}

/** A new list that differs from the old one only in the reports that changed. */
export function updateReportsToDisplayInLHN({displayedReports, updatedReportsKeys, ...inputs}: UpdateParams): DisplayedReports {
    // The copy leaves the caller's list untouched. Entries whose keys are not passed are taken
    // over unjudged, so a change that affects other reports too, such as a new priority mode,
    // needs their keys as well or a full build.
    const displayed = {...displayedReports};
    for (const key of updatedReportsKeys) {
        const report = inputs.reports[key];
        if (!report) {
            continue;
        }
        const listed = getListedReport(report, inputs);
        if (listed) {
            // A key already in the list keeps its position, while a new one goes to the end. That
            // position settles ties later, as the sorting is stable.
            displayed[key] = listed;
        } else {
            delete displayed[key];
        }
    }
    return displayed;
}

/**
 * The little that sorting needs of a report. Without lastVisibleActionCreated an entry ties with
 * the others when sorted by time.
 */
export interface MiniReport {
    reportID?: string;
    displayName: string;
    lastVisibleActionCreated?: string;
}

export interface ReportCategories {
    pinnedAndGBRReports: MiniReport[];
    errorReports: MiniReport[];
    draftReports: MiniReport[];
    nonArchivedReports: MiniReport[];
    archivedReports: MiniReport[];
}

/** The IDs of the members that pass a test. */
function listIDs<Member>(family: string, members: Record<string, Member> | undefined, test: (member: Member) => boolean): Set<string> {
    // Members undefined as a whole give an empty set, since for...in then runs zero times. Keys
    // must begin with the family: with a family of 4 characters, 'abc_17' is stored as '17'.
    const found = new Set<string>();
    for (const key in members) {
        if (test(members[key] as Member)) {
            found.add(key.slice(family.length));
        }
    }
    return found;
}

export function categorizeReportsForLHN(
    reports: DisplayedReports,
    draftComments: DraftComments | undefined,
    reportNameValuePairs: AllNameValuePairs | undefined,
    reportAttributes: AttributesByID | undefined,
): ReportCategories {
    const categories: ReportCategories = {
        pinnedAndGBRReports: [],
        errorReports: [],
        draftReports: [],
        nonArchivedReports: [],
        archivedReports: [],
    };
    // Few chats are archived or hold a draft, so these are gathered once instead of being asked for each chat.
    const archived = listIDs(REPORT_NAME_VALUE_PAIRS, reportNameValuePairs, isArchivedReport);
    // Boolean leaves out drafts that are empty or undefined, so a cleared draft does not keep a
    // report among the drafts.
    const withDraft = listIDs(REPORT_DRAFT_COMMENT, draftComments, Boolean);
    for (const report of Object.values(reports)) {
        if (!report) {
            continue;
        }
        const {reportID, lastVisibleActionCreated} = report;
        const attributes = reportAttributes?.[reportID];
        // The set already proves that the report is archived, hence the literal true; the second
        // test then keeps expense reports out of the archived category.
        const isArchived = archived.has(reportID) && isArchivedNonExpenseReport(report, true);
        let category: keyof ReportCategories = isArchived ? 'archivedReports' : 'nonArchivedReports';
        // The first match wins, so each report lands in exactly one category. A pinned report with
        // errors and a draft goes to pinnedAndGBRReports; an archived one with errors goes to
        // draftReports if it holds a draft and to archivedReports if not.
        if (report.isPinned || attributes?.requiresAttention) {
            category = 'pinnedAndGBRReports';
        } else if (report.hasErrorsOtherThanFailedReceipt && !isArchived) {
            category = 'errorReports';
        } else if (withDraft.has(reportID)) {
            category = 'draftReports';
        }
        categories[category].push({reportID, displayName: attributes?.reportName ?? getReportName(report), lastVisibleActionCreated});
    }
    return categories;
}

export function sortCategorizedReports(categories: ReportCategories, isInDefaultMode: boolean, localeCompare: Compare): ReportCategories {
    // 0 means a tie, and toSorted then keeps the order in which the entries came.
    const byName = (a: MiniReport, b: MiniReport) => (a.displayName && b.displayName ? localeCompare(a.displayName, b.displayName) : 0);
    const newestFirst = ({lastVisibleActionCreated: a}: MiniReport, {lastVisibleActionCreated: b}: MiniReport) => {
        if (!a || !b || a === b) {
            return 0;
        }
        // Negative puts a first: for 'x2' against 'x1' the result is -1, so the later time leads.
        return a > b ? -1 : 1;
    };
    // The first three categories are sorted by name in both modes. In default mode the
    // non-archived reports go by time and use the name for ties, while archived ones use time
    // alone. toSorted returns new arrays, so the categories passed in stay as they were.
    return {
        pinnedAndGBRReports: categories.pinnedAndGBRReports.toSorted(byName),
        errorReports: categories.errorReports.toSorted(byName),
        draftReports: categories.draftReports.toSorted(byName),
        nonArchivedReports: categories.nonArchivedReports.toSorted(isInDefaultMode ? (a, b) => newestFirst(a, b) || byName(a, b) : byName),
        archivedReports: categories.archivedReports.toSorted(isInDefaultMode ? newestFirst : byName),
    };
}

/**
 * The order of the arguments is the order of the result. An entry without an ID turns into an
 * empty array, which flatMap drops: [{1}, {no ID}] and [{2}] give ['1', '2'].
 */
export function combineReportCategories(...categories: readonly MiniReport[][]): string[] {
    return categories.flat().flatMap(({reportID}) => reportID || []);
}

/** The IDs of the listed reports in the order of the inbox. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function sortReportsToDisplayInLHN(
    reports: DisplayedReports,
    priorityMode: PriorityMode | undefined,
    localeCompare: Compare,
    draftComments: DraftComments | undefined,
    reportNameValuePairs: AllNameValuePairs | undefined,
    reportAttributes: AttributesByID | undefined,
): string[] {
    const categories = categorizeReportsForLHN(reports, draftComments, reportNameValuePairs, reportAttributes);
    const sorted = sortCategorizedReports(categories, priorityMode !== CONST.PRIORITY_MODE.GSD, localeCompare);
    // This sequence fixes the inbox from top to bottom; moving an argument moves a whole category.
    return combineReportCategories(
        sorted.pinnedAndGBRReports,
        sorted.errorReports,
        sorted.draftReports,
        sorted.nonArchivedReports,
        sorted.archivedReports,
    );
}
