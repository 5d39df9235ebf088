import {createContext} from 'react';
import type {ComponentType} from 'react';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

export interface EntryPreviewProps {
    reportID: string;
    /** It need not be stored. */
    action: ReportAction;
}

/** Only the chat can draw an entry; the shell lends that to other areas. */
export const EntryPreviewContext = createContext<{EntryPreview?: ComponentType<EntryPreviewProps>}>({});
