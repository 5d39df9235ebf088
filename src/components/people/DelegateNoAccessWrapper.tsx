/*
 * Decides from the stored account whether to draw its children or a full-page refusal in their
 * place. Callers list the variants to refuse, each variant has its own test over the account, and
 * one match is enough. With no variants listed nobody is refused, so a caller has to name the
 * restriction that it wants.
 */
import type {ReactNode} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {isDelegateOnlySubmitter} from '@src/libs/people/isDelegateOnlySubmitter';
import Navigation from '@src/libs/Navigation/Navigation';
import {isActingAsDelegateSelector} from '@src/libs/store/selectors/account';
import type {Account} from '@src/types/lodex/people/Account';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';

const {DELEGATE, SUBMITTER} = CONST.DELEGATE.DENIED_ACCESS_VARIANTS;
type DeniedAccessVariant = ValueOf<typeof CONST.DELEGATE.DENIED_ACCESS_VARIANTS>;

/**
 * The Record type makes the compiler demand a test for each variant that is added to the
 * constants. The two overlap: a delegate with full access passes where only SUBMITTER is listed,
 * but is stopped as soon as DELEGATE is listed too.
 */
const isDenied: Record<DeniedAccessVariant, (account: Account | undefined) => boolean> = {
    [DELEGATE]: isActingAsDelegateSelector,
    [SUBMITTER]: isDelegateOnlySubmitter,
};

export interface DelegateNoAccessWrapperProps {
    /** Who is refused. */
    accessDeniedVariants?: readonly DeniedAccessVariant[];
    shouldForceFullScreen?: boolean;
    onBackButtonPress?: () => void;
    children?: ReactNode;
}

/** Keeps a page from people who act in somebody else's account. */
export function DelegateNoAccessWrapper({
    accessDeniedVariants = [],
    shouldForceFullScreen,
    onBackButtonPress,
    children,
}: DelegateNoAccessWrapperProps) {
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // A caller's handler replaces the default way out instead of running before it, so it has to
    // do the leaving itself.
    const leave = () => {
        if (onBackButtonPress) {
            onBackButtonPress();
        } else if (shouldUseNarrowLayout) {
            Navigation.dismissModal();
        } else {
            Navigation.goBack();
        }
    };
    return (
        <FullPageNotFoundView
            shouldShow={accessDeniedVariants.some((variant) => isDenied[variant](account))}
            shouldForceFullScreen={shouldForceFullScreen}
            titleKey="delegate.notAllowed"
            subtitleKey="delegate.noAccessMessage"
            shouldShowLink={false}
            onBackButtonPress={leave}
        >
            {children}
        </FullPageNotFoundView>
    );
}
