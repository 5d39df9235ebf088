/*
 * Asks yes/no questions, opens a form for each owner and ends with a list to check, from which all
 * owners are sent in one command. The draft is the shared memory: one entry lists the keys of the
 * finished owners, another keeps the key of an owner still being entered, and the answers sit
 * under IDs built from those keys. The screen state tells only what is on show, a string for a
 * question or the list and an object for a form. Sending doesn't move on by itself; onSubmit is
 * handed to useAccepted.
 */
import {useState} from 'react';
import {Str} from '@commonkit/str';
import {Button} from '@src/components/controls/Button';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {QuestionFlow, textOf, YesNoStep} from '@src/components/forms/Questions';
import {ConfirmationStep} from '@src/components/forms/StepForms';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import CONST from '@src/constants/CONST';
import {useProfileAnswers} from '@src/hooks/payments/useProfileAnswers';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearErrors, setDraftValues} from '@src/libs/actions/interface/FormActions';
import {saveCorpayOnboardingBeneficialOwners} from '@src/libs/actions/payments/corpay';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {rand64} from '@src/libs/basics/NumberUtils';
import {canAddOwner, getOwnerDetailsAndOwnerFiles, getOwnerInputID, getValuesForBeneficialOwner} from '@src/libs/payments/foreignAccount';
import {FORM_ID, IDS} from '../step';
import type {StepProps} from '../step';
import {useAccepted} from '../useAccepted';
import {getOwnerQuestions} from './ownerQuestions';

const {CURRENT_USER_KEY} = CONST.NON_USD_BANK_ACCOUNT;
/**
 * Links each profile field to its input ID in the current user's own form, so that what the
 * profile knows can be laid under the draft without renaming.
 */
const PROFILE_ANSWERS = Object.fromEntries(
    ['firstName', 'lastName', 'dob', 'street', 'city', 'state', 'zipCode', 'country'].map((field) => [
        field,
        getOwnerInputID(CURRENT_USER_KEY, field),
    ]),
);

/** Each by the key of its text. */
type YesNoQuestion = 'doYouOwn' | 'doesAnyoneOwn' | 'areThereOther';
/**
 * The list is kept apart from the questions, so the table of reactions must cover each question
 * and needs nothing for the list.
 */
type Screen = YesNoQuestion | 'list';
/** One owner's form, and the screen that it was opened from. */
type OwnerForm = {ownerKey: string; from: Screen};

