/*
 * Draws the body of a comment, or a notice in its place when the comment is removed, deleted or
 * hidden by moderation. The notices that replace everything return first. After them come the
 * fragments in order, each as a file or as text, then the button that hides or reveals a flagged
 * message, and the link previews. Whether a flagged message is revealed is kept here and also
 * recorded in the attachment context under the ID of the action.
 */
import {useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {isReportMessageAttachment} from '@src/libs/reports/isReportMessageAttachment';
import {
    getDeletedNotice,
    getReportActionMessageFragments,
    isDeletedAction,
    isDeletedParentAction,
    isHiddenByModeration,
    isPendingRemove,
} from '@src/libs/reports/ReportActionsUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {useAttachmentModalContext} from '@src/components/media/AttachmentModalContext';
import {AttachmentCommentFragment} from '../comment/AttachmentCommentFragment';
import {TextCommentFragment} from '../comment/TextCommentFragment';
import {LinkPreviewer} from './LinkPreviewer';
import {InlineSystemMessage} from '../comment/InlineSystemMessage';

/** What somebody has said: words, files, and what is behind the links. */
export function ReportActionItemMessage({action}: {action: ReportAction}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {isOffline} = useNetwork();
    const isHidden = isHiddenByModeration(action);
    const {isAttachmentHidden, updateHiddenAttachments} = useAttachmentModalContext();
    // Starts revealed only if the context holds an explicit `false` for this action. An ID it
    // knows nothing about gives no `false`, so a flagged message starts hidden.
    const [isRevealed, setIsRevealed] = useState(() => isHidden && isAttachmentHidden(action.reportActionID) === false);
    // The old `isRevealed` is exactly the new hidden state. If the message is revealed now, `true`
    // is recorded as hidden and the local state turns to `false`; the next press does the reverse.
    const toggleRevealed = () => {
        updateHiddenAttachments(action.reportActionID, isRevealed);
        setIsRevealed(!isRevealed);
    };
    const isBeingDeleted = action.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;

    // Tested before deletion, so a message waiting to be removed gets the notice for hidden
    // messages even if it also counts as deleted.
    if (isPendingRemove(action)) {
        const hidden = `<deleted-action ${CONST.HIDDEN_MESSAGE_ATTRIBUTE}="true">${translate('parentReportAction.hiddenMessage')}</deleted-action>`;
        return <RenderHTML html={hidden} />;
    }
    // A message that the user has just flagged is empty too, until the service answers
    const isEmptied = isDeletedAction(action) || isDeletedParentAction(action);
    // The notice is held back in two cases. A flagged message goes on to the moderation text
    // below, and one that is being deleted offline keeps its fragments, styled as deleted, until
    // the network is back.
    if (isEmptied && !isHidden && !(isBeingDeleted && isOffline)) {
        return <RenderHTML html={`<deleted-action>${translate(getDeletedNotice(action))}</deleted-action>`} />;
    }
    // A flagged message that has been emptied gets no button, as there is nothing to reveal. Link
    // previews wait for the reveal as well, since they would give away what is hidden, and they go
    // as soon as deletion begins. The extra margin is for files that follow another fragment, so
    // the first one has none.
    return (
        <View style={styles.alignItemsStart}>
            {isHidden && !isRevealed ? (
                <InlineSystemMessage message={translate('moderation.flaggedContent')} />
            ) : (
                consult(() => getReportActionMessageFragments(action)).map((fragment, index) =>
                    isReportMessageAttachment(fragment) ? (
                        <AttachmentCommentFragment
                            key={index}
                            html={fragment.html ?? ''}
                            reportActionID={action.reportActionID}
                            styleAsDeleted={isBeingDeleted}
                            addExtraMargin={index > 0}
                        />
                    ) : (
                        <TextCommentFragment
                            key={index}
                            fragment={fragment}
                            reportActionID={action.reportActionID}
                            styleAsDeleted={isBeingDeleted}
                        />
                    ),
                )
            )}
            {isHidden && !isEmptied && (
                <Button
                    small
                    style={styles.mt2}
                    text={translate(isRevealed ? 'moderation.hideMessage' : 'moderation.revealMessage')}
                    onPress={toggleRevealed}
                />
            )}
            {!!action.linkMetadata?.length && !isBeingDeleted && (!isHidden || isRevealed) && (
                <LinkPreviewer linkMetadata={action.linkMetadata} />
            )}
        </View>
    );
}
