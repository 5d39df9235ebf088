import CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';

export type GrowlType = Extract<ValueOf<typeof CONST.GROWL>, string>;

export interface GrowlHost {
    show: (text: string, type: GrowlType, duration: number) => void;
}

/** Filled by the one host that the app mounts. */
export const growlRef: {current: GrowlHost | null} = {current: null};

let resolveReadiness = () => {};
const readiness = new Promise<void>((resolve) => {
    resolveReadiness = resolve;
});

/** The host says that it is mounted: notices that were raised before now show. */
export function setIsReady() {
    resolveReadiness();
}

/** A text that may be wanted before its language has loaded comes as a function. */
function show(text: string | (() => string), type: GrowlType, duration: number = CONST.GROWL.DURATION) {
    void readiness.then(() => growlRef.current?.show(typeof text === 'string' ? text : text(), type, duration));
}

/** Short notices at the edge of the window, from anywhere in the client. */
export const Growl = {
    show,
    error: (text: string | (() => string), duration?: number) => show(text, CONST.GROWL.ERROR, duration),
    success: (text: string, duration?: number) => show(text, CONST.GROWL.SUCCESS, duration),
};
