import {Str} from '@commonkit/str';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {translateLocal} from '@src/libs/formats/Localize';
import {isDomainPublic} from '@src/libs/people/LoginUtils';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {getCurrentUserEmail} from '@src/libs/reports/ReportUtils/store';

/** A name may have been proposed in any language, and only the texts of the present one are loaded. */
const WORDS_FOR_WORKSPACE = [
    'Workspace',
    'Arbeitsbereich',
    'Espace de travail',
    'Espacio de trabajo',
    'Espaço de trabalho',
    'Spazio di lavoro',
    'Werkruimte',
    'Przestrzeń robocza',
    'ワークスペース',
    '工作区',
];

const escapePattern = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`);

/** A workspace is named after its owner's company, or after the owner where the address says nothing about a company. */
function getBaseName(login: string, user: string, domain: string): string {
    const displayName = personalDetailsForLogin(login)?.displayName?.trim();
    // Until people give a name they are called by their login
    const name = displayName && displayName.toLowerCase() !== login.toLowerCase() ? displayName : user;
    return Str.UCFirst(isDomainPublic(domain.toLowerCase()) ? name : (domain.split('.')[0] ?? ''));
}

/** A name for somebody's next workspace that none of theirs has yet. */
export function generateDefaultWorkspaceName(email = ''): string {
    const login = email || getCurrentUserEmail();
    const [user, domain, ...rest] = login.split('@');
    if (!user || !domain || rest.length > 0) {
        return '';
    }
    const isPhone = `@${domain}` === CONST.SMS.DOMAIN;
    const userName = isPhone ? translateLocal('workspace.new.myGroupWorkspace') : getBaseName(login, user, domain);
    const name = escapePattern(userName);
    // Some languages put the name between the word and the number, Spanish puts it after both.
    const pattern = isPhone
        ? new RegExp(String.raw`^${name}\s*(\d+)?$`, 'i')
        : new RegExp(String.raw`(?=.*${name}).*(?:${WORDS_FOR_WORKSPACE.join('|')})(?:\D*?${name})?\s*(\d+)?`, 'i');

    const numbers = Object.values(Lodex.getCached(LODEXKEYS.DARUZUZION.POLICY) ?? {}).flatMap((policy) => {
        const match = pattern.exec(policy?.name ?? '');
        return match ? [Number(match[1] ?? 0)] : [];
    });
    const workspaceNumber = numbers.length > 0 ? Math.max(...numbers) + 1 : undefined;
    return isPhone
        ? translateLocal('workspace.new.myGroupWorkspace', {workspaceNumber})
        : translateLocal('workspace.new.workspaceName', {userName, workspaceNumber});
}
