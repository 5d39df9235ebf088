/*
 * Maps each form's store key to the shape of the values it collects, purely at compile time: the
 * imports are type-only, so nothing here exists at run time. Most shapes are derived with
 * FormValues from the constants that name the inputs, so a change to such a constant reaches its
 * forms here. Others are written out by hand, or cut down with Pick where a form shows part of a
 * larger one. Forms whose input names are not fixed beforehand use records with open keys, which
 * give up the check on names.
 */
import type {
    ADD_PAYMENT_CARD_INPUT_IDS,
    CARD_NAME_INPUT_IDS,
    CLOSE_ACCOUNT_INPUT_IDS,
    CONTACT_METHOD_INPUT_IDS,
    DEBUG_TRANSACTION_INPUT_IDS,
    DIMENSION_TYPE_INPUT_IDS,
    EDIT_TASK_INPUT_IDS,
    EXIT_SURVEY_RESPONSE_INPUT_IDS,
    FormValues,
    HOLD_REASON_INPUT_IDS,
    MERGE_ACCOUNT_INPUT_IDS,
    NAME_CURRENCY_INPUT_IDS,
    NAME_INPUT_IDS,
    NEW_CHAT_NAME_INPUT_IDS,
    NEW_ROOM_INPUT_IDS,
    NEW_TASK_INPUT_IDS,
    PERSONAL_DETAILS_INPUT_IDS,
    PRIVATE_NOTES_INPUT_IDS,
    REPORT_DESCRIPTION_INPUT_IDS,
    ROOM_NAME_INPUT_IDS,
    STATUS_CLEAR_DATE_INPUT_IDS,
    STATUS_INPUT_IDS,
    WORKSPACE_CATEGORY_INPUT_IDS,
    WORKSPACE_PER_DIEM_INPUT_IDS,
    WORKSPACE_REPORT_FIELDS_INPUT_IDS,
    WORKSPACE_TAG_INPUT_IDS,
    WORKSPACE_TAX_CODE_INPUT_IDS,
    WORKSPACE_TAX_CUSTOM_NAME_INPUT_IDS,
    WORKSPACE_TAX_INPUT_IDS,
} from '@src/constants/inputIDs';
import type LODEXKEYS from '@src/constants/LODEXKEYS';

/** A form whose inputs are named while it runs: by an outside company, or after the person whom they describe. */
export type OpenFormValues = Record<string, string | boolean | File[]>;

/**
 * Shared source for the full personal details form and for the smaller ones that edit a part of
 * it. Pick accepts only names that its source has, so renaming one of the picked inputs in the
 * constant stops this code compiling until the Pick follows.
 */
type PersonalDetailsValues = FormValues<typeof PERSONAL_DETAILS_INPUT_IDS>;
export type AddressValues = Pick<PersonalDetailsValues, 'addressLine1' | 'addressLine2' | 'city' | 'state' | 'zipPostCode' | 'country'>;

/**
 * Both the custom list and the custom segment form use this one shape. All seven names are
 * required strings in it, so the type does not tell which of the two forms uses which name.
 */
export type NetSuiteCustomFieldValues = Record<
    'listName' | 'internalID' | 'transactionFieldID' | 'mapping' | 'segmentType' | 'segmentName' | 'scriptID',
    string
>;

/**
 * The values of each form, by the names of its inputs. A form gets its line here before a page can show it: its inputs,
 * checks and submitted values take their types from this table.
 */
