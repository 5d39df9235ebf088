/*
 * Renders the alert of a form that did not go through. With a message it shows that message,
 * resolved by `useMessageText`; without one it shows a general sentence and a link whose press is
 * handed to the caller.
 */
import {icons} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {useMessageText} from '@src/hooks/useMessageText';
import {useTheme} from '@src/hooks/useTheme';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {variables} from '@src/styles';
import {Icon} from '../Icon';
import {Text} from '../Text';
import {TextLink} from '../TextLink';
import {View} from '../View';

interface FormAlertProps {
    /** A text or the key of one; without it the alert points to the errors in the form. */
    message?: string;
    /**
     * Called only from the link, which exists only while there is no message; finding the first
     * error is the caller's work.
     */
    onFixTheErrorsLinkPressed: () => void;
}

/** The line over a form's button: why it did not go through. */
export function FormAlert({message = '', onFixTheErrorsLinkPressed}: FormAlertProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const getMessageText = useMessageText();
    // An empty message counts as none, just like an omitted one, and brings up the link. The icon
    // is as tall as a label's line and the row aligns at the top, so the dot stays beside the
    // first line when a long text wraps. The alert role lets screen readers announce the text when
    // it appears.
    return (
        <View role="alert" style={[styles.flexRow, styles.alignItemsStart, styles.gap2, styles.mb3]}>
            <Icon src={icons['dot-indicator']} width={variables.dotIndicatorSize} height={variables.lineHeightLabel} fill={theme.danger} />
            <Text style={[styles.flex1, styles.textLabelError, styles.breakWord]}>
                {message ? (
                    getMessageText(message)
                ) : (
                    <>
                        {translate('form.fixErrors')}{' '}
                        <TextLink style={styles.textLabel} onPress={onFixTheErrorsLinkPressed}>
                            {translate('form.showFirstError')}
                        </TextLink>
                    </>
                )}
            </Text>
        </View>
    );
}
