import {WRITE_COMMANDS} from '@src/constants/commands';
import type {Request} from '@src/types/lodex/Request';
import type {RunningService} from '../service';
import {Refusal} from '../service/access';
import type {SentFile} from '../service/Command';
import {handlers} from '../service/commands';
import {callOf} from '../service/Service';
import {Change} from '../service/store/Change';
import {seeded} from './seeded';

/** Other values: `FAULT_SEEDS=7 npm run unit -- src/libs/actions/expenses`. */
const random = seeded(Number.parseInt(process.env.FAULT_SEEDS ?? '1', 10));
const pick = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)] as Item;

const ODD = [null, true, -1.5, 1e21, '', 'x', '__proto__', 'constructor', '2026-02-31', [], {}, [null], [[1]], {a: null}, {a: {}}];

/** What no client sends there: another value, or the same JSON with one odd part. */
function spoil(sent: string): string {
    const replacePart = (at: number) => {
        let count = 0;
        const value: unknown = JSON.parse(sent, (_name, part: unknown) => (count++ === at ? pick(ODD) : part));
        return {value, count};
    };
    try {
        return JSON.stringify(replacePart(Math.floor(random() * replacePart(-1).count)).value);
    } catch {
        const value = pick(ODD);
        return typeof value === 'string' ? value : JSON.stringify(value);
    }
}

const tried = new Set<string>();

/**
 * Gives the service a sound call with something odd in each of its fields in turn, and takes that back. It may be refused; if it is not, its
 * sender can still start anew. Anything else would be a fault that anybody can cause.
 */
export function expectSturdy({service, world}: RunningService, {command, data = {}}: Request, authToken = '') {
    const sent = Object.entries(data).filter(([, value]) => value !== undefined);
    const fields = new Map(sent.flatMap(([name, value]) => (value instanceof Blob ? [] : [[name, String(value)]])));
    const file: SentFile = {name: 'file.txt', type: 'text/plain', bytes: Buffer.from('Text')};
    const files = new Map(sent.flatMap(([name, value]) => (value instanceof Blob ? [[name, file]] : [])));
    const accountID = service.accounts.tokenOf(authToken)?.accountID ?? 0;
    // A code serves once, and whoever has sent it still needs it
    const names = [...fields.keys()].some((name) => /code$/i.test(name)) ? [] : [...fields.keys()];
    for (const name of names.filter((field) => !tried.has(`${command} ${field}`))) {
        tried.add(`${command} ${name}`);
        const value = spoil(fields.get(name) ?? '');
        const change = new Change(world);
        const run = (command: string, fields: Map<string, string>) =>
            handlers.get(command)?.run(callOf(service, {name: command, fields, files}, {change, accountID, authToken}));
        try {
            run(command, new Map([...fields, [name, value]]));
            run(WRITE_COMMANDS.OPEN_APP, new Map());
        } catch (error) {
            if (!(error instanceof Refusal)) {
                throw new Error(`${command} fails with ${name}=${value}`, {cause: error});
            }
        } finally {
            change.takeBack();
        }
    }
}
