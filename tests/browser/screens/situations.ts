/*
 * Defines the starting points from which the screen tests look at the app. Each situation changes
 * the service's records where it needs more than the seed, opens or signs in a page and hands that
 * page back. Records are changed before the page opens wherever that works, so that its first load
 * already finds them; account states that signing in would disturb are applied afterwards and
 * followed by a reload. Small factories build the variants that differ only in such data. The
 * finished objects are constants, and the tour groups its stops by their identity, so a situation
 * must be shared and not built anew for each stop.
 */
import fs from 'node:fs';
import {toMerged} from 'es-toolkit';
import type {Page} from 'playwright-core';
import {expect} from 'vitest';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Account} from '@src/types/lodex/people/Account';
import type {ConnectionName} from '@src/types/lodex/workspaces/PolicyConnection';
import {connectedTo} from '../../../service/seed/connectedTo';
import {TestClient} from '../../../service/TestClient';
import {PAGES} from '../harness';
import type {setUpClient} from '../harness';
import {HARBOR, ILSE} from '../workspaces/workspacePage';
import {DOMAIN_ID, ILSE_ID, NGOZIS_CHAT, PHYSICAL_CARD, ROOM, SAME_SHUTTLE, SHUTTLE} from './records';
import {readDisk, readSealed} from '../pageState';
import {untilStarted} from './visit';

/**
 * Derived from the harness, so a change to what setUpClient returns is checked against every
 * situation here.
 */
export type Client = ReturnType<typeof setUpClient>;

/** Who looks at a screen, and what their company has beyond the seed. */
export interface Situation {
    /**
     * Ends a test title after "accessible for", so it has to read as a noun phrase.
     */
    name: string;
    /**
     * Resolves as soon as there is a page to work with. The tour itself still waits for the app to
     * have started, so an implementation need not do so.
     */
    enter: (client: Client) => Promise<Page>;
}

const {POLICY, REPORT, DOMAIN, TRANSACTION} = LODEXKEYS.DARUZUZION;

/**
 * The sign-up and the later change of the account's state must use the same login, or the state
 * would land on an account other than the one in the window.
 */
const COLLEAGUE = 'nora@harborandpine.studio';
export const TASK = '7001';
export const SPLIT_ENTRY = '7004';

/**
 * Only the beginning and the ending of the built file's name are fixed, so the folder is searched:
 * test-receipt-abc.png would give /assets/test-receipt-abc.png. This runs while the module loads,
 * so the pages must have been built by then.
 */
export const PICTURE_ADDRESS = `/assets/${fs.readdirSync(`${PAGES}/assets`).find((name) => /^test-receipt.*png$/.test(name))}`;

export const OWNER: Situation = {name: 'the owner', enter: (client) => client.signIn()};
export const CUSTOMER: Situation = {name: 'the owner of a young workspace', enter: (client) => client.signIn('mira@lumenprint.example')};
export const NEWCOMER: Situation = {name: 'a newcomer', enter: (client) => client.signUp('nora@fjordpost.example')};
export const NEW_COLLEAGUE: Situation = {name: 'a new colleague', enter: (client) => client.signUp(COLLEAGUE)};

export const SIGNED_OUT: Situation = {
    name: 'nobody',
    // Nobody signs in here, so the login field is awaited as the sign that the app has settled on
    // its signed-out state.
    async enter(client) {
        const page = await client.open();
        await page.getByLabel('Phone or email').waitFor();
        return page;
    },
};

export const VISITOR: Situation = {
    name: 'a visitor of a public room',
    async enter(client) {
        // The room has to be public before the page opens, because the visitor has no account that
        // could give access to it.
        client.service.world.change((change) => change.merge(`${REPORT}${ROOM}`, {visibility: 'public'}));
        const page = await client.open(`r/${ROOM}`);
        // A message from the room proves that its content has arrived, not just its frame. Without
        // first(), Playwright would refuse the wait if the text stood in two places.
        await page.getByText('Rail strike on Friday').first().waitFor();
        return page;
    },
};

/** Only the desktop app is handed files from outside; what it leaves in the store is put there by other means. */
export const SHARING_A_FILE: Situation = {
    name: 'the owner, who shares a file',
    async enter(client) {
        // The address points at a picture served along with the pages, so the app can really load
        // what it is told was shared.
        const file = {uri: PICTURE_ADDRESS, name: 'receipt.png', mimeType: 'image/png', type: 'image/png', size: 20_000};
        client.service.world.change((change) => change.setOwn(ILSE_ID, LODEXKEYS.SHARE_TEMP_FILE, file));
        const page = await client.signIn();
        // A page that comes before it would say that there is nothing to share
        await expect.poll(() => readDisk(page, LODEXKEYS.SHARE_TEMP_FILE)).toBeTruthy();
        return page;
    },
};

/**
 * The keys of the records are complete store keys. All of them are merged in one change before
 * signing in, so fields that are not named keep their seeded values.
 */
const ownerWith = (name: string, records: Record<string, object>): Situation => ({
    name: `the owner, with ${name}`,
    enter(client) {
        client.service.world.change((change) => Object.entries(records).forEach(([key, fields]) => change.merge(key, fields)));
        return client.signIn();
    },
});

