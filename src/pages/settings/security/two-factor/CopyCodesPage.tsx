/*
 * Shows the recovery codes and lets the user go on only after keeping them. Once the account
 * record is loaded and the device is online, the page asks for codes if there are none, and they
 * arrive through that same record. Copying and downloading both pass through keep, which marks the
 * codes as copied in the store. The Next button reads that mark before it opens the verification
 * step.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Spinner} from '@src/components/feedback/Spinner';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {quitAndNavigateBack, setCodesAreCopied, toggleTwoFactorAuth} from '@src/libs/actions/people/Session/twoFactorAuth';
import {Clipboard} from '@src/libs/platform/Clipboard';
import {downloadLocalTextFile} from '@src/libs/files/localTextFile';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {getStepRoute, SETUP_STEPS} from './steps';
import {TwoFactorAuthWrapper} from './TwoFactorAuthWrapper';

const FILE_NAME = 'two-factor-auth-codes';

/**
 * Lays the codes out in two equal columns. Each code serves as its own key, so the list must not
 * hold the same code twice.
 */
function Codes({codes}: {codes: readonly string[]}) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.dGrid, styles.gap2, {gridTemplateColumns: '1fr 1fr'}]}>
            {codes.map((code) => (
                <Text key={code} style={[styles.codeText, styles.textAlignCenter, styles.userSelectText]}>
                    {code}
                </Text>
            ))}
        </View>
    );
}

/** The first step of the set-up: codes for the day on which the authenticator app is gone. */
export function CopyCodesPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate, wordSpace} = useLocalize();
    const {isOffline} = useNetwork();
    const [account, {status}] = useLodex(LODEXKEYS.ACCOUNT);
    const [errorText, setErrorText] = useState('');
    // Only changes the icon and label of the copy button. Whether the user may go on depends on
    // codesAreCopied in the store.
    const [isCopied, setIsCopied] = useState(false);
    // A ref, because it has to outlast renders and changing it need not cause one.
    const wasAsked = useRef(false);
    // Splits at any run of white space or commas, so 'a1, b2' becomes a1 and b2. A missing value
    // leaves one empty piece, which the filter drops, so the list is then empty.
    const codes = (account?.recoveryCodes ?? '').split(/[\s,]+/).filter(Boolean);
    const isReady = status === 'loaded' && !isOffline;
    // Failure is inferred from being loaded, online and idle without codes. Offline it stays
    // false, so an empty list shows the spinner and not the offer to try again. As it requires an
    // empty list, the codes, the spinner and the failure text exclude one another.
    const hasFailed = isReady && !account?.isLoading && codes.length === 0;

    // Reads the current codes when it runs, without making them a dependency of the effect below.
    const askForCodes = useEffectEvent(() => {
        if (!wasAsked.current && codes.length === 0) {
            toggleTwoFactorAuth(true);
        }
        // Set even if codes were already there, so the automatic request is made at most once per
        // mount. When the connection drops and returns, isReady turns true again and the effect
        // runs again, but this stops a second request. The link for trying again calls
        // toggleTwoFactorAuth directly and is not held back.
        wasAsked.current = true;
    });
    useEffect(() => {
        if (isReady) {
            askForCodes();
        }
    }, [isReady]);

    // Shared by copy and download, which differ only in the save function they pass. The text has
    // one code per line. Saving comes first, so if it throws, the codes are not marked as copied.
    const keep = (save: (text: string) => void) => {
        save(codes.join('\n'));
        setCodesAreCopied();
        setErrorText('');
    };
    const goOn = () => {
        // Checks the mark in the store and not isCopied, so a download counts as much as a copy.
        if (!account?.codesAreCopied) {
            setErrorText('twoFactorAuth.errorStepCodes');
            return;
        }
        // The route's params go along, so the next step is built with the same ones as this step.
        Navigation.navigate(getStepRoute(ROUTES.SETTINGS_2FA_VERIFY, route.params));
    };
    return (
        <TwoFactorAuthWrapper
            stepName={CONST.TWO_FACTOR_AUTH_STEPS.COPY_CODES}
            title={translate('twoFactorAuth.headerTitle')}
            stepCounter={{step: 1, total: SETUP_STEPS, text: translate('twoFactorAuth.stepCodes')}}
            onBackButtonPress={() => quitAndNavigateBack(route.params?.backTo ?? ROUTES.SETTINGS_SECURITY)}
        >
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.pb5, styles.gap4]}>
                <Text role="heading" aria-level={2} style={[styles.textHeadlineH2, styles.mt2]}>
                    {translate('twoFactorAuth.keepCodesSafe')}
                </Text>
                <Text style={styles.preWrap}>{translate('twoFactorAuth.codesLoseAccess').trim()}</Text>
                <View
                    style={[
                        styles.border,
                        styles.borderRadiusComponentLarge,
                        styles.p4,
                        styles.gap4,
                        styles.justifyContentCenter,
                        styles.mnh40,
                    ]}
                >
                    {codes.length > 0 && <Codes codes={codes} />}
                    {codes.length === 0 && !hasFailed && <Spinner />}
                    {hasFailed && (
                        <Text>
                            {translate('common.genericErrorMessage')}
                            {wordSpace}
                            <TextLink onPress={() => toggleTwoFactorAuth(true)}>{translate('listBoundary.tryAgain')}</TextLink>
                        </Text>
                    )}
                    {codes.length > 0 && (
                        <View style={[styles.flexRow, styles.gap2]}>
                            <Button
                                style={styles.flex1}
                                icon={isCopied ? icons.checkmark : icons.copy}
                                text={translate(isCopied ? 'common.copied' : 'twoFactorAuth.copy')}
                                onPress={() => {
                                    keep((text) => Clipboard.setString(text));
                                    // Set here and not in keep, because a download should not make
                                    // this button say that the codes were copied.
                                    setIsCopied(true);
                                }}
                            />
                            <Button
                                style={styles.flex1}
                                icon={icons.download}
                                text={translate('common.download')}
                                onPress={() => keep((text) => downloadLocalTextFile(FILE_NAME, text))}
                            />
                        </View>
                    )}
                </View>
            </ScrollView>
            <FixedFooter>
                {!!errorText && <FormHelpMessage isAnswer message={errorText} style={styles.mb3} />}
                <Button large success pressOnEnter text={translate('common.next')} isDisabled={codes.length === 0} onPress={goOn} />
            </FixedFooter>
        </TwoFactorAuthWrapper>
    );
}
