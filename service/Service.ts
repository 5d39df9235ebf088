import {Accounts} from './Accounts';
import type {Answer, Call, Command, Handler} from './Command';
import {handlers, openHandlers} from './commands';
import type {Files} from './Files';
import {Journal} from './Journal';
import {textOf} from './records';
import type {Realtime} from './Realtime';
import type {World} from './World';

/** Only a key made for one write names it; some settings send a constant. */
const UNIQUE_KEY = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i;
const KEPT_REPLIES = 2000;

/** Answers commands. */
export class Service {
    readonly journal = new Journal();
    readonly accounts: Accounts;
    /** What was answered to a write that names itself, in case that it comes again. */
    private readonly replies = new Map<string, Answer>();
    private readonly named = new Set<string>();
    private requestCount = 0;

    constructor(
        readonly world: World,
        readonly realtime: Realtime,
        readonly files: Files,
        readonly say: (line: string) => void,
    ) {
        this.accounts = new Accounts(world, say);
    }

    answer(command: Command): Answer {
        const openHandler = openHandlers[command.name];
        const authToken = command.fields.get('authToken') ?? '';
        const accountID = this.accounts.tokenOf(authToken)?.accountID ?? 0;
        const handler = openHandler ?? handlers[command.name];
        const answer =
            openHandler || accountID
                ? this.run(command, handler, accountID, authToken)
                : {jsonCode: 407, message: '407 Auth token expired'};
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
            isHandled: !!handler,
            time: Date.now(),
        });
        return reply;
    }

    private run(command: Command, handler: Handler | undefined, accountID: number, authToken: string): Answer {
        if (!handler) {
            this.nameOnce(command.name);
            return {};
        }
        const idempotencyKey = UNIQUE_KEY.exec(command.fields.get('idempotencyKey') ?? '')?.[0];
        const earlier = idempotencyKey && this.replies.get(`${accountID} ${idempotencyKey}`);
        if (earlier) {
            return earlier;
        }
        const socketID = command.fields.get('pusherSocketID');
        const {result, update} = this.world.change(
            (change) => handler(callOf(this, command, {change, accountID, authToken, socketID})) ?? {},
            accountID,
            socketID,
        );
        const numbers = update ? {previousUpdateID: update.lastUpdateID - 1, lastUpdateID: update.lastUpdateID} : {};
        const answer = {...numbers, ...result, lodexData: [...(result.lodexData ?? []), ...(update?.data ?? [])]};
        if (idempotencyKey) {
            this.rememberReply(`${accountID} ${idempotencyKey}`, answer);
        }
        return answer;
    }

    private rememberReply(key: string, answer: Answer) {
        this.replies.set(key, answer);
        const [oldest] = this.replies.keys();
        if (this.replies.size > KEPT_REPLIES && oldest !== undefined) {
            this.replies.delete(oldest);
        }
    }

    private nameOnce(command: string) {
        if (!this.named.has(command)) {
            this.named.add(command);
            this.say(`Answered without effect: ${command}`);
        }
    }
}

function callOf(service: Service, {fields, files}: Command, caller: Pick<Call, 'change' | 'accountID' | 'authToken' | 'socketID'>): Call {
    const json = (name: string): unknown => {
        try {
            return JSON.parse(fields.get(name) ?? 'null');
        } catch {
            return undefined;
        }
    };
    return {
        service,
        ...caller,
        // The form writes a value that is null as its name.
        text: (name) => (fields.get(name) === 'null' ? '' : (fields.get(name) ?? '')),
        json,
        list: (name) => {
            const value = json(name);
            return Array.isArray(value)
                ? value.map(textOf).filter(Boolean)
                : (fields.get(name) ?? '').split(',').filter((part) => part && part !== 'null');
        },
        file: (name) => files.get(name),
    };
}
