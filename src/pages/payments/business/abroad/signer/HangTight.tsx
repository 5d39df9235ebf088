/*
 * Shows who was asked for their details and offers to remind them while the answers are awaited.
 * Once the accounts list or the record says that all signers are there, a confirmation takes the
 * place of the waiting screen, and its button calls onSubmit. A reminder is followed through a
 * flag and the errors on the account's record, while local state remembers that one was accepted.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {sendReminderForCorpaySignerInformation} from '@src/libs/actions/payments/corpay';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import type {StepProps} from '../step';
import {useAccepted} from '../useAccepted';

/** Waits for the directors who were asked, and leads on once they have answered. */
export function HangTight({account, bankAccountID, onSubmit}: Pick<StepProps, 'account' | 'bankAccountID' | 'onSubmit'>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const pictures = useMemoizedLazyIllustrations(['Stopwatch', 'CheckmarkCircle']);
    const [accounts] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    // Lives as long as this screen: the button is disabled after an accepted reminder and is
    // available again when the screen is opened anew.
    const [hasReminded, setHasReminded] = useState(false);
    const isReminding = account?.isSendingReminderForCorpaySignerInformation;
    // The flag is set in this callback and not on the press, so the checkmark doesn't appear
    // before the reminder is accepted.
    useAccepted(account, isReminding, () => setHasReminded(true));

    // The defaults cover a record that isn't there yet: the names are empty, and without word from
    // the accounts list the waiting screen shows.
    const {askedSigners = [], hasAllSigners} = account?.achData?.corpay ?? {};
    const names = askedSigners.join('\n');
    // The list of accounts hears of an answer at once, the record only when it is read again
    if (accounts?.[bankAccountID]?.accountData?.additionalData?.hasAllSigners ?? hasAllSigners) {
        // The record is consulted only if the list has no value at all: a false in the list keeps
        // the waiting screen even when the record says true. The flow moves on with the press, not
        // by itself, so the user gets to see that this step is done.
        return (
            <ConfirmationPage
                illustration={pictures.CheckmarkCircle}
                heading={translate('signerInfoStep.thisStep')}
                description={names}
                buttonText={translate('common.next')}
                onButtonPress={onSubmit}
            />
        );
    }
    // An error doesn't disable the button, so the reminder can be tried again.
    const error = getLatestErrorMessage(account?.errors);
    return (
        <>
            <ConfirmationPage
                illustration={pictures.Stopwatch}
                heading={translate('signerInfoStep.hangTight')}
                description={`${translate('signerInfoStep.weAreWaiting')}\n\n${names}`}
            />
            <View style={[styles.p5, styles.gap3]}>
                {!!error && <FormHelpMessage isAnswer message={error} />}
                <Button
                    large
                    icon={hasReminded ? icons.checkmark : icons.bell}
                    text={translate('signerInfoStep.sendReminder')}
                    isLoading={isReminding}
                    isDisabled={isOffline || hasReminded}
                    onPress={() => void sendReminderForCorpaySignerInformation({bankAccountID})}
                />
            </View>
        </>
    );
}
