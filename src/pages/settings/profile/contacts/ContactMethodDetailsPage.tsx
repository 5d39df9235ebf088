/*
 * Shows one contact method of the user and offers what its state allows. The login is looked up in
 * the stored list by the decoded route parameter, and its fields decide what appears: the default
 * one gets a note, a validated one can become the default, and one not yet validated gets a form
 * for the code. Removing goes through a confirmation, after which a refused login is merely
 * cleared, while others are deleted by an action. Actions report their failures through the error
 * fields of the same login, so the page needs no error state.
 */
import {useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {MenuItem} from '@src/components/lists/MenuItem';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {useUnlessLocked} from '@src/components/people/useUnlessLocked';
import {ValidateCodeActionForm} from '@src/components/people/ValidateCodeAction';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {
    clearLoginErrorField,
    clearNewContactMethodError,
    deleteContactMethod,
    requestContactMethodValidateCode,
    setContactMethodAsDefault,
    validateSecondaryLogin,
} from '@src/libs/actions/people/UserAccountActions';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {SettingsPane} from '../../SettingsPane';
import {decodeContactMethodRouteParam} from './decodeContactMethodRouteParam';
import {useDefaultLogin} from './useDefaultLogin';

/** One login: it is proved with a code, made the default one, or taken off. */
export default function ContactMethodDetailsPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    // Wraps an action and returns a function. Menu rows take that function as their handler,
    // whereas the code form calls it at once, which is why a pair of brackets follows there.
    const unlessLocked = useUnlessLocked();
    const {contactMethod: param = '', backTo} = route.params ?? {};
    // The decoded form is the key in the login list and is what gets compared with the default
    // login, so the raw parameter must not be used for either.
    const contactMethod = decodeContactMethodRouteParam(param);
    // The status separates a list that is still loading from one without this login. The page for
    // a missing login appears only in the second case.
    const [loginList, {status}] = useLodex(LODEXKEYS.LOGIN_LIST);
    const [isAccountLoading = false] = useLodex(LODEXKEYS.ACCOUNT, {selector: (account) => account?.isLoading});
    // The default login has no row for removing, so another one has to be made the default first.
    const isDefault = useDefaultLogin() === contactMethod;
    const [isAsking, setIsAsking] = useState(false);
    // Undefined while the list loads or when the login isn't in it; the rows and the form below
    // depend on it.
    const login = loginList?.[contactMethod];
    const {errorFields} = login ?? {};
    // Stays true as long as the error of adding is there. That error can't be dismissed like the
    // other two, because the way of removing depends on it.
    const isRefused = !!errorFields?.addedLogin;
    const isValidated = !!login?.validatedDate;
    // Returns to the list of contact methods and gives it back its own backTo.
    const goBack = () => Navigation.goBack(getUrlWithBackToParam(ROUTES.SETTINGS_CONTACT_METHODS, backTo));

    const ask = () => setIsAsking(true);
    const remove = () => {
        // Closes the confirmation first, whichever way the removal goes.
        setIsAsking(false);
        // A refused login is cleared and the page left from here. In the other case the action
        // receives the whole list and the route, and no navigation is started here.
        if (isRefused) {
            clearNewContactMethodError(contactMethod);
            goBack();
        } else {
            deleteContactMethod(contactMethod, loginList ?? {}, backTo);
        }
    };
    // Three examples: a validated login that isn't the default shows the rows for making it the
    // default and for removing it, but no form. One awaiting its code shows the row for removing
    // and the form. A refused one shows its error and the row for removing.
    return (
        <SettingsPane testID="ContactMethodDetailsPage" title={formatPhoneNumber(contactMethod)} isForOwnerOnly onBackButtonPress={goBack}>
            <FullPageNotFoundView shouldShow={status === 'loaded' && !login} onBackButtonPress={goBack}>
                <ScrollView style={styles.flex1} contentContainerStyle={styles.flexGrow1}>
                    {(['addedLogin', 'deletedLogin', 'defaultLogin'] as const).map((field) => (
                        <OfflineWithFeedback
                            key={field}
                            errors={errorFields?.[field]}
                            errorRowStyles={[styles.ph5, styles.pb3]}
                            canDismissError={field !== 'addedLogin'}
                            onClose={() => clearLoginErrorField(contactMethod, field)}
                        />
                    ))}
                    {isDefault && <Text style={[styles.ph5, styles.pb4]}>{translate('contacts.yourDefaultContactMethod')}</Text>}
                    {isValidated && !isDefault && (
                        <MenuItem
                            icon={icons.star}
                            title={translate('contacts.setAsDefault')}
                            onPress={unlessLocked(() => setContactMethodAsDefault(contactMethod, formatPhoneNumber, backTo))}
                        />
                    )}
                    {!isDefault && !!login && (
                        <MenuItem
                            icon={icons.trashcan}
                            title={translate('common.remove')}
                            // The service never had one that it refused
                            onPress={isRefused ? ask : unlessLocked(ask)}
                        />
                    )}
                    {!!login && !isValidated && !isRefused && (
                        <ValidateCodeActionForm
                            descriptionPrimary={translate('contacts.enterMagicCode', {contactMethod: formatPhoneNumber(contactMethod)})}
                            descriptionPrimaryStyles={styles.mt4}
                            sendValidateCode={() => requestContactMethodValidateCode(contactMethod)}
                            hasMagicCodeBeenSent={login.validateCodeSent}
                            handleSubmitForm={(code) =>
                                unlessLocked(() => validateSecondaryLogin(loginList, contactMethod, code, formatPhoneNumber))()
                            }
                            validateError={errorFields?.validateLogin ?? errorFields?.validateCodeSent}
                            clearError={() => {
                                // Both fields feed the one error of the form, with validateLogin
                                // first. Clearing that alone would bring a waiting
                                // validateCodeSent error into view.
                                clearLoginErrorField(contactMethod, 'validateLogin');
                                clearLoginErrorField(contactMethod, 'validateCodeSent');
                            }}
                            isLoading={isAccountLoading}
                        />
                    )}
                </ScrollView>
            </FullPageNotFoundView>
            <ConfirmModal
                danger
                isVisible={isAsking}
                title={translate('contacts.removeContactMethod')}
                prompt={translate('contacts.removeAreYouSure')}
                confirmText={translate('common.remove')}
                cancelText={translate('common.cancel')}
                onConfirm={remove}
                onCancel={() => setIsAsking(false)}
            />
        </SettingsPane>
    );
}
