/*
 * Falls back to the text when an item has no key; no item gives undefined.
 */
import type {PopoverMenuItem} from './types';

export const getKey = (item: PopoverMenuItem | undefined) => item?.key ?? item?.text;
