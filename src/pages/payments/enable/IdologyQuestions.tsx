/*
 * Turns a list of questions into a form of radio buttons and sends the answers with the ID number
 * that came along. The type of a question ties everything together: it is the input's id, the key
 * of its error and the name under which its answer is sent. Types therefore have to be unique
 * within the list, or two questions would share one answer.
 */
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {textOf} from '@src/components/forms/Questions';
import {RadioButtons} from '@src/components/forms/RadioButtons';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {answerQuestionsForWallet} from '@src/libs/actions/payments/WalletActions';
import type {WalletAdditionalQuestion} from '@src/types/lodex/payments/Wallet';

/** What the identity check asks where the details did not suffice. */
export function IdologyQuestions({questions, idNumber}: {questions: readonly WalletAdditionalQuestion[]; idNumber: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // AdditionalDetailsStep uses the same form key. Validation and submission walk through the
    // questions and not the form's values, so other values in that form are neither checked nor
    // sent.
    const formID = LODEXKEYS.FORMS.WALLET_ADDITIONAL_DETAILS;
    // For two questions of which the second is unanswered, validate returns undefined under the
    // first type and the selectAnswer key under the second. The answers are sent in the order of
    // the questions, whatever order they were picked in.
    return (
        <FormProvider
            formID={formID}
            submitButtonText={translate('common.continue')}
            validate={(values) =>
                Object.fromEntries(questions.map(({type}) => [type, values[type] ? undefined : 'additionalDetailsStep.selectAnswer']))
            }
            onSubmit={(values) =>
                answerQuestionsForWallet(
                    questions.map(({type}) => ({question: type, answer: textOf(values, type)})),
                    idNumber,
                )
            }
            shouldHideFixErrorsAlert
            style={styles.ph5}
        >
            <Text style={[styles.textSupporting, styles.mt3]}>{translate('additionalDetailsStep.helpTextIdologyQuestions')}</Text>
            {questions.map(({type, prompt, answer}) => (
                <View key={type} style={styles.mt6}>
                    <Text style={styles.textStrong}>{prompt}</Text>
                    <InputWrapper
                        formID={formID}
                        InputComponent={RadioButtons}
                        inputID={type}
                        items={answer.map((value) => ({value, label: value}))}
                        accessibilityLabel={prompt}
                    />
                </View>
            ))}
        </FormProvider>
    );
}
