/**
 * Supplies task labels and the history phrases under "messages". The "completed" key exists at
 * both levels: outside it is a status, inside it describes an action.
 */
export const task = {
    action: 'Complete',
    completed: 'Completed',
    description: 'Description',
    markAsComplete: 'Mark as complete',
    markAsIncomplete: 'Mark as incomplete',
    messages: {
        canceled: 'deleted the task',
        completed: 'marked as complete',
        created: ({title}: {title: string}) => `task for ${title}`,
        error: "You don't have permission to do this",
        reopened: 'marked as incomplete',
    },
    task: 'Task',
    title: 'Title',
};
