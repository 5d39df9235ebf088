/*
 * Shows a lock, a heading and a sentence with a link inside it. It keeps no state of its own:
 * pressing the link calls onShowForm, on which PDFPasswordForm puts its input in place of this
 * message.
 */
import {icons} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';

/** Says that a document is protected, and leads to its password. */
export function PDFInfoMessage({onShowForm}: {onShowForm: () => void}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // The sentence is put together from three translated pieces, so that the middle one can be the
    // link. The space between them comes from the locale as well; without it the link would run
    // into the words around it.
    const {translate, wordSpace} = useLocalize();
    return (
        <View style={[styles.alignItemsCenter, styles.ph5]}>
            <Icon src={icons.lock} width={variables.iconSizeSuperLarge} height={variables.iconSizeSuperLarge} fill={theme.icon} />
            <Text role="heading" aria-level={2} style={styles.notFoundTextHeader}>
                {translate('attachmentView.pdfPasswordForm.title')}
            </Text>
            <Text style={[styles.textAlignCenter, styles.mt2]}>{translate('attachmentView.pdfPasswordForm.infoText')}</Text>
            <Text style={styles.textAlignCenter}>
                {translate('attachmentView.pdfPasswordForm.beforeLinkText')}
                {wordSpace}
                <TextLink onPress={onShowForm}>{translate('attachmentView.pdfPasswordForm.linkText')}</TextLink>
                {wordSpace}
                {translate('attachmentView.pdfPasswordForm.afterLinkText')}
            </Text>
        </View>
    );
}
