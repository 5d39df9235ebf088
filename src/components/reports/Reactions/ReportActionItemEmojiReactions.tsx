/*
 * Turns the stored reactions of one message into a row of bubbles, each with a tooltip of names
 * and its own pending state, and ends the row with a button for a new reaction unless reactions
 * are blocked. A press toggles the reaction after the check for anonymous users. A secondary
 * interaction finds the bubble's element in a map of refs and asks the chat's shared list, taken
 * from context, to open beside it.
 */
import {use, useRef} from 'react';
import type {SyntheticEvent} from 'react';
import {ReactionListContext} from '@src/components/reports/chatContexts';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {Tooltip} from '@src/components/layers/Tooltip';
import {View} from '@src/components/controls/View';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {runUnlessAnonymous} from '@src/libs/actions/people/Session';
import {getEmojiNameForLocale, getEmojiReactionDetails} from '@src/libs/text/EmojiUtils';
import type {Emoji} from '@src/libs/text/EmojiUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ReportActionReactions} from '@src/types/lodex/reports/ReportActionReactions';
import {AddReactionBubble} from './AddReactionBubble';
import {EmojiReactionBubble} from './EmojiReactionBubble';
import {ReactionTooltipContent} from './ReactionTooltipContent';

interface ReportActionItemEmojiReactionsProps {
    reportAction: ReportAction;
    currentUserAccountID: number;
    /**
     * A bubble calls this with shouldIgnoreSkinTone set to true, the picker with the emoji alone.
     * For a reaction whose emoji isn't known here, the bubble passes an object that has the name
     * as its code too.
     */
    toggleReaction: (emoji: Emoji, shouldIgnoreSkinTone?: boolean) => void;
    emojiReactions?: ReportActionReactions;
    /** Shows what others said without letting the user join in. */
    shouldBlockReactions?: boolean;
    setIsEmojiPickerActive?: (isActive: boolean) => void;
}

/**
 * One shared object, so the default keeps its identity from render to render.
 */
const NONE: ReportActionReactions = {};

/** How people answered a message with emoji, the oldest answer first. */
export function ReportActionItemEmojiReactions({
    reportAction,
    currentUserAccountID,
    toggleReaction,
    emojiReactions = NONE,
    shouldBlockReactions = false,
    setIsEmojiPickerActive,
}: ReportActionItemEmojiReactionsProps) {
    const styles = useThemeStyles();
    const {preferredLocale} = useLocalize();
    const reactionList = use(ReactionListContext);
    // The bubbles' elements by emoji name, filled by their ref callbacks. A bubble that unmounts
    // leaves null under its name, which openList has to expect.
    const bubbles = useRef(new Map<string, HTMLDivElement | null>());

    // The details are worked out before the filter, since the count comes from them; a reaction
    // that nobody holds any more gets no bubble. An older timestamp sorts with -1 and a newer one
    // with 1. Equal ones give Number(false), which is 0, and the stable sort keeps them in their
    // stored order.
    const reactions = Object.entries(emojiReactions)
        .map(([name, reaction]) => ({
            name,
            pendingAction: reaction.pendingAction,
            ...getEmojiReactionDetails(name, reaction, currentUserAccountID),
        }))
        .filter(({reactionCount}) => reactionCount > 0)
        .toSorted((a, b) => (a.oldestTimestamp < b.oldestTimestamp ? -1 : Number(a.oldestTimestamp > b.oldestTimestamp)));
    // This takes the add button away as well, so the row appears only once a message has its first
    // reaction.
    if (reactions.length === 0) {
        return null;
    }

    const openList = (event: globalThis.MouseEvent | SyntheticEvent<HTMLElement>, name: string) => {
        const anchor = bubbles.current.get(name);
        if (anchor) {
            // Only React's events have a nativeEvent; a plain mouse event is replaced by
            // undefined. The popover opens either way, because it goes by the anchor's rectangle
            // and doesn't read the event.
            reactionList?.current?.showReactionList('nativeEvent' in event ? event : undefined, anchor, name, reportAction.reportActionID);
        }
    };
    // The tooltip's content key is made of the account IDs and the emoji codes, so it changes with
    // either. While the message itself is pending, the bubbles are told not to change their own
    // opacity.
    return (
        <View style={[styles.flexRow, styles.flexWrap, styles.gap1, styles.mt1Half]}>
            {reactions.map(({name, emoji, emojiCodes, userAccountIDs, reactionCount, hasUserReacted, pendingAction}) => (
                <OfflineWithFeedback key={name} pendingAction={pendingAction} shouldDisableOpacity={!!reportAction.pendingAction}>
                    <Tooltip
                        renderTooltipContent={() => (
                            <ReactionTooltipContent
                                accountIDs={userAccountIDs}
                                currentUserAccountID={currentUserAccountID}
                                emojiCodes={emojiCodes}
                                emojiName={getEmojiNameForLocale(name, preferredLocale)}
                            />
                        )}
                        renderTooltipContentKey={[...userAccountIDs.map(String), ...emojiCodes]}
                    >
                        <EmojiReactionBubble
                            ref={(element) => void bubbles.current.set(name, element)}
                            count={reactionCount}
                            // An emoji that a newer client knows shows by its name
                            emojiCodes={emoji ? emojiCodes : [`:${name}:`]}
                            hasUserReacted={hasUserReacted}
                            onPress={() => runUnlessAnonymous(() => toggleReaction(emoji ?? {name, code: name}, true))}
                            onReactionListOpen={(event) => openList(event, name)}
                            shouldBlockReactions={shouldBlockReactions}
                        />
                    </Tooltip>
                </OfflineWithFeedback>
            ))}
            {!shouldBlockReactions && (
                <AddReactionBubble
                    onSelectEmoji={toggleReaction}
                    reportAction={reportAction}
                    setIsEmojiPickerActive={setIsEmojiPickerActive}
                />
            )}
        </View>
    );
}
