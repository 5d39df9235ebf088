import CONST from '@src/constants/CONST';
import type {FrequentlyUsedEmoji} from '@src/types/lodex/people/Profile';
import type {ReportActionReaction} from '@src/types/lodex/reports/ReportActionReactions';
import {emojis, getNameTable, toEmojiLocale} from './data';
import {hasAccountIDEmojiReacted} from './reactions';
import type {Emoji} from './reactions';

const byName = new Map(emojis.map((emoji) => [emoji.name, emoji]));
/** Some programs leave out the mark that makes a sign an emoji. */
const withoutMark = (code: string) => code.replaceAll('\uFE0F', '');
const byCode = new Map(emojis.map((emoji) => [withoutMark(emoji.code), emoji]));

export const findEmojiByName = (name: string): Emoji | undefined => byName.get(name);

/** In any skin tone. */
export const findEmojiByCode = (code: string): Emoji | undefined =>
    byCode.get(withoutMark(code)) ?? byCode.get(withoutMark(code.replace(CONST.REGEX.EMOJI_SKIN_TONES, '')));

/** The emoji in one skin tone; those that have none stay as they are. */
export function getEmojiCodeWithSkinColor({code, types}: Pick<Emoji, 'code' | 'types'>, skinTone: number | string | undefined): string {
    return types?.[Number(skinTone ?? CONST.EMOJI_DEFAULT_SKIN_TONE)] ?? code;
}

export const getPreferredEmojiCode = getEmojiCodeWithSkinColor;

/** What an emoji is called in the user's language. */
export function getEmojiNameForLocale(name: string, locale: string): string {
    const emoji = findEmojiByName(name);
    return (emoji && getNameTable(toEmojiLocale(locale))?.get(emoji.code)?.name) ?? name;
}

/** The emoji that somebody uses most, latest first among equals. One that was stored twice counts once. */
export function processFrequentlyUsedEmojis(stored: readonly FrequentlyUsedEmoji[] | null | undefined) {
    const merged = new Map<string, Emoji & {count: number; lastUpdatedAt: number}>();
    for (const {code, name, count, lastUpdatedAt} of stored ?? []) {
        const emoji = code ? findEmojiByCode(code) : findEmojiByName(name ?? '');
        if (emoji) {
            const known = merged.get(emoji.code);
            merged.set(emoji.code, {
                ...emoji,
                count: (known?.count ?? 0) + count,
                lastUpdatedAt: Math.max(known?.lastUpdatedAt ?? 0, lastUpdatedAt),
            });
        }
    }
    return [...merged.values()].toSorted((a, b) => b.count - a.count || b.lastUpdatedAt - a.lastUpdatedAt);
}

const earliest = (times: readonly string[]) => times.reduce((first, time) => (time < first ? time : first));
const byTime = <Value>([, a]: readonly [Value, string], [, b]: readonly [Value, string]) => (a < b ? -1 : Number(a > b));

/** Who reacted to a message with one emoji, in which skin tones, and since when. */
export function getEmojiReactionDetails(emojiName: string, {createdAt, users}: ReportActionReaction, currentUserAccountID: number) {
    const emoji = findEmojiByName(emojiName);
    const reactors = Object.entries(users ?? {}).flatMap(([accountID, user]) => {
        const skinTones = Object.entries(user?.skinTones ?? {});
        return skinTones.length > 0 ? [{accountID: Number(accountID), skinTones, oldest: earliest(skinTones.map(([, time]) => time))}] : [];
    });
    const codes = new Map<string, string>();
    for (const [skinTone, time] of reactors.flatMap(({skinTones}) => skinTones)) {
        const code = emoji && getPreferredEmojiCode(emoji, skinTone);
        if (code) {
            codes.set(code, earliest([codes.get(code) ?? time, time]));
        }
    }
    const oldest = reactors.length > 0 ? earliest(reactors.map((reactor) => reactor.oldest)) : createdAt;
    return {
        emoji,
        emojiCodes: [...codes].toSorted(byTime).map(([code]) => code),
        reactionCount: reactors.reduce((count, {skinTones}) => count + skinTones.length, 0),
        hasUserReacted: hasAccountIDEmojiReacted(currentUserAccountID, users),
        userAccountIDs: reactors
            .map((reactor) => [reactor.accountID, reactor.oldest] as const)
            .toSorted(byTime)
            .map(([accountID]) => accountID),
        /** Reactions of the same moment fall in the order of their names. */
        oldestTimestamp: `${oldest}${emojiName}`,
    };
}
