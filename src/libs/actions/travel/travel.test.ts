// @vitest-environment node
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import {TRIAL_PAGES} from '@src/constants/commands';
import {detachReceipt, replaceReceipt} from '@src/libs/actions/expenses/receipts';
import {getTransaction} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReservationsFromTripReport} from '@src/libs/travel/TripReservationUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {awaitsEndOfTrip, expenseOf, reportOf} from '../../../../service/books';
import {TestClient} from '../../../../service/TestClient';
import {getService, loginOf, startSignedInClient, switchPerson, untilAnswered} from '../../../../tests/signedInClient';
import {testWholeActions} from '../../../../tests/wholeAction';
import {acceptSpotnanaTerms, continueTravelSetup, requestTravelAccess} from '.';

// Hands the stop function back to Vitest, which runs what beforeAll returns as the teardown after
// the last test.
beforeAll(async () => (await startSignedInClient()).stop);

// The time of the request is left out of the comparison because the client fills it in from its
// own clock.
testWholeActions([
    {
        name: 'a request for travel',
        run: requestTravelAccess,
        isSilent: true,
        ignore: ['lastTravelSignupRequestTime'],
        // Access shows up as a beta that the client holds after the service has accepted, not as a
        // field of the travel settings.
        accepted: () => expect(Lodex.getCached('betas')).toContain('isTravelVerified'),
    },
]);

test('terms count as accepted only when the service takes them', async () => {
    // Gives the stored acceptance and the number of errors after the answer, so one comparison
    // covers both the rollback and the message.
    const accept = async (person: string) => {
        await switchPerson(person);
        await acceptSpotnanaTerms('domain');
        await untilAnswered();
        return [
            Lodex.getCached('nvp_travelSettings')?.hasAcceptedTerms,
            Object.values(Lodex.getCached('travelProvisioning')?.errors ?? {}).length,
        ];
    };
    // The optimistic true was taken back by merging null, which reads as undefined, and one error
    // is left. For the next person the acceptance stays and the errors are empty.
    expect(await accept('mira')).toEqual([undefined, 1]);
    expect(await accept('ilse')).toEqual([true, 0]);
});

// Both rows lack an address. The admin is sent to fill it in, while a plain user gets the page
// about missing permission, as only an admin can give the address.
test.each([
    ['admin', 'workspace-address'],
    ['user', 'domain-permission'],
] as const)('without the address of the workspace its %s comes to %s', (role, page) => {
    // Both ways of navigating are watched, because a proven login goes through goOn and the
    // permission page through navigate. Their mocks also keep the test from really changing the
    // page.
    const ways = [vi.spyOn(Navigation, 'navigate').mockReturnValue(), vi.spyOn(Navigation, 'goOn').mockReturnValue()];
    continueTravelSetup('studio.example', {id: '1', role} as Policy);
    // The calls of both spies are joined into one list, so this also fails when a second
    // navigation happens or another argument is passed.
    expect(ways.flatMap(({mock}) => mock.calls)).toEqual([[expect.stringContaining(page)]]);
    ways.forEach((way) => way.mockRestore());
});

const policyID = '7A10C0FFEE0D1E01';

