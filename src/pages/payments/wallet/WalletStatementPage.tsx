/*
 * Shows one month of wallet movements between an opening and a closing balance, and lets the user
 * save it as a PDF. The month comes from the route as text such as "202603"; the page checks it,
 * works out the neighbouring months for the arrows, and passes it to Statement. Statement requests
 * the month, reads the result from the store under that same period, and keeps only the pending
 * download as its own state. Changing the month rewrites the route parameter, which brings in a
 * fresh Statement.
 */
import {useEffect, useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {PrevNextButtons} from '@src/components/controls/PrevNextButtons';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {FullPageOfflineBlockingView} from '@src/components/feedback/FullPageOfflineBlockingView';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {LeaderLine} from '@src/components/payments/LeaderLine';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useCommandSuccess} from '@src/hooks/payments/useCommandSuccess';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {openWalletStatement} from '@src/libs/actions/payments/WalletActions';
import {generateStatementPDF} from '@src/libs/actions/people/UserAccountActions';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {fileDownload} from '@src/libs/files/fileDownload';
import {getAttachmentAddress} from '@src/libs/files/FileUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {getFirstDay, isPeriod, toPeriod} from './periods';

/**
 * Expects a period that has already passed isPeriod, since it is cut into year and month for the
 * heading and used as the key for both the month and its file.
 */
function Statement({period}: {period: string}) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber, preferredLocale} = useLocalize();
    const consult = useRule();
    const {isOffline} = useNetwork();
    const {tell} = useConfirmModal();
    const [statement] = useLodex(LODEXKEYS.WALLET_STATEMENT);
    // True from pressing the download button until the outcome has been handled; the button shows
    // its loading state from it.
    const [isWanted, setIsWanted] = useState(false);
    // Both are looked up by period, so the figures or file of another month in the store are not
    // taken for this one.
    const [month, file] = [statement?.months?.[period], statement?.files?.[period]];
    const error = getLatestErrorMessage(statement?.errors);
    // Asks again when the connection returns, so a statement opened offline still gets its
    // request.
    useEffect(() => {
        if (!isOffline) {
            openWalletStatement(period);
        }
    }, [period, isOffline]);
    // The flag is lowered first, for either outcome, so the button is released after a failure
    // too. A usable file name starts the download under a name such as statement-202603.pdf; a
    // missing name or the text 'error' brings up the failure notice instead.
    useCommandSuccess(file === '', isWanted, () => {
        setIsWanted(false);
        if (file && file !== 'error') {
            void fileDownload(getAttachmentAddress(file, true), `statement-${period}.pdf`);
        } else {
            tell({title: translate('common.downloadFailedTitle'), prompt: translate('common.downloadFailedDescription')});
        }
    });

    // Without figures there is either an error to show or something to wait for. Once the month is
    // stored it is displayed, whatever the errors field holds.
    if (!month) {
        return (
            <FullPageOfflineBlockingView>
                {error ? <FormHelpMessage isAnswer message={error} style={styles.ph5} /> : <FullScreenLoadingIndicator />}
            </FullPageOfflineBlockingView>
        );
    }
    // Days must be written in UTC because they are built as midnight UTC. "2026-03-01" formatted
    // in a zone west of Greenwich would come out as 28 February, and the heading for 202603 would
    // name February.
    const write = (day: Date, parts: Intl.DateTimeFormatOptions) => day.toLocaleDateString(preferredLocale, {...parts, timeZone: 'UTC'});
    const download = () => {
        setIsWanted(true);
        generateStatementPDF(period);
    };
    // Movements are cut to their first ten characters, the date, before being written. A row's key
    // joins its time and kind, so two movements of the same moment stay apart as long as their
    // kinds differ. A fee has a fixed label; any other kind needs a statementPage translation of
    // its own that accepts a name.
    return (
        <>
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.pb5, styles.gap3]}>
                <StepHeading>{write(getFirstDay(period), {month: 'long', year: 'numeric'})}</StepHeading>
                <LeaderLine
                    label={translate('statementPage.openingBalance')}
                    amount={consult(() => convertToDisplayString(month.openingBalance))}
                />
                {month.movements.length === 0 && <Text style={styles.textLabelSupporting}>{translate('statementPage.noMovements')}</Text>}
                {month.movements.map(({created, kind, name, amount}) => (
                    <LeaderLine
                        key={`${created} ${kind}`}
                        label={`${write(new Date(created.slice(0, 10)), {month: 'short', day: 'numeric'})} · ${kind === 'fee' ? translate('transferAmountPage.fee') : translate(`statementPage.${kind}`, {name: formatPhoneNumber(name)})}`}
                        amount={consult(() => convertToDisplayString(amount))}
                    />
                ))}
                <LeaderLine
                    isTotal
                    label={translate('statementPage.closingBalance')}
                    amount={consult(() => convertToDisplayString(month.closingBalance))}
                />
            </ScrollView>
            <FixedFooter>
                <Button
                    large
                    success
                    text={translate('common.downloadAsPDF')}
                    isLoading={isWanted}
                    isDisabled={isOffline}
                    onPress={download}
                />
            </FixedFooter>
        </>
    );
}

/** What came into the wallet and left it in one month. */
function WalletStatementPage({route}: PageProps) {
    const {translate} = useLocalize();
    // A missing parameter becomes an empty text, which isPeriod rejects, so it ends in the
    // not-found view like a malformed or future month.
    const period = route.params?.yearMonth ?? '';
    if (!isPeriod(period)) {
        return <FullPageNotFoundView shouldShow />;
    }
    // Date.UTC carries months across years: from 202601, one month back gives 202512, and from
    // 202612, one month on gives 202701. Whether a neighbour may be opened is left to isPeriod,
    // which stops the arrows before 200001 and after the current month.
    const [previous = '', next = ''] = [-1, 1].map((months) => toPeriod(getFirstDay(period, months)));
    // The key remounts Statement for each month, so a download awaited for one month does not
    // carry its flag over to the next.
    return (
        <ScreenWrapper testID="WalletStatementPage" includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={translate('statementPage.title')}>
                <PrevNextButtons
                    isPrevButtonDisabled={!isPeriod(previous)}
                    isNextButtonDisabled={!isPeriod(next)}
                    onPrevious={() => Navigation.setParams({yearMonth: previous})}
                    onNext={() => Navigation.setParams({yearMonth: next})}
                />
            </HeaderWithBackButton>
            <Statement key={period} period={period} />
        </ScreenWrapper>
    );
}

export default withAccountGuard(WalletStatementPage, {isOpenWhenLocked: true});
