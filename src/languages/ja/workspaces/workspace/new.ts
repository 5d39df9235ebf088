/*
 * Supplies the Japanese wording for creating a workspace, including default names built from a
 * user name and an optional number.
 */
import type {TranslationTable} from '@src/languages/types';

export const newWorkspace = {
    confirmWorkspace: 'ワークスペースを確認',
    getTheTallivoCardAndMore: 'Tallivoカードなどの機能を利用できます',
    // The default argument allows a call with no parameters. Number 2 gives "マイグループワークスペース 2"; a
    // missing number or 0 leaves no trailing space.
    myGroupWorkspace: ({workspaceNumber} = {}) => `マイグループワークスペース${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
    newWorkspace: '新しいワークスペース',
    workspaceName: ({userName, workspaceNumber}) => `${userName}のワークスペース${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
} satisfies TranslationTable['workspace']['new'];
