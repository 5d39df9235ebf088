import {useRoute} from '@react-navigation/core';
import {withQuery} from '@src/constants/navigation/route';

/** Gives the address of a step of the new task, which still knows where the user came from. */
export function useNewTaskRoute() {
    const {params = {}} = useRoute();
    const backTo = 'backTo' in params && typeof params.backTo === 'string' ? params.backTo : undefined;
    return {backTo, toStep: (route: string) => withQuery(route, {backTo})};
}
