export const threads = {
    from: 'From',
    in: 'in',
    parentNavigationSummary: ({reportName, workspaceName}: {reportName: string; workspaceName: string}) =>
        `Parent navigation summary ${reportName} ${workspaceName}`,
    replies: 'Replies',
    reply: 'Reply',
    thread: 'Thread',
};
