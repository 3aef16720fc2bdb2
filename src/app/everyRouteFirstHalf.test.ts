import { openRoutes } from '../../tests/android/everyRoute';

openRoutes(0);
