import { StyleSheet } from 'react-native';
import { commonStyles } from '../styles/commonStyles';

const styles = StyleSheet.create({
  ...commonStyles,
  borderBoxShadow: { boxShadow: '0 0 8px #DFDFDF' },
});

/** The styles of the performance tiles and the messages below them. */
export const storePerformanceStyles = () => styles;
