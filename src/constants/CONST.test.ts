/*
 * Checks the parts of CONST that are easy to break unnoticed: the list of system accounts, the
 * patterns and the postal codes. Most patterns are tried with texts just inside and just outside
 * their limits. The system accounts depend on the build's settings, so they are also loaded a
 * second time under a stubbed global.
 */
import {afterEach, describe, expect, it, vi} from 'vitest';
import CONST from './CONST';
import {COUNTRY_ZIP_REGEX_DATA} from './const/postalCodes';
import {ALL_COUNTRIES} from './const/countryNames';

const {REGEX, EU_REGISTRATION_NUMBER_REGEX: REGISTRATION} = CONST;

describe('system accounts', () => {
    // Takes away the stubbed settings and the modules loaded under them, so that neither reaches a
    // later test.
    afterEach(() => {
        vi.unstubAllGlobals();
        vi.resetModules();
    });

    it('leave out accounts that the service does not have, until a deployment names them', async () => {
        expect(CONST.TALLIVO_ACCOUNT_IDS).toHaveLength(14);
        // An account without a number must not stand in the list at all, not even as an empty
        // entry.
        expect(CONST.TALLIVO_ACCOUNT_IDS).not.toContain(CONST.ACCOUNT_ID.NOTIFICATIONS);

        // CONST was already loaded by the import at the top, and without this the import below
        // would return that same object.
        vi.resetModules();
        vi.stubGlobal('__BUILD_ENV__', {TALLIVO_ACCOUNT_ID_HELP: '12345'});
        const {default: deployed} = await import('./CONST');
        // The setting arrives as the text "12345" and is listed as a number, which takes the list
        // from 14 to 15.
        expect(deployed.TALLIVO_ACCOUNT_IDS).toHaveLength(15);
        expect(deployed.TALLIVO_ACCOUNT_IDS).toContain(12345);
    });
});

