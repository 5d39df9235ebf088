import {Blob} from 'node:buffer';
import {BroadcastChannel} from 'node:worker_threads';
import {afterEach, beforeAll, expect, onTestFinished, test, vi} from 'vitest';
import {READ_COMMANDS} from '@src/constants/commands';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Request, RequestConflictResolver} from '@src/types/lodex/Request';
import {seeded} from '../../../../tests/seeded';
import {createSmallDisk} from '../../../../tests/smallDisk';
import {readStoredKeys} from '../../../../tests/readStoredKeys';
import {WITHOUT_SCREENS} from '../../../../tests/withoutScreens';
import {answerWhileOpen, dividePlatform, whileOpen} from './Frame';
import {openWindow} from './TrialWindow';
import {EXPENSE, TrialService} from './TrialService';
import type {Fate} from './TrialService';

/**
 * Two windows of one person change records at random, while somebody else does too, the lead passes, requests and answers are lost, come
 * late or are refused, the service is out of order for a while or ends the session, the account is loaded anew, or can't be, and the disk has
 * no room for waiting writes or for anything. At any of these moments windows close or crash, and start anew, now and then on what an earlier
 * version has left. For more of it:
 *
 *     ROAD_SEEDS=1-1000 npm run unit -- server/trial
 */
const [FIRST_SEED = 1, LAST_SEED = 12] = (process.env.ROAD_SEEDS ?? '').split('-').filter(Boolean).map(Number);
const IS_LONG_RUN = LAST_SEED - FIRST_SEED > 100;
const STEPS = 25;

/** All waiting of the client passes this much faster. */
const HURRY = 50;
let hurry = HURRY;

const POLICY = 'policy_1';
const CATEGORIES = 'policyCategories_1';
const REPORT = 'report_1';
const DRAFT = 'reportDraftComment_1';
const SET_ASIDE = 'networkSetAsideRequests';
const LAST_UPDATE_ID = 'LodexUpdatesLastUpdateIDAppliedToClient';
const FIELDS = ['name', 'description', 'outputCurrency'] as const;
const NAMES = ['Food', 'Ink', 'Rent'] as const;
/** Each expense has a digit of the total to itself, so that any which is counted twice shows. */
const MAX_EXPENSES = 14;
const DIGITS = [1, 4, 9] as const;
/** What the disk refuses while it is full for some: all that waits, and an expense that is in no story. */
const NEVER_STORED = `${EXPENSE}77` as const;
const WITHOUT_ROOM = ['networkRequestQueue#', NEVER_STORED];

const PATIENCE = {timeout: 20_000, interval: 20};

const realTimeout = globalThis.setTimeout;
const pause = (time: number) => new Promise((resolve) => realTimeout(resolve, time));

const openSignOutWindow = (name: string) =>
    openWindow(name, async () => {
        const {startReportChat} = await import('@src/libs/actions/reports/ReportChatActions/start');
        startReportChat();
        const {connect} = await import('@src/libs/actions/people/Delegate');
        const {clearLodexAndResetApp, openApp, reconnectApp} = await import('@src/libs/actions/platform/App');
        const {startSession} = await import('@src/libs/actions/people/startSession');
        const {joinParts} = await import('@src/libs/server/clientParts');
        const {takeWritesUp} = await import('@src/libs/server/Network/setAside');
        const session = startSession();
        joinParts({...WITHOUT_SCREENS, ...session});
        return {clearLodexAndResetApp, connect, openApp, reconnectApp, resetToSignedOutState: session.resetToSignedOutState, takeWritesUp};
    });
type TrialWindow = Awaited<ReturnType<typeof openSignOutWindow>>;

let windows: TrialWindow[];
let service: TrialService;
/** The accounts of others that somebody acts in, by their tokens. */
const accounts = new Map<string, TrialService>();
let random: () => number;
/** Each value is written once, so that any can be traced. */
let written = new Set<unknown>();
let strangers: unknown[] = [];
/** How many requests are on their way. */
let answering = 0;
/** What the windows have asked for. */
let asked: string[] = [];
/** The newest words of a text that is edited again and again, in one window only. */
let edited: string | undefined;
let expenseCount = 0;
/** Takes nothing at all while it is full. */
let disk: ReturnType<typeof createSmallDisk>;
/** Whether the disk has no room for some things, and whether there was no room for something in this story. */
let isDiskFull = false;
let wasDiskFull = false;
/** Whether the account was loaded once more in this story. */
let wasEmptied = false;
/** What the windows tell each other late. */
let heldNotices: Array<() => void> | undefined;
/** What each window has shown in each field, one after the other. */
const shown = new Map<string, string[]>();
/** What happened, for when it ends badly. */
let story: string[] = [];

const pick = <Item>(items: readonly Item[]): Item => items[Math.floor(random() * items.length)] as Item;

afterEach(({task}) => {
    if (task.result?.state === 'fail') {
        console.error(story.join('\n'));
    }
});

