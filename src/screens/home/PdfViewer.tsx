import { lazy, Suspense, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Label, Screen } from '@/components/ui';
import { Color, CommonStyle } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { download } from '@/services/download';

// The PDF library is large, so the browser fetches it only when a document is opened.
const PdfPages = lazy(() => import('@/platform/PdfPages'));

export function PdfViewer() {
  const { pdf } = useParams(Routes.PDF_VIEWER);
  return (
    <Screen showsLoader={false} style={CommonStyle.padder}>
      <Document key={pdf} address={pdf} />
    </Screen>
  );
}

/** A document that cannot be loaded leaves the view empty. */
function Document({ address }: { address?: string }) {
  const [progress, setProgress] = useState(0);
  const [base64, setBase64] = useState<string>();
  const [isLoading, setLoading] = useState(true);

  useEffect(() => {
    const leaving = new AbortController();
    download(address, { signal: leaving.signal, onProgress: setProgress }).then(setBase64, () => setLoading(false));
    return () => leaving.abort();
  }, [address]);

  return (
    <View style={CommonStyle.container}>
      <Suspense>
        {base64 !== undefined && (
          <PdfPages base64={base64} onSettled={async () => setLoading(false)} dom={{ style: { flex: 1 } }} />
        )}
      </Suspense>
      {isLoading && (
        <View style={[StyleSheet.absoluteFill, CommonStyle.contentCenter]}>
          <ActivityIndicator size="large" color={Color.PRIMARY} />
          {progress > 0 && <Label mt={10}>{Math.round(progress * 100)}%</Label>}
        </View>
      )}
    </View>
  );
}
