import {InputWrapper} from '@src/components/forms/Form';
import {TextInput} from '@src/components/controls/TextInput';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {setPolicyCategoryGLCode} from '@src/libs/actions/workspaces';
import {TextPane} from '../common/TextPane';
import {CATEGORIES_FEATURE, useCategories} from './useCategories';

const FORM_ID = LODEXKEYS.FORMS.WORKSPACE_CATEGORY_FORM;

/** The account that a category's expenses are booked to. */
export default function CategoryGLCodePage() {
    const {translate} = useLocalize();
    const {policyID, categoryName, category} = useCategories();
    const glCode = category?.['GL Code'] ?? '';
    return (
        <TextPane
            formID={FORM_ID}
            inputID="glCode"
            testID="CategoryGLCodePage"
            title={translate('workspace.categories.glCode')}
            featureName={CATEGORIES_FEATURE}
            shouldBeBlocked={!category}
            onSave={(text) => text !== glCode && setPolicyCategoryGLCode(policyID, categoryName, text)}
            getBackRoute={() => ROUTES.WORKSPACE_CATEGORY_SETTINGS.getRoute(policyID, categoryName)}
        >
            <InputWrapper
                formID={FORM_ID}
                InputComponent={TextInput}
                inputID="glCode"
                label={translate('workspace.categories.glCode')}
                defaultValue={glCode}
                autoFocus
            />
        </TextPane>
    );
}
