/*
 * Shows a button that resets navigation to the home route when pressed; the notices about a magic
 * link place it below their text.
 */
import {Button} from '@src/components/controls/Button';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';

/** The way on from a link that leads nowhere. */
export function BackToSignInButton() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return <Button text={translate('common.goBack')} style={styles.mt3} onPress={Navigation.resetToHome} />;
}
