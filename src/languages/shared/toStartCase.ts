/** "customFields" and "custom fields" both become "Custom Fields". */
export function toStartCase(text: string) {
    return text
        .replace(/['’]/g, '')
        .replace(/(\p{Ll})(\p{Lu})|(\p{L})(\d)|(\d)(?=\p{L})/gu, '$1$3$5 $2$4')
        .split(/[^\p{L}\p{N}]+/u)
        .filter(Boolean)
        .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
        .join(' ');
}
