import {EmptyStateComponent} from '@src/components/feedback/EmptyStateComponent';
import {useLocalize} from '@src/hooks/useLocalize';

export function ConnectionFailure({onRetry}: {onRetry: () => void}) {
    const {translate} = useLocalize();
    return (
        <EmptyStateComponent
            headerMedia="CreditCardEyes"
            title={translate('workspace.moreFeatures.companyCards.bankConnectionError')}
            subtitle={translate('common.genericErrorMessage')}
            buttons={[{success: true, text: translate('listBoundary.tryAgain'), onPress: onRetry}]}
        />
    );
}
