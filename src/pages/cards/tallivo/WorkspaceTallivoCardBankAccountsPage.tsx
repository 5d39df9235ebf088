/*
 * Takes a workspace from choosing a paying account to issuing its first card. The pane has two
 * faces: a list of accounts, and a view of how the check of the chosen one stands. Choosing asks
 * for consent and starts the configuration, after which the stored check and settings decide what
 * is shown. A check that ends without success brings the list back, with any errors from the
 * settings around it. From the verified view the way leads on to the issuing of a card.
 */
import {useState} from 'react';
import {LottieAnimations} from '@src/assets/animations';
import {useSettlementAccounts} from '@src/components/cards/useSettlementAccounts';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {MenuItem} from '@src/components/lists/MenuItem';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import type {ConfirmationPageProps} from '@src/components/screen/ConfirmationPage';
import {useWorkspaceConsent} from '@src/components/workspaces/useWorkspaceConsent';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {clearCardSettingsError, configureTallivoCardsForPolicy, updateIssueNewCardFlow} from '@src/libs/actions/cards/tallivoCards';
import {navigateToValetorChat} from '@src/libs/actions/reports/ReportChatActions/navigateToValetorChat';
import Navigation from '@src/libs/Navigation/Navigation';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {withOwnerOnly} from '../withOwnerOnly';
import {AddBankAccountItem} from './AddBankAccountItem';
import {CARD_ACCESS} from './useCardProgramme';

const {LOADING, VERIFIED, ON_WAITLIST} = CONST.TALLIVO_CARD.VERIFICATION_STATE;
const TEXTS = 'workspace.tallivoCard';

/**
 * Picks one of three ready-made views by state. The record is typed by the state, so a new
 * verification state won't compile until it has a view here.
 */
function Verification({state, policyID}: {state: ValueOf<typeof CONST.TALLIVO_CARD.VERIFICATION_STATE>; policyID: string}) {
    const {translate} = useLocalize();
    const {Puzzle} = useMemoizedLazyIllustrations(['Puzzle']);
    // The loading view has no button, as there is nothing to do but wait for the stored check to
    // change.
    const views: Record<typeof state, ConfirmationPageProps> = {
        [LOADING]: {
            animation: LottieAnimations.ReviewingBankInfo,
            heading: translate(`${TEXTS}.verifyingBankAccount`),
            description: translate(`${TEXTS}.verifyingBankAccountDescription`),
        },
        [ON_WAITLIST]: {
            illustration: Puzzle,
            heading: translate(`${TEXTS}.oneMoreStep`),
            description: translate(`${TEXTS}.oneMoreStepDescription`),
            buttonText: translate(`${TEXTS}.goToValetor`),
            onButtonPress: () => navigateToValetorChat(true),
        },
        [VERIFIED]: {
            animation: LottieAnimations.Fireworks,
            heading: translate(`${TEXTS}.bankAccountVerified`),
            description: translate(`${TEXTS}.bankAccountVerifiedDescription`),
            buttonText: translate(`${TEXTS}.gotIt`),
            // The issuing flow is given its workspace before the pane for it opens. The route
            // replaces this one, so going back from there doesn't lead to the finished check.
            onButtonPress: () => {
                updateIssueNewCardFlow({policyID, isChangeAssigneeDisabled: false});
                Navigation.navigate(ROUTES.WORKSPACE_TALLIVO_CARD_ISSUE_NEW.getRoute(policyID), {forceReplace: true});
            },
        },
    };
    // The key makes React mount a new page when the state changes, so that one view's animation or
    // illustration isn't carried over into the next.
    return <ConfirmationPage key={state} {...views[state]} />;
}

/** Chooses the account that pays a new programme's balance, and tells how its check stands. */
function WorkspaceTallivoCardBankAccountsPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {policy, policyID} = useWorkspace();
    // Falls back to the default ID while the policy isn't loaded, so the keys below can still be
    // formed.
    const fundID = policy?.workspaceAccountID ?? CONST.DEFAULT_NUMBER_ID;
    const [settings] = useLodex(`${LODEXKEYS.DARUZUZION.PRIVATE_TALLIVO_CARD_SETTINGS}${fundID}`);
    const [check] = useLodex(`${LODEXKEYS.DARUZUZION.TALLIVO_CARD_BANK_ACCOUNT_METADATA}${fundID}`);
    const accounts = useSettlementAccounts(policyID);
    // Without this flag, a success stored from an earlier check would hide the list as soon as the
    // pane opened. It is also set during rendering, where the test for !hasChosen stops a second
    // pass from setting it again and looping.
    const [hasChosen, setHasChosen] = useState(false);
    // A check that began before this pane was opened tells its outcome too
    if (check?.isLoading && !hasChosen) {
        setHasChosen(true);
    }

    const {agreeToSettleFrom} = useWorkspaceConsent(policy);
    // Refusing consent changes nothing and leaves the list up. The flag is set before the
    // configuration starts, so this pane is ready to show the outcome whenever it arrives.
    const choose = async (bankAccountID: number, lastFour: string) => {
        if (await agreeToSettleFrom(lastFour)) {
            setHasChosen(true);
            configureTallivoCardsForPolicy(policyID, bankAccountID);
        }
    };

    // Success alone doesn't mean verified. With a paying account in the settings it does; without
    // one the workspace is on the waitlist. If nothing was chosen or the check didn't succeed,
    // this is falsy and the list shows.
    const outcome = hasChosen && check?.isSuccess && (settings?.paymentBankAccountID ? VERIFIED : ON_WAITLIST);
    // A running check comes first, so an earlier outcome isn't shown while a new one is awaited.
    const state = check?.isLoading ? LOADING : outcome;
    // Both faces share the access rules and test ID, and differ in title and content.
    const frame = {...CARD_ACCESS, testID: 'WorkspaceTallivoCardBankAccountsPage'};
    if (state) {
        return (
            <WorkspacePane
                {...frame}
                title={translate(state === VERIFIED ? `${TEXTS}.bankAccountVerifiedHeader` : `${TEXTS}.verifyingHeader`)}
            >
                <Verification state={state} policyID={policyID} />
            </WorkspacePane>
        );
    }
    // False only when no account is listed and the workspace's own account is open.
    // AddBankAccountItem then offers no new account either, so the invitation to choose one is
    // left out.
    const hasChoice = accounts.length > 0 || policy?.achAccount?.state !== CONST.BANK_ACCOUNT.STATE.OPEN;
    return (
        <WorkspacePane
            {...frame}
            title={translate(`${TEXTS}.chooseBankAccount`)}
            description={hasChoice && translate(`${TEXTS}.chooseExistingBank`)}
            shouldUseScrollView
        >
            <OfflineWithFeedback
                errors={settings?.errors}
                errorRowStyles={[styles.ph5, styles.pv2]}
                onClose={() => clearCardSettingsError(fundID)}
            >
                {accounts.map(({value, text, lastFour, alternateText, leftElement}) => (
                    <MenuItem
                        key={value}
                        title={text}
                        description={alternateText}
                        leftComponent={leftElement}
                        shouldShowRightIcon
                        onPress={() => void choose(value, lastFour)}
                    />
                ))}
            </OfflineWithFeedback>
            <AddBankAccountItem />
        </WorkspacePane>
    );
}

export default withOwnerOnly(WorkspaceTallivoCardBankAccountsPage);
