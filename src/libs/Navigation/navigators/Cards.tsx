import {StackActions} from '@react-navigation/core';
import {useState} from 'react';
import {Card} from './Card';
import {Presentation} from './types';
import type {Scene, StackNavigation} from './types';
import type {useTransitions} from './useTransitions';

/** Screens that lie further down are taken apart, and made again when someone comes back to them. */
const KEPT_COVERED_VIEWS = 4;

type CardsProps = {
    scenes: Scene[];
    /** Position of the shown screen among `scenes`. */
    index: number;
    preloaded?: Scene[];
    transitions: ReturnType<typeof useTransitions>;
    navigation: StackNavigation;
    /** Whether deep histories give up their oldest screens. */
    isHistoryLight?: boolean;
    onClosed?: (scene: Scene) => void;
};

const covers = (scene: Scene) => scene.options.presentation !== Presentation.TRANSPARENT_MODAL;

/** An element that is moved in the page loses its scroll position. So cards stay in the order they came in; covered ones are out of sight anyway. */
class Arrivals {
    #keys: Array<string | null> = [];

    sort<Card extends {key: string | null}>(cards: Card[]): Card[] {
        const keys = cards.map(({key}) => key);
        // A card that is made again lies under those that have stayed.
        const firstKnown = Math.max(
            0,
            keys.findIndex((key) => this.#keys.includes(key)),
        );
        this.#keys = [...new Set([...keys.slice(0, firstKnown), ...this.#keys.filter((key) => keys.includes(key)), ...keys])];
        return cards.toSorted((a, b) => this.#keys.indexOf(a.key) - this.#keys.indexOf(b.key));
    }
}

/** Builds the list of cards of a stack, the lowest first. */
export function Cards({scenes, index, preloaded = [], transitions, navigation, isHistoryLight = false, onClosed}: CardsProps) {
    const {entering, isStill, leaving, finish} = transitions;
    const shown = scenes.slice(0, index + 1);
    const [arrivals] = useState(() => new Arrivals());
    const lowestInSight = shown.findLastIndex((scene) => covers(scene) && scene.key !== entering);

    const handleTransition = (scene: Scene) => (type: 'transitionStart' | 'transitionEnd', closing: boolean) => {
        navigation.emit({type, target: scene.key, data: {closing}});
        if (type === 'transitionEnd') {
            finish(scene.key);
            if (closing) {
                onClosed?.(scene);
            }
        }
    };

    const firstKept = isHistoryLight ? Math.max(0, lowestInSight - KEPT_COVERED_VIEWS) : 0;
    const cards = shown.slice(firstKept).map((scene, position) => (
        <Card
            key={scene.key}
            scene={scene}
            phase={scene.key === entering ? 'entering' : 'standing'}
            isStill={isStill}
            isCovered={position + firstKept < lowestInSight}
            isInert={position + firstKept < index}
            // It names this stack: a question about unsaved changes may hold it up, and sends it again from elsewhere
            onGoBack={() => navigation.dispatch({...StackActions.pop(), target: navigation.getState().key})}
            onTransition={handleTransition(scene)}
        />
    ));
    const standing = arrivals.sort(cards);
    const under = leaving.filter((scene) => scene.isUnder).map((scene) => <Card key={scene.key} scene={scene} phase="standing" isInert />);
    const over = leaving
        .filter((scene) => !scene.isUnder)
        .map((scene) => <Card key={scene.key} scene={scene} phase="leaving" onTransition={handleTransition(scene)} />);
    const waiting = preloaded.map((scene) => <Card key={scene.key} scene={scene} phase="standing" isPreloaded />);
    return [...standing.slice(0, -1), ...under, ...standing.slice(-1), ...over, ...waiting];
}
