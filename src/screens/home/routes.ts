import { backHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';
import { Home } from './Home';
import { PdfViewer } from './PdfViewer';
import { ComingSoon } from './ComingSoon';

declare module '@/navigation/types' {
  interface RouteParams {
    PdfViewer: { pdf?: string };
  }
}

export const homeRoutes: RouteTable = {
  Home: { screen: () => Home },
  PdfViewer: { screen: () => PdfViewer, header: backHeader('') },
  ComingSoon: { screen: () => ComingSoon, header: backHeader('Coming Soon') },
};
