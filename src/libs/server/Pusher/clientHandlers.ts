import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

/** What pushed changes set off in the rest of the client. Its parts register what they do; until then nothing happens. */
export interface ClientHandlers {
    /** The report at the top of the navigation. */
    getTopmostReportID: () => string | undefined;
    isChannelMuted: (reportID: string) => Promise<boolean>;
    showReportActionNotification: (reportID: string, action: ReportAction) => void;
    /** Loads everything again. */
    reconnectApp: () => void;
    startTiming: (name: string) => void;
    endTiming: (name: string) => void;
}

let handlers: ClientHandlers = {
    getTopmostReportID: () => undefined,
    isChannelMuted: () => Promise.resolve(false),
    showReportActionNotification: () => {},
    reconnectApp: () => {},
    startTiming: () => {},
    endTiming: () => {},
};

export function registerClientHandlers(newHandlers: Partial<ClientHandlers>) {
    handlers = {...handlers, ...newHandlers};
}

export function getClientHandlers(): ClientHandlers {
    return handlers;
}
