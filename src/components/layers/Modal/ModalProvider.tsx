/*
 * Keeps a stack of modals opened by code and draws its last entry. Each request gets a promise,
 * which is resolved when its entry is closed; the entry below then shows again.
 */
import {useRef, useState} from 'react';
import type {ReactNode} from 'react';
import {ModalResultAction, PromiseModalContext} from './PromiseModalContext';
import type {ModalCloser, ModalResult, PromiseModals, ShowModalOptions} from './PromiseModalContext';

interface Entry {
    id: string;
    isCloseable: boolean;
    promise: Promise<ModalResult>;
    resolve: (result: ModalResult) => void;
    /**
     * Holds component and props in a closure, so that entries with different props fit in one
     * list.
     */
    draw: (closer: ModalCloser) => ReactNode;
}

let nextID = 1;

function createEntry<Props extends object>({component: Component, props, id, isCloseable = true}: ShowModalOptions<Props>): Entry {
    // The promise runs its function at once, so the real resolver is in place before the entry is
    // returned.
    let resolve: Entry['resolve'] = () => {};
    const promise = new Promise<ModalResult>((settle) => {
        resolve = settle;
    });
    return {id: id ?? String(nextID++), isCloseable, promise, resolve, draw: (closer) => <Component {...props} {...closer} />};
}

/** Shows the modals that code opens, one at a time: the newest first, those below it afterwards. */
export function ModalProvider({children}: {children: ReactNode}) {
    // Code may open and close several modals before the next drawing: the list in the reference is the one that counts
    const entries = useRef<readonly Entry[]>([]);
    const [shown, setShown] = useState<Entry>();
    const change = (list: readonly Entry[]) => {
        entries.current = list;
        setShown(list.at(-1));
    };

    const modals: PromiseModals = {
        showModal: (options) => {
            // A request that joins an open entry gets its promise; its own component and props are
            // not used.
            const open = options.id === undefined ? undefined : entries.current.find((entry) => entry.id === options.id);
            if (open) {
                return open.promise;
            }
            const entry = createEntry(options);
            change([...entries.current, entry]);
            return entry.promise;
        },
        closeModal: (result = {action: ModalResultAction.CLOSE}) => {
            // With [a, b], b is answered and a is shown. On an empty list nothing is resolved.
            entries.current.at(-1)?.resolve(result);
            change(entries.current.slice(0, -1));
        },
    };

    // The key gives each entry a fresh component, so no state passes from one modal to the next.
    return (
        <PromiseModalContext value={modals}>
            {children}
            {shown && <PromisedModal key={shown.id} entry={shown} closeModal={modals.closeModal} />}
        </PromiseModalContext>
    );
}

function PromisedModal({entry, closeModal}: ModalCloser & {entry: Entry}) {
    return entry.draw({closeModal});
}
