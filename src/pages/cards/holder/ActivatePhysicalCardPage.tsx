/*
 * Lets the holder activate a physical card by typing its last four digits, then shows either its
 * PIN or a plain confirmation. The digits go from local state through submit to
 * activatePhysicalTallivoCard. The outcome is not taken from that call's result but read from the
 * PIN in Lodex and from the card record. Separate flags for short input, a request under way and a
 * request once made decide what is drawn.
 */
import {useEffect, useRef, useState} from 'react';
import {View} from '@src/components/controls/View';
import {FormSubmitWithAlert} from '@src/components/forms/FormSubmitWithAlert';
import {MagicCodeInput} from '@src/components/forms/MagicCodeInput';
import type {MagicCodeInputHandle} from '@src/components/forms/MagicCodeInput';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {activatePhysicalTallivoCard, clearCardRecordErrors, forgetActivatedCardPin} from '@src/libs/actions/cards/ownCards';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {withOwnerOnly} from '../withOwnerOnly';
import {HolderPane} from './HolderPane';
import {useOwnCard} from './useOwnCard';

/**
 * Sets both the length of the input and the shortest entry that submit accepts, so the two stay in
 * step.
 */
const LAST_DIGITS = 4;

/** Whoever has the card in hand knows its last digits. The PIN shows once, and goes with the page. */
function ActivatePhysicalCardPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {cardID, card, isLoading, cardRoute} = useOwnCard(route);
    const [pin] = useLodex(LODEXKEYS.ACTIVATED_CARD_PIN);
    const {CheckmarkCircle} = useMemoizedLazyIllustrations(['CheckmarkCircle']);
    const [digits, setDigits] = useState('');
    const [isIncomplete, setIsIncomplete] = useState(false);
    // Stays true once a request has gone out. Activation takes the card out of NOT_ACTIVATED,
    // which alone would make isMissing true and put the not-found view in place of the
    // confirmation.
    const [wasSent, setWasSent] = useState(false);
    const [isWaiting, setIsWaiting] = useState(false);
    const input = useRef<MagicCodeInputHandle>(null);
    // The cleanup runs on unmount and also when cardID changes, so neither the PIN nor an error of
    // one card is left over for the next.
    useEffect(
        () => () => {
            forgetActivatedCardPin();
            clearCardRecordErrors(Number(cardID));
        },
        [cardID],
    );

    const submit = async (typed: string) => {
        // The placeholder for an empty box must not count as a digit: with one of four boxes
        // empty, three characters remain, 3 < 4 holds and nothing is sent.
        const lastFour = typed.replaceAll(CONST.MAGIC_CODE_EMPTY_CHAR, '');
        setIsIncomplete(lastFour.length < LAST_DIGITS);
        // A second press during a request also stops here, so one activation is sent at a time.
        if (lastFour.length < LAST_DIGITS || isWaiting) {
            return;
        }
        setWasSent(true);
        setIsWaiting(true);
        await activatePhysicalTallivoCard(lastFour, Number(cardID));
        // From here the confirmation can replace the form, but it still needs a PIN or a card that
        // no longer awaits activation. Otherwise the form stays, with the card's latest error.
        setIsWaiting(false);
        // The ref is empty when the form is no longer drawn, hence the optional call.
        input.current?.resetFocus();
    };
    const goBack = () => Navigation.goBack(cardRoute);
    const awaitsActivation = card?.state === CONST.TALLIVO_CARD.STATE.NOT_ACTIVATED;
    return (
        <HolderPane
            testID="ActivatePhysicalCardPage"
            title={translate('activateCardPage.activateCard')}
            isLoading={isLoading}
            isMissing={!card || (!awaitsActivation && !wasSent)}
            onBack={goBack}
        >
            {wasSent && !isWaiting && (!!pin || !awaitsActivation) ? (
                <View className={CONST.FULLSTORY.CLASS.MASK} style={styles.flex1}>
                    <ConfirmationPage
                        illustration={CheckmarkCircle}
                        heading={pin ? `${translate('cardPage.physicalCardPin')} ${pin}` : translate('common.done')}
                        description={pin && translate('activateCardPage.rememberPin')}
                        buttonText={translate('common.buttonConfirm')}
                        onButtonPress={goBack}
                    />
                </View>
            ) : (
                <View style={[styles.flex1, styles.ph5, styles.pb5]}>
                    <StepHeading>{translate('activateCardPage.pleaseEnterLastFour')}</StepHeading>
                    <MagicCodeInput
                        ref={input}
                        value={digits}
                        maxLength={LAST_DIGITS}
                        autoComplete="off"
                        accessibilityLabel={translate('workspace.tallivoCard.lastFour')}
                        errorText={isIncomplete ? 'activateCardPage.pleaseEnterLastFour' : getLatestErrorMessage(card?.errors)}
                        shouldSubmitOnComplete={false}
                        onChangeText={(typed) => {
                            setDigits(typed);
                            setIsIncomplete(false);
                            // The input falls back on the record's error when the entry is not
                            // marked incomplete, so a keystroke has to clear both.
                            clearCardRecordErrors(Number(cardID));
                        }}
                    />
                    <FormSubmitWithAlert
                        containerStyles={[styles.flex1, styles.justifyContentEnd]}
                        buttonText={translate('activateCardPage.activatePhysicalCard')}
                        isLoading={isWaiting}
                        onSubmit={() => void submit(digits)}
                    />
                </View>
            )}
        </HolderPane>
    );
}

export default withOwnerOnly(ActivatePhysicalCardPage);
