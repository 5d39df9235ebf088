/*
 * Reads the lock flag from the store and shares it through context, together with a function that
 * opens an explanatory dialog. Callers test isAccountLocked themselves and open the dialog instead
 * of going ahead, since nothing is blocked here. The dialog's visibility is the only local state,
 * and closing it leaves the lock as it was.
 */
import {createContext, useState} from 'react';
import type {ReactNode} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {aroundScreens} from '@src/libs/Navigation/aroundScreens';

interface LockedAccountContextValue {
    isAccountLocked: boolean;
    /** Says that a locked account may not do this. */
    showLockedAccountModal: () => void;
}

export const LockedAccountContext = aroundScreens(
    createContext<LockedAccountContextValue>({
        isAccountLocked: false,
        // Without a provider above, the account reads as unlocked and this call does nothing.
        showLockedAccountModal: () => {},
    }),
);

/** Tells every screen whether the account is locked, and refuses what a locked one may not do. */
export function LockedAccountModalProvider({children}: {children: ReactNode}) {
    const {translate} = useLocalize();
    // A missing lock record counts as unlocked: the selector turns it into false, and the default
    // covers an undefined result.
    const [isAccountLocked = false] = useLodex(LODEXKEYS.NVP_PRIVATE_LOCK_ACCOUNT_DETAILS, {selector: (details) => !!details?.isLocked});
    const [isVisible, setIsVisible] = useState(false);
    const hide = () => setIsVisible(false);

    return (
        <LockedAccountContext value={{isAccountLocked, showLockedAccountModal: () => setIsVisible(true)}}>
            {children}
            <ConfirmModal
                isVisible={isVisible}
                title={translate('lockedAccount.title')}
                prompt={translate('lockedAccount.description')}
                confirmText={translate('common.buttonConfirm')}
                shouldShowCancelButton={false}
                onConfirm={hide}
                onCancel={hide}
            />
        </LockedAccountContext>
    );
}
