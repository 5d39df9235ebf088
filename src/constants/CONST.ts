import {addressConstants} from './const/addresses';
import {chatConstants} from './const/chat';
import {messageConstants} from './const/messages';
import {networkConstants} from './const/network';
import {platformConstants} from './const/platform';
import {reportConstants} from './const/report';
import {searchConstants} from './const/search';
import {systemAccountConstants} from './const/systemAccounts';
import {violationConstants} from './const/violations';

const groups = [
    addressConstants,
    chatConstants,
    messageConstants,
    networkConstants,
    platformConstants,
    reportConstants,
    searchConstants,
    systemAccountConstants,
    violationConstants,
] as const;

type Intersection<Union> = (Union extends unknown ? (member: Union) => void : never) extends (all: infer All) => void ? All : never;

function isPlainRecord(value: unknown): value is Record<string, unknown> {
    return typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
}

/** Adds the members of one record to another. Computed members stay computed, and a group that both hold is joined. */
function join(target: object, source: object) {
    for (const [name, member] of Object.entries(Object.getOwnPropertyDescriptors(source))) {
        const present = Object.getOwnPropertyDescriptor(target, name);
        if (!present) {
            Object.defineProperty(target, name, isPlainRecord(member.value) ? {...member, value: join({}, member.value)} : member);
            continue;
        }
        if (!isPlainRecord(present.value) || !isPlainRecord(member.value)) {
            throw new Error(`Two files of constants set ${name}`);
        }
        join(present.value, member.value);
    }
    return target;
}

/** Every constant of the client that is neither a store key nor a route, in groups by subject. */
const CONST = groups.reduce(join, {}) as Intersection<(typeof groups)[number]>;

export default CONST;
