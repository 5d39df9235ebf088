/*
 * Shows the currency list while a workspace is being set up and stores the choice as a draft,
 * since no policy exists to hold it yet. `useWorkspace` serves here only for the address
 * parameters, from which `backTo` says where to return.
 */
import {useLodex} from '@src/hooks/useLodex';
import {CurrencySelectionList} from '@src/components/forms/CurrencySelectionList';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {setDraftCurrency} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';

/** Chooses the currency of a workspace that is about to be created. */
export default function CurrencySelectionPage() {
    const {translate} = useLocalize();
    const {params} = useWorkspace();
    // USD stands in only when the user's details carry no local currency.
    const {localCurrencyCode = CONST.CURRENCY.USD} = useCurrentUserPersonalDetails();
    const [draft] = useLodex(LODEXKEYS.FORMS.WORKSPACE_CONFIRMATION_FORM_DRAFT);
    // Shared by the header and the choice; the header's way leaves the draft as it was.
    const goBack = () => Navigation.goBack(params.backTo);
    // A currency already in the draft wins over the local one: with EUR drafted and GBP local, EUR
    // starts selected.
    return (
        <ScreenWrapper testID="CurrencySelectionPage" includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={translate('workspace.editor.currencyInputLabel')} onBackButtonPress={goBack} />
            <CurrencySelectionList
                searchInputLabel={translate('common.search')}
                initiallySelectedCurrencyCode={typeof draft?.currency === 'string' ? draft.currency : localCurrencyCode}
                shouldSingleExecuteRowSelect
                onSelect={({currencyCode}) => {
                    setDraftCurrency(currencyCode);
                    goBack();
                }}
            />
        </ScreenWrapper>
    );
}
