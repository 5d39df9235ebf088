// @vitest-environment node
import {sumBy} from 'es-toolkit';
import {expect, onTestFinished, test, vi} from 'vitest';
import {seeded} from '../../../tests/seeded';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {reportOf} from '../../books';
import {startService} from '../../index';
import {fieldsAt} from '../../store/records';
import {TestClient} from '../../TestClient';
import {cardsOf, cardsOfFund, isInUse} from './records';

vi.setConfig({testTimeout: 60_000});

const [HARBOR, FUND] = ['7A10C0FFEE0D1E01', 910_001];
const MEMBERS = ['zofia', 'omar', 'sigrid'];
/** What a card of the trial has paid. */
const WHOLE = 4280 + 1850 + 640;
const emailOf = (name: string) => `${name}@harborandpine.studio`;

// Plays a random story of sixty steps on a service of its own: admins assign, take back and issue
// cards, while members handle their charges, leave and return. Two rules are checked at the end of
// a step. Only `assign` looks at whether its command was accepted; elsewhere a refusal is just
// another turn of the story.
test.each([5, 6, 28])('whoever comes and goes, each charge is there once, and no card is without a holder (story %i)', async (seed) => {
    const service = await startService({quiet: true});
    onTestFinished(service.stop);
    const {world} = service;
    world.change((change) => change.merge(`policy_${HARBOR}`, {areRulesEnabled: false, harvesting: {enabled: false}}));
    const random = seeded(seed);
    // Every choice in the story draws from this one generator, so adding or removing a pick shifts
    // all later choices of the same seed. An empty list gives undefined, hence the fallbacks
    // around the calls.
    const pick = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)];
    const clients = new Map<string, TestClient>();
    let lastID = 9000;
    const newID = () => `${(lastID += 1)}`;

    // Signs a person in at their first command and keeps the client for the later ones. Any code
    // but 200 comes back as false.
    async function send(name = '', command: string, parameters: Record<string, string | number> = {}) {
        const client = clients.get(name) ?? (await TestClient.signIn(service, emailOf(name)));
        clients.set(name, client);
        return (await client.send(command, {policyID: HARBOR, ...parameters})).jsonCode === 200;
    }
    const asAdmin = (command: string, parameters: Record<string, string | number>) => send(pick(['ilse', 'tomas']), command, parameters);

    const numbers = Object.entries(fieldsAt(world.shared(`cards_${FUND}_vcf`), 'cardList'))
        .slice(0, 2)
        .map((entry) => entry.map(String));
    // Duplicates are kept on purpose of the sum: an expense found both in the shared scope and in
    // a person's own one counts twice and makes the total too high.
    const chargesOf = (number = '') =>
        ['shared' as const, ...Object.keys(world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST)).map((id) => `${Number(id)}` as const)]
            .flatMap((scope) => world.vault.entries(scope, LODEXKEYS.DARUZUZION.TRANSACTION))
            .map(([, expense]) => expense as Transaction)
            .filter(({cardNumber, reportID}) => cardNumber === number && reportID !== '-2');
    const ownerOf = ({reportID}: Transaction) => {
        const ownerID = reportOf(world, reportID)?.ownerAccountID;
        return MEMBERS.find((name) => service.service.accounts.find(emailOf(name)) === ownerID);
    };

    /** The number of the card that the present step has assigned. */
    let assigned = '';
    // Leaves a number in `assigned` only if the command was accepted, which is what switches on
    // the sum check for this step.
    async function assign() {
        const [number = '', encryptedCardNumber = ''] = pick(numbers) ?? [];
        const card = {bankName: 'vcf', email: emailOf(pick(MEMBERS) ?? ''), cardName: 'Fairs', encryptedCardNumber};
        assigned = (await asAdmin('AssignCard', card)) ? number : '';
    }
    const unassign = () =>
        asAdmin('UnassignCard', {
            cardID: pick(cardsOf(world, FUND, 'vcf').filter(({cardName}) => numbers.some(([number]) => number === cardName)))?.cardID ?? 0,
        });
    /** The owner of some charge does something with it or its report. */
    async function handle() {
        const expense = pick(numbers.flatMap(([number]) => chargesOf(number)));
        const owner = expense && ownerOf(expense);
        if (!owner) {
            return;
        }
        const {transactionID, reportID = '', amount, created} = expense;
        // The second part takes what rounding down leaves over, so the total survives repeated
        // splitting: 1850 gives 925 and 925, and 925 gives 462 and 463.
        const half = Math.floor(Math.abs(amount) / 2);
        const parts = [half, Math.abs(amount) - half].map((part) => ({transactionID: newID(), amount: part, created, merchant: 'Part'}));
        const chatReportID = reportOf(world, reportID)?.parentReportID ?? '';
        const moneyRequestReportID = newID();
        await pick([
            () => send(owner, 'SubmitReport', {reportID}),
            () => send(owner, 'RetractReport', {reportID}),
            () => send(owner, 'Transaction_Split', {transactionID, splits: JSON.stringify(parts)}),
            async () => {
                // The report has to be there before an expense can move into it, so these two are
                // sent in turn.
                await send(owner, 'CreateAppReport', {chatReportID, moneyRequestReportID});
                await send(owner, 'ChangeTransactionsReport', {
                    transactionList: transactionID,
                    reportID: pick([moneyRequestReportID, '0']) ?? '',
                });
            },
        ])?.();
    }
    async function issue() {
        const admin = pick(['ilse', 'tomas']) ?? '';
        // Has to be answered first, because the order below carries the code that the service then
        // holds for this admin.
        await send(admin, 'ResendValidateCode');
        const order = {
            domainAccountID: FUND,
            assigneeEmail: emailOf(pick(MEMBERS) ?? ''),
            limit: 30_000,
            limitType: 'smart',
            cardTitle: 'Fairs',
        };
        await send(admin, 'CreateAdminIssuedVirtualCard', {...order, validateCode: service.codes.get(emailOf(admin)) ?? ''});
    }
    async function comeBack() {
        const name = pick(MEMBERS) ?? '';
        await send(name, 'CloseAccount');
        // Forgets the client of the closed account, so that the next `send` signs in afresh with
        // the same address.
        clients.delete(name);
        await send(name, 'OpenApp');
    }
    const remove = () => asAdmin('DeleteMembersFromWorkspace', {emailList: emailOf(pick(MEMBERS) ?? '')});
    const invite = () =>
        asAdmin('AddMembersToWorkspace', {employees: JSON.stringify(MEMBERS.map((name) => ({email: emailOf(name), role: 'user'})))});

    for (let step = 0; step < 60; step++) {
        // In a step that assigns no card, the sum check compares WHOLE with itself and passes.
        assigned = '';
        // Repeats are weights: of twelve entries three assign and four handle, so about a quarter
        // and a third of the steps.
        await pick([assign, assign, assign, unassign, handle, handle, handle, handle, issue, comeBack, remove, invite])?.();
        // The amounts must add up to 6770 whatever their signs: a lost charge makes the sum
        // smaller, a doubled one larger.
        expect(assigned ? sumBy(chargesOf(assigned), ({amount}) => Math.abs(amount)) : WHOLE).toBe(WHOLE);
        // Read anew in each step, since removals, invitations and closed accounts change who sees
        // the workspace.
        const members = world.index.accountsSeeing(`policy_${HARBOR}`);
        expect(cardsOfFund(world, FUND).filter((card) => isInUse(card) && !members.has(card.accountID ?? 0))).toEqual([]);
    }
});
