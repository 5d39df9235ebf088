/** Emoji with which people answer messages. */
export {AddReactionBubble} from './AddReactionBubble';
export type {OpenPicker} from './AddReactionBubble';
export {EmojiReactionBubble} from './EmojiReactionBubble';
export {ReportActionItemEmojiReactions} from './ReportActionItemEmojiReactions';
export {ReactionListWrapper} from './ReactionListWrapper';
