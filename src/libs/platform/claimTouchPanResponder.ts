import type {TouchEvent} from 'react';

const keep = (event: TouchEvent<HTMLElement>) => event.stopPropagation();

/** Handlers for an element that keeps every swipe on it to itself. */
export const claimTouchPanResponder = {onTouchStart: keep, onTouchMove: keep, onTouchEnd: keep};
