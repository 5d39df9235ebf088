import {useEffect, useEffectEvent, useLayoutEffect, useRef} from 'react';
import {ModalFocusManager} from '@src/libs/focus/ModalFocusManager';
import type {RestoreFocusType} from '@src/libs/focus/ModalFocusManager';

/**
 * Holds the focus for a modal as long as it is drawn, and gives it back to the field that it interrupted. Stands before the
 * modal's content, whose own field may take the focus at once.
 */
export function FocusKeeper({restoreFocusType}: {restoreFocusType?: RestoreFocusType}) {
    const modalID = useRef(0);
    const giveBack = useEffectEvent(() => {
        ModalFocusManager.setReadyToFocus(modalID.current);
        void ModalFocusManager.refocusAfterModalFullyClosed(modalID.current, restoreFocusType);
    });

    useLayoutEffect(() => {
        modalID.current = ModalFocusManager.getId();
        ModalFocusManager.saveFocusState(modalID.current);
        ModalFocusManager.resetReadyToFocus(modalID.current);
    }, []);
    useEffect(() => () => giveBack(), []);
    return null;
}
