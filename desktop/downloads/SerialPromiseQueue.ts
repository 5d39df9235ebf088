import {log} from '../log';

/** Gives its items to a worker one after another, in the order in which they came. */
export class SerialPromiseQueue<Item> {
    private items: Item[] = [];

    private isRunning = false;

    constructor(private readonly worker: (item: Item) => Promise<void>) {}

    enqueue(item: Item) {
        this.items.push(item);
        if (!this.isRunning) {
            void this.run();
        }
    }

    dequeue(): Item | undefined {
        return this.items.shift();
    }

    peek(): Item | undefined {
        return this.items[0];
    }

    isEmpty(): boolean {
        return this.items.length === 0;
    }

    size(): number {
        return this.items.length;
    }

    /** Goes on until nothing waits any more. An item that fails does not hold up the others. */
    async run(): Promise<void> {
        this.isRunning = true;
        for (let item = this.dequeue(); item !== undefined; item = this.dequeue()) {
            try {
                await this.worker(item);
            } catch (error) {
                log.hmmm('Queue error:', {errorMessage: (error instanceof Error && error.message) || 'Unknown error'});
            }
        }
        this.isRunning = false;
    }
}