/** Brings somebody into the workspace who goes to Paris by train, or elsewhere. */
async function bookTrip(login: string, ...destinations: string[]) {
    // The order matters: the admin brings the login into the workspace first, and then the
    // traveler signs in and accepts the terms for that workspace before booking.
    const admin = await TestClient.signIn(getService(), loginOf('ilse'));
    await admin.send('AddMembersToWorkspace', {policyID, employees: JSON.stringify([{email: login}])});
    const traveler = await TestClient.signIn(getService(), login);
    await traveler.send('AcceptSpotnanaTerms', {policyID, domain: 'domain'});
    // Without destinations there is one trip to Paris. The trips of one call share their origin,
    // day and length and differ in where they go.
    for (const to of destinations.length > 0 ? destinations : ['Paris']) {
        const journey = {authToken: traveler.authToken, policyID, from: 'Oslo', to, day: '2999-01-01', nights: '1', choice: 'train'};
        // Books as the travel site does, by posting a form with the traveler's token, not by a
        // command of the client.
        await fetch(`${getService().url}/api/${TRIAL_PAGES.TRAVEL_SITE}`, {method: 'POST', body: new URLSearchParams(journey)});
    }
    const {world} = getService();
    const travelerID = world.index.accountOfLogin.get(login) ?? 0;
    // An ID without a report yields an empty list, which flatMap drops, so the filters below see
    // real reports.
    const reports = world.homesOf(travelerID, 'report_').flatMap((id) => reportOf(world, id) ?? []);
    const tripIDs = reports.filter(({chatType}) => chatType === 'tripRoom').map(({reportID}) => reportID);
    // There is one trip room for a destination, but the bookings gather in an expense report; the
    // first one found is given back, or an empty string.
    return {admin, traveler, travelerID, tripIDs, draftID: reports.find(({type}) => type === 'expense')?.reportID ?? ''};
}

test('a ticket is made out to the legal name, which is for travel and payments', () => {
    // No trip is booked here: the report is already in the data the service starts with.
    const [flight] = getReservationsFromTripReport(reportOf(getService().world, '4100000000000090'));
    expect(flight?.reservation.travelerPersonalInfo?.name).toBe('Brandt Ilse Marie');
});

test('a booking is filed as what company cards have paid, so that a report of nothing else can be approved', async () => {
    const {world} = getService();
    // Set before the booking, because the ticket is expected to take its billable flag from this
    // default.
    world.change((change) => change.merge(`policy_${policyID}`, {defaultBillable: true}));
    await bookTrip('new@harborandpine.studio');
    const expenses = world.vault.entries('shared', 'transactions_').map(([, expense]) => expense as Transaction);
    const ticket = expenses.find(({merchant}) => merchant === 'Meridian Rail');
    expect(ticket).toMatchObject({category: 'Ground transport', billable: true, reimbursable: false});
    const {reportID = ''} = ticket ?? {};
    // The ticket is alone in its report, and such a report does not wait for the end of the trip:
    // one expense, and false for waiting.
    expect([world.index.transactionsOfReport.get(reportID)?.size, awaitsEndOfTrip(world, reportID)]).toEqual([1, false]);
});

test('a trip stays with its traveler, who may leave the workspace, and is open to whoever is an admin there', async () => {
    const {world} = getService();
    const [login, colleague] = ['leaving@harborandpine.studio', loginOf('omar')];
    const {admin, traveler, travelerID, tripIDs} = await bookTrip(login);
    const [tripID = ''] = tripIDs;
    const colleagueID = world.index.accountOfLogin.get(colleague) ?? 0;
    // The pair reads as traveler first, colleague second, so [true, false] means that the traveler
    // alone of the two still sees the trip.
    const readers = () => [travelerID, colleagueID].map((person) => world.canSee(person, `report_${tripID}`));
    const isOver = () => !!world.shared(`reportNameValuePairs_${tripID}`).private_isArchived;
    const giveRole = (role: string) =>
        admin.send('UpdateWorkspaceMembersRole', {policyID, employees: JSON.stringify([{email: colleague, role}])});

    // The colleague sees the trip through the role in the workspace, without having been invited
    // to it.
    await giveRole('admin');
    expect(readers()).toEqual([true, true]);
    // The mention is sent while the colleague is an admin. It has to reach their own view of the
    // trip, and it must not keep the trip open to them once the role is gone.
    const reportComment = `<mention-user accountID="${colleagueID}"></mention-user> my train is late`;
    await traveler.send('AddComment', {reportID: tripID, reportActionID: '7001', reportComment});
    expect(world.view(colleagueID, `report_${tripID}`)).toHaveProperty('lastMentionedTime');
    await giveRole('user');
    expect(readers()).toEqual([true, false]);

    // Removal archives the trip but leaves it readable to its traveler. Coming back to the
    // workspace opens the same trip again, and the colleague, now a plain user, still sees nothing
    // of it.
    await admin.send('DeleteMembersFromWorkspace', {policyID, emailList: login});
    expect([readers(), isOver()]).toEqual([[true, false], true]);
    await admin.send('AddMembersToWorkspace', {policyID, employees: JSON.stringify([{email: login}])});
    expect([readers(), isOver()]).toEqual([[true, false], false]);
});

