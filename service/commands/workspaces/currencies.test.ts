// @vitest-environment node
import {afterAll, beforeAll, expect, test} from 'vitest';
import CONST from '@src/constants/CONST';
import {policyOf, stored} from '../../books';
import {startService, type RunningService} from '../../index';
import {TestClient} from '../../TestClient';

/**
 * Stands for "no limit" in amount fields, so it must come through a change of currency as it is
 * and never be divided like a price.
 */
const NO_LIMIT = CONST.DISABLED_MAX_EXPENSE_VALUE;

let service: RunningService;
let ilse: TestClient;
beforeAll(async () => {
    service = await startService({quiet: true});
    ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
});
afterAll(() => service.stop());

/**
 * One service runs for the whole file, so IDs must not repeat between tests. Each workspace takes
 * three: 900 to 902 for the first, 903 to 905 for the next.
 */
let nextID = 900;
/**
 * Fails at once if the command is refused, then reads the policy from the service's own records
 * instead of trusting the answer.
 */
async function send(command: string, policyID: string, parameters: Record<string, string>) {
    expect(await ilse.send(command, {policyID, ...parameters})).toMatchObject({jsonCode: 200});
    return policyOf(service.world, policyID);
}
function create(currency: string, command = 'CreateWorkspace', parameters: Record<string, string> = {}) {
    const [policyID, adminsChatReportID, expenseChatReportID] = [`${nextID++}`, `${nextID++}`, `${nextID++}`];
    return send(command, policyID, {policyName: 'New', currency, adminsChatReportID, expenseChatReportID, ...parameters});
}
/**
 * Lists the rates of all custom units, not only those of distance, so a comparison with one triple
 * also proves that there is no second rate.
 */
const distanceOf = (policy: ReturnType<typeof policyOf>) =>
    Object.values(policy?.customUnits ?? {}).flatMap(({attributes, rates}) =>
        Object.values(rates).map(({rate, currency}) => [rate, currency, attributes?.unit]),
    );

test.each([
    ['USD', 70, 'mi'],
    ['GBP', 45, 'mi'],
    ['JPY', 17_542, 'km'],
    ['SSP', 70, 'mi'],
])('a new workspace in %s pays %d for each %s', async (currency, rate, unit) => {
    expect(distanceOf(await create(currency))).toEqual([[rate, currency, unit]]);
});

// The amounts are not plain multiples: 10_000 becomes 1_500_000 in JPY, which is 150 times as
// much, but 2500 becomes 400_000, which is 160 times.
test.each([
    ['USD', 2500, 200_000, 10_000],
    ['EUR', 2500, 200_000, 9000],
    ['JPY', 400_000, 30_000_000, 1_500_000],
    ['VND', 65_000_000, 5_000_000_000, 250_000_000],
])('rules in %s begin with limits of the same worth', async (currency, maxExpenseAmountNoReceipt, maxExpenseAmount, limit) => {
    const id = (await create(currency))?.id ?? '';
    for (const command of ['SetPolicyRulesEnabled', 'EnablePolicyAutoApprovalOptions', 'EnablePolicyAutoReimbursementLimit']) {
        await send(command, id, {enabled: 'true'});
    }
    expect(policyOf(service.world, id)).toMatchObject({
        maxExpenseAmountNoReceipt,
        maxExpenseAmount,
        autoApproval: {limit},
        autoReimbursement: {limit},
    });
    // What is suggested can be saved again
    await send('SetPolicyAutoReimbursementLimit', id, {limit: String(limit)});
});

test('what a workspace pays and allows keeps its worth in another currency, also in a copy', async () => {
    const id = (await create('JPY'))?.id ?? '';
    // Written straight into the records, past the checks of any command. The zero and NO_LIMIT are
    // there to show that neither is converted.
    service.world.change((change) => {
        change.merge(`policy_${id}`, {maxExpenseAmount: 5_000_000, maxExpenseAmountNoReceipt: NO_LIMIT, autoApproval: {limit: 50}});
        change.merge(`policyCategories_${id}`, {Travel: {maxExpenseAmount: 1_500_000, maxAmountNoReceipt: 0}});
    });
    // The copy has to be made while the original is still in JPY, or nothing would be left to
    // convert in it. At 150 to 1, 5_000_000 becomes 33_333, 17_542 becomes 117, and 50 would be a
    // third of a cent, which is raised to 1.
    const copy = await create('USD', 'DuplicatePolicy', {sourcePolicyID: id, parts: 'categories,distanceRates,rules'});
    const changed = await send('UpdateWorkspaceGeneralSettings', id, {currency: 'USD'});
    for (const policy of [copy, changed]) {
        expect(policy).toMatchObject({maxExpenseAmount: 33_333, maxExpenseAmountNoReceipt: NO_LIMIT});
        expect(distanceOf(policy)).toEqual([[117, 'USD', 'km']]);
        expect(stored(service.world, `policyCategories_${policy?.id}`)).toMatchObject({
            Travel: {maxExpenseAmount: 10_000, maxAmountNoReceipt: 0},
        });
    }
    // Less than the smallest coin is no limit of nothing
    expect(changed?.autoApproval?.limit).toBe(1);
});
