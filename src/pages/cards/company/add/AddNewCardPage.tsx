/*
 * Runs the adding of a card feed as a chain of steps, with the current step and its data held in
 * Lodex, not in the page. AddNewCardPage reads that record, looks the step up in STEPS and renders
 * it; a step calls moveTo, which changes the record and so what is rendered next. The close date
 * is asked before a requested feed is added and before a Plaid login is connected, but after a
 * bank's own sign-in. The record is cleared when the page unmounts.
 */
import {useEffect} from 'react';
import type {ComponentType} from 'react';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useFeed} from '@src/hooks/cards/useFeed';
import {usePermissions} from '@src/hooks/people/usePermissions';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {
    addNewCompanyCardsFeed,
    clearAddNewCardFlow,
    openPolicyAddCardFeedPage,
    selectCompanyCardFeed,
} from '@src/libs/actions/cards/companyCardFeeds';
import {getCorrectStepForSelectedBank} from '@src/libs/cards/CardUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {announceDone} from '@src/libs/platform/announce';
import {isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {withOwnerOnly} from '../../withOwnerOnly';
import {CardsPane} from '../CardsPane';
import {BankConnection} from '../connect/BankConnection';
import {PlaidConnectionStep} from '../connect/PlaidConnectionStep';
import {FeedCloseDateChooser, StatementCloseDateChooser} from '../StatementCloseDateChooser';
import {AmexCustomFeed, CardTypeStep, SelectBankStep, SelectCountryStep, SelectFeedType} from './choiceSteps';
import {moveTo, STEP} from './flow';
import type {StepProps} from './flow';
import {CardInstructionsStep, CardNameStep, DetailsStep} from './requestSteps';

const showCards = (policyID: string) => Navigation.goBack(ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policyID));

function StatementCloseDateStep({policyID, data: {publicToken, feedType = '', feedDetails}}: StepProps) {
    const {translate} = useLocalize();
    const {feeds, feed} = useFeed(policyID);
    // Both the beta and a token are needed: a token in the data does not count while the beta is
    // off.
    const isPlaid = usePermissions().isBetaEnabled(CONST.BETAS.PLAID_COMPANY_CARDS) && !!publicToken;
    // Stripe has no details step, so back leads to its instructions; the other requests return to
    // the fields they filled in.
    const requestStep = feedType === CONST.COMPANY_CARD.FEED_BANK_NAME.STRIPE ? STEP.CARD_INSTRUCTIONS : STEP.CARD_DETAILS;
    return (
        <StatementCloseDateChooser
            confirmText={translate('common.submit')}
            enabledWhenOffline={false}
            defaultValue={CONST.COMPANY_CARDS.STATEMENT_CLOSE_DATE.LAST_DAY_OF_MONTH}
            onBackButtonPress={() => moveTo(isPlaid ? STEP.PLAID_CONNECTION : requestStep)}
            onSubmit={(choice, day) => {
                if (isPlaid) {
                    moveTo(STEP.BANK_CONNECTION, {statementPeriodEnd: choice, statementPeriodEndDay: day ?? null});
                } else if (feedDetails) {
                    // Needs the feedDetails that DetailsStep or the Stripe instructions put into
                    // the flow; without them a press does nothing.
                    addNewCompanyCardsFeed(policyID, feedType, feedDetails, feeds, choice, day, feed || undefined);
                    // A second press while the pane closes must not ask for a second feed.
                    moveTo(STEP.SELECT_STATEMENT_CLOSE_DATE, {feedDetails: null});
                    showCards(policyID);
                    announceDone();
                }
            }}
        />
    );
}

function ConnectStep({policyID, data: {feedType = '', publicToken, selectedBank}}: StepProps) {
    const afterBank = getCorrectStepForSelectedBank(selectedBank ?? '');
    // When the lookup answers with the connection step itself, going back there would lead
    // nowhere, so the bank list is used instead.
    const directStep = afterBank === STEP.BANK_CONNECTION ? STEP.SELECT_BANK : afterBank;
    return (
        <BankConnection
            policyID={policyID}
            feed={feedType}
            onBack={() => moveTo(publicToken ? STEP.PLAID_CONNECTION : directStep)}
            onConnected={() => {
                // Has to come before the move, because the next step edits the close date of
                // whichever feed is selected.
                selectCompanyCardFeed(feedType, policyID);
                // With a token the close date was asked before connecting, so the flow ends here;
                // otherwise it is still to be asked.
                if (publicToken) {
                    showCards(policyID);
                } else {
                    moveTo(STEP.SELECT_DIRECT_STATEMENT_CLOSE_DATE);
                }
            }}
        />
    );
}

const PlaidStep = ({policyID}: StepProps) => (
    <PlaidConnectionStep
        policyID={policyID}
        onBack={() => moveTo(STEP.SELECT_FEED_TYPE)}
        onLoggedIn={() => moveTo(STEP.SELECT_STATEMENT_CLOSE_DATE)}
    />
);

const DirectStatementCloseDateStep = ({policyID}: StepProps) => (
    <FeedCloseDateChooser policyID={policyID} onDone={() => showCards(policyID)} />
);

/**
 * As a Record over the values of STEP, this fails to type-check when a step is added without a
 * component.
 */
const STEPS: Record<ValueOf<typeof STEP>, ComponentType<StepProps>> = {
    [STEP.SELECT_COUNTRY]: SelectCountryStep,
    [STEP.SELECT_BANK]: SelectBankStep,
    [STEP.SELECT_FEED_TYPE]: SelectFeedType,
    [STEP.CARD_TYPE]: CardTypeStep,
    [STEP.AMEX_CUSTOM_FEED]: AmexCustomFeed,
    [STEP.CARD_INSTRUCTIONS]: CardInstructionsStep,
    [STEP.CARD_NAME]: CardNameStep,
    [STEP.CARD_DETAILS]: DetailsStep,
    [STEP.PLAID_CONNECTION]: PlaidStep,
    [STEP.SELECT_STATEMENT_CLOSE_DATE]: StatementCloseDateStep,
    [STEP.BANK_CONNECTION]: ConnectStep,
    [STEP.SELECT_DIRECT_STATEMENT_CLOSE_DATE]: DirectStatementCloseDateStep,
};

/** Connects a new feed: by a sign-in at the bank, through the bank-data service, or by a request to a card programme. */
function AddNewCardPage() {
    const {policyID, policy, params} = useWorkspace();
    const {isBetaEnabled} = usePermissions();
    const [flow, {status}] = useLodex(LODEXKEYS.ADD_NEW_COMPANY_CARD);
    const consult = useRule();
    const isAdmin = consult(() => isPolicyAdmin(policy));
    useEffect(() => {
        openPolicyAddCardFeedPage(isAdmin ? policyID : undefined);
    }, [isAdmin, policyID]);
    // Returns the action as the effect's cleanup, so it runs on leaving the page and not on
    // entering it.
    useEffect(() => clearAddNewCardFlow, []);
    // Until the stored flow is read its step is unknown, and the starting step could flash up
    // before the right one.
    if (status === 'loading') {
        return <CardsPane testID="AddNewCardPage" isLoading />;
    }
    // A flow without a step starts with the country when the beta is on, and with the bank
    // otherwise.
    const Step = STEPS[flow?.currentStep ?? (isBetaEnabled(CONST.BETAS.PLAID_COMPANY_CARDS) ? STEP.SELECT_COUNTRY : STEP.SELECT_BANK)];
    return <Step policyID={policyID} data={flow?.data ?? {}} onExit={() => Navigation.goBack(params.backTo)} />;
}

export default withOwnerOnly(AddNewCardPage);
