// @vitest-environment node
import {afterAll, afterEach, beforeAll, expect, test} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {seeded} from '../../tests/seeded';
import {startService, type RunningService} from '../index';
import {TestClient} from '../TestClient';
import {fieldsAt} from './records';

/**
 * Random stories in chats, held against plain rules. Whether somebody opens a chat, hears from it, searches it or loads its files, they
 * must always get what these rules say. `READING_SEEDS=1-500` plays more of them.
 */
const [FIRST_SEED = 1, LAST_SEED = 10] = (process.env.READING_SEEDS ?? '').split('-').filter(Boolean).map(Number);
const STEPS = 40;
/** What people mostly do in their chats. */
const OFTEN = ['write', 'write', 'reply', 'reply', 'openOrClose'];
const HARBOR = '7A10C0FFEE0D1E01';

/**
 * What is kept of a message. Its word holds the ID of its entry, not the text that was written,
 * and its file the address from which the attachment is loaded.
 */
interface Message {
    word: string;
    author: string;
    file: string;
    isDeleted?: boolean;
}
/**
 * The test's own model of a chat. Steps change it along with the service, and the rules are worked
 * out from it and from who is in the workspace.
 */
interface Chat {
    reportID: string;
    kind: 'room' | 'group' | 'thread' | 'task';
    /**
     * Whoever reads the chat above reads this one too, at any depth.
     */
    above?: Chat;
    /**
     * Compared by identity, so it has to be the very object that stands in the list of messages.
     */
    on?: Message;
    /**
     * Set for rooms only. Without it a chat is open to nobody from outside, and is read through
     * its people or the chat above.
     */
    visibility?: string;
    /** Who was invited, wrote there, or has the task, and did not leave. Who only looks in reads for as long as the chat is open to them. */
    people: Set<string>;
    /** Who wrote a task, and who has it. */
    owners: string[];
    /** Those of them who had to go and have looked into it again since. It is still theirs, so it stays open to them. */
    returned: Set<string>;
}

const logins = {
    ilse: 'ilse@harborandpine.studio',
    jonas: 'jonas@harborandpine.studio',
    ngozi: 'ngozi@harborandpine.studio',
    priya: 'priya@harborandpine.studio',
    mira: 'mira@lumenprint.example',
};
const everybody = Object.keys(logins) as Array<keyof typeof logins>;

let service: RunningService;
let random = seeded(0);
let chats: Chat[] = [];
let messages: Array<{chat: Chat; message: Message}> = [];
/**
 * Who is in the workspace right now. Restricted rooms are open to exactly these.
 */
let members = new Set<string>();
let story: string[] = [];
/**
 * Not reset between stories: they share one service, so IDs have to go on rising. The first is
 * 900001.
 */
let lastID = 900_000;
const clients = new Map<string, TestClient>();
/** Of each person's delegate, who may send whatever that person may. */
const delegates = new Map<string, TestClient>();
const tokens = new Map<string, string>();
/** What each person's clients were told in this step. */
const told = new Map<string, string>();

const isOpen = (person: string, {visibility}: Chat) => visibility === 'public' || (visibility === 'restricted' && members.has(person));
/**
 * Climbs until a chat has nothing above it. A task in a thread of a public room is thus read by
 * everybody, whoever is in the task.
 */
const reads = (person: string, chat: Chat): boolean =>
    chat.people.has(person) || chat.returned.has(person) || isOpen(person, chat) || (!!chat.above && reads(person, chat.above));
/** Whoever is in its thread has a message too. */
const readsMessage = (person: string, chat: Chat, message: Message) =>
    !message.isDeleted && (reads(person, chat) || chats.some(({on, people}) => on === message && people.has(person)));

