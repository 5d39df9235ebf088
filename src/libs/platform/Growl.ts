import CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';

export type GrowlType = Extract<ValueOf<typeof CONST.GROWL>, string>;

type ShowNotice = (text: string, type: GrowlType, duration: number) => void;

let showNotice: ShowNotice | undefined;
let resolveReadiness = () => {};
const readiness = new Promise<void>((resolve) => {
    resolveReadiness = resolve;
});

/** The one place that shows notices is there, also for those that were raised before. Gives what ends it. */
export function hostNotices(show: ShowNotice) {
    showNotice = show;
    resolveReadiness();
    return () => {
        showNotice = undefined;
    };
}

/** A text that may be wanted before its language has loaded comes as a function. */
function show(text: string | (() => string), type: GrowlType, duration: number = CONST.GROWL.DURATION) {
    void readiness.then(() => showNotice?.(typeof text === 'string' ? text : text(), type, duration));
}

/** Short notices at the edge of the window, from anywhere in the client. */
export const Growl = {
    show,
    error: (text: string | (() => string), duration?: number) => show(text, CONST.GROWL.ERROR, duration),
    success: (text: string, duration?: number) => show(text, CONST.GROWL.SUCCESS, duration),
};
