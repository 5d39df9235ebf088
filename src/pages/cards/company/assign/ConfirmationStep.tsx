/*
 * Shows the gathered answers for a last check and starts the assignment. Each row reopens its step
 * in editing mode, and that step leads back here with the changed field. The button first looks at
 * the feed's sign-in: if it is still good the assignment is sent, and if not the flow makes a
 * detour through the connection steps. The result is not awaited here but read from the stored
 * assignment, which drives the button's loading state and error.
 */
import {SettingRow} from '@src/components/lists/SettingRow';
import CONST from '@src/constants/CONST';
import {useDefaultBankCountry, useFeed} from '@src/hooks/cards/useFeed';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {setAddNewCompanyCardStepAndData} from '@src/libs/actions/cards/companyCardFeeds';
import {assignWorkspaceCompanyCard} from '@src/libs/actions/cards/companyCards';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {getAssignment, getConnectionStep} from '@src/libs/cards/assignSteps';
import {getPlaidInstitutionId, maskCardNumber, needsBankReconnection} from '@src/libs/cards/CardUtils';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import {CardsPane} from '../CardsPane';
import {StepButton} from '../StepButton';
import {moveTo, STEP} from './flow';
import type {StepProps} from './flow';

const TEXTS = 'workspace.moreFeatures.companyCards';

export function ConfirmationStep({policyID, feed, data}: StepProps) {
    const {translate, formatPhoneNumber} = useLocalize();
    const consult = useRule();
    const [assignment] = useLodex(WINDOW_KEYS.ASSIGN_CARD, {selector: getAssignment});
    const {signIn} = useFeed(policyID, feed);
    const selectedCountry = useDefaultBankCountry(policyID);
    const {startDate} = data;
    // An empty display name falls back to the email, and an empty start date reads as "from the
    // beginning". The const assertion keeps each step and label a literal type, so they still fit
    // moveTo and the translation key.
    const rows = [
        [
            STEP.ASSIGNEE,
            'cardholder',
            formatPhoneNumber(consult(() => personalDetailsForLogin(data.email ?? ''))?.displayName || data.email),
        ],
        [STEP.CARD, 'cardNumber', maskCardNumber(data.cardNumber, feed, true)],
        [
            STEP.TRANSACTION_START_DATE,
            'transactionStartDate',
            startDate
                ? consult(() => DateUtils.formatWithUTCTimeZone(startDate, CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT))
                : translate('workspace.companyCards.fromTheBeginning'),
        ],
        [STEP.CARD_NAME, 'cardName', data.cardName],
    ] as const;
    const assign = () => {
        // Nothing is assigned while the sign-in needs renewal. After the renewal, ConnectStep
        // moves to the step that getOpenStep picks from the same data, so the answers are not
        // asked for again by this code.
        if (!needsBankReconnection(signIn)) {
            // The feed is written after the spread, so it replaces a bankName that the data may
            // already hold.
            assignWorkspaceCompanyCard(policyID, {...data, bankName: feed});
            return;
        }
        // The Plaid login and the import after it read the country from this record, so it is
        // written before the move.
        if (getPlaidInstitutionId(feed)) {
            setAddNewCompanyCardStepAndData({data: {selectedCountry}});
        }
        moveTo(getConnectionStep(feed));
    };
    // The button goes on loading when isAssigned is set, so it does not become ready again while
    // the page is still navigating away.
    return (
        <CardsPane
            testID="ConfirmationStep"
            stepIndex={3}
            heading={translate('workspace.companyCards.letsDoubleCheck')}
            description={translate('workspace.companyCards.confirmationDescription')}
            shouldUseScrollView
            onBackButtonPress={() => moveTo(STEP.TRANSACTION_START_DATE)}
            footer={
                <StepButton
                    isDecisive
                    text={translate('workspace.companyCards.assignCard')}
                    enabledWhenOffline={false}
                    isLoading={assignment?.isAssigning || assignment?.isAssigned}
                    error={getLatestErrorMessage(assignment?.errors)}
                    onSubmit={assign}
                />
            }
        >
            {rows.map(([step, label, value]) => (
                <SettingRow key={step} label={translate(`${TEXTS}.${label}`)} value={value} onPress={() => moveTo(step, undefined, true)} />
            ))}
        </CardsPane>
    );
}
