/*
 * Shows a message with two ways to the contact methods, a link in the text and a button at the
 * bottom, plus a link to the home page. It changes no address itself. ImTeacherPage renders it
 * when the session's email has a public domain.
 */
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {environmentURL} from '@src/libs/platform/Environment';
import {variables} from '@src/styles';
import {SettingsPane} from '../SettingsPane';

/**
 * Carries the teacher route as the place to go back to, so the user returns to this flow from the
 * contact methods. It is fixed text, hence built once when the module loads.
 */
const CONTACT_METHODS = getUrlWithBackToParam(ROUTES.SETTINGS_CONTACT_METHODS, ROUTES.I_AM_A_TEACHER);

/** Asks a teacher with a private address to make that of the school the default. */
export function ImTeacherUpdateEmailPage() {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const {EmailAddress} = useMemoizedLazyIllustrations(['EmailAddress']);
    // The link inside the HTML needs a full address, so the environment's URL goes in front. The
    // button navigates within the app and uses the same route without it.
    const subtitle = translateHTML('chalkwingPage.schoolMailAsDefault', {contactMethodsRoute: `${environmentURL}/${CONTACT_METHODS}`});
    return (
        <SettingsPane testID="ImTeacherUpdateEmailPage" title={translate('chalkwingPage.iAmATeacher')}>
            <BlockingMessageView
                icon={EmailAddress}
                iconWidth={variables.modalTopIconWidth}
                iconHeight={variables.modalTopIconHeight}
                title={translate('chalkwingPage.updateYourEmail')}
                CustomSubtitle={
                    <View style={styles.ph3}>
                        <RenderHTML html={`<centered-text><muted-text>${subtitle}</muted-text></centered-text>`} />
                    </View>
                }
                linkTranslationKey="notFound.goBackHome"
                onLinkPress={() => Navigation.navigate(ROUTES.HOME)}
            />
            <FixedFooter>
                <Button large success text={translate('chalkwingPage.updateEmail')} onPress={() => Navigation.navigate(CONTACT_METHODS)} />
            </FixedFooter>
        </SettingsPane>
    );
}