/** Whoever can't read on after they have gone is out of what hangs below, too, but for their own tasks. */
function goOut(person: string, chat: Chat) {
    // Both entries have to go before the question below, since either of them alone would still
    // count as reading.
    chat.people.delete(person);
    chat.returned.delete(person);
    if (!reads(person, chat)) {
        // An owned task is skipped together with whatever hangs below it, because the descent
        // stops there. Somebody who still reads the chat, such as a public room, keeps their
        // places below.
        chats.filter(({above, owners}) => above === chat && !owners.includes(person)).forEach((below) => goOut(person, below));
    }
}

const pick = <Item>(items: readonly Item[]): Item => items[Math.floor(random() * items.length)] as Item;
/**
 * Gives undefined while there is no chat of that kind, so callers have to check.
 */
const pickOf = (kind: Chat['kind']) => pick<Chat | undefined>(chats.filter((chat) => chat.kind === kind));
const newID = () => `${(lastID += 1)}`;
const idOf = (person: string) => service.service.accounts.find(logins[person as keyof typeof logins]) ?? 0;

/**
 * Three in ten commands, on average, go through the delegate and are held to the same rules. Each
 * call draws a random number, so one more or one fewer shifts all later picks of a seed.
 */
async function send(who: string, command: string, parameters: Record<string, string | File>) {
    const isDelegate = random() < 0.3;
    const reply = await (isDelegate ? delegates : clients).get(who)?.send(command, parameters);
    const {file: _file, ...shown} = parameters;
    story.push(`${who}${isDelegate ? ' by their delegate' : ''} ${command} ${JSON.stringify(shown)} ${reply?.jsonCode}`);
    return reply?.jsonCode === 200;
}
/**
 * What the caller gives is spread last, so the owners of a task replace the empty default.
 */
const addChat = (chat: Omit<Chat, 'owners' | 'returned'> & {owners?: string[]}) => chats.push({owners: [], returned: new Set(), ...chat});

