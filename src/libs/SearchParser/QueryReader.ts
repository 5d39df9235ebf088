/*
 * Cuts a search query into filters, each with an operator, a key and values that remember their
 * place in the text. One cursor, position, is shared by all methods: each reads at the cursor and
 * moves it past what it took. readFilter first tries a name with an operator and, failing that,
 * takes the next word or phrase as a keyword. Looking ahead means reading and then putting the
 * cursor back. The cursor is not rewound between runs, so a reader serves for one pass over its
 * text.
 */
import CONST from '@src/constants/CONST';
import type {SearchOperator} from '@src/types/lodex/Search';
import {readFilterKey, readRootKey} from './keys';
import type {RootKey} from './keys';

const {SYNTAX_OPERATORS, SYNTAX_FILTER_KEYS} = CONST.SEARCH;

const OPERATORS: ReadonlyMap<string, SearchOperator> = new Map([
    [':', SYNTAX_OPERATORS.EQUAL_TO],
    ['!=', SYNTAX_OPERATORS.NOT_EQUAL_TO],
    ['>=', SYNTAX_OPERATORS.GREATER_THAN_OR_EQUAL_TO],
    ['>', SYNTAX_OPERATORS.GREATER_THAN],
    ['<=', SYNTAX_OPERATORS.LOWER_THAN_OR_EQUAL_TO],
    ['<', SYNTAX_OPERATORS.LOWER_THAN],
]);

/**
 * The sticky flag lets these patterns match only at the cursor, never further on. The take method
 * depends on that.
 */
