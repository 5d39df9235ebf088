/**
 * Names of the inputs of each form, which are also the names under which its draft and its errors are stored.
 * `FormValues` gives the values that a form holds, so that a mistyped name does not compile.
 */
export const DEBUG_TRANSACTION_INPUT_IDS = {
    AMOUNT: 'amount',
    TAX_AMOUNT: 'taxAmount',
    TAX_CODE: 'taxCode',
    BILLABLE: 'billable',
    CATEGORY: 'category',
    COMMENT: 'comment',
    CREATED: 'created',
    CURRENCY: 'currency',
    ERRORS: 'errors',
    ERROR_FIELDS: 'errorFields',
    FILENAME: 'filename',
    IOU_REQUEST_TYPE: 'iouRequestType',
    MERCHANT: 'merchant',
    MODIFIED_AMOUNT: 'modifiedAmount',
    MODIFIED_CREATED: 'modifiedCreated',
    MODIFIED_CURRENCY: 'modifiedCurrency',
    MODIFIED_MERCHANT: 'modifiedMerchant',
    MODIFIED_WAYPOINTS: 'modifiedWaypoints',
    PARTICIPANTS_AUTO_ASSIGNED: 'participantsAutoAssigned',
    PARTICIPANTS: 'participants',
    RECEIPT: 'receipt',
    REPORT_ID: 'reportID',
    ROUTES: 'routes',
    TRANSACTION_ID: 'transactionID',
    TAG: 'tag',
    IS_FROM_GLOBAL_CREATE: 'isFromGlobalCreate',
    TAX_RATE: 'taxRate',
    PARENT_TRANSACTION_ID: 'parentTransactionID',
    REIMBURSABLE: 'reimbursable',
    CARD_ID: 'cardID',
    STATUS: 'status',
    HAS_E_RECEIPT: 'hasEReceipt',
    MCC_GROUP: 'mccGroup',
    MODIFIED_MCC_GROUP: 'modifiedMCCGroup',
    ORIGINAL_AMOUNT: 'originalAmount',
    ORIGINAL_CURRENCY: 'originalCurrency',
    IS_LOADING: 'isLoading',
    SPLIT_SHARES: 'splitShares',
    SHOULD_SHOW_ORIGINAL_AMOUNT: 'shouldShowOriginalAmount',
    ACTIONABLE_WHISPER_REPORT_ACTION_ID: 'actionableWhisperReportActionID',
    LINKED_TRACKED_EXPENSE_REPORT_ACTION: 'linkedTrackedExpenseReportAction',
    LINKED_TRACKED_EXPENSE_REPORT_ID: 'linkedTrackedExpenseReportID',
    BANK: 'bank',
    CARD_NAME: 'cardName',
    CARD_NUMBER: 'cardNumber',
    MANAGED_CARD: 'managedCard',
} as const;

/**
 * The value phoneOrEmail also names an input in CONTACT_METHOD_INPUT_IDS and
 * MERGE_ACCOUNT_INPUT_IDS. Such names are unique only within one form, so a value alone does not
 * tell which form it comes from.
 */
export const CLOSE_ACCOUNT_INPUT_IDS = {
    REASON_FOR_LEAVING: 'reasonForLeaving',
    PHONE_OR_EMAIL: 'phoneOrEmail',
} as const;

export const CONTACT_METHOD_INPUT_IDS = {
    PHONE_OR_EMAIL: 'phoneOrEmail',
} as const;

export const STATUS_INPUT_IDS = {
    EMOJI_CODE: 'emojiCode',
    STATUS_TEXT: 'statusText',
    CLEAR_AFTER: 'clearAfter',
} as const;

/**
 * The single input holds date and time together, apart from clearAfter in STATUS_INPUT_IDS, which
 * belongs to another form.
 */
export const STATUS_CLEAR_DATE_INPUT_IDS = {
    DATE_TIME: 'dateTime',
} as const;

export const NAME_INPUT_IDS = {
    FIRST_NAME: 'firstName',
    LAST_NAME: 'lastName',
} as const;

export const CARD_NAME_INPUT_IDS = {
    NAME: 'name',
} as const;

export const EDIT_TASK_INPUT_IDS = {
    TITLE: 'title',
    DESCRIPTION: 'description',
} as const;

export const EXIT_SURVEY_RESPONSE_INPUT_IDS = {
    RESPONSE: 'response',
} as const;

export const HOLD_REASON_INPUT_IDS = {
    COMMENT: 'comment',
} as const;

export const NEW_CHAT_NAME_INPUT_IDS = {
    NEW_CHAT_NAME: 'newChatName',
} as const;

export const ROOM_NAME_INPUT_IDS = {
    ROOM_NAME: 'roomName',
} as const;

export const REPORT_DESCRIPTION_INPUT_IDS = {
    REPORT_DESCRIPTION: 'reportDescription',
} as const;

export const PRIVATE_NOTES_INPUT_IDS = {
    PRIVATE_NOTES: 'privateNotes',
} as const;

export const NEW_TASK_INPUT_IDS = {
    TASK_TITLE: 'taskTitle',
    TASK_DESCRIPTION: 'taskDescription',
} as const;

