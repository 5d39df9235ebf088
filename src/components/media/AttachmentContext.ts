import {createContext} from 'react';
import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';

export interface AttachmentPlace {
    type?: ValueOf<typeof CONST.ATTACHMENT_TYPE>;
    reportID?: string;
    accountID?: number;
    hashKey?: number;
}

/** Among which other files the ones drawn inside are opened. */
export const AttachmentContext = createContext<AttachmentPlace>({});
AttachmentContext.displayName = 'AttachmentContext';
