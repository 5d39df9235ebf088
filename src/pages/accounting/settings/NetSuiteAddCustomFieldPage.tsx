/*
 * Asks for the parts of a NetSuite custom field one question at a time, then shows a summary and
 * sends the whole. The page picks the kind from the route and waits for the stored draft, Flow
 * keeps the current position, and Step validates one answer and writes it to the draft. Answers
 * come back to Flow through `values`, so the draft is the one place that holds them, while
 * position and editing state live only in Flow. A position past the last question means the
 * summary.
 */
import {useState} from 'react';
import {mergeUpdate} from '@lodex';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {ConfirmationStep, PickListRow} from '@src/components/forms/StepForms';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import SCREENS from '@src/constants/SCREENS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {
    CUSTOM_FIELD_NAMES,
    CUSTOM_FIELD_STEPS,
    getCustomFieldError,
    getCustomFieldLabel,
    getInitialSubstep,
    getRefusedCustomField,
    isConnectionUnverified,
} from '@src/libs/accounting';
import type {CustomField, CustomFieldKind} from '@src/libs/accounting';
import {addNetSuiteCustomField} from '@src/libs/actions/accounting/NetSuiteActions';
import {clearDraftValues, setDraftValues} from '@src/libs/actions/interface/FormActions';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {attachUpdates} from '@src/libs/server/API';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {ConnectionLayout} from '../ConnectionLayout';
import {Explanation} from '../Explanation';
import {Steps} from '../Steps';
import {getSettingsRoute} from './entries';
import {MappingPicker} from './MappingPicker';
import {getImportTypeChoices} from './netsuiteImport';

const TEXTS = 'workspace.netsuite.import.importCustomFields';
const LIST = `${TEXTS}.customLists.addForm` as const;
const SEGMENT = `${TEXTS}.customSegments.addForm` as const;
/**
 * These two serve both as the stored answer to `segmentType` and as a part of the translation keys
 * in `textsOf`.
 */
const {CUSTOM_SEGMENT, CUSTOM_RECORD} = CONST.NETSUITE_CUSTOM_RECORD_TYPES;

/**
 * What differs between the two kinds outside their questions. The draft lives under `formID` with
 * "Draft" added, and `slug` names the import pane to return to.
 */
const FLOWS = {
    customLists: {
        formID: LODEXKEYS.FORMS.NETSUITE_CUSTOM_LIST_ADD_FORM,
        slug: 'custom-lists',
        stepNames: CONST.NETSUITE_CONFIG.NETSUITE_ADD_CUSTOM_LIST_STEP_NAMES,
    },
    customSegments: {
        formID: LODEXKEYS.FORMS.NETSUITE_CUSTOM_SEGMENT_ADD_FORM,
        slug: 'custom-segments',
        stepNames: CONST.NETSUITE_CONFIG.NETSUITE_ADD_CUSTOM_SEGMENT_STEP_NAMES,
    },
};

type Question = (typeof CUSTOM_FIELD_STEPS)[CustomFieldKind][number];

/** The heading of a step, and the help under its text field. */
function textsOf(kind: CustomFieldKind, question: Question, segmentType: string | undefined) {
    // Anything but a record reads as a segment, also while the question is still unanswered, so a
    // key never contains "undefined".
    const type = segmentType === CUSTOM_RECORD ? CUSTOM_RECORD : CUSTOM_SEGMENT;
    // The first text of each pair is the heading, the second the help. A question without a second
    // text gets no plain text field in Step, which draws that field only when there is help.
    return (
        {
            listName: [`${LIST}.listNameTitle`],
            transactionFieldID: [`${LIST}.transactionFieldIDTitle`, `${LIST}.transactionFieldIDFooter`],
            segmentType: [`${SEGMENT}.segmentRecordType`],
            segmentName: [`${SEGMENT}.${type}NameTitle`, `${SEGMENT}.${type}NameFooter`],
            internalID: [`${SEGMENT}.customSegmentInternalIDTitle`, `${SEGMENT}.${type}InternalIDFooter`],
            scriptID: [`${SEGMENT}.${type}ScriptIDTitle`, `${SEGMENT}.${type}ScriptIDFooter`],
            mapping: [kind === 'customLists' ? (`${LIST}.mappingTitle` as const) : (`${SEGMENT}.${type}MappingTitle` as const)],
        } as const
    )[question];
}