export interface FormInputs {
    /**
     * An interface takes a computed key only when its type is a literal. If a constant under
     * LODEXKEYS.FORMS were widened to plain string, its entry would no longer compile.
     */
    [LODEXKEYS.FORMS.DISPLAY_NAME_FORM]: FormValues<typeof NAME_INPUT_IDS>;
    [LODEXKEYS.FORMS.ONBOARDING_PERSONAL_DETAILS_FORM]: FormValues<typeof NAME_INPUT_IDS>;
    /**
     * The intersection adds an input that is typed here by hand, so its name has to be kept equal
     * to the one that the form uses.
     */
    [LODEXKEYS.FORMS.I_KNOW_A_TEACHER_FORM]: FormValues<typeof NAME_INPUT_IDS> & {partnerUserID: string};
    [LODEXKEYS.FORMS.INTRO_SCHOOL_PRINCIPAL_FORM]: FormValues<typeof NAME_INPUT_IDS> & {partnerUserID: string};
    [LODEXKEYS.FORMS.ONBOARDING_WORK_EMAIL_FORM]: {onboardingWorkEmail: string};
    [LODEXKEYS.FORMS.ONBOARDING_WORKSPACE_DETAILS_FORM]: FormValues<typeof NAME_CURRENCY_INPUT_IDS>;
    [LODEXKEYS.FORMS.PERSONAL_DETAILS_FORM]: PersonalDetailsValues;
    [LODEXKEYS.FORMS.LEGAL_NAME_FORM]: Pick<PersonalDetailsValues, 'legalFirstName' | 'legalLastName'>;
    [LODEXKEYS.FORMS.DATE_OF_BIRTH_FORM]: Pick<PersonalDetailsValues, 'dob'>;
    [LODEXKEYS.FORMS.HOME_ADDRESS_FORM]: AddressValues;
    [LODEXKEYS.FORMS.PROFILE_SETTINGS_FORM]: Pick<PersonalDetailsValues, 'phoneNumber'>;
    [LODEXKEYS.FORMS.NEW_CONTACT_METHOD_FORM]: FormValues<typeof CONTACT_METHOD_INPUT_IDS>;
    [LODEXKEYS.FORMS.SETTINGS_STATUS_SET_FORM]: FormValues<typeof STATUS_INPUT_IDS>;
    [LODEXKEYS.FORMS.SETTINGS_STATUS_CLEAR_DATE_FORM]: FormValues<typeof STATUS_CLEAR_DATE_INPUT_IDS>;
    /** Its one input is named after the field. */
    [LODEXKEYS.FORMS.REPORT_FIELDS_EDIT_FORM]: Record<string, string>;
    [LODEXKEYS.FORMS.CLOSE_ACCOUNT_FORM]: FormValues<typeof CLOSE_ACCOUNT_INPUT_IDS>;
    /**
     * The second argument gives the value that is a boolean and not text; the payment card, report
     * fields and debug entries pass their non-text values the same way.
     */
    [LODEXKEYS.FORMS.MERGE_ACCOUNT_DETAILS_FORM]: FormValues<typeof MERGE_ACCOUNT_INPUT_IDS, {consent: boolean}>;
    [LODEXKEYS.FORMS.EXIT_SURVEY_RESPONSE_FORM]: FormValues<typeof EXIT_SURVEY_RESPONSE_INPUT_IDS>;

    [LODEXKEYS.FORMS.NEW_CHAT_NAME_FORM]: FormValues<typeof NEW_CHAT_NAME_INPUT_IDS>;
    [LODEXKEYS.FORMS.NEW_ROOM_FORM]: FormValues<typeof NEW_ROOM_INPUT_IDS>;
    [LODEXKEYS.FORMS.ROOM_NAME_FORM]: FormValues<typeof ROOM_NAME_INPUT_IDS>;
    [LODEXKEYS.FORMS.REPORT_DESCRIPTION_FORM]: FormValues<typeof REPORT_DESCRIPTION_INPUT_IDS>;
    [LODEXKEYS.FORMS.PRIVATE_NOTES_FORM]: FormValues<typeof PRIVATE_NOTES_INPUT_IDS>;
    [LODEXKEYS.FORMS.NEW_TASK_FORM]: FormValues<typeof NEW_TASK_INPUT_IDS>;
    [LODEXKEYS.FORMS.EDIT_TASK_FORM]: FormValues<typeof EDIT_TASK_INPUT_IDS>;

