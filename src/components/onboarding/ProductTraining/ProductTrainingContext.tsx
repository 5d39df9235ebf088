/*
 * Decides which single hint may show when several are asked for at once. Names are registered and
 * unregistered through the context, and on each render the provider keeps those that are due and
 * picks the one of highest priority. shouldRenderTooltip is then true for that name alone, while
 * isTooltipDue answers without regard to the other names.
 */
import {maxBy} from 'es-toolkit';
import {createContext, useState} from 'react';
import type {ReactNode} from 'react';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useLodex} from '@src/hooks/useLodex';
import {useIsInPaidPolicy} from '@src/hooks/workspaces/useIsInPaidPolicy';
import {useIsPaidPolicyAdmin} from '@src/hooks/workspaces/useIsPaidPolicyAdmin';
import {isProductTrainingDismissed} from '@src/libs/onboarding/isProductTrainingDismissed';
import {tryNewDeckLodexSelector} from '@src/libs/store/selectors/account';
import {TOOLTIPS} from './tooltips';
import type {TooltipName} from './tooltips';
import {aroundScreens} from '@src/libs/Navigation/aroundScreens';

interface ProductTrainingRegistry {
    /** Whether the user has yet to be shown it, whichever others are asked for. */
    isTooltipDue: (name: TooltipName) => boolean;
    shouldRenderTooltip: (name: TooltipName) => boolean;
    registerTooltip: (name: TooltipName) => void;
    unregisterTooltip: (name: TooltipName) => void;
}

export const ProductTrainingContext = aroundScreens(
    createContext<ProductTrainingRegistry>({
        // These defaults answer no and register nothing, so a reader without a provider shows no
        // hint instead of failing.
        isTooltipDue: () => false,
        shouldRenderTooltip: () => false,
        registerTooltip: () => {},
        unregisterTooltip: () => {},
    }),
);

/** Picks, of the hints that screens ask for, the one that may show. */
export function ProductTrainingContextProvider({children}: {children: ReactNode}) {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const isUserInPaidPolicy = useIsInPaidPolicy();
    const isUserPolicyAdmin = useIsPaidPolicyAdmin();
    const [migration] = useLodex(LODEXKEYS.NVP_TRY_NEW_DECK, {selector: tryNewDeckLodexSelector});
    const [dismissed, {status}] = useLodex(LODEXKEYS.NVP_DISMISSED_PRODUCT_TRAINING);
    const [isLoadingApp] = useLodex(LODEXKEYS.IS_LOADING_APP);
    // A name stands here once for each screen that asks for it.
    const [registered, setRegistered] = useState<readonly TooltipName[]>([]);
    // Made once, so both functions stay the same from render to render. They work on the latest
    // list, so several calls in a row don't overwrite each other.
    const [registration] = useState(() => ({
        registerTooltip: (name: TooltipName) => setRegistered((names) => [...names, name]),
        // Takes out only the first place of the name: two requests for one hint and a single
        // withdrawal leave one request. For a name that isn't there indexOf gives -1, which
        // matches no place.
        unregisterTooltip: (name: TooltipName) => setRegistered((names) => names.filter((_name, place) => place !== names.indexOf(name))),
    }));

    const hasBeenAddedToNudgeMigration = !!migration?.hasBeenAddedToNudgeMigration;
    // What was dismissed on another device is known only once the account's records have come.
    const isKnown = status === 'loaded' && !isLoadingApp;
    // A name without an entry in TOOLTIPS is not due, as there is no rule that could allow it.
    const isTooltipDue = (name: TooltipName) =>
        isKnown &&
        !isProductTrainingDismissed(name, dismissed) &&
        !!TOOLTIPS.get(name)?.shouldShow({shouldUseNarrowLayout, isUserInPaidPolicy, isUserPolicyAdmin, hasBeenAddedToNudgeMigration});
    // With nothing due the pick is undefined and equals no name. An entry without a priority
    // counts as 0.
    const pick = maxBy(registered.filter(isTooltipDue), (name) => TOOLTIPS.get(name)?.priority ?? 0);
    return (
        <ProductTrainingContext value={{...registration, isTooltipDue, shouldRenderTooltip: (name) => name === pick}}>
            {children}
        </ProductTrainingContext>
    );
}
