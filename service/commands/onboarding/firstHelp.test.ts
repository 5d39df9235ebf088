// @vitest-environment node
import {afterAll, beforeAll, expect, test} from 'vitest';
import {startService, type RunningService} from '../../index';
import {fieldsAt, textOf} from '../../store/records';
import {TestClient} from '../../TestClient';
import type {CalendlySchedule} from '@src/types/lodex/reports/ReportNameValuePairs';

let running: RunningService;
// Both tests share this one service and its data, so the report and transaction IDs they make up
// must differ.
beforeAll(async () => {
    running = await startService({quiet: true});
});
afterAll(() => running.stop());

/**
 * A relative address is resolved against the running service, while a complete one, as
 * `scheduleURL` may be, is used as it stands.
 */
const open = async (address: string) => (await fetch(new URL(address, running.url))).text();

/**
 * Signs somebody in, gives them a workspace whose admins room has the given ID, and asks for call
 * times in that room. For 901 the workspace is `P901` and the schedule comes back under
 * `reportNameValuePairs_901`.
 */
async function askForTimes(login: string, reportID: string) {
    const client = await TestClient.signIn(running, login);
    await client.send('CreateWorkspace', {policyID: `P${reportID}`, policyName: 'Own', adminsChatReportID: reportID});
    const {lodexData} = await client.send('GetGuideCallAvailabilitySchedule', {reportID});
    const schedule: CalendlySchedule = fieldsAt(
        lodexData.find(({key}) => key === `reportNameValuePairs_${reportID}`)?.value,
        'calendlySchedule',
    );
    // The defaults let a missing schedule show up in the expectations of the test, not as a type
    // error here.
    const {scheduleURL = '', timeSlots = []} = schedule.guides?.[0] ?? {};
    return {client, scheduleURL, timeSlots};
}

test('a time is booked once, and only with the secret of a page', async () => {
    const first = await askForTimes('ada@one.example', '901');
    const second = await askForTimes('bo@two.example', '902');
    const [slot, later] = first.timeSlots;
    // The wrong secret must not use up the slot either: the next line still books it.
    expect(await open(`api/Scheduling/bookings/guessed?choice=${slot}`)).toContain('not valid');
    expect(await open(`${first.scheduleURL}?choice=${slot}`)).toContain('Your call is booked');
    // `later` is a different time, so it is the page that counts as used, not only the slot.
    expect(await open(`${first.scheduleURL}?choice=${later}`)).toContain('booked already');
    // The slot that the first person booked leads back to the choice of days on the second page,
    // and the check on 902 below confirms that nothing was booked there.
    expect(await open(`${second.scheduleURL}?choice=${slot}`)).toContain('Choose a day');
    expect(running.world.shared('reportNameValuePairs_901').calendlyCalls).toMatchObject([{status: 'created', eventTime: slot}]);
    expect(running.world.shared('reportNameValuePairs_902').calendlyCalls).toBeUndefined();
    // The second person has no part in room 901 and gets no times for it.
    expect((await second.client.send('GetGuideCallAvailabilitySchedule', {reportID: '901'})).jsonCode).not.toBe(200);

    // Sent twice on purpose: the count of one below shows that a repeated nudge adds no second
    // message.
    await second.client.send('SendScheduleCallNudge', {reportID: '902'});
    await second.client.send('SendScheduleCallNudge', {reportID: '902'});
    const entries = Object.values(running.world.shared('reportActions_902'));
    expect(entries.filter((entry) => textOf(fieldsAt(entry, 'originalMessage').html).includes('No time that suits'))).toHaveLength(1);
});

test('whoever was sent a test expense, or was invited into a workspace, is known by that', async () => {
    const ilse = await TestClient.signIn(running, 'ilse@harborandpine.studio');
    const expense = {amount: '1800', currency: 'USD', merchant: 'Tacos', created: '2026-01-05', transactionID: '913'};
    await ilse.send('RequestMoney', {
        ...expense,
        isTestDrive: 'true',
        payerEmail: 'boss@three.example',
        chatReportID: '911',
        moneyRequestReportID: '912',
    });
    // The workspace is taken from a report that the service holds from its start. The two
    // invitations differ in their role, which is what the expectations below tell apart.
    await ilse.send('AddMembersToWorkspace', {
        policyID: textOf(running.world.report('4200000000000002')?.policyID),
        employees: JSON.stringify([
            {email: 'new@three.example', role: 'user'},
            {email: 'head@three.example', role: 'admin'},
        ]),
    });
    // The three people sign in here for the first time in this test, after the expense and the
    // invitations, so their intro has to come from what was done before.
    const introOf = async (login: string) => {
        await TestClient.signIn(running, login);
        return running.world.view(running.service.accounts.find(login) ?? 0, 'nvp_introSelected');
    };
    expect(await introOf('boss@three.example')).toMatchObject({choice: 'testDriveReceiver'});
    expect(await introOf('new@three.example')).toMatchObject({choice: 'newDeckSubmit', inviteType: 'workspace'});
    expect(await introOf('head@three.example')).toMatchObject({choice: 'newDeckAdmin', isInviteOnboardingComplete: false});

    // New expenses take their currency from the workspace that is each person's own
    const accountID = running.service.accounts.find('new@three.example') ?? 0;
    // The personal workspace has the account ID in its key: account 57 would have
    // `policy_PERSONAL57`.
    expect(running.world.view(accountID, `policy_PERSONAL${accountID}`)).toMatchObject({
        type: 'personal',
        outputCurrency: 'USD',
        role: 'admin',
    });
});