/**
 * Key and value differ for the date of birth: the stored name is "dob". Renaming a key touches
 * only code, but changing a value means that a draft stored under the former name is no longer
 * found.
 */
export const PERSONAL_DETAILS_INPUT_IDS = {
    LEGAL_FIRST_NAME: 'legalFirstName',
    LEGAL_LAST_NAME: 'legalLastName',
    DATE_OF_BIRTH: 'dob',
    ADDRESS_LINE_1: 'addressLine1',
    ADDRESS_LINE_2: 'addressLine2',
    COUNTRY: 'country',
    STATE: 'state',
    CITY: 'city',
    ZIP_POST_CODE: 'zipPostCode',
    PHONE_NUMBER: 'phoneNumber',
} as const;

export const DIMENSION_TYPE_INPUT_IDS = {
    INTEGRATION_NAME: 'integrationName',
    DIMENSION_TYPE: 'dimensionType',
} as const;

/**
 * The value glCode occurs again in WORKSPACE_TAG_INPUT_IDS, there under the key TAG_GL_CODE.
 */
export const WORKSPACE_CATEGORY_INPUT_IDS = {
    CATEGORY_NAME: 'categoryName',
    PAYROLL_CODE: 'payrollCode',
    GL_CODE: 'glCode',
} as const;

export const NAME_CURRENCY_INPUT_IDS = {
    NAME: 'name',
    CURRENCY: 'currency',
} as const;

export const WORKSPACE_TAX_INPUT_IDS = {
    NAME: 'name',
    VALUE: 'value',
} as const;

export const WORKSPACE_PER_DIEM_INPUT_IDS = {
    DESTINATION: 'destination',
    SUBRATE: 'subrate',
    AMOUNT: 'amount',
} as const;

/**
 * The two list inputs, listValues and disabledListValues, do not hold plain text if they hold
 * lists; their types then have to be given to FormValues as its second argument.
 */
export const WORKSPACE_REPORT_FIELDS_INPUT_IDS = {
    NAME: 'name',
    TYPE: 'type',
    INITIAL_VALUE: 'initialValue',
    LIST_VALUES: 'listValues',
    DISABLED_LIST_VALUES: 'disabledListValues',
    VALUE_NAME: 'valueName',
    NEW_VALUE_NAME: 'newValueName',
} as const;

/**
 * The prefix TAG_ is only in the key; the value is plain glCode, so look-ups by value must use
 * that.
 */
export const WORKSPACE_TAG_INPUT_IDS = {
    TAG_NAME: 'tagName',
    TAG_GL_CODE: 'glCode',
} as const;

export const WORKSPACE_TAX_CODE_INPUT_IDS = {
    TAX_CODE: 'taxCode',
} as const;

export const WORKSPACE_TAX_CUSTOM_NAME_INPUT_IDS = {
    NAME: 'name',
} as const;

/**
 * The address inputs here are called addressStreet, addressZipCode and addressState, unlike
 * addressLine1, zipPostCode and state in PERSONAL_DETAILS_INPUT_IDS. Values copied from one form
 * to the other therefore have to be mapped by name.
 */
export const ADD_PAYMENT_CARD_INPUT_IDS = {
    SETUP_COMPLETE: 'setupComplete',
    NAME_ON_CARD: 'nameOnCard',
    CARD_NUMBER: 'cardNumber',
    EXPIRATION_DATE: 'expirationDate',
    SECURITY_CODE: 'securityCode',
    ADDRESS_STREET: 'addressStreet',
    ADDRESS_ZIP_CODE: 'addressZipCode',
    ADDRESS_STATE: 'addressState',
    ACCEPT_TERMS: 'acceptTerms',
    CURRENCY: 'currency',
} as const;

/**
 * Two values, roomName and reportDescription, are the same as in the forms that edit just the name
 * or the description of a room or report.
 */
export const NEW_ROOM_INPUT_IDS = {
    ROOM_NAME: 'roomName',
    REPORT_DESCRIPTION: 'reportDescription',
    POLICY_ID: 'policyID',
    WRITE_CAPABILITY: 'writeCapability',
    VISIBILITY: 'visibility',
} as const;

export const MERGE_ACCOUNT_INPUT_IDS = {
    PHONE_OR_EMAIL: 'phoneOrEmail',
    CONSENT: 'consent',
} as const;

/** The values of a form by the names of its inputs. Inputs that hold no text are named with their type. */
export type FormValues<Inputs extends Record<string, string>, Others extends Partial<Record<Inputs[keyof Inputs], unknown>> = {}> = {
    /**
     * Runs over the values of the table, not its keys. With MERGE_ACCOUNT_INPUT_IDS and {consent:
     * boolean} it gives phoneOrEmail as string and consent as boolean. A name that occurs only in
     * Others adds nothing, and every input is required in the result. The tables need their "as
     * const": without it the values would widen to string, and any name would compile.
     */
    [Name in Inputs[keyof Inputs]]: Name extends keyof Others ? Others[Name] : string;
};