beforeAll(async () => {
    vi.stubGlobal('BroadcastChannel', BroadcastChannel);
    disk = createSmallDisk();
    disk.lacksRoomFor = (key) => isDiskFull && WITHOUT_ROOM.some((start) => key.startsWith(start));
    dividePlatform();
    vi.stubGlobal('setTimeout', (step: () => void, time = 0, ...rest: unknown[]) =>
        realTimeout(whileOpen(step), time / hurry, ...(rest as [])),
    );
    const texts = new Map<string, string>();
    vi.stubGlobal('localStorage', {
        getItem: (key: string) => texts.get(key) ?? null,
        setItem: (key: string, newValue: string) => {
            texts.set(key, newValue);
            const tell = () => window.dispatchEvent(new StorageEvent('storage', {key, newValue}));
            if (heldNotices) {
                heldNotices.push(tell);
            } else {
                tell();
            }
        },
        removeItem: (key: string) => {
            texts.delete(key);
            window.dispatchEvent(new StorageEvent('storage', {key, newValue: null}));
        },
    });
    const send = async (url: string, {body, method}: {body?: FormData; method?: string}) => {
        const command = /api\/(\w+)/.exec(url)?.[1] ?? '';
        if (method === 'head' || command === 'Log' || !body) {
            return Response.json({jsonCode: 200});
        }
        answering += 1;
        await pause(random() * 6);
        const fields = Object.fromEntries([...body].map(([name, value]) => [name, String(value as string)]));
        const answer = (accounts.get(String(fields.authToken)) ?? service).send(command, fields);
        const outcome = await answer.then(
            async (response) => response.clone().text(),
            () => 'nothing',
        );
        story.push(`${command} ${fields.changes ?? fields.updateIDFrom ?? ''} gets ${outcome.slice(0, 300)}`);
        await pause(random() * (command === READ_COMMANDS.OPEN_WORKSPACE ? 40 : 6));
        answering -= 1;
        return answer;
    };
    vi.stubGlobal('fetch', (...settings: Parameters<typeof send>) => answerWhileOpen(send(...settings)));
    windows = [await openSignOutWindow('first'), await openSignOutWindow('second')];
    windows.forEach(follow);
}, 120_000);

/** Notes what a window shows, and what it never should. */
function follow({name, Lodex}: TrialWindow) {
    Lodex.connectWithoutView({
        key: POLICY,
        callback: (policy) => {
            for (const field of FIELDS) {
                const text = policy?.[field];
                if (text === undefined || written.size === 0) {
                    continue;
                }
                const before = shown.get(`${name} ${field}`) ?? [];
                // On a busy machine two windows that change one field within a moment may show the other's value once more. That is so
                // seldom that a long run tells whether it has become worse; a short one must not fail by it.
                // Nor does a window know of what the disk refuses to the other, or of what it has shown before it was emptied.
                const isTold = !service.hasRefused && !service.hasLostNews && !wasDiskFull && !wasEmptied;
                const shouldStay = IS_LONG_RUN && before.at(-1)?.startsWith(name) && isTold;
                if (text !== before.at(-1)) {
                    story.push(`${name} shows ${text}`);
                    shown.set(`${name} ${field}`, [...before, text]);
                }
                if (!written.has(text)) {
                    strangers.push(text);
                } else if (shouldStay && before.slice(0, -1).includes(text)) {
                    strangers.push(`${text} again`);
                }
            }
        },
    });
    // The other window's records come one after the other, and both may change one expense at once: a total may be off for a moment.
    let wrongTotals: string[] = [];
    Lodex.connectWithoutView({
        key: REPORT,
        callback: (report) => {
            const {reportID, total = 0, transactionCount = 0} = report ?? {};
            const shown = `a total of ${total} for ${transactionCount}`;
            story.push(`${name} shows ${shown}`);
            // Until it has been loaded again there is no report on which anybody could see it.
            const isRight = !reportID || (/^[0149]+$/.test(`${total}`) && `${total}`.replaceAll('0', '').length === transactionCount);
            wrongTotals = isRight || service.hasLostNews ? [] : [...wrongTotals, shown];
            strangers.push(...wrongTotals.slice(4));
        },
    });
    Lodex.connectWithoutView({
        key: 'session',
        callback: (session) => story.push(`${name} is ${session?.email ?? 'signed out'}`),
    });
    Lodex.connectWithoutView({
        key: CATEGORIES,
        callback: (categories) =>
            story.push(
                `${name} shows ${JSON.stringify(Object.values(categories ?? {}).map(({name: text, errors}) => text + (errors ? '!' : '')))}`,
            ),
    });
}

/** A value that nobody has written before. */
function write(prefix: string): string {
    const text = `${prefix} ${written.size}`;
    written.add(text);
    return text;
}

function changeOf(author: string): LodexUpdate {
    const chance = random();
    if (chance < 0.15) {
        // Comes back to what it was, as a text never does.
        return {lodexMethod: 'merge', key: POLICY, value: {requiresTag: random() < 0.5}};
    }
    if (chance < 0.7) {
        return {lodexMethod: 'merge', key: POLICY, value: {[pick(FIELDS)]: write(author)}};
    }
    const entry = random() < 0.4 ? null : {name: write(author), enabled: random() < 0.5};
    return {lodexMethod: 'merge', key: CATEGORIES, value: {[pick(NAMES)]: entry}};
}