async function write(who: string, chat: Chat) {
    // The ID is made first and the text takes the same number: 900001 goes with word900001.
    const [reportActionID, word] = [newID(), `word${lastID}`];
    const file = new File([word], 'a.txt', {type: 'text/plain'});
    const reportComment = `${word} <mention-here>@here</mention-here>`;
    const isDone = await send(who, 'AddTextAndAttachment', {reportID: chat.reportID, reportActionID, reportComment, file});
    expect(isDone).toBe(reads(who, chat));
    if (!isDone) {
        return;
    }
    // The address of the file is made by the service, so it is read from the stored entry.
    const entry = fieldsAt(service.world.shared(`reportActions_${chat.reportID}`), reportActionID);
    messages.push({chat, message: {word: reportActionID, author: who, file: /\/files\/[^"]+/.exec(JSON.stringify(entry))?.[0] ?? ''}});
    const others = everybody.filter((person) => person !== who);
    // Somebody counts as called when the last mention in their view of the report has the time of
    // this very entry.
    const isCalled = (person: string) =>
        fieldsAt(service.world.view(idOf(person), `${LODEXKEYS.DARUZUZION.REPORT}${chat.reportID}`)).lastMentionedTime === entry.created;
    // A call to all reaches those in the chat except its writer, and not those who merely read it
    // from outside.
    expect(others.filter(isCalled)).toEqual(others.filter((person) => chat.people.has(person)));
    // Whoever writes is in the chat from now on, so the next line expects that they were told of
    // their message as well.
    chat.people.add(who);
    expect([...chat.people].filter((person) => !told.get(person)?.includes(reportActionID))).toEqual([]);
}

/**
 * Each step sends a command and then makes the same change in the model, in most cases only if the
 * command succeeded. Steps take what they need of the person, chat and other person, and some pick
 * their own.
 */
const STEPS_BY_NAME: Record<string, (who: string, chat: Chat, other: string) => Promise<void>> = {
    write,
    async makeRoom(who) {
        const [reportID, visibility] = [newID(), pick(['private', 'restricted', 'public'])];
        const isDone = await send(who, 'AddWorkspaceRoom', {reportID, policyID: HARBOR, reportName: `#room${reportID}`, visibility});
        expect(isDone).toBe(members.has(who));
        if (isDone) {
            addChat({reportID, kind: 'room', visibility, people: new Set([who])});
        }
    },
    async makeGroup(who, _chat, other) {
        const reportID = newID();
        await send(who, 'OpenReport', {reportID, emailList: logins[other as keyof typeof logins], chatType: 'group'});
        addChat({reportID, kind: 'group', people: new Set([who, other])});
    },
    async reply(who) {
        // A message gets one thread at most, and a deleted one gets none.
        const found = messages.filter(({message}) => !message.isDeleted && !chats.some(({on}) => on === message));
        if (found.length === 0) {
            return;
        }
        const {chat, message} = pick(found);
        const reportID = newID();
        const {author} = message;
        const emailList = [author, who].map((person) => logins[person as keyof typeof logins]).join(',');
        const isDone = await send(who, 'OpenReport', {reportID, parentReportActionID: message.word, emailList});
        expect(isDone).toBe(reads(who, chat));
        if (isDone) {
            // Whoever replies is not in the thread yet: opening it is only looking in, and writing
            // there adds them. The author is in it unless they have lost the chat above.
            addChat({reportID, kind: 'thread', above: chat, on: message, people: new Set(reads(author, chat) ? [author] : [])});
        }
    },
    async addTask(who, chat, other) {
        const [taskReportID, parentReportActionID] = [newID(), newID()];
        const assignee = logins[other as keyof typeof logins];
        const task = {taskReportID, parentReportID: chat.reportID, parentReportActionID, htmlTitle: 'Tidy up', assignee};
        // A task is not put below another task; the command is not even sent then.
        if (chat.kind !== 'task' && (await send(who, 'CreateTask', task))) {
            // The assignee is in the task even if they don't read the chat above, so the task
            // alone is open to them.
            addChat({reportID: taskReportID, kind: 'task', above: chat, people: new Set([who, other]), owners: [who, other]});
        }
    },
    async handOver(_who, _chat, other) {
        const task = pickOf('task');
        const [author = '', former = ''] = task?.owners ?? [];
        const assignee = logins[other as keyof typeof logins];
        const ids = {taskReportID: task?.reportID ?? '', editedTaskReportActionID: newID()};
        if (task && (await send(author, 'EditTaskAssignee', {...ids, assignee}))) {
            task.owners = [author, other];
            // The new owners are set first, so a former assignee who wrote the task or gets it
            // again stays. With ilse and jonas as owners, a handover to priya sends jonas out.
            [former].filter((person) => !task.owners.includes(person)).forEach((person) => goOut(person, task));
            task.people.add(other);
        }
    },
    async invite(who, chat, other) {
        const isDone = await send(who, chat.kind === 'group' ? 'InviteToGroupChat' : 'InviteToRoom', {
            reportID: chat.reportID,
            inviteeEmails: logins[other as keyof typeof logins],
        });
        // Whoever reads a chat may invite to it, also without being in it, but nobody can be
        // invited to a task.
        expect(isDone).toBe(chat.kind !== 'task' && reads(who, chat));
        if (isDone) {
            chat.people.add(other);
        }
    },
    async remove(who, chat, other) {
        const people = {targetAccountIDs: `${idOf(other)}`, accountIDList: `${idOf(other)}`};
        const command = chat.kind === 'group' ? 'RemoveFromGroupChat' : 'RemoveFromRoom';
        // Removing somebody who is not in the chat may succeed and still changes nothing. Going
        // out regardless would wrongly take them from the threads below.
        if ((await send(who, command, {reportID: chat.reportID, ...people})) && chat.people.has(other)) {
            goOut(other, chat);
        }
    },
    async leave(who, chat) {
        const isDone = await send(who, chat.kind === 'group' ? 'LeaveGroupChat' : 'LeaveRoom', {reportID: chat.reportID});
        expect(isDone).toBe(chat.kind !== 'task' && reads(who, chat));
        if (isDone) {
            goOut(who, chat);
        }
    },
    async openOrClose() {
        const room = pickOf('room');
        const visibility = pick(['private', 'restricted', 'public']);
        // Taken before the change, since afterwards nobody can tell who has lost the room.
        const readers = everybody.filter((person) => room && reads(person, room));
        if (room && (await send('ilse', 'UpdateRoomVisibility', {reportID: room.reportID, visibility}))) {
            room.visibility = visibility;
            if (visibility === 'private') {
                room.people.add('ilse');
            }
            // Only those who could read the room and no longer can go out, which also takes them
            // from its threads. Those who were invited stay.
            readers.filter((person) => !reads(person, room)).forEach((person) => goOut(person, room));
        }
    },
    async hireOrDismiss(_who, _chat, other) {
        const login = logins[other as keyof typeof logins];
        // The first sends the commands for the workspace and the second never joins or leaves it
        // here, so only the other three come and go.
        if (other === 'ilse' || other === 'mira') {
            return;
        }
        // Deleting tells whether they were a member: if so they are dismissed, otherwise they are
        // hired.
        if (members.delete(other)) {
            await send('ilse', 'DeleteMembersFromWorkspace', {policyID: HARBOR, emailList: login});
            // The topmost chat decides: a thread in a room belongs to the workspace, one in a
            // group does not.
            const isOfWorkspace = (chat: Chat): boolean => (chat.above ? isOfWorkspace(chat.above) : chat.kind === 'room');
            // A dismissal is stricter than going out: it reaches every chat of the workspace,
            // their own tasks included.
            chats.filter(isOfWorkspace).forEach(({people, returned}) => [people, returned].forEach((group) => group.delete(other)));
        } else {
            members.add(other);
            await send('ilse', 'AddMembersToWorkspace', {policyID: HARBOR, employees: JSON.stringify([{email: login, role: 'user'}])});
        }
    },
    async takeBack(_who, chat) {
        const own = messages.find((entry) => entry.chat === chat && !entry.message.isDeleted)?.message;
        if (own && (await send(own.author, 'DeleteComment', {reportActionID: own.word}))) {
            // The message stays in the list, so that later checks expect its file to be closed to
            // everybody, its author included.
            own.isDeleted = true;
        }
    },
};

/** Who was told of which messages in this step without reading them. */
function findLeaks() {
    // Copied before the map is emptied, so each call judges only what came since the last one.
    const news = [...told];
    told.clear();
    return news.flatMap(([person, text]) =>
        messages
            .filter(({chat, message}) => text.includes(message.file) && !readsMessage(person, chat, message))
            .map(({message}) => `${person} ${message.word}`),
    );
}

async function check(person: string) {
    const ask = async (command: string, parameters = {}) => JSON.stringify(await clients.get(person)?.send(command, parameters));
    const jsonQuery = JSON.stringify({type: 'chat', filters: {operator: 'eq', left: 'has', right: 'attachment'}});
    // Asked before any chat is opened below, so those openings have no part in the answers.
    const [found, state] = [await ask('Search', {hash: '1', jsonQuery}), await ask('OpenApp')];
    // Narrower than reading: an open room counts only for those who are in it or in a chat above.
    const isIn = (chat: Chat): boolean => chat.people.has(person) || (!!chat.above && isIn(chat.above));
    for (const chat of chats) {
        const opened = await ask('GetOlderActions', {reportID: chat.reportID, reportActionID: ''});
        expect([person, chat.reportID, opened.includes('"jsonCode":200')]).toEqual([person, chat.reportID, reads(person, chat)]);
    }
    for (const {chat, message} of messages) {
        const isRead = readsMessage(person, chat, message);
        const {status} = await fetch(`${service.url}${message.file}?encryptedAuthToken=${tokens.get(person)}`);
        // Loading has to match the rule exactly. Searching has to find what hangs in chats they
        // are in, and may or may not find what they merely read. The state may lack a message, but
        // never hold one they don't read.
        const got = {loads: status === 200, finds: found.includes(message.file), hasIt: state.includes(message.file)};
        // Nobody has or finds a message before they have looked into the chat, or into one above it
        const rules = {loads: isRead, finds: isRead && (isIn(chat) || got.finds), hasIt: isRead && got.hasIt};
        expect({person, message, ...got}).toEqual({person, message, ...rules});
    }
}

beforeAll(async () => {
    service = await startService({quiet: true});
    for (const person of everybody) {
        clients.set(person, await TestClient.signIn(service, logins[person]));
        // The token is the rest of the key under which the service keeps the viewer of this
        // account.
        const [key = ''] =
            service.world.vault.entries('service', 'viewer_').find(([, viewer]) => fieldsAt(viewer).accountID === idOf(person)) ?? [];
        tokens.set(person, key.slice('viewer_'.length));
    }
    // Delegates go round in a ring: jonas acts for ilse, and ilse for mira. A second loop is
    // needed, since the delegate's own client must be signed in already.
    for (const [index, person] of everybody.entries()) {
        const delegate = everybody[(index + 1) % everybody.length] ?? person;
        await clients.get(person)?.send('ResendValidateCode');
        // The code exists only once it has been asked for, and adding the delegate needs it.
        const validateCode = service.codes.get(logins[person]) ?? '';
        await clients.get(person)?.send('AddDelegate', {delegateEmail: logins[delegate], role: 'all', validateCode});
        const client = new TestClient(service);
        client.authToken = String((await clients.get(delegate)?.send('ConnectAsDelegate', {to: logins[person]}))?.restrictedToken);
        delegates.set(person, client);
    }
    // Updates pile up as text until they are judged. Those for an account outside the five gather
    // under an empty name, which is in no chat and so may hear only of what is public.
    service.world.onUpdate((accountID, {data}) => {
        const person = everybody.find((name) => idOf(name) === accountID) ?? '';
        told.set(person, `${told.get(person) ?? ''}${JSON.stringify(data)}`);
    });
});
afterAll(() => service.stop());
afterEach(({task}) => {
    if (task.result?.state === 'fail') {
        console.error(story.join('\n'));
    }
});

// By default these are stories 1 to 10. A range of 7-7 plays story 7 alone, while a bare 7 plays 7
// to 10.
test.each(Array.from({length: LAST_SEED - FIRST_SEED + 1}, (_, index) => FIRST_SEED + index))(
    'in story %i everybody gets what the rules say, whatever way they ask',
    async (seed) => {
        random = seeded(seed);
        [chats, messages, story] = [[], [], []];
        const {employeeList} = service.world.shared(`policy_${HARBOR}`);
        // Read from the service, since an earlier story may have hired or dismissed people.
        members = new Set(everybody.filter((person) => fieldsAt(employeeList)[logins[person]]));
        // There has to be a chat before the first step picks one.
        await STEPS_BY_NAME.makeRoom?.('ilse', {} as Chat, '');
        for (let step = 0; step < STEPS; step += 1) {
            // The twelve steps and the five frequent entries make seventeen: writing and replying
            // come up three times each, opening or closing twice, the others once.
            const [who, chat, name] = [pick(everybody), pick(chats), pick([...Object.keys(STEPS_BY_NAME), ...OFTEN])];
            // A client opens what it is about to change
            await send(who, 'OpenReport', {reportID: chat.reportID});
            // An owner who looks in while they can still read keeps the task, even if the chat
            // above is closed to them later.
            if (chat.owners.includes(who) && reads(who, chat)) {
                chat.returned.add(who);
            }
            // Judges the opening by itself and empties what was told, so that the step below is
            // held only to its own news.
            expect(findLeaks()).toEqual([]);
            await STEPS_BY_NAME[name]?.(who, chat, pick(everybody.filter((person) => person !== who)));
            expect(findLeaks()).toEqual([]);
        }
        for (const person of everybody) {
            await check(person);
        }
    },
    60_000,
);
