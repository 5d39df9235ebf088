/*
 * Renders a translated sentence with the name of the connected service and a link to the
 * workspace's accounting page. It takes on the font and colour of the text around it.
 */
import {RenderHTML} from '@src/components/reports/RenderHTML';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {getConnectedIntegration} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {getLinkTo} from './getLinkTo';

interface ImportedFromAccountingProps {
    policy: Policy | undefined;
    text: `workspace.${'categories' | 'reportFields' | 'tags' | 'taxes'}.importedFromAccountingSoftware`;
}

/** Says that a list comes from the workspace's accounting service, and leads to its settings. */
export function ImportedFromAccounting({policy, text}: ImportedFromAccountingProps) {
    const {translateHTML} = useLocalize();
    const connection = getConnectedIntegration(policy);
    // Without a connection the name is left empty and the sentence is still rendered, so callers
    // decide when to show it.
    const connectionName = connection ? CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[connection] : '';
    const settingsLink = getLinkTo(ROUTES.POLICY_ACCOUNTING.getRoute(policy?.id ?? ''));
    return <RenderHTML html={translateHTML(text, {connectionName, settingsLink})} style={{font: 'inherit', color: 'inherit'}} />;
}
