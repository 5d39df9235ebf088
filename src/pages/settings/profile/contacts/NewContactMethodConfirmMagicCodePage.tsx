/*
 * Asks for the code that confirms a new login and moves on once the store says that it was
 * accepted. The login arrives encoded in the route and is decoded once, then used for the request,
 * for its errors and for the details page. Submitting the code doesn't navigate: the result comes
 * back through the pending action, whose `actionVerified` sets off `moveOn`. Closing the page
 * drops the pending action and returns to the form.
 */
import {useEffect, useEffectEvent} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {ValidateCodeActionContent} from '@src/components/people/ValidateCodeAction';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import {useLocalize} from '@src/hooks/useLocalize';
import {
    addNewContactMethod,
    clearNewContactMethodError,
    clearPendingContactAction,
    requestValidateCodeAction,
    resetActionCodeSentState,
} from '@src/libs/actions/people/UserAccountActions';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {decodeContactMethodRouteParam} from './decodeContactMethodRouteParam';
import {useDefaultLogin} from './useDefaultLogin';

/** The code that the default login gets proves who adds another one. */
function NewContactMethodConfirmMagicCodePage({route}: PageProps) {
    const {translate, formatPhoneNumber} = useLocalize();
    const {newContactMethod = '', backTo} = route.params ?? {};
    const contactMethod = decodeContactMethodRouteParam(newContactMethod);
    const defaultLogin = useDefaultLogin();
    const [pendingAction] = useLodex(LODEXKEYS.PENDING_CONTACT_ACTION);
    const [loginList] = useLodex(LODEXKEYS.LOGIN_LIST);
    const [isLoading = false] = useLodex(LODEXKEYS.ACCOUNT, {selector: (account) => account?.isLoading});
    const isAdded = !!pendingAction?.actionVerified;

    // An effect event sees the current `contactMethod` and `backTo` without making them reasons
    // for the effect to run again. Clearing the pending action turns `isAdded` false, and the
    // effect then does nothing on its next run.
    const moveOn = useEffectEvent(() => {
        clearPendingContactAction();
        // Going back to the list comes first, so that the details open on top of it and not on top
        // of this finished step.
        Navigation.goBack(getUrlWithBackToParam(ROUTES.SETTINGS_CONTACT_METHODS, backTo));
        Navigation.navigate(ROUTES.SETTINGS_CONTACT_METHOD_DETAILS.getRoute(contactMethod, backTo));
    });
    useEffect(() => {
        if (isAdded) {
            moveOn();
        }
    }, [isAdded]);

    // Only the cleanup does anything. If the login in the route changes, the errors of the former
    // one are cleared, since the cleanup still holds the old value.
    useEffect(() => () => clearNewContactMethodError(contactMethod), [contactMethod]);
    // The function is returned and not called, so the reset happens on leaving the page.
    useEffect(() => resetActionCodeSentState, []);

    return (
        <ValidateCodeActionContent
            title={translate('delegate.makeSureItIsYou')}
            descriptionPrimary={translate('contacts.enterMagicCode', {contactMethod: formatPhoneNumber(defaultLogin)})}
            sendValidateCode={requestValidateCodeAction}
            validateCodeActionErrorField="addedLogin"
            validateError={loginList?.[pendingAction?.contactMethod ?? contactMethod]?.errorFields?.addedLogin}
            handleSubmitForm={(code) => addNewContactMethod(contactMethod, code)}
            clearError={() => clearNewContactMethodError(contactMethod)}
            isLoading={isLoading}
            onClose={() => {
                clearPendingContactAction();
                Navigation.goBack(getUrlWithBackToParam(ROUTES.SETTINGS_NEW_CONTACT_METHOD, backTo));
            }}
        />
    );
}

export default withAccountGuard(NewContactMethodConfirmMagicCodePage);
