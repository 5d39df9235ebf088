/*
 * Shows the attachment at `page` and moves to its neighbours through buttons and
 * `CarouselActions`, which share one function for turning. The page and the arrows' visibility
 * belong to the parent, so each turn goes out through `setPage` and comes back as a prop. Only the
 * list of revealed files is kept here; it decides whether a flagged file shows its warning or its
 * content.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {Attachment} from '@src/libs/files/extractAttachments';
import {variables} from '@src/styles';
import {useTheme} from '@src/hooks/theme/useTheme';
import {AttachmentView} from '../AttachmentView';
import {Button} from '@src/components/controls/Button';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {usePlaybackContext} from '../VideoPlayerContexts';
import {CarouselActions} from './CarouselActions';
import {CarouselButtons} from './CarouselButtons';
import {useAttachmentModalContext} from '../AttachmentModalContext';

interface AttachmentCarouselProps {
    attachments: readonly Attachment[];
    /**
     * Counts from 0. A place outside `attachments` draws nothing.
     */
    page: number;
    setPage: (page: number) => void;
    shouldShowArrows: boolean;
    setShouldShowArrows: (shouldShow?: boolean) => void;
    autoHideArrows: () => void;
    cancelAutoHideArrow: () => void;
    /**
     * Called from here with the source alone, without `hasError`.
     */
    onAttachmentError?: (source: string, hasError?: boolean) => void;
    isUploaded?: boolean;
    /** Makes a swipe down close the view. */
    onSwipeDown?: () => void;
}

/** Somebody has reported the file: it shows after a word of warning. */
function FlaggedAttachment({onReveal}: {onReveal: () => void}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const size = variables.iconSizeSuperLarge;
    return (
        <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.gap4, styles.p5]}>
            <Icon src={icons.flag} width={size} height={size} fill={theme.icon} />
            <Text style={styles.textAlignCenter}>{translate('moderation.flaggedContent')}</Text>
            <Button text={translate('moderation.revealMessage')} onPress={onReveal} />
        </View>
    );
}

/** One file at a time, with the way to its neighbours. */
export function AttachmentCarousel({
    attachments,
    page,
    setPage,
    shouldShowArrows,
    setShouldShowArrows,
    autoHideArrows,
    cancelAutoHideArrow,
    onAttachmentError,
    isUploaded = true,
    onSwipeDown,
}: AttachmentCarouselProps) {
    const styles = useThemeStyles();
    // Holds the keys of flagged files that were uncovered. They stay uncovered when the user turns
    // away and back, until the carousel unmounts.
    const [revealed, setRevealed] = useState<readonly string[]>([]);
    const {isAttachmentHidden} = useAttachmentModalContext();
    const {currentVideoPlayerRef} = usePlaybackContext();
    const attachment = attachments[page];
    // Stops at both ends instead of wrapping round: with three files on page 2, a step of 1 gives
    // 3, which is not below the length, so neither the page nor a playing video changes.
    const turn = (step: number) => {
        const next = page + step;
        if (next >= 0 && next < attachments.length) {
            // A borrowed video would play on in its message, behind the next file
            void currentVideoPlayerRef.current?.setStatusAsync({shouldPlay: false});
            // The video is told to pause before the page changes, while the ref still belongs to
            // the file being left. The pause is not awaited, so it cannot hold up the turn.
            setPage(next);
        }
    };
    // This exit has to stay below the hooks, which must run in the same order on every render.
    if (!attachment) {
        return null;
    }
    // Serves both as React key and as the mark of a revealed file. Attachments without an ID go by
    // their source, so two with the same source are revealed together.
    const key = attachment.attachmentID ?? attachment.source;
    // Pointer moves come in quick succession, so the arrows are asked for only while hidden; focus
    // does the same for the keyboard. The warning needs a flagged file, not yet revealed, for
    // which `isAttachmentHidden` returns anything but `false`: an undefined answer still keeps it
    // covered.
    return (
        <View
            style={[styles.flex1, styles.pRelative, {minHeight: 0}]}
            onPointerMove={() => (shouldShowArrows ? undefined : setShouldShowArrows(true))}
            onFocus={() => (shouldShowArrows ? undefined : setShouldShowArrows(true))}
        >
            <CarouselButtons
                page={page}
                attachments={attachments}
                shouldShowArrows={shouldShowArrows}
                onBack={() => turn(-1)}
                onForward={() => turn(1)}
                autoHideArrow={autoHideArrows}
                cancelAutoHideArrow={cancelAutoHideArrow}
            />
            <CarouselActions onCycleThroughAttachments={turn} />
            {attachment.hasBeenFlagged && !revealed.includes(key) && isAttachmentHidden(attachment.reportActionID ?? '') !== false ? (
                <FlaggedAttachment onReveal={() => setRevealed([...revealed, key])} />
            ) : (
                <AttachmentView
                    // A page starts anew, without zoom
                    key={key}
                    {...attachment}
                    isUploaded={isUploaded}
                    onError={() => onAttachmentError?.(attachment.source)}
                    onSwipeDown={onSwipeDown}
                />
            )}
        </View>
    );
}
