/*
 * Supplies the Japanese labels for joining a workspace or asking to.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceList = {
    askToJoin: '参加を依頼する',
    joinNow: '今すぐ参加',
} satisfies TranslationTable['workspace']['workspaceList'];
