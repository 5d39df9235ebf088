// @vitest-environment node
import {assert, beforeAll, describe, expect, test} from 'vitest';
import Lodex from '@lodex';
import {openApp, reconnectApp} from '@src/libs/actions/platform/App';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {getAllReportActions, getPolicyExpenseChat, getReport, getRoom} from '@src/libs/reports/ReportUtils';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {convertPolicyEmployeesToApprovalWorkflows, describeMembers} from '@src/libs/workspaces/WorkflowUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import * as actions from '..';
import {approvalChain, reportOf} from '../../../../../service/books';
import {TestClient} from '../../../../../service/TestClient';
import {getService, loginOf, startSignedInClient, switchPerson, untilAnswered, untilShown} from '../../../../../tests/signedInClient';
import {testWholeActions} from '../../../../../tests/wholeAction';

/**
 * The IDs belong to the world that the test service starts with. All tests share that world and
 * many build on what earlier ones left, so their order matters.
 */
const ID = '7A10C0FFEE0D1E01';
const ADMINS_ROOM = '4100000000000009';
const ZOFIAS_CHAT = '4100000000000001';
const ZOFIAS_REPORT = '4200000000000001';
const NORA = 'nora@example.com';

beforeAll(async () => {
    const {world, service, stop} = await startSignedInClient();
    // Neither account is a member of the workspace: one later finds it as a new colleague, the
    // other creates a first workspace of its own.
    world.change((change) => ['new@harborandpine.studio', 'solo@example.com'].map((login) => service.accounts.create(change, login)));
    // Vitest calls a function that beforeAll returns once the tests of the file are done.
    return stop;
});

/**
 * Looks into the service at each call, so it also finds accounts that come about during the tests,
 * such as NORA's. 0 means that there is none.
 */
const idOf = (person: string) => getService().world.index.accountOfLogin.get(loginOf(person)) ?? 0;
/**
 * This is what the client holds, whereas idOf and sees ask the service.
 */
const member = (person: string) => getPolicy(ID)?.employeeList?.[loginOf(person)];
const sees = (person: string, reportID: string) => getService().world.canSee(idOf(person), `report_${reportID}`);

