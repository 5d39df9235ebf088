/*
 * Makes a provider, a context and a reading hook for each of several store keys, and nests all the
 * providers in one component. What travels through the contexts is a hook and not the data: a
 * component takes it from the context and calls it, and so follows the key itself. A change of a
 * record therefore redraws its readers and not the whole tree below the provider.
 */
import {createContext, use} from 'react';
import type {ReactNode} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import type {LodexKey, RecordOf} from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {ComposeProviders} from './ComposeProviders';

/**
 * Gives a provider of one key, its context, and a hook that reads the key inside the provider. The context hands down the way to read, so
 * that nothing follows a key which nobody wants.
 */
export function createLodexContext<Key extends LodexKey>(key: Key) {
    const useValue = (): RecordOf<Key> | undefined => useLodex(key, {canBeMissing: true})[0];
    // Null stands for no provider, which keeps it apart from a record that is merely undefined.
    const Context = createContext<typeof useValue | null>(null);

    // The value is the same function for good, so this context never causes a redraw of its own.
    const Provider = ({children}: {children: ReactNode}) => <Context value={useValue}>{children}</Context>;
    // Names the component for React's developer tools: a key spelled 'cardList' would give
    // 'CardListProvider'.
    Provider.displayName = `${key.charAt(0).toUpperCase()}${key.slice(1)}Provider`;

    function useLodexContext(): RecordOf<Key> | undefined {
        // This is itself a hook. Calling it after the check is sound because the missing case
        // throws, and otherwise the same function is called at each drawing.
        const useProvided = use(Context);
        if (!useProvided) {
            throw new Error(`useLodexContext must be used within a LodexListItemProvider [key: ${key}]`);
        }
        return useProvided();
    }
    // As a fixed tuple each place keeps its own type; a plain array would mix the three.
    return [Provider, Context, useLodexContext] as const;
}

const {DARUZUZION, DERIVED} = LODEXKEYS;
const [PersonalDetailsProvider, PersonalDetailsContext, usePersonalDetails] = createLodexContext(LODEXKEYS.PERSONAL_DETAILS_LIST);
/**
 * The gap skips the context, which is taken out only where it is exported below.
 */
const [BlockedFromValetorProvider, , useBlockedFromValetor] = createLodexContext(LODEXKEYS.NVP_BLOCKED_FROM_VALETOR);
/**
 * No hook is taken here. Whoever uses this context directly gets the reading hook or null, and has
 * to call it to reach the record.
 */
const [BetasProvider, BetasContext] = createLodexContext(LODEXKEYS.BETAS);
const [BetaConfigurationProvider, BetaConfigurationContext] = createLodexContext(LODEXKEYS.BETA_CONFIGURATION);
const [SessionProvider, , useSession] = createLodexContext(LODEXKEYS.SESSION);
const [PolicyCategoriesProvider, , usePolicyCategories] = createLodexContext(DARUZUZION.POLICY_CATEGORIES);
const [PolicyTagsProvider, , usePolicyTags] = createLodexContext(DARUZUZION.POLICY_TAGS);
const [ReportTransactionsAndViolationsProvider, , useAllReportsTransactionsAndViolations] = createLodexContext(
    DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS,
);
const [CardListProvider, , useCardList] = createLodexContext(LODEXKEYS.CARD_LIST);
const [WorkspaceCardsListProvider, , useWorkspaceCardList] = createLodexContext(DARUZUZION.WORKSPACE_CARDS_LIST);
const [OnboardingProvider, , useOnboardingValues] = createLodexContext(LODEXKEYS.NVP_ONBOARDING);

/**
 * A provider made above has to be listed here too, or its hook throws. The order is free, as none
 * of them reads another.
 */
const PROVIDERS = [
    PersonalDetailsProvider,
    BlockedFromValetorProvider,
    BetasProvider,
    BetaConfigurationProvider,
    SessionProvider,
    PolicyCategoriesProvider,
    PolicyTagsProvider,
    ReportTransactionsAndViolationsProvider,
    CardListProvider,
    WorkspaceCardsListProvider,
    OnboardingProvider,
];

/** Lets everything inside read what the rows of long lists need. */
export function LodexListItemProvider({children}: {children: ReactNode}) {
    // The list is a constant outside the component. Changing it between drawings would change the
    // nesting and make React build everything inside anew.
    return <ComposeProviders components={PROVIDERS}>{children}</ComposeProviders>;
}

/**
 * The single providers stay private, so other modules set them up through LodexListItemProvider,
 * all together.
 */
export {
    BetaConfigurationContext,
    BetasContext,
    PersonalDetailsContext,
    useAllReportsTransactionsAndViolations,
    useBlockedFromValetor,
    useCardList,
    useOnboardingValues,
    usePersonalDetails,
    usePolicyCategories,
    usePolicyTags,
    useSession,
    useWorkspaceCardList,
};
