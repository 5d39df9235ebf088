import type {Reply} from './Network';

type ReplyCallback = (reply: unknown) => void;
type CodeCallback = (jsonCode: number, reply: Reply) => void;

function once<Args extends unknown[]>(callback: (...args: Args) => void) {
    let isSpent = false;
    return (...args: Args) => {
        if (!isSpent) {
            isSpent = true;
            callback(...args);
        }
    };
}

/** Sorts the reply to one request to callbacks by its code. Each callback runs at most once, also when it is added late. */
export class APIDeferred {
    private reply: Reply | null = null;

    private state: 'pending' | 'resolved' | 'rejected' = 'pending';

    private readonly doneCallbacks: ReplyCallback[] = [];

    private readonly alwaysCallbacks: ReplyCallback[] = [];

    private readonly unhandledCallbacks: CodeCallback[] = [];

    private readonly failCallbacks: CodeCallback[] = [];

    private readonly codeCallbacks = new Map<number, CodeCallback[]>();

    /** Settles when the callbacks have run. */
    readonly settled: Promise<void>;

    /** With `returnedProperty`, the caller wants only that member of a successful reply. */
    constructor(
        private readonly request: Promise<Reply | null>,
        private readonly returnedProperty?: string,
    ) {
        if (!(request instanceof Promise)) {
            throw new Error('Cannot instantiate APIDeferred without a Deferred promise');
        }
        this.settled = request.then(
            (reply) => {
                this.state = 'resolved';
                this.reply = reply;
                this.dispatch();
            },
            () => {
                this.state = 'rejected';
            },
        );
    }

    /** Called with the result of a success. */
    done(callback?: ReplyCallback): this {
        return this.add(this.doneCallbacks, callback);
    }

    /** Called last, whatever the code. */
    always(callback?: ReplyCallback): this {
        return this.add(this.alwaysCallbacks, callback);
    }

    /** Called for error codes that have no handler of their own. */
    unhandled(callback?: CodeCallback): this {
        return this.add(this.unhandledCallbacks, callback);
    }

    /** Called for every error code. */
    fail(callback?: CodeCallback): this {
        return this.add(this.failCallbacks, callback);
    }

    handle(codes: readonly number[], callback?: CodeCallback): this {
        if (typeof callback !== 'function') {
            return this;
        }
        const single = once(callback);
        codes
            .filter((code) => code !== 200)
            .forEach((code) => this.codeCallbacks.set(code, [...(this.codeCallbacks.get(code) ?? []), single]));
        return this.dispatchLate();
    }

    /** Goes on after a success with this object; after an error with nothing. Not called "then": awaiting such an object would never end. */
    async chain(callback: (reply: Reply) => void): Promise<{deferred: APIDeferred} | undefined> {
        const reply = await this.request;
        if (reply?.jsonCode !== 200) {
            return undefined;
        }
        callback(reply);
        return {deferred: this};
    }

    private add<Args extends unknown[]>(callbacks: Array<(...args: Args) => void>, callback?: (...args: Args) => void): this {
        if (typeof callback !== 'function') {
            return this;
        }
        callbacks.push(once(callback));
        return this.dispatchLate();
    }

    private dispatchLate(): this {
        if (this.state !== 'pending') {
            this.dispatch();
        }
        return this;
    }

    private dispatch() {
        const {reply, returnedProperty} = this;
        const code = reply?.jsonCode;
        if (reply && code === 200 && (!returnedProperty || returnedProperty in reply)) {
            this.doneCallbacks.forEach((callback) => callback(returnedProperty ? reply[returnedProperty] : reply));
        } else if (reply && code && code !== 200) {
            (this.codeCallbacks.get(code) ?? this.unhandledCallbacks).forEach((callback) => callback(code, reply));
            this.failCallbacks.forEach((callback) => callback(code, reply));
        } else if (reply && returnedProperty) {
            throw new Error(`Requested property " ${returnedProperty}" missing from response`);
        } else {
            throw new Error('Blank response returned from API');
        }
        this.alwaysCallbacks.forEach((callback) => callback(reply));
    }
}
