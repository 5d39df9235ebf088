const WEIGHTS = [3, 7, 1];

/** Nine digits whose last one checks the others, as banks in the USA have them. */
export function isValidRoutingNumber(text: string): boolean {
    const sum = Array.from(text).reduce((total, digit, place) => total + Number(digit) * (WEIGHTS[place % 3] ?? 0), 0);
    return /^\d{9}$/.test(text) && sum > 0 && sum % 10 === 0;
}

export const isValidAccountNumber = (text: string) => /^\d{4,17}$/.test(text);