const SPACE = /\s*/y;
const COMMAS = /[\s,]*/y;
const WORD = /[^\s,]+/y;
/** A report field may have nearly any name, so a name ends only before an operator or a space. */
const NAME_AND_OPERATOR = /(-?)([^\s,:<>!="“”]+)\s*(:|!=|>=|>|<=|<)/y;
/**
 * Any of these marks can end a phrase that another one began.
 */
const QUOTES = '"“”';

/** A value with the place where it stands, its quotes included. */
export interface ReadValue {
    /**
     * The text without its outer quotes, so it may be shorter than the span from start to end. In
     * from:"Ann" the text is Ann, start is 5 and end, which is exclusive, is 10.
     */
    text: string;
    start: number;
    end: number;
    isQuoted: boolean;
}

export type ReadFilter = {operator: SearchOperator; values: ReadValue[]; isNegated: boolean} & (
    | {kind: 'root'; key: RootKey}
    | {kind: 'filter'; key: string}
    | {kind: 'keyword'; key: string}
);

type Name = Pick<ReadFilter, 'operator' | 'isNegated' | 'kind' | 'key'>;

/** Reads the filters of a query one after the other. While a text is being typed, its last list may still be open. */
export class QueryReader {
    private position = 0;

    constructor(
        private readonly text: string,
        private readonly isBeingTyped = false,
    ) {}

    readAll(): ReadFilter[] {
        const filters: ReadFilter[] = [];
        this.take(COMMAS);
        while (this.position < this.text.length) {
            // Each round moves the cursor, so the loop ends: separators are gone by now, and
            // whatever character comes next is at least part of a word or phrase.
            filters.push(this.readFilter());
            this.take(COMMAS);
        }
        return filters;
    }

    /** The words and phrases of a text in which no filters are looked for. */
    readWords(): string[] {
        const words: string[] = [];
        this.take(COMMAS);
        for (let word = this.readValue(); word; word = this.readValue()) {
            words.push(word.text);
            this.take(COMMAS);
        }
        // An empty phrase such as "" is read like any other, so that the loop goes on behind it,
        // and is dropped here.
        return words.filter(Boolean);
    }

    private take(pattern: RegExp): RegExpExecArray | null {
        // The patterns are shared and keep their lastIndex between calls, so it is set each time.
        // Without a match the cursor stays where it is.
        pattern.lastIndex = this.position;
        const match = pattern.exec(this.text);
        this.position += match?.[0].length ?? 0;
        return match;
    }

    private readFilter(): ReadFilter {
        const name = this.readName();
        if (!name) {
            const word = this.readValue();
            return {
                kind: 'keyword',
                key: SYNTAX_FILTER_KEYS.KEYWORD,
                operator: SYNTAX_OPERATORS.EQUAL_TO,
                isNegated: false,
                values: word ? [word] : [],
            };
        }
        const end = this.position;
        this.take(SPACE);
        // "from: type:expense" has no value for the first filter yet.
        const isFollowedByFilter = this.position > end && this.isAtName();
        // The space makes the difference: in "from:type:expense" nothing separates the two, so
        // "type:expense" is read as the value of from.
        const values = isFollowedByFilter ? [] : this.readList();
        if (values.length === 0) {
            // A filter has at least one value. The empty one marks the spot right behind the
            // operator, which is 5 for "from:".
            values.push({text: '', start: end, end, isQuoted: false});
        }
        return {...name, values} as ReadFilter;
    }

    private readName(): Name | undefined {
        const start = this.position;
        const [, minus, name = '', symbol = ''] = this.take(NAME_AND_OPERATOR) ?? [];
        const typed = OPERATORS.get(symbol);
        // A minus rules out the root names, so a negated name has to be one that readFilterKey
        // knows.
        const rootKey = minus ? undefined : readRootKey(name);
        const key = rootKey ?? readFilterKey(name);
        if (!typed || !key) {
            // The cursor goes back so that the same characters can be read as a word, as with
            // "10:30", unless 10 is a known name.
            this.position = start;
            return undefined;
        }
        const isNegated = !!minus;
        // The minus turns only ":" into "not equal". Beside another operator it leaves the
        // operator alone and shows in isNegated.
        const operator = isNegated && typed === SYNTAX_OPERATORS.EQUAL_TO ? SYNTAX_OPERATORS.NOT_EQUAL_TO : typed;
        const kind = rootKey ? 'root' : key === SYNTAX_FILTER_KEYS.KEYWORD ? 'keyword' : 'filter';
        return {kind, key, operator, isNegated};
    }

    private isAtName(): boolean {
        const start = this.position;
        const isName = !!this.readName();
        this.position = start;
        return isName;
    }

    private readList(): ReadValue[] {
        const values: ReadValue[] = [];
        if (!this.isBeingTyped) {
            this.take(/,*/y);
        }
        for (let value = this.readValue(); value; value = this.readValue()) {
            values.push(value);
            // A finished query may have several commas in a row, so "a,,b" gives a and b. While
            // typing, one comma is taken at a time, and "a," gives a and an empty value. A space
            // behind a comma ends the list in both cases.
            const comma = this.take(this.isBeingTyped ? /,/y : /,+/y);
            if (!comma) {
                break;
            }
            if (this.isBeingTyped && this.position === this.text.length) {
                // The next value is about to be typed.
                values.push({text: '', start: this.position, end: this.position, isQuoted: false});
                break;
            }
        }
        return values;
    }

    /**
     * Gives undefined at a space, a comma or the end of the text, which is what stops the loops
     * that call it.
     */
    private readValue(): ReadValue | undefined {
        const start = this.position;
        const quoted = this.readQuoted();
        if (quoted !== undefined) {
            return {text: quoted, start, end: this.position, isQuoted: true};
        }
        const word = this.take(WORD)?.[0];
        return word === undefined ? undefined : {text: word, start, end: this.position, isQuoted: false};
    }

    /** A phrase in quotes. Quotes inside it are kept; a backslash before one says that the phrase goes on. */
    private readQuoted(): string | undefined {
        const {text, position: start} = this;
        if (start >= text.length || !QUOTES.includes(text.charAt(start))) {
            return undefined;
        }
        let phrase = '';
        for (let at = start + 1; at < text.length; at++) {
            const character = text.charAt(at);
            if (!QUOTES.includes(character)) {
                phrase += character;
                continue;
            }
            // Pairs of backslashes stand for one backslash each, and an odd one left over escapes
            // the quote. One before a quote gives just the quote; two give one backslash, and the
            // quote may then close the phrase.
            const backslashes = /\\*$/.exec(phrase)?.[0].length ?? 0;
            const isEscaped = backslashes % 2 === 1;
            phrase = phrase.slice(0, phrase.length - Math.ceil(backslashes / 2));
            // A quote in the middle of a word does not close: "a"b" is read as a"b.
            if (!isEscaped && this.isClosing(at)) {
                this.position = at + 1;
                return phrase;
            }
            phrase += character;
        }
        // Whoever forgets the last quote means the rest of the text
        this.position = text.length;
        // Spaces at the end are kept while the user may still go on with the phrase.
        return this.isBeingTyped ? phrase : phrase.trimEnd();
    }

    /**
     * A quote closes before the end of the text, a space, a comma or another filter, so
     * "Ann"type:expense splits behind Ann. The cursor is moved for the look ahead and then
     * restored.
     */
    private isClosing(at: number): boolean {
        const next = this.text.charAt(at + 1);
        if (!next || /[\s,]/.test(next)) {
            return true;
        }
        const {position} = this;
        this.position = at + 1;
        const isBeforeFilter = this.isAtName();
        this.position = position;
        return isBeforeFilter;
    }
}
