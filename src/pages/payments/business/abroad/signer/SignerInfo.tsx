/*
 * Leads the user through up to four screens held in local state: whether they are a director,
 * their own details, the addresses of others, and the wait for them. The yes or no picks the next
 * screen directly, whereas the two commands move on only when the account's record shows that they
 * went through. When the user's details complete the signers, the step ends at once; otherwise
 * others are asked and HangTight takes over.
 */
import {useState} from 'react';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {textOf, YesNoStep} from '@src/components/forms/Questions';
import CONST from '@src/constants/CONST';
import {useCommandSuccess} from '@src/hooks/payments/useCommandSuccess';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearErrors} from '@src/libs/actions/interface/FormActions';
import {askForCorpaySignerInformation, clearDirectorInformationRequest} from '@src/libs/actions/payments/corpay';
import {FORM_ID, IDS} from '../step';
import type {StepProps} from '../step';
import {useAccepted} from '../useAccepted';
import {EnterEmail} from './EnterEmail';
import {HangTight} from './HangTight';
import {SignerDetails} from './SignerDetails';

/**
 * A yes leads from 'question' to 'details' and a no to 'emails'. From 'details' it goes on to
 * 'emails' or out of the step, and from 'emails' to 'waiting'.
 */
type Screen = 'question' | 'details' | 'emails' | 'waiting';

/** Finds the directors who sign for the company: the admin, others who are asked, or in Australia both. */
export function SignerInfo({
    policyCurrency,
    country,
    bankAccountID,
    account,
    draft,
    stepNames,
    stepIndex,
    onBackButtonPress,
    onSubmit,
}: StepProps) {
    const {translate} = useLocalize();
    const corpay = account?.achData?.corpay ?? {};
    const {companyName = '', askedSigners = [], hasAllSigners} = corpay;
    // The record keeps it under the same id as the form. Besides being a suggestion, it is a sign
    // that the user has given their details before.
    const savedBirthday = textOf(corpay, IDS.SIGNER_DATE_OF_BIRTH);
    // Read once, on opening: if somebody was asked already, the user comes back to the waiting
    // screen. Later changes of askedSigners don't move the screen.
    const [screen, setScreen] = useState<Screen>(askedSigners.length > 0 ? 'waiting' : 'question');
    // Starts as yes if a name is in the draft or a date of birth is on record. It preselects the
    // answer, and later decides how many addresses are asked for and where the back button leads.
    const [isUserDirector, setIsUserDirector] = useState(!!draft[IDS.SIGNER_FULL_NAME] || !!savedBirthday);

    const isSaving = !!account?.isSavingCorpayOnboardingDirectorInformation;
    const isAsking = !!account?.isAskingForCorpaySignerInformation;
    useAccepted(account, isSaving, () => (hasAllSigners ? onSubmit() : setScreen('emails')));
    // The addresses stay on screen until this callback runs, so they can be corrected if the
    // request is refused.
    useCommandSuccess(isAsking, account?.isAskingForCorpaySignerInformationSuccess, () => {
        setScreen('waiting');
        clearDirectorInformationRequest();
    });

    // QuestionFlow gets the header title and steps itself, so this screen is returned without the
    // wrapper that the other three share.
    if (screen === 'details') {
        return (
            <SignerDetails
                formID={FORM_ID}
                stepNames={stepNames}
                stepIndex={stepIndex}
                bankAccountID={bankAccountID}
                currency={policyCurrency}
                country={country}
                draft={draft}
                savedBirthday={savedBirthday}
                isSaving={isSaving}
                onBack={() => setScreen('question')}
            />
        );
    }
    // From 'emails' a director returns to their details and anybody else to the question;
    // 'waiting' leads to the question too, and the question leads out of the step. Errors are
    // cleared first, as the screens share one form and a refusal would otherwise follow the user
    // to the next.
    const goBack = () => {
        clearErrors(FORM_ID);
        if (screen === 'question') {
            onBackButtonPress();
        } else {
            setScreen(screen === 'emails' && isUserDirector ? 'details' : 'question');
        }
    };
    // Two directors are needed only if the currency is the Australian dollar. There, a user who
    // said yes enters one address and a user who said no enters two; with any other currency it is
    // one.
    return (
        <InteractiveStepWrapper
            wrapperID="SignerInfo"
            headerTitle={translate('signerInfoStep.signerInfo')}
            stepNames={stepNames}
            startStepIndex={stepIndex}
            handleBackButtonPress={goBack}
        >
            {screen === 'question' && (
                <YesNoStep
                    title={translate('signerInfoStep.areYouDirector', {companyName})}
                    description={translate('signerInfoStep.regulationRequiresUs')}
                    defaultValue={isUserDirector}
                    onSelectedValue={(isDirector) => {
                        // Kept apart from the screen, because the answer is still needed once the
                        // question is gone.
                        setIsUserDirector(isDirector);
                        setScreen(isDirector ? 'details' : 'emails');
                    }}
                />
            )}
            {screen === 'emails' && (
                <EnterEmail
                    companyName={companyName}
                    needsTwoDirectors={policyCurrency === CONST.CURRENCY.AUD}
                    isUserDirector={isUserDirector}
                    isLoading={isAsking}
                    draft={draft}
                    onSubmit={(emails) => void askForCorpaySignerInformation({...emails, bankAccountID})}
                />
            )}
            {screen === 'waiting' && <HangTight account={account} bankAccountID={bankAccountID} onSubmit={onSubmit} />}
        </InteractiveStepWrapper>
    );
}
