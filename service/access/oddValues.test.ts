// @vitest-environment node
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import {expect, it, onTestFinished} from 'vitest';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {seeded} from '../../tests/seeded';
import {newID} from '../chats/chats';
import type {SentFile} from '../Command';
import {handlers} from '../commands';
import {startService, type RunningService} from '../index';
import {callOf} from '../Service';
import {Change} from '../store/Change';
import {VISITOR_ID} from '../store/Directory';
import {textOf} from '../store/records';
import {TestClient} from '../TestClient';
import {ObligingForm} from './ObligingForm';
import {Refusal} from './refuse';

/**
 * Other seeds:
 *
 *     FAULT_SEEDS=$(seq -s, 3 100) npm run unit -- service/access/oddValues
 */
const SEEDS = (process.env.FAULT_SEEDS ?? '1,2').split(',').map(Number);
const [HARBOR, ILSE] = ['7A10C0FFEE0D1E01', 'ilse@harborandpine.studio'];

/**
 * Split at the bars, so the first entry is the empty text, then 'null', 'true' and so on. Some are
 * broken JSON, some are valid JSON of an unexpected shape, and some are names that JavaScript
 * objects already have.
 */
const ODD = [
    ...'|null|true|NaN|-1|0.5|1e309|-99999999999999999999|2026-02-31|../..|__proto__|constructor|a_b|a,b|,|"|{"a":|"\\uD800"'.split('|'),
    ...'[]|{}|[null]|[[1]]|[{}]|{"__proto__":{"isOdd":true}}|{"constructor":{"prototype":{"isOdd":true}}}'.split('|'),
    '\0',
    '\uD800',
    'x'.repeat(9000),
    'x'.repeat(50_000),
];

/** What people may set for themselves, and other commands read. */
const SETTINGS = Object.values(LODEXKEYS).flatMap((key): string[] => (typeof key === 'string' && key.startsWith('nvp_') ? [key] : []));

