// @vitest-environment node
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getAssignment} from '@src/libs/cards/assignSteps';
import {getFilteredCardList, listCards} from '@src/libs/cards/CardUtils';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import {connectedTo} from '../../../../service/seed/connectedTo';
import {TestClient} from '../../../../service/TestClient';
import {getService, loginOf, startSignedInClient, untilAnswered} from '../../../../tests/signedInClient';
import {testWholeActions} from '../../../../tests/wholeAction';
import * as feeds from './companyCardFeeds';
import * as cards from './companyCards';

/**
 * These ids are looked up in the world the service starts with, so they have to match its seeded
 * data.
 */
const HARBOR = '7A10C0FFEE0D1E01';
const FUND = 910001;
const CHASE = 'oauth.chase.com';
const ALDER = 'plaid.ins_alder';
const ILSES_CARD = 80005101;
const ZOFIAS_CARD = 80005102;
const BROKEN_CARD = 80105109;
const EXPORT_KEY = 'quickbooks_online_export_account';
/**
 * The same key that the feed actions build from a fund id.
 */
const FEEDS_KEY = `${LODEXKEYS.DARUZUZION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER}${FUND}` as const;

/**
 * The getters read the cache anew on each call, since every step changes what they should find.
 */
const getSettings = () => Lodex.getCached(FEEDS_KEY)?.settings;
const getList = (feed: string) => Lodex.getCached(`${LODEXKEYS.DARUZUZION.WORKSPACE_CARDS_LIST}${FUND}_${feed}`);
const getIlsesCard = () => listCards(getList(ALDER)).find(({cardID}) => cardID === ILSES_CARD);
/**
 * Finds the card by the title that the assigning step gives it, as its id is not known beforehand.
 */
const getNewCard = () => listCards(getList('vcf')).find(({nameValuePairs}) => nameValuePairs?.cardTitle === 'Printing');
/**
 * The values are the numbers that `assignWorkspaceCompanyCard` takes; the keys are the masked
 * numbers that people see.
 */
const getFreeNumbers = () => Object.values(getFilteredCardList(getList('vcf'), undefined, undefined));
/**
 * Searches the whole expense as text, so it does not matter which field holds the merchant's name.
 */
const getTrialCharges = () =>
    getService()
        .world.vault.entries('shared', 'transactions_')
        .filter(([, expense]) => /Trial (Stat|Cab|Coffee)/.test(JSON.stringify(expense)));