test('whoever approves the bookings of two trips looks into both, until somebody else approves, and finds no duplicates', async () => {
    const {world} = getService();
    const [login, approver] = ['busy@harborandpine.studio', loginOf('priya')];
    const {admin, traveler, tripIDs, draftID} = await bookTrip(login, 'Paris', 'Berlin');
    const approverID = world.index.accountOfLogin.get(approver) ?? 0;
    const open = () => tripIDs.map((id) => world.canSee(approverID, `report_${id}`));
    const submitTo = (submitsTo: string) =>
        admin.send('UpdateWorkspaceApproval', {policyID, employees: JSON.stringify([{email: login, submitsTo}])});
    // The violations are turned into text, so that a mention of a duplicate is found however deep
    // it lies.
    const flags = [...(world.index.transactionsOfReport.get(draftID) ?? [])].map((id) =>
        JSON.stringify(world.vault.read('shared', `transactionViolations_${id}`)),
    );
    // The array of two also checks the number of expenses: both bookings are in the draft, and
    // neither is flagged although they differ in little but the destination.
    expect(flags).toEqual(Array(2).fill(expect.not.stringContaining('duplicated')));

    // The approver is set before the report is submitted to them. From then on both trips are
    // open, since the one report holds the bookings of both.
    await submitTo(approver);
    await traveler.send('SubmitReport', {reportID: draftID, reportActionID: '7002', managerAccountID: approverID});
    expect(open()).toEqual([true, true]);
    // Retracting comes before the change of approver, so the report is no longer with the first
    // one when access is checked again.
    await traveler.send('RetractReport', {reportID: draftID, reportActionID: '7003'});
    await submitTo(loginOf('ilse'));
    expect(open()).toEqual([false, false]);
});

test('an expense is still of a trip when its receipt is replaced, and when that is gone again', async () => {
    const {world} = getService();
    const login = 'guest@harborandpine.studio';
    const {draftID} = await bookTrip(login);
    const [transactionID = ''] = world.index.transactionsOfReport.get(draftID) ?? [];
    // From here the client is the guest, so its cached copy of the expense can be compared with
    // the one the service holds.
    await switchPerson(login);
    // Counts the reservations on both sides, client first. [1, 1] means that neither has lost the
    // booking along with the receipt.
    const booked = () =>
        [getTransaction(transactionID), expenseOf(world, transactionID)].map((expense) => expense?.receipt?.reservationList?.length);
    const source = () => getTransaction(transactionID)?.receipt?.source;

    replaceReceipt({transactionID, file: new File(['Folio'], 'folio.txt'), source: 'blob:folio'});
    // Checked before the service has answered: the local file shows at once, and the reservation
    // has been carried over to the new receipt.
    expect([source(), booked()]).toEqual(['blob:folio', [1, 1]]);
    await untilAnswered();
    // The answer replaces the local address with one of the service that ends up containing the
    // file name.
    expect([source(), booked()]).toEqual([expect.stringContaining('folio.txt'), [1, 1]]);
    detachReceipt(transactionID);
    await untilAnswered();
    // Detaching takes the file away but not the receipt object as a whole, since the reservation
    // list lives inside it.
    expect([source(), booked()]).toEqual([undefined, [1, 1]]);
});
