import type {Policy} from '@src/types/lodex/workspaces/Policy';

/** A workspace that may not have arrived, or is gone. */
export type MaybePolicy = Policy | null | undefined;
