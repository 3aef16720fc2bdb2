import { tellRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';

/** The hub reloads its clients only when it is told to: some were added, corrected or seen. */
export const outdateHub = () => tellRoute(Routes.DASHBOARD, { refreshList: true });
