import {TextLink} from '@src/components/controls/TextLink';
import {navigateToValetorChat} from '@src/libs/actions/reports/ReportChatActions/navigateToValetorChat';
import type {TagProps} from '../types';

/** Leads to the support chat. It is as large as the words around it. */
export function ValetorLinkRenderer({children}: TagProps) {
    return (
        <TextLink onPress={() => navigateToValetorChat()} style={{fontSize: 'inherit', lineHeight: 'inherit'}}>
            {children}
        </TextLink>
    );
}
