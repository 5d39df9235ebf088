export const task = {
    action: 'Action',
    completed: 'Completed',
    description: 'Description',
    markAsComplete: 'Mark as complete',
    markAsIncomplete: 'Mark as incomplete',
    messages: {
        canceled: 'Canceled',
        completed: 'Completed',
        created: ({title}: {title: string}) => `Created ${title}`,
        error: 'Error',
        reopened: 'Reopened',
    },
    task: 'Task',
    title: 'Title',
};
