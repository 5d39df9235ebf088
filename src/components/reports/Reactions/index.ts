/** Emoji with which people answer messages. */
export {ReportActionItemEmojiReactions} from './ReportActionItemEmojiReactions';
export {ReactionListWrapper} from './ReactionListWrapper';
