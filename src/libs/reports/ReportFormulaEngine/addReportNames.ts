/*
 * Works out which expense reports get a new name from a batch of store updates, and appends those
 * names as further updates. Each update's key tells its kind, the kind leads to the affected
 * reports, and for each of them the workspace's title formula is computed from cached values with
 * the change laid over them. The cache is only read here, so the overlay is what lets a name
 * reflect its update.
 */
import Lodex, {mergeUpdate} from '@lodex';
import {isRecord} from '@lodex/values';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import {Permissions} from '@src/libs/people/Permissions';
import {isArchivedReport} from '@src/libs/reports/ReportUtils/kinds';
import {getTitleField} from '@src/libs/reports/ReportUtils/reportFields';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Report} from '@src/types/lodex/reports/Report';
import {compute} from './compute';
import {parse} from './parse';

const {REPORT, REPORT_NAME_VALUE_PAIRS, POLICY, TRANSACTION} = LODEXKEYS.DARUZUZION;

type Kind = 'report' | 'policy' | 'transaction';

/** Which changes a part of a formula can see. */
const KINDS_BY_PART: Partial<Record<string, readonly Kind[]>> = {report: ['report', 'policy', 'transaction'], field: ['report']};

const isNamed = ({type}: Partial<Report>) => type === CONST.REPORT.TYPE.EXPENSE;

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
 * Returns undefined whenever the name should stay: the user is renaming the report, it is no
 * expense report, the formula reads nothing of this kind, or the result is empty or unchanged.
 */
function computeReportNameIfNeeded(
    reportID: string,
    report: Report | undefined,
    kind: Kind,
    {key, value}: LodexUpdate,
): string | undefined {
    const change = isRecord(value) ? value : {};
    // A report that is not cached yet, as when this update creates it, is described by the change
    // alone.
    const target: Partial<Report> = report ?? change;
    // A name that the user has just typed is not for the formula to take back.
    const isRenamed = [change.pendingFields, report?.pendingFields].some((fields) => isRecord(fields) && !!fields.reportName);
    if (isRenamed || !isNamed(target)) {
        return undefined;
    }
    const storedPolicy = Lodex.getCached(`${POLICY}${target.policyID}`);
    const formula = getTitleField(storedPolicy)?.defaultValue;
    // A formula of plain text never passes, and one whose only computed parts are fields passes
    // for report changes but not for an expense or workspace.
    if (!formula || !parse(formula).some(({type}) => KINDS_BY_PART[type]?.includes(kind))) {
        return undefined;
    }
    const transactionID = kind === 'transaction' ? key.slice(TRANSACTION.length) : undefined;
    // The changed expense is passed merged as well as within the cached collection; counting skips
    // the cached copy by its ID. With three cached expenses, adding one gives 3 + 1 = 4, and
    // marking one of the three as deleted gives 2 + 0 = 2.
    const name = compute(formula, {
        report: kind === 'report' && key === `${REPORT}${reportID}` ? {...target, ...change} : target,
        policy: kind === 'policy' && key === `${POLICY}${target.policyID}` ? {...storedPolicy, ...change} : storedPolicy,
        ...(transactionID && {transaction: {...Lodex.getCached(`${TRANSACTION}${transactionID}`), ...change}}),
        allTransactions: Lodex.getCachedDaruzuzion(TRANSACTION),
    });
    return name && name !== target.reportName ? name : undefined;
}

/** The reports whose names can change with their workspace: those that are still open, in work or just approved. */
function getReportIDsOfPolicy(policyID: string): string[] {
    if (policyID === CONST.POLICY.ID_FAKE) {
        return [];
    }
    // A report without a state number counts as 0 and so as open.
    return Object.values(Lodex.getCachedDaruzuzion(REPORT)).flatMap((report) =>
        report?.policyID === policyID &&
        isNamed(report) &&
        (report.stateNum ?? 0) <= CONST.REPORT.STATE_NUM.APPROVED &&
        !isArchivedReport(Lodex.getCached(`${REPORT_NAME_VALUE_PAIRS}${report.reportID}`))
            ? report.reportID
            : [],
    );
}

function getAffectedReportIDs(kind: Kind, {key, value}: LodexUpdate): string[] {
    if (kind === 'report') {
        return [key.slice(REPORT.length)];
    }
    if (kind === 'policy') {
        return getReportIDsOfPolicy(key.slice(POLICY.length));
    }
    // The report named in the change wins over the cached one, so an expense that moves counts for
    // its new report. A change that leaves the report out falls back to the cache.
    const changedReportID = isRecord(value) ? value.reportID : undefined;
    const reportID =
        typeof changedReportID === 'string' ? changedReportID : Lodex.getCached(`${TRANSACTION}${key.slice(TRANSACTION.length)}`)?.reportID;
    return reportID ? [reportID] : [];
}

/** Adds the new names of reports that are named by a formula which reads what the updates change. */
export function addReportNames(updates: readonly LodexUpdate[]): readonly LodexUpdate[] {
    const betas = Lodex.getCached(LODEXKEYS.BETAS);
    const configuration = Lodex.getCached(LODEXKEYS.BETA_CONFIGURATION);
    if (!Permissions.isBetaEnabled(CONST.BETAS.CUSTOM_REPORT_NAMES, betas, configuration)) {
        return updates;
    }
    // A formula that fails must not cost the caller its updates: on an error all new names are
    // dropped and the original list is returned.
    try {
        const names = updates.flatMap((update) => {
            const kind = getKind(update.key);
            const reportIDs = kind ? getAffectedReportIDs(kind, update) : [];
            return reportIDs.flatMap((reportID) => {
                const key = `${REPORT}${reportID}` as const;
                const reportName = kind && computeReportNameIfNeeded(reportID, Lodex.getCached(key), kind, update);
                return reportName ? mergeUpdate(key, {reportName}) : [];
            });
        });
        // Names come last, since an update that writes the whole report would otherwise overwrite
        // a name put before it.
        return [...updates, ...names];
    } catch (error) {
        Log.hmmm('[API] Failed to process optimistic report names', {error});
        return updates;
    }
}
