import { useWindowDimensions } from 'react-native';

const WIDEST = 480;

/** How wide a picture for customers is. On tablets and in browsers it stays as wide as on a big phone. */
export const posterWidth = (windowWidth: number) => Math.min(windowWidth, WIDEST);

export const usePosterWidth = () => posterWidth(useWindowDimensions().width);
