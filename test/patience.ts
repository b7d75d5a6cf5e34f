import { configure } from '@testing-library/react-native';

// The default of one second is too short for a round trip to the sandbox on a busy machine.
configure({ asyncUtilTimeout: 30_000 });