/** Makes the values of a form: mostly what a field of this name may hold where the sender is, else anything. */
function valuesFor({world, service}: RunningService, pick: <Item>(...items: readonly Item[]) => Item, accountID: number) {
    const reports = world.homesOf(accountID, 'report_').map((reportID) => world.report(reportID) ?? {});
    // The sender's own reports are in the draw twice: with five in sight, two of them their own,
    // one of these comes up in 4 of 7 draws. Somebody who sees no report gets no `reportID`, and
    // HARBOR as the workspace.
    const {reportID, policyID = HARBOR} = pick(...reports, ...reports.filter((report) => report.ownerAccountID === accountID)) ?? {};
    const expenses = [...(world.index.transactionsOfReport.get(textOf(reportID)) ?? world.index.reportOfTransaction.keys())];
    const person = () => pick(...service.accounts.present());
    // Names, IDs and choices in the workspace
    const words = JSON.stringify(world.shared(`policy_${textOf(policyID)}`)).match(/(?<=[[{,:]")[^"\\]{1,40}(?=")/g) ?? [''];
    // The first pattern that fits wins, so the order counts. 'transactionID' contains 'actionID'
    // and has to be tested before it, and `moneyRequestReportID` is to get a new ID before the
    // pattern for reports can take it.
    const KINDS: Array<[RegExp, () => unknown]> = [
        [/policyID/i, () => pick(policyID, policyID, newID())],
        [/^(optimistic|created|new)|(preview|comment|thread|moneyRequest).*ID$/i, newID],
        [/transactionID/i, () => pick(newID(), pick(...expenses))],
        [/actionID/i, () => pick(newID(), pick(...Object.keys(world.shared(`reportActions_${textOf(reportID)}`))))],
        [/(report|chat)ID/i, () => pick(reportID, reportID, newID())],
        [/cardID/i, () => pick(...world.index.listOfCard.keys())],
        [/accountID/i, person],
        [/email|login|approver|delegate|userID/i, () => service.accounts.loginOf(person())],
        [/code$/i, () => service.accounts.codes.get(service.accounts.loginOf(accountID))],
        [/amount|total|rate|limit|count|distance/i, () => pick(0, 700, 70_000)],
        [/currency/i, () => pick('USD', 'EUR', 'JPY')],
        [/date|created|start|end/i, () => '2026-11-30'],
        [/type/i, () => pick(...Object.values(CONST.IOU.PAYMENT_TYPE), ...Object.values(CONST.REPORT.CHAT_TYPE))],
        [/^name$/, () => pick(...SETTINGS, ...words)],
    ];
    // True in one of eight draws.
    const isOdd = () => pick(true, ...Array.from({length: 7}, () => false));
    // Seven of eight values fit the field. When a kind has nothing to offer, such as a code for
    // somebody who was sent none, the value falls back to a short text or a word from the
    // workspace.
    const valueOf = (field: string): unknown =>
        isOdd()
            ? pick<unknown>(...ODD, null, -1.5, [], {})
            : (KINDS.find(([name]) => name.test(field))?.[1]() ?? pick('1', 'true', 'false', ...words));
    const record = () =>
        Object.fromEntries(['email', 'name', 'amount', 'reportID', 'transactionID', 'enabled'].map((field) => [field, valueOf(field)]));
    return (field: string) => {
        const value = valueOf(field);
        const isList = !field.endsWith('ID') && isOdd();
        // Shapes that a command may meet where it expects a list: records, a single record, one
        // under an odd key, the same record twice, or a bare value. A computed key of `__proto__`
        // makes an ordinary property, so it survives into the JSON.
        const sent = isList
            ? pick<unknown>([record(), record()], record(), {[String(value)]: record()}, Array(2).fill(record()), [value])
            : value;
        // Leaves the field out in one of 64 cases, as `isOdd` has to hold twice. Texts go as they
        // are and other values as JSON.
        return isOdd() && isOdd() ? undefined : typeof sent === 'string' ? sent : JSON.stringify(sent);
    };
}

it.each(SEEDS)('no value that anybody sends stops the service or spoils its records (seed %i)', {timeout: 60_000}, async (seed) => {
    const dataFolder = fs.mkdtempSync(path.join(os.tmpdir(), 'odd-values-'));
    let running = await startService({quiet: true, dataFolder});
    // Reads `running` when the test ends, so it stops the second service if the restart has taken
    // place by then, and the folder is removed after that.
    onTestFinished(async () => {
        await running.stop();
        fs.rmSync(dataFolder, {recursive: true});
    });
    const {world, service} = running;
    const random = seeded(seed);
    const pick = <Item>(...items: readonly Item[]) => items[Math.floor(random() * items.length)] as Item;
    const file = (): SentFile | undefined =>
        pick(undefined, {name: pick(...ODD), type: pick('', 'image/png'), bytes: Buffer.from(pick(...ODD))});
    // Adds a token without a sign-in. It goes through `running`, so it also works after the
    // restart.
    const tokenOf = (accountID: number) =>
        running.world.change((change) => running.service.accounts.addToken(change, {accountID})).result.authToken;
    const namesIn = (...types: Array<{prototype: object}>) => types.map(({prototype}) => Reflect.ownKeys(prototype));
    const before = namesIn(Object, Array, String, Function);

    /** Finds out which fields a command reads. Gives nothing when these are refused. */
    const fill = (name: string, accountID: number, authToken: string) => {
        const [fields, files, change] = [new ObligingForm(valuesFor(running, pick, accountID)), new ObligingForm(file), new Change(world)];
        try {
            handlers.get(name)?.run(callOf(service, {name, fields, files}, {change, accountID, authToken}));
        } catch (error) {
            // Four of five refused tries are dropped, and the loop below draws new values. The
            // fifth is sent all the same, so refused calls are tried as well, and a command that
            // refuses whatever it gets needs about five tries instead of looping for good.
            return error instanceof Refusal && random() < 0.8 ? undefined : {fields, files};
        } finally {
            // Runs before each of the returns takes effect, so finding the fields leaves no writes
            // behind.
            change.takeBack();
        }
        return {fields, files};
    };
    const faults: string[] = [];
    // The seed shuffles the commands, so that they meet records left by different ones before
    // them.
    for (const name of [...handlers.keys()].toSorted(() => random() - 0.5)) {
        // Mostly Ilse, who is in the draw at least six times; also nobody (0), the visitor and
        // whoever else has an account.
        const accountID = pick(0, VISITOR_ID, ...Array<number>(6).fill(service.accounts.find(ILSE) ?? 0), ...service.accounts.present());
        const authToken = accountID ? tokenOf(accountID) : '';
        let form = fill(name, accountID, authToken);
        while (!form) {
            form = fill(name, accountID, authToken);
        }
        try {
            // Now the form is sent for good, and its writes stay for the commands after it. The
            // real token replaces one that the form may have made up, as a later entry of a map
            // wins. The answer must also turn into JSON without an error.
            JSON.stringify(service.answer({name, fields: new Map([...form.fields, ['authToken', authToken]]), files: new Map(form.files)}));
        } catch (error) {
            faults.push(`${name}: ${error instanceof Error ? error.stack : ''}`);
        }
    }
    expect(faults).toEqual([]);
    // Shows that no value such as `{"__proto__": ...}` has added a name to the objects that the
    // whole process shares.
    expect(namesIn(Object, Array, String, Function)).toEqual(before);
    const newcomer = await TestClient.signIn(running, 'newcomer@fjordpost.example');
    expect((await newcomer.send('CreateWorkspace', {policyID: 'A1', policyName: 'Own'})).jsonCode).toBe(200);

    // Looks at `running` when called, so the same function reads the records before and after the
    // restart.
    const records = () => {
        const scopes = ['shared', 'service', ...running.service.accounts.present().map((accountID) => `${accountID}` as const)] as const;
        return scopes.map((scope) => Object.fromEntries(running.world.vault.entries(scope)));
    };
    const kept = records();
    await running.stop();
    running = await startService({quiet: true, dataFolder});
    expect(records()).toEqual(kept);
    // Equal records are not enough: each account must also be able to open the app with them.
    for (const accountID of running.service.accounts.present()) {
        const fields = new Map([['authToken', tokenOf(accountID)]]);
        expect(running.service.answer({name: 'OpenApp', fields, files: new Map()})).toMatchObject({jsonCode: 200});
    }
});
