import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Call} from '../Command';
import type {Service} from '../Service';
import {readsEntry} from '../store/reading';
import {fieldsAt, textOf} from '../store/records';
import type {World} from '../store/World';
import {when, type Check, type Right} from './allow';
import {ALREADY_EXISTS, refuse} from './refuse';

const {CHAT, EXPENSE} = CONST.REPORT.TYPE;
const {POLICY, REPORT_ACTIONS, REPORT_NAME_VALUE_PAIRS, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** Where a command names records: a field (a list when its name ends in "IDs" or "List"), or a function for IDs inside JSON. */
export type Named<Name extends string> = Name | ((call: Call<Name>) => string | string[]);

function idsIn<Name extends string>(call: Call<Name>, named: Named<Name>): string[] {
    if (typeof named !== 'string') {
        return [named(call)].flat();
    }
    return /(IDs|List)$/.test(named) ? call.list(named) : [call.text(named)];
}

/** A right that must hold for every record named, of which there is at least one. */
export function over<Usual extends string>(usualField: Usual, holds: (call: Call, id: string) => boolean) {
    return <Name extends string = Usual>(named: Named<Name> = usualField as string as Name): Right<Name> =>
        when((call) => {
            const ids = idsIn(call, named);
            return ids.length > 0 && ids.every((id) => holds(call, id));
        });
}

/** Needs no session. */
export const anybody: Right = {...when(() => true), isOpen: true};

/** Whoever has a session, for commands that touch the sender's own account only, or that check what they name as they go. */
export const signedIn = when(() => true);

/** The account's owner, and a delegate with full access. */
export const noLimitedDelegate = when(({service, accountID, authToken}) => {
    const delegate = service.accounts.tokenOf(authToken)?.delegate;
    return !delegate || service.accounts.roleOfDelegate(accountID, delegate) === CONST.DELEGATE_ROLE.ALL;
}, 'A delegate with limited access may not do this');

/** The account's owner alone: for what lets people in, gives the account away, or reveals cards. */
export const noDelegate = when(({service, authToken}) => !service.accounts.tokenOf(authToken)?.delegate, 'A delegate may not do this');

export const isLocked = ({world}: Service, accountID: number) =>
    !!fieldsAt(world.view(accountID, LODEXKEYS.NVP_PRIVATE_LOCK_ACCOUNT_DETAILS)).isLocked;
export const notLocked = when(({service, accountID}) => !isLocked(service, accountID), 'The account is locked');

/** Whether the sender has proven the login with a magic code. */
export const isValidated = ({service, accountID}: Call) => !!service.accounts.private(accountID)?.validated;
export const validated = when(isValidated, 'The account is not validated');

/** The sender's role in a workspace; empty for somebody who is not in it. */
export function roleIn({service: {world, accounts}, accountID}: Call, policyID: string): string {
    const member = fieldsAt(world.shared(`${POLICY}${policyID}`), 'employeeList', accounts.loginOf(accountID));
    return world.canSee(accountID, `policy_${policyID}`) ? textOf(member.role) || CONST.POLICY.ROLE.USER : '';
}

export const isAdminOf = (call: Call, policyID: string) => roleIn(call, policyID) === CONST.POLICY.ROLE.ADMIN;
export const canSeeReport = ({service, accountID}: Call, reportID: string) => service.world.canSee(accountID, `report_${reportID}`);

const isOwnReport = (call: Call, reportID: string) =>
    canSeeReport(call, reportID) && Number(call.service.world.report(reportID)?.ownerAccountID) === call.accountID;

/** An expense that is on no report lies among its owner's own records. */
const isUnreported = ({service, accountID}: Call, transactionID: string) =>
    !!fieldsAt(service.world.vault.read(`${accountID}`, `${TRANSACTION}${transactionID}`)).transactionID;

const reportOfExpense = ({service}: Call, transactionID: string) => service.world.index.reportOfTransaction.get(transactionID) ?? '';
const reportOfEntry = ({service}: Call, reportActionID: string) => service.world.index.reportOfAction.get(reportActionID) ?? '';

export const memberOf = over('policyID', (call, id) => !!roleIn(call, id));
export const adminOf = over('policyID', isAdminOf);
export const ownerOf = over('policyID', ({service, accountID}, id) => service.world.shared(`${POLICY}${id}`).ownerAccountID === accountID);

export const seesReport = over('reportID', canSeeReport);
export const ownsReport = over('reportID', isOwnReport);
/** Nobody writes in a chat that is over, nor in its threads. The reports of expenses in it go on. */
function isOver(world: World, reportID: string): boolean {
    const {type, parentReportID} = world.report(reportID) ?? {};
    const isArchived = type !== EXPENSE && !!world.shared(`${REPORT_NAME_VALUE_PAIRS}${reportID}`).private_isArchived;
    return isArchived || (type === CHAT && !!parentReportID && isOver(world, textOf(parentReportID)));
}

/** Sees the report, and is an admin where only admins may write. */
export const writesIn = over('reportID', (call, id) => {
    const {world} = call.service;
    const {writeCapability, policyID} = world.report(id) ?? {};
    const isForAll = writeCapability !== CONST.REPORT.WRITE_CAPABILITIES.ADMINS;
    return canSeeReport(call, id) && !isOver(world, id) && (isForAll || isAdminOf(call, textOf(policyID)));
});
/** An admin of the workspace that the report belongs to. */
export const adminOfReport = over('reportID', (call, id) => isAdminOf(call, textOf(call.service.world.report(id)?.policyID)));

export const seesExpense = over('transactionID', (call, id) => isUnreported(call, id) || canSeeReport(call, reportOfExpense(call, id)));
export const ownsExpense = over('transactionID', (call, id) => isUnreported(call, id) || isOwnReport(call, reportOfExpense(call, id)));

export const seesEntry = over('reportActionID', (call, id) => readsEntry(call.service.world, call.accountID, reportOfEntry(call, id), id));
export const wroteEntry = over('reportActionID', (call, id) => {
    const reportID = reportOfEntry(call, id);
    const entry = fieldsAt(call.service.world.shared(`${REPORT_ACTIONS}${reportID}`), id);
    return canSeeReport(call, reportID) && Number(entry.actorAccountID) === call.accountID;
});

/** An admin of the workspace in whose chat the entry stands. Everybody has a workspace to themselves, which gives no say over others. */
export const moderatesEntry = when<'reportActionID'>((call) => {
    const reportID = reportOfEntry(call, call.text('reportActionID'));
    const policyID = textOf(call.service.world.report(reportID)?.policyID);
    const isShared = call.service.world.shared(`${POLICY}${policyID}`).type !== CONST.POLICY.TYPE.PERSONAL;
    return canSeeReport(call, reportID) && isShared && isAdminOf(call, policyID);
});

/** Whether a text can be the ID of a new record, and so a part of keys. */
export const isID = (text: string) => /^(?!__proto__$)\w{1,64}$/.test(text);

/** Whether a report, entry, expense or workspace has this ID. */
export function isTaken(world: World, id: string): boolean {
    const {reportOfAction} = world.index;
    return (
        !!world.report(id) ||
        reportOfAction.has(id) ||
        !!world.shared(`${TRANSACTION}${id}`).transactionID ||
        !!world.shared(`${POLICY}${id}`).id
    );
}

/** IDs that the client has made up for new records. One that is left out passes. */
export function unusedIDs<Name extends string>(...fields: Array<Named<Name>>): Check<Name> {
    return {
        holds: (call) => {
            const ids = fields.flatMap((named) => idsIn(call, named)).filter(Boolean);
            return ids.every(isID) ? !ids.some((id) => isTaken(call.service.world, id)) : refuse('Not an ID');
        },
        refusal: ALREADY_EXISTS,
    };
}
