/*
 * Draws a sent file's comment HTML, after marking its attachments with IDs made from the entry's
 * ID.
 */
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {addAttachmentIDsToHtml} from '@src/libs/files/addAttachmentIDsToHtml';

interface AttachmentCommentFragmentProps {
    html: string;
    reportActionID: string;
    styleAsDeleted?: boolean;
    addExtraMargin?: boolean;
}

/** A file that somebody has sent. */
export function AttachmentCommentFragment({
    html,
    reportActionID,
    styleAsDeleted = false,
    addExtraMargin = false,
}: AttachmentCommentFragmentProps) {
    const styles = useThemeStyles();
    // The deletion markup goes around the HTML first, and the result gets the IDs. With entry 7
    // the first file is marked 7_1.
    const shownHTML = addAttachmentIDsToHtml(styleAsDeleted ? `<del>${html}</del>` : html, reportActionID);
    return <RenderHTML html={shownHTML} style={addExtraMargin && styles.mt2} />;
}