    [LODEXKEYS.FORMS.MONEY_REQUEST_DESCRIPTION_FORM]: {text: string};
    [LODEXKEYS.FORMS.MONEY_REQUEST_MERCHANT_FORM]: {text: string};
    [LODEXKEYS.FORMS.MONEY_REQUEST_DATE_FORM]: {text: string};
    [LODEXKEYS.FORMS.MONEY_REQUEST_COMPANY_INFO_FORM]: {companyName: string; companyWebsite: string};
    [LODEXKEYS.FORMS.MONEY_REQUEST_TIME_FORM]: {startDate: string; startTime: string; endDate: string; endTime: string};
    /**
     * The quantity is text and has to be parsed before arithmetic: "2" + "1" gives "21", not 3.
     */
    [LODEXKEYS.FORMS.MONEY_REQUEST_SUBRATE_FORM]: {subrate: string; quantity: string};
    /**
     * Holding and rejecting share one constant, so an input added for one appears in the values of
     * both.
     */
    [LODEXKEYS.FORMS.MONEY_REQUEST_HOLD_FORM]: FormValues<typeof HOLD_REASON_INPUT_IDS>;
    [LODEXKEYS.FORMS.MONEY_REQUEST_REJECT_FORM]: FormValues<typeof HOLD_REASON_INPUT_IDS>;

    [LODEXKEYS.FORMS.WORKSPACE_CONFIRMATION_FORM]: FormValues<typeof NAME_CURRENCY_INPUT_IDS>;
    /**
     * Only the name is taken from the name and currency pair; code that handles this form cannot
     * read a currency from its values.
     */
    [LODEXKEYS.FORMS.WORKSPACE_DUPLICATE_FORM]: Pick<FormValues<typeof NAME_CURRENCY_INPUT_IDS>, 'name'>;
    [LODEXKEYS.FORMS.WORKSPACE_SETTINGS_FORM]: Pick<FormValues<typeof NAME_CURRENCY_INPUT_IDS>, 'name'>;
    [LODEXKEYS.FORMS.WORKSPACE_FIELD_FORM]: {text: string};
    [LODEXKEYS.FORMS.WORKSPACE_DESCRIPTION_FORM]: {description: string};
    [LODEXKEYS.FORMS.WORKSPACE_INVITE_MESSAGE_FORM]: {welcomeMessage: string};
    [LODEXKEYS.FORMS.WORKSPACE_MEMBER_CUSTOM_FIELD_FORM]: {customField: string};
    [LODEXKEYS.FORMS.WORKSPACE_CATEGORY_FORM]: FormValues<typeof WORKSPACE_CATEGORY_INPUT_IDS>;
    [LODEXKEYS.FORMS.POLICY_TAG_NAME_FORM]: {policyTagsName: string};
    [LODEXKEYS.FORMS.WORKSPACE_TAG_FORM]: FormValues<typeof WORKSPACE_TAG_INPUT_IDS>;
    [LODEXKEYS.FORMS.WORKSPACE_NEW_TAX_FORM]: FormValues<typeof WORKSPACE_TAX_INPUT_IDS>;
    [LODEXKEYS.FORMS.WORKSPACE_TAX_NAME_FORM]: Pick<FormValues<typeof WORKSPACE_TAX_INPUT_IDS>, 'name'>;
    [LODEXKEYS.FORMS.WORKSPACE_TAX_VALUE_FORM]: Pick<FormValues<typeof WORKSPACE_TAX_INPUT_IDS>, 'value'>;
    [LODEXKEYS.FORMS.WORKSPACE_TAX_CODE_FORM]: FormValues<typeof WORKSPACE_TAX_CODE_INPUT_IDS>;
    [LODEXKEYS.FORMS.WORKSPACE_TAX_CUSTOM_NAME]: FormValues<typeof WORKSPACE_TAX_CUSTOM_NAME_INPUT_IDS>;
    [LODEXKEYS.FORMS.WORKSPACE_PER_DIEM_FORM]: FormValues<typeof WORKSPACE_PER_DIEM_INPUT_IDS>;
    /**
     * The type does not tie the lengths of the two arrays together, so code that pairs them by
     * position must add and remove in both.
     */
    [LODEXKEYS.FORMS.WORKSPACE_REPORT_FIELDS_FORM]: FormValues<
        typeof WORKSPACE_REPORT_FIELDS_INPUT_IDS,
        {listValues: string[]; disabledListValues: boolean[]}
    >;
    [LODEXKEYS.FORMS.NETSUITE_TOKEN_INPUT_FORM]: Record<'netSuiteAccountID' | 'netSuiteTokenID' | 'netSuiteTokenSecret', string>;
    [LODEXKEYS.FORMS.NETSUITE_CUSTOM_LIST_ADD_FORM]: NetSuiteCustomFieldValues;
    [LODEXKEYS.FORMS.NETSUITE_CUSTOM_SEGMENT_ADD_FORM]: NetSuiteCustomFieldValues;
    [LODEXKEYS.FORMS.SAGE_INTACCT_CREDENTIALS_FORM]: Record<'companyID' | 'userID' | 'password', string>;
    [LODEXKEYS.FORMS.SAGE_INTACCT_DIMENSION_TYPE_FORM]: FormValues<typeof DIMENSION_TYPE_INPUT_IDS>;

