// @vitest-environment node
import {assert, beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {
    clearPersonalDetailsErrors,
    setPersonalDetailsAndRevealTallivoCard,
    updatePersonalDetailsAndShipTallivoCards,
} from '@src/libs/actions/people/PersonalDetailsActions/cardHolder';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {getCardListKey, isActiveCard, isTallivoCard, listCards} from '@src/libs/cards/CardUtils';
import {readFromLodexDatabase} from '@src/libs/store/StoreDump';
import {fieldsAt} from '../../../../service/store/records';
import {TestClient} from '../../../../service/TestClient';
import {getService, loginOf, startSignedInClient, switchPerson, untilAnswered} from '../../../../tests/signedInClient';
import {testWholeActions} from '../../../../tests/wholeAction';
import * as holder from './ownCards';
import * as admin from './tallivoCards';

/**
 * These pairs match by position: HARBOR is the workspace whose cards lie under FUND, and LUMEN the
 * one whose settings lie under LUMEN_FUND.
 */
const [HARBOR, LUMEN] = ['7A10C0FFEE0D1E01', '7A10C0FFEE0D1E02'];
const [FUND, LUMEN_FUND] = [910_001, 910_002];
const [PHYSICAL, VIRTUAL] = [81_000_001, 81_000_002];
/**
 * The phone number is typed without a country prefix. The shipping case expects it back from the
 * store as +12015550123.
 */
const DETAILS = {
    legalFirstName: 'Zofia',
    legalLastName: 'Wójcik',
    dob: '1990-04-02',
    phoneNumber: '2015550123',
    addressLine1: '48 Cannery Wharf',
    addressLine2: '',
    city: 'Portland',
    state: 'OR',
    zipPostCode: '97201',
    country: 'US',
};

/**
 * Reads the fund's list, as an admin sees it. Cards that are no longer active drop out, so a case
 * can prove a removal by absence.
 */
const issued = () => listCards(Lodex.getCached(getCardListKey(FUND, 'Tallivo Card'))).filter(isActiveCard);
const cardOf = (cardID: number) => issued().find((card) => card.cardID === cardID);
/**
 * Reads the list of whoever is signed in. The order counts, because cases pick the first entry as
 * the oldest card and newestOwnCard picks the last.
 */
const ownCards = () => listCards(Lodex.getCached(LODEXKEYS.CARD_LIST)).filter((card) => isTallivoCard(card) && isActiveCard(card));
const newestOwnCard = () => ownCards().at(-1) ?? assert.fail('No card');
const settingsOf = (fundID: number) => Lodex.getCached(`${LODEXKEYS.DARUZUZION.PRIVATE_TALLIVO_CARD_SETTINGS}${fundID}`);

/**
 * The service has to send the code before it can be looked up. Without an argument the code is for
 * the person signed in at that moment, so cases call this inside `run`, after the switch to their
 * `as` person.
 */
function newCode(login = Lodex.getCached(LODEXKEYS.SESSION)?.email ?? '') {
    getService().service.accounts.sendCode(login);
    return getService().codes.get(login) ?? '';
}

/**
 * Changes the service's records and not the client's cache, so that the service itself knows the
 * account when a command names it.
 */
function giveBusinessAccount(accountID: number, bankAccountID: number) {
    const account = {methodID: bankAccountID, accountData: {bankAccountID, type: 'BUSINESS', state: 'OPEN'}};
    getService().world.change((change) => change.mergeOwn(accountID, LODEXKEYS.BANK_ACCOUNT_LIST, {[bankAccountID]: account}));
}

/**
 * The title is the same as the card type, which lets later cases tell the cards apart by title
 * alone.
 */
const issue = (cardType: 'physical' | 'virtual') =>
    admin.issueTallivoCard(FUND, HARBOR, 'US', newCode(), {
        assigneeEmail: loginOf('zofia'),
        cardType,
        limit: 30_000,
        limitType: 'monthly',
        cardTitle: cardType,
    });
/**
 * Gathers the entry names of all shared chats into one list, so a case can check that an entry was
 * written without knowing which chat received it.
 */
const allEntryTypes = () =>
    getService()
        .world.vault.entries('shared', 'reportActions_')
        .flatMap(([, entries]) => Object.values(entries as Record<string, {actionName: string}>).map(({actionName}) => actionName));

// Vitest runs a function that beforeAll returns once the tests are over, so returning `stop` is
// what shuts the client down.
beforeAll(async () => (await startSignedInClient()).stop);

// The order of the cases matters, as they share one service. The two cards issued here are
// shipped, reported and replaced further down, and the tests after this list start from what
// remains.
testWholeActions([
    {
        name: 'changing a limit',
        // Both numbers come from the caller. The action doesn't work out the available spend from
        // the limit, so 50,000 and 41,250 must show exactly as given.
        run: () => admin.updateTallivoCardLimit(FUND, PHYSICAL, 50_000, 41_250),
        shows: () => expect(cardOf(PHYSICAL)).toMatchObject({availableSpend: 41_250, nameValuePairs: {unapprovedExpenseLimit: 50_000}}),
        dismiss: () => admin.clearTallivoCardError(FUND, PHYSICAL),
    },
    {
        name: 'renaming a card',
        run: () => admin.updateTallivoCardTitle(FUND, VIRTUAL, 'Fonts'),
        shows: () => expect(cardOf(VIRTUAL)?.nameValuePairs?.cardTitle).toBe('Fonts'),
        dismiss: () => admin.clearTallivoCardError(FUND, VIRTUAL),
    },
    {
        name: 'changing the type of a limit',
        run: () => admin.updateTallivoCardLimitType(FUND, VIRTUAL, 'fixed'),
        shows: () => expect(cardOf(VIRTUAL)?.nameValuePairs?.limitType).toBe('fixed'),
        dismiss: () => admin.clearTallivoCardError(FUND, VIRTUAL),
    },
    {
        name: 'deactivating a card',
        run: () => admin.deactivateCard(FUND, cardOf(PHYSICAL) ?? assert.fail()),
        // Both lists are searched because deactivateCard takes the card out of each one that holds
        // it, and an admin can be the holder as well.
        shows: () => expect([...issued(), ...ownCards()].map(({cardID}) => cardID)).not.toContain(PHYSICAL),
        dismiss: () => admin.clearTallivoCardError(FUND, PHYSICAL),
    },
    {
        name: 'asking for more credit',
        // The action only marks the settings as loading and can't foresee the new limit, so there
        // is no `shows`. The amount is checked once the service has accepted: 3,000,000 less
        // 61,410 is 2,938,590.
        run: () => admin.requestTallivoCardLimitIncrease(FUND),
        dismiss: () => admin.clearCardSettingsError(FUND),
        accepted: () => expect(settingsOf(FUND)?.remainingLimit).toBe(3_000_000 - 61_410),
    },
    {
        name: 'settling daily',
        run: () => admin.updateSettlementFrequency(FUND, 'daily'),
        isSilent: true,
        shows: () => expect(settingsOf(FUND)?.monthlySettlementDate).toBeFalsy(),
    },
    {
        name: 'settling monthly',
        run: () => admin.updateSettlementFrequency(FUND, 'monthly'),
        isSilent: true,
        // Checked after acceptance and not in `shows`, because the client first writes its own
        // current time. The date wanted here is the first of a month at midnight.
        accepted: () => expect(settingsOf(FUND)?.monthlySettlementDate).toMatch(/-01 00:00/),
    },
    {
        name: 'changing the settlement account',
        // The bank account must exist at the service before the settings can point to it, hence
        // the step ahead of `run`.
        prepare: () => giveBusinessAccount(5101, 7002),
        run: () => admin.updateSettlementAccount(settingsOf(FUND)?.domainName ?? '', FUND, 7002),
        shows: () => expect(settingsOf(FUND)?.paymentBankAccountID).toBe(7002),
        dismiss: () => admin.clearCardSettingsError(FUND),
    },
    {
        name: 'issuing a virtual card',
        run: () => issue('virtual'),
        ignore: ['issueNewTallivoCard_'],
        accepted: () => {
            // The 30,000 is the limit that `issue` orders with, still wholly available. A virtual
            // card is at state 3 straight away, while the physical one in the next case is at 2.
            expect(issued().at(-1)).toMatchObject({accountID: 5102, state: 3, availableSpend: 30_000, nameValuePairs: {isVirtual: true}});
            expect(allEntryTypes()).toContain('CARDISSUEDVIRTUAL');
        },
    },
    {
        name: 'issuing a physical card',
        run: () => issue('physical'),
        ignore: ['issueNewTallivoCard_'],
        accepted: () => {
            // The physical card waits at state 2 with an entry about the missing address. The next
            // case supplies that address and finds the card at state 4.
            expect(issued().at(-1)?.state).toBe(2);
            expect(allEntryTypes()).toContain('CARDMISSINGADDRESS');
        },
    },
    {
        name: 'giving the shipping details',
        as: 'zofia',
        run: () => updatePersonalDetailsAndShipTallivoCards(DETAILS, newCode(), 1),
        dismiss: clearPersonalDetailsErrors,
        accepted: () => {
            expect(newestOwnCard().state).toBe(4);
            expect(Lodex.getCached(LODEXKEYS.PRIVATE_PERSONAL_DETAILS)?.phoneNumber).toBe('+12015550123');
        },
    },
    {
        name: 'reporting fraud',
        as: 'zofia',
        run: () => holder.reportVirtualTallivoCardFraud(ownCards()[0] ?? assert.fail(), newCode()),
        // The virtual card was issued first, so it is entry 0. Reporting it removes it and adds a
        // new virtual card at the end, which turns the order into physical, virtual.
        accepted: () => expect(ownCards().map(({nameValuePairs}) => nameValuePairs?.cardTitle)).toEqual(['physical', 'virtual']),
    },
    {
        name: 'reporting a stolen card',
        as: 'zofia',
        // Entry 0 is now the physical card. It goes, the virtual one stays at state 3, and the
        // replacement joins the end at state 4, as it still has to be activated.
        run: () => holder.requestReplacementTallivoCard(ownCards()[0]?.cardID ?? 0, 'stolen', newCode()),
        accepted: () => expect(ownCards().map(({state}) => state)).toEqual([3, 4]),
    },
    {
        name: 'beginning a programme',
        as: 'mira',
        prepare: () => giveBusinessAccount(5201, 7003),
        run: () => admin.configureTallivoCardsForPolicy(LUMEN, 7003),
        // The command names the workspace, but its error is kept under the fund, so the dismissal
        // needs the other ID.
        dismiss: () => admin.clearCardSettingsError(LUMEN_FUND),
        accepted: () => expect(settingsOf(LUMEN_FUND)?.paymentBankAccountID).toBe(7003),
    },
    {
        name: 'reconciling continuously',
        as: 'mira',
        run: () => admin.toggleContinuousReconciliation(LUMEN_FUND, true, 'quickbooksOnline'),
        isSilent: true,
    },
]);

test('a card and its settings still say that a change was refused once a later one is accepted', async () => {
    await switchPerson('ilse');
    const {faults} = getService();
    // Each fault strikes once and only for its own command, so the second change to the same
    // record goes through.
    faults.fail({jsonCode: 400}, {command: 'UpdateTallivoCardTitle', times: 1});
    faults.fail({jsonCode: 400}, {command: 'UpdateCardSettlementAccount', times: 1});
    // All four are sent before any answer is awaited. Each action clears older errors when it is
    // called, so the refusals arrive after that clearing and must outlast the acceptances that
    // follow them.
    admin.updateTallivoCardTitle(FUND, VIRTUAL, 'Paper');
    admin.updateTallivoCardLimitType(FUND, VIRTUAL, 'monthly');
    admin.updateSettlementAccount('', FUND, 7002);
    admin.requestTallivoCardLimitIncrease(FUND);
    await untilAnswered();
    expect(cardOf(VIRTUAL)?.nameValuePairs?.limitType).toBe('monthly');
    expect([cardOf(VIRTUAL), settingsOf(FUND)].map((record) => getLatestErrorMessage(record?.errors))).toEqual([
        'common.genericErrorMessage',
        'common.genericErrorMessage',
    ]);
});

test('a damaged card works until its replacement is activated, whose PIN enters no dump', async () => {
    await switchPerson('zofia');
    // This is the replacement from the stolen card case, at state 4 until the next line activates
    // it.
    const damaged = newestOwnCard();
    await holder.activatePhysicalTallivoCard(damaged.lastFourPAN ?? '', damaged.cardID);
    // A second order takes the place of the first
    for (let order = 0; order < 2; order += 1) {
        // A new code is needed for each order, since the action spends the one it is given.
        holder.requestReplacementTallivoCard(damaged.cardID, 'damaged', newCode());
        await untilAnswered();
    }
    const {cardID, lastFourPAN = ''} = newestOwnCard();
    // The virtual card, the damaged one, still active, and a single replacement. Had the second
    // order been added to the first, there would be four.
    expect(ownCards().map(({state}) => state)).toEqual([3, 3, 4]);

    await holder.activatePhysicalTallivoCard('none', cardID);
    // The service's own reason is shown and not the generic error, because the message that gives
    // a reason is the newer one.
    expect(getLatestErrorMessage(newestOwnCard().errors)).toBe('activateCardPage.error.thatDidNotMatch');
    await holder.activatePhysicalTallivoCard(lastFourPAN, cardID);
    // Activation closes the damaged card, so the replacement is the only physical card left.
    expect(ownCards().filter(({nameValuePairs}) => !nameValuePairs?.isVirtual)).toMatchObject([{cardID, state: 3}]);
    expect(Lodex.getCached(LODEXKEYS.ACTIVATED_CARD_PIN)).toMatch(/^\d{4}$/);
    // The line above proves that the PIN is in the cache. Without that, its absence from the dump
    // would prove nothing.
    expect(await readFromLodexDatabase()).not.toHaveProperty(LODEXKEYS.ACTIVATED_CARD_PIN);
});

test('a card abroad shows its number only to a known holder with the right code', async () => {
    await switchPerson('ilse');
    // The country is changed at the service, which is where the reveal is decided. The code in the
    // first attempt is right, so the refusal can only be about the holder's details.
    getService().world.change((change) =>
        change.merge(getCardListKey(FUND, 'Tallivo Card'), {[VIRTUAL]: {nameValuePairs: {feedCountry: 'GB'}}}),
    );
    await expect(holder.revealVirtualCardDetails(VIRTUAL, newCode())).rejects.toMatchObject({
        translationKey: 'cardPage.missingPrivateDetails',
    });
    await expect(setPersonalDetailsAndRevealTallivoCard(DETAILS, 'wrong', 1, VIRTUAL)).rejects.toMatchObject({
        translationKey: 'validateCodeForm.error.incorrectMagicCode',
    });
    const {pan} = await setPersonalDetailsAndRevealTallivoCard(DETAILS, newCode(), 1, VIRTUAL);
    expect(pan).toMatch(/^\d{12}1146$/);
    // The details were stored by the call before, so the plain reveal that failed at first now
    // succeeds and gives the same number.
    expect((await holder.revealVirtualCardDetails(VIRTUAL, newCode())).pan).toBe(pan);
    // Pending answers have to be in before the dump is read, or a number that was written late
    // would be missed.
    await untilAnswered();
    expect(JSON.stringify(await readFromLodexDatabase())).not.toContain(pan);
});

test('neither a member nor a delegate gets at a card, and a member who is removed loses theirs', async () => {
    // Each person gets a client and session of their own, so commands go straight to the service
    // and the checks of the ordinary client play no part.
    const [ilse, zofia, jonas] = await Promise.all(
        ['ilse', 'zofia', 'jonas'].map((name) => TestClient.signIn(getService(), loginOf(name))),
    );
    assert(ilse && zofia && jonas);
    await ilse.send('AddDelegate', {delegateEmail: loginOf('jonas'), role: 'all', validateCode: newCode(loginOf('ilse'))});
    // From here on Jonas's client sends the restricted token, so his commands are made as a
    // delegate of Ilse.
    jonas.authToken = String((await jonas.send('ConnectAsDelegate', {to: loginOf('ilse')})).restrictedToken);

    // One body holds the fields for all five commands, so the same object can be sent with each of
    // them.
    const order = {
        cardID: VIRTUAL,
        domainAccountID: FUND,
        assigneeEmail: loginOf('jonas'),
        limit: 100,
        limitType: 'fixed',
        cardTitle: 'Mine',
    };
    const commands = [
        'RevealTallivoCardDetails',
        'ReportVirtualTallivoCardFraud',
        'UpdateTallivoCardLimit',
        'Card_Deactivate',
        'CreateAdminIssuedVirtualCard',
    ];
    // The second name says whose code is sent. Jonas acts for Ilse and so sends hers: with a code
    // that is right, the 403 has to come from who is asking.
    for (const [client, owner] of [
        [zofia, 'zofia'],
        [jonas, 'ilse'],
    ] as const) {
        for (const command of commands) {
            expect((await client.send(command, {...order, validateCode: newCode(loginOf(owner))})).jsonCode).toBe(403);
        }
    }
    const zofiasCard = issued().find(({accountID}) => accountID === 5102)?.cardID ?? assert.fail();
    // Even the admin who may manage this card can't see its number, though her code is right.
    expect((await ilse.send('RevealTallivoCardDetails', {cardID: zofiasCard, validateCode: newCode(loginOf('ilse'))})).jsonCode).toBe(403);

    await ilse.send('DeleteMembersFromWorkspace', {policyID: HARBOR, emailList: loginOf('zofia')});
    // The card is read from Zofia's records at the service. It stays there as closed and isn't
    // erased.
    expect(fieldsAt(getService().world.view(5102, LODEXKEYS.CARD_LIST), `${zofiasCard}`).state).toBe(CONST.TALLIVO_CARD.STATE.CLOSED);
});

test('issuing a card begins with nothing that was typed for an earlier one, and leaves the refused limit of another in its form', async () => {
    const draft = LODEXKEYS.FORMS.ISSUE_NEW_TALLIVO_CARD_FORM_DRAFT;
    // Two kinds of leftovers are mixed on purpose: the refused limit of a card must survive, while
    // the title and the limit typed for an issue must go.
    const refused = {'Limit cardID=1': {limit: '500', refusedOver: {limit: '100'}}};
    await Lodex.set(draft, {...refused, cardTitle: 'Fuel', 'Issue policyID=1': {limit: '900'}});
    admin.startIssuingCardTo(HARBOR, loginOf('jonas'));
    // Polled, because the action starts its writes to the store without waiting for them.
    await expect.poll(() => Lodex.getCached(draft)).toEqual(refused);
});
