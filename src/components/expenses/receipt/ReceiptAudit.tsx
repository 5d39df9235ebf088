/*
 * Shows the outcome of a receipt's check in two parts that take the same kind of list.
 * ReceiptAudit sums the notes up in one line with an icon, and ReceiptAuditMessages writes each
 * note out as an error. Neither one runs the check: they go by the notes they are given.
 */
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {variables} from '@src/styles';

/** The line above a receipt, with what its check has found. */
export function ReceiptAudit({notes, shouldShowAuditResult}: {notes: readonly string[]; shouldShowAuditResult: boolean}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // An empty list reads as verified, with a checkmark, while three notes give a count of 3 and a
    // red dot. To show no verdict at all, shouldShowAuditResult has to be false.
    const hasIssues = notes.length > 0;
    const result = hasIssues ? translate('iou.receiptIssuesFound', {count: notes.length}) : translate('common.verified');
    const size = variables.iconSizeXXSmall;
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap1]}>
            <Text style={styles.textLabelSupporting}>{`${translate('common.receipt')}${shouldShowAuditResult ? ` • ${result}` : ''}`}</Text>
            {shouldShowAuditResult && (
                <Icon
                    src={hasIssues ? icons['dot-indicator'] : icons.checkmark}
                    fill={hasIssues ? theme.danger : theme.iconSuccessFill}
                    width={size}
                    height={size}
                />
            )}
        </View>
    );
}

/** The notes are HTML whose values are escaped already, as `getViolationTranslation` gives it. */
export function ReceiptAuditMessages({notes = []}: {notes?: readonly string[]}) {
    const styles = useThemeStyles();
    // The text of a note is its key, so the notes of one list must differ from each other.
    return notes.map((note) => (
        <FormHelpMessage key={note} style={styles.mt0}>
            <RenderHTML html={`<rbr>${note}</rbr>`} style={styles.textLabelError} />
        </FormHelpMessage>
    ));
}
