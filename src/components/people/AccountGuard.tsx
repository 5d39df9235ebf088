import {use} from 'react';
import type {ComponentType, ReactNode} from 'react';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import CONST from '@src/constants/CONST';
import {DelegateNoAccessWrapper} from './DelegateNoAccessWrapper';
import {LockedAccountContext} from './LockedAccountModalProvider';

const {DELEGATE, SUBMITTER} = CONST.DELEGATE.DENIED_ACCESS_VARIANTS;

interface AccountGuardOptions {
    /** For the pages about the lock itself. */
    isOpenWhenLocked?: boolean;
    /** For what a delegate may not do with full access either. */
    isForOwnerOnly?: boolean;
}

/** Keeps what decides over a whole account from delegates with limited access, and from everybody while it is locked. */
export function AccountGuard({isOpenWhenLocked = false, isForOwnerOnly = false, children}: AccountGuardOptions & {children: ReactNode}) {
    const {isAccountLocked} = use(LockedAccountContext);
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={[isForOwnerOnly ? DELEGATE : SUBMITTER]}>
            <FullPageNotFoundView
                shouldShow={isAccountLocked && !isOpenWhenLocked}
                titleKey="lockedAccount.title"
                subtitleKey="lockedAccount.description"
                shouldShowLink={false}
            >
                {children}
            </FullPageNotFoundView>
        </DelegateNoAccessWrapper>
    );
}

/** The same around a page, whose effects then don't run either. */
export function withAccountGuard<Props extends object>(Page: ComponentType<Props>, options?: AccountGuardOptions) {
    return (props: Props) => (
        <AccountGuard {...options}>
            <Page {...props} />
        </AccountGuard>
    );
}
