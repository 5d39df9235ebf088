/*
 * Shows and announces one message with the length limit, worded for a task title or for a comment.
 * It doesn't measure any text: the owner decides when to mount it.
 */
import CONST from '@src/constants/CONST';
import {useAnnouncement} from '@src/hooks/basics/useAnnouncement';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Text} from '@src/components/controls/Text';

interface ExceededCommentLengthProps {
    maxCommentLength?: number;
    isTaskTitle?: boolean;
}

/** Says under a composer that its text is too long to send. */
export function ExceededCommentLength({maxCommentLength = CONST.MAX_COMMENT_LENGTH, isTaskTitle = false}: ExceededCommentLengthProps) {
    const styles = useThemeStyles();
    const {translate, numberFormat} = useLocalize();
    const text = translate(isTaskTitle ? 'composer.taskTitleExceededMaxLength' : 'composer.commentExceededMaxLength', {
        formattedMaxLength: numberFormat(maxCommentLength),
    });
    // The announcement takes the same string that is drawn, with the limit already formatted for
    // the locale, so the two can't differ.
    useAnnouncement(text);
    return (
        <Text numberOfLines={1} style={[styles.textMicro, styles.textDanger, styles.chatItemComposeSecondaryRow, {marginLeft: 'auto'}]}>
            {text}
        </Text>
    );
}
