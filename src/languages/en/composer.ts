/**
 * Gives the over-length messages for a comment and for a task title.
 */
export const composer = {
    commentExceededMaxLength: 'Comment exceeded max length',
    taskTitleExceededMaxLength: 'Task title exceeded max length',
};
