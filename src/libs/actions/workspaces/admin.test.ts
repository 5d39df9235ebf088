// @vitest-environment node
import {assert, beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {getCompanyWebsiteError} from '@src/libs/workspaces/getCompanyWebsiteError';
import {getPagesWithErrors} from '@src/libs/workspaces/getPagesWithErrors';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import * as actions from '.';
import {TestClient} from '../../../../service/TestClient';
import {getService, loginOf, startSignedInClient, untilAnswered} from '../../../../tests/signedInClient';
import {expectWholeAction} from '../../../../tests/wholeAction';

const ID = '7A10C0FFEE0D1E01';
const DOMAIN = 'harborandpine.studio';

beforeAll(async () => (await startSignedInClient()).stop);

test('somebody who is invited by a second address is a member once, under their own login', async () => {
    actions.addMembersToWorkspace({'secondary@fjordpost.example': 987654321}, '', ID, [], 'user');
    await untilAnswered();

    // The client added the second address on its own guess. After the answer that entry must be
    // gone, or the person would be listed twice.
    expect(Object.keys(getPolicy(ID)?.employeeList ?? {}).filter((login) => login.includes('fjordpost'))).toEqual([
        'primary@fjordpost.example',
    ]);
    // Keeps which address led to which login, so that the invitation can still be explained under
    // the address that was typed.
    expect(getPolicy(ID)?.primaryLoginsInvited).toEqual({'secondary@fjordpost.example': 'primary@fjordpost.example'});
});

// The rows differ in when the client learns of the removal and in who refuses: with 403 the
// refusal is injected, with 200 the service answers by itself for a member who is gone.
test.each([
    ['with', 'kwame', 200],
    ['before', 'noor', 200],
    ['before', 'jonas', 403],
])(
    'somebody whose role was changed offline, and of whose removal the client hears %s the refusal, goes with the error: %s',
    async (time, person, jsonCode) => {
        const login = loginOf(person);
        const getMember = () => getPolicy(ID)?.employeeList?.[login];
        // A second client removes the member, so the first one cannot know of it while it is
        // offline.
        const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
        await setIsOffline(true);
        if (time === 'before') {
            // Its answer tells what has been missed
            actions.createPolicyCategory(ID, 'Ferries');
        }
        // Queued after the category, so where there is one its answer brings the removal before
        // this change of role is refused.
        actions.updateWorkspaceMembersRole(ID, [login], [], 'admin');
        await tomas.send('DeleteMembersFromWorkspace', {policyID: ID, emailList: login});
        if (jsonCode !== 200) {
            getService().faults.fail({jsonCode}, {command: 'UpdateWorkspaceMembersRole', times: 1});
        }
        await setIsOffline(false);
        await untilAnswered();
        // An empty object matches whatever errors there are. What counts is that the member is
        // still listed with them, so that there is something to dismiss.
        expect(getMember()).toMatchObject({errors: {}});
        // Dismissing must remove the whole entry. Clearing the errors alone would leave a member
        // whom the workspace no longer has.
        actions.clearMemberError(ID, login);
        await untilAnswered();
        expect(getMember()).toBeUndefined();
    },
);

test('a domain is not verified without its record, nor by somebody who does not look after it', async () => {
    const stranger = await TestClient.signIn(getService(), loginOf('zofia'));
    const replies = await Promise.all(
        ['GetDomainValidateCode', 'ValidateDomain'].map((command) => stranger.send(command, {domainName: DOMAIN})),
    );
    // Neither command may succeed for the stranger, the asking for the code no more than the
    // validation.
    expect(replies.map(({jsonCode}) => jsonCode)).not.toContain(200);

    actions.validateDomain(5900, DOMAIN);
    await untilAnswered();
    const {validated, isValidationPending, validationError} = Lodex.getCached('domain_5900') ?? assert.fail();
    // The failed check leaves the domain unverified, the pending mark gone and one error to show.
    expect([validated, isValidationPending, Object.keys(validationError ?? {}).length]).toEqual([false, undefined, 1]);
});

test('a refusal marks the page on which it can be put away, and no other', async () => {
    getService().faults.fail({jsonCode: 403}, {command: 'SetWorkspacePayer', times: 1});
    actions.setWorkspacePayer(ID, loginOf('tomas'));
    await untilAnswered();
    // The whole list is compared, so a mark on a further page fails the test too.
    expect(getPagesWithErrors({policy: getPolicy(ID) ?? assert.fail()})).toEqual(['Workspace_Workflows']);
    // Puts the error away again, since the tests in this file share one client and one workspace.
    actions.clearPolicyErrorField(ID, 'reimburser');
});

// An address with a scheme, a www prefix and a path is still recognised as a public domain, and
// letters outside ASCII are accepted in both the host and the path.
test.each([
    ['', 'common.error.fieldRequired'],
    ['not a site', 'bankAccount.error.website'],
    ['gmail.com', 'iou.publicDomainError'],
    ['https://www.gmail.com/me', 'iou.publicDomainError'],
    ['harborandpine.studio', undefined],
    ['www.müller-söhne.de/büro', undefined],
])('the company website "%s" gives %s', (text, error) => expect(getCompanyWebsiteError(text)).toBe(error));

test('the expenses of a deleted workspace lose their violations', () => {
    const getViolations = () => Lodex.getCached('transactionViolations_420000000000020002') ?? [];
    return expectWholeAction({
        name: 'deleting',
        prepare: () => {
            getService().world.change((change) => change.merge('private_tallivoCardSettings_910001', {currentBalance: 0}));
            // Makes sure there are violations to lose; without them the check after the deletion
            // would pass for nothing.
            expect(getViolations()).not.toEqual([]);
        },
        run: () => actions.deleteWorkspace(ID),
        shows: () => expect(getViolations()).toEqual([]),
    });
});
