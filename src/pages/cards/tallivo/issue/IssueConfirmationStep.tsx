/*
 * Lists the answers given so far, lets each be reopened, and sends the order once a magic code has
 * been entered. The flow in the store reports loading, success and errors, while local state
 * tracks whether the code is being asked for and whether an order has left. Those two sources
 * together decide when the pane closes. A failed order leaves the pane open, with its answers in
 * place for another attempt.
 */
import {useEffect, useState} from 'react';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {FormSubmitWithAlert} from '@src/components/forms/FormSubmitWithAlert';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import {SettingRow} from '@src/components/lists/SettingRow';
import {ValidateCodeActionModal} from '@src/components/people/ValidateCodeAction';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {clearIssueNewCardError, issueTallivoCard} from '@src/libs/actions/cards/tallivoCards';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {hasErrors} from '@src/libs/basics/hasErrors';
import {getTranslationKeyForLimitType} from '@src/libs/cards/CardUtils/cards';
import {getFeedCountry} from '@src/libs/cards/tallivoCard';
import {convertToShortDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {announceDone} from '@src/libs/platform/announce';
import {useCardMagicCode} from '../../useCardMagicCode';
import {useIssueFlow} from './useIssueFlow';

const {STEP, CARD_TYPE} = CONST.TALLIVO_CARD;
const TEXTS = 'workspace.card.issueNewCard';

/** All answers, and the magic code that turns them into a card. */
export function IssueConfirmationStep({backTo}: {backTo: string | undefined}) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const consult = useRule();
    const {policy, policyID, fundID, currency, flow, data, edit} = useIssueFlow();
    const code = useCardMagicCode('createTallivoCard', 'contacts.enterMagicCode');
    const [isAsking, setIsAsking] = useState(false);
    // Goes from false to true once and is never reset here. After a failure it stays true, and the
    // next attempt then depends on `isSuccessful` alone.
    const [wasSent, setWasSent] = useState(false);
    // Also an order that left before this pane was opened ends the flow, or it could be given twice
    if (flow.isLoading && !wasSent) {
        // Setting state during render is allowed for a component's own state as long as it comes
        // to an end; the `!wasSent` in the condition sees to that, since the next render skips
        // this branch.
        setWasSent(true);
    }
    // Both halves are needed. `isSuccessful` alone could be left from an earlier card and would
    // close the pane before anything was ordered; `wasSent` alone would close it while the order
    // is still under way or after it failed.
    const isIssued = wasSent && !!flow.isSuccessful;
    // Leaves from an effect, because navigating is a side effect that must not happen during
    // render. Without a `backTo` the card list is the destination, which is also the case when the
    // assignee was changed on the way.
    useEffect(() => {
        if (isIssued) {
            Navigation.goBack(backTo ?? ROUTES.WORKSPACE_TALLIVO_CARD.getRoute(policyID));
            announceDone();
        }
    }, [isIssued, backTo, policyID]);

    // The defaults only fill gaps for display and for the note about virtual cards. The order
    // below sends `data` itself, so a card type missing there is not filled in by this line.
    const {assigneeEmail = '', cardType = CARD_TYPE.VIRTUAL, limit, cardTitle} = data;
    const limitType = getTranslationKeyForLimitType(data.limitType);
    // Each entry holds the step to reopen, the end of its label's translation key, and the text to
    // show. `as const` keeps steps and keys as literals, so that `edit` and `translate` accept
    // them. An assignee without a known display name appears under the email.
    const answers = consult(
        () =>
            [
                [STEP.ASSIGNEE, 'cardholder', formatPhoneNumber(personalDetailsForLogin(assigneeEmail)?.displayName || assigneeEmail)],
                [STEP.CARD_TYPE, 'cardType', translate(`${TEXTS}.${cardType}Card`)],
                [STEP.LIMIT_TYPE, 'limitType', limitType && translate(limitType)],
                [STEP.LIMIT, 'limit', convertToShortDisplayString(limit, currency)],
                [STEP.CARD_NAME, 'name', cardTitle],
            ] as const,
    );
    // An error has one place at a time: the code dialog while it is open, the alert by the button
    // once it is closed. The cardholder row loses its press handler when the flow fixes the
    // assignee; the other rows can always be reopened.
    return (
        <>
            <ScrollView style={styles.flex1}>
                <View style={styles.ph5}>
                    <StepHeading>{translate(`${TEXTS}.letsDoubleCheck`)}</StepHeading>
                    {cardType === CARD_TYPE.VIRTUAL && (
                        <Text style={[styles.textSupporting, styles.mb4]}>{translate(`${TEXTS}.willBeReady`)}</Text>
                    )}
                </View>
                {answers.map(([step, label, value]) => (
                    <SettingRow
                        key={step}
                        label={translate(`${TEXTS}.${label}`)}
                        value={value}
                        onPress={step === STEP.ASSIGNEE && flow.isChangeAssigneeDisabled ? undefined : () => edit(step)}
                    />
                ))}
            </ScrollView>
            <FormSubmitWithAlert
                isDecisive
                containerStyles={styles.p5}
                buttonText={translate('workspace.card.issueCard')}
                isLoading={flow.isLoading}
                isAlertVisible={!isAsking && hasErrors(flow)}
                message={getLatestErrorMessage(flow.errors)}
                onSubmit={() => setIsAsking(true)}
            />
            <ValidateCodeActionModal
                {...code}
                isVisible={isAsking && !isIssued}
                isLoading={flow.isLoading}
                validateError={flow.errors}
                clearError={() => clearIssueNewCardError(policyID)}
                handleSubmitForm={(validateCode) => {
                    // Marked at the moment of sending, so a success reported for this order closes
                    // the pane even if no render ever caught the flow in its loading state.
                    setWasSent(true);
                    issueTallivoCard(fundID, policyID, getFeedCountry(currency, policy?.address?.country), validateCode, data);
                }}
                onClose={() => setIsAsking(false)}
            />
        </>
    );
}