describe('patterns', () => {
    // Each row has a name, a pattern, the texts it accepts and those it refuses. Many pairs sit on
    // a limit: a phone number has 4 to 17 digits, so 3 and 18 are refused, and a room name may
    // have 100 characters after its # but not 101.
    it.each<[string, RegExp, string[], string[]]>([
        ['phone number', REGEX.PHONE_NUMBER, ['+1234', '12345678901234567'], ['+123', '123456789012345678']],
        ['digits and plus', REGEX.DIGITS_AND_PLUS, ['', '+', '+49'], ['4+9', '49 ']],
        ['whole social security number', REGEX.SSN_FULL_NINE, ['123450000'], ['000012345', '12345678']],
        ['card expiry', REGEX.CARD_EXPIRATION_DATE, ['0125', '01/25', '01-2025'], ['1325', '01//25', '0025']],
        ['room name', REGEX.ROOM_NAME, ['#café-1', `#${'a'.repeat(100)}`], ['#Café', `#${'a'.repeat(101)}`, 'cafe', '#']],
        ['Austrian company', REGISTRATION.AT, ['fn123456a', 'FN123456'], ['FN12345']],
        ['Bulgarian company', REGISTRATION.BG, ['123456789', '1234567890123'], ['123456789AB', '1234567890']],
        ['Italian company', REGISTRATION.IT, ['MI-1', 'R1', '12345678901'], ['MI-', '1234567890']],
        ['generic postal code', CONST.GENERIC_ZIP_CODE_REGEX, ['', 'A', 'AB-12', '1234567890'], ['-AB12', 'AB12-', '12345678901', ' AB']],
        ['magic code', CONST.VALIDATE_CODE_REGEX_STRING, ['123456', 'ABCDEFGHI'], ['1234567', 'ABCDEFGH', 'abcdefghi']],
        [
            'distance merchant',
            REGEX.DISTANCE_MERCHANT,
            ['12.5 mi @ $0.67 / mi', '3 km @ -(€ 0.30) / km', '3 km @ F\u202FCFA 225.00 / km'],
            ['mi @ $0.67 / mi'],
        ],
        ['post-office box', REGEX.PO_BOX, ['P.O. Box 123', 'PO BOX #7', 'Post Office Box 5'], ['12 Boxwood Road']],
        ['report in a path', REGEX.REPORT_ID_FROM_PATH, ['/r/123', '/home/r/5'], ['/search/r/123']],
        [
            'workspace domain',
            REGEX.TALLIVO_POLICY_DOMAIN_NAME,
            ['tallivo-policy12ab.tlvo'],
            ['tallivo-policy.tlvo', 'tallivo-policy12abxtlvo'],
        ],
        ['emoji code being typed', REGEX.EMOJI_SUGGESTIONS, ['hi :smi', ':+1'], [':smile: ', ':']],
    ])('%s', (_name, pattern, accepted, refused) => {
        // Collects the texts that went wrong instead of checking them one by one, so a failure
        // shows exactly which they are. A pattern with the g flag would remember its position
        // between calls of test and make the outcome depend on the order of the texts.
        expect(accepted.filter((text) => !pattern.test(text))).toEqual([]);
        expect(refused.filter((text) => pattern.test(text))).toEqual([]);
    });

    it('find whole emojis with their parts', () => {
        // Holds a family joined from several emojis, a skin tone, a flag of two letters, a keycap
        // and a character from the private area. The bare 1 must not match, though the keycap
        // begins with the same digit.
        const text = 'a👨‍👩‍👧 👍🏽 🇩🇪 1️⃣ 1 ❤️\uE100';
        expect(text.match(REGEX.ALL_EMOJIS)).toEqual(['👨‍👩‍👧', '👍🏽', '🇩🇪', '1️⃣', '❤️', '\uE100']);
        // The separators are part of the result because the pattern captures them. The empty text
        // lies between the space and the emoji that follows it directly.
        expect('ab 👍🏽_c_ d'.split(REGEX.SPACE_OR_EMOJI)).toEqual(['ab', ' ', '', '👍🏽', '_c_', ' ', 'd']);
    });

    it('take the title out of a typed task', () => {
        const pattern = new RegExp(REGEX.TASK_TITLE_WITH_OPTIONAL_SHORT_MENTION);
        // The first group is the title: a mention in front of it is skipped, and a line break
        // inside it is kept.
        expect('[] @anna.b Buy milk\nand bread'.match(pattern)?.[1]).toBe('Buy milk\nand bread');
        expect('[] @anna@tallivo.example Buy milk'.match(pattern)?.[1]).toBe('Buy milk');
        // An @ further on belongs to the title, and so does one that no name follows.
        expect('[] Buy milk @ noon'.match(pattern)?.[1]).toBe('Buy milk @ noon');
        // Without a space after the brackets the text is no task.
        expect('[]Buy milk'.match(pattern)).toBeNull();
    });
});

describe('postal codes', () => {
    it('have samples that their own pattern accepts', () => {
        // A country with a pattern but no samples is wrong too, since samples?.split then yields
        // undefined and its negation is true. A country without a pattern must have no samples.
        const wrong = Object.entries(COUNTRY_ZIP_REGEX_DATA).filter(([, {regex, samples}]) =>
            regex ? !samples?.split(', ').every((sample) => regex.test(sample)) : samples !== undefined,
        );
        expect(wrong).toEqual([]);
        // Both tables must cover the same countries; sorting makes the order of their keys
        // irrelevant.
        expect(Object.keys(COUNTRY_ZIP_REGEX_DATA).sort()).toEqual(Object.keys(ALL_COUNTRIES).sort());
    });

    it.each([
        ['DE', '1234', false],
        ['HK', '', true],
        ['MT', 'VLT 1117', true],
        ['MT', 'XVLT 1117', false],
        ['GB', 'SW1A', true],
        ['GG', 'GY10 1SF', true],
        ['VI', '00852', false],
    ] as const)('%s: %s', (country, code, isAccepted) => {
        // If a country lost its pattern this would be undefined, which fails the rows that expect
        // false as well.
        expect(COUNTRY_ZIP_REGEX_DATA[country].regex?.test(code)).toBe(isAccepted);
    });
});
