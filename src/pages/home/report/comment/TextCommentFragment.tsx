/*
 * Draws one fragment of a message along one of two paths, which getFragmentDrawing chooses: HTML
 * for markup, or plain text with emoji split out. On the HTML path the deleted, muted and edited
 * looks are already part of the markup. On the text path they are added here, as styles and a
 * label. It also ends the timing of a sent message.
 */
import {useEffect} from 'react';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {Text} from '@src/components/controls/Text';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Timing} from '@src/libs/diagnostics/Telemetry/Timing';
import {FontUtils} from '@src/styles';
import type {StyleProp} from '@src/styles';
import type {ReportActionMessage} from '@src/types/lodex/reports/ReportActionMessage';

import {getFragmentDrawing} from './commentHTML';
import {TextWithEmojiFragment} from './TextWithEmojiFragment';

interface TextCommentFragmentProps {
    fragment: ReportActionMessage;
    styleAsDeleted?: boolean;
    styleAsMuted?: boolean;
    reportActionID?: string;
    /** Replaces the text, as for money. */
    iouMessage?: string;
    style?: StyleProp;
}

/** One piece of what somebody has written. */
export function TextCommentFragment({
    fragment,
    styleAsDeleted = false,
    styleAsMuted = false,
    reportActionID,
    iouMessage = '',
    style,
}: TextCommentFragmentProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // The text is already decoded, and html is left undefined on the text path, which is what the
    // branch below tests.
    const {text, html, isOnlyEmojis} = consult(() =>
        getFragmentDrawing(fragment, {styleAsDeleted, styleAsMuted, reportActionID, iouMessage}),
    );

    // Ends the timing after the first render and again when the fragment's HTML changes, not on
    // other renders.
    useEffect(() => {
        Timing.end(CONST.TIMING.SEND_MESSAGE);
    }, [fragment.html]);

    if (html !== undefined) {
        return <RenderHTML html={html} style={[styles.ownDirection, style]} />;
    }
    // Both looks go to the outer text and to the fragment, which passes them on to emoji when
    // these are aligned with the text.
    const look = [style, styleAsDeleted && styles.offlineFeedbackDeleted, styleAsMuted && styles.textSupporting];
    const emojiLook = isOnlyEmojis && [styles.onlyEmojisText, FontUtils.fontFamily.single.CUSTOM_EMOJI_FONT];
    return (
        <Text style={[styles.breakWord, styles.ownDirection, look, emojiLook]}>
            <TextWithEmojiFragment message={text} style={[look, emojiLook]} alignCustomEmoji={isOnlyEmojis} />
            {fragment.isEdited && (
                <Text
                    dataSet={{[CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true}}
                    style={[styles.editedLabelStyles, styles.userSelectNone, styleAsDeleted && styles.offlineFeedbackDeleted]}
                >
                    {` ${translate('reportActionCompose.edited')}`}
                </Text>
            )}
        </Text>
    );
}