/** What a command says, of which the service must hear. */
function carry(change: LodexUpdate) {
    const changes = JSON.stringify([change]);
    asked.push(changes);
    return {changes} as never;
}

const amountOf = (transactionID: string) => pick(DIGITS) * 10 ** Number(transactionID);

function newExpense() {
    expenseCount += 1;
    return {transactionID: `${expenseCount}`, reportID: '1', amount: amountOf(`${expenseCount}`)};
}

/** Gives an expense another amount. While the account is loaded anew there is no report on which anybody could see one. */
function changeAmount({Lodex, API}: TrialWindow) {
    const expense = pick(Object.values(Lodex.getCached(EXPENSE) ?? {}).filter((known) => known?.pendingAction !== 'delete'));
    const {reportID, total = 0} = Lodex.getCached(REPORT) ?? {};
    if (!expense || !reportID) {
        return;
    }
    const key = `${EXPENSE}${expense.transactionID}` as const;
    const amount = amountOf(expense.transactionID);
    void API.write(
        'UpdateMoneyRequestAmountAndCurrency',
        carry({lodexMethod: 'merge', key, value: {amount}}),
        API.joinUpdates(
            API.optimisticMerge(key, {amount}, {pendingFields: ['amount']}),
            API.optimisticMerge(REPORT, {total: total - expense.amount + amount}),
        ),
    );
}

/** Adds an expense, or removes one. */
function changeExpenses({Lodex, API}: TrialWindow) {
    const {reportID, total = 0, transactionCount = 0} = Lodex.getCached(REPORT) ?? {};
    const known = Object.values(Lodex.getCached(EXPENSE) ?? {}).filter((expense) => expense?.pendingAction !== 'delete');
    const gone = random() < 0.4 || expenseCount === MAX_EXPENSES ? pick(known) : undefined;
    if (!reportID || (!gone && expenseCount === MAX_EXPENSES)) {
        return;
    }
    const expense = gone ?? newExpense();
    const key = `${EXPENSE}${expense.transactionID}` as const;
    const direction = gone ? -1 : 1;
    void API.write(
        'RequestMoney',
        carry({lodexMethod: 'merge', key, value: gone ? null : expense}),
        API.joinUpdates(
            API.optimisticMerge(key, gone ? {pendingAction: 'delete'} : {...expense, pendingAction: 'add'}),
            API.optimisticMerge(REPORT, {
                total: total + direction * expense.amount,
                transactionCount: transactionCount + direction,
            }),
        ),
    );
}

/** Now and then a change goes into the last write that has not left yet, as that of a message does. */
const goWithLast = (changes: string): RequestConflictResolver => ({
    checkAndFixConflictingRequest: (requests) => {
        const last = requests.at(-1);
        // What a deletion is followed by would end with it.
        const isOpen = last?.command === 'UpdateWorkspaceDescription' && !last.isRollback && !/null/.test(last.data?.changes as string);
        const joined = isOpen && JSON.stringify([...JSON.parse(last.data?.changes as string), ...JSON.parse(changes)]);
        return {
            conflictAction: joined
                ? {type: 'replace', index: requests.length - 1, request: {...last, data: {...last.data, changes: joined}}}
                : {type: 'push'},
        };
    },
});

/** Changes a record in one window, the way actions do. */
function act({name, API, Lodex}: TrialWindow) {
    const change = changeOf(name);
    story.push(`${name} writes ${JSON.stringify(change.value)}`);
    const [[field, value] = ['', undefined]] = Object.entries(change.value as Record<string, unknown>);
    const isNew = change.key === CATEGORIES && !!value && !Lodex.getCached(CATEGORIES)?.[field];
    const entry = isNew ? {...value, errors: null, pendingAction: 'add'} : (value ?? {pendingAction: 'delete'});
    void API.write(
        'UpdateWorkspaceDescription',
        carry(change),
        API.optimisticMerge(
            change.key as typeof POLICY,
            {[field]: entry},
            {
                ...(change.key === POLICY && {pendingFields: [field]}),
                error: 'common.genericErrorMessage',
            },
        ),
        random() < 0.3 && !isNew ? goWithLast(JSON.stringify([change])) : {},
    );
}

/** Of edits that wait only the newest is sent. */
function edit({name, API}: TrialWindow) {
    edited = write('edit');
    story.push(`${name} writes ${edited}`);
    const change = {description: edited};
    void API.writeReplacingMatch(
        'UpdateComment',
        {changes: JSON.stringify([{lodexMethod: 'merge', key: REPORT, value: change}])} as never,
        API.optimisticMerge(REPORT, change),
    );
}

