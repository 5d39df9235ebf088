/*
 * Lays out one setup question from top to bottom: progress bar, headings, content, an error line
 * and the buttons. It keeps no state of its own: texts and callbacks come from the caller, and
 * only the shared onboarding error is read from the store. The callbacks that are given decide
 * which buttons appear, and so which ways out a step has.
 */
import type {ReactNode} from 'react';
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {variables} from '@src/styles';

export interface OnboardingStepProps {
    /** How far the user has come, in percent. */
    progress: number;
    /** Stands over the title. */
    greeting?: string;
    /**
     * Serves as the heading and also names the dialog for screen readers.
     */
    title: string;
    subtitle?: string;
    children?: ReactNode;
    /** The content is a list that scrolls by itself, from edge to edge. */
    isList?: boolean;
    /** The key of a text. Without one the step shows the error that has been stored for it. */
    error?: string;
    /**
     * Leaving out one of the three callbacks removes its button altogether; none is shown as
     * disabled.
     */
    onBack?: () => void;
    onSkip?: () => void;
    onContinue?: () => void;
    continueText?: string;
    /**
     * Reaches the continue button only. Back and skip can still be pressed meanwhile.
     */
    isLoading?: boolean;
}

/**
 * The number goes straight into the width of the inner view, so callers keep it between 0 and 100:
 * a progress of 15 fills 15% of the track.
 */
function ProgressBar({progress}: {progress: number}) {
    const theme = useTheme();
    const {translate} = useLocalize();
    // Shared by the track and its filling, so that their heights and rounded ends match.
    const shape = {height: variables.onboardingProgressHeight, borderRadius: variables.componentBorderRadiusXSmall};
    return (
        <View
            role="progressbar"
            aria-valuenow={progress}
            accessibilityLabel={translate('onboarding.progress')}
            style={[shape, {backgroundColor: theme.border}]}
        >
            <View style={[shape, {width: `${progress}%`, backgroundColor: theme.iconSuccessFill}]} />
        </View>
    );
}

/** One setup question: how far it is, what is asked, and the ways on. */
export function OnboardingStep({
    progress,
    greeting,
    title,
    subtitle,
    children,
    isList = false,
    error,
    onBack,
    onSkip,
    onContinue,
    continueText,
    isLoading = false,
}: OnboardingStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // One key serves all steps that pass no error of their own, so a message left in it would turn
    // up on the next step. That is why useMoveOn clears it before it navigates.
    const [storedError] = useLodex(LODEXKEYS.ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY);
    // The error prop wins over the stored one unless it is null or undefined. A list gets a plain
    // container, since it would otherwise scroll inside another scroll view; other content may
    // grow to the full height, which lets a step centre a picture in it. The callbacks are called
    // without arguments, so whatever the button hands to onPress does not reach them.
    return (
        <ScreenWrapper testID="OnboardingStep" shouldShowOfflineIndicatorInWideScreen>
            <View role="dialog" accessibilityLabel={title} style={[styles.flex1, styles.pv6]}>
                <View style={[styles.ph6, styles.pb4]}>
                    <ProgressBar progress={progress} />
                    <View style={[styles.pt6, styles.gap1]}>
                        {!!greeting && <Text style={styles.textSupporting}>{greeting}</Text>}
                        <Text role="heading" aria-level={1} style={[styles.textHeadline, styles.textXLarge]}>
                            {title}
                        </Text>
                        {!!subtitle && <Text style={[styles.textSupporting, styles.mt1, styles.breakWord]}>{subtitle}</Text>}
                    </View>
                </View>
                {isList ? (
                    <View style={[styles.flex1, styles.ph1]}>{children}</View>
                ) : (
                    <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph6, styles.flexGrow1]}>
                        {children}
                    </ScrollView>
                )}
                <View role="alert" style={styles.ph6}>
                    <FormHelpMessage message={error ?? storedError} />
                </View>
                <View style={[styles.flexRow, styles.justifyContentEnd, styles.gap2, styles.ph6, styles.pt3]}>
                    {!!onBack && <Button text={translate('common.back')} onPress={() => onBack()} />}
                    {!!onSkip && <Button text={translate('onboarding.skip')} onPress={() => onSkip()} />}
                    {!!onContinue && (
                        <Button
                            success
                            pressOnEnter
                            text={continueText ?? translate('common.continue')}
                            isLoading={isLoading}
                            onPress={() => onContinue()}
                        />
                    )}
                </View>
            </View>
        </ScreenWrapper>
    );
}
