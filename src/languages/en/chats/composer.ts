/**
 * English errors for text that is too long, stating the limit but not checking it.
 */
export const composer = {
    // The limit is a string so that the caller can format it, such as '10,000'.
    commentExceededMaxLength: ({formattedMaxLength}: {formattedMaxLength: string}) =>
        `The maximum comment length is ${formattedMaxLength} characters.`,
    // Separate from the comment error because a task title can have its own limit.
    taskTitleExceededMaxLength: ({formattedMaxLength}: {formattedMaxLength: string}) =>
        `The maximum task title length is ${formattedMaxLength} characters.`,
};
