import {TextLink} from '@src/components/controls/TextLink';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import type {PlainTranslationPath} from '@src/languages/types';
import {getFullStop} from '@src/libs/formats/Localize';
import Navigation from '@src/libs/Navigation/Navigation';
import {getConnectedIntegration} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/** Says that a list comes from the workspace's accounting service, and leads to its settings. */
export function ImportedFromAccounting({policy, text}: {policy: Policy | undefined; text: PlainTranslationPath}) {
    const {translate} = useLocalize();
    const connection = getConnectedIntegration(policy);
    const name = connection ? CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[connection] : '';
    return (
        <>
            {translate(text)}{' '}
            <TextLink style={{font: 'inherit'}} onPress={() => Navigation.navigate(ROUTES.POLICY_ACCOUNTING.getRoute(policy?.id ?? ''))}>
                {`${name} ${translate('workspace.accounting.settings')}`}
            </TextLink>
            {getFullStop()}
        </>
    );
}
