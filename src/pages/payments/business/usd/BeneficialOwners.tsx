/*
 * Walks through yes/no questions about who owns a quarter of the company, then through a list of
 * owners or the details of one of them. The place state decides what is shown, while the answers
 * live in the form's draft, laid over the saved account data. Most answers go through keep, which
 * writes the draft first and changes place afterwards. The command with the owners is sent from
 * the list's confirmation, or directly when neither the admin nor anybody else is an owner.
 */
import {useState} from 'react';
import {Str} from '@commonkit/str';
import {icons} from '@src/assets/icons';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {QuestionFlow, textOf, YesNoStep} from '@src/components/forms/Questions';
import type {Answers} from '@src/components/forms/Questions';
import {ConfirmationStep} from '@src/components/forms/StepForms';
import {MenuItem} from '@src/components/lists/MenuItem';
import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearErrors} from '@src/libs/actions/interface/FormActions';
import {
    goToReimbursementAccountStep,
    updateBeneficialOwnersForBankAccount,
    updateReimbursementAccountDraft,
} from '@src/libs/actions/payments/businessBankAccount';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {rand64} from '@src/libs/basics/NumberUtils';
import {getOwnerInputIDs, getSavedOwnerValues, getValuesForBeneficialOwner} from '@src/libs/payments/usdAnswers';
import type {StepProps} from './types';
import {usePersonQuestions} from './usePersonQuestions';

const FORM = LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM;
const {BENEFICIAL_OWNER_INFO_STEP, PERSONAL_INFO_STEP} = REIMBURSEMENT_ACCOUNT_INPUT_IDS;
const {OWNS_MORE_THAN_25_PERCENT, HAS_OTHER_BENEFICIAL_OWNERS, BENEFICIAL_OWNER_KEYS, NEW_OWNER_KEY} = BENEFICIAL_OWNER_INFO_STEP;
const {STEP, STEP_NAMES} = CONST.BANK_ACCOUNT;
/**
 * Shared by the questions and the owner details, so the step header shows the same position in
 * both.
 */
const STEP_INDEX = 5;
/** No more people can each own a quarter. */
const MAX_OWNERS = 4;

/**
 * ownerID selects the set of draft inputs the questions write to; the remaining members except
 * onRemove are handed to QuestionFlow as they are.
 */
interface OwnerDetailsProps {
    ownerID: string;
    values: Answers;
    /** Given for an owner who stands in the list already. */
    onRemove?: () => void;
    onFinished: () => void;
    onBack: () => void;
}

/**
 * Asks the person questions under input IDs made for this one owner, so several owners can share a
 * draft without overwriting each other. The spread of summary comes first, so footer and isLoading
 * override it; isLoading is false because finishing here changes the draft or the place and sends
 * no owners.
 */
function OwnerDetails({ownerID, onRemove, ...flow}: OwnerDetailsProps) {
    const {translate} = useLocalize();
    const {questions, summary} = usePersonQuestions('beneficialOwnerInfoStep', getOwnerInputIDs(ownerID));
    const footer = onRemove && <MenuItem icon={icons.trashcan} title={translate('common.remove')} onPress={onRemove} />;
    return (
        <QuestionFlow
            {...flow}
            formID={FORM}
            headerTitle={translate('beneficialOwnerInfoStep.companyOwner')}
            stepNames={STEP_NAMES}
            stepIndex={STEP_INDEX}
            questions={questions}
            summary={{...summary, footer, isLoading: false}}
        />
    );
}

/** Whether the admin is an owner, whether others are, whether there are still more; then the list, or one owner's details. */
type Place = 'self' | 'others' | 'more' | 'list' | {ownerID: string};

