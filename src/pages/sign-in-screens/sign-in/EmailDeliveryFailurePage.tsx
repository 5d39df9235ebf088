/*
 * Explains in a header and three paragraphs that mail to the stored login is suspended, and ends
 * in a button that discards the sign-in data. The login is filled into the header's description
 * and the first paragraph.
 */
import {Str} from '@commonkit/str';
import {useLodex} from '@src/hooks/useLodex';
import {Button} from '@src/components/controls/Button';
import {MarkedText} from '@src/components/controls/MarkedText';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {discardSignInData} from '@src/libs/actions/people/Session';
import {StepHeader} from '../layout/StepHeader';

/** Says why no magic code comes by mail, and what to do about it. */
export function EmailDeliveryFailurePage() {
    const styles = useThemeStyles();
    // The first paragraph puts the login into marked-up text and therefore uses translateHTML. The
    // header's description is shown as plain text, so translate is enough there.
    const {translate, translateHTML} = useLocalize();
    const [credentials] = useLodex(LODEXKEYS.CREDENTIALS);
    // Takes the SMS domain off, so that a phone number is shown without it. Missing credentials
    // still hand over a string, not undefined.
    const login = Str.removeSMSDomain(credentials?.login ?? '');
    return (
        <View>
            <StepHeader
                title={translate('signInPage.emailSuspendedTitle')}
                description={translate('emailDeliveryFailurePage.ourEmailProvider', {login})}
            />
            <View style={[styles.gap4, styles.mb6]}>
                <MarkedText html={translateHTML('emailDeliveryFailurePage.confirmThat', {login})} style={styles.breakWord} />
                <MarkedText html={translate('emailDeliveryFailurePage.ensureYourEmailClient')} />
                <MarkedText html={translate('emailDeliveryFailurePage.onceTheAbove')} />
            </View>
            <Button large text={translate('common.back')} onPress={discardSignInData} />
        </View>
    );
}