/** Another account, of which nothing is known yet. */
function beginAccount(accountID: number) {
    written = new Set();
    strangers = [];
    asked = [];
    edited = undefined;
    shown.clear();
    service = new TrialService(accountID);
    service.records = {
        [POLICY]: Object.fromEntries(FIELDS.map((field) => [field, write('seed')])),
        [CATEGORIES]: Object.fromEntries(NAMES.map((name) => [name, {name: write('seed'), enabled: true}])),
        [REPORT]: {reportID: '1', total: 0, transactionCount: 0},
    };
    expenseCount = 0;
    [disk.isFull, isDiskFull, wasDiskFull, wasEmptied] = [false, false, false, false];
    service.push = (record, exceptSocketID) => {
        story.push(`told: ${JSON.stringify(record)}`);
        for (const {name, hear} of windows) {
            if (name !== exceptSocketID) {
                realTimeout(() => hear(structuredClone(record), accountID), random() * 8);
            }
        }
    };
}

const getAccountIDs = () => windows.map(({Lodex}) => Lodex.getCached('session')?.accountID);

async function openAccount(accountID: number) {
    const [{Lodex, openApp}] = windows as [TrialWindow];
    const session = {accountID, email: `${accountID}@harborandpine.studio`, authToken: `${accountID}`, errors: null};
    const credentials = {autoGeneratedLogin: 'device', autoGeneratedPassword: 'secret'};
    await Promise.all([Lodex.merge('session', session), Lodex.merge('credentials', credentials)]);
    await vi.waitFor(() => expect(getAccountIDs()).toEqual([accountID, accountID]), PATIENCE);
    windows.forEach(({subscribeToUserEvents}) => subscribeToUserEvents());
    await openApp();
}

async function signIn(accountID: number) {
    story = [];
    beginAccount(accountID);
    accounts.set(`${accountID}`, service);
    await openAccount(accountID);
    await settle();
}

/** Nothing of an account stays, neither in a window nor on the disk. */
const untilLeft = () =>
    vi.waitFor(async () => {
        const keys = [POLICY, LAST_UPDATE_ID, 'networkRequestQueue'] as const;
        expect(getAccountIDs()).toEqual([undefined, undefined]);
        expect(windows.flatMap(({Lodex}) => [Lodex.getCached(POLICY), Lodex.getCached(LAST_UPDATE_ID)])).toEqual(Array(4).fill(undefined));
        expect((await readStoredKeys()).filter((key) => keys.some((name) => name === key))).toEqual([]);
    }, PATIENCE);

/** By then both windows have tried a disk again that was full. */
const untilStoredAgain = () => pause((20 * 2000) / HURRY);

/** The service ends the session, maybe while the disk is full, and its user comes back. */
async function endSession(accountID: number) {
    story.push('the session ends');
    wasEmptied = true;
    isDiskFull = false;
    disk.isFull = false;
    service.chooseFate = () => 'is lost';
    act(pick(windows));
    // What only one of them knows may have been replaced in the other one, and would come back beside what is newer.
    await vi.waitFor(() => {
        const [first, second] = windows.map(({PersistedRequests}) => PersistedRequests.getWriteIDs());
        expect(first).toEqual(second);
    }, PATIENCE);
    service.isSessionOver = true;
    service.chooseFate = () => 'arrives';
    disk.isFull = random() < 0.5;
    story.push(disk.isFull ? 'the disk takes nothing' : 'the disk takes all');
    await vi.waitUntil(() => getAccountIDs().includes(undefined), PATIENCE);
    disk.isFull = false;
    await untilLeft();
    await vi.waitUntil(() => answering === 0, PATIENCE);
    // Nobody types a code before that.
    await untilStoredAgain();
    service.isSessionOver = false;
    story.push('its user comes back');
    await openAccount(accountID);
}

const isMark = (name: string) => ['errors', 'errorFields', 'pendingAction', 'pendingFields'].includes(name);

/** Without what only says how a change stands. A new entry that was refused is there for its error only. */
function plain(value: unknown): unknown {
    if (typeof value !== 'object' || value === null) {
        return value;
    }
    const members = Object.entries(value).filter(
        ([name, member]) =>
            !isMark(name) && !((member as {errors?: unknown} | null)?.errors && !Object.hasOwn(service.records[CATEGORIES] ?? {}, name)),
    );
    return Object.fromEntries(members.map(([name, member]) => [name, plain(member)]));
}

/** What the writes that wait say, on disk and in the windows that are left. */
async function findWaiting(): Promise<LodexUpdate[]> {
    const stored = (await disk.use((store) => store.getAll())) as Array<
        (Partial<Request> & {request?: Request; author?: string}) | undefined
    >;
    // What was set aside for another account stays there
    const isOfAnother = (author?: string) => author !== undefined && Number.parseInt(author, 10) !== service.accountID;
    const requests = [
        ...stored.filter((entry) => !isOfAnother(entry?.author)).map((entry) => entry?.request ?? entry),
        ...windows.flatMap(({PersistedRequests}) => PersistedRequests.getList()),
    ];
    return requests.flatMap((request) => JSON.parse((request?.data?.changes as string | undefined) ?? '[]') as LodexUpdate[]);
}

/**
 * Windows close, also while the disk is full, and open again once there is room: nothing has gone but what no disk and no other window knew.
 */
