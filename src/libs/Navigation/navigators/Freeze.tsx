import {Suspense, use, useState} from 'react';
import type {ReactNode} from 'react';
import {getRelays} from '../aroundScreens';

/** Holds back what waits for it. Until it is opened it gives the same promise each time, and that one once more when it opens. */
class Gate {
    #promise: Promise<void> = Promise.resolve();
    #open?: () => void;

    shut(): Promise<void> {
        if (!this.#open) {
            this.#promise = new Promise<void>((resolve) => {
                this.#open = resolve;
            });
        }
        return this.#promise;
    }

    open(): Promise<void> {
        this.#open?.();
        this.#open = undefined;
        // React reads this, and holds nothing back for even a moment.
        return Object.assign(this.#promise, {status: 'fulfilled', value: undefined});
    }
}

interface FrozenProps {
    gate: Gate;
    isFrozen: boolean;
    relays: ReturnType<typeof getRelays>;
    children: ReactNode;
}

function Frozen({gate, isFrozen, relays, children}: FrozenProps) {
    // A remembered promise would be one that was resolved long ago.
    'use no memo';
    use(isFrozen ? gate.shut() : gate.open());
    return relays.reduce((content, Relay) => <Relay>{content}</Relay>, children);
}

/** Keeps its children with their state; while frozen they are neither drawn nor updated. */
export function Freeze({isFrozen, children}: {isFrozen: boolean; children: ReactNode}) {
    const [gate] = useState(() => new Gate());
    // Another one around it later would make the screen begin anew.
    const [relays] = useState(() => [...getRelays()]);
    return (
        <Suspense fallback={null}>
            <Frozen {...{gate, isFrozen, relays}}>{children}</Frozen>
        </Suspense>
    );
}
