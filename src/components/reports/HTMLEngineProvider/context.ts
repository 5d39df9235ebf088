import {createContext} from 'react';
import type {MouseEvent} from 'react';

export type LinkPressHandler = (event: MouseEvent<HTMLElement>, href: string) => void;

/** What is done with links in place of opening them. */
export const LinkPressContext = createContext<LinkPressHandler | undefined>(undefined);

export interface MentionReportContextValue {
    currentReportID?: string;
    /** Whether only rooms that exist are drawn as mentions. */
    exactlyMatch?: boolean;
}

/** The report that mentions of rooms belong to, where it is not the one that is open. */
export const MentionReportContext = createContext<MentionReportContextValue>({});
