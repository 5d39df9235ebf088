import LODEXKEYS from '@src/constants/LODEXKEYS';
import {WRITE_COMMANDS} from '@src/constants/commands';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {Refusal, refuse} from './access';
import {Accounts} from './Accounts';
import type {Change} from './store/Change';
import type {Answer, Call, Command, Handler} from './Command';
import {checkLength} from './chats/chats';
import {handlers, trialPages} from './commands';
import {mayVisitorSend} from './commands/reports/visitors';
import {VISITOR_ID} from './store/Directory';
import type {Files} from './files/Files';
import {removeClosedFiles} from './files/mayLoad';
import {Journal} from './Journal';
import {fieldsAt, isFields, textOf} from './store/records';
import type {Realtime} from './Realtime';
import type {World} from './store/World';

/** Only a key made for one write names it; some settings send a constant. */
const UNIQUE_KEY = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i;
const KEPT_REPLIES = 2000;
/** To open a chat leads on by itself, and what was read in the one is still to be read in the other. */
const ABOUT_ONE_CHAT: string[] = [WRITE_COMMANDS.OPEN_REPORT, WRITE_COMMANDS.READ_NEWEST_ACTION];

/** What was answered to a write that names itself, in case that it comes again. */
interface KeptReply {
    result: Answer;
    /** The number of the sender's last update before it. */
    after: number;
}

/** Answers commands. */
export class Service {
    readonly journal = new Journal();
    readonly accounts: Accounts;
    /** Of the kept replies, oldest first. */
    private readonly replyKeys: string[];
    private requestCount = 0;

    constructor(
        readonly world: World,
        readonly realtime: Realtime,
        readonly files: Files,
        readonly say: (line: string) => void,
    ) {
        this.accounts = new Accounts(world, realtime, say);
        this.replyKeys = world.vault.entries('service', 'reply_').map(([key]) => key);
    }

    answer(command: Command): Answer {
        const handler = handlers.get(command.name);
        const authToken = command.fields.get('authToken') ?? '';
        const token = this.accounts.tokenOf(authToken);
        const accountID = token && (!token.handOverEnd || Object.hasOwn(trialPages, command.name)) ? token.accountID : 0;
        let answer: Answer = {jsonCode: 407, message: '407 Auth token expired'};
        if (!handler) {
            answer = this.refuseUnknown(command.name);
        } else if (accountID === VISITOR_ID && !mayVisitorSend(this.world, command)) {
            answer = handler.isOpen ? this.run(command, handler, 0, '') : {jsonCode: 403, message: 'Sign in to do this'};
        } else if (handler.isOpen || accountID) {
            answer = this.run(command, handler, accountID, authToken);
        }
        this.requestCount += 1;
        const reply: Answer = {jsonCode: 200, requestID: `${Date.now().toString(36)}-${this.requestCount}`, lodexData: [], ...answer};
        this.journal.add({
            command: command.name,
            parameters: {
                ...Object.fromEntries(command.fields),
                ...Object.fromEntries([...command.files].map(([name, file]) => [name, file.name])),
            },
            accountID: accountID || undefined,
            jsonCode: reply.jsonCode,
            message: reply.message,
            isHandled: !!handler,
            time: Date.now(),
        });
        return reply;
    }

    private run(command: Command, handler: Handler, accountID: number, authToken: string): Answer {
        const idempotencyKey = UNIQUE_KEY.exec(command.fields.get('idempotencyKey') ?? '')?.[0];
        const replyKey = idempotencyKey && `reply_${accountID}_${idempotencyKey}`;
        const {vault} = this.world;
        const earlier = replyKey && (vault.read('service', replyKey) as KeptReply | undefined);
        if (earlier) {
            const updates = vault.updatesSince(accountID, earlier.after, earlier.after + 1);
            return answerWith(earlier, updates ? updates[0]?.data : []);
        }
        const after = vault.lastUpdateID(accountID);
        const socketID = command.fields.get('pusherSocketID');
        const work = (change: Change) => {
            const result = handler.run(callOf(this, this.followChats(command, accountID), {change, accountID, authToken, socketID})) ?? {};
            if ((result.jsonCode ?? 200) !== 200) {
                refuse(result);
            }
            change.afterwards(() => this.closeChannels(change));
            if (replyKey && change.writes.length) {
                this.keepReply(change, replyKey, {result, after});
            }
            return result;
        };
        const delegateID = this.accounts.delegateOf(authToken);
        try {
            const {result, update} = this.world.change(
                work,
                accountID,
                socketID,
                delegateID ? {ownerID: accountID, delegateID} : undefined,
            );
            return answerWith({result, after}, update?.data);
        } catch (error) {
            if (error instanceof Refusal) {
                return error.answer;
            }
            throw error;
        }
    }

