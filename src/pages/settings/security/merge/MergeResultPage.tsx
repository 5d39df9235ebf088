/*
 * Shows the outcome of a merge, taken from the result and login in the route. The result is
 * checked against the known ones, then getTexts turns it into a heading and a description, which
 * are shown as HTML on a confirmation page. Success and a login without an account build their
 * texts here; the other results are looked up in RESULT_TEXTS. The header's back button and the
 * confirm button leave in the same way.
 */
import {useLodex} from '@src/hooks/useLodex';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useEnvironment} from '@src/hooks/basics/useEnvironment';
import {useLocalize} from '@src/hooks/useLocalize';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {primaryLoginSelector} from '@src/libs/store/selectors/account';
import {isAboutEmail, readResult, RESULT_TEXTS} from './results';

const {ERR_MERGE_SELF, ERR_NO_EXIST, SUCCESS} = CONST.MERGE_ACCOUNT_RESULTS;

/** Whether two accounts have become one, and why not. */
export default function MergeResultPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate, translateHTML, formatPhoneNumber} = useLocalize();
    const {environmentURL} = useEnvironment();
    const illustrations = useMemoizedLazyIllustrations(['LockClosedOrange', 'CheckmarkCircle']);
    // The user's own login is needed for the success text alone, as the account that the other one
    // was merged into.
    const [ownLogin = ''] = useLodex(LODEXKEYS.ACCOUNT, {selector: primaryLoginSelector});
    // The route can carry any text. One that matches no known result, or none at all, falls back
    // to ERR_MERGE_SELF, so there is a text to show in every case.
    const result = readResult(route.params?.result) ?? ERR_MERGE_SELF;
    const email = formatPhoneNumber(route.params?.login ?? '');

    const getTexts = () => {
        if (result === SUCCESS) {
            return {
                heading: translate('mergeAccountsPage.mergeSuccess.accountsMerged'),
                description: translateHTML('mergeAccountsPage.mergeSuccess.description', {from: email, to: formatPhoneNumber(ownLogin)}),
            };
        }
        const refused = translate('mergeAccountsPage.mergeFailureGenericHeading');
        if (result === ERR_NO_EXIST) {
            // Resolved against the environment's address, so the description receives an absolute
            // link and not a bare route.
            const contactMethodLink = new URL(ROUTES.SETTINGS_CONTACT_METHODS, environmentURL).href;
            return {
                heading: refused,
                description: translateHTML('mergeAccountsPage.mergeFailureUncreatedAccountDescription', {email, contactMethodLink}),
            };
        }
        // The two branches above have ruled out the results that the table does not hold. The
        // lookup would not pass the type check if it came before them.
        const {heading, description} = RESULT_TEXTS[result];
        // ERR_2FA, for instance, has no heading and a description about the email, so it gets the
        // general failure heading and translateHTML with the email. TOO_MANY_ATTEMPTS has a
        // heading of its own and a description that plain translate can handle.
        return {
            heading: heading ? translate(heading) : refused,
            description: isAboutEmail(description) ? translateHTML(description, {email}) : translate(description),
        };
    };
    const {heading, description} = getTexts();
    const leave = () => Navigation.goBack(ROUTES.SETTINGS_SECURITY);
    return (
        <ScreenWrapper testID="MergeResultPage" includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={translate('mergeAccountsPage.mergeAccount')} onBackButtonPress={leave} />
            <ScrollView style={styles.flex1} contentContainerStyle={styles.mnh100}>
                <ConfirmationPage
                    illustration={result === SUCCESS ? illustrations.CheckmarkCircle : illustrations.LockClosedOrange}
                    heading={heading}
                    description={<RenderHTML html={description} style={[styles.textSupporting, styles.textAlignCenter]} />}
                    buttonText={translate('common.buttonConfirm')}
                    onButtonPress={leave}
                />
            </ScrollView>
        </ScreenWrapper>
    );
}
