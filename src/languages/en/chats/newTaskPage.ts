/**
 * Labels the task form, whose description is optional while the title is required.
 */
export const newTaskPage = {
    descriptionOptional: 'Description (optional)',
    pleaseEnterTaskName: 'Please enter a title',
};
