/*
 * Draws a panel with a notice, a question answered by radio buttons, and buttons to confirm, fail
 * or leave. The picked value lives in local state and goes to onConfirm, while a rejected
 * confirmation and the fail button both end in onError, so the caller handles real and requested
 * errors in one place. While a confirmation is pending, leaving and failing are disabled and the
 * confirm button shows that it is loading.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {Banner} from '@src/components/feedback/Banner';
import {RadioButtons} from '@src/components/forms/RadioButtons';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';

interface TrialPanelProps {
    title: string;
    /** Says that nothing here is real. */
    notice: string;
    question: string;
    choices: ReadonlyArray<{value: string; label: string}>;
    buttonText: string;
    /**
     * The panel stays busy until this promise settles.
     */
    onConfirm: (value: string) => Promise<void>;
    /** The user has asked for an error, or confirming has met one. */
    onError: (error: unknown) => void;
    onLeave: () => void;
}

/** Stands where an outside company's own screens would: one choice, and the three ways in which they can end. */
export function TrialPanel({title, notice, question, choices, buttonText, onConfirm, onError, onLeave}: TrialPanelProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Preselects the first choice, or an empty string where there are no choices. This is read on
    // the first render only, so a later change of choices does not move the selection.
    const [value, setValue] = useState(choices[0]?.value ?? '');
    const [isBusy, setIsBusy] = useState(false);
    const confirm = async () => {
        setIsBusy(true);
        // The catch hands a rejection to onError and settles the chain, so the next line still
        // runs and the buttons come back after a failure as well as after a success.
        await onConfirm(value).catch(onError);
        setIsBusy(false);
    };
    return (
        <View style={styles.flexGrow1}>
            <StepHeading>{title}</StepHeading>
            <Banner shouldShowIcon icon={icons.info} text={notice} />
            <Text style={[styles.textStrong, styles.mt6, styles.mb1]}>{question}</Text>
            <RadioButtons items={choices} value={value} accessibilityLabel={question} onPress={setValue} />
            <View style={[styles.flexGrow1, styles.justifyContentEnd, styles.gap2, styles.mt5]}>
                <View style={[styles.flexRow, styles.gap2]}>
                    <Button style={styles.flex1} text={translate('trialProviders.leave')} isDisabled={isBusy} onPress={() => onLeave()} />
                    <Button
                        style={styles.flex1}
                        text={translate('trialProviders.fail')}
                        isDisabled={isBusy}
                        onPress={() => onError(new Error('Simulated in the trial'))}
                    />
                </View>
                <Button success large pressOnEnter text={buttonText} isLoading={isBusy} onPress={() => void confirm()} />
            </View>
        </View>
    );
}
