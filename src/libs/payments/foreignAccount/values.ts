/** A form's draft, or any other answers by input. */
export type Values = Readonly<Record<string, unknown>> | undefined;

export function readText(values: Values, inputID: string): string {
    const value = values?.[inputID];
    return typeof value === 'string' ? value : '';
}

export function readFiles(values: Values, inputID: string): File[] {
    const value = values?.[inputID];
    return Array.isArray(value) ? value.filter((file) => file instanceof File) : [];
}

/** The provider takes one file for each document. */
export function getFirstFiles(values: Values, inputIDs: readonly string[]): Record<string, File> {
    return Object.fromEntries(
        inputIDs.flatMap((inputID) =>
            readFiles(values, inputID)
                .slice(0, 1)
                .map((file) => [inputID, file]),
        ),
    );
}

/** The texts that are there, without a separator for those that are not. */
export function joinTexts(values: Values, inputIDs: readonly string[], separator: string): string {
    return inputIDs
        .map((inputID) => readText(values, inputID))
        .filter(Boolean)
        .join(separator);
}