describe('approval workflows', () => {
    const short = (login: string) => login.split('@')[0];
    const people = (...names: string[]) => names.map(loginOf).map(describeMembers({}));
    const workflows = () => convertPolicyEmployeesToApprovalWorkflows(getPolicy(ID), {}, (a, b) => a.localeCompare(b)).approvalWorkflows;
    // Goes by the first approver only: from('ilse') finds "all > ilse" but not "jonas > tomas >
    // ilse". It reads the present state, so it has to be called within run, not while the cases
    // are listed.
    const from = (first: string) => workflows().find(({approvers}) => approvers[0]?.email === loginOf(first)) ?? assert.fail();
    // Returns a function, so that the workflows are read when the check runs. Each becomes one
    // line, members first and then approvers in order: "elin,zofia > david > lena" means that both
    // submit to david, who forwards to lena. Comparing the whole list also catches a workflow that
    // should have gone.
    const are =
        (...lines: string[]) =>
        () =>
            expect(
                workflows().map(({isDefault, members, approvers}) =>
                    [isDefault ? 'all' : members.map(({email}) => short(email)).join(), ...approvers.map(({email}) => short(email))].join(
                        ' > ',
                    ),
                ),
            ).toEqual(lines);

    // Each case starts from the workflows that the one before it left; the second, for instance,
    // looks up by david what the first has created.
    testWholeActions([
        {
            name: 'a new one that takes a member from another',
            run: () =>
                actions.createApprovalWorkflow(ID, {
                    isDefault: false,
                    members: people('zofia', 'elin'),
                    approvers: people('david', 'lena'),
                }),
            shows: are('all > ilse', 'elin,zofia > david > lena', 'amelie > priya > ngozi', 'jonas > tomas > ilse'),
            // The client's view isn't enough here: the service must also send zofia's existing
            // report along the new chain.
            accepted: () =>
                expect(approvalChain(getService().world, reportOf(getService().world, ZOFIAS_REPORT) ?? assert.fail())).toEqual([
                    idOf('david'),
                    idOf('lena'),
                ]),
        },
        {
            name: 'other members and approvers',
            // zofia is left out and so falls back to the default workflow, whose line names no
            // members. Forwarding belongs to the approver rather than to a workflow, so tomas
            // leads to ilse here just as he does for jonas.
            run: () =>
                actions.updateApprovalWorkflow(ID, from('david'), {
                    isDefault: false,
                    members: people('elin'),
                    approvers: people('lena', 'tomas', 'ilse'),
                }),
            shows: are('all > ilse', 'elin > lena > tomas > ilse', 'amelie > priya > ngozi', 'jonas > tomas > ilse'),
            // david approves for nobody now, and a forward to lena that was left on his entry
            // wouldn't show in the lines above.
            accepted: () => expect(member('david')?.forwardsTo).toBeUndefined(),
        },
        {
            name: 'removing one whose approver also stands in another',
            // tomas comes first only for jonas, so that workflow goes. For elin he comes second
            // and must still forward to ilse.
            run: () => actions.removeApprovalWorkflow(ID, from('tomas')),
            shows: are('all > ilse', 'elin > lena > tomas > ilse', 'amelie > priya > ngozi'),
        },
        {
            name: 'another default approver',
            // The members are taken over from the old workflow by the spread; only the approvers
            // change, with ilse moving to second place.
            run: () => actions.updateApprovalWorkflow(ID, from('ilse'), {...from('ilse'), approvers: people('david', 'ilse')}),
            shows: are('all > david > ilse', 'elin > lena > tomas > ilse', 'amelie > priya > ngozi'),
        },
    ]);

    // The last column is whom zofia submits to in the end. The second round needs the workflow
    // that the first one added; once it is removed, she falls back to ilse, the default approver
    // chosen in the meantime.
    test.each([
        [
            'adding',
            () => actions.createApprovalWorkflow(ID, {isDefault: false, members: people('zofia'), approvers: people('tomas')}),
            'tomas',
        ],
        ['removing', () => actions.removeApprovalWorkflow(ID, from('tomas')), 'ilse'],
    ])('%s a workflow offline leaves the default approver that another admin has chosen', async (_change, run, approver) => {
        // A second client on the same service, whose changes don't pass through the client under
        // test.
        const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
        const choose = (person: string) =>
            tomas.send('UpdateWorkspaceApproval', {
                policyID: ID,
                defaultApprover: loginOf(person),
                employees: JSON.stringify([{email: loginOf('jonas'), submitsTo: loginOf(person)}]),
            });
        // Each round must begin with david, as the first one ends with ilse.
        await choose('david');
        // The client has to know david as the default before it goes offline, so that the later
        // change to ilse is news to it.
        await openApp();
        await untilAnswered();
        await setIsOffline(true);
        run();
        await untilShown();
        // Happens while the client's own change is still waiting, so that change rests on an
        // outdated default by the time it is sent.
        await choose('ilse');
        await setIsOffline(false);
        await untilAnswered();
        // A request that carried the default along as the client knew it would bring david back
        // here.
        expect([getPolicy(ID)?.approver, member('zofia')?.submitsTo]).toEqual(['ilse', approver].map(loginOf));
    });

    test('a member who has left while their workflow was changed offline is gone after the refusal', async () => {
        const {world} = getService();
        // Changes the entry of elin directly in the service; null takes her out of the workspace.
        const put = (employee: unknown) =>
            world.change((change) => change.merge(`policy_${ID}`, {employeeList: {[loginOf('elin')]: employee}}));
        // Kept so that the end of the test can put her back for the tests that follow.
        const elin = member('elin');
        // A client that starts offline asks for news before it sends what is changed there.
        await setIsOffline(true);
        reconnectApp();
        actions.createApprovalWorkflow(ID, {isDefault: false, members: people('elin'), approvers: people('david')});
        await untilShown();
        // The client is offline and can't hear of this, so its waiting change still names her.
        put(null);
        await setIsOffline(false);
        await untilAnswered();
        // Undoing the refused change must not merge her old fields back, or somebody who has left
        // would stand in the list again. The error shows on the approval mode instead.
        expect([member('elin'), getPolicy(ID)?.errorFields?.approvalMode]).toEqual([undefined, expect.any(Object)]);
        put(elin);
        await openApp();
        await untilAnswered();
    });

    test('an approver who leads back to an earlier one keeps the draft from being saved', async () => {
        actions.setApprovalWorkflow({action: 'create', isDefault: false, members: [], approvers: people('ngozi')});
        await untilShown();
        // priya already forwards to ngozi in amelie's workflow, so putting her after ngozi closes
        // a circle: ngozi > priya > ngozi.
        actions.setApprovalWorkflowApprover(ID, loginOf('priya'), 1);
        await untilShown();
        // Validating also writes its findings to the draft, hence the wait before they are read.
        // The members error comes from the empty list above.
        expect(actions.validateApprovalWorkflow(Lodex.getCached('approvalWorkflow') ?? assert.fail())).toBe(false);
        await untilShown();
        expect(Object.keys(Lodex.getCached('approvalWorkflow')?.errors ?? {})).toEqual(['members', 'approver-2']);
    });
});

