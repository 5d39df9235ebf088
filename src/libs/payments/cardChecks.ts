/** Of a card's length, and with the right check digit. */
export function isValidCardNumber(text: string): boolean {
    const digits = text.replaceAll(/[ -]/g, '');
    const sum = Array.from(digits, Number)
        .toReversed()
        .map((digit, place) => (place % 2 === 0 ? digit : digit * 2 - (digit > 4 ? 9 : 0)))
        .reduce((total, digit) => total + digit, 0);
    return /^\d{13,19}$/.test(digits) && sum % 10 === 0;
}

/** "0329" or "03/2029", in a month that is not over. */
export function isValidExpirationDate(text: string): boolean {
    const [, month, year] = /^(0[1-9]|1[0-2])[/ ]?(?:20)?(\d\d)$/.exec(text) ?? [];
    return new Date(2000 + Number(year), Number(month)).getTime() > Date.now();
}
