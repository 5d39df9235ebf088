/*
 * Draws the translated label with a space before it, marked by a data attribute and closed to
 * selection so that it stays out of copied text.
 */
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {toCSS} from '@src/styles';
import type {TagProps} from '../types';

/** Says that a message is not what it was when it was sent. */
export function EditedRenderer({node}: TagProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Presence alone counts, so even deleted="false" gives the label the deleted style.
    const isDeleted = 'deleted' in node.attribs;
    return (
        <span
            {...{[`data-${CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT}`]: true}}
            style={toCSS([styles.editedLabelStyles, styles.userSelectNone, isDeleted && styles.offlineFeedbackDeleted])}
        >
            {` ${translate('reportActionCompose.edited')}`}
        </span>
    );
}
