// @vitest-environment node
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import {TRIAL_PAGES} from '@src/constants/commands';
import Navigation from '@src/libs/Navigation/Navigation';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {awaitsEndOfTrip} from '../../../../service/books';
import {TestClient} from '../../../../service/TestClient';
import {getService, loginOf, startSignedInClient, switchPerson, untilAnswered} from '../../../../tests/signedInClient';
import {testWholeActions} from '../../../../tests/wholeAction';
import {acceptSpotnanaTerms, continueTravelSetup, requestTravelAccess} from '.';

beforeAll(async () => (await startSignedInClient()).stop);

testWholeActions([
    {
        name: 'a request for travel',
        run: requestTravelAccess,
        isSilent: true,
        ignore: ['lastTravelSignupRequestTime'],
        accepted: () => expect(Lodex.getCached('betas')).toContain('isTravelVerified'),
    },
]);

test('terms count as accepted only when the service takes them', async () => {
    const accept = async (person: string) => {
        await switchPerson(person);
        await acceptSpotnanaTerms('domain');
        await untilAnswered();
        return [
            Lodex.getCached('nvp_travelSettings')?.hasAcceptedTerms,
            Object.values(Lodex.getCached('travelProvisioning')?.errors ?? {}).length,
        ];
    };
    expect(await accept('mira')).toEqual([undefined, 1]);
    expect(await accept('ilse')).toEqual([true, 0]);
});

test.each([
    ['admin', 'workspace-address'],
    ['user', 'domain-permission'],
] as const)('without the address of the workspace its %s comes to %s', (role, page) => {
    const ways = [vi.spyOn(Navigation, 'navigate').mockReturnValue(), vi.spyOn(Navigation, 'goOn').mockReturnValue()];
    continueTravelSetup('studio.example', {id: '1', role} as Policy);
    expect(ways.flatMap(({mock}) => mock.calls)).toEqual([[expect.stringContaining(page)]]);
    ways.forEach((way) => way.mockRestore());
});

test('a booking is charged to the company, so that a report of nothing else can be approved', async () => {
    const {world, url} = getService();
    const policyID = '7A10C0FFEE0D1E01';
    const admin = await TestClient.signIn(getService(), loginOf('ilse'));
    await admin.send('AddMembersToWorkspace', {policyID, employees: JSON.stringify([{email: 'new@harborandpine.studio'}])});
    const traveler = await TestClient.signIn(getService(), 'new@harborandpine.studio');
    await traveler.send('AcceptSpotnanaTerms', {policyID, domain: 'domain'});
    const journey = {authToken: traveler.authToken, policyID, from: 'Oslo', to: 'Paris', day: '2999-01-01', nights: '1', choice: 'train'};
    await fetch(`${url}/api/${TRIAL_PAGES.TRAVEL_SITE}`, {method: 'POST', body: new URLSearchParams(journey)});

    const expenses = world.vault.entries('shared', 'transactions_').map(([, expense]) => expense as Transaction);
    const {reportID = '', reimbursable} = expenses.find(({merchant}) => merchant === 'Meridian Rail') ?? {};
    expect([world.index.transactionsOfReport.get(reportID)?.size, reimbursable, awaitsEndOfTrip(world, reportID)]).toEqual([
        1,
        false,
        false,
    ]);
});
