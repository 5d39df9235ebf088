/**
 * Helpers for change messages, where undefined and '' mean no value but 0 is one.
 */
export function isSet(value?: string | number) {
    return value !== undefined && value !== '';
}

export function person(email: string, name?: string) {
    return name ? `${name} (${email})` : email;
}

export function withPercentage(taxName: string, percentage?: string) {
    return percentage ? `${taxName} (${percentage})` : taxName;
}
