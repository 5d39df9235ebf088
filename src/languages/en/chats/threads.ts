/**
 * Labels threads and builds the line that leads back to the parent chat.
 */
export const threads = {
    from: 'From',
    in: 'in',
    // Leaves out the workspace when it is missing or equals the report name, which avoids "From
    // Ops in Ops".
    parentNavigationSummary: ({reportName = '', workspaceName}: {reportName?: string; workspaceName?: string}) =>
        `From ${reportName}${workspaceName && workspaceName !== reportName ? ` in ${workspaceName}` : ''}`,
    replies: 'Replies',
    reply: 'Reply',
    thread: 'Thread',
};
