/*
 * Extends a list of updates with the report names that will change because of them. Each update is
 * sorted by its key into report, policy or transaction, traced to the reports it touches, and the
 * formula is computed for each of those as if the update were already stored. The formula rules
 * are not imported but registered from outside; until that has happened, or while the beta is off,
 * updates pass through unchanged. The store is only read here, never written.
 */
import Lodex, {mergeUpdate} from '@lodex';
import {isRecord} from '@lodex/values';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import {Permissions} from '@src/libs/people/Permissions';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportNameValuePairs} from '@src/types/lodex/reports/ReportNameValuePairs';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

const {REPORT, REPORT_NAME_VALUE_PAIRS, POLICY, TRANSACTION} = LODEXKEYS.DARUZUZION;

/**
 * What a formula is computed from. The records already include the pending change, whereas
 * `allTransactions` is the cache as it stands.
 */
export interface FormulaContext {
    report: Partial<Report>;
    policy: Partial<Policy> | undefined;
    transaction?: Partial<Transaction>;
    allTransactions: Record<string, Transaction | undefined>;
}

/** What the rules of reports and workspaces know about names that follow a formula. */
export interface ReportNameFormula {
    /** The formula of the workspace's title field, when it has one. */
    getFormula: (policy: Partial<Policy> | undefined) => string | undefined;
    parse: (formula: string) => ReadonlyArray<{type: string}>;
    compute: (formula: string, context: FormulaContext) => string;
    isValidReportType: (type: string | undefined) => boolean;
    isArchived: (nameValuePairs: ReportNameValuePairs | undefined) => boolean;
}

type Kind = 'report' | 'policy' | 'transaction';

/** Which changes a part of a formula can see. */
const KINDS_BY_PART: Partial<Record<string, readonly Kind[]>> = {report: ['report', 'policy', 'transaction'], field: ['report']};

/**
 * Shared by the whole module; a later registration replaces the earlier one.
 */
let formulas: ReportNameFormula | undefined;

export function registerReportNameFormula(newFormulas: ReportNameFormula) {
    formulas = newFormulas;
}

/**
 * The prefixes end in an underscore, so a key such as `policyCategories_1` does not count as a
 * policy. Keys of other kinds give undefined and add no names.
 */
function getKind(key: string): Kind | undefined {
    if (key.startsWith(REPORT)) {
        return 'report';
    }
    if (key.startsWith(POLICY)) {
        return 'policy';
    }
    return key.startsWith(TRANSACTION) ? 'transaction' : undefined;
}

/**
 * Gives the new name of one report, or undefined when there is nothing to add: the user is
 * renaming it, its type does not qualify, the formula does not read this kind of change, or the
 * name stays the same.
 */
function computeReportNameIfNeeded(
    rules: ReportNameFormula,
    reportID: string,
    report: Report | undefined,
    kind: Kind,
    {key, value}: LodexUpdate,
): string | undefined {
    // A value that is not a record, such as the null of a removal, counts as a change without
    // fields.
    const change = isRecord(value) ? value : {};
    // A report that is being created is not in the cache yet, so its own update stands in for it.
    const target: Partial<Report> = report ?? change;
    // A name that the user has just typed is not for the formula to take back.
    const isRenamed = [change.pendingFields, report?.pendingFields].some((fields) => isRecord(fields) && !!fields.reportName);
    if (isRenamed || !rules.isValidReportType(target.type)) {
        return undefined;
    }
    const storedPolicy = Lodex.getCached(`${POLICY}${target.policyID}`);
    const formula = rules.getFormula(storedPolicy);
    // A formula made only of `field` parts reacts to report updates alone; a part type without an
    // entry in the table reacts to none.
    if (!formula || !rules.parse(formula).some(({type}) => KINDS_BY_PART[type]?.includes(kind))) {
        return undefined;
    }
    const transactionID = kind === 'transaction' ? key.slice(TRANSACTION.length) : undefined;
    // The change is laid over the cached record because the store does not have it yet. With a
    // stored transaction 5 and the update `{merchant: 'Ferry'}`, the formula already sees Ferry.
    // Only the record whose key matches the update is overlaid.
    const name = rules.compute(formula, {
        report: kind === 'report' && key === `${REPORT}${reportID}` ? {...target, ...change} : target,
        policy: kind === 'policy' && key === `${POLICY}${target.policyID}` ? {...storedPolicy, ...change} : storedPolicy,
        ...(transactionID && {transaction: {...Lodex.getCached(`${TRANSACTION}${transactionID}`), ...change}}),
        allTransactions: Lodex.getCachedDaruzuzion(TRANSACTION),
    });
    // An empty result never overwrites a name.
    return name && name !== target.reportName ? name : undefined;
}

