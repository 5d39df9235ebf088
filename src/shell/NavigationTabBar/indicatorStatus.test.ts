/*
 * Checks which status wins when several things are wrong, for workspaces, the account and the
 * inbox dot. The status functions get plain records as arguments, so no store or rendering is
 * needed. Small builders supply valid records, and each case changes only what it is about.
 */
import {expect, it} from 'vitest';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {getAccountStatus, getPolicyStatus} from './indicatorStatus';
import {getChatTabReport} from './useChatTabStatus';

const errors = {1: 'Refused'};
/**
 * Gives a collection with one entry, keyed `policy_A` for the id A, so that several can be spread
 * together. The default is a team workspace with the user as admin, which `change` may override.
 */
const workspace = (id: string, change: Partial<Policy>) => ({[`policy_${id}`]: {id, type: 'team', role: 'admin', ...change} as Policy});
const failedSync = {connections: {xero: {lastSync: {isSuccessful: false}}}} as Partial<Policy>;

// In the first case A comes before B but has only a failed sync, while B has errors of its own. B
// is expected, so the kind of problem outranks the order of the workspaces.
it.each([
    [
        'the workspace itself comes before its connections',
        {...workspace('A', failedSync), ...workspace('B', {errors})},
        'hasPolicyError',
        'B',
    ],
    ['errors of single fields count', workspace('A', {errorFields: {name: errors}}), 'hasPolicyError', 'A'],
    ['a member that was refused', workspace('A', {employeeList: {'a@b.c': {errors}}}), 'hasEmployeeListError', 'A'],
    ['a failed sync', workspace('A', failedSync), 'hasSyncError', 'A'],
    ['a failed sync is nothing that a member could mend', workspace('A', {...failedSync, role: 'user'}), undefined, undefined],
    ['a personal workspace shows nothing', workspace('A', {type: 'personal', errors}), undefined, undefined],
])('finds what is wrong with workspaces: %s', (_name, policies, status, policyIDWithErrors) => {
    expect(getPolicyStatus({policies, syncs: {}})).toEqual(status ? {status, policyIDWithErrors} : {});
});

// The key of the progress record ends in the workspace's id, which is how the running sync is
// matched to A.
it('does not report a failed sync while the next one runs', () => {
    const syncs = {policyConnectionSyncProgress_A: {stageInProgress: 'xeroSyncTitle', connectionName: 'xero', timestamp: ''}};
    expect(getPolicyStatus({policies: workspace('A', failedSync), syncs: syncs as never})).toEqual({});
});

// Neither login has a `validatedDate`; only the one that differs from the session's email leads to
// a status.
it('asks to confirm a second login, not the one that is signed in', () => {
    const session = {email: 'a@b.c'};
    const own = {'a@b.c': {partnerUserID: 'a@b.c'}};
    expect(getAccountStatus({session, loginList: own})).toBeUndefined();
    expect(getAccountStatus({session, loginList: {...own, 'd@e.f': {partnerUserID: 'd@e.f'}}})).toBe('hasLoginListInfo');
});

it('gives the inbox the dot of a report in error before that of one that waits', () => {
    const report = (brickRoadStatus?: 'error' | 'info') => ({
        reportName: '',
        isEmpty: false,
        requiresAttention: false,
        reportErrors: {},
        brickRoadStatus,
    });
    // Report 3 wins as the only error. Once the filter drops it, 2 and 4 both have `info`, and 4
    // is expected.
    const attributes = {locale: 'en', reports: {1: report(), 2: report('info'), 3: report('error'), 4: report('info')}};
    expect(getChatTabReport(attributes, () => true)).toEqual({reportID: '3', status: 'error'});
    expect(getChatTabReport(attributes, (reportID) => reportID !== '3')).toEqual({reportID: '4', status: 'info'});
});
