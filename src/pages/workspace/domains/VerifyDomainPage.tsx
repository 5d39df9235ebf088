/*
 * Walks an admin through putting a TXT record into the domain's DNS and then asks for the domain
 * to be checked. Opening the page requests the code, and the answer comes back through the stored
 * domain that useVerificationStep reads: a code, a loading flag or an error, each of which changes
 * what the second list item shows. The submit button calls validateDomain, whose progress and
 * failure are read from the same domain. Nothing here navigates on success: once the domain is
 * marked validated, useVerificationStep replaces this page with the verified step.
 */
import {useEffect} from 'react';
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {CopyTextToClipboard} from '@src/components/controls/CopyTextToClipboard';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ActivityIndicator} from '@src/components/feedback/ActivityIndicator';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {FormSubmitWithAlert} from '@src/components/forms/FormSubmitWithAlert';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {TRIAL_PAGES} from '@src/constants/commands';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {openTrialPage} from '@src/libs/actions/platform/Link';
import {clearDomainValidationError, getDomainValidationCode, validateDomain} from '@src/libs/actions/workspaces';
import {hasErrors} from '@src/libs/basics/hasErrors';
import {variables} from '@src/styles';
import {DomainFrame} from './DomainFrame';
import {useVerificationStep} from './useVerificationStep';

/**
 * Writes the number as text beside the content, so the index has to be passed in the order of the
 * rows. The content column may shrink below its natural width, which lets long content wrap
 * instead of pushing the row wider.
 */
function OrderedListRow({index, children}: {index: number; children: ReactNode}) {
    const styles = useThemeStyles();
    return (
        <View role="listitem" style={[styles.flexRow, styles.gap2]}>
            <Text>{`${index}.`}</Text>
            <View style={[styles.flex1, styles.mnw0, styles.gap2]}>{children}</View>
        </View>
    );
}

/**
 * Holds either a spinner or the value, never both. The copy button is left out while the value is
 * empty, as it is before a code has arrived, so there is nothing blank to copy. A code is one long
 * word: it may break at any character to fit the box, and a click selects the whole of it.
 */
function CopyableTextField({value = '', isLoading = false}: {value?: string; isLoading?: boolean}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <View
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                styles.gap2,
                styles.p3,
                styles.border,
                {borderRadius: variables.componentBorderRadius},
            ]}
        >
            {isLoading ? (
                <ActivityIndicator color={theme.text} />
            ) : (
                <>
                    <Text style={[styles.textLabel, styles.flex1, {overflowWrap: 'anywhere', userSelect: 'all'}]}>{value}</Text>
                    {!!value && <CopyTextToClipboard urlToCopy={value} />}
                </>
            )}
        </View>
    );
}

/** How an admin proves, with a TXT record, that a domain is the organisation's. */
export default function VerifyDomainPage() {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const {isOffline} = useNetwork();
    // The hook also redirects, so a domain that is already validated leaves this page as soon as
    // its data and the admin's access are there.
    const {accountID, domain, domainName, isAdmin} = useVerificationStep('verify');

    // Waits for isAdmin, which needs the domain's email, because the name sent with the request is
    // derived from that email. The error of an earlier check is cleared first, so the form doesn't
    // open with an old failure under its button. As isOffline is a dependency, a page opened
    // offline requests the code once the connection returns, and each later reconnection requests
    // it again.
    useEffect(() => {
        if (isAdmin && !isOffline) {
            clearDomainValidationError(accountID);
            getDomainValidationCode(accountID, domainName);
        }
    }, [accountID, domainName, isAdmin, isOffline]);

    // A failed code request replaces the code field with a message and a retry button, which
    // repeats just the request and leaves the error of the last domain check alone. The spinner is
    // held back offline, where a loading flag could otherwise keep it turning with no answer on
    // the way. The two errors are separate: validateCodeError belongs to fetching the code,
    // validationError to checking the domain.
    return (
        <DomainFrame testID="VerifyDomainPage" title={translate('domain.verifyDomain.title')}>
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.pb5, styles.gap4]}>
                <RenderHTML html={translateHTML('domain.verifyDomain.beforeProceeding', {domainName})} />
                <View role="list" style={styles.gap4}>
                    <OrderedListRow index={1}>
                        <RenderHTML html={translateHTML('domain.verifyDomain.accessYourDNS', {domainName})} />
                        {!!domain?.hasTrialDNS && (
                            <Button
                                small
                                icon={icons['new-window']}
                                style={styles.alignSelfStart}
                                text={translate('domain.verifyDomain.openTrialDNS')}
                                isDisabled={isOffline}
                                onPress={() => openTrialPage(TRIAL_PAGES.DOMAIN_DNS, {domainName})}
                            />
                        )}
                    </OrderedListRow>
                    <OrderedListRow index={2}>
                        <Text>{translate('domain.verifyDomain.addTXTRecord')}</Text>
                        {hasErrors({errors: domain?.validateCodeError}) ? (
                            <>
                                <FormHelpMessage isAnswer message={translate('domain.verifyDomain.codeFetchError')} />
                                <Button
                                    small
                                    style={styles.alignSelfStart}
                                    text={translate('domain.retry')}
                                    isDisabled={isOffline}
                                    onPress={() => getDomainValidationCode(accountID, domainName)}
                                />
                            </>
                        ) : (
                            <CopyableTextField value={domain?.validateCode} isLoading={domain?.isValidateCodeLoading && !isOffline} />
                        )}
                    </OrderedListRow>
                    <OrderedListRow index={3}>
                        <Text>{translate('domain.verifyDomain.saveChanges')}</Text>
                    </OrderedListRow>
                </View>
                <RenderHTML html={translateHTML('domain.verifyDomain.youMayNeedToConsult')} />
                <Text style={styles.textLabelSupporting}>{translate('domain.verifyDomain.warning')}</Text>
            </ScrollView>
            <FormSubmitWithAlert
                buttonText={translate('domain.verifyDomain.title')}
                isLoading={domain?.isValidationPending}
                isAlertVisible={hasErrors({errors: domain?.validationError})}
                message={translate('domain.verifyDomain.genericError')}
                containerStyles={[styles.ph5, styles.pb5]}
                onSubmit={() => validateDomain(accountID, domainName)}
            />
        </DomainFrame>
    );
}