async function startAnew(closing: readonly TrialWindow[], meanwhile = () => Promise.resolve()) {
    // The browser asks before it closes a window that has something to store. A full disk may last too long for that.
    const isHeldOpen = () => !window.dispatchEvent(new Event('beforeunload', {cancelable: true}));
    await vi.waitUntil(() => disk.isFull || isDiskFull || !isHeldOpen(), PATIENCE);
    const isSudden = random() < 0.5;
    story.push(`${closing.map(({name}) => name).join(' and ')} ${isSudden ? 'crashed' : 'closed'}`);
    closing.forEach(({close}) => close(isSudden));
    windows = windows.filter((window) => !closing.includes(window));
    if (windows.length === 0) {
        disk.closeLog();
    }
    await vi.waitUntil(() => answering === 0, PATIENCE);
    const waiting = await findWaiting();
    const known = new Set([...service.heard, ...waiting.map((change) => JSON.stringify([change]))]);
    asked = asked.filter((changes) => known.has(changes));
    const reports = [service.records[REPORT], ...waiting.filter(({key}) => key === REPORT).map(({value}) => value)];
    edited = (reports as Array<{description?: string}>).findLast(({description}) => description)?.description;
    story.push(`${waiting.length} changes wait: ${JSON.stringify(waiting)}`);
    wasEmptied = true;
    await meanwhile();
    disk.isFull = false;
    isDiskFull = false;
    for (const {name} of closing) {
        const opened = await openSignOutWindow(name);
        windows = [...windows, opened].toSorted((one, other) => one.name.localeCompare(other.name));
        follow(opened);
        expect(await opened.Lodex.get('session'), 'who is signed in').toHaveProperty('authToken');
        opened.subscribeToUserEvents();
        opened.reconnectApp(opened.Lodex.getCached(LAST_UPDATE_ID));
        void opened.Lodex.getAllKeys().then(opened.takeWritesUp);
    }
}

const isAccountMissing = () => windows.some(({Lodex}) => Lodex.getCached('isOpenAppFailureModalOpen'));

/** The account can't be loaded for now, and somebody else goes on in it until the client is started anew. */
async function missAccount() {
    story.push('the account can not be loaded');
    service.chooseFate = (command) => (command === 'OpenApp' ? 'meets an outage' : 'arrives');
    await pick(windows).clearLodexAndResetApp();
    await vi.waitUntil(isAccountMissing, PATIENCE);
    service.change([changeOf('colleague')]);
    await pause(10);
    await startAnew(windows);
}

/** The client is updated. The version before has left a write that waits, and what was set aside when a session ended. */
async function update(accountID: number) {
    const leave = (): Request => {
        const {changes}: {changes: string} = carry(changeOf('before'));
        const writeID = `${accountID} ${asked.length}`;
        return {command: 'UpdateWorkspaceDescription', writeID, data: {changes, apiRequestType: 'write', idempotencyKey: writeID}};
    };
    const draft = [
        {lodexMethod: 'set', key: 'keptFile_1', value: new Blob(['picture'])},
        {lodexMethod: 'set', key: DRAFT, value: 'Half a thought'},
    ];
    await startAnew(windows, async () => {
        await disk.use((store) => store.put([leave()], 'networkRequestQueue'));
        await disk.use((store) => store.put({[accountID]: [{request: leave(), changes: []}, {changes: draft}]}, SET_ASIDE));
    });
    await vi.waitFor(() => {
        for (const {Lodex} of windows) {
            expect(Lodex.getCached(DRAFT)).toBe('Half a thought');
            expect(Lodex.getCached(SET_ASIDE)?.filter(({author}) => author === `${accountID}`) ?? []).toEqual([]);
        }
    }, PATIENCE);
}

async function settle() {
    service.chooseFate = () => 'arrives';
    disk.isFull = false;
    await Promise.all(windows.map(({waitForIdle}) => waitForIdle()));
    if (isAccountMissing()) {
        await startAnew(windows);
    }
    await vi.waitFor(async () => {
        await Promise.all(windows.map(({waitForIdle}) => waitForIdle()));
        await windows.find(({isLeader}) => isLeader())?.fetchPendingUpdates();
        for (const {Lodex, PersistedRequests} of windows) {
            expect(PersistedRequests.getLength()).toBe(0);
            const keys = [POLICY, CATEGORIES, REPORT] as const;
            expect(keys.map((key) => plain(Lodex.getCached(key) ?? {}))).toEqual(keys.map((key) => plain(service.records[key] ?? {})));
            // What the service has doesn't stand there as refused
            const known = Object.keys(service.records[CATEGORIES] ?? {});
            const categories = Lodex.getCached(CATEGORIES);
            expect(known.filter((name) => categories?.[name]?.pendingAction)).toEqual([]);
        }
    }, PATIENCE);
    expect(asked.filter((changes) => !service.heard.has(changes))).toEqual([]);
    const {description} = service.records[REPORT] as {description?: string};
    expect(description).toBe(service.hasRefused ? description : edited);
}

