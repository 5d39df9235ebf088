/*
 * Writes the question whether the stored login is the reader's own, followed by a link that calls
 * onPress. What going back involves is left to the caller.
 */
import {useLodex} from '@src/hooks/useLodex';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

/** Names the login and offers the way back, for somebody whose login it is not. */
export function ChangeTallivoLoginLink({onPress}: {onPress: () => void}) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber, wordSpace, fullStop} = useLocalize();
    // Without a stored login the question and the space after it fall away, and the link stands
    // alone.
    const [credentials] = useLodex(LODEXKEYS.CREDENTIALS);
    return (
        <Text style={[styles.textSupporting, styles.mt4, styles.breakWord]}>
            {!!credentials?.login && `${translate('loginForm.notYou', {user: formatPhoneNumber(credentials.login)})}${wordSpace}`}
            <TextLink accessibilityLabel={translate('common.goBack')} onPress={onPress}>
                {`${translate('common.goBack')}${fullStop}`}
            </TextLink>
        </Text>
    );
}