describe('members', () => {
    testWholeActions([
        {
            name: 'inviting somebody unknown',
            // 77 is an account ID that only the client has made up. The service gives the account
            // its own, so the checks go through idOf.
            run: () => actions.addMembersToWorkspace({[NORA]: 77}, 'Hi <img src=x onerror=alert(1)>', ID, [], 'auditor'),
            dismiss: () => actions.clearMemberError(ID, NORA),
            accepted: () => {
                const chat = getPolicyExpenseChat(idOf(NORA), ID);
                // The auditor role lets her into the admins room beside the two who were there.
                // Object.keys lists such numeric keys in ascending order, so her ID has to be
                // above 5103 for this to match.
                expect(Object.keys(getRoom('policyAdmins', ID)?.participants ?? {})).toEqual(['5101', '5103', String(idOf(NORA))]);
                // The angle bracket has to be stored as an entity, so that the message shows as
                // text and not as an image.
                expect(JSON.stringify(getAllReportActions(chat?.reportID))).toContain('"html":"Hi &lt;img');
            },
        },
        {
            name: 'making an admin',
            run: () => actions.updateWorkspaceMembersRole(ID, [NORA], [idOf(NORA)], 'admin'),
            // She takes no part in zofia's chat or report herself; being an admin is what opens
            // them to her.
            accepted: () => expect([sees(NORA, ZOFIAS_CHAT), sees(NORA, ZOFIAS_REPORT)]).toEqual([true, true]),
        },
        {
            name: 'making a plain member again',
            run: () => actions.updateWorkspaceMembersRole(ID, [NORA], [idOf(NORA)], 'user'),
            // What remains after the filter is what she can still see. The admins room, which she
            // entered as an auditor, must be closed to her too.
            accepted: () => expect([ZOFIAS_CHAT, ZOFIAS_REPORT, ADMINS_ROOM].filter((reportID) => sees(NORA, reportID))).toEqual([]),
        },
        {
            name: 'a custom field',
            run: () => actions.updateMemberCustomField(ID, NORA, 'customField2', 'N-1'),
            shows: () => expect(member(NORA)?.customField2).toBe('N-1'),
            isSilent: true,
        },
        {
            name: 'removing an approver who gets the receipts of all rides',
            // Gives david two duties that don't come from workflows: the receipts of rides,
            // written straight into the service, and the approval of a category, set through the
            // client.
            prepare: () => {
                const receiptPartners = {enabled: true, uber: {enabled: true, centralBillingAccountEmail: loginOf('david')}};
                getService().world.change((change) => change.merge(`policy_${ID}`, {receiptPartners}));
                actions.setPolicyCategoryApprover(ID, 'Software', loginOf('david'));
            },
            run: () => actions.removeMembers(ID, [loginOf('david')]),
            dismiss: () => actions.clearMemberError(ID, loginOf('david')),
            shows: () => {
                const {approver, rules, receiptPartners} = getPolicy(ID) ?? {};
                const rides = receiptPartners?.uber?.centralBillingAccountEmail;
                // In order: the default approver, whom zofia submits to, the approver of the first
                // rule and who gets the receipts. All must be ilse, the owner.
                expect([approver, member('zofia')?.submitsTo, rules?.approvalRules?.[0]?.approver, rides]).toEqual(
                    Array(4).fill(loginOf('ilse')),
                );
            },
        },
        {
            name: 'inviting them again',
            // Unlike NORA, david has been a member before and comes with the ID of a real account.
            run: () => actions.addMembersToWorkspace({[loginOf('david')]: idOf('david')}, '', ID, [], 'user'),
            dismiss: () => actions.clearMemberError(ID, loginOf('david')),
        },
        {
            name: 'leaving',
            as: 'jonas',
            run: () => actions.leaveWorkspace(ID),
            // Without a pending action this only clears errors, including the one on the entry of
            // jonas; with 'add' it would remove the workspace from the store.
            dismiss: () => actions.dismissWorkspaceError(ID),
            // What this device has seen of the workspace stays until it signs out
            ignore: [/^(personalDetailsList|reportActions|policyCategories|policyTags)/],
            // The workspace is gone from the client, and the personal one has taken its place as
            // the active one.
            accepted: () =>
                expect([getPolicy(ID), Lodex.getCached('nvp_tallivo_activePolicyID')]).toEqual([undefined, `PERSONAL${idOf('jonas')}`]),
        },
    ]);

    test('somebody who is invited by a second address joins under the first', async () => {
        // The case before ran as jonas, who has left the workspace and can't invite anybody.
        await switchPerson('ilse');
        const {world, service} = getService();
        world.change((change) => {
            const accountID = service.accounts.create(change, 'first@example.com');
            service.accounts.changePrivate(change, accountID, {secondaryLogins: ['second@example.com']});
        });
        actions.addMembersToWorkspace({'second@example.com': 78}, '', ID, [], 'user');
        await untilAnswered();
        // The entry that the client made for the second address must have gone, or one person
        // would be listed twice.
        expect([member('first@example.com')?.role, member('second@example.com')?.role]).toEqual(['user', undefined]);
    });

    test('an import adds people and the approvers they name', async () => {
        await switchPerson('ilse');
        const known = {email: loginOf('amelie'), role: 'user', submitsTo: loginOf('priya')};
        // NORA stands here twice, and her last row counts. The row of amelie says what is already
        // so.
        actions.importPolicyMembers(ID, [
            known,
            {email: NORA, role: 'user'},
            {email: NORA, role: 'auditor'},
            {email: 'kim@example.com', role: 'user', submitsTo: 'boss@example.com'},
        ]);
        await untilAnswered();
        // NORA is the one updated, and amelie's unchanged row isn't counted. Two people come in,
        // kim and the approver named in kim's row, but only one counts as added.
        expect(Lodex.getCached(WINDOW_KEYS.IMPORTED_SPREADSHEET)?.importFinalModal?.promptKeyParams).toEqual({added: 1, updated: 1});
        expect([member(NORA)?.role, member('kim@example.com')?.submitsTo, member('boss@example.com')?.role]).toEqual([
            'auditor',
            'boss@example.com',
            'user',
        ]);
        // The account is looked up by login because the import was given no IDs.
        expect(getPolicyExpenseChat(personalDetailsForLogin('kim@example.com')?.accountID, ID)).toBeDefined();
    });

    test.each([
        ['of a sheet is', false, 'auditor'],
        ['that newcomers get is not', true, 'user'],
    ])('the role %s for a member who stands there by a second address', async (_, keepsRoles, role) => {
        await switchPerson('ilse');
        const {world, service} = getService();
        // The sheet names amelie by this second address, while her entry as a member stands under
        // her first.
        world.change((change) => service.accounts.changePrivate(change, idOf('amelie'), {secondaryLogins: ['amelie@example.com']}));
        // Sets the role back before each round. Otherwise the auditor role from the first one
        // would still be there in the second, which expects that the sheet changes nothing.
        actions.updateWorkspaceMembersRole(ID, [loginOf('amelie')], [idOf('amelie')], 'user');
        actions.importPolicyMembers(ID, [{email: 'amelie@example.com', role: 'auditor'}], keepsRoles);
        await untilAnswered();
        expect(member('amelie')?.role).toBe(role);
    });
});

