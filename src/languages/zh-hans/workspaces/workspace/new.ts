/*
 * Supplies the Simplified Chinese names and labels for creating a workspace.
 */
import type {TranslationTable} from '@src/languages/types';

export const newWorkspace = {
    confirmWorkspace: '确认工作区',
    getTheTallivoCardAndMore: '获取Tallivo卡及更多功能',
    // The argument is optional. Number 2 gives "我的群组工作区 2"; a missing number or 0 adds neither
    // digit nor space.
    myGroupWorkspace: ({workspaceNumber} = {}) => `我的群组工作区${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
    newWorkspace: '新工作区',
    // Needs an argument, unlike myGroupWorkspace, because the user name has no default.
    workspaceName: ({userName, workspaceNumber}) => `${userName}的工作区${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
} satisfies TranslationTable['workspace']['new'];
