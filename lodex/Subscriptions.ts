export type Callback = (value: unknown, key: string, changes?: Record<string, unknown>) => void;

export interface ConnectionRequest {
    key: string;
    callback?: Callback;
    waitForDaruzuzionCallback?: boolean;
    initWithStoredValues?: boolean;
    reuseConnection?: boolean;
}

export interface Subscription {
    readonly id: number;
    readonly key: string;
    readonly isWhole: boolean;
    readonly startsWithStored: boolean;
    readonly callback: Callback | undefined;
    connections: number;

    /** Until the first delivery, changes are left out: that delivery brings them. */
    isWaiting: boolean;
    lastDelivered?: {value: unknown};
}

/** Who reads which key. */
export class Subscriptions {
    private nextID = 1;
    private nextConnection = 1;
    private readonly byID = new Map<number, Subscription>();
    private readonly byKey = new Map<string, Set<Subscription>>();
    private shared = new WeakMap<Callback, Set<Subscription>>();

    /** A connection to an equal subscription when there is one, else to a new one. */
    add(request: ConnectionRequest): {connection: {id: number; subscriptionID: number}; subscription: Subscription} {
        const subscription = this.findEqual(request) ?? this.create(request);
        subscription.connections += 1;
        return {connection: {id: this.nextConnection++, subscriptionID: subscription.id}, subscription};
    }

    remove({subscriptionID}: {subscriptionID: number}) {
        const subscription = this.byID.get(subscriptionID);
        if (!subscription) {
            return;
        }
        subscription.connections -= 1;
        if (subscription.connections > 0) {
            return;
        }
        this.byID.delete(subscriptionID);
        const readers = this.byKey.get(subscription.key);
        readers?.delete(subscription);
        if (readers?.size === 0) {
            this.byKey.delete(subscription.key);
        }
        if (subscription.callback) {
            this.shared.get(subscription.callback)?.delete(subscription);
        }
    }

    /** The subscriptions on exactly this key, in the order in which they were made. */
    on(key: string): Subscription[] {
        const readers = this.byKey.get(key);
        return readers ? [...readers] : [];
    }

    /** After a clear, new connections no longer join those of the session before. */
    refreshSessionID() {
        this.shared = new WeakMap();
    }

    private findEqual({key, callback, waitForDaruzuzionCallback, initWithStoredValues, reuseConnection}: ConnectionRequest) {
        if (!callback || reuseConnection === false) {
            return undefined;
        }
        return [...(this.shared.get(callback) ?? [])].find(
            (subscription) =>
                subscription.key === key &&
                subscription.isWhole === (waitForDaruzuzionCallback === true) &&
                subscription.startsWithStored === (initWithStoredValues !== false),
        );
    }

    private create({key, callback, waitForDaruzuzionCallback, initWithStoredValues, reuseConnection}: ConnectionRequest): Subscription {
        const subscription: Subscription = {
            id: this.nextID++,
            key,
            isWhole: waitForDaruzuzionCallback === true,
            startsWithStored: initWithStoredValues !== false,
            callback,
            connections: 0,
            isWaiting: false,
        };
        this.byID.set(subscription.id, subscription);
        const readers = this.byKey.get(key) ?? new Set();
        this.byKey.set(key, readers.add(subscription));
        if (callback && reuseConnection !== false) {
            const equals = this.shared.get(callback) ?? new Set();
            this.shared.set(callback, equals.add(subscription));
        }
        return subscription;
    }
}
