/**
 * Hands out nodes one by one in the order of a compare function, without sorting them all. The
 * nodes lie in one array read as a binary tree, where the children of index i are at 2i + 1 and 2i
 * + 2, and no parent may sort after its child, so the first node is at index 0. Adding lets a node
 * rise from the end, taking out puts the last node at the root and lets it sink, and both restore
 * that rule before they return. The subclasses only build the compare function from a key.
 */
type Compare<Node> = (a: Node, b: Node) => number;
type Key = number | string;

/** Keeps the first node of an order at hand without sorting the rest. */
export class BinaryHeap<Node> {
    private nodes: Node[] = [];
    private readonly compare: Compare<Node>;

    constructor(compare: Compare<Node>) {
        if (typeof compare !== 'function') {
            throw new TypeError('Heap constructor expects a compare function');
        }
        this.compare = compare;
    }

    size(): number {
        return this.nodes.length;
    }

    isEmpty(): boolean {
        return this.nodes.length === 0;
    }

    clear(): void {
        this.nodes = [];
    }

    /**
     * Null stands for an empty heap, but also for a first node that is itself null or undefined.
     */
    peek(): Node | null {
        return this.nodes[0] ?? null;
    }

    push(node: Node): this {
        this.nodes.push(node);
        let index = this.nodes.length - 1;
        while (index > 0) {
            // Indexes 5 and 6 both give 2 here, the inverse of 2 * 2 + 1 and 2 * 2 + 2.
            const parent = Math.floor((index - 1) / 2);
            if (this.compareAt(parent, index) <= 0) {
                break;
            }
            this.swap(parent, index);
            index = parent;
        }
        return this;
    }

    pop(): Node | null {
        // Without this check the swap below would ask for index -1 and throw a RangeError.
        if (this.isEmpty()) {
            return null;
        }
        // With the first node at the end, removing it shifts no other node.
        this.swap(0, this.nodes.length - 1);
        const top = this.nodes.pop() ?? null;
        this.moveDown();
        return top;
    }

    /** Takes the nodes out in order. */
    *[Symbol.iterator](): Generator<Node, void> {
        // Iterating empties the heap; a caller that stops early leaves the remaining nodes in it.
        for (let left = this.size(); left > 0; left -= 1) {
            const node = this.pop();
            if (node === null) {
                return;
            }
            yield node;
        }
    }

    private moveDown(): void {
        let index = 0;
        for (;;) {
            const left = 2 * index + 1;
            const right = left + 1;
            if (left >= this.nodes.length) {
                return;
            }
            // The child that sorts first has to move up, or it would end below its sibling. The
            // last parent may have a left child only.
            const child = right < this.nodes.length && this.compareAt(left, right) > 0 ? right : left;
            if (this.compareAt(index, child) <= 0) {
                return;
            }
            this.swap(index, child);
            index = child;
        }
    }

    private at(first: number, second: number): [Node, Node] {
        const {length} = this.nodes;
        if (first < 0 || second < 0 || first >= length || second >= length) {
            throw new RangeError(`Index out of bounds: ${first}, ${second}`);
        }
        return [this.nodes[first] as Node, this.nodes[second] as Node];
    }

    private compareAt(first: number, second: number): number {
        return this.compare(...this.at(first, second));
    }

    private swap(first: number, second: number): void {
        const [a, b] = this.at(first, second);
        this.nodes[first] = b;
        this.nodes[second] = a;
    }
}

/** The smallest key on top. */
export class MinHeap<Node> extends BinaryHeap<Node> {
    constructor(getKey: (node: Node) => Key) {
        // Equal keys give -1 whichever comes first, so a pushed node stays below a parent with the
        // same key.
        super((a, b) => (getKey(a) <= getKey(b) ? -1 : 1));
    }
}

/** The greatest key on top. */
export class MaxHeap<Node> extends BinaryHeap<Node> {
    constructor(getKey: (node: Node) => Key) {
        super((a, b) => (getKey(a) >= getKey(b) ? -1 : 1));
    }
}
