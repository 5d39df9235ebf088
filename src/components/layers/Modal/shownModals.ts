import {setModalVisibility} from '@src/libs/actions/interface/ModalActions';
import type {ModalType} from './types';

/** The modals that are shown and want the client to know it, the topmost last. */
const shownTypes: Array<{type: ModalType}> = [];

function reportTopmost() {
    const topmost = shownTypes.at(-1);
    setModalVisibility(!!topmost, topmost?.type);
}

/** Says that a modal is shown on top of the others; the result takes that back. */
export function reportShownModal(type: ModalType) {
    const entry = {type};
    shownTypes.push(entry);
    reportTopmost();
    return () => {
        shownTypes.splice(shownTypes.indexOf(entry), 1);
        reportTopmost();
    };
}
