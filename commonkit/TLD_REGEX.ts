import topLevelDomains from 'tlds';

function asciiForm(name: string): string {
    return /^[a-z]+$/.test(name) ? name : new URL(`http://x.${name}`).hostname.slice(2);
}

/** All top-level domains in ASCII form, longest first, to be placed inside an alternation. */
export const TLD_REGEX = topLevelDomains
    .map((name) => asciiForm(name).toUpperCase())
    .toSorted((a, b) => b.length - a.length || (a < b ? -1 : 1))
    .join('|');
