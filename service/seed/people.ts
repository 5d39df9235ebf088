/*
 * Lists the people that the seed may name, under the short keys that other seed data uses for
 * owners, members and message writers. plantCompany stops with an error on a name that the
 * company's people lack, so renaming a key means renaming its uses too. Account IDs have to be
 * unique, because the personal details are keyed by them and a repeated one would leave just the
 * later person. The first word of a name becomes the first name and the rest the last name.
 * Someone without a timezone gets an automatic one, with Europe/Oslo selected.
 */
import CONST from '@src/constants/CONST';
import type {SeedPerson} from './format';

/**
 * The domain of the 24 studio logins; the last three entries have logins from elsewhere.
 * Workspaces key their employees by login, so a change here changes those keys as well.
 */
const STUDIO = 'harborandpine.studio';

/** The 24 people of the studio, a customer, the support agent, and the approver who takes practice receipts. */
export const people: Record<string, SeedPerson> = {
    ilse: {
        accountID: 5101,
        login: `ilse@${STUDIO}`,
        name: 'Ilse Brandt',
        pronouns: '__predefined_sheHerHers',
        timezone: 'Europe/Oslo',
        status: {emojiCode: '🌲', text: 'Back on Monday'},
    },
    zofia: {accountID: 5102, login: `zofia@${STUDIO}`, name: 'Zofia Wójcik', timezone: 'Europe/Warsaw'},
    tomas: {accountID: 5103, login: `tomas@${STUDIO}`, name: 'Tomás Peña', timezone: 'Europe/Madrid'},
    amelie: {accountID: 5104, login: `amelie@${STUDIO}`, name: 'Amélie Rousseau', timezone: 'Europe/Paris'},
    jonas: {accountID: 5105, login: `jonas@${STUDIO}`, name: 'Jonas Brückner', timezone: 'Europe/Berlin'},
    ngozi: {accountID: 5106, login: `ngozi@${STUDIO}`, name: 'Ngozi Adeyemi', timezone: 'Africa/Lagos'},
    priya: {accountID: 5107, login: `priya@${STUDIO}`, name: 'Priya Raman', timezone: 'Europe/Oslo'},
    lena: {accountID: 5108, login: `lena@${STUDIO}`, name: 'Lena Vos', timezone: 'Europe/Amsterdam'},
    mateus: {accountID: 5109, login: `mateus@${STUDIO}`, name: 'Mateus Lima'},
    sigrid: {accountID: 5110, login: `sigrid@${STUDIO}`, name: 'Sigrid Dahl'},
    yuki: {accountID: 5111, login: `yuki@${STUDIO}`, name: 'Yuki Arai'},
    omar: {accountID: 5112, login: `omar@${STUDIO}`, name: 'Omar Haddad'},
    freya: {accountID: 5113, login: `freya@${STUDIO}`, name: 'Freya Lund'},
    tariq: {accountID: 5114, login: `tariq@${STUDIO}`, name: 'Tariq Aziz'},
    elin: {accountID: 5115, login: `elin@${STUDIO}`, name: 'Elin Berg'},
    marco: {accountID: 5116, login: `marco@${STUDIO}`, name: 'Marco Ferri'},
    hanna: {accountID: 5117, login: `hanna@${STUDIO}`, name: 'Hanna Koski'},
    david: {accountID: 5118, login: `david@${STUDIO}`, name: 'David Osei'},
    ruth: {accountID: 5119, login: `ruth@${STUDIO}`, name: 'Ruth Keller'},
    noor: {accountID: 5120, login: `noor@${STUDIO}`, name: 'Noor Bakker'},
    pavel: {accountID: 5121, login: `pavel@${STUDIO}`, name: 'Pavel Novák'},
    ines: {accountID: 5122, login: `ines@${STUDIO}`, name: 'Inês Duarte'},
    kwame: {accountID: 5123, login: `kwame@${STUDIO}`, name: 'Kwame Boateng'},
    astrid: {accountID: 5124, login: `astrid@${STUDIO}`, name: 'Astrid Moen'},
    mira: {accountID: 5201, login: 'mira@lumenprint.example', name: 'Mira Solberg'},
    valetor: {accountID: CONST.ACCOUNT_ID.VALETOR, login: CONST.EMAIL.VALETOR, name: CONST.VALETOR_DISPLAY_NAME},
    quillby: {accountID: CONST.ACCOUNT_ID.MANAGER_QUILLBY, login: CONST.EMAIL.MANAGER_QUILLBY, name: 'Manager Quillby'},
};
