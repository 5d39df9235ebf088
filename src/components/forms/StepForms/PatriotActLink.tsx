import {icons} from '@src/assets/icons';
import type {StyleProp} from '@src/styles';
import {WhyLink} from './WhyLink';

/** Leads to the law that makes these questions necessary. */
export function PatriotActLink({containerStyles}: {containerStyles?: StyleProp}) {
    return <WhyLink icon={icons['question-mark']} text="additionalDetailsStep.helpLink" containerStyles={containerStyles} />;
}
