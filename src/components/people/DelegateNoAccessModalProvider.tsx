/*
 * Reads the delegated access of the stored account and shares through context whether a delegate
 * is acting, whether that delegate is restricted, and a function that opens a refusal dialog. The
 * dialog is rendered once here, so a screen below needs none of its own. The provider itself
 * blocks nothing: callers have to check the flags before they act. Both flags are derived from the
 * account on each render, and the dialog's visibility is the only local state.
 */
import {createContext, useState} from 'react';
import type {ReactNode} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {isDelegateOnlySubmitter} from '@src/libs/people/isDelegateOnlySubmitter';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {MarkedText} from '@src/components/controls/MarkedText';
import {aroundScreens} from '@src/libs/Navigation/aroundScreens';

interface DelegateNoAccessContextValue {
    /** Somebody else acts in this account. */
    isActingAsDelegate: boolean;
    /** That person may submit, but neither approve nor pay. */
    isDelegateAccessRestricted: boolean;
    /** Says that a delegate may not do this. */
    showDelegateNoAccessModal: () => void;
}

/**
 * These defaults apply where no provider stands above: nobody counts as a delegate, and asking for
 * the dialog does nothing.
 */
export const DelegateNoAccessContext = aroundScreens(
    createContext<DelegateNoAccessContextValue>({
        isActingAsDelegate: false,
        isDelegateAccessRestricted: false,
        showDelegateNoAccessModal: () => {},
    }),
);

/** Tells every screen whether a delegate acts in this account, and refuses what delegates may not do. */
export function DelegateNoAccessModalProvider({children}: {children: ReactNode}) {
    const {translate, translateHTML, formatPhoneNumber} = useLocalize();
    const {login = ''} = useCurrentUserPersonalDetails();
    // The empty default covers an account without delegated access, so that the delegate can be
    // read below without a check and comes out as undefined.
    const [delegatedAccess = {}] = useLodex(LODEXKEYS.ACCOUNT, {selector: (account) => account?.delegatedAccess});
    const [isVisible, setIsVisible] = useState(false);
    const isActingAsDelegate = !!delegatedAccess.delegate;
    // The dialog has a single button and nothing to decide, so confirming and dismissing share
    // this handler.
    const hide = () => setIsVisible(false);

    return (
        <DelegateNoAccessContext
            value={{
                isActingAsDelegate,
                isDelegateAccessRestricted: isDelegateOnlySubmitter({delegatedAccess}),
                showDelegateNoAccessModal: () => setIsVisible(true),
            }}
        >
            {children}
            <ConfirmModal
                isVisible={isVisible}
                title={translate('delegate.notAllowed')}
                prompt={<MarkedText html={translateHTML('delegate.notAllowedMessage', {accountOwnerEmail: formatPhoneNumber(login)})} />}
                confirmText={translate('common.buttonConfirm')}
                shouldShowCancelButton={false}
                onConfirm={hide}
                onCancel={hide}
            />
        </DelegateNoAccessContext>
    );
}
