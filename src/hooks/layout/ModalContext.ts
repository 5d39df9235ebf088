import {createContext} from 'react';
import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';

type ModalContextValue = {
    /** The kind of modal that encloses the reader. */
    activeModalType?: ValueOf<typeof CONST.MODAL.MODAL_TYPE>;
    /** Set outside every modal. */
    default?: boolean;
};

/** Tells what a modal holds which kind of modal that is. */
export const ModalContext = createContext<ModalContextValue>({default: true});
