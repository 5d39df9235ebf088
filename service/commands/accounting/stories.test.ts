// @vitest-environment node
import {dropRightWhile} from 'es-toolkit';
import {expect, onTestFinished, test, vi} from 'vitest';
import {seeded} from '../../../tests/seeded';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {expenseOf, expensesOf, isUndecided, levelsOf, policyOf, reportOf, stored} from '../../books';
import {sortedActions} from '../../chats/chats';
import {startService} from '../../index';
import {fieldsAt} from '../../store/records';
import {TestClient} from '../../TestClient';

// A story sends dozens of commands and waits for the syncs after each, which takes longer than a
// usual test.
vi.setConfig({testTimeout: 60_000});

const HARBOR = '7A10C0FFEE0D1E01';
const [SUBMITTED, DRAFT, APPROVED] = ['4200000000000001', '4200000000000003', '4200000000000201'];
const REPORTS = [SUBMITTED, DRAFT, APPROVED] as const;
const DIMENSIONS = ['Departments', 'Classes', 'Locations'];
const CARDS = 'cards_910001_vcf';
const emailOf = (name: string) => `${name}@harborandpine.studio`;

// Plays random deeds of two admins against a running service and keeps its own record of what was
// chosen. After every step the service's data must agree with that record. The seed fixes the
// sequence of random numbers, so a failing story can be played again.
test.each([1, 2, 3, 4])('whatever two admins do, each tag, field, export and charge is there once (story %i)', async (seed) => {
    const service = await startService({quiet: true, answerDelay: 2});
    onTestFinished(service.stop);
    const {world} = service;
    const random = seeded(seed);
    // Each call uses up one random number, so an added or dropped call changes the rest of every
    // story. The list must not be empty, or the result is undefined despite its type.
    const pick = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)] as Item;
    const admins = [await TestClient.signIn(service, emailOf('ilse')), await TestClient.signIn(service, emailOf('tomas'))];

    // Tells whether the command was accepted, as only then may the record change.
    async function send(command: string, parameters: Record<string, string>): Promise<boolean> {
        const {jsonCode} = await pick(admins).send(command, {policyID: HARBOR, ...parameters});
        // A sync goes on after the answer. Without this wait, a check could see its work half
        // done.
        await vi.waitUntil(() => world.vault.entries('service', 'runningSync_').every(([, sync]) => !sync), {timeout: 30_000});
        return jsonCode === 200;
    }

    const policy = () => policyOf(world, HARBOR);
    // The order matters: a list's position here is the level of its tag in an expense's text.
    const tagLists = () =>
        Object.values(stored<PolicyTagLists>(world, `policyTags_${HARBOR}`) ?? {}).sort(
            (one, other) => one.orderWeight - other.orderWeight,
        );
    const tagsOf = (transactionID: string) => levelsOf(expenseOf(world, transactionID)?.tag ?? '');
    const [cardName = '', encryptedCardNumber = ''] = Object.entries(fieldsAt(world.shared(CARDS), 'cardList'))[0]?.map(String) ?? [];
    // The card counts as assigned while an entry beside the feed's own list carries its name.
    const card = () => Object.values(world.shared(CARDS)).find((entry) => fieldsAt(entry).cardName === cardName);
    const connection = () => Object.keys(policy()?.connections ?? {})[0] ?? 'intacct';
    const nameOfConnection = () => (connection() === 'netsuite' ? 'NetSuite' : 'SageIntacct');
    const map = (dimension: string, mapping: string) => send(`Update${nameOfConnection()}${dimension}Mapping`, {mapping});
    const connect = (name: string) =>
        name === 'netsuite'
            ? send('ConnectPolicyToNetSuite', {netSuiteAccountID: 'a', netSuiteTokenID: 't', netSuiteTokenSecret: 's'})
            : send('ConnectPolicyToSageIntacct', {companyID: 'c', userID: 'u', password: 'p'});

    /** What members have chosen: tags by expense and list, values by report and field. */
    const expenses = REPORTS.flatMap((reportID) => expensesOf(world, reportID).slice(0, 1));
    // At first an expense's whole tag belongs to the one list 'Project'. Later choices are added
    // by list name, not by level, so they still hold when lists come, go or move.
    const tags = new Map(expenses.map(({transactionID, tag}) => [transactionID, new Map([['Project', tag]])]));
    // Starts empty, so only fields that the story itself has filled are compared.
    const values = new Map(REPORTS.map((reportID) => [reportID, new Map<string, string>()]));

    const isOpen = (reportID: string) => {
        const report = reportOf(world, reportID);
        return !!report && isUndecided(report);
    };

    /** The lists as somebody knows them who may have been offline since. */
    let lists: ReturnType<typeof tagLists> = [];
    async function chooseTags() {
        // Four times in ten the lists are fetched anew; otherwise the choice is made from those
        // known before, which may have changed in the service by now.
        lists = lists.length === 0 || random() < 0.4 ? tagLists() : lists;
        // The names tell the service which lists the levels of the tag were chosen from, even if
        // its own lists differ by then.
        const known = JSON.stringify(lists.map(({name}) => name));
        for (const {transactionID, reportID = ''} of expenses.filter((expense) => isOpen(expense.reportID ?? ''))) {
            const chosen = lists.map((list) => pick(['', ...Object.keys(list.tags)]));
            // Empty levels at the end are dropped, but those before a tag keep their colon: '',
            // 'Sales', '' becomes ':Sales'.
            const tag = dropRightWhile(chosen, (name) => !name).join(':');
            if (await send('UpdateMoneyRequestTag', {transactionID, reportID, tag, tagLists: known})) {
                // An empty choice is recorded too, since it clears what the expense had in that
                // list.
                lists.forEach(({name}, level) => tags.get(transactionID)?.set(name, chosen[level]));
            }
        }
    }

    async function fillFields() {
        // Only fields that come from the imported dimensions take part; others that the workspace
        // has are left alone.
        const fields = Object.entries(policy()?.fieldList ?? {}).filter(([, {name}]) => DIMENSIONS.includes(name));
        for (const reportID of REPORTS.filter(isOpen)) {
            for (const [key, field] of fields) {
                const value = pick(field.values ?? []);
                const reportFields = JSON.stringify({[key]: {...field, value}});
                if (await send('Report_SetFields', {reportID, reportFields})) {
                    values.get(reportID)?.set(key, value);
                }
            }
        }
    }

    function check() {
        // All four findings are compared in one object, so a failure shows them together. A level
        // that the tag text lacks counts as empty, as a list without a choice does in the record.
        const found = {
            tags: expenses.map(({transactionID}) => tagLists().map((_, level) => tagsOf(transactionID)[level] ?? '')),
            values: REPORTS.map((reportID) =>
                [...(values.get(reportID) ?? [])].map(([key]) => reportOf(world, reportID)?.fieldList?.[key]?.value),
            ),
            exportedAgain: REPORTS.filter(
                (reportID) => sortedActions(world, reportID).filter(({actionName}) => actionName === 'EXPORTINTEGRATION').length > 1,
            ),
            charges: world.vault
                .entries('shared', LODEXKEYS.DARUZUZION.TRANSACTION)
                .flatMap(([, expense]) => ((expense as Transaction).cardNumber === cardName ? (expense as Transaction).merchant : []))
                .sort(),
        };
        // Tags are looked up for the lists that exist now; choices for a list that has gone stay
        // in the record until it returns. The charges are fixed only while the card is assigned,
        // when each must be there exactly once.
        expect(found).toEqual({
            tags: expenses.map(({transactionID}) => tagLists().map(({name}) => tags.get(transactionID)?.get(name) ?? '')),
            values: REPORTS.map((reportID) => [...(values.get(reportID)?.values() ?? [])]),
            exportedAgain: [],
            charges: card() ? ['Trial Cab Company', 'Trial Coffee House', 'Trial Stationers'] : found.charges,
        });
    }

    const changeMapping = () => map(pick(DIMENSIONS), pick(['TAG', 'REPORT_FIELD']));
    // Turns the card's state around: an assigned one is taken back, a free one goes to one of two
    // members.
    const moveCard = () =>
        card()
            ? send('UnassignCard', {cardID: String(fieldsAt(card()).cardID)})
            : send('AssignCard', {bankName: 'vcf', email: emailOf(pick(['zofia', 'omar'])), cardName: 'Fairs', encryptedCardNumber});
    // About half the time the old connection is removed first; otherwise the new one is made while
    // the old one may still be there.
    const changeConnection = async () => {
        await (pick([true, false]) && send('RemovePolicyConnection', {connectionName: connection()}));
        await connect(pick(['netsuite', 'intacct']));
    };
    // The pick is among functions, and only the picked one is called, so just one command is sent.
    const changeMembers = () =>
        pick([
            () => send('DeleteMembersFromWorkspace', {emailList: emailOf(pick(['zofia', 'omar']))}),
            () => send('AddMembersToWorkspace', {employees: JSON.stringify([{email: emailOf(pick(['zofia', 'omar'])), role: 'user'}])}),
        ])();
    // The report may be in a state that doesn't allow this. A refusal is fine here, as the check
    // only asks that nothing gets lost or doubled.
    const decide = () => send(pick(['ApproveMoneyRequest', 'UnapproveExpenseReport']), {reportID: pick(REPORTS), full: 'true'});
    const exportReport = () =>
        send('Report_Export', {reportIDList: pick(REPORTS), connectionName: connection(), optimisticReportActions: '{}'});
    const syncByItself = () => send(`Update${nameOfConnection()}AutoSync`, {enabled: 'true'});
    const choices = [changeMapping, changeMapping, changeMapping, chooseTags, fillFields];
    // Three of the eleven entries change a mapping, so lists and fields come and go often between
    // the other deeds.
    const deeds = [...choices, moveCard, changeConnection, changeMembers, decide, exportReport, syncByItself];

    const importAll = async () => {
        await connect('intacct');
        for (const dimension of DIMENSIONS) {
            await map(dimension, 'TAG');
        }
        // The three dimensions and the workspace's own list. At the end of a story this also
        // proves that the own list has outlived all the changes.
        expect(tagLists()).toHaveLength(4);
    };
    await importAll();
    // Checking after each deed makes a failure point to the step that caused it.
    for (let step = 0; step < 30; step++) {
        await pick(deeds)();
        check();
    }
    // Brings every dimension back as tags, so that choices made for lists that had gone are
    // compared once more.
    await importAll();
    check();
});
