/*
 * Lists the logins of the account as menu rows and offers a button for adding another. The rows
 * come from `getContactMethodsOptions`, which is given the stored login list and the default
 * login, and pressing one opens the details of that login. The button leads straight to the form
 * for a new login when the account is validated, and otherwise to the verification page, which is
 * told where to go on to. The `backTo` of this page's own route is handed on to the details and to
 * the form, so that the way back is kept.
 */
import {useLodex} from '@src/hooks/useLodex';
import {Button} from '@src/components/controls/Button';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {MenuItem} from '@src/components/lists/MenuItem';
import {useUnlessLocked} from '@src/components/people/useUnlessLocked';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {ScrollView} from '@src/components/controls/ScrollView';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {getUrlWithBackToParam, withQuery} from '@src/constants/navigation/route';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {getContactMethodsOptions} from '@src/libs/people/UserUtils';
import {isUserValidatedSelector} from '@src/libs/store/selectors/account';
import {SettingsPane} from '../../SettingsPane';
import {useDefaultLogin} from './useDefaultLogin';

/** The addresses and numbers by which the user is reached. Only a validated account gets more of them. */
export default function ContactMethodsPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const consult = useRule();
    const unlessLocked = useUnlessLocked();
    const [loginList] = useLodex(LODEXKEYS.LOGIN_LIST);
    // Until the account is in the store this is false, so an unknown state takes the way through
    // verification and not the direct one.
    const [isValidated = false] = useLodex(LODEXKEYS.ACCOUNT, {selector: isUserValidatedSelector});
    const defaultLogin = useDefaultLogin();
    const backTo = route.params?.backTo;

    const addContactMethod = () => {
        // Built before the choice because both branches need it: as the target itself, or as the
        // `forwardTo` inside the verification route.
        const addRoute = getUrlWithBackToParam(ROUTES.SETTINGS_NEW_CONTACT_METHOD, backTo);
        // Two ways back are in play here. The form's route carries the `backTo` this page was
        // given, while the verification route gets the route that is active at the press, so that
        // backing out of verification leads here again.
        Navigation.navigate(
            isValidated
                ? addRoute
                : getUrlWithBackToParam(
                      withQuery(ROUTES.SETTINGS_CONTACT_METHOD_VERIFY_ACCOUNT, {forwardTo: addRoute}),
                      Navigation.getActiveRoute(),
                  ),
        );
    };
    return (
        <SettingsPane
            testID="ContactMethodsPage"
            title={translate('contacts.contactMethods')}
            onBackButtonPress={() => Navigation.goBack(backTo)}
        >
            <ScrollView style={styles.flex1}>
                <View style={[styles.ph5, styles.mb4]}>
                    <RenderHTML html={translateHTML('contacts.helpText', {email: CONST.EMAIL.RECEIPTS})} />
                </View>
                {consult(() => getContactMethodsOptions(translate, loginList, defaultLogin)).map((option) => (
                    <MenuItem
                        key={option.partnerUserID}
                        title={option.menuItemTitle}
                        description={option.description}
                        brickRoadIndicator={option.indicator}
                        pendingAction={option.pendingAction}
                        disabled={!!option.pendingAction}
                        shouldShowRightIcon
                        onPress={() => Navigation.navigate(ROUTES.SETTINGS_CONTACT_METHOD_DETAILS.getRoute(option.partnerUserID, backTo))}
                    />
                ))}
            </ScrollView>
            <FixedFooter>
                <Button large success text={translate('contacts.newContactMethod')} onPress={unlessLocked(addContactMethod)} />
            </FixedFooter>
        </SettingsPane>
    );
}
