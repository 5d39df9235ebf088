import type {ExpenseChange} from '@src/libs/expenses/getChangedTotals';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Response} from '@src/types/lodex/Response';

/** What happens on the road to the service sets these off in the rest of the client. `startAPI` takes them. */
export interface ClientParts {
    /** Signs the account out, unless that has happened meanwhile, and shows the reason on the sign-in page. */
    resetToSignedOutState: (reason: string, accountID: number | undefined) => Promise<void>;
    /** Ends acting for another account: the reply's token belongs to the user's own. */
    restoreDelegateSession: (response: Response) => Promise<void> | void;
    /** Loads everything again. */
    reconnectApp: () => void;
    /** The report at the top of the navigation. */
    getTopmostReportID: () => string | undefined;
    /** Whether the page unloads only because its address is opened in the desktop app; the window then stays listed. */
    isHandingOver: () => boolean;
}

/** The same for what only users have, and what therefore loads after the sign-in. `startReportChat` gives them. */
export interface ChatParts {
    isChannelMuted: (reportID: string) => Promise<boolean>;
    showReportActionNotification: (reportID: string, action: ReportAction) => void;
    /** Runs before records go because the service says so. What it has just accepted still looks unsent then, and is named in `arrived`. */
    keepUnsentComments: (removedKeys: readonly string[], restoredKeys?: readonly string[], arrived?: readonly LodexUpdate[]) => void;
    /** Adds the new names of reports that are named by a formula which reads what the updates change. */
    addReportNames: (updates: readonly LodexUpdate[]) => readonly LodexUpdate[];
    /** The totals of a report, from those that the service has, once expenses have come, gone or changed. */
    reckonTotals: (report: Report, stored: Report | undefined, expenses: readonly ExpenseChange[]) => Partial<Report>;
}

/** Of a part that isn't there yet nothing is heard. */
let parts: ClientParts & ChatParts = {
    resetToSignedOutState: () => Promise.resolve(),
    restoreDelegateSession: () => {},
    reconnectApp: () => {},
    getTopmostReportID: () => undefined,
    isHandingOver: () => false,
    isChannelMuted: () => Promise.resolve(false),
    showReportActionNotification: () => {},
    keepUnsentComments: () => {},
    addReportNames: (updates) => updates,
    reckonTotals: () => ({}),
};

/** Takes all parts of one kind: the compiler names a missing one. */
export function joinParts(newParts: ClientParts | ChatParts) {
    parts = {...parts, ...newParts};
}

export const getClientParts = () => parts;
