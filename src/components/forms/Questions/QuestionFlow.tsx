import {pick, pickBy} from 'es-toolkit';
import type {ReactNode} from 'react';
import {useSubStep} from '@src/hooks/forms/useSubStep';
import {useLodex} from '@src/hooks/useLodex';
import {useRule} from '@src/hooks/useRule';
import {clearErrors, setDraftValues} from '@src/libs/actions/interface/FormActions';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {DiscardTypedConfirmation} from '../DiscardTypedConfirmation';
import {FormNoteContext} from '../Form';
import {InteractiveStepWrapper} from '../InteractiveStepWrapper';
import {ConfirmationStep} from '../StepForms';
import type {SummaryItem} from '../StepForms';
import {findOpenQuestion, getRows} from './answers';
import {SecureNote} from './SecureNote';
import type {Answers, OpenFormID, Question} from './types';

interface Summary {
    title: string;
    intro?: string;
    /** Leads in to the terms of the identity check; without it they are not named. */
    termsIntro?: string;
    /** Stands below the answers. */
    footer?: ReactNode;
    /** Stands above the button. */
    consent?: ReactNode;
    /** The form's own state unless it is said. */
    isLoading?: boolean;
    /** In place of one row for each question. `edit` takes the place of a question. */
    getItems?: (edit: (place: number) => void) => SummaryItem[];
}

export interface QuestionFlowProps {
    formID: OpenFormID;
    headerTitle: string;
    stepNames?: readonly string[];
    stepIndex?: number;
    /** Always as many: one that does not apply is skipped. */
    questions: readonly Question[];
    values: Answers;
    /** What fields start from that hold nothing yet, such as what the user's profile tells. They are no answers until they are handed in. */
    suggestions?: Answers;
    summary: Summary;
    /** The first open question unless it is said; the summary comes after the last. */
    startFrom?: number;
    /** Called with all values on each step forward, but not after an edit. */
    onAnswered?: (values: Answers) => void;
    /** The summary was confirmed. */
    onFinished: () => void;
    /** The first question was left backwards. */
    onBack: () => void;
}

const SUMMARY_SCREEN = () => null;

/** Asks one question after the other, then sums up and lets each answer be changed. The answers gather in the form's draft. */
export function QuestionFlow({
    formID,
    headerTitle,
    stepNames,
    stepIndex,
    questions,
    values,
    suggestions,
    summary,
    startFrom,
    onAnswered,
    onFinished,
    onBack,
}: QuestionFlowProps) {
    const [form] = useLodex(formID);
    const consult = useRule();
    const {screenIndex, isEditing, nextScreen, prevScreen, moveTo, goToTheLastStep} = useSubStep({
        bodyContent: [...questions.map(({render}) => render), SUMMARY_SCREEN],
        skipSteps: questions.flatMap(({isSkipped}, place) => (isSkipped ? [place] : [])),
        startFrom: startFrom ?? consult(() => findOpenQuestion(questions, values)),
        onFinished,
    });
    const question = questions[screenIndex];
    const startValues = {...values, ...pickBy({...suggestions}, (_, field) => !values[field])};

    const goBack = () => {
        clearErrors(formID);
        if (isEditing) {
            goToTheLastStep();
        } else if (questions.slice(0, screenIndex).every(({isSkipped}) => isSkipped)) {
            onBack();
        } else {
            prevScreen();
        }
    };
    const submit = (typed: Answers) => {
        const answers = pick(typed, question?.fields ?? []);
        void setDraftValues(formID, answers);
        if (!isEditing) {
            onAnswered?.({...values, ...answers});
        }
        const reopened = isEditing ? question?.getPlaceAfterEdit?.({...values, ...answers}) : undefined;
        if (reopened === undefined) {
            nextScreen();
        } else {
            moveTo(reopened, false);
        }
    };
    const getItems = (): SummaryItem[] =>
        summary.getItems?.(moveTo) ??
        questions.flatMap((asked, place) =>
            asked.isSkipped ? [] : getRows(asked, values).map((row) => ({...row, shouldShowRightIcon: true, onPress: () => moveTo(place)})),
        );

    return (
        <InteractiveStepWrapper
            wrapperID="QuestionFlow"
            headerTitle={headerTitle}
            stepNames={stepNames}
            startStepIndex={stepIndex}
            handleBackButtonPress={goBack}
        >
            {question ? (
                <FormNoteContext
                    key={screenIndex}
                    value={
                        <>
                            <SecureNote />
                            <DiscardTypedConfirmation />
                        </>
                    }
                >
                    {question.render({formID, values: startValues, isEditing, onSubmit: submit})}
                </FormNoteContext>
            ) : (
                <ConfirmationStep
                    pageTitle={summary.title}
                    intro={summary.intro}
                    consent={summary.consent}
                    summaryItems={consult(getItems)}
                    showOnfidoLinks={!!summary.termsIntro}
                    onfidoLinksTitle={summary.termsIntro}
                    isLoading={summary.isLoading ?? form?.isLoading}
                    error={getLatestErrorMessage(form?.errors)}
                    onNext={() => nextScreen()}
                >
                    {summary.footer}
                </ConfirmationStep>
            )}
        </InteractiveStepWrapper>
    );
}
