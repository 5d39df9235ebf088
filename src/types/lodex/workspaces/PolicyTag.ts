import type {NamedEntry, OfflineFeedback} from '../OfflineFeedback';

export interface PolicyTag extends NamedEntry {
    /** In its stored, escaped form. */
    name: string;
    /** Members may choose it. */
    enabled: boolean;
    'GL Code'?: string;
    /** Where tags depend on each other: the levels above, joined by colons, under which this one may be chosen. */
    parentTags?: string[];
    /** The GL code under each of these, in their order: several clients may have a "General" with a code of its own. */
    parentCodes?: string[];
    /** While a new name is not confirmed. */
    previousTagName?: string;
}

/** By name. */
export type PolicyTags = Record<string, PolicyTag>;

/** One level of tags. */
export interface PolicyTagList extends OfflineFeedback<'required'> {
    name: string;
    /** The level, counted from 0. */
    orderWeight: number;
    /** An expense must carry a tag of this list. */
    required: boolean;
    tags: PolicyTags;
}

/** By the name of the list. */
export type PolicyTagLists = Record<string, PolicyTagList>;

/** Tags that the user chose last, by the name of their list. */
export type RecentlyUsedTags = Record<string, string[]>;
