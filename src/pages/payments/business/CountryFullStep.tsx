/*
 * Asks in which country the bank is, as the start of setting up a business account. The
 * workspace's currency decides which countries are possible: a single one is shown as a fixed row
 * and taken as the answer, otherwise the user picks from a list. Confirming writes the country to
 * the draft and then lets the parent go on. The currency is only displayed, next to a link to the
 * workspace's overview.
 */
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {textOf} from '@src/components/forms/Questions';
import {PickListRow, StepHeading} from '@src/components/forms/StepForms';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {updateReimbursementAccountDraft} from '@src/libs/actions/payments/businessBankAccount';
import {lowerCaseNoun} from '@src/libs/formats/Localize';
import Navigation from '@src/libs/Navigation/Navigation';
import {getAccountCountries} from '@src/libs/payments/getAccountCountries';
import {getSubStepValues} from '@src/libs/payments/ReimbursementAccountStepUtils';

/**
 * Given to both the provider and the input, which have to name the same form.
 */
const FORM = LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM;
/**
 * One ID for the input, its validation error and the draft field, so a saved country is found
 * again under the name it was stored by.
 */
const {COUNTRY} = REIMBURSEMENT_ACCOUNT_INPUT_IDS.ADDITIONAL_DATA;

interface CountryFullStepProps {
    policyID: string;
    stepNames: readonly string[];
    onBackButtonPress: () => void;
    /** The country is in the draft by then. */
    onSubmit: () => void;
}

/** The first step of a business account in any currency: the workspace's currency, and the country of the bank. */
export function CountryFullStep({policyID, stepNames, onBackButtonPress, onSubmit}: CountryFullStepProps) {
    const styles = useThemeStyles();
    const {translate, wordSpace, fullStop} = useLocalize();
    const consult = useRule();
    const {policy} = useWorkspace(policyID);
    const [account] = useLodex(LODEXKEYS.REIMBURSEMENT_ACCOUNT);
    const [draft] = useLodex(LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    // US dollars stand in while the workspace is not loaded or has no currency. The list of
    // countries follows from this value, so it can change once the workspace arrives.
    const currency = policy?.outputCurrency ?? CONST.CURRENCY.USD;
    const codes = getAccountCountries(currency);
    // Maps country codes to translated names. It feeds the picker and the fixed row, and also
    // tells whether a saved code is still allowed.
    const options = Object.fromEntries(codes.map((code) => [code, translate(`allCountries.${code}`)]));
    // An answer from an earlier visit, looked for in the draft and the account. It may date from
    // another currency: if DE was saved and the present currency's countries do not include DE,
    // the code is not in the options and is dropped as the default.
    const saved = textOf(getSubStepValues([COUNTRY], draft, account), COUNTRY);
    // Set when exactly one country fits. If codes holds just GB, this is GB, and the form can be
    // confirmed without any input. With two codes, or none, it is undefined and the picker has to
    // be answered.
    const only = codes.length === 1 ? codes[0] : undefined;

    // Validation and submitting both look at the single country first, because no input is
    // rendered for it and the form's values need not contain it. The parent's onSubmit is chained
    // to the draft update, so it runs after the country has been written and not at all if the
    // update fails. Calling it earlier would break what the prop promises.
    return (
        <InteractiveStepWrapper
            wrapperID="CountryFullStep"
            headerTitle={translate('countryStep.confirmCurrency')}
            stepNames={stepNames}
            startStepIndex={0}
            handleBackButtonPress={onBackButtonPress}
        >
            <FormProvider
                formID={FORM}
                submitButtonText={translate('common.confirm')}
                submitButtonStyles={styles.ph5}
                validate={(values) => (only || values[COUNTRY] ? {} : {[COUNTRY]: 'common.error.fieldRequired'})}
                onSubmit={(values) => void updateReimbursementAccountDraft({[COUNTRY]: only ?? values[COUNTRY]}).then(onSubmit)}
                shouldHideFixErrorsAlert
            >
                <View style={styles.ph5}>
                    <StepHeading>{translate('countryStep.confirmBusinessBank')}</StepHeading>
                </View>
                <MenuItemWithTopDescription description={translate('common.currency')} title={currency} interactive={false} />
                <Text style={[styles.textLabelSupporting, styles.ph5, styles.mb3]}>
                    {`${translate('countryStep.yourBusiness')}${wordSpace}${translate('countryStep.youCanChange')}${wordSpace}`}
                    <TextLink style={styles.textLabel} onPress={() => Navigation.navigate(ROUTES.WORKSPACE_OVERVIEW.getRoute(policyID))}>
                        {consult(() => lowerCaseNoun(translate('common.settings')))}
                    </TextLink>
                    {fullStop}
                </Text>
                {only ? (
                    <MenuItemWithTopDescription description={translate('common.country')} title={options[only]} interactive={false} />
                ) : (
                    <InputWrapper
                        formID={FORM}
                        InputComponent={PickListRow}
                        inputID={COUNTRY}
                        optionsList={options}
                        defaultValue={saved in options ? saved : ''}
                        description={translate('common.country')}
                        modalHeaderTitle={translate('countryStep.selectCountry')}
                        searchInputTitle={translate('countryStep.findCountry')}
                    />
                )}
            </FormProvider>
        </InteractiveStepWrapper>
    );
}
