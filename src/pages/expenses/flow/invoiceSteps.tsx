/*
 * Covers two steps of an invoice: choosing the workspace that sends it, and naming the sender's
 * company and website. The first rewrites the draft's participants, and its category and tag if
 * need be, then goes back. The second checks its form and creates the invoice directly from the
 * draft, with the company details alongside. It goes back only if that creation yields a falsy
 * result.
 */
import {useRef} from 'react';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {DiscardTypedConfirmation} from '@src/components/forms/DiscardTypedConfirmation';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {setDraftTag, setMoneyRequestCategory, setMoneyRequestParticipants} from '@src/libs/actions/expenses/draft';
import {createFromDrafts} from '@src/libs/actions/expenses/flow';
import {parseURL} from '@src/libs/basics/parseURL';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {isDomainPublic} from '@src/libs/people/LoginUtils';
import {isValidWebsite} from '@src/libs/validation/contactChecks';
import {isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {defineStep} from './defineStep';
import type {StepBodyProps} from './useStep';
import {WorkspaceChoiceList} from './WorkspaceChoiceList';

const FORM_ID = LODEXKEYS.FORMS.MONEY_REQUEST_COMPANY_INFO_FORM;

function SendFromStep({step: {expense, params, policy, goBack}}: StepBodyProps) {
    const choose = ({id: policyID}: Policy) => {
        // The sender written below has no account ID, so this filter drops an earlier one while
        // keeping the receivers. Choosing twice therefore leaves one sender, not two.
        const receivers = expense.participants?.filter(({accountID}) => accountID) ?? [];
        void setMoneyRequestParticipants(params.transactionID, [...receivers, {policyID, isSender: true, selected: false}]);
        // Category and tag are chosen from a workspace's own lists, so they are cleared when the
        // sender changes. Picking the current workspace again keeps them.
        if (policyID !== policy?.id) {
            setMoneyRequestCategory(params.transactionID, '');
            setDraftTag(params.transactionID, '');
        }
        goBack();
    };
    return (
        <WorkspaceChoiceList
            isOffered={(one) => isPolicyAdmin(one) && !!one.areInvoicesEnabled}
            selectedPolicyID={policy?.id}
            onSelect={choose}
        />
    );
}

/**
 * A website typed without a scheme gets https in front. One that already starts with http or
 * https, in upper or lower case, is kept as typed, so plain http is not upgraded.
 */
const withScheme = (website: string) => (/^https?:\/\//i.test(website) ? website : `https://${website}`);

/**
 * Returns the translation key of the first fault found, or undefined when there is none. Emptiness
 * must be tested before the scheme is added, since afterwards the text is no longer empty and
 * would get the wrong message.
 */
function getWebsiteFault(website: string) {
    if (!website) {
        return 'common.error.fieldRequired';
    }
    // A website that fails the check and one that yields no host both end up undefined here, and
    // so share one message.
    const host = isValidWebsite(withScheme(website)) ? parseURL(withScheme(website), location.href)?.hostname : undefined;
    if (!host) {
        return 'iou.invalidDomainError';
    }
    return isDomainPublic(host.replace(/^www\./, '')) ? 'iou.publicDomainError' : undefined;
}

/** The first invoice of a workspace asks whose it is, and is sent from here. */
function CompanyInfoStep({step: {expense, params, policy, goBack}, report}: StepBodyProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // A ref changes at once, without waiting for a redraw, so a second press within the same
    // render already sees it.
    const hasSent = useRef(false);
    const send = async (name: string, website: string) => {
        if (hasSent.current) {
            return;
        }
        // Set before the await, since setting it afterwards would let a second press through while
        // the first is running. It is not reset, so one mounted step sends at most once; a failed
        // attempt leaves the step.
        hasSent.current = true;
        // An expense without participants is still passed on, with an empty list.
        const participants = expense.participants ?? [];
        if (
            !(await createFromDrafts({
                action: params.action,
                iouType: CONST.IOU.TYPE.INVOICE,
                drafts: [expense],
                participants,
                report,
                policy,
                company: {name, website},
            }))
        ) {
            goBack();
        }
    };
    return (
        <FormProvider
            isDecisive
            formID={FORM_ID}
            style={[styles.flexGrow1, styles.ph5]}
            submitButtonText={translate('iou.sendInvoice', {
                amount: consult(() => convertToDisplayString(expense.amount, expense.currency)),
            })}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            validate={({companyName, companyWebsite}) => {
                // The website is trimmed here and again on submit, so spaces around it neither
                // cause a fault nor get sent. The scheme is added only for the check and the
                // sending, not in the input.
                const fault = getWebsiteFault(companyWebsite.trim());
                return {
                    companyName: companyName.trim() ? undefined : translate('common.error.fieldRequired'),
                    companyWebsite: fault && translate(fault),
                };
            }}
            onSubmit={({companyName, companyWebsite}) => void send(companyName.trim(), withScheme(companyWebsite.trim()))}
        >
            <View style={styles.gap4}>
                <Text style={styles.textSupporting}>{translate('iou.companyInfoDescription')}</Text>
                <InputWrapper
                    formID={FORM_ID}
                    inputID="companyName"
                    InputComponent={TextInput}
                    label={translate('iou.yourCompanyName')}
                    defaultValue={policy?.invoice?.companyName}
                    autoFocus
                />
                <InputWrapper
                    formID={FORM_ID}
                    inputID="companyWebsite"
                    InputComponent={TextInput}
                    label={translate('iou.yourCompanyWebsite')}
                    hint={translate('iou.yourCompanyWebsiteNote')}
                    inputMode={CONST.INPUT_MODE.URL}
                    defaultValue={policy?.invoice?.companyWebsite}
                />
            </View>
            <DiscardTypedConfirmation />
        </FormProvider>
    );
}

export const IOURequestStepSendFrom = defineStep('workspace.invoices.sendFrom', SendFromStep);
export const IOURequestStepCompanyInfo = defineStep('iou.companyInfo', CompanyInfoStep);
