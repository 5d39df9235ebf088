import {createContext} from 'react';
import type {ComponentType} from 'react';

export const ModalResultAction = {CONFIRM: 'CONFIRM', CLOSE: 'CLOSE'} as const;

/** What the user has chosen in a modal that code has opened. */
export interface ModalResult {
    action: (typeof ModalResultAction)[keyof typeof ModalResultAction];
    /** When the user has chosen, by `performance.now`: the modal may take a moment to leave. */
    chosenAt?: number;
}

export interface ModalCloser {
    /** Called once by the shown component, when it has finished hiding. */
    closeModal: (result?: ModalResult) => void;
}

export interface ShowModalOptions<Props> {
    component: ComponentType<Props & ModalCloser>;
    props: Props;
    /** While a modal with the same ID is open, no second one is shown. */
    id?: string;
    isCloseable?: boolean;
}

export interface PromiseModals extends ModalCloser {
    showModal: <Props extends object>(options: ShowModalOptions<Props>) => Promise<ModalResult>;
}

export const PromiseModalContext = createContext<PromiseModals>({
    showModal: () => Promise.resolve({action: ModalResultAction.CLOSE}),
    closeModal: () => {},
});