/** Somebody goes on in another's account, and does not wait until that has loaded. */
async function moveToAnother(accountID: number) {
    if (wasDiskFull) {
        disk.isFull = false;
        isDiskFull = false;
        await untilStoredAgain();
    }
    const mover = pick(windows);
    const email = `${accountID}@harborandpine.studio`;
    const [session, credentials] = [mover.Lodex.getCached('session'), mover.Lodex.getCached('credentials')];
    const left = service;
    const tellOfLeft = () => left.change([{lodexMethod: 'merge', key: POLICY, value: {name: 'Of the account before'}}]);
    service.chooseFate = () => 'arrives';
    service.shouldRefuse = () => false;
    beginAccount(accountID);
    accounts.set('restricted', service);
    const moving = mover.connect({email, delegatedAccess: {delegators: [{email}]}, credentials, session});
    // What waits leaves first.
    await vi.waitFor(() => expect(windows.map(({Lodex}) => Lodex.getCached('session')?.email)).toEqual([email, email]), PATIENCE);
    story.push(`moves to ${email}`);
    // Until then they have shown the account before.
    strangers = [];
    shown.clear();
    act(mover);
    tellOfLeft();
    await moving;
    await vi.waitFor(
        () => expect(windows.map(({Lodex}) => Lodex.getCached('session')?.accountID)).toEqual([accountID, accountID]),
        PATIENCE,
    );
    tellOfLeft();
    windows.forEach(({subscribeToUserEvents}) => subscribeToUserEvents());
}

async function live(mayRefuse: boolean) {
    const troubles: readonly Fate[] = ['is lost', 'loses its answer', 'meets an outage'];
    for (let step = 0; step < STEPS; step += 1) {
        if (random() < 0.15) {
            // A page is opened on a slow line.
            pick(windows).API.read(READ_COMMANDS.OPEN_WORKSPACE, {policyID: '1'});
        }
        const chance = random();
        if (chance < 0.05) {
            edit(windows[0]!);
        } else if (chance < 0.35) {
            act(pick(windows));
        } else if (chance < 0.45) {
            changeExpenses(pick(windows));
        } else if (chance < 0.5) {
            changeAmount(pick(windows));
        } else if (chance < 0.55 && expenseCount < MAX_EXPENSES) {
            const expense = newExpense();
            service.change([{lodexMethod: 'merge', key: `${EXPENSE}${expense.transactionID}`, value: expense}]);
        } else if (chance < 0.6) {
            const known = pick(Object.keys(service.records).filter((key) => key.startsWith(EXPENSE) && service.records[key]));
            if (known) {
                service.change([{lodexMethod: 'merge', key: known, value: {amount: amountOf(known.slice(EXPENSE.length))}}]);
            }
        } else if (chance < 0.75) {
            service.change([changeOf('colleague')]);
        } else if (chance < 0.85) {
            const [trouble, share] = [pick(troubles), random()];
            service.chooseFate = () => (random() < share ? trouble : 'arrives');
            service.shouldRefuse = () => mayRefuse && random() < 0.25;
        } else if (chance < 0.93) {
            void pick(windows).lead();
        } else if (chance < 0.96) {
            isDiskFull = !isDiskFull;
            wasDiskFull = true;
            story.push(isDiskFull ? 'the disk is full' : 'the disk has room again');
        } else if (chance < 0.97) {
            story.push('the account is loaded anew');
            wasEmptied = true;
            void pick(windows).clearLodexAndResetApp();
        } else if (chance < 0.98) {
            await startAnew(random() < 0.5 ? windows : [pick(windows)]);
        } else if (chance < 0.99) {
            disk.isFull = !disk.isFull;
            wasDiskFull = true;
            story.push(disk.isFull ? 'the disk takes nothing' : 'the disk takes all again');
        } else {
            service.chooseFate = () => 'arrives';
        }
        if (random() < 0.6) {
            await pause(random() * 12);
        }
    }
}

test.each(Array.from({length: LAST_SEED - FIRST_SEED + 1}, (_, index) => FIRST_SEED + index))(
    'at the end of story %i both windows show what the service knows, and never anything else',
    // How a story goes depends on the machine, too. What one in hundreds still meets, as with a full disk, shows in a long run.
    {timeout: 120_000, retry: IS_LONG_RUN ? 0 : 1},
    async (seed) => {
        random = seeded(seed);
        await signIn(seed + 1);
        try {
            if (random() < 0.2) {
                await update(seed + 1);
            }
            if (random() < 0.2) {
                await missAccount();
            }
            // Only a refusal may bring back what was there before.
            await live(random() < 0.5);
            if (random() < 0.3) {
                await endSession(seed + 1);
                await live(false);
            }
            if (random() < 0.3) {
                await moveToAnother(seed + 1_000_000);
                await live(false);
            }
            if (random() < 0.7) {
                await settle();
            }
            expect(strangers).toEqual([]);
        } finally {
            disk.isFull = random() < 0.3;
            await pick(windows).resetToSignedOutState();
            disk.isFull = false;
            await untilLeft();
            // What waits for its author would do so in all other stories.
            await pick(windows).Lodex.set(SET_ASIDE, null);
        }
    },
);

