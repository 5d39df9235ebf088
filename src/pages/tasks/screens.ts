/*
 * Ties the task screens to functions that import their pages. The import runs when a function is
 * called, so listing a screen here does not load its page.
 */
import SCREENS from '@src/constants/SCREENS';

/**
 * Shared by the root and details screens, as the next loader is by title and description.
 */
const loadNewTask = () => import('./NewTaskPage');
const loadNewTaskText = () => import('./NewTaskTextPage');

/** Writing a task, and changing one that is there. */
export const taskPages = {
    [SCREENS.NEW_TASK.ROOT]: loadNewTask,
    [SCREENS.NEW_TASK.DETAILS]: loadNewTask,
    [SCREENS.NEW_TASK.TITLE]: loadNewTaskText,
    [SCREENS.NEW_TASK.DESCRIPTION]: loadNewTaskText,
    [SCREENS.NEW_TASK.ASSIGNEE]: () => import('./NewTaskAssigneePage'),
    [SCREENS.NEW_TASK.SHARE_DESTINATION]: () => import('./TaskShareDestinationPage'),
    [SCREENS.TASK.TITLE]: () => import('./TaskTitlePage'),
    [SCREENS.TASK.ASSIGNEE]: () => import('./TaskAssigneePage'),
};
