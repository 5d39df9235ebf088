import {variables} from '@src/styles';

/** Whether the window shows one part at a time. Screens ask `useResponsiveLayout`; this is for code outside them. */
export function getIsNarrowLayout(): boolean {
    return window.innerWidth <= variables.mobileResponsiveWidthBreakpoint;
}