describe('joining', () => {
    // A request that has been answered carries its choice and is passed over. The search has to
    // run anew in each case, since the requests only arrive in the course of the tests.
    const openRequest = () =>
        Object.values(getAllReportActions(ADMINS_ROOM)).find(
            (action): action is ReportAction<'ACTIONABLEJOINREQUEST'> =>
                action?.actionName === 'ACTIONABLEJOINREQUEST' && JSON.stringify(action).includes('"choice":""'),
        );

    testWholeActions([
        {
            name: 'a link in the hands of a stranger',
            as: 'mira',
            run: () => actions.inviteMemberToWorkspace(ID, loginOf('ilse')),
            ignore: ['policyJoinMember_'],
            // Comparing the whole record shows that a stranger gets just these fields, and neither
            // the members nor the owner.
            accepted: () =>
                expect(getPolicy(ID)).toEqual({
                    id: ID,
                    name: 'Harbor & Pine',
                    type: 'corporate',
                    isJoinRequestPending: true,
                    policyDetailsForNonMembers: expect.anything(),
                }),
        },
        {
            name: 'declining',
            // Relies on the request that the case before has left. If none were found, the action
            // would merely log a warning and send nothing.
            run: () => actions.declineJoinRequest(ADMINS_ROOM, openRequest()),
            isSilent: true,
            accepted: () => expect(member('mira')).toBeUndefined(),
        },
        {
            name: 'a former member must ask',
            as: 'jonas',
            // jonas left the workspace in an earlier test. The same command lets the new colleague
            // below in at once, but only gets him a pending request.
            run: () => actions.joinAccessiblePolicy(ID),
            ignore: ['policyJoinMember_'],
            accepted: () => expect(getPolicy(ID)?.isJoinRequestPending).toBe(true),
        },
        {
            name: 'accepting',
            // The request of mira is still in the room, but it has been declined, so this finds
            // the one from jonas.
            run: () => actions.acceptJoinRequest(ADMINS_ROOM, openRequest()),
            isSilent: true,
            accepted: () => expect(member('jonas')?.role).toBe('user'),
        },
    ]);

    test('a new colleague finds the workspace and is in at once', async () => {
        await switchPerson('new@harborandpine.studio');
        // Without a code this only asks for the list and validates nothing.
        actions.getAccessiblePolicies();
        await untilAnswered();
        expect(Object.keys(Lodex.getCached('joinablePolicies') ?? {})).toEqual([ID]);
        actions.joinAccessiblePolicy(ID);
        await untilAnswered();
        // Joining also makes the workspace the active one.
        expect([getPolicy(ID)?.role, Lodex.getCached('nvp_tallivo_activePolicyID')]).toEqual(['user', ID]);
    });
});

