import type {Errors} from '../OfflineFeedback';

/** When the setup guides are free. */
export interface CalendlySchedule {
    /** Each with the moments, in ISO form, at which a call may begin. */
    guides?: Array<{accountID: number; email: string; scheduleURL: string; timeSlots: string[]}>;
    isLoading?: boolean;
    errors?: Errors | null;
}

/** A setup call booked from a report. */
export interface CalendlyCall {
    status: 'created' | 'rescheduled' | 'cancelled';
    /** Account ID of the guide. */
    host?: number;
    eventTime?: string;
    /** The scheduling service's address of the event. */
    eventURI?: string;
    inserted?: string;
}

/** Named values that the server keeps apart from the report. */
export interface ReportNameValuePairs {
    /** When the report was archived; absent or false for a live one. */
    private_isArchived?: string | boolean;
    /** Set by the service, which knows better than the entries that have been loaded. */
    isExportedToIntegration?: boolean;
    /** When the last export to the accounting failed. */
    exportFailedTime?: string;
    calendlySchedule?: CalendlySchedule;
    /** The last one is the current one. */
    calendlyCalls?: CalendlyCall[];
    /** What the assistant says while it works on a request in this report. */
    quorixProcessingRequestIndicator?: string;
}
