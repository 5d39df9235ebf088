/** A random ID of 16 digits in base 16. */
export function generatePolicyID(): string {
    return Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) => byte.toString(16).padStart(2, '0'))
        .join('')
        .toUpperCase();
}

/** Units and their rates are told apart within their workspace only. */
export const generateCustomUnitID = generatePolicyID;
