import CONST from '@src/constants/CONST';

let isRecent = false;
let reset: ReturnType<typeof setTimeout> | undefined;

/** Remembers for a moment that a tooltip was shown: the next one then comes without delay. */
export const TooltipSense = {
    activate: () => {
        isRecent = true;
        clearTimeout(reset);
    },
    deactivate: () => {
        clearTimeout(reset);
        reset = setTimeout(() => {
            isRecent = false;
        }, CONST.TIMING.TOOLTIP_SENSE);
    },
    isActive: () => isRecent,
};
