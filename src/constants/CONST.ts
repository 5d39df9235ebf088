/*
 * Joins the groups of constants by subject into the one object CONST, while the module loads.
 * Groups may share a nested record, whose members are then put together, but no two may set the
 * same member. The type is worked out from the same list of groups, so adding a group there
 * extends both the object and its type.
 */
import {accountConstants} from './const/account';
import {accountingConstants} from './const/accounting';
import {addressConstants} from './const/addresses';
import {cardConstants} from './const/cards';
import {chatConstants} from './const/chat';
import {defaultConstants} from './const/defaults';
import {distanceConstants} from './const/distance';
import {fileConstants} from './const/files';
import {iouConstants} from './const/iou';
import {keyboardConstants} from './const/keyboard';
import {layoutConstants} from './const/layout';
import {messageConstants} from './const/messages';
import {networkConstants} from './const/network';
import {onboardingConstants} from './const/onboarding';
import {paymentConstants} from './const/payments';
import {platformConstants} from './const/platform';
import {policyConstants} from './const/policy';
import {regexConstants} from './const/regex';
import {reportConstants} from './const/report';
import {searchConstants} from './const/search';
import {systemAccountConstants} from './const/systemAccounts';
import {travelConstants} from './const/travel';
import {violationConstants} from './const/violations';

/**
 * The order decides only the order of the keys, as no group can override another.
 */
const groups = [
    accountConstants,
    accountingConstants,
    addressConstants,
    cardConstants,
    chatConstants,
    defaultConstants,
    distanceConstants,
    fileConstants,
    iouConstants,
    keyboardConstants,
    layoutConstants,
    messageConstants,
    networkConstants,
    onboardingConstants,
    paymentConstants,
    platformConstants,
    policyConstants,
    regexConstants,
    reportConstants,
    searchConstants,
    systemAccountConstants,
    travelConstants,
    violationConstants,
] as const;

/**
 * Turns a union into an intersection: {A: 1} | {B: 2} becomes {A: 1} & {B: 2}. Each member becomes
 * the parameter of a function, and a type inferred from several parameters has to satisfy them
 * all.
 */
type Intersection<Union> = (Union extends unknown ? (member: Union) => void : never) extends (all: infer All) => void ? All : never;

function isPlainRecord(value: unknown): value is Record<string, unknown> {
    // Arrays, patterns, sets and other instances fail this test, so they are taken over whole and
    // never joined.
    return typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
}

/** Adds the members of one record to another. Computed members stay computed, and a group that both hold is joined. */
function join(target: object, source: object) {
    // Reads descriptors and not values, because reading a value would run a getter here and freeze
    // its result.
    for (const [name, member] of Object.entries(Object.getOwnPropertyDescriptors(source))) {
        const present = Object.getOwnPropertyDescriptor(target, name);
        if (!present) {
            // A nested record is copied into a new object. Otherwise a later group that shares the
            // name would write its members into the first group's own record.
            Object.defineProperty(target, name, isPlainRecord(member.value) ? {...member, value: join({}, member.value)} : member);
            continue;
        }
        // {X: {a: 1}} and {X: {b: 2}} give {X: {a: 1, b: 2}}, whereas {X: 1} twice throws, even
        // though the values agree. A getter has no value in its descriptor, so it can't be joined
        // either.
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

export {ONBOARDING_TASK_FEATURES} from './sideTables';
/** @public */
export {FRAUD_EVENT_TYPES} from './sideTables';