describe('whole workspaces', () => {
    // Each run puts the ID of its new workspace here, and the checks as well as later tests read
    // it. Moving a case would make them look at another workspace.
    let created = '';
    // A workspace whose creation was refused still has its pending action, which tells it from the
    // others.
    const refusedWorkspace = () =>
        Object.values(Lodex.getCached('policy_') ?? {}).find((policy) => policy?.pendingAction === 'add')?.id ?? '';
    // With 'add', dismissing removes the workspace together with its categories, tags and
    // invitations, as the service never had it.
    const dismiss = () => actions.dismissWorkspaceError(refusedWorkspace(), 'add');

    /** Does something with a new workspace that the service has not heard of. */
    const createAnd = (next: () => void) => async () => {
        created = actions.createWorkspace({policyName: 'Crew'}).policyID;
        // The workspace must be in the store before anything is done with it: deleteWorkspace, for
        // one, returns at once if it finds none.
        await untilShown();
        next();
    };

    testWholeActions([
        {
            name: 'a new one with an invitation',
            run: createAnd(() => actions.addMembersToWorkspace({[loginOf('priya')]: idOf('priya')}, '', created, [], 'user')),
            dismiss,
        },
        {name: 'a new one that is deleted at once', run: createAnd(() => actions.deleteWorkspace(created)), dismiss},
        {
            name: 'a copy without the members',
            // Workflows are asked for but members aren't, so the copy must not bring in the people
            // whom the workflows name.
            run: () =>
                (created = actions.duplicateWorkspace(ID, {name: 'Copy', parts: ['categories', 'workflows', 'rules', 'perDiem']}) ?? ''),
            dismiss,
            shows: () => expect(Lodex.getCached(`policyCategories_${created}`)).toHaveProperty('Lodging'),
            accepted: () => {
                const {employeeList = {}, rules} = getPolicy(created) ?? {};
                // They would name tax rates that have not been copied
                expect([Object.keys(employeeList), rules?.expenseRules]).toEqual([[loginOf('ilse')], undefined]);
            },
        },
        {
            name: 'a copy with them',
            run: () =>
                (created = actions.duplicateWorkspace(ID, {name: 'Twin', parts: ['members', 'tags', 'workflows', 'distanceRates']}) ?? ''),
            dismiss,
            shows: () => {
                const {customUnits = {}, disabledFields} = getPolicy(created) ?? {};
                // Categories aren't among the copied parts, so the unit must not point to one that
                // the copy lacks.
                expect(Object.values(customUnits)[0]).not.toHaveProperty('defaultCategory');
                // Its switch stands among the settings of tags
                expect(disabledFields?.defaultBillable).toBe(false);
            },
            // The forward from priya to ngozi comes from amelie's workflow. Copied members also
            // need expense chats of their own in the new workspace.
            accepted: () =>
                expect([
                    getPolicy(created)?.employeeList?.[loginOf('priya')]?.forwardsTo,
                    !!getPolicyExpenseChat(idOf('priya'), created),
                ]).toEqual([loginOf('ngozi'), true]),
        },
        {
            name: 'a first one, for submitting only',
            as: 'solo@example.com',
            run: () =>
                (created = actions.createWorkspace({
                    engagementChoice: 'newDeckPersonalSpend',
                    featuresMap: [{id: 'areTagsEnabled', enabled: true}],
                }).policyID),
            dismiss,
            // Only the named fields are compared. The switch for tags follows from featuresMap;
            // the others aren't passed in, so creating the workspace has to supply them.
            shows: () =>
                expect(getPolicy(created)).toMatchObject({
                    approvalMode: 'OPTIONAL',
                    areTagsEnabled: true,
                    fieldList: {text_title: {type: 'formula'}},
                    mccGroup: {taxi: {category: 'Travel'}},
                }),
            accepted: () => expect(Lodex.getCached('nvp_tallivo_activePolicyID')).toBe(created),
        },
    ]);

    test('taxes that go on and off offline leave nothing behind', async () => {
        await setIsOffline(true);
        actions.enablePolicyTaxes(created, true);
        // The first change has to be in the store before the second one can take it back.
        await untilShown();
        actions.enablePolicyTaxes(created, false);
        await expect.poll(() => getPolicy(created)?.taxRates).toBeUndefined();
        await setIsOffline(false);
        await untilAnswered();
        // The journal shows what reached the service. It must be empty, because the two waiting
        // requests cancel each other out instead of both being sent.
        expect([getPolicy(created)?.pendingFields?.tax, getService().journal.of('EnablePolicyTaxes')]).toEqual([undefined, []]);
    });

    testWholeActions([
        {
            name: 'first taxes',
            as: 'solo@example.com',
            run: () => actions.enablePolicyTaxes(created, true),
            // Holds only because the test before left no tax rates behind.
            shows: () => expect(getPolicy(created)?.taxRates?.name).toBe('Tax'),
            isSilent: true,
        },
        {
            name: 'deleting the default',
            as: 'solo@example.com',
            run: () => actions.deleteWorkspace(created),
            // The deleted workspace was the active one since its creation, so the setting has to
            // move on to another.
            accepted: () => expect(Lodex.getCached('nvp_tallivo_activePolicyID')).not.toBe(created),
        },
    ]);

    test('an admin takes over, and the old owner, once removed, can do nothing more', async () => {
        await switchPerson('tomas');
        actions.requestWorkspaceOwnerChange(ID);
        await untilAnswered();
        // The owner and the flag arrive in the same success update, and the flag stays, since
        // nothing here ends the flow.
        expect(getPolicy(ID)).toMatchObject({owner: loginOf('tomas'), isChangeOwnerSuccessful: true});
        actions.removeMembers(ID, [loginOf('ilse')]);
        await untilAnswered();
        // What ilse had to do passes to tomas, the new owner: zofia's report and the
        // reimbursements. He used to forward to ilse himself; that field is cleared, as he would
        // otherwise forward to himself.
        expect([getReport(ZOFIAS_REPORT)?.managerID, getPolicy(ID)?.achAccount?.reimburser, member('tomas')?.forwardsTo]).toEqual([
            idOf('tomas'),
            loginOf('tomas'),
            undefined,
        ]);

        await switchPerson('ilse');
        // ilse tries to bring herself back as an admin, from a client that has known the
        // workspace.
        actions.addMembersToWorkspace({[loginOf('ilse')]: idOf('ilse')}, '', ID, [], 'admin');
        await untilAnswered();
        await openApp();
        // Asks the service, because the client's own store could still show what it had assumed
        // about the invitation.
        expect([getService().world.canSee(idOf('ilse'), `policy_${ID}`), sees('ilse', ZOFIAS_CHAT)]).toEqual([false, false]);
    });
});
