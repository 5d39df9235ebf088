import type {ReportActionReaction} from '@src/types/lodex/reports/ReportActionReactions';

export interface Emoji {
    code: string;
    /** English, with words joined by "_". */
    name: string;
    /** The same emoji in the five skin tones, darkest first. */
    types?: readonly string[];
}

/** Whether somebody reacted with an emoji, in any skin tone or in the given one. */
export function hasAccountIDEmojiReacted(accountID: number, users: ReportActionReaction['users'] | undefined, skinTone?: number): boolean {
    const skinTones = users?.[accountID]?.skinTones ?? {};
    return skinTone === undefined ? Object.keys(skinTones).length > 0 : !!skinTones[skinTone];
}