    /** Its one input is named after the filter. */
    [LODEXKEYS.FORMS.SEARCH_ADVANCED_FILTERS_FORM]: Record<string, string>;
    [LODEXKEYS.FORMS.SEARCH_SAVED_SEARCH_RENAME_FORM]: {savedSearchNewName: string};

    /**
     * With open keys a misspelt input name still compiles, and a value must be narrowed to string,
     * boolean or File[] before use.
     */
    [LODEXKEYS.FORMS.ENABLE_GLOBAL_REIMBURSEMENTS]: OpenFormValues;
    [LODEXKEYS.FORMS.ENTER_SINGER_INFO_FORM]: OpenFormValues;
    /** Its inputs are named by the payment provider. */
    [LODEXKEYS.FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM]: Record<string, string>;
    [LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM]: OpenFormValues;
    [LODEXKEYS.FORMS.WALLET_ADDITIONAL_DETAILS]: OpenFormValues;
    [LODEXKEYS.FORMS.PERSONAL_BANK_ACCOUNT_FORM]: {selectedPlaidAccountID: string};
    [LODEXKEYS.FORMS.ADD_PAYMENT_CARD_FORM]: FormValues<typeof ADD_PAYMENT_CARD_INPUT_IDS, {setupComplete: boolean; acceptTerms: boolean}>;
    [LODEXKEYS.FORMS.ADD_NEW_CARD_FEED_FORM]: Record<
        'cardTitle' | 'processorID' | 'bankID' | 'companyID' | 'distributionID' | 'deliveryFileName',
        string
    >;
    [LODEXKEYS.FORMS.EDIT_WORKSPACE_COMPANY_CARD_NAME_FORM]: FormValues<typeof CARD_NAME_INPUT_IDS>;
    /**
     * The limit is text here, while IssueNewCard holds it as a number in minor units. In a
     * currency with two decimals, "50" corresponds to 5000 there.
     */
    [LODEXKEYS.FORMS.ISSUE_NEW_TALLIVO_CARD_FORM]: {limit: string; cardTitle: string};
    [LODEXKEYS.FORMS.EDIT_TALLIVO_CARD_NAME_FORM]: FormValues<typeof CARD_NAME_INPUT_IDS>;

    /**
     * The prefix decides the type of a value: "text:abc" holds a string and "flag:abc" a boolean.
     * Without the prefixes both records would cover every name, and each value would have to be
     * string and boolean at once, which nothing satisfies.
     */
    [LODEXKEYS.FORMS.DEBUG_DETAILS_FORM]: FormValues<typeof DEBUG_TRANSACTION_INPUT_IDS, {billable: boolean; reimbursable: boolean}> &
        Record<`text:${string}`, string> &
        Record<`flag:${string}`, boolean>;
}
