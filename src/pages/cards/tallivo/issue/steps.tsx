/*
 * Holds the question steps of the issue flow, each a heading over one input. They keep no answers
 * of their own: every step reads the current value from `useIssueFlow` and hands the new one back
 * through `goOn` or `chooseHolder`, so a reopened step starts from what was answered before. The
 * steps for limit and name also ask whether an answer is being edited, which affects their button.
 */
import {View} from '@src/components/controls/View';
import {SingleFieldStep, useStepButtonText} from '@src/components/forms/StepForms';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import {ChoiceList} from '@src/components/lists/ChoiceList';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {forgetTypedCard} from '@src/libs/actions/cards/forgetTypedCard';
import {updateIssueNewCardFlow} from '@src/libs/actions/cards/tallivoCards';
import {buildCardNameForAssignee} from '@src/libs/cards/CardUtils/cards';
import {CardholderList} from '../../CardholderList';
import {getCardNameError} from '@src/libs/cards/getCardNameError';
import {LimitForm} from '../LimitForm';
import {LimitTypeList} from '../LimitTypeList';
import {useIssueFlow} from './useIssueFlow';

const {CARD_TYPE, STEP} = CONST.TALLIVO_CARD;
const TEXTS = 'workspace.card.issueNewCard';

function Question({text}: {text: string}) {
    const styles = useThemeStyles();
    return (
        <View style={styles.ph5}>
            <StepHeading>{text}</StepHeading>
        </View>
    );
}

/**
 * A listed member goes to `chooseHolder`. A newcomer is first written into the flow data along
 * with a change of step, which makes the page show the invitation, and that in turn ends in the
 * same `chooseHolder`.
 */
export function AssigneeStep() {
    const {translate} = useLocalize();
    const {policyID, data, chooseHolder} = useIssueFlow();
    return (
        <>
            <Question text={translate(`${TEXTS}.whoNeedsCard`)} />
            <CardholderList
                value={data.assigneeEmail}
                onChooseMember={chooseHolder}
                onChooseNewcomer={(invitee) => updateIssueNewCardFlow({policyID, step: STEP.INVITE_NEW_MEMBER, data: invitee})}
            />
        </>
    );
}

export function CardTypeStep() {
    const {translate} = useLocalize();
    const {data, goOn} = useIssueFlow();
    // Each type's value doubles as the start of two translation keys, one ending in `Card` and one
    // in `CardDescription`. A new type therefore appears here by itself but needs both texts.
    const choices = Object.values(CARD_TYPE).map((value) => ({
        value,
        text: translate(`${TEXTS}.${value}Card`),
        alternateText: translate(`${TEXTS}.${value}CardDescription`),
    }));
    return (
        <>
            <Question text={translate(`${TEXTS}.chooseCardType`)} />
            <ChoiceList choices={choices} value={data.cardType} onSelect={(cardType) => goOn({cardType})} />
        </>
    );
}

/**
 * Choosing is the whole answer: as with the card type, there is no submit button and the selection
 * itself moves the flow on.
 */
export function LimitTypeStep() {
    const {translate} = useLocalize();
    const {data, goOn} = useIssueFlow();
    return (
        <>
            <Question text={translate(`${TEXTS}.chooseLimitType`)} />
            <LimitTypeList value={data.limitType} onSelect={(limitType) => goOn({limitType})} />
        </>
    );
}

/**
 * A currency already in the flow data takes precedence over the programme's, so the amount is
 * entered in the currency the flow was given.
 */
export function LimitStep() {
    const {translate} = useLocalize();
    const {data, currency, isEditing, goOn} = useIssueFlow();
    const buttonText = useStepButtonText(isEditing);
    return (
        <>
            <Question text={translate(`${TEXTS}.setLimit`)} />
            <LimitForm
                limit={data.limit}
                currency={data.currency ?? currency}
                buttonText={buttonText}
                onSubmit={(limit) => goOn({limit})}
            />
        </>
    );
}

/**
 * A title already in the flow is offered again, even an empty one, because `??` replaces only null
 * and undefined. Otherwise the suggestion is built from the assignee's email, so it follows a
 * change of cardholder for as long as no title has been submitted.
 */
export function CardNameStep() {
    const {translate} = useLocalize();
    const consult = useRule();
    const {data, isEditing, goOn} = useIssueFlow();
    return (
        <SingleFieldStep
            formID={LODEXKEYS.FORMS.ISSUE_NEW_TALLIVO_CARD_FORM}
            formTitle={translate(`${TEXTS}.giveItName`)}
            formDisclaimer={translate(`${TEXTS}.giveItNameInstruction`)}
            inputId="cardTitle"
            inputLabel={translate(`${TEXTS}.cardName`)}
            defaultValue={data.cardTitle ?? consult(() => buildCardNameForAssignee(data.assigneeEmail))}
            isEditing={isEditing}
            shouldShowHelpLinks={false}
            shouldUseDefaultValue={false}
            enabledWhenOffline
            validate={({cardTitle}) => ({cardTitle: getCardNameError(cardTitle)})}
            onSubmit={({cardTitle}) => {
                // Called before `goOn`, while this step is still the current one. The title
                // reaches the flow without outer spaces: " Travel " is kept as "Travel". The
                // trimming happens only here, so `getCardNameError` judges the text as the form
                // supplies it.
                forgetTypedCard();
                goOn({cardTitle: cardTitle.trim()});
            }}
        />
    );
}
