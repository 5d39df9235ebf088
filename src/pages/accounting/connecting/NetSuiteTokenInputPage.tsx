/*
 * Walks the user through the preparations in NetSuite and ends with a form for the account and its
 * token. The page keeps one index, which picks the step, feeds the step header and decides between
 * an instruction and the form. It also owns the typed credentials, which the form reports on every
 * change and gets back when it mounts again. Submitting sends them off and closes the modal.
 */
import {useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {connectPolicyToNetSuite} from '@src/libs/actions/accounting/NetSuiteActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {getFieldRequiredErrors} from '@src/libs/validation/ValidationChecks';
import {ConnectionLayout} from '../ConnectionLayout';
import {Explanation} from '../Explanation';
import {Steps} from '../Steps';

/**
 * One index picks from both lists, so the names must stand in the same order as the keys.
 */
const {TOKEN_INPUT_STEP_KEYS, TOKEN_INPUT_STEP_NAMES} = CONST.NETSUITE_CONFIG;
const FORM = LODEXKEYS.FORMS.NETSUITE_TOKEN_INPUT_FORM;
/**
 * The step's value is put into this path, so every instruction step needs a `title` and a
 * `description` text under its own name.
 */
const TEXTS = 'workspace.netsuite.tokenInput.formSteps';
/**
 * The names serve as form values, as keys of the typed credentials and as ends of translation
 * keys. The first one gets the focus and the extra explanation, so a change of order moves both.
 */
const INPUTS = ['netSuiteAccountID', 'netSuiteTokenID', 'netSuiteTokenSecret'] as const;

/**
 * Partial, because a field that hasn't been touched yet has no entry.
 */
type Credentials = Partial<Record<(typeof INPUTS)[number], string>>;

interface TokenInputFormProps {
    policyID: string;
    typed: Credentials;
    /**
     * Gets the whole set with the changed field merged in, since the receiver replaces what it
     * holds.
     */
    onType: (typed: Credentials) => void;
}

/** Nothing that is typed here is kept as a draft. The page holds it while an earlier step is read again. */
function NetSuiteTokenInputForm({policyID, typed, onType}: TokenInputFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Keeps what was typed up to this mount. Every keystroke changes `typed`, and without this
    // copy the default values would change under the user's hands. Typing 12 as the account ID
    // makes `typed` hold 12 while this stays empty; after a step back and forward the form mounts
    // anew and starts with 12.
    const [typedBefore] = useState(typed);
    return (
        <FormProvider
            formID={FORM}
            style={[styles.flexGrow1, styles.ph5]}
            submitButtonText={translate('common.confirm')}
            allowHTML
            validate={(values) => getFieldRequiredErrors(values, INPUTS)}
            onSubmit={({netSuiteAccountID, netSuiteTokenID, netSuiteTokenSecret}) => {
                // Not awaited: the modal closes right after the call, whatever comes of it.
                connectPolicyToNetSuite(policyID, {netSuiteAccountID, netSuiteTokenID, netSuiteTokenSecret});
                Navigation.dismissModal();
            }}
        >
            <StepHeading>{translate(`${TEXTS}.enterCredentials.title`)}</StepHeading>
            {INPUTS.map((inputID, index) => (
                <View key={inputID} style={styles.mb4}>
                    <InputWrapper
                        formID={FORM}
                        InputComponent={TextInput}
                        inputID={inputID}
                        defaultValue={typedBefore[inputID]}
                        onInputChange={(text) => onType({...typed, [inputID]: text})}
                        label={translate(`${TEXTS}.enterCredentials.formInputs.${inputID}`)}
                        spellCheck={false}
                        autoFocus={index === 0}
                        secureTextEntry={inputID === 'netSuiteTokenSecret'}
                    />
                    {index === 0 && (
                        <Explanation
                            isSmall
                            style={styles.mt2}
                            text={translate(`${TEXTS}.enterCredentials.netSuiteAccountIDDescription`)}
                        />
                    )}
                </View>
            ))}
        </FormProvider>
    );
}

/** Says how to prepare a NetSuite account, and then asks for its token. */
export default function NetSuiteTokenInputPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {policyID} = useWorkspace();
    const [index, setIndex] = useState(0);
    // Has to live in the page, because a step back unmounts the form together with its state. It
    // goes when the page itself unmounts.
    const [typed, setTyped] = useState<Credentials>({});
    // An index past the last key falls back to the form. The form has no button for a next step,
    // so the index stops growing there.
    const step = Object.values(TOKEN_INPUT_STEP_KEYS)[index] ?? 'enterCredentials';
    // The back button goes through the steps before it leaves: from index 2 to 1, then to 0, and
    // from 0 out of the page.
    return (
        <ConnectionLayout
            testID="NetSuiteTokenInputPage"
            title={translate('workspace.netsuite.tokenInput.title')}
            onBackButtonPress={() => (index > 0 ? setIndex(index - 1) : Navigation.goBack())}
        >
            <Steps names={TOKEN_INPUT_STEP_NAMES} current={index} />
            {step === 'enterCredentials' ? (
                <NetSuiteTokenInputForm policyID={policyID} typed={typed} onType={setTyped} />
            ) : (
                <>
                    <ScrollView style={styles.flex1} contentContainerStyle={styles.ph5}>
                        <StepHeading>{translate(`${TEXTS}.${step}.title`)}</StepHeading>
                        <Explanation text={translate(`${TEXTS}.${step}.description`)} />
                    </ScrollView>
                    <FixedFooter>
                        <Button large success pressOnEnter text={translate('common.next')} onPress={() => setIndex(index + 1)} />
                    </FixedFooter>
                </>
            )}
        </ConnectionLayout>
    );
}