/** The reports whose names can change with their workspace: those that are still open, in work or just approved. */
function getReportIDsOfPolicy(rules: ReportNameFormula, policyID: string): string[] {
    if (policyID === CONST.POLICY.ID_FAKE) {
        return [];
    }
    // The conditions together decide between the ID and an empty list, so `flatMap` filters and
    // maps at once. A report without `stateNum` counts as 0 and is included.
    return Object.values(Lodex.getCachedDaruzuzion(REPORT)).flatMap((report) =>
        report?.policyID === policyID &&
        rules.isValidReportType(report.type) &&
        (report.stateNum ?? 0) <= CONST.REPORT.STATE_NUM.APPROVED &&
        !rules.isArchived(Lodex.getCached(`${REPORT_NAME_VALUE_PAIRS}${report.reportID}`))
            ? report.reportID
            : [],
    );
}

function getAffectedReportIDs(rules: ReportNameFormula, kind: Kind, {key, value}: LodexUpdate): string[] {
    if (kind === 'report') {
        return [key.slice(REPORT.length)];
    }
    if (kind === 'policy') {
        return getReportIDsOfPolicy(rules, key.slice(POLICY.length));
    }
    // A `reportID` in the change wins over the stored one, so a transaction that moves is counted
    // with its new report. Without either, no report is affected.
    const changedReportID = isRecord(value) ? value.reportID : undefined;
    const reportID =
        typeof changedReportID === 'string' ? changedReportID : Lodex.getCached(`${TRANSACTION}${key.slice(TRANSACTION.length)}`)?.reportID;
    return reportID ? [reportID] : [];
}

/** Adds the new names of reports that are named by a formula which reads what the updates change. */
export function updateWithReportNames(updates: readonly LodexUpdate[]): readonly LodexUpdate[] {
    // The local constant keeps its type narrowed inside the callbacks below, which the module
    // variable would not.
    const rules = formulas;
    const betas = Lodex.getCached(LODEXKEYS.BETAS);
    const configuration = Lodex.getCached(LODEXKEYS.BETA_CONFIGURATION);
    if (!rules || !Permissions.isBetaEnabled(CONST.BETAS.CUSTOM_REPORT_NAMES, betas, configuration)) {
        return updates;
    }
    try {
        const names = updates.flatMap((update) => {
            const kind = getKind(update.key);
            const reportIDs = kind ? getAffectedReportIDs(rules, kind, update) : [];
            return reportIDs.flatMap((reportID) => {
                const key = `${REPORT}${reportID}` as const;
                const reportName = kind && computeReportNameIfNeeded(rules, reportID, Lodex.getCached(key), kind, update);
                return reportName ? mergeUpdate(key, {reportName}) : [];
            });
        });
        // The names come last, so when the list is applied in order they are merged after the
        // changes they derive from.
        return [...updates, ...names];
    } catch (error) {
        // Names are an extra: if a formula throws, all of them are dropped and the caller still
        // gets its own updates.
        Log.hmmm('[API] Failed to process optimistic report names', {error});
        return updates;
    }
}
