/*
 * Checks what the signed-in user may do in rooms, groups, trips and tasks, using small reports and
 * one workspace seen both as admin and as plain member. The session is stored before the tests
 * run, since the rights depend on who is signed in. The chat helper supplies a default chat, and
 * the cases override the fields that matter to them.
 */
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import {
    canEditReportDescription,
    canJoinChat,
    canLeaveChat,
    canModifyTask,
    canRemoveFromChat,
    canRenameChat,
    mayChangeWriteCapability,
} from '.';

const ME = 1;
/**
 * Account 9 owns the workspace, so account 1 gains no right from ownership.
 */
const ADMINS_POLICY = {id: 'P', name: 'Pine', type: 'team', role: 'admin', ownerAccountID: 9} as Policy;
const MEMBERS_POLICY: Policy = {...ADMINS_POLICY, role: 'user'};

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.merge(LODEXKEYS.SESSION, {accountID: ME, email: 'me@pine.studio'});
});

const chat = (fields: Partial<Report>): Report => ({
    reportID: '10',
    type: 'chat',
    policyID: 'P',
    participants: {[ME]: {notificationPreference: 'always', role: 'member'}, 2: {notificationPreference: 'always'}},
    ...fields,
});
/**
 * Spread after other fields, this replaces the whole participants map, so account 2 is gone as
 * well.
 */
const hidden = {participants: {[ME]: {notificationPreference: 'hidden'}}} as const;
const ROOM = {chatType: 'policyRoom', reportName: '#trips'} as const;
const GROUP = {chatType: 'group'} as const;

test.each([
    ['a room that the user is in', chat(ROOM), {leave: true}],
    ['a room that the user is not in', chat({...ROOM, ...hidden}), {join: true}],
    ['a room of all members', chat({chatType: 'policyAnnounce'}), {}],
    [
        "a thread in a colleague's chat with the workspace, which the user only looked into",
        chat({chatType: 'policyExpenseChat', parentReportID: '5', parentReportActionID: '6', ownerAccountID: 0, ...hidden}),
        {join: true},
    ],
    ['a group', chat(GROUP), {leave: true}],
    ['the own space', chat({chatType: 'selfDM'}), {}],
    ['a chat between two', chat({}), {}],
    ['the own chat with a workspace', chat({chatType: 'policyExpenseChat', isOwnPolicyExpenseChat: true, ownerAccountID: ME}), {}],
])('lets in and out of %s', (_what, report, {join = false, leave = false}: {join?: boolean; leave?: boolean}) => {
    // Both rights are compared at once, so a case with {} asserts that the chat can be neither
    // joined nor left.
    expect({join: canJoinChat(report, undefined, MEMBERS_POLICY), leave: canLeaveChat(report, MEMBERS_POLICY)}).toEqual({join, leave});
    // Archiving, the fourth argument, rules out joining whatever the case expects.
    expect(canJoinChat(report, undefined, MEMBERS_POLICY, true)).toBe(false);
});

test('admins look after the rooms of their workspace, and everybody after a group or trip', () => {
    // Order of the results below: rename, set who may post, edit the description, remove people.
    const rights = (report: Report, policy: Policy, isArchived = false) => [
        canRenameChat(report, policy, isArchived),
        mayChangeWriteCapability(report, policy, isArchived),
        canEditReportDescription(report, policy, isArchived),
        canRemoveFromChat(report, policy, isArchived),
    ];
    expect(rights(chat(ROOM), ADMINS_POLICY)).toEqual([true, true, true, true]);
    expect(rights(chat(ROOM), MEMBERS_POLICY)).toEqual([false, false, true, false]);
    expect(rights(chat(ROOM), ADMINS_POLICY, true)).toEqual([false, false, false, false]);
    expect(rights(chat(GROUP), MEMBERS_POLICY)).toEqual([true, false, false, false]);
    // The role within the group counts here, not the one in the workspace: compared with the line
    // above, removal alone turns true.
    expect(rights(chat({...GROUP, participants: {[ME]: {role: 'admin'}}}), MEMBERS_POLICY)).toEqual([true, false, false, true]);
    expect(rights(chat({chatType: 'tripRoom'}), MEMBERS_POLICY)).toEqual([true, false, false, false]);
});

test('a task belongs to its author and its assignee', () => {
    // Account 1 is neither author (2) nor assignee (3) unless a case says so. The assignee has to
    // be set, because canModifyTask lets anybody change a task without one.
    const task = (fields: Partial<Report>) => chat({type: 'task', ownerAccountID: 2, managerID: 3, ...fields});
    expect(canModifyTask(task({ownerAccountID: ME}))).toBe(true);
    expect(canModifyTask(task({managerID: ME}))).toBe(true);
    expect(canModifyTask(task({}))).toBe(false);
    expect(canModifyTask(task({managerID: ME}), true)).toBe(false);
    expect(canModifyTask(task({managerID: ME, isDeletedParentAction: true}))).toBe(false);
});