    /** Who no longer sees a report hears nothing more of it either. */
    private closeChannels({seenBefore}: Change) {
        const {REPORT} = LODEXKEYS.DARUZUZION;
        for (const [home, before] of [...seenBefore].filter(([key]) => key.startsWith(REPORT))) {
            const now = this.world.index.accountsSeeing(home);
            for (const accountID of before) {
                if (!now.has(accountID)) {
                    this.realtime.leaveReport(accountID, home.slice(REPORT.length));
                }
            }
        }
    }

    /** A client that was away may name a chat that has gone on in another since. */
    private followChats(command: Command, accountID: number): Command {
        if (ABOUT_ONE_CHAT.includes(command.name)) {
            return command;
        }
        const fields = [...command.fields].map(([name, value]) => {
            const record = /reportID$/i.test(name) && this.world.vault.read(`${accountID}`, `${LODEXKEYS.DARUZUZION.REPORT}${value}`);
            return [name, textOf(fieldsAt(record).preexistingReportID) || value] as const;
        });
        return {...command, fields: new Map(fields)};
    }

    /** The reply goes into the same line of the log as its change, so that no restart can part them. */
    private keepReply(change: Change, key: string, reply: KeptReply) {
        change.note(key, reply);
        const outlived = this.replyKeys.slice(0, Math.max(0, this.replyKeys.length + 1 - KEPT_REPLIES));
        outlived.forEach((oldKey) => change.note(oldKey, null));
        // Not before: a full disk may refuse the same write for hours, and its replies would take the place of all others.
        change.afterwards(() => {
            this.replyKeys.splice(0, outlived.length);
            this.replyKeys.push(key);
        });
    }

    private refuseUnknown(command: string): Answer {
        this.say(`Refused, since it has no handler: ${command}`);
        return {jsonCode: 404, message: `The local service has no command "${command}"`};
    }
}

/** What can't be told any more, or was too much for that, is left to be loaded: the answer then ends where it begins. */
function answerWith({result, after}: KeptReply, news: LodexUpdate[] | undefined): Answer {
    const numbers = news && {previousUpdateID: after, lastUpdateID: after + (news.length > 0 ? 1 : 0)};
    return {...numbers, ...result, lodexData: [...(result.lodexData ?? []), ...(news ?? [])]};
}

/** What a handler gets of a command. */
export function callOf(
    service: Service,
    {fields, files, locale}: Command,
    caller: Pick<Call, 'change' | 'accountID' | 'authToken' | 'socketID'>,
): Call<string> {
    const withoutClosedFiles = removeClosedFiles(service, caller.accountID);
    const clean = (text: string) => withoutClosedFiles(text.toWellFormed());
    const cleanValue = (name: string, value: unknown) => {
        if (typeof value === 'string') {
            return clean(value);
        }
        // Laid over a record, a field of this name would not be one of its fields
        if (name === '__proto__') {
            return undefined;
        }
        return isFields(value) ? Object.fromEntries(Object.entries(value).map(([field, part]) => [clean(field), part])) : value;
    };
    const json = (name: string): unknown => {
        try {
            return JSON.parse(fields.get(name) ?? 'null', cleanValue);
        } catch {
            return undefined;
        }
    };
    return {
        service,
        ...caller,
        locale,
        fields,
        text: (name) => {
            const value = fields.get(name) ?? '';
            checkLength(value);
            // The form writes a value that is null as its name.
            return value === 'null' ? '' : clean(value);
        },
        json,
        list: (name) => {
            const value = json(name);
            return Array.isArray(value)
                ? value.map(textOf).filter(Boolean)
                : clean(fields.get(name) ?? '')
                      .split(',')
                      .filter((part) => part && part !== 'null');
        },
        file: (name) => {
            const sent = files.get(name);
            checkLength(sent?.name ?? '');
            return sent && {...sent, name: clean(sent.name)};
        },
    };
}
