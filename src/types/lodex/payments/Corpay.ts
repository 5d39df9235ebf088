/** A question that the payment provider asks about a bank account. */
export interface CorpayFormField {
    id: string;
    label: string;
    isRequired: boolean;
    errorMessage?: string;
    defaultValue?: string;
    /** What the user may choose from. */
    valueSet?: Array<{code?: string; text?: string}>;
    /** Patterns that an answer must match. */
    validationRules?: Array<{regEx: string; errorMessage: string}>;
}

/** What the payment provider wants to know of an account in one country and currency. */
export interface CorpayFields {
    bankCountry?: string;
    bankCurrency?: string;
    classification?: string;
    destinationCountry?: string;
    preferredMethod?: string;
    formFields?: CorpayFormField[];
    isLoading?: boolean;
    isSuccess?: boolean;
}

type PicklistName = 'ApplicantType' | 'NatureOfBusiness' | 'BusinessType' | 'AnnualVolumeRange' | 'TradeVolumeRange';

/** What the payment provider lets a company choose from when it signs up. */
export interface CorpayOnboardingFields {
    picklists: Record<PicklistName, Array<{name: string; stringValue: string}>>;
}

/** How far a company has come with the payment provider, and its answers by the provider's field names. */
export interface CorpayOnboarding {
    companyName?: string;
    /** Absent until the owners have been named. */
    anyIndividualOwn25PercentOrMore?: boolean;
    /** Logins of the directors who were asked for their details. */
    askedSigners?: string[];
    hasAllSigners?: boolean;
    [providerField: string]: unknown;
}
