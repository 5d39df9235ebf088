import type {AvatarProps} from '@src/components/media/Avatar';

/** One thing that can take the place of what is being typed. */
export interface Suggestion {
    key: string;
    text: string;
    alternateText?: string;
    /** What is written into the text, without the space after it. */
    insertion: string;
    /** Drawn before the text: an emoji, or the picture of a person or room. */
    emoji?: string;
    avatar?: Pick<AvatarProps, 'source' | 'avatarID' | 'name'>;
}

export interface SuggestionSet {
    /** Where the piece begins that a suggestion takes the place of. */
    start: number;
    /** What was typed after the sign that opens the list. */
    prefix: string;
    items: readonly Suggestion[];
}