/** Everybody who owns a quarter of the company or more. */
export function BeneficialOwners({policyID, bankAccountID, account, draft, onBackButtonPress}: StepProps) {
    const {translate} = useLocalize();
    const [place, setPlace] = useState<Place>('self');
    const {achData = {}} = account;
    // Later sources win: account data, then the saved owners spread out into input values, then
    // the draft. Unsent edits therefore show up in the list and in what save sends.
    const values: Answers = {...achData, ...getSavedOwnerValues(achData.beneficialOwners), ...draft};
    // The cast is not checked, and length, includes and filter are used on it below, so the merged
    // values must hold an array under this key.
    const ownerIDs = values[BENEFICIAL_OWNER_KEYS] as string[];
    const isOwner = !!values[OWNS_MORE_THAN_25_PERCENT];
    const hasOthers = !!values[HAS_OTHER_BENEFICIAL_OWNERS];
    // A No to other owners hides their IDs without deleting them, so changing the answer back to
    // Yes can bring the same list up again.
    const listed = hasOthers ? ownerIDs : [];
    // Counts the admin as one of the owners. With the admin in, two others leave room (2 + 1 < 4)
    // and three don't (3 + 1 = 4); without the admin, a fourth person still fits.
    const hasRoom = (others: number) => others + Number(isOwner) < MAX_OWNERS;

    // The place changes once the draft write has resolved, so the next view is not opened ahead of
    // the answers it reads. If the write is rejected, the place stays as it is.
    const keep = (changes: Answers, then: Place) => void updateReimbursementAccountDraft(changes).then(() => setPlace(then));
    const addOwner = () => {
        // An owner who was left half entered is taken up again
        const ownerID = textOf(values, NEW_OWNER_KEY) || rand64();
        // Stores listed rather than ownerIDs: if a No had hidden some owners, turning the flag to
        // true would otherwise bring them back beside the new one. The new ID stays under
        // NEW_OWNER_KEY until the details are finished, so it is not yet part of the list.
        keep({[HAS_OTHER_BENEFICIAL_OWNERS]: true, [BENEFICIAL_OWNER_KEYS]: listed, [NEW_OWNER_KEY]: ownerID}, {ownerID});
    };
    // Takes the IDs as an argument because a draft change made just before is not yet in this
    // render's values. The owners travel as a JSON string of objects, each with its key and that
    // person's values; no owners gives "[]".
    const save = (ids: readonly string[]) => {
        const beneficialOwners = JSON.stringify(ids.map((key) => ({key, ...getValuesForBeneficialOwner(key, values)})));
        updateBeneficialOwnersForBankAccount(bankAccountID, {[OWNS_MORE_THAN_25_PERCENT]: isOwner, beneficialOwners}, policyID);
    };

    if (typeof place === 'object') {
        const {ownerID} = place;
        // Tells editing from adding: a listed owner can be removed and returns to the list when
        // finished, while a new one joins the list on finishing.
        const isListed = ownerIDs.includes(ownerID);
        const forgotten = Object.fromEntries(Object.values(getOwnerInputIDs(ownerID)).map((inputID) => [inputID, null]));
        const rest = ownerIDs.filter((id) => id !== ownerID);
        // Nulls the owner's inputs along with taking the ID off the list. When the last other
        // owner goes and the admin isn't one either, the list would be empty, so the question
        // about others is asked again.
        const remove = () =>
            keep(
                {...forgotten, [BENEFICIAL_OWNER_KEYS]: rest, [HAS_OTHER_BENEFICIAL_OWNERS]: rest.length > 0},
                rest.length > 0 || isOwner ? 'list' : 'others',
            );
        // Clearing NEW_OWNER_KEY makes the next addOwner draw a fresh ID instead of reopening this
        // person. The count includes the owner being added: with the admin in and one other
        // listed, 2 + 1 < 4 leads to the question about more; with two listed, 3 + 1 reaches the
        // limit and the list comes next.
        const add = () =>
            keep({[BENEFICIAL_OWNER_KEYS]: [...ownerIDs, ownerID], [NEW_OWNER_KEY]: null}, hasRoom(ownerIDs.length + 1) ? 'more' : 'list');
        return (
            <OwnerDetails
                key={ownerID}
                ownerID={ownerID}
                values={values}
                onRemove={isListed ? remove : undefined}
                onFinished={isListed ? () => setPlace('list') : add}
                onBack={() => setPlace(ownerIDs.length > 0 ? 'list' : 'others')}
            />
        );
    }

    // Yes with nobody entered starts a new owner, and Yes with known owners shows them for
    // checking.
    const answerOthers = (isYes: boolean) => {
        if (isYes && ownerIDs.length === 0) {
            addOwner();
        } else if (isYes || isOwner) {
            keep({[HAS_OTHER_BENEFICIAL_OWNERS]: isYes}, 'list');
        } else {
            // Reached when nobody owns a quarter, so there is no list to confirm and the empty set
            // is sent at once. The place remains on this question while the command runs.
            keep({[HAS_OTHER_BENEFICIAL_OWNERS]: false}, 'others');
            save([]);
        }
    };
    const questions = {
        self: {text: 'doYouOwn25percent', value: isOwner, answer: (isYes: boolean) => keep({[OWNS_MORE_THAN_25_PERCENT]: isYes}, 'others')},
        others: {
            text: isOwner ? 'areThereMoreIndividualsWhoOwn25percent' : 'doAnyIndividualOwn25percent',
            value: hasOthers,
            answer: answerOthers,
        },
        more: {
            text: 'areThereMoreIndividualsWhoOwn25percent',
            value: false,
            answer: (isYes: boolean) => (isYes ? addOwner() : setPlace('list')),
        },
    } as const;
    // Goes back by place, not by history: both the list and the question about more lead to the
    // question about others, which leads to the one about the admin. Old form errors are cleared
    // so they don't follow the user there.
    const goBack = () => {
        clearErrors(FORM);
        return place === 'self' ? onBackButtonPress() : setPlace(place === 'others' ? 'self' : 'others');
    };
    const row = (name: string, onPress: () => void) => ({
        title: name,
        description: translate('beneficialOwnerInfoStep.companyOwner'),
        shouldShowRightIcon: true,
        onPress,
    });
    // The admin's name comes from the personal information inputs, which is why that row leads to
    // the requestor step and not to an owner's details.
    const ownName = Str.joinNames(textOf(values, PERSONAL_INFO_STEP.FIRST_NAME), textOf(values, PERSONAL_INFO_STEP.LAST_NAME));

    return (
        <InteractiveStepWrapper
            wrapperID="BeneficialOwners"
            headerTitle={translate('beneficialOwnerInfoStep.owners')}
            stepNames={STEP_NAMES}
            startStepIndex={STEP_INDEX}
            handleBackButtonPress={goBack}
        >
            {place === 'list' ? (
                <ConfirmationStep
                    pageTitle={translate('beneficialOwnerInfoStep.letsDoubleCheck')}
                    summaryItems={[
                        ...(isOwner ? [row(ownName, () => void goToReimbursementAccountStep(STEP.REQUESTOR))] : []),
                        ...listed.map((ownerID) => {
                            const {firstName, lastName} = getValuesForBeneficialOwner(ownerID, values);
                            return row(Str.joinNames(firstName, lastName), () => setPlace({ownerID}));
                        }),
                    ]}
                    isLoading={account.isLoading}
                    error={getLatestErrorMessage(account.errors)}
                    onNext={() => save(listed)}
                >
                    {hasRoom(listed.length) && (
                        <MenuItem icon={icons.plus} title={translate('beneficialOwnerInfoStep.companyOwner')} onPress={addOwner} />
                    )}
                </ConfirmationStep>
            ) : (
                <YesNoStep
                    key={place}
                    title={translate(`beneficialOwnerInfoStep.${questions[place].text}`, {companyName: achData.companyName ?? ''})}
                    description={translate('beneficialOwnerInfoStep.regulationRequiresUsToVerifyTheIdentity')}
                    defaultValue={questions[place].value}
                    onSelectedValue={questions[place].answer}
                />
            )}
        </InteractiveStepWrapper>
    );
}
