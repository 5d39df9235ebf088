/** Emoji: their names in the user's language, finding them while somebody types, and who reacted with them. */
export {containsOnlyEmojis} from '../containsOnlyEmojis';
export {emojiList} from './data';
export type {EmojiHeader} from './data';
export {areEmojisLoaded, loadEmojis} from './emojiTrie';
export type {Emoji} from './reactions';
export * from './records';
export * from './text';
