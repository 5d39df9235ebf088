/*
 * Derives from each usable report and what belongs to it a name, an empty flag, a dot and errors,
 * and publishes them as one table by report ID. Every batch of changes first goes through
 * `mustStartOver`, which decides between working out the whole table and only the reports that
 * `AffectedReports` lists. Nothing is published until there is a locale, but what such early
 * batches contain is still noted. After each publication the followers are told which reports
 * changed.
 */
import {isEqual} from 'es-toolkit';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {
    generateReportAttributes,
    getReportName,
    isArchivedReport,
    isEmptyReport,
    isUsableReportRecord,
} from '@src/libs/reports/ReportUtils';
import {getAllReportActions, getReport, getReportNameValuePairs} from '@src/libs/reports/ReportUtils/store';
import {SidebarUtils} from '@src/libs/reports/SidebarUtils';
import {getAllTransactionViolations} from '@src/libs/expenses/TransactionUtils';
import type {AttributesByID, ReportAttributes} from '@src/types/lodex/Derived';
import type {PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import {AffectedReports} from './affectedReports';
import {followKeys, hasKeyTriggeredCompute} from './followKeys';
import type {ChangesByKey} from './followKeys';

const {PERSONAL_DETAILS_LIST, SESSION, ARE_TRANSLATIONS_LOADING, DARUZUZION} = LODEXKEYS;
const {REPORT, REPORT_ACTIONS} = DARUZUZION;
const KEY = LODEXKEYS.DERIVED.REPORT_ATTRIBUTES;

/**
 * A write under any of these keys leads to a pass; a source that `deriveAttributes` reads but that
 * is not listed here would leave entries out of date.
 */
const DEPENDENCIES = [
    REPORT,
    ARE_TRANSLATIONS_LOADING,
    DARUZUZION.TRANSACTION_VIOLATIONS,
    REPORT_ACTIONS,
    DARUZUZION.REPORT_NAME_VALUE_PAIRS,
    DARUZUZION.TRANSACTION,
    PERSONAL_DETAILS_LIST,
    DARUZUZION.REPORT_METADATA,
    DARUZUZION.REPORT_VIOLATIONS,
    DARUZUZION.POLICY,
    SESSION,
] as const;

/** What lists show of one report; nothing for a record that can't be listed. */
function deriveAttributes(reportID: string): ReportAttributes | undefined {
    const report = getReport(reportID);
    if (!isUsableReportRecord(report)) {
        return undefined;
    }
    const chatReport = getReport(report.chatReportID);
    const ownActions = getAllReportActions(reportID);
    const transactionViolations = getAllTransactionViolations();
    const isReportArchived = isArchivedReport(getReportNameValuePairs(reportID));
    // The parent's actions go in beside the report's own, as the message that a thread grew out of
    // is stored under the parent.
    const {hasAnyViolations, requiresAttention, reportErrors} = generateReportAttributes({
        report,
        chatReport,
        reportActions: {
            [`${REPORT_ACTIONS}${report.parentReportID}`]: getAllReportActions(report.parentReportID),
            [`${REPORT_ACTIONS}${reportID}`]: ownActions,
        },
        transactionViolations,
        isReportArchived,
    });
    const hasFailed = SidebarUtils.shouldShowRedBrickRoad(
        report,
        chatReport,
        ownActions,
        hasAnyViolations,
        reportErrors,
        undefined,
        transactionViolations,
        isReportArchived,
    );
    const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;
    // Failure wins over attention: with both, the status is ERROR. With neither, the key is left
    // out altogether, so `brickRoadStatus` reads as undefined.
    return {
        reportName: getReportName(report, undefined, undefined, undefined, undefined, undefined, undefined, isReportArchived),
        isEmpty: isEmptyReport(report, isReportArchived),
        ...(hasFailed || requiresAttention ? {brickRoadStatus: hasFailed ? ERROR : INFO} : {}),
        requiresAttention,
        reportErrors,
    };
}

/**
 * Keeps display names only, so a change to another detail of a person does not make everything
 * start over.
 */
const getNames = (people: PersonalDetailsList | undefined) =>
    new Map(Object.entries(people ?? {}).map(([accountID, details]) => [accountID, details?.displayName]));

type Follower = (reportIDs?: readonly string[]) => void;

const followers = new Set<Follower>();

/** Tells of the reports whose entries have changed, or of none by name when all may have. */
export function followReportAttributes(follower: Follower) {
    followers.add(follower);
    // The caller ends its subscription with the returned function; until then the set holds on to
    // the follower.
    return () => void followers.delete(follower);
}

/** Keeps the name and the dots of every report: all of them at first and after a change of language or names, later only what changed. */
export function startReportAttributes(): void {
    const affectedReports = new AffectedReports();
    let locale: string | undefined;
    let accountID: number | undefined;
    let names = new Map<string, string | undefined>();
    let isComplete = false;

    /** Whether something changed that every name may depend on. */
    function mustStartOver(changes: ChangesByKey): boolean {
        // Until a full table has been published every pass counts as a new start, so batches that
        // come before the texts are not lost.
        let isDifferent = !isComplete;
        const currentLocale = IntlStore.getCurrentLocale();
        // No check returns early: locale, account and names are all brought up to date in the same
        // pass. A value left unnoted would look like a change again next time and cause a second
        // full pass.
        if (currentLocale !== locale) {
            locale = currentLocale;
            isDifferent = true;
        }
        const currentAccountID = Lodex.getCached(SESSION)?.accountID;
        if (currentAccountID !== accountID) {
            accountID = currentAccountID;
            isDifferent = true;
        }
        if (hasKeyTriggeredCompute(PERSONAL_DETAILS_LIST, changes)) {
            const current = getNames(Lodex.getCached(PERSONAL_DETAILS_LIST));
            // The size tells of people who were removed, which the loop over the current ones
            // can't see; the loop finds new and renamed ones.
            isDifferent ||= current.size !== names.size || [...current].some(([id, name]) => names.get(id) !== name);
            names = current;
        }
        return isDifferent;
    }

    function publish(reports: AttributesByID, changedIDs?: readonly string[]) {
        void Lodex.publish(KEY, {reports, locale: locale ?? null});
        // Runs after the table is published. In a full pass `changedIDs` is undefined, which tells
        // followers that any report may differ.
        followers.forEach((follower) => follower(changedIDs));
    }

    followKeys(DEPENDENCIES, (changes) => {
        const shouldStartOver = mustStartOver(changes);
        if (shouldStartOver) {
            // Must come before the return for a missing locale. An expense that moves later is
            // looked up by the report noted here, and without that its old report would keep its
            // dot.
            affectedReports.remember(changes);
        }
        // Without texts there are no names; the end of their loading calls again.
        if (!locale) {
            return;
        }
        if (shouldStartOver) {
            const reportKeys = Object.keys(Lodex.getCached(REPORT) ?? {});
            const entries = reportKeys.flatMap((key) => {
                const reportID = key.slice(REPORT.length);
                const attributes = deriveAttributes(reportID);
                // Records that can't be listed are dropped, so the new table has no empty entries
                // for them.
                return attributes ? [[reportID, attributes] as const] : [];
            });
            publish(Object.fromEntries(entries));
            // Set only after the table is out; from here on single changes are enough.
            isComplete = true;
            return;
        }
        // To copy the table of thousands of reports would take longer than all else that a message does.
        const reports = Lodex.getCached(KEY)?.reports ?? {};
        const changedIDs = affectedReports.listKeys(changes).flatMap((key) => {
            const reportID = key.slice(REPORT.length);
            const attributes = deriveAttributes(reportID);
            // A deep comparison, since the attributes are built anew each time. An equal result
            // keeps the old entry object and is not reported to followers.
            if (isEqual(attributes, reports[reportID])) {
                return [];
            }
            if (attributes) {
                reports[reportID] = attributes;
            } else {
                // Reached when a report had an entry but is no longer usable; its ID is still
                // returned, so followers learn that it went.
                delete reports[reportID];
            }
            return [reportID];
        });
        // A batch that changes no attributes publishes nothing and wakes no follower.
        if (changedIDs.length > 0) {
            publish(reports, changedIDs);
        }
    });
}