/** Finds out who owns a quarter of the company or more, and tells the provider of all of them at once. */
export function BeneficialOwnerInfo(step: StepProps) {
    const {account, draft, bankAccountID, stepNames, stepIndex, onBackButtonPress, onSubmit} = step;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const ownAnswers = useProfileAnswers(PROFILE_ANSWERS);
    const [screen, setScreen] = useState<Screen | OwnerForm>('doYouOwn');
    const isSaving = !!account?.isSavingCorpayOnboardingBeneficialOwnersFields;
    useAccepted(account, isSaving, onSubmit);

    const keptKeys = draft[IDS.OWNER_KEYS];
    // Anything but an array counts as no owners. The keys are made strings so that the strict
    // comparisons with the current user's key work.
    const ownerKeys = Array.isArray(keptKeys) ? keptKeys.map(String) : [];
    const otherKeys = ownerKeys.filter((key) => key !== CURRENT_USER_KEY);
    const ownKeys = ownerKeys.filter((key) => key === CURRENT_USER_KEY);
    const keep = (values: Record<string, unknown>) => void setDraftValues(FORM_ID, values);

    // Takes the keys as an argument because the draft of this render may be out of date. When the
    // last question is answered with no, the stored list has only just been changed, and ownerKeys
    // still holds the old one.
    const save = (keys: string[]) => {
        const {ownerDetails, ownerFiles} = getOwnerDetailsAndOwnerFiles(keys, draft);
        keep({
            [IDS.OWNS_MORE_THAN_25_PERCENT]: keys.includes(CURRENT_USER_KEY),
            [IDS.ANY_INDIVIDUAL_OWN_25_PERCENT_OR_MORE]: keys.some((key) => key !== CURRENT_USER_KEY),
            [IDS.BENEFICIAL_OWNERS]: JSON.stringify(ownerDetails),
        });
        // The flag sent here counts the current user too, unlike the one kept in the draft: with
        // the user as sole owner the draft gets false and the command true. With no owners, the
        // joined keys are an empty string, which becomes undefined.
        void saveCorpayOnboardingBeneficialOwners({
            inputs: JSON.stringify({...ownerDetails, anyIndividualOwn25PercentOrMore: keys.length > 0}),
            ...ownerFiles,
            beneficialOwnerIDs: keys.join(',') || undefined,
            bankAccountID,
        });
    };
    // When canAddOwner refuses another owner, the list is shown in place of a new form.
    const addOwner = (from: Screen) => {
        if (!canAddOwner(ownerKeys, draft)) {
            setScreen('list');
            return;
        }
        // An owner who was left half entered is taken up again
        const ownerKey = textOf(draft, IDS.NEW_OWNER_KEY) || rand64();
        keep({[IDS.NEW_OWNER_KEY]: ownerKey});
        setScreen({ownerKey, from});
    };
    const reactions: Record<YesNoQuestion, Record<'yes' | 'no', () => void>> = {
        doYouOwn: {
            // The user's key is not added to the list of owners yet; that happens when the form is
            // finished. Leaving the form halfway thus adds no owner.
            yes: () => {
                keep({[IDS.OWNS_MORE_THAN_25_PERCENT]: true});
                setScreen({ownerKey: CURRENT_USER_KEY, from: 'doYouOwn'});
            },
            // Takes the user off the list but leaves the typed answers in the draft, so a later
            // yes finds them again.
            no: () => {
                keep({[IDS.OWNS_MORE_THAN_25_PERCENT]: false, [IDS.OWNER_KEYS]: otherKeys});
                setScreen('doesAnyoneOwn');
            },
        },
        doesAnyoneOwn: {
            yes: () => {
                keep({[IDS.ANY_INDIVIDUAL_OWN_25_PERCENT_OR_MORE]: true});
                addOwner('doesAnyoneOwn');
            },
            // Drops the other owners. If the user is an owner, the list comes next for a last
            // check; if nobody is, there is nothing to check and the empty result is sent at once.
            no: () => {
                keep({[IDS.ANY_INDIVIDUAL_OWN_25_PERCENT_OR_MORE]: false, [IDS.OWNER_KEYS]: ownKeys});
                if (ownKeys.length > 0) {
                    setScreen('list');
                } else {
                    save([]);
                }
            },
        },
        areThereOther: {yes: () => addOwner('areThereOther'), no: () => setScreen('list')},
    };

    const frame = {headerTitle: translate('ownershipInfoStep.ownerInfo'), stepNames};
    if (typeof screen === 'object') {
        const {ownerKey, from} = screen;
        const isUser = ownerKey === CURRENT_USER_KEY;
        const suggestions = isUser ? ownAnswers : {};
        // The set keeps an edited owner from being listed twice: a and b plus a again stays a and
        // b. The key of the half-entered owner is cleared only if it was this one. An edit that
        // began in the list returns there; otherwise the next question follows, as long as another
        // owner can be added.
        const finish = () => {
            const keys = [...new Set([...ownerKeys, ownerKey])];
            keep({[IDS.OWNER_KEYS]: keys, ...(draft[IDS.NEW_OWNER_KEY] === ownerKey && {[IDS.NEW_OWNER_KEY]: null})});
            const nextQuestion = isUser ? 'doesAnyoneOwn' : 'areThereOther';
            setScreen(from !== 'list' && canAddOwner(keys, draft) ? nextQuestion : 'list');
        };
        // Works on the list of keys alone. When the last owner is gone the list would be empty, so
        // the questions start again from the first.
        const remove = () => {
            const keys = ownerKeys.filter((key) => key !== ownerKey);
            keep({[IDS.OWNER_KEYS]: keys});
            setScreen(keys.length > 0 ? 'list' : 'doYouOwn');
        };
        // Only an owner already in the list can be removed, so a first entry has no such button.
        const footer = ownerKeys.includes(ownerKey) && (
            <Button text={translate('common.remove')} style={[styles.alignSelfStart, styles.mh5, styles.mt3]} onPress={remove} />
        );
        // The key gives each owner a fresh flow, so the position in one form doesn't carry over to
        // the next. In the merged draft the user's own answers win over the suggestions from the
        // profile.
        return (
            <QuestionFlow
                {...frame}
                key={ownerKey}
                formID={FORM_ID}
                stepIndex={stepIndex}
                // The country decides on later questions, also when it is only confirmed
                questions={getOwnerQuestions(translate, ownerKey, ownerKeys, {...step, draft: {...suggestions, ...draft}})}
                values={draft}
                suggestions={suggestions}
                summary={{title: translate('ownershipInfoStep.letsDoubleCheck'), footer}}
                onFinished={finish}
                onBack={() => setScreen(from)}
            />
        );
    }

    // Follows the questions in reverse. From a list that can take no more owners, it reopens the
    // last owner's form, since no question about further owners came before the list. That form's
    // origin is set to a question and not to the list, or going back would swing between the two
    // forever.
    const goBack = () => {
        clearErrors(FORM_ID);
        const lastKey = ownerKeys.at(-1);
        if (screen === 'doYouOwn') {
            onBackButtonPress();
        } else if (screen !== 'list') {
            setScreen(screen === 'areThereOther' ? 'doesAnyoneOwn' : 'doYouOwn');
        } else if (lastKey && !canAddOwner(ownerKeys, draft)) {
            setScreen({ownerKey: lastKey, from: lastKey === CURRENT_USER_KEY ? 'doYouOwn' : 'doesAnyoneOwn'});
        } else {
            setScreen(otherKeys.length > 0 ? 'areThereOther' : 'doesAnyoneOwn');
        }
    };
    // Rows open the form with the list as its origin, which is what brings finish back here. The
    // shortcut under the second question uses the titles as well.
    const rowOf = (ownerKey: string) => {
        const {firstName, lastName, ownershipPercentage} = getValuesForBeneficialOwner(ownerKey, draft);
        return {
            description: `${translate('ownershipInfoStep.businessOwner')} · ${ownershipPercentage}%`,
            title: Str.joinNames(firstName, lastName),
            shouldShowRightIcon: true,
            onPress: () => setScreen({ownerKey, from: 'list'}),
        };
    };
    // Whether there are others is not kept in the draft, so that question starts at no each time.
    // An unanswered question also shows no, because only a strict true counts as yes.
    const earlierAnswers = {
        doYouOwn: draft[IDS.OWNS_MORE_THAN_25_PERCENT],
        doesAnyoneOwn: draft[IDS.ANY_INDIVIDUAL_OWN_25_PERCENT_OR_MORE],
        areThereOther: false,
    };
    return (
        <InteractiveStepWrapper {...frame} wrapperID="BeneficialOwnerInfo" startStepIndex={stepIndex} handleBackButtonPress={goBack}>
            {screen === 'list' ? (
                <ConfirmationStep
                    pageTitle={translate('ownershipInfoStep.owners')}
                    intro={translate('ownershipInfoStep.letsDoubleCheck')}
                    summaryItems={ownerKeys.map(rowOf)}
                    isLoading={isSaving}
                    error={getLatestErrorMessage(account?.errors)}
                    onNext={() => save(ownerKeys)}
                />
            ) : (
                <YesNoStep
                    key={screen}
                    title={translate(`ownershipInfoStep.${screen}`, {companyName: account?.achData?.corpay?.companyName ?? ''})}
                    description={translate('ownershipInfoStep.regulationsRequire')}
                    defaultValue={earlierAnswers[screen] === true}
                    isLoading={isSaving}
                    onSelectedValue={(isYes) => reactions[screen][isYes ? 'yes' : 'no']()}
                >
                    {/* Yes asks for one more owner and no drops them all, so those who were entered need a way of their own */}
                    {screen === 'doesAnyoneOwn' && otherKeys.length > 0 && (
                        <MenuItemWithTopDescription
                            description={translate('ownershipInfoStep.owners')}
                            title={ownerKeys.map((key) => rowOf(key).title).join(', ')}
                            outerWrapperStyle={[styles.mhn5, styles.mt4]}
                            shouldShowRightIcon
                            onPress={() => setScreen('list')}
                        />
                    )}
                </YesNoStep>
            )}
        </InteractiveStepWrapper>
    );
}
