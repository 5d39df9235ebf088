import {createContext} from 'react';
import type {RefObject} from 'react';

export type ElementRef = RefObject<HTMLElement | null>;

/** What an open popover tells of itself. */
export interface PopoverRecord {
    /** Holds the element with its content. */
    ref: ElementRef;
    /** Asks the owner to hide it. */
    close: () => void;
    /** Holds the element that it belongs to. */
    anchorRef?: ElementRef;
}

export interface PopoverContextValue {
    /** A popover has opened; any other is closed. The result says that it has gone by itself. */
    onOpen: (popover: PopoverRecord) => () => void;
    /** Closes the open popover, or only the one of the given anchor. Tells whether there was one to close. */
    close: (anchorRef?: ElementRef) => boolean;
    popover: PopoverRecord | null;
    popoverAnchor: HTMLElement | null;
    isOpen: boolean;
    /** Clicks on this element leave popovers open. */
    setActivePopoverExtraAnchorRef: (anchorRef: ElementRef) => void;
}

export const PopoverContext = createContext<PopoverContextValue>({
    onOpen: () => () => {},
    close: () => false,
    popover: null,
    popoverAnchor: null,
    isOpen: false,
    setActivePopoverExtraAnchorRef: () => {},
});
