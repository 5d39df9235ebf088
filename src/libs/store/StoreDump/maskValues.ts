import {EMAIL_IN_TEXT_REGEX, MASK_PLACEHOLDER} from './vocabulary';

/** The masked form of each address that a dump has named so far. */
export type EmailTable = Map<string, string>;

/** Stars for letters and zeros for digits: the length and the shape of a text stay to be seen. */
export function maskValuePreservingLength(value: unknown): string {
    if (typeof value !== 'string' && typeof value !== 'number') {
        return MASK_PLACEHOLDER;
    }
    return String(value)
        .replace(/\p{L}|\p{M}/gu, '*')
        .replace(/\p{N}/gu, '0');
}

/** Another sum of the same order, with the same sign. Nothing stays nothing. */
export function randomizeAmount(amount: number): number {
    const size = Math.abs(amount);
    return size === 0 ? 0 : Math.sign(amount) * Math.max(1, Math.round(size * (0.5 + Math.random())));
}

/** "2024-05-01", alone or before a time. */
export function isDateValue(text: string): boolean {
    return /^\d{4}-\d{2}-\d{2}(?:[ T]\d{2}:\d{2}.*)?$/.test(text) && !Number.isNaN(Date.parse(text.slice(0, 10)));
}

export function getCurrentDate(): string {
    return new Date().toISOString().slice(0, 10);
}

/** The same address always becomes the same stranger, so that a dump still tells who did what. */
export function maskEmail(address: string, emailTable: EmailTable): string {
    const key = address.toLowerCase();
    const masked = emailTable.get(key) ?? `member${emailTable.size + 1}@masked.example`;
    emailTable.set(key, masked);
    return masked;
}

/** @public */
export function extractEmail(text: string): string | undefined {
    return EMAIL_IN_TEXT_REGEX.exec(text)?.[0];
}

/** Masks every address inside a text. */
export function replaceEmailsInString(text: string, emailTable: EmailTable): string {
    return text.replace(new RegExp(EMAIL_IN_TEXT_REGEX, 'gi'), (address) => maskEmail(address, emailTable));
}
