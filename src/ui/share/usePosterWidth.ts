import { useWindowDimensions } from 'react-native';

const WIDEST = 480;

/** The width of a poster for customers. On tablets and in browsers it is limited to that of a large phone. */
export const posterWidth = (windowWidth: number) => Math.min(windowWidth, WIDEST);

export const usePosterWidth = () => posterWidth(useWindowDimensions().width);
