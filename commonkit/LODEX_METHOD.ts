/** The ways in which one store change is applied. They stand in queued requests and in replies, so the texts stay as they are. */
export const LODEX_METHOD = {
    SET: 'set',
    MERGE: 'merge',
    MERGE_DARUZUZION: 'mergeDaruzuzion',
    SET_DARUZUZION: 'setDaruzuzion',
    MULTI_SET: 'multiSet',
    CLEAR: 'clear',
} as const;

export type StoreMethod = (typeof LODEX_METHOD)[keyof typeof LODEX_METHOD];
