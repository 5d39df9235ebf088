import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Report} from '@src/types/lodex/reports/Report';
import {refuse} from '../../../access';
import {amountOf, expensesOf, isUndecided, isUnfinished, loginOf, policyOf, reportOf, turnOf, type Books} from '../../../books';
import {sortedActions} from '../../../chats/chats';
import {timeNow} from '../../../store/clock';
import type {Call} from '../../../Command';
import {fieldsAt} from '../../../store/records';
import type {World} from '../../../store/World';
import {ownExportAccountsOf} from '../../cards/exportAccounts';
import type {Filer} from '../creating/filing';
import {isAdmin, isOwner, moneyReportOf, tell, type Entry} from '../deciding/shared';

const {REPORT_ACTIONS, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;
const {ACTIONS, STATUS_NUM, TYPE} = CONST.REPORT;
const LABELS: Record<string, string> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;

const connectionsOf = ({service}: Books, {policyID}: Report) => fieldsAt(policyOf(service.world, policyID)?.connections);

const hasAutoSync = (connection: unknown) => !!fieldsAt(connection, 'config', 'autoSync').enabled;

/** One whose last sync was turned away takes nothing. */
const isWorking = (connection: unknown) => !fieldsAt(connection, 'lastSync').isAuthenticationError;

/** Each system keeps its export settings in a place of its own. */
const placesOf = (connection: unknown) =>
    [['config'], ['config', 'export'], ['options', 'config']].map((path) => fieldsAt(connection, ...path));

/** Whether a connection names the sender as the one who exports. */
function isPreferredExporter(call: Call, report: Report): boolean {
    const login = loginOf(call.service.world, call.accountID);
    const places = Object.values(connectionsOf(call, report)).flatMap(placesOf);
    return places.some(({exporter}) => exporter === login);
}

const isExporter = (call: Call, report: Report) => isAdmin(call, report) || isPreferredExporter(call, report);

const isExported = (world: World, reportID: string) => !!world.shared(`${REPORT_NAME_VALUE_PAIRS}${reportID}`).isExportedToIntegration;

function recordExport(filer: Filer, reportID: string, text: string, entry: Omit<Entry, 'actionName'>) {
    const policyID = reportOf(filer.service.world, reportID)?.policyID;
    const originalMessage = {...entry.originalMessage, policyID, lastModified: timeNow(), inProgress: false};
    const reportActionID = tell(filer, reportID, text, {...entry, actionName: ACTIONS.TYPE.EXPORTED_TO_INTEGRATION, originalMessage});
    filer.change.merge(`${REPORT_ACTIONS}${reportID}`, {[reportActionID]: {pendingAction: null}});
    filer.change.merge(`${REPORT_NAME_VALUE_PAIRS}${reportID}`, {isExportedToIntegration: true});
}

/** For a report that has gone to another workspace: the books there don't have it yet, unless it comes back. */
export function followBooks({service: {world}, change}: Books, reportID: string) {
    const policyID = reportOf(world, reportID)?.policyID;
    const isExportedToIntegration = sortedActions(world, reportID).some(
        ({actionName, originalMessage}) =>
            actionName === ACTIONS.TYPE.EXPORTED_TO_INTEGRATION && fieldsAt(originalMessage).policyID === policyID,
    );
    change.merge(`${REPORT_NAME_VALUE_PAIRS}${reportID}`, {isExportedToIntegration});
}

/** A trial system has no books to look into, so the report says where the charges of a card with its own account went. */
function tellOfCardAccounts(filer: Filer, report: Report, connectionName: string) {
    const settings = Object.fromEntries(placesOf(connectionsOf(filer, report)[connectionName]).flatMap((place) => Object.entries(place)));
    for (const {card, account} of ownExportAccountsOf(filer.service.world, report.reportID, connectionName, settings)) {
        const text = `In this trial export, the charges of the card ending in ${card.lastFourPAN} went to ${account}.`;
        tell(filer, report.reportID, text, {actionName: ACTIONS.TYPE.ADD_COMMENT, actorAccountID: CONST.ACCOUNT_ID.VALETOR});
    }
}

/**
 * The accounting systems here are trials, which take every finished report as long as the connection stands. One that somebody else has
 * exported meanwhile would stand in the books twice.
 */
export function exportToAccounting(call: Call<'isAgain'>, reportID: string, connectionName: string, entryID = '') {
    const report = moneyReportOf(call, reportID);
    const connections = connectionsOf(call, report);
    const isWorking =
        Object.hasOwn(connections, connectionName) && !fieldsAt(connections, connectionName, 'lastSync').isAuthenticationError;
    if (report.type !== TYPE.EXPENSE || isUndecided(report) || !isWorking || !isExporter(call, report)) {
        refuse("This report can't be exported");
    }
    if (isExported(call.service.world, reportID) && call.text('isAgain') !== 'true') {
        refuse('The report has been exported already');
    }
    const label = LABELS[connectionName] ?? connectionName;
    recordExport(call, reportID, `exported this report to ${label}`, {
        reportActionID: entryID,
        originalMessage: {label, markedManually: false},
    });
    tellOfCardAccounts(call, report, connectionName);
}

const leftBehindKeyOf = (reportID: string) => `leftToSync_${reportID}`;

/** A sync takes along what was finished under the connection and could not go then. Older reports may be in the books already. */
export function exportLeftBehind(call: Call, reports: readonly Report[]) {
    for (const {reportID} of reports.filter((report) => call.service.world.vault.read('service', leftBehindKeyOf(report.reportID)))) {
        exportByItself(call, reportID);
    }
}

/** What was finished under a connection that has ended is no business of the next one. */
export const forgetLeftBehind = ({change}: Call, reports: readonly Report[]) =>
    reports.forEach(({reportID}) => change.note(leftBehindKeyOf(reportID), null));

/** Whether an amount is still to come: from a scan, or after that has failed, from people. What somebody has approved without it goes so. */
const lacksAmount = ({statusNum}: Report, expense: Transaction) =>
    isUnfinished(expense) ||
    (statusNum === STATUS_NUM.CLOSED && expense.receipt?.state === CONST.IOU.RECEIPT_STATE.SCAN_FAILED && !amountOf(expense));

/** Whether a report is ready for the books: once it is approved under the accrual method, and otherwise once nothing is left to pay. */
function isDue(world: World, report: Report, connection: unknown): boolean {
    const isAccrual = placesOf(connection).some(({accountingMethod}) => accountingMethod === CONST.INTEGRATIONS.ACCOUNTING_METHOD.ACCRUAL);
    const isComplete = !expensesOf(world, report.reportID).some((expense) => lacksAmount(report, expense));
    return isComplete && (isAccrual || !turnOf(world, report));
}

/**
 * Whether a report waits for the sender to export it: it can go, but no sync will take it along. With auto-sync that is what was finished
 * before the connection, which only people know to be in the books already.
 */
export function awaitsExport(call: Call, report: Report): boolean {
    const {world} = call.service;
    const isLeftToPeople = (connection: unknown) =>
        !hasAutoSync(connection) || (isDue(world, report, connection) && !world.vault.read('service', leftBehindKeyOf(report.reportID)));
    return (
        report.type === TYPE.EXPENSE &&
        !isUndecided(report) &&
        !isExported(world, report.reportID) &&
        isPreferredExporter(call, report) &&
        Object.values(connectionsOf(call, report)).some((connection) => isWorking(connection) && isLeftToPeople(connection))
    );
}

/** With auto-sync a report goes by itself as soon as it is due. */
export function exportByItself({service, change}: Books, reportID: string) {
    const {world} = service;
    const valetor = {service, change, accountID: CONST.ACCOUNT_ID.VALETOR};
    const report = reportOf(world, reportID);
    if (report?.type !== TYPE.EXPENSE || isUndecided(report) || isExported(world, reportID)) {
        return;
    }
    for (const [name, connection] of Object.entries(connectionsOf(valetor, report))) {
        const canGo = hasAutoSync(connection) && isWorking(connection) && isDue(world, report, connection);
        change.note(leftBehindKeyOf(reportID), canGo ? null : true);
        if (canGo) {
            const label = LABELS[name] ?? name;
            recordExport(valetor, reportID, `exported this report to ${label}`, {
                originalMessage: {label, markedManually: false, automaticAction: true},
            });
            tellOfCardAccounts(valetor, report, name);
        }
    }
}

export function markAsExported(call: Call, reportID: string, label: string, entryID = '') {
    const report = moneyReportOf(call, reportID);
    const isConnected = Object.keys(connectionsOf(call, report)).some((name) => LABELS[name] === label);
    const isAllowed = report.type === TYPE.INVOICE ? isOwner(call, report) : !isUndecided(report) && isExporter(call, report);
    if (!isConnected || !isAllowed) {
        refuse("This report can't be marked as exported");
    }
    recordExport(call, reportID, `marked this report as manually exported to ${label}`, {
        reportActionID: entryID,
        originalMessage: {label, markedManually: true},
    });
}
