/*
 * Holds the Portuguese texts for entering a route by its stops and showing it on a map. mapPending
 * covers three situations: offline, where the map waits for a connection; online, where it is
 * being prepared; and a loading error, which has its own title.
 */
import type {TranslationTable} from '@src/languages/types';

export const distance = {
    addStop: 'Adicionar parada',
    address: 'Endereço',
    centerMap: 'Centralizar o mapa',
    deleteWaypoint: 'Excluir ponto de referência',
    deleteWaypointConfirmation: 'Tem certeza de que deseja excluir este ponto de referência?',
    error: {
        selectSuggestedAddress: 'Por favor, selecione um endereço sugerido ou use a localização atual',
    },
    mapPending: {
        errorSubtitle: 'Ocorreu um erro ao carregar o mapa. Por favor, tente novamente.',
        errorTitle: 'Erro no mapa',
        onlineSubtitle: 'Um momento, estamos preparando o mapa',
        subtitle: 'O mapa será gerado quando você estiver online novamente',
        title: 'Mapa pendente',
    },
    waypointDescription: {
        start: 'Início',
        stop: 'Parada',
    },
} satisfies TranslationTable['distance'];