interface FlowProps {
    kind: CustomFieldKind;
    policy: Policy | undefined;
    values: CustomField;
}

/**
 * A form for a single question. The question's name is also the input's ID, which is why
 * validation and submitting can both read `answers[question]`.
 */
function Step({
    kind,
    policy,
    values,
    question,
    isEditing,
    onNext,
}: FlowProps & {question: Question; isEditing: boolean; onNext: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {formID} = FLOWS[kind];
    const {config, data} = policy?.connections?.netsuite?.options ?? {};
    const lists = data?.customLists ?? [];
    const [heading, help] = textsOf(kind, question, values.segmentType);
    // The default comes from the draft, so a question opened again from the summary or with Back
    // shows its earlier answer.
    const input = {formID, inputID: question, defaultValue: values[question]};
    const isChoice = question === 'mapping' || question === 'segmentType';

    // An answer that is not there yet counts as empty text. Choices and list names only need to be
    // filled in, while typed answers are also compared with the entries that exist.
    const getError = (text = '') => {
        if (isChoice) {
            return text ? undefined : translate('common.error.pleaseSelectOne');
        }
        if (question === 'listName') {
            return text ? undefined : translate('common.error.fieldRequired');
        }
        // A refused entry is not in the way of another try
        const entries: CustomField[] = config?.syncOptions?.[kind] ?? [];
        // The index is the position in the unfiltered `entries`, which is what
        // `getRefusedCustomField` needs to look up the same entry in the config.
        const others = entries.filter((_, index) => getRefusedCustomField(config, kind, index) !== 'present');
        return getCustomFieldError({kind, name: question, segmentType: values.segmentType, others}, text, translate);
    };
    // The draft is written before the step changes, because the next step and the summary read
    // their values from it.
    const save = async (answer: string) => {
        // A list's internal ID is never asked for but saved along with its name: choosing
        // "Colours" from a list with ID 12 stores `listName` "Colours" and `internalID` 12
        // together. For other questions the spread of `false` adds nothing.
        await setDraftValues(formID, {
            [question]: answer,
            ...(question === 'listName' && {internalID: lists.find(({name}) => name === answer)?.id}),
        });
        onNext();
    };
    const types = [
        {value: CUSTOM_SEGMENT, text: translate(`${SEGMENT}.segmentTitle`)},
        {value: CUSTOM_RECORD, text: translate(`${SEGMENT}.recordTitle`)},
    ];
    // Only the current question is validated here, so an error in another answer can't hold up
    // this step.
    return (
        <FormProvider
            formID={formID}
            style={[styles.flexGrow1, styles.ph5]}
            submitButtonText={translate(isEditing ? 'common.confirm' : 'common.next')}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            validate={(answers) => ({[question]: getError(answers[question])})}
            onSubmit={(answers) => void save(answers[question])}
        >
            <StepHeading>{translate(heading)}</StepHeading>
            {isChoice && (
                <>
                    <Text style={[styles.textSupporting, styles.mb3]}>{translate(`${TEXTS}.chooseOptionBelow`)}</Text>
                    <InputWrapper
                        {...input}
                        InputComponent={MappingPicker}
                        choices={question === 'mapping' ? getImportTypeChoices(translate) : types}
                        shouldSaveDraft={question === 'segmentType'}
                    />
                </>
            )}
            {question === 'listName' && (
                <View style={styles.mhn5}>
                    <InputWrapper
                        {...input}
                        InputComponent={PickListRow}
                        optionsList={Object.fromEntries(lists.map(({name}) => [name, name]))}
                        description={translate(getCustomFieldLabel(question))}
                        modalHeaderTitle={translate(getCustomFieldLabel(question))}
                        searchInputTitle={lists.length > CONST.STANDARD_LIST_ITEM_LIMIT ? translate('common.search') : undefined}
                        onBackdropPress={() => Navigation.dismissModal()}
                    />
                </View>
            )}
            {!!help && !isChoice && (
                <>
                    <InputWrapper
                        {...input}
                        InputComponent={TextInput}
                        label={translate(getCustomFieldLabel(question, values.segmentType))}
                        spellCheck={false}
                        autoFocus
                    />
                    <Explanation isSmall style={styles.mt4} text={translate(help)} />
                </>
            )}
        </FormProvider>
    );
}

function Flow({kind, policy, policyID, values}: FlowProps & {policyID: string}) {
    const {translate} = useLocalize();
    const {formID, slug, stepNames} = FLOWS[kind];
    const questions: readonly Question[] = CUSTOM_FIELD_STEPS[kind];
    // The starting step is worked out from the draft on the first render only. Later changes to
    // `values` don't move the position; `setPlace` does.
    const [{index, isEditing}, setPlace] = useState({index: getInitialSubstep(kind, values), isEditing: false});
    // Undefined once the index equals the number of questions, and that is what brings up the
    // summary.
    const question = questions[index];
    const leave = () => Navigation.goBack(getSettingsRoute(policyID, 'netsuite', 'import', slug));
    // While editing, any move leads to the summary, whatever its direction. With five questions,
    // Back or Next from an edited question 2 gives index 5; without editing, Next from 2 gives 3,
    // and Back from the summary gives 4.
    const move = (by: number) => setPlace({index: isEditing ? questions.length : index + by, isEditing: false});

    const finish = () => {
        // Takes just the names that belong to this kind, so other keys in the draft stay out of
        // the request.
        const entry = Object.fromEntries(CUSTOM_FIELD_NAMES[kind].map((name) => [name, values[name]]));
        // After a refusal the answers stand here again
        attachUpdates({failureData: [mergeUpdate(`${formID}Draft`, values)]}, () => addNetSuiteCustomField(policyID, kind, entry));
        // Clearing comes after sending. The failure data has already taken `values` from this
        // render, so emptying the draft doesn't empty what a refusal would restore.
        clearDraftValues(formID);
        leave();
    };
    // `position` counts in `questions`, not in the rows shown. If `segmentType` stands first it
    // gives no row, yet the first visible row still opens step 1 and not step 0.
    const summaryItems = questions.flatMap((name, position) => {
        // The mapping is stored as a value, so its readable text is looked up among the choices;
        // the other answers are shown as they were entered.
        const title = name === 'mapping' ? getImportTypeChoices(translate).find(({value}) => value === values.mapping)?.text : values[name];
        // The editing flag changes the step's button to "confirm" and makes the next move return
        // here.
        const onPress = () => setPlace({index: position, isEditing: true});
        return name === 'segmentType'
            ? []
            : {
                  description: translate(getCustomFieldLabel(name, values.segmentType)),
                  title: title ?? '',
                  shouldShowRightIcon: true,
                  onPress,
              };
    });
    // Back leaves the flow only from the first question when it isn't being edited. The key on
    // Step gives each question a newly mounted form, so no form state carries over from the one
    // before.
    return (
        <ConnectionLayout
            testID="NetSuiteAddCustomFieldPage"
            title={translate(`${TEXTS}.${kind}.addText`)}
            shouldBeBlocked={isConnectionUnverified(policy, 'netsuite')}
            // The answers go as soon as they are sent, from here or from another window
            isLoading={!question && !values.mapping}
            onBackButtonPress={() => (index === 0 && !isEditing ? leave() : move(-1))}
        >
            <Steps names={stepNames} current={index} />
            {question ? (
                <Step key={question} {...{kind, policy, values, question, isEditing}} onNext={() => move(1)} />
            ) : (
                <ConfirmationStep pageTitle={translate('workspace.common.letsDoubleCheck')} summaryItems={summaryItems} onNext={finish} />
            )}
        </ConnectionLayout>
    );
}

/** Adds a custom list, or a custom segment or record, step by step. The answers stay in a draft, so that it can be left and taken up again. */
export default function NetSuiteAddCustomFieldPage({route}: PageProps) {
    const {policy, policyID} = useWorkspace();
    // Any route other than the one for adding a list is treated as the flow for segments and
    // records.
    const kind = route.name === SCREENS.POLICY_ACCOUNTING_NETSUITE_ADD_CUSTOM_LIST ? 'customLists' : 'customSegments';
    const [draft, {status}] = useLodex(`${FLOWS[kind].formID}Draft`);
    // Flow must not mount before the draft is loaded: it picks its starting step once, and with
    // empty values it would ignore the answers already given.
    return status === 'loading' ? (
        <ConnectionLayout testID="NetSuiteAddCustomFieldPage" title="" isLoading />
    ) : (
        <Flow {...{kind, policy, policyID}} values={draft ?? {}} />
    );
}
