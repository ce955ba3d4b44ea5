import { configure } from '@testing-library/react-native';

// A screen's code loads when it is first opened, which takes a busy machine a while.
configure({ asyncUtilTimeout: 10_000 });
