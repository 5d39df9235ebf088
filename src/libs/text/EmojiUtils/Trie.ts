/**
 * A trie stores words character by character, so that all words with a common beginning share the
 * nodes that lead to it. Adding walks down from the root and creates what is lacking; searching
 * walks the same way and stops at nothing it can't find. Words are put in lower case on both ways,
 * which makes the case irrelevant. Each node keeps digits apart from other characters, and this
 * fixes the order in which matches are listed.
 */
const isDigit = (character: string) => character >= '0' && character <= '9';

/** A character's place in the words that lead through it. */
export class TrieNode<MetaData extends object> {
    /**
     * The index is the digit itself, so the order is ascending however they were added. Both this
     * and the map are created on first use, since many nodes need one or neither.
     */
    private digits?: Array<TrieNode<MetaData> | undefined>;
    private others?: Map<string, TrieNode<MetaData>>;

    metaData: Partial<MetaData> = {};

    /**
     * Tells a stored word from a mere beginning: with only "cart" stored, the node of "car" exists
     * but has false here.
     */
    isEndOfWord = false;

    get(character: string): TrieNode<MetaData> | undefined {
        return isDigit(character) ? this.digits?.[Number(character)] : this.others?.get(character);
    }

    getOrCreate(character: string): TrieNode<MetaData> {
        const existing = this.get(character);
        if (existing) {
            return existing;
        }
        const node = new TrieNode<MetaData>();
        if (isDigit(character)) {
            this.digits ??= [];
            this.digits[Number(character)] = node;
        } else {
            this.others ??= new Map();
            this.others.set(character, node);
        }
        return node;
    }

    /** Digits first, in ascending order, then the rest as it was added. */
    *children(): Generator<[string, TrieNode<MetaData>]> {
        // The array may have holes: with only "7" added, entries() also gives 0 to 6 with
        // undefined.
        for (const [digit, node] of this.digits?.entries() ?? []) {
            if (node) {
                yield [String(digit), node];
            }
        }
        yield* this.others ?? [];
    }
}

export interface TrieWord<MetaData extends object> {
    name: string;
    metaData: Partial<MetaData>;
}

/** Finds words by how they begin. Upper and lower case are the same. */
export class Trie<MetaData extends object> {
    readonly root = new TrieNode<MetaData>();

    /**
     * Adding a word again replaces its metadata instead of merging it. The empty word is refused,
     * as it would mark the root as a word.
     */
    add(word: string, metaData: Partial<MetaData> = {}) {
        if (!word) {
            throw new Error('Cannot insert empty word into Trie');
        }
        let node = this.root;
        for (const character of word.toLowerCase()) {
            node = node.getOrCreate(character);
        }
        node.isEndOfWord = true;
        node.metaData = metaData;
    }

    search(word: string): TrieNode<MetaData> | undefined {
        const node = word ? this.find(word) : undefined;
        return node?.isEndOfWord ? node : undefined;
    }

    /** Replaces what is known of a stored word. */
    update(word: string, metaData: Partial<MetaData>) {
        const node = this.find(word);
        if (!node) {
            throw new Error('Word does not exist in the Trie');
        }
        node.metaData = metaData;
    }

    /**
     * Names come back in lower case, whatever the case of the prefix or of the word when it was
     * added.
     */
    getAllMatchingWords(prefix: string, limit = 5): Array<TrieWord<MetaData>> {
        const node = this.find(prefix);
        return node ? this.getChildMatching(node, prefix.toLowerCase(), limit, []) : [];
    }

    /** Depth first, a word before the longer ones that it begins. */
    getChildMatching(node: TrieNode<MetaData>, prefix: string, limit: number, words: Array<TrieWord<MetaData>>) {
        if (words.length < limit && node.isEndOfWord) {
            words.push({name: prefix, metaData: node.metaData});
        }
        for (const [character, child] of node.children()) {
            // The list is shared by all levels of the recursion, so once it is full each level
            // stops here.
            if (words.length >= limit) {
                break;
            }
            this.getChildMatching(child, prefix + character, limit, words);
        }
        return words;
    }

    /**
     * Once a character is missing, node stays undefined to the end. An empty word gives the root,
     * which is why search checks for it first.
     */
    private find(word: string): TrieNode<MetaData> | undefined {
        let node: TrieNode<MetaData> | undefined = this.root;
        for (const character of word.toLowerCase()) {
            node = node?.get(character);
        }
        return node;
    }
}
