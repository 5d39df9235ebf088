/** The letter or digit that stands for a name, without its accent. */
export function getFirstAlphanumericLetter(text = ''): string {
    return /[a-z\d]/i.exec(text.normalize('NFD'))?.[0].toUpperCase() ?? '';
}
