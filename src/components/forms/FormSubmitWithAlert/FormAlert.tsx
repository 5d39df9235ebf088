import {useLocalize} from '@src/hooks/useLocalize';
import {useMessageText} from '@src/hooks/reports/useMessageText';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';

interface FormAlertProps {
    /** A text or the key of one; without it the alert points to the errors in the form. */
    message?: string;
    onFixTheErrorsLinkPressed: () => void;
}

/** The line over a form's button: why it did not go through. */
export function FormAlert({message = '', onFixTheErrorsLinkPressed}: FormAlertProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const getMessageText = useMessageText();
    return (
        <View role="alert" style={[styles.flexRow, styles.alignItemsStart, styles.gap2, styles.mb3]}>
            <View style={[styles.dotIndicator, styles.dotIndicatorDanger, styles.mt1]} />
            <View style={[styles.flex1, styles.flexRow, styles.flexWrap, styles.columnGap1]}>
                <Text style={[styles.textLabelError, styles.breakWord]}>
                    {message ? getMessageText(message) : translate('form.fixErrors')}
                </Text>
                {!message && (
                    <TextLink style={styles.textLabel} onPress={onFixTheErrorsLinkPressed}>
                        {translate('form.showFirstError')}
                    </TextLink>
                )}
            </View>
        </View>
    );
}
