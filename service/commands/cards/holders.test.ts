// @vitest-environment node
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import {afterEach, beforeEach, expect, test} from 'vitest';
import {startService, type RunningService} from '../../index';
import {fieldsAt} from '../../store/records';
import {TestClient} from '../../TestClient';
import {cardsOfFund, isInUse} from './records';

const [HARBOR, FUND] = ['7A10C0FFEE0D1E01', 910_001];
const [ILSE, OMAR] = ['ilse@harborandpine.studio', 'omar@harborandpine.studio'];

let service: RunningService;
beforeEach(async () => {
    service = await startService({quiet: true});
});
afterEach(() => service.stop());

// Two services run one after the other on the same data folder, apart from the one that
// `beforeEach` starts. The first writes the old form of the record, and the second has to cope
// with it on starting.
test('no holder deletes what a Tallivo Card has paid, also where an earlier version has stored that', async () => {
    const dataFolder = fs.mkdtempSync(path.join(os.tmpdir(), 'service-test-'));
    const key = 'transactions_420000000000000202';
    const first = await startService({quiet: true, dataFolder});
    // Merging null takes the two fields out of the comment, which imitates what an earlier version
    // stored.
    first.world.change((change) => change.merge(key, {comment: {hold: null, liabilityType: null}}));
    // Stopped before the next start, so that two services never share the folder.
    await first.stop();
    const second = await startService({quiet: true, dataFolder});
    const ilse = await TestClient.signIn(second, ILSE);
    expect(await ilse.send('DeleteMoneyRequest', {transactionID: key.slice('transactions_'.length)})).toMatchObject({jsonCode: 403});
    await second.stop();
    fs.rmSync(dataFolder, {recursive: true});
});

/**
 * Read afresh at each call, so a test can compare the state before and after a command. Cards no
 * longer in use do not count.
 */
const holders = () =>
    new Set(
        cardsOfFund(service.world, FUND)
            .filter(isInUse)
            .map(({accountID}) => accountID),
    );

test('the question about a suspicious charge goes with its card', async () => {
    const getQuestions = () =>
        service.world.vault
            .entries('shared', 'reportActions_')
            .flatMap(([, entries]) => Object.values(fieldsAt(entries)))
            .filter((entry) => fieldsAt(entry).actionName === 'ACTIONABLECARDFRAUDALERT');
    // Makes sure that there is a question to begin with; otherwise the empty list at the end would
    // prove nothing.
    expect(getQuestions()).toHaveLength(1);
    await (await TestClient.signIn(service, ILSE)).send('Card_Deactivate', {cardID: 81_000_003});
    expect(getQuestions()).toEqual([]);
});

test('a card ends with the account of its holder, and does not wait for who comes back with the same address', async () => {
    const formerID = service.service.accounts.find(OMAR);
    // The ID is taken while the account is open and kept, since the check after closing is about
    // this very account.
    expect(holders()).toContain(formerID);
    await (await TestClient.signIn(service, OMAR)).send('CloseAccount');
    expect(holders()).not.toContain(formerID);
});

test.each([
    ['DeleteMembersFromWorkspace', {emailList: OMAR}],
    ['DeleteWorkspace', {}],
])('%s also ends the cards of an account that a member had before', async (command, parameters) => {
    const {world, service: host} = service;
    const formerID = host.accounts.find(OMAR) ?? 0;
    // The address is closed and opened again within one change, so it now leads to a new account
    // while the card still carries the former ID. A command that looked only at the current
    // account of the address would miss that card.
    world.change((change) => {
        host.accounts.close(change, formerID);
        host.accounts.create(change, OMAR);
        change.merge('private_tallivoCardSettings_910001', {currentBalance: 0});
    });
    // Shows that closing the account directly, unlike the `CloseAccount` command, has left the
    // card in use. What ends it must then be the command under test.
    expect(holders()).toContain(formerID);
    await (await TestClient.signIn(service, ILSE)).send(command, {policyID: HARBOR, ...parameters});
    expect(holders()).not.toContain(formerID);
});
