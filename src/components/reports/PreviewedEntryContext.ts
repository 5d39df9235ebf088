import {createContext} from 'react';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

/** The entry that the chat's page "EntryPreview" draws for another area. It need not be stored. */
export const PreviewedEntryContext = createContext<{reportID: string; action: ReportAction} | undefined>(undefined);
