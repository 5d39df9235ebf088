import {Text} from '@src/components/controls/Text';
import {ExceededCommentLength} from '@src/components/reports/ExceededCommentLength';
import CONST from '@src/constants/CONST';
import {useAnnouncement} from '@src/hooks/basics/useAnnouncement';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';

const {MAX_COMMENT_LENGTH} = CONST;
/** From here on the writer sees how much room is left. */
const NEARLY_FULL = MAX_COMMENT_LENGTH * 0.9;

/** Says how long a comment is once it nears the limit. */
export function CommentLength({length}: {length: number}) {
    const styles = useThemeStyles();
    const {numberFormat} = useLocalize();
    const isTooLong = length > MAX_COMMENT_LENGTH;
    const text = length >= NEARLY_FULL && !isTooLong ? `${numberFormat(length)} / ${numberFormat(MAX_COMMENT_LENGTH)}` : undefined;
    useAnnouncement(text);
    if (isTooLong) {
        return <ExceededCommentLength />;
    }
    return text ? <Text style={[styles.textMicroSupporting, {marginLeft: 'auto'}]}>{text}</Text> : null;
}
