/*
 * Shows the translated terms through MarkedText, because the translation is handed over as HTML
 * and not as plain text.
 */
import {MarkedText} from '@src/components/controls/MarkedText';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

/** What somebody agrees to by signing in. */
export function Terms() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return <MarkedText html={translate('termsOfUse.terms')} style={styles.textMicroSupporting} />;
}
