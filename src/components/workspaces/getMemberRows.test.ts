/*
 * These tests feed getMemberRows small workspaces and look at the names or logins that come back,
 * in their order. The policies are cast from partial ones and name no owner, so the hiding of
 * staff never comes into play here. People are keyed by account ID but are matched to the employee
 * list by login.
 */
import {expect, it} from 'vitest';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {getMemberRows} from './getMemberRows';

it.each([
    [false, ['Zofia']],
    [true, ['new@example.com', 'Zofia']],
])('shows a member without a name by their login only where that is asked for: %s', (shouldShowUnknown, names) => {
    const rows = getMemberRows({
        policy: {employeeList: {'zofia@example.com': {}, 'new@example.com': {}}} as Partial<Policy> as Policy,
        people: {
            7: {accountID: 7, login: 'zofia@example.com', displayName: 'Zofia'},
            // Made up for a write that has failed
            99: {accountID: 99, login: 'zofia@example.com', displayName: 'zofia@example.com', isOptimisticPersonalDetail: true},
        },
        searchText: '',
        selectedLogins: [],
        shouldShowUnknown,
        localeCompare: (one, other) => one.localeCompare(other),
    });
    expect(rows.map(({text}) => text)).toEqual(names);
});

it('offers nobody who has closed their account for a choice, but lists them among the members', () => {
    // Runs the same workspace both ways, so that only the flag can explain a difference.
    const list = (isForChoice: boolean) =>
        getMemberRows({
            policy: {employeeList: {'zofia@example.com': {}, 'lev@example.com': {}}} as Partial<Policy> as Policy,
            people: {
                7: {accountID: 7, login: 'zofia@example.com', displayName: 'Zofia'},
                8: {accountID: 8, login: 'lev@example.com', displayName: 'Lev', isClosed: true},
            },
            searchText: '',
            selectedLogins: [],
            isForChoice,
            localeCompare: (one, other) => one.localeCompare(other),
        }).map(({text}) => text);
    expect([list(true), list(false)]).toEqual([['Zofia'], ['Lev', 'Zofia']]);
});

// The search text is in lower case and the names are not. Both members are called Berg, so a
// search that took a single matching word as enough would return Lev too.
it('finds a member by the whole name', () => {
    const rows = getMemberRows({
        policy: {employeeList: {'zofia@example.com': {}, 'lev@example.com': {}}} as Partial<Policy> as Policy,
        people: {
            7: {accountID: 7, login: 'zofia@example.com', displayName: 'Zofia Berg'},
            8: {accountID: 8, login: 'lev@example.com', displayName: 'Lev Berg'},
        },
        searchText: 'zofia berg',
        selectedLogins: [],
        localeCompare: (one, other) => one.localeCompare(other),
    });
    expect(rows.map(({login}) => login)).toEqual(['zofia@example.com']);
});
