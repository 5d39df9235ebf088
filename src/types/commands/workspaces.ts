/*
 * Ties the commands about workspaces to their parameters, from creation and members through rules,
 * categories, tags and taxes to rates. Most entries build on Workspace, so they carry a policyID,
 * and the small interfaces add what a group of commands has in common. Where a command needs more,
 * its entry intersects such a shape with further fields. The exported shapes can be used by code
 * that prepares parameters, while the others serve this map alone. Records and lists have to be
 * text before they fit, and the compiler cannot tell JSONText from List.
 */
import type {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import type {JSONText, List} from './texts';

interface Workspace {
    policyID: string;
}

/** Amounts go with their currency, which may be another one by the time they arrive. */
interface Priced extends Workspace {
    /**
     * Optional, so the compiler accepts an amount without it; a caller that knows the currency has
     * to remember to pass it.
     */
    currency?: string;
}

/**
 * Carries the state wanted rather than a request to flip it, so sending the same value twice asks
 * for the same result.
 */
interface Feature extends Workspace {
    enabled: boolean;
}

/** A new workspace, with the IDs of its rooms and its first steps. */
export interface NewWorkspace extends Workspace {
    policyName: string;
    type: string;
    currency: string;
    ownerEmail: string;
    makeMeAdmin: boolean;
    /**
     * From here come three pairs: the admins' chat and the action that creates it, the expense
     * chat and its action, and the custom unit and its rate. All six IDs are required, so the
     * caller has to make them before it sends.
     */
    adminsChatReportID: string;
    adminsCreatedReportActionID: string;
    expenseChatReportID: string;
    expenseCreatedReportActionID: string;
    customUnitID: string;
    customUnitRateID: string;
    file?: File;
    features?: JSONText;
    lastUsedPaymentMethod?: JSONText;
    engagementChoice?: string;
    companySize?: string;
    userReportedIntegration?: string;
    guidedSetupData?: JSONText;
}

/** Whose routes an approval workflow changes. */
export interface Routes extends Workspace {
    defaultApprover?: string;
    /**
     * Removing a workflow uses this shape too, so a removal also has to say what becomes of the
     * employees it touches.
     */
    employees: JSONText;
}

/** A change of the categories may complete the newcomer's task that asked for it. */
export interface Categories extends Workspace {
    categories: JSONText;
    /**
     * Belongs with the ID of the completing action below. Both are left out when no task is
     * waiting, and the type does not check that they come together.
     */
    taskReportID?: string;
    completedTaskReportActionID?: string;
}

export interface Category extends Workspace {
    /**
     * The name itself identifies the category, there being no ID. A request prepared before a
     * rename therefore still carries the old name.
     */
    categoryName: string;
}

/** The whole field as it will be. */
export interface ReportField extends Workspace {
    reportFields: JSONText;
    /**
     * Goes beside the whole field and is required, so the caller has to work out the changes as
     * well as the result.
     */
    changedValues: JSONText;
}

export interface DistanceRates extends Workspace {
    customUnitID: string;
    /**
     * One text holds the whole array, even for a single rate: the caller serializes [rate], not
     * rate.
     */
    customUnitRateArray: JSONText;
}

/** Names a list by its place, or by none for the first. */
interface OfTagList extends Workspace {
    /**
     * Optional here, but commands that must name a list intersect this with {tagListIndex:
     * number}, which makes it required for them.
     */
    tagListIndex?: number;
    /** The names of all lists, one of which may have another place by now. */
    tagLists?: JSONText;
}

interface TagsOfList extends OfTagList {
    tags: JSONText;
}

interface Joining extends Workspace {
    /**
     * Optional, so joining without an inviter uses the same shape.
     */
    inviterEmail?: string;
}

export interface WorkspaceCommands {
    [WRITE_COMMANDS.CREATE_WORKSPACE]: NewWorkspace;
    /**
     * policyID is the ID of the new workspace, as for any NewWorkspace, and sourcePolicyID that of
     * the one to copy. Mixing them up compiles, since both are strings. All the IDs of a new
     * workspace are needed here too.
     */
    [WRITE_COMMANDS.DUPLICATE_POLICY]: NewWorkspace & {sourcePolicyID: string; parts: List; welcomeNote: string};
    [WRITE_COMMANDS.DELETE_WORKSPACE]: Workspace;
    [WRITE_COMMANDS.LEAVE_POLICY]: Workspace & {email: string};
    [WRITE_COMMANDS.REQUEST_WORKSPACE_OWNER_CHANGE]: Workspace;

    /**
     * The reads that open a page need nothing but the workspace.
     */
    [READ_COMMANDS.OPEN_WORKSPACE]: Workspace;
    [READ_COMMANDS.OPEN_WORKSPACE_VIEW]: Workspace;
    [READ_COMMANDS.OPEN_POLICY_ACCOUNTING_PAGE]: Workspace;
    [READ_COMMANDS.OPEN_POLICY_DISTANCE_RATES_PAGE]: Workspace;
    [READ_COMMANDS.OPEN_POLICY_REPORT_FIELDS_PAGE]: Workspace;
    [READ_COMMANDS.OPEN_POLICY_RULES_PAGE]: Workspace;
    [READ_COMMANDS.OPEN_POLICY_WORKFLOWS_PAGE]: Workspace;

    /** `changed` names which of the two is new. */
    [WRITE_COMMANDS.UPDATE_WORKSPACE_GENERAL_SETTINGS]: Workspace & {workspaceName: string; currency: string; changed?: string};
    [WRITE_COMMANDS.UPDATE_WORKSPACE_DESCRIPTION]: Workspace & {description: string};
    /**
     * The keys are a pattern, not a fixed set: 'data[city]' is accepted in an object literal,
     * plain 'city' is not. policyID does not match the pattern and stays a separate field. As a
     * pattern requires no particular key, the compiler does not notice a missing part of the
     * address.
     */
    [WRITE_COMMANDS.UPDATE_POLICY_ADDRESS]: Workspace & {[Part in `data[${string}]`]: string};
    /**
     * The file is required, so taking the avatar away needs DELETE_WORKSPACE_AVATAR.
     */
    [WRITE_COMMANDS.UPDATE_WORKSPACE_AVATAR]: Workspace & {file: File};
    [WRITE_COMMANDS.DELETE_WORKSPACE_AVATAR]: Workspace;
    [WRITE_COMMANDS.UPDATE_INVOICE_COMPANY_NAME]: Workspace & {companyName: string};
    [WRITE_COMMANDS.UPDATE_INVOICE_COMPANY_WEBSITE]: Workspace & {companyWebsite: string};

    [WRITE_COMMANDS.ENABLE_POLICY_CATEGORIES]: Feature;
    [WRITE_COMMANDS.ENABLE_POLICY_COMPANY_CARDS]: Feature;
    [WRITE_COMMANDS.ENABLE_POLICY_CONNECTIONS]: Feature;
    [WRITE_COMMANDS.ENABLE_POLICY_DISTANCE_RATES]: Feature;
    [WRITE_COMMANDS.ENABLE_POLICY_INVOICING]: Feature;
    [WRITE_COMMANDS.ENABLE_POLICY_REPORT_FIELDS]: Feature;
    [WRITE_COMMANDS.ENABLE_POLICY_TAGS]: Feature;
    [WRITE_COMMANDS.ENABLE_POLICY_TALLIVO_CARDS]: Feature;
    /**
     * The tax fields can go along with the switch, but the compiler does not ask for them.
     */
    [WRITE_COMMANDS.ENABLE_POLICY_TAXES]: Feature & {taxFields?: JSONText};
    [WRITE_COMMANDS.ENABLE_POLICY_WORKFLOWS]: Feature;
    [WRITE_COMMANDS.SET_POLICY_RULES_ENABLED]: Feature;
    [WRITE_COMMANDS.SET_WORKSPACE_ERECEIPTS_ENABLED]: Feature;
    [WRITE_COMMANDS.TOGGLE_POLICY_PER_DIEM]: Feature & {customUnitID?: string};
    [WRITE_COMMANDS.TOGGLE_RECEIPT_PARTNERS]: Feature;

    /**
     * The employees and reportCreationData are both JSON and required, while the IDs for the
     * announcement chat may be left out.
     */
    [WRITE_COMMANDS.ADD_MEMBERS_TO_WORKSPACE]: Workspace & {
        employees: JSONText;
        welcomeNote: string;
        reportCreationData: JSONText;
        announceChatReportID?: string;
        announceCreatedReportActionID?: string;
    };
    [WRITE_COMMANDS.IMPORT_MEMBERS_SPREADSHEET]: Workspace & {employees: JSONText; keepsRoles?: boolean};
    [WRITE_COMMANDS.UPDATE_WORKSPACE_MEMBERS_ROLE]: Workspace & {employees: JSONText};
    [WRITE_COMMANDS.UPDATE_POLICY_MEMBERS_CUSTOM_FIELDS]: Workspace & {employees: JSONText};
    [WRITE_COMMANDS.DELETE_MEMBERS_FROM_WORKSPACE]: Workspace & {emailList: List};
    [WRITE_COMMANDS.EXPORT_MEMBERS_CSV]: Workspace;
    [WRITE_COMMANDS.ASK_TO_JOIN_POLICY]: Joining;
    [WRITE_COMMANDS.JOIN_ACCESSIBLE_POLICY]: Joining;
    [WRITE_COMMANDS.JOIN_POLICY_VIA_INVITE_LINK]: Joining;
    /**
     * Has no policyID, unlike most entries here, so whatever tells the requests apart has to be
     * inside the JSON.
     */
    [WRITE_COMMANDS.ACCEPT_JOIN_REQUEST]: {requests: JSONText};
    [WRITE_COMMANDS.DECLINE_JOIN_REQUEST]: {requests: JSONText};
    [WRITE_COMMANDS.GET_ACCESSIBLE_POLICIES]: {validateCode?: string};
    [WRITE_COMMANDS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES]: {validateCode?: string};
    [READ_COMMANDS.GET_DOMAIN_VALIDATE_CODE]: {domainName: string};
    [WRITE_COMMANDS.VALIDATE_DOMAIN]: {domainName: string};

    [WRITE_COMMANDS.SET_WORKSPACE_AUTO_HARVESTING]: Feature;
    [WRITE_COMMANDS.SET_WORKSPACE_AUTO_REPORTING_FREQUENCY]: Workspace & {frequency: string};
    /**
     * JSON even for a single value: the number 15 becomes '15', while a word needs its quotes, so
     * that last becomes '"last"'. A bare word compiles, as JSONText is a string, but does not
     * parse as JSON. SET_WORKSPACE_APPROVAL_MODE follows the same rule.
     */
    [WRITE_COMMANDS.SET_WORKSPACE_AUTO_REPORTING_MONTHLY_OFFSET]: Workspace & {value: JSONText};
    [WRITE_COMMANDS.SET_WORKSPACE_APPROVAL_MODE]: Workspace & {value: JSONText};
    [WRITE_COMMANDS.CREATE_WORKSPACE_APPROVAL]: Routes;
    [WRITE_COMMANDS.UPDATE_WORKSPACE_APPROVAL]: Routes;
    [WRITE_COMMANDS.REMOVE_WORKSPACE_APPROVAL]: Routes;
    [WRITE_COMMANDS.SET_WORKSPACE_PAYER]: Workspace & {reimburserEmail: string};
    /**
     * The account is optional, as not every choice has to come with one.
     */
    [WRITE_COMMANDS.SET_WORKSPACE_REIMBURSEMENT]: Workspace & {reimbursementChoice: string; bankAccountID?: number};

    [WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AMOUNT]: Priced & {maxExpenseAmount: number};
    [WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AMOUNT_NO_RECEIPT]: Priced & {maxExpenseAmountNoReceipt: number};
    /**
     * An age is no amount of money, so this builds on Workspace and offers no currency.
     */
    [WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AGE]: Workspace & {maxExpenseAge: number};
    [WRITE_COMMANDS.SET_POLICY_ATTENDEE_TRACKING_ENABLED]: Feature;
    [WRITE_COMMANDS.SET_POLICY_PROHIBITED_EXPENSES]: Workspace & {prohibitedExpenses: JSONText};
    [WRITE_COMMANDS.UPDATE_CUSTOM_RULES]: Workspace & {description: string};
    [WRITE_COMMANDS.SET_POLICY_BILLABLE_MODE]: Workspace & {defaultBillable: boolean; disabledFields: JSONText};
    /**
     * Turning the mode off is a command of its own without values; SET_POLICY_BILLABLE_MODE always
     * needs a default.
     */
    [WRITE_COMMANDS.DISABLE_POLICY_BILLABLE_MODE]: Workspace;
    [WRITE_COMMANDS.SET_POLICY_REIMBURSABLE_MODE]: Workspace & {defaultReimbursable: boolean; disabledFields: JSONText};
    [WRITE_COMMANDS.SET_POLICY_DEFAULT_REPORT_TITLE]: Workspace & {value: string};
    /**
     * The flag is called enforced here and preventSelfApproval in the next entry, so Feature, with
     * its enabled, fits neither.
     */
    [WRITE_COMMANDS.SET_POLICY_PREVENT_MEMBER_CREATED_TITLE]: Workspace & {enforced: boolean};
    [WRITE_COMMANDS.SET_POLICY_PREVENT_SELF_APPROVAL]: Workspace & {preventSelfApproval: boolean};
    [WRITE_COMMANDS.ENABLE_POLICY_AUTO_APPROVAL_OPTIONS]: Feature;
    [WRITE_COMMANDS.SET_POLICY_AUTOMATIC_APPROVAL_LIMIT]: Priced & {limit: number};
    /**
     * A rate, so it goes without a currency, unlike the limit above.
     */
    [WRITE_COMMANDS.SET_POLICY_AUTOMATIC_APPROVAL_RATE]: Workspace & {auditRate: number};
    [WRITE_COMMANDS.ENABLE_POLICY_AUTO_REIMBURSEMENT_LIMIT]: Feature;
    [WRITE_COMMANDS.SET_POLICY_AUTO_REIMBURSEMENT_LIMIT]: Priced & {limit: number};
    [WRITE_COMMANDS.SET_WORKSPACE_DEFAULT_SPEND_CATEGORY]: Workspace & {groupID: string; category: string};

    [WRITE_COMMANDS.CREATE_WORKSPACE_CATEGORIES]: Categories;
    [WRITE_COMMANDS.SET_WORKSPACE_CATEGORIES_ENABLED]: Categories;
    [WRITE_COMMANDS.DELETE_WORKSPACE_CATEGORIES]: Categories;
    /**
     * Spelled out instead of using Categories, so a rename offers no fields for completing a task.
     */
    [WRITE_COMMANDS.RENAME_WORKSPACE_CATEGORY]: Workspace & {categories: JSONText};
    [WRITE_COMMANDS.SET_WORKSPACE_REQUIRES_CATEGORY]: Workspace & {requiresCategory: boolean};
    [WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_GL_CODE]: Category & {glCode: string};
    [WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_PAYROLL_CODE]: Category & {payrollCode: string};
    [WRITE_COMMANDS.SET_WORKSPACE_CATEGORY_DESCRIPTION_HINT]: Category & {commentHint: string};
    [WRITE_COMMANDS.SET_POLICY_CATEGORY_DESCRIPTION_REQUIRED]: Category & {areCommentsRequired: boolean};
    /**
     * Category and Priced both extend Workspace, and the intersection merges their policyID into
     * one. The amount may be null but cannot be left out.
     */
    [WRITE_COMMANDS.SET_POLICY_CATEGORY_MAX_AMOUNT]: Category & Priced & {maxExpenseAmount: number | null; expenseLimitType: string};
    /**
     * Null is not accepted here, unlike for the maximum amount; lifting the requirement is left to
     * REMOVE_POLICY_CATEGORY_RECEIPTS_REQUIRED.
     */
    [WRITE_COMMANDS.SET_POLICY_CATEGORY_RECEIPTS_REQUIRED]: Category & Priced & {maxExpenseAmountNoReceipt: number};
    [WRITE_COMMANDS.REMOVE_POLICY_CATEGORY_RECEIPTS_REQUIRED]: Category;
    [WRITE_COMMANDS.SET_POLICY_CATEGORY_APPROVER]: Category & {approver: string};
    [WRITE_COMMANDS.SET_POLICY_CATEGORY_TAX]: Category & {taxID: string};
    [WRITE_COMMANDS.SET_CUSTOM_UNIT_DEFAULT_CATEGORY]: Workspace & {customUnitID: string; category: string};
    [WRITE_COMMANDS.IMPORT_CATEGORIES_SPREADSHEET]: Workspace & {categories: JSONText};
    [WRITE_COMMANDS.EXPORT_CATEGORIES_CSV]: Workspace;

    [WRITE_COMMANDS.CREATE_POLICY_TAG]: TagsOfList;
    /**
     * The intersection turns the optional index into a required one, so the first list has to be
     * named as well. Creating and deleting tags may leave it out.
     */
    [WRITE_COMMANDS.SET_POLICY_TAGS_ENABLED]: TagsOfList & {tagListIndex: number};
    [WRITE_COMMANDS.DELETE_POLICY_TAGS]: TagsOfList;
    [WRITE_COMMANDS.RENAME_POLICY_TAG]: OfTagList & {oldName: string; newName: string; tagListIndex: number};
    [WRITE_COMMANDS.RENAME_POLICY_TAG_LIST]: OfTagList & {oldName: string; newName: string; tagListIndex: number};
    [WRITE_COMMANDS.UPDATE_POLICY_TAG_GL_CODE]: OfTagList & {
        tagName: string;
        tagListName: string;
        tagListIndex: number;
        glCode: string;
    };
    /**
     * The approver may be null but the key has to be there. No tag list can be named here, just
     * the tag.
     */
    [WRITE_COMMANDS.SET_POLICY_TAG_APPROVER]: Workspace & {tagName: string; approver: string | null};
    [WRITE_COMMANDS.SET_POLICY_REQUIRES_TAG]: Workspace & {requiresTag: boolean};
    /**
     * Omit takes out the single index, because several lists go at once in tagListIndexes as JSON.
     * The names in tagLists remain available.
     */
    [WRITE_COMMANDS.SET_POLICY_TAG_LISTS_REQUIRED]: Omit<OfTagList, 'tagListIndex'> & {tagListIndexes: JSONText; isRequired: boolean};
    [WRITE_COMMANDS.SET_POLICY_TAGS_REQUIRED]: OfTagList & {tagListIndex: number; requireTagList: boolean};
    [WRITE_COMMANDS.IMPORT_TAGS_SPREADSHEET]: TagsOfList;
    /**
     * Tags on several levels go as the file itself with hints on how to read it, whereas
     * IMPORT_TAGS_SPREADSHEET sends tags already turned into JSON.
     */
    [WRITE_COMMANDS.IMPORT_MULTI_LEVEL_TAGS]: Workspace & {
        isFirstLineHeader?: boolean;
        isIndependent?: boolean;
        isGLAdjacent?: boolean;
        file: File;
    };
    [WRITE_COMMANDS.EXPORT_TAGS_CSV]: Workspace;
    [WRITE_COMMANDS.EXPORT_MULTI_LEVEL_DEPENDENT_TAGS_CSV]: Workspace;
    [WRITE_COMMANDS.EXPORT_MULTI_LEVEL_INDEPENDENT_TAGS_CSV]: Workspace;

    [WRITE_COMMANDS.CREATE_POLICY_TAX]: Workspace & {taxFields: JSONText};
    [WRITE_COMMANDS.SET_POLICY_TAXES_ENABLED]: Workspace & {taxFieldsArray: JSONText};
    /**
     * Names and codes are two separate JSON texts, and both are required.
     */
    [WRITE_COMMANDS.DELETE_POLICY_TAXES]: Workspace & {taxNames: JSONText; taxCodes: JSONText};
    /**
     * The rate is a string here, so a number has to be converted first.
     */
    [WRITE_COMMANDS.UPDATE_POLICY_TAX_VALUE]: Workspace & {taxCode: string; taxRate: string};
    [WRITE_COMMANDS.RENAME_POLICY_TAX]: Workspace & {taxCode: string; newName: string};
    /**
     * Takes the old and the new code and a taxID besides, while the other changes to a tax name it
     * by taxCode alone.
     */
    [WRITE_COMMANDS.UPDATE_POLICY_TAX_CODE]: Workspace & {oldTaxCode: string; newTaxCode: string; taxID: string};
    [WRITE_COMMANDS.SET_POLICY_CUSTOM_TAX_NAME]: Workspace & {customTaxName: string};
    [WRITE_COMMANDS.SET_POLICY_TAXES_CURRENCY_DEFAULT]: Workspace & {taxCode: string};
    [WRITE_COMMANDS.SET_POLICY_TAXES_FOREIGN_CURRENCY_DEFAULT]: Workspace & {taxCode: string};

    [WRITE_COMMANDS.CREATE_WORKSPACE_REPORT_FIELD]: Workspace & {reportFields: JSONText};
    /**
     * Sends reportFields together with the deleted ones. It has no changedValues, so ReportField
     * does not fit.
     */
    [WRITE_COMMANDS.DELETE_POLICY_REPORT_FIELD]: Workspace & {reportFields: JSONText; deletedFields: JSONText};
    [WRITE_COMMANDS.UPDATE_WORKSPACE_REPORT_FIELD_INITIAL_VALUE]: ReportField;
    [WRITE_COMMANDS.ENABLE_WORKSPACE_REPORT_FIELD_LIST_VALUE]: ReportField;
    [WRITE_COMMANDS.CREATE_WORKSPACE_REPORT_FIELD_LIST_VALUE]: ReportField;
    [WRITE_COMMANDS.REMOVE_WORKSPACE_REPORT_FIELD_LIST_VALUE]: ReportField;

    /**
     * A single rate as JSON under customUnitRate, not wrapped in an array as in DistanceRates.
     */
    [WRITE_COMMANDS.CREATE_POLICY_DISTANCE_RATE]: Workspace & {customUnitID: string; customUnitRate: JSONText};
    [WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_RATE_NAME]: DistanceRates;
    [WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_RATE_VALUE]: DistanceRates;
    [WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_TAX_RATE_VALUE]: DistanceRates;
    [WRITE_COMMANDS.UPDATE_DISTANCE_TAX_CLAIMABLE_VALUE]: DistanceRates;
    [WRITE_COMMANDS.SET_POLICY_DISTANCE_RATES_ENABLED]: DistanceRates;
    /**
     * A List in spite of the singular name: two rates go as '3,8', without brackets or quotes.
     */
    [WRITE_COMMANDS.DELETE_POLICY_DISTANCE_RATES]: Workspace & {customUnitID: string; customUnitRateID: List};
    /**
     * The unit goes whole as JSON, so there is no separate customUnitID to pass.
     */
    [WRITE_COMMANDS.SET_POLICY_DISTANCE_RATES_UNIT]: Workspace & {customUnit: JSONText};
    [WRITE_COMMANDS.ENABLE_DISTANCE_REQUEST_TAX]: Workspace & {customUnit: JSONText};

    [WRITE_COMMANDS.UPDATE_WORKSPACE_CUSTOM_UNIT]: Workspace & {customUnitID: string; rates: JSONText};
    [WRITE_COMMANDS.IMPORT_PER_DIEM_RATES]: Workspace & {rates: JSONText};
    [WRITE_COMMANDS.EXPORT_PER_DIEM_CSV]: Workspace;

    [WRITE_COMMANDS.DISCONNECT_WORKSPACE_RECEIPT_PARTNER]: Workspace & {partnerName: string};
    [WRITE_COMMANDS.TOGGLE_WORKSPACE_UBER_AUTO_INVITE]: Feature;
    [WRITE_COMMANDS.TOGGLE_WORKSPACE_UBER_AUTO_REMOVE]: Feature;
    [WRITE_COMMANDS.SET_WORKSPACE_UBER_CENTRAL_BILL]: Workspace & {email: string};
    /**
     * The addresses go as one text with commas, unlike the JSON that adding members takes.
     */
    [WRITE_COMMANDS.INVITE_WORKSPACE_EMPLOYEES_TO_UBER]: Workspace & {emailList: List};
}
