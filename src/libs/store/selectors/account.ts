/*
 * Each function takes one record of the store, or undefined where there is none, and reads or
 * derives a small value from it without changing it. They keep no state between calls and don't
 * call each other, so what matters in each is what a missing record turns into: most let undefined
 * through, while those with "!!" or "??" settle on true or false.
 */
import CONST from '@src/constants/CONST';
import type {Account} from '@src/types/lodex/people/Account';
import type {Modal} from '@src/types/lodex/Modal';
import type {HybridApp, IntroSelected, Onboarding, TryNewDeck} from '@src/types/lodex/Onboarding';
import type {Session} from '@src/types/lodex/people/Session';
import type {UserWallet} from '@src/types/lodex/payments/Wallet';
import {isEmptyObject} from '@src/types/utils/EmptyObject';

/** What screens need of the account, its session and its first steps. */

export const emailSelector = (session: Session | undefined) => session?.email;
export const accountIDSelector = (session: Session | undefined) => session?.accountID;

export const isActingAsDelegateSelector = (account: Account | undefined) => !!account?.delegatedAccess?.delegate;
/**
 * Stays undefined where there is no account, so a caller can tell "not known" from false. The
 * delegate check above gives false in both cases.
 */
export const isUserValidatedSelector = (account: Account | undefined) => account?.validated;
export const primaryLoginSelector = (account: Account | undefined) => account?.primaryLogin;
export const tierNameSelector = (wallet: UserWallet | undefined) => wallet?.tierName;

/** @public */
export const isSingleNewDeckEntrySelector = (hybridApp: HybridApp | undefined) => hybridApp?.isSingleNewDeckEntry;
/** @public */
export const isClosingReactNativeAppSelector = (hybridApp: HybridApp | undefined) => hybridApp?.closingReactNativeApp;

/** @public */
export const willAlertModalBecomeVisibleSelector = (modal: Modal | undefined) => modal?.willAlertModalBecomeVisible;
export const isRHPVisibleSelector = (modal: Modal | undefined) => modal?.type === CONST.MODAL.MODAL_TYPE.RIGHT_DOCKED;

const {CENTERED, CENTERED_SMALL, CENTERED_SWIPEABLE_TO_RIGHT, CENTERED_UNSWIPEABLE} = CONST.MODAL.MODAL_TYPE;
/**
 * Typed by string so that has() takes any modal type, not only these four. The set is built once
 * as the module loads and serves every call.
 */
const CENTERED_TYPES = new Set<string>([CENTERED, CENTERED_SMALL, CENTERED_SWIPEABLE_TO_RIGHT, CENTERED_UNSWIPEABLE]);
/** @public */
export const isModalCenteredVisibleSelector = (modal: Modal | undefined) => !!modal?.type && CENTERED_TYPES.has(modal.type);

/** Accounts from before the setup have no record of it. */
export const hasCompletedGuidedSetupFlowSelector = (onboarding: Onboarding | undefined) => onboarding?.hasCompletedGuidedSetupFlow ?? true;
/**
 * A missing tour mark counts as not seen, unlike the guided setup above, where a missing mark
 * counts as done.
 */
export const hasSeenTourSelector = (onboarding: Onboarding | undefined) => !isEmptyObject(onboarding) && !!onboarding.selfTourViewed;
/** @public */
export const wasInvitedToNewDeckSelector = (introSelected: IntroSelected | undefined) => !!introSelected?.inviteType;

export function tryNewDeckLodexSelector(tryNewDeck: TryNewDeck | undefined) {
    // This may be a boolean or its text. "false" as a text would be truthy, so a text is compared
    // with "true": "true" gives true, "false" gives false, a boolean passes as it is, and
    // undefined stays undefined.
    const isCompleted = tryNewDeck?.classicRedirect?.completedHybridAppOnboarding;
    return {
        isHybridAppOnboardingCompleted: typeof isCompleted === 'string' ? isCompleted === 'true' : isCompleted,
        hasBeenAddedToNudgeMigration: !!tryNewDeck?.nudgeMigration?.timestamp,
    };
}