test('news that put a value back count also where the change before them is not known yet', async () => {
    random = seeded(0);
    await signIn(1);
    const requireTag = (requiresTag: boolean) => service.change([{lodexMethod: 'merge', key: POLICY, value: {requiresTag}}]);
    requireTag(false);
    await settle();
    heldNotices = [];
    for (const [index, isRequired] of [true, false].entries()) {
        await windows[index]?.lead();
        service.push = (record) => windows[index]?.hear(record, 1);
        requireTag(isRequired);
        await vi.waitFor(() => expect(windows[index]?.Lodex.getCached(LAST_UPDATE_ID)).toBe(index + 3));
    }
    const tell = heldNotices;
    heldNotices = undefined;
    tell.forEach((notice) => notice());
    await settle();
    await windows[0]?.resetToSignedOutState();
});

test('a refused text comes back where it was typed, whichever window has sent it', async () => {
    random = seeded(0);
    await signIn(1);
    const [first, second] = windows as [TrialWindow, TrialWindow];
    await first.lead();
    service.shouldRefuse = () => true;
    const draft = {'7': {merchant: 'Pine', refusedOver: {merchant: ''}}};
    void second.API.write('UpdateMoneyRequestMerchant', {changes: '[]'} as never, {
        failureData: [{lodexMethod: 'merge', key: 'moneyRequestMerchantFormDraft', value: draft}],
    });
    await vi.waitFor(() => expect(second.Lodex.getCached('moneyRequestMerchantFormDraft')).toEqual(draft));
    await first.resetToSignedOutState();
});

test('what the disk has refused to one window goes with its account, also when another signs out', async () => {
    random = seeded(0);
    await signIn(1);
    const [first, second] = windows as [TrialWindow, TrialWindow];
    isDiskFull = true;
    await second.Lodex.merge(NEVER_STORED, {transactionID: '77'}).catch(() => undefined);
    await first.resetToSignedOutState();
    isDiskFull = false;
    await vi.waitFor(() => expect(second.Lodex.getCached(NEVER_STORED)).toBeUndefined());
});

test.each<[how: string, leave: (window: TrialWindow) => Promise<void>]>([
    ['in the account before', () => Promise.resolve()],
    ['signed out', ({resetToSignedOutState}) => resetToSignedOutState()],
])('who signs in while the disk is full goes on undisturbed by another window that is still %s', async (_how, leave) => {
    random = seeded(0);
    await signIn(1);
    const [first, second] = windows as [TrialWindow, TrialWindow];
    const drafts = ['reportDraftComment_1', 'reportDraftComment_2'] as const;
    // Here it counts which window tries the disk first, and not how busy the machine is.
    hurry = 10;
    onTestFinished(() => {
        hurry = HURRY;
    });
    disk.isFull = true;
    await second.Lodex.set(drafts[0], 'Typed in the account before');
    await first.resetToSignedOutState();
    await leave(second);
    await first.Lodex.merge('session', {accountID: 2, authToken: '2'}).catch(() => undefined);
    await first.Lodex.set(drafts[1], 'Half a thought');
    const shownDrafts = new Set<string | undefined>();
    const connections = drafts.map((key) => first.Lodex.connectWithoutView({key, callback: (draft) => shownDrafts.add(draft)}));
    disk.isFull = false;
    await vi.waitFor(() => expect(getAccountIDs()).toEqual([2, 2]), PATIENCE);
    await pause((4 * 2000) / hurry);
    connections.forEach((connection) => first.Lodex.disconnect(connection));
    expect([getAccountIDs(), first.Lodex.getCached(drafts[1]), [...shownDrafts]]).toEqual([
        [2, 2],
        'Half a thought',
        [undefined, 'Half a thought'],
    ]);
    await first.resetToSignedOutState();
    await untilLeft();
});

test('who signs out while the account is loaded anew leaves nothing of it behind', async () => {
    random = seeded(0);
    await signIn(1);
    const [first] = windows as [TrialWindow];
    await Promise.all([first.clearLodexAndResetApp(), first.resetToSignedOutState()]);
    await first.waitForIdle();
    await pause((4 * 2000) / HURRY);
    expect(getAccountIDs()).toEqual([undefined, undefined]);
    await untilLeft();
});

test('what each window could not store when the session ended on a full disk leaves when its user is back', async () => {
    random = seeded(0);
    await signIn(1);
    disk.isFull = true;
    service.chooseFate = () => 'is lost';
    windows.forEach((window) => act(window));
    service.isSessionOver = true;
    service.chooseFate = () => 'arrives';
    await vi.waitFor(() => expect(getAccountIDs()).toEqual([undefined, undefined]), PATIENCE);
    disk.isFull = false;
    await untilLeft();
    await untilStoredAgain();
    service.isSessionOver = false;
    await openAccount(1);
    await settle();
    await windows[0]?.resetToSignedOutState();
    await untilLeft();
});

