import type {Report} from './Report';

/** The task that is being written or given to somebody else. */
export interface Task {
    title?: string;
    description?: string;
    /** The report that the task will stand in. */
    shareDestination?: string;
    parentReportID?: string;
    /** A login. */
    assignee?: string;
    assigneeAccountID?: number;
    assigneeChatReport?: Report | null;
}
