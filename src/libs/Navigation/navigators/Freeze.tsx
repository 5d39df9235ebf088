import {Suspense, use, useState} from 'react';
import type {ReactNode} from 'react';

/** Holds back what waits for it. While it is shut it gives the same promise each time. */
class Gate {
    #pending?: {promise: Promise<void>; open: () => void};

    shut(): Promise<void> {
        if (!this.#pending) {
            let open = () => {};
            const promise = new Promise<void>((resolve) => {
                open = resolve;
            });
            this.#pending = {promise, open};
        }
        return this.#pending.promise;
    }

    open() {
        this.#pending?.open();
        this.#pending = undefined;
    }
}

function Frozen({gate, isFrozen, children}: {gate: Gate; isFrozen: boolean; children: ReactNode}) {
    // A remembered promise would be one that was resolved long ago.
    'use no memo';
    if (isFrozen) {
        use(gate.shut());
    } else {
        gate.open();
    }
    return children;
}

/** Keeps its children with their state; while frozen they are neither drawn nor updated. */
export function Freeze({isFrozen, children}: {isFrozen: boolean; children: ReactNode}) {
    const [gate] = useState(() => new Gate());
    return (
        <Suspense fallback={null}>
            <Frozen gate={gate} isFrozen={isFrozen}>
                {children}
            </Frozen>
        </Suspense>
    );
}
