/*
 * Walks a stored value recursively and returns a masked copy, judging each member by its name and
 * by `parentKey`, the context it lies in. maskFragileData handles containers and maskMember picks
 * the treatment for one named value; they call each other until plain values are reached. The
 * branches of maskMember are ordered, and the first that matches wins. One email table travels
 * along, so that replacements agree between records.
 */
import {Str} from '@commonkit/str';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getCurrentDate, isDateValue, maskEmail, maskValuePreservingLength, randomizeAmount, replaceEmailsInString} from './maskValues';
import type {EmailTable} from './maskValues';
import {EMAIL_IN_TEXT_REGEX, MASK_PLACEHOLDER, MASKED_KEYS, MASKED_SUBTREE_KEYS, RANDOMIZED_AMOUNT_KEYS} from './vocabulary';

const {POLICY, REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;
const RECORD_PREFIXES = [REPORT_ACTIONS, REPORT, TRANSACTION];
const TITLE_FIELDS = new Set(['tallivo_text_title', 'text_title']);
const MESSAGE_TEXTS = new Set(['text', 'html']);

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

function maskText(text: string, emailTable: EmailTable): string {
    if (Str.isValidEmail(text)) {
        return maskEmail(text, emailTable);
    }
    return EMAIL_IN_TEXT_REGEX.test(text) ? replaceEmailsInString(text, emailTable) : text;
}

/** Below a name that hides everything. */
function maskInSubtree(value: unknown, emailTable: EmailTable, parentKey: string): unknown {
    if (typeof value === 'string') {
        return isDateValue(value) ? getCurrentDate() : maskValuePreservingLength(value);
    }
    return isObject(value) ? maskFragileData(value, emailTable, parentKey) : value;
}

function maskAlways(value: unknown, emailTable: EmailTable, name: string): unknown {
    if (Array.isArray(value)) {
        return value.map(() => MASK_PLACEHOLDER);
    }
    if (isObject(value)) {
        return maskFragileData(value, emailTable, name);
    }
    // Null and undefined stay, so an absent value can be told from a hidden one. A number comes
    // back as a string, 4321 as "0000".
    return value === null || value === undefined ? value : maskValuePreservingLength(value);
}

function maskMember(name: string, value: unknown, emailTable: EmailTable, parentKey: string | undefined): unknown {
    if (value === MASK_PLACEHOLDER) {
        return value;
    }
    // These names become the `parentKey` of what lies below, which later branches read:
    // `text_title` for its `value`, `reportActions_1` for message texts.
    if (
        isObject(value) &&
        (TITLE_FIELDS.has(name) || MASKED_SUBTREE_KEYS.has(name) || RECORD_PREFIXES.some((prefix) => name.startsWith(prefix)))
    ) {
        return maskFragileData(value, emailTable, name);
    }
    // A workspace's own name, but not the names of its units and rates, by which the client knows them
    if (isObject(value) && name.startsWith(POLICY) && 'name' in value) {
        // A plain `name` is in none of the name sets, so it is masked here, on a copy of the
        // record.
        return maskFragileData({...value, name: maskValuePreservingLength(value.name)}, emailTable, name);
    }
    if (typeof value === 'number' && RANDOMIZED_AMOUNT_KEYS.has(name)) {
        return randomizeAmount(value);
    }
    if (TITLE_FIELDS.has(parentKey ?? '') && name === 'value' && typeof value === 'string') {
        return maskValuePreservingLength(value);
    }
    // Comes before MASKED_KEYS, so a `dob` of 1987-04-12 below `accountData` turns into today's
    // date, while outside such a name this walk makes it 0000-00-00.
    if (parentKey && MASKED_SUBTREE_KEYS.has(parentKey) && (typeof value === 'string' || isObject(value))) {
        return maskInSubtree(value, emailTable, parentKey);
    }
    if (MASKED_KEYS.has(name)) {
        return maskAlways(value, emailTable, name);
    }
    // What people wrote goes whole, whether or not it names an address
    if (parentKey?.includes(REPORT_ACTIONS) && MESSAGE_TEXTS.has(name)) {
        return MASK_PLACEHOLDER;
    }
    if (typeof value === 'string') {
        return maskText(value, emailTable);
    }
    // Handing `parentKey` on lets `text` be recognised inside `reportActions_1`, member 7,
    // `message`, although the names in between say nothing of the record.
    return isObject(value) ? maskFragileData(value, emailTable, name.includes(REPORT_ACTIONS) ? name : parentKey) : value;
}

/** A copy without names, addresses, sums and messages. What tells how the client works stays. */
export function maskFragileData(data: unknown, emailTable: EmailTable, parentKey?: string): unknown {
    // A bare string has no name to judge it by and comes back as it is; maskLodexState wraps each
    // record under its key first.
    if (!isObject(data)) {
        return data;
    }
    if (Array.isArray(data)) {
        return data.map((element: unknown) => {
            if (isObject(element)) {
                return maskFragileData(element, emailTable, parentKey);
            }
            if (typeof element !== 'string') {
                return element;
            }
            return parentKey && MASKED_SUBTREE_KEYS.has(parentKey) ? maskValuePreservingLength(element) : maskText(element, emailTable);
        });
    }
    // Names are masked as well, because a record such as `employeeList` is keyed by address.
    return Object.fromEntries(
        Object.entries(data).map(([name, value]) => [maskText(name, emailTable), maskMember(name, value, emailTable, parentKey)]),
    );
}
