/*
 * Takes the holder of a physical card through ordering a replacement: choose a reason, confirm the
 * address, enter the magic code. One stage value drives this on a single page, with the code asked
 * for in a modal over the address step. Progress and errors of the request are read from its form
 * record in Lodex, and success is recognised by a card newer than the newest one known when the
 * request went out. The page then becomes a confirmation that leads to the new card.
 */
import {useEffect, useState} from 'react';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {FormSubmitWithAlert} from '@src/components/forms/FormSubmitWithAlert';
import {RadioButtons} from '@src/components/forms/RadioButtons';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import {SettingRow} from '@src/components/lists/SettingRow';
import {ValidateCodeActionModal} from '@src/components/people/ValidateCodeAction';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {requestReplacementTallivoCard} from '@src/libs/actions/cards/ownCards';
import {clearErrors} from '@src/libs/actions/interface/FormActions';
import {hasErrors} from '@src/libs/basics/hasErrors';
import {formatHolderAddress, getSubstepValues} from '@src/libs/cards/cardHolder';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {useCardMagicCode} from '../useCardMagicCode';
import {withOwnerOnly} from '../withOwnerOnly';
import {HolderPane} from './HolderPane';
import {useOwnCard} from './useOwnCard';

const FORM_ID = LODEXKEYS.FORMS.REPORT_PHYSICAL_CARD_FORM;
const TEXTS = 'reportCardLostOrDamaged';

/**
 * The key is the radio button's value and also the reason sent with the request, so renaming one
 * changes what is sent. 'stolen' is compared by name below to mark the button as dangerous.
 */
const REASONS = [
    {key: 'damaged', label: `${TEXTS}.cardDamaged`, info: `${TEXTS}.cardDamagedInfo`, button: `${TEXTS}.shipNewCardButton`},
    {key: 'stolen', label: `${TEXTS}.cardLostOrStolen`, info: `${TEXTS}.cardLostOrStolenInfo`, button: `${TEXTS}.deactivateCardButton`},
] as const;

/**
 * openReplacement is a const declared further down. That works because it is read on the press,
 * long after the module has loaded.
 */
function SuccessReportCardLost({cardID}: {cardID: number}) {
    const {translate} = useLocalize();
    const {ReportCardLost} = useMemoizedLazyIllustrations(['ReportCardLost']);
    return (
        <ConfirmationPage
            illustration={ReportCardLost}
            heading={translate(`${TEXTS}.successTitle`)}
            description={translate(`${TEXTS}.successDescription`)}
            buttonText={translate('common.buttonConfirm')}
            onButtonPress={() => openReplacement(cardID)}
        />
    );
}

/** The page of the card that was replaced does not stay behind. */
const openReplacement = (cardID: number) => Navigation.goBack(ROUTES.SETTINGS_WALLET_DOMAIN_CARD.getRoute(cardID), {compareParams: false});

/** Orders a new physical card: why, where to, and the magic code. */
function ReportCardLostPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {card, newestCardID, isLoading, cardRoute} = useOwnCard(route);
    const code = useCardMagicCode('replaceLostCard', 'contacts.enterMagicCode');
    const [form] = useLodex(FORM_ID);
    const [details] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS);
    const [reason, setReason] = useState<(typeof REASONS)[number]>();
    const [stage, setStage] = useState<'reason' | 'address' | 'code'>('reason');
    const [hasTried, setHasTried] = useState(false);
    // Holds the newest card ID at the moment of the request. It is undefined until then, so it
    // also tells whether a request was made.
    const [newestBefore, setNewestBefore] = useState<number>();
    // Clears on leaving, so that the error of a failed order does not greet the next visit.
    useEffect(() => () => clearErrors(FORM_ID), []);

    const address = formatHolderAddress(getSubstepValues(details));
    // Undefined in the reason stage even when a radio button is selected, so it doubles as the
    // test for being past that stage. Going back from the address changes the stage alone and
    // keeps the selection.
    const chosen = stage === 'reason' ? undefined : reason;
    // The reason stage needs a selected reason, the later ones an address that is not empty.
    const isAnswered = chosen ? !!address : !!reason;
    // If the newest ID was 100 at the request, a newestCardID of 101 counts only once the form has
    // stopped loading and holds no errors.
    const isOrdered = newestBefore !== undefined && newestCardID > newestBefore && !form?.isLoading && !hasErrors(form);
    const goOn = () => {
        // An answered step resets the flag, so the address step does not open with its alert
        // showing.
        setHasTried(!isAnswered);
        if (isAnswered) {
            setStage(chosen ? 'code' : 'address');
        }
    };
    const frame = {testID: 'ReportCardLostPage', title: translate(`${TEXTS}.screenTitle`)};
    if (isOrdered) {
        return (
            <HolderPane {...frame} onBack={() => openReplacement(newestCardID)}>
                <SuccessReportCardLost cardID={newestCardID} />
            </HolderPane>
        );
    }
    // After a request, a card that cannot be found no longer makes the page missing, so the old
    // card may leave the record without the not-found view cutting in. Back goes from the address
    // to the reason first, and only from there off the page.
    return (
        <HolderPane
            {...frame}
            isLoading={isLoading}
            isMissing={(!card && newestBefore === undefined) || !!card?.nameValuePairs?.isVirtual}
            onBack={() => (chosen ? setStage('reason') : Navigation.goBack(cardRoute))}
        >
            <ScrollView style={styles.flex1} contentContainerStyle={styles.ph5}>
                <StepHeading>{translate(chosen ? `${TEXTS}.confirmAddressTitle` : `${TEXTS}.reasonTitle`)}</StepHeading>
                {chosen ? (
                    <>
                        <View style={styles.mhn5}>
                            <SettingRow
                                label={translate(`${TEXTS}.address`)}
                                value={address}
                                numberOfLinesTitle={3}
                                route={ROUTES.SETTINGS_ADDRESS}
                            />
                        </View>
                        <Text style={[styles.textSupporting, styles.mt3]}>{translate(chosen.info)}</Text>
                    </>
                ) : (
                    <RadioButtons
                        accessibilityLabel={translate(`${TEXTS}.reasonTitle`)}
                        items={REASONS.map(({key, label}) => ({value: key, label: translate(label)}))}
                        value={reason?.key ?? ''}
                        onPress={(value) => setReason(REASONS.find(({key}) => key === value))}
                    />
                )}
            </ScrollView>
            <FormSubmitWithAlert
                containerStyles={styles.p5}
                buttonText={translate(chosen?.button ?? `${TEXTS}.nextButtonLabel`)}
                isSubmitActionDangerous={chosen?.key === 'stolen'}
                enabledWhenOffline={!chosen}
                isLoading={form?.isLoading}
                isAlertVisible={hasTried && !isAnswered}
                message={chosen ? `${TEXTS}.addressError` : `${TEXTS}.reasonError`}
                onSubmit={goOn}
            />
            <ValidateCodeActionModal
                {...code}
                isVisible={stage === 'code'}
                isLoading={form?.isLoading}
                validateError={form?.errors}
                clearError={() => clearErrors(FORM_ID)}
                handleSubmitForm={(validateCode) => {
                    if (card && reason) {
                        // Taken at the request, so that a card added by it has a higher ID than
                        // the one kept here. A retry takes the value anew.
                        setNewestBefore(newestCardID);
                        requestReplacementTallivoCard(card.cardID, reason.key, validateCode);
                    }
                }}
                onClose={() => setStage('address')}
            />
        </HolderPane>
    );
}

export default withOwnerOnly(ReportCardLostPage);