export const WITH_UNLIKE_DUPLICATES = ownerWith('duplicates that differ in all they can', {
    [`${TRANSACTION}${SHUTTLE}`]: {taxCode: 'id_STANDARD'},
    [`${TRANSACTION}${SAME_SHUTTLE}`]: {
        merchant: 'Shuttle to the airport',
        category: 'Airfare',
        comment: {comment: 'The way back'},
        taxCode: 'id_REDUCED',
        billable: true,
        reimbursable: false,
    },
});

/**
 * The extra settings are merged deeply beneath the connection's own name: options given for
 * netsuite end up at connections.netsuite.options, beside what connectedTo supplies. toMerged
 * returns a new object and leaves both inputs as they were.
 */
const connected = (name: ConnectionName, more = {}) =>
    ownerWith(name, {[`${POLICY}${HARBOR}`]: toMerged(connectedTo(name, 'ilse'), {connections: {[name]: more}})});

export const WITH_INTACCT = connected('intacct');
export const WITH_NETSUITE = connected('netsuite', {
    options: {
        config: {syncOptions: {customLists: [{listName: 'Vehicles', internalID: '1', transactionFieldID: 'vehicle', mapping: 'TAG'}]}},
    },
});

/** The seed leaves these for people to try out. */
export const WITH_EVERYTHING: Situation = {
    name: 'the owner, with a task, a split bill, a new card, a verified domain and every setting switched on',
    async enter(client) {
        // This second client talks to the service without a browser, so the task and the bill
        // exist before the page is signed in.
        const ilse = await TestClient.signIn(client.service, ILSE);
        // The two shares of 2100 add up to the bill's amount of 4200. The list travels as JSON
        // text within the command.
        const splits = JSON.stringify([ILSE_ID, 5106].map((accountID) => ({accountID, amount: 2100})));
        const bill = {transactionID: '7003', reportActionID: SPLIT_ENTRY, amount: 4200, currency: 'USD', created: '2026-03-04', splits};
        const task = {taskReportID: TASK, parentReportID: NGOZIS_CHAT, parentReportActionID: '7002', htmlTitle: 'Order the posters'};
        const replies = [await ilse.send('CreateTask', task), await ilse.send('SplitBill', {...bill, reportID: NGOZIS_CHAT})];
        // A refused command fails here, with its reply in the message, and not later as a screen
        // that lacks its record.
        expect(replies).toMatchObject([{jsonCode: 200}, {jsonCode: 200}]);
        client.service.world.change((change) => {
            change.mergeOwn(ILSE_ID, LODEXKEYS.CARD_LIST, {[PHYSICAL_CARD]: {state: CONST.TALLIVO_CARD.STATE.NOT_ACTIVATED}});
            change.mergeOwn(ILSE_ID, `${DOMAIN}${DOMAIN_ID}`, {validated: true});
            change.merge(`${POLICY}${HARBOR}`, {
                shouldShowAutoApprovalOptions: true,
                shouldShowAutoReimbursementLimitOption: true,
                receiptPartners: {uber: {enabled: true}},
            });
        });
        return client.signIn();
    },
};

type AccountState = Pick<Account, 'validated' | 'requiresTwoFactorAuth' | 'needsTwoFactorAuthSetup'>;

/** Signing in would undo these states or stop at them, so the account comes into them afterwards. */
const whose = (person: Situation, login: string, name: string, state: AccountState): Situation => ({
    name: `${person.name}, whose ${name}`,
    async enter(client) {
        const page = await person.enter(client);
        // The state may only be changed once the app has started, since the requests of signing in
        // could still overwrite it.
        await untilStarted(page);
        const {world, service} = client.service;
        const accountID = service.accounts.find(login) ?? 0;
        // The state goes into the account's private record and into the record its windows
        // receive, in a single change, so the two agree.
        world.change((change) => {
            service.accounts.changePrivate(change, accountID, state);
            change.mergeOwn(accountID, LODEXKEYS.ACCOUNT, state);
        });
        // Cutting off the braces turns {"validated":false} into "validated":false, which can be
        // found inside the larger stored account. Reloading before it is stored would start the
        // app from the old state.
        await expect.poll(() => readSealed(page, LODEXKEYS.ACCOUNT)).toContain(JSON.stringify(state).slice(1, -1));
        // The app now starts with the state in place, as it would for somebody who comes back
        // later.
        await page.reload();
        return page;
    },
});

export const UNVALIDATED = whose(OWNER, ILSE, 'login is not validated', {validated: false});
export const UNVALIDATED_COLLEAGUE = whose(NEW_COLLEAGUE, COLLEAGUE, 'login is not validated', {validated: false});
export const LOCKED: Situation = {
    name: 'the owner, whose account is locked',
    // Unlike the account states above, the lock is set before signing in, so no reload is needed.
    enter(client) {
        client.service.world.change((change) => change.mergeOwn(ILSE_ID, LODEXKEYS.NVP_PRIVATE_LOCK_ACCOUNT_DETAILS, {isLocked: true}));
        return client.signIn();
    },
};
export const WITH_SECOND_FACTOR = whose(OWNER, ILSE, 'account has a second factor', {requiresTwoFactorAuth: true});
export const OWING_SECOND_FACTOR = whose(OWNER, ILSE, 'company demands a second factor', {needsTwoFactorAuthSetup: true});