/**
 * Counts back in days of 86,400,000 ms and keeps the first ten characters of the ISO text, the
 * date in UTC. On the 20th, `daysAgo(5)` gives the 15th.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString().slice(0, 10);

// Vitest runs the function returned here, `stop`, once the tests are done. One client serves the
// whole file, so what a test changes is still there for the next.
beforeAll(async () => (await startSignedInClient()).stop);

// The order counts, because the steps share one world. The card that one step assigns is
// unassigned by the next, and the Alder feed is removed only after the three steps that change
// Ilse's card on it.
testWholeActions([
    {
        name: 'naming a feed',
        run: () => feeds.setWorkspaceCompanyCardFeedName(HARBOR, FUND, 'vcf', 'Studio'),
        shows: () => expect(getSettings()?.companyCardNicknames?.vcf).toBe('Studio'),
        dismiss: () => feeds.clearErrorField('vcf', FUND),
    },
    {
        name: 'restricting deletions',
        run: () => feeds.setWorkspaceCompanyCardTransactionLiability(FUND, HARBOR, 'vcf', 'corporate'),
        shows: () => expect(getSettings()?.companyCards?.vcf?.liabilityType).toBe('corporate'),
        dismiss: () => feeds.clearErrorField('vcf', FUND, 'liabilityType'),
    },
    {
        name: 'a custom close date',
        // Both forms are passed on purpose: the number has to win, so 15 is stored and not the
        // named choice.
        run: () => feeds.setFeedStatementPeriodEndDay(HARBOR, 'vcf', FUND, 'CUSTOM_DAY_OF_MONTH', 15),
        shows: () => expect(getSettings()?.companyCards?.vcf?.statementPeriodEndDay).toBe(15),
        dismiss: () => feeds.clearErrorField('vcf', FUND, 'statementPeriodEndDay'),
    },
    {
        name: 'assigning a card',
        run: () =>
            cards.assignWorkspaceCompanyCard(HARBOR, {
                bankName: 'vcf',
                email: loginOf('zofia'),
                cardName: 'Printing',
                encryptedCardNumber: getFreeNumbers()[0],
                startDate: daysAgo(5),
            }),
        accepted: () => {
            // Read at the service under Zofia's login, because the holder's own list is a record
            // of her account. Should the new card be missing, key 0 makes the match fail instead
            // of throwing.
            expect(getService().record(loginOf('zofia'), LODEXKEYS.CARD_LIST)).toMatchObject({
                [getNewCard()?.cardID ?? 0]: {state: 3, bank: 'vcf'},
            });
            // The assignment has to bring in exactly two charges, and the next step expects both
            // to be gone.
            expect(getTrialCharges()).toHaveLength(2);
        },
        ignore: [`${WINDOW_KEYS.ASSIGN_CARD}/`],
    },
    {
        name: 'unassigning it, which takes its charges off the draft report',
        run: () => cards.unassignWorkspaceCompanyCard(FUND, 'vcf', getNewCard() ?? {cardID: 0, bank: '', state: 3}),
        // Compares the card and its charges together, so a failure shows which of them was left
        // behind.
        accepted: () => expect([getNewCard(), getTrialCharges()]).toEqual([undefined, []]),
    },
    {
        name: 'unassigning a card of long ago, which can then be assigned again',
        run: () => cards.unassignWorkspaceCompanyCard(FUND, 'vcf', {cardID: ZOFIAS_CARD, bank: 'vcf', state: 3}),
        // The card's number has to be back among those that can be assigned, listed under its
        // masked form.
        accepted: () => expect(getFilteredCardList(getList('vcf'), undefined, undefined)).toHaveProperty('4000XXXXXXXX0774'),
    },
    {
        name: 'updating a card',
        run: () => cards.updateWorkspaceCompanyCard(FUND, ILSES_CARD, ALDER),
        // Only the date is looked for inside the text, so the time of the import does not matter.
        accepted: () => expect(getIlsesCard()?.lastScrape).toContain(daysAgo(0)),
        // The last argument is true because `lastScrape` is a field of the card itself, not of its
        // `nameValuePairs`.
        dismiss: () => cards.clearCompanyCardErrorField(FUND, ILSES_CARD, ALDER, 'lastScrape', true),
    },
    {
        name: 'naming a card',
        run: () => cards.updateCompanyCardName(FUND, ILSES_CARD, 'Mine', ALDER),
        shows: () => expect(getIlsesCard()?.nameValuePairs?.cardTitle).toBe('Mine'),
        dismiss: () => cards.clearCompanyCardErrorField(FUND, ILSES_CARD, ALDER, 'cardTitle'),
    },
    {
        name: 'choosing its export account',
        run: () => cards.setCompanyCardExportAccount(HARBOR, FUND, ILSES_CARD, EXPORT_KEY, '2110 Travel card', ALDER),
        shows: () => expect(getIlsesCard()?.nameValuePairs?.[EXPORT_KEY]).toBe('2110 Travel card'),
        dismiss: () => cards.clearCompanyCardErrorField(FUND, ILSES_CARD, ALDER, EXPORT_KEY),
    },
    {
        name: 'removing a feed',
        run: () => feeds.deleteWorkspaceCompanyCardFeed(HARBOR, FUND, ALDER, [`${ILSES_CARD}`], 'vcf'),
        // Two things have to go with the feed: its bank login details and the card in the
        // signed-in user's own list.
        accepted: () =>
            expect([getSettings()?.oAuthAccountDetails?.[ALDER], Lodex.getCached(LODEXKEYS.CARD_LIST)?.[ILSES_CARD]]).toEqual([
                undefined,
                undefined,
            ]),
        dismiss: () => feeds.clearErrorField(ALDER, FUND),
        ignore: ['lastSelectedFeed'],
    },
    {
        name: 'requesting a second feed of a kind',
        // The fund already has a `vcf` feed, so the new one must appear as `vcf1`. With no day
        // number given, the named choice is what gets stored.
        run: () => feeds.addNewCompanyCardsFeed(HARBOR, 'vcf', {bankID: '7'}, {settings: getSettings()}, 'LAST_DAY_OF_MONTH'),
        shows: () => expect(getSettings()?.companyCards?.vcf1?.statementPeriodEndDay).toBe('LAST_DAY_OF_MONTH'),
        dismiss: () => feeds.clearFeedRequestError(FUND),
        // The programme may grant it at any moment
        ignore: ['lastSelectedFeed', 'vcf1/pending', 'vcf1/cardList'],
    },
]);

test('what was typed for a feed outlasts a refusal, and no more than that', async () => {
    const draftKey = LODEXKEYS.FORMS.ADD_NEW_CARD_FEED_FORM_DRAFT;
    // One whole round: start afresh, type, send, wait for the answer, and start again. What is
    // left in the draft after that second start is the result.
    const request = async () => {
        feeds.startAddNewCardFlow(HARBOR);
        await Lodex.merge(draftKey, {companyID: '7'});
        feeds.addNewCompanyCardsFeed(HARBOR, 'cdf', {companyID: '7'}, {settings: getSettings()});
        await untilAnswered();
        feeds.startAddNewCardFlow(HARBOR);
        return Lodex.getCached(draftKey)?.companyID;
    };
    // The fault holds for one request only. The first round is refused and keeps `7`; the second
    // is accepted and ends with an empty draft. The awaits in the array run one after the other,
    // so the rounds cannot mix.
    getService().faults.fail({jsonCode: 403}, {command: 'RequestFeedSetup', times: 1});
    expect([await request(), await request()]).toEqual(['7', undefined]);
});

test('a feed that is chosen while the request for another waits stays chosen', async () => {
    feeds.addNewCompanyCardsFeed(HARBOR, 'cdf', {companyID: '8'}, {settings: getSettings()});
    // Chosen after the request has selected its own feed but before the answer arrives, so the
    // answer must not write the selection again.
    feeds.selectCompanyCardFeed('vcf', HARBOR);
    await untilAnswered();
    expect(Lodex.getCached(`${LODEXKEYS.DARUZUZION.LAST_SELECTED_FEED}${HARBOR}`)).toBe('vcf');
});

test('a late answer reaches only the flow that asked', async () => {
    // The service does not know this card number, so the assignments in this test are refused.
    const card = {bankName: 'vcf', email: loginOf('zofia'), cardName: 'Late', encryptedCardNumber: 'unknown'};
    const getOutcome = () => getAssignment(Lodex.getCached(WINDOW_KEYS.ASSIGN_CARD));
    cards.assignWorkspaceCompanyCard(HARBOR, card);
    // Clearing drops the id of the running assignment. Its refusal is then stored under an id that
    // the new flow does not point to, which is why the first outcome is undefined while the
    // second, still awaited by its flow, shows the error.
    cards.clearAssignCardStepAndData();
    cards.setAssignCardStepAndData({data: card});
    await untilAnswered();
    expect(getOutcome()).toBeUndefined();
    cards.assignWorkspaceCompanyCard(HARBOR, card);
    await untilAnswered();
    expect(getOutcome()).toMatchObject({isAssigning: false, errors: expect.anything()});
});

test('an assignment that is refused again leaves one entry in the chat', async () => {
    const card = {bankName: 'vcf', email: loginOf('zofia'), cardName: 'Late', encryptedCardNumber: 'unknown'};
    const countRefused = () =>
        Object.values(Lodex.getCached(LODEXKEYS.DARUZUZION.REPORT_ACTIONS) ?? {})
            .flatMap((entries) => Object.values(entries ?? {}))
            .filter((entry) => entry.actionName === CONST.REPORT.ACTIONS.TYPE.CARD_ASSIGNED && entry.errors).length;
    // Makes the flow forget the refused try of the test before. Otherwise the first attempt here
    // would dismiss that older entry as it adds its own, and the difference at the end would be 0
    // instead of 1.
    cards.clearAssignCardStepAndData();
    const before = countRefused();
    // The first attempt leaves one refused entry. The second dismisses it before adding another,
    // so the count grows by one and not by two.
    for (const attempt of [1, 2]) {
        cards.assignWorkspaceCompanyCard(HARBOR, {...card, cardName: `Try ${attempt}`});
        await untilAnswered();
    }
    expect(countRefused() - before).toBe(1);
});

test('the service refuses what the feed or the bank would', async () => {
    // Sends commands straight to the service, past the actions, so the checks see its bare answer
    // codes.
    const admin = await TestClient.signIn(getService(), loginOf('tomas'));
    const card = {
        policyID: HARBOR,
        bankName: 'vcf',
        email: loginOf('yuki'),
        cardName: 'Twice',
        encryptedCardNumber: getFreeNumbers()[0] ?? '',
    };
    const codeOf = async (command: string, fields: Record<string, string>) => (await admin.send(command, fields)).jsonCode;
    expect(await codeOf('AssignCard', {...card, email: 'mira@lumenprint.example'})).toBe(403);
    expect(await codeOf('AssignCard', {...card, encryptedCardNumber: 'other'})).toBe(403);
    // The first call takes the number and the second finds it taken. That the first still gets 200
    // also shows that the refusal for another login, sent with the same number, did not use it up.
    expect([await codeOf('AssignCard', card), await codeOf('AssignCard', card)]).toEqual([200, 403]);
    expect(
        await codeOf('AssignCard', {
            ...card,
            bankName: CHASE,
            encryptedCardNumber: getSettings()?.oAuthAccountDetails?.[CHASE]?.accountList?.at(-1) ?? '',
        }),
    ).toBe(403);
    expect(await codeOf('SyncCard', {cardID: `${BROKEN_CARD}`})).toBe(403);
});

test('newcomers get cards under whatever login they were invited by', async () => {
    const admin = await TestClient.signIn(getService(), loginOf('ilse'));
    // One newcomer is invited by phone number, the other by a second address. Each must then be
    // found under exactly that login, one for a company card and one for a virtual card.
    const [phone, secondLogin] = ['+15005550006', 'secondary@fjordpost.example'];
    const employees = JSON.stringify([{email: phone}, {email: secondLogin}]);
    await admin.send('AddMembersToWorkspace', {policyID: HARBOR, employees});
    const encryptedCardNumber = getFreeNumbers().at(-1) ?? '';
    const card = {policyID: HARBOR, bankName: 'vcf', cardName: 'First', encryptedCardNumber};
    expect((await admin.send('AssignCard', {...card, email: phone})).jsonCode).toBe(200);
    // Has to come before the code is read from `codes`, as the order for a virtual card carries
    // it.
    getService().service.accounts.sendCode(loginOf('ilse'));
    const order = {domainAccountID: FUND, limit: 100, limitType: 'fixed', cardTitle: 'Second'};
    const validateCode = getService().codes.get(loginOf('ilse')) ?? '';
    expect((await admin.send('CreateAdminIssuedVirtualCard', {...order, assigneeEmail: secondLogin, validateCode})).jsonCode).toBe(200);
});

test('cards reach admins alone, and follow a change of role', async () => {
    const {world} = getService();
    const [admin, member] = [
        await TestClient.signIn(getService(), loginOf('ilse')),
        await TestClient.signIn(getService(), loginOf('jonas')),
    ];
    // Checked before the role changes, while Jonas is still a plain member: not even the key of
    // the feeds may appear in his data.
    expect(JSON.stringify(await member.send('OpenApp', {}))).not.toContain(FEEDS_KEY);
    const told: unknown[] = [];
    // Notes for each update of the feeds key whether it brought a value or took it away. It has to
    // listen before the first change of role.
    world.onUpdate(
        (accountID, {data}) => accountID === 5105 && told.push(...data.filter(({key}) => key === FEEDS_KEY).map(({value}) => !!value)),
    );
    for (const role of ['admin', 'user']) {
        await admin.send('UpdateWorkspaceMembersRole', {policyID: HARBOR, employees: JSON.stringify([{email: loginOf('jonas'), role}])});
    }
    // Becoming an admin brings the feeds once, and losing the role takes them away once.
    expect(told).toEqual([true, false]);
});

test("the export follows a card's account, also once the card was taken back", async () => {
    const {world} = getService();
    const [admin, reportID] = [await TestClient.signIn(getService(), loginOf('ilse')), '4200000000000201'];
    // The card called Printing may be gone by now, so any card left on the feed will do.
    const cardID = getNewCard()?.cardID ?? listCards(getList('vcf'))[0]?.cardID ?? 0;
    // Gives the workspace an accounting connection and puts one expense of this card on the
    // report, so that the export has something to book.
    world.change((change) => {
        change.merge(`policy_${HARBOR}`, connectedTo('quickbooksOnline', 'ilse'));
        change.merge(`transactions_${reportID}01`, {cardID, reimbursable: false});
    });
    // The account is set while the card is still assigned. The card is then taken back before the
    // export, which must nevertheless name that account.
    await admin.send('SetCardExportAccount', {cardID, exportAccountDetails: JSON.stringify({[EXPORT_KEY]: '2110 Travel card'})});
    await admin.send('UnassignCard', {cardID});
    await admin.send(WRITE_COMMANDS.REPORT_EXPORT, {
        reportIDList: reportID,
        connectionName: 'quickbooksOnline',
        optimisticReportActions: '{}',
    });
    expect(JSON.stringify(world.shared(`reportActions_${reportID}`))).toContain('went to 2110 Travel card');
});