test.each([
    ['the account before', 1],
    ['whoever has signed in', 2],
])('as soon as there is room again, news for %s bring into no window what was typed in the other account', async (_whom, accountID) => {
    random = seeded(0);
    await signIn(1);
    const [first, second] = windows as [TrialWindow, TrialWindow];
    // Here it counts which window stores something first, and not how busy the machine is.
    hurry = 10;
    onTestFinished(() => {
        hurry = HURRY;
    });
    disk.isFull = true;
    await second.Lodex.set('reportDraftComment_1', 'Typed by 1');
    await first.resetToSignedOutState();
    await first.Lodex.merge('session', {accountID: 2, authToken: '2'}).catch(() => undefined);
    first.subscribeToUserEvents();
    await first.Lodex.set('reportDraftComment_2', 'Typed by 2');
    const seen = new Set<string>();
    const connections = windows.map(({Lodex}) =>
        Lodex.connectWithoutView({
            key: 'reportDraftComment_',
            callback: (draft) => draft && seen.add(`${draft} shows to ${Lodex.getCached('session')?.accountID}`),
        }),
    );
    disk.isFull = false;
    windows[2 - accountID]?.hear({lastUpdateID: 9, updates: [{eventType: 'lodexApiUpdate', data: []}]}, accountID);
    await vi.waitFor(() => expect(getAccountIDs()).toEqual([2, 2]), PATIENCE);
    await pause((4 * 2000) / hurry);
    windows.forEach(({Lodex}, index) => Lodex.disconnect(connections[index]!));
    expect([...seen].toSorted()).toEqual(['Typed by 1 shows to 1', 'Typed by 2 shows to 2']);
    await first.resetToSignedOutState();
    await untilLeft();
});

test.each<[how: string, when: {isEarly?: boolean; newsCount?: number; isLast?: boolean}]>([
    ['another window has heard before it closed', {isLast: true}],
    ['another window has heard since it loaded the account', {isEarly: true}],
    ['is too long ago to be told again', {newsCount: 20}],
])('a page that answers late takes back nothing that %s', async (_how, {isEarly = false, newsCount = 0, isLast = false}) => {
    random = seeded(0);
    await signIn(1);
    const [first, second] = windows as [TrialWindow, TrialWindow];
    await second.lead();
    await vi.waitUntil(second.isLeader, PATIENCE);
    if (isEarly) {
        await vi.waitUntil(async () => {
            await second.Lodex.set(LAST_UPDATE_ID, null);
            return !first.Lodex.getCached(LAST_UPDATE_ID);
        }, PATIENCE);
    }
    let answerPage = () => {};
    const held = new Promise<void>((resolve) => {
        answerPage = resolve;
    });
    const send = service.send.bind(service);
    let isAsked = false;
    service.send = async (command, fields) => {
        const answer = await send(command, fields);
        if (command === READ_COMMANDS.OPEN_WORKSPACE) {
            isAsked = true;
            await held;
        }
        return answer;
    };
    // Nothing but the page tells of it.
    service.records = {...service.records, [REPORT]: {...(service.records[REPORT] as object), description: 'Of the page'}};
    first.API.read(READ_COMMANDS.OPEN_WORKSPACE, {policyID: '1'});
    await vi.waitUntil(() => isAsked, PATIENCE);
    if (isEarly) {
        await second.openApp();
        await second.waitForIdle();
    }
    service.change([{lodexMethod: 'merge', key: CATEGORIES, value: {Food: null, Ink: {name: 'Late'}}}]);
    for (let count = 0; count < newsCount; count += 1) {
        service.change([{lodexMethod: 'merge', key: POLICY, value: {name: write('colleague')}}]);
    }
    const getNames = () => Object.values(first.Lodex.getCached(CATEGORIES) ?? {}).map(({name}) => name);
    await vi.waitFor(() => expect(getNames()).toEqual(['Late', 'seed 5']), PATIENCE);
    if (isLast) {
        second.close(false);
        await vi.waitUntil(first.isLeader, PATIENCE);
    }
    answerPage();
    await vi.waitUntil(() => answering === 0, PATIENCE);
    await first.fetchPendingUpdates();
    await vi.waitUntil(() => first.Lodex.getCached(REPORT)?.description === 'Of the page', PATIENCE);
    expect(getNames()).toEqual(['Late', 'seed 5']);
    if (isLast) {
        windows = [first, await openSignOutWindow('second')];
    }
    await first.resetToSignedOutState();
    await untilLeft();
});

test('what the service has told while the disk was full is on it before the number of what came later', async () => {
    random = seeded(0);
    await signIn(1);
    const [first, second] = windows as [TrialWindow, TrialWindow];
    await second.lead();
    second.close(false);
    await vi.waitUntil(first.isLeader, PATIENCE);
    // Somebody may close the window before it tries the disk again.
    hurry = 10;
    onTestFinished(() => {
        hurry = HURRY;
    });
    const readDisk = (key: string) => disk.use<unknown>((store) => store.get(key));
    disk.isFull = true;
    service.change([{lodexMethod: 'merge', key: POLICY, value: {name: 'Early'}}]);
    await vi.waitUntil(() => first.Lodex.getCached(LAST_UPDATE_ID) === 2, PATIENCE);
    disk.isFull = false;
    service.change([{lodexMethod: 'merge', key: REPORT, value: {description: 'Late'}}]);
    await vi.waitUntil(async () => (await readDisk(LAST_UPDATE_ID)) === 3, {timeout: 5000, interval: 2});
    expect(await readDisk(POLICY)).toMatchObject({name: 'Early'});
});
