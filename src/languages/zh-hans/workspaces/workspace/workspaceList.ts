/*
 * Simplified Chinese labels for joining a workspace directly or asking to join.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceList = {
    askToJoin: '申请加入',
    joinNow: '立即加入',
} satisfies TranslationTable['workspace']['workspaceList'];
