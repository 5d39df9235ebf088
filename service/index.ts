import fs from 'node:fs';
import type {AddressInfo} from 'node:net';
import os from 'node:os';
import path from 'node:path';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {LODEX_METHOD, PUSHER_EVENT, MULTI_EVENT_TYPE} from '@src/constants/wire';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {authenticatorCode, markClosedAccounts, newSecret} from './Accounts';
import {startSyncRunner} from './commands/accounting';
import {startFeedReviews} from './commands/cards/feedReviews';
import {Faults} from './Faults';
import {Files} from './files/Files';
import {startHarvester} from './harvester';
import {createServer} from './http';
import {Realtime} from './Realtime';
import {startAccountReviews} from './commands/payments/corpay';
import {fieldsAt} from './store/records';
import {startScanner} from './scanning';
import {plantSeed, type SeedName} from './seed';
import {mendOwnCharges} from './seed/ownCards';
import {Service} from './Service';
import {isVisible} from './chats/chats';
import {nameMakers} from './chats/policyRooms';
import {startValetor} from './chats/valetor';
import {hasRoomFor, Vault} from './store/Vault';
import {World} from './store/World';

export interface ServiceOptions {
    /** 0 takes any free port. */
    port?: number;
    /** Where the records live. Without one they go with the service. */
    dataFolder?: string;
    /** What a new data folder begins with. */
    seed?: SeedName;
    /** Prints nothing, magic codes included; tests read them from `codes`. */
    quiet?: boolean;
    /** How long the support agent takes for an answer, the scan of a receipt, and two stages of a sync, in milliseconds. */
    answerDelay?: number;
}

/** Clients tell their user of new entries that show; changes to older ones carry only some fields. */
function markNews(update: LodexUpdate): LodexUpdate & {shouldNotify?: boolean} {
    const isNews =
        update.lodexMethod === LODEX_METHOD.MERGE &&
        update.key.startsWith(LODEXKEYS.DARUZUZION.REPORT_ACTIONS) &&
        Object.values(fieldsAt(update.value)).every((action) => 'actionName' in fieldsAt(action)) &&
        Object.values(fieldsAt(update.value)).some(isVisible);
    return isNews ? {...update, shouldNotify: true} : update;
}

/**
 * Starts the service that the client talks to in development and in tests.
 *
 *     const service = await startService({seed: 'company', quiet: true});
 *     service.codes.get('ilse@harborandpine.studio');
 *     service.faults.fail({status: 500}, {command: 'AddComment', times: 1});
 *     await service.stop();
 */
export async function startService({port = 0, dataFolder, seed = 'company', quiet = false, answerDelay = 1500}: ServiceOptions = {}) {
    const folder = dataFolder ?? fs.mkdtempSync(path.join(os.tmpdir(), 'service-'));
    const say = quiet ? () => {} : (line: string) => console.log(line);
    const vault = new Vault(folder);
    const world = new World(vault);
    if (vault.isNew) {
        plantSeed(world, seed);
        vault.save();
    } else {
        // What finds no room on the disk waits for another start
        hasRoomFor(() => {
            mendOwnCharges(world);
            nameMakers(world);
            markClosedAccounts(world);
        });
    }
    // Connections end with the service, so its secret need not outlive it.
    const realtime = new Realtime(newSecret());
    const faults = new Faults();
    const service = new Service(world, realtime, new Files(path.join(folder, 'files')), say);
    const stopValetor = startValetor(service, answerDelay);
    const stopScanner = startScanner(service, answerDelay);
    const stopReviews = startAccountReviews(service, answerDelay * 8);
    const stopFeedReviews = startFeedReviews(service, answerDelay * 3);
    const stopHarvester = startHarvester(service);
    const stopSyncs = startSyncRunner(service, answerDelay / 2);

    world.onUpdate((accountID, {lastUpdateID, data}, exceptSocketID) => {
        const updates = [{eventType: MULTI_EVENT_TYPE.LODEX_API_UPDATE, data: data.map(markNews)}];
        const record = {lastUpdateID, previousUpdateID: lastUpdateID - 1, updates};
        void realtime.sendToAccount(accountID, PUSHER_EVENT.MULTIPLE_EVENTS, record, exceptSocketID);
    });

    const server = createServer(service, faults);
    // Long enough that a busy moment does not end a connection under its next request.
    server.keepAliveTimeout = 120_000;
    server.on('upgrade', (request, socket, head) => realtime.upgrade(request, socket, head));
    await new Promise<void>((resolve, reject) => {
        server.once('error', reject);
        server.listen(port, '127.0.0.1', resolve);
    });
    const address = server.address() as AddressInfo;
    const accountOf = (login: string) => service.accounts.find(login) ?? 0;

    return {
        port: address.port,
        url: `http://127.0.0.1:${address.port}`,
        /** Every command as it arrived. */
        journal: service.journal,
        /** The last magic code of each login. */
        codes: service.accounts.codes,
        /** Errors, silence and held replies on demand. */
        faults,
        world,
        service,

        /** What an authenticator app would show for this person now. */
        twoFactorCode: (login: string) => authenticatorCode(service.accounts.private(accountOf(login))?.twoFactorSecret ?? ''),
        /** Ends the tokens of one login, or all: the next command gets 407. */
        expireTokens: (login?: string) => {
            world.change((change) => service.accounts.expireTokens(change, login === undefined ? undefined : accountOf(login)));
        },
        /** Ends the magic codes that have been sent. */
        expireCodes: () => service.accounts.expireCodes(),
        /** A record as the person with this login sees it. */
        record: (login: string, key: string) => world.view(accountOf(login), key),
        dropConnections: () => realtime.dropConnections(),
        /** Asks a person's clients to load everything again. */
        askToReconnect: (login: string) =>
            realtime.sendToAccount(accountOf(login), PUSHER_EVENT.MULTIPLE_EVENTS, {
                updates: [{eventType: MULTI_EVENT_TYPE.RECONNECT_APP, data: []}],
            }),

        async stop() {
            stopValetor();
            stopScanner();
            stopReviews();
            stopFeedReviews();
            stopHarvester();
            stopSyncs();
            faults.clear();
            realtime.dropConnections();
            server.closeAllConnections();
            await new Promise((resolve) => server.close(resolve));
            vault.close();
            if (!dataFolder) {
                fs.rmSync(folder, {recursive: true, force: true});
            }
        },
    };
}

export type RunningService = Awaited<ReturnType<typeof startService>>;
