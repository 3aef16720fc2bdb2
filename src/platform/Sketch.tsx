import { type ComponentProps, useState } from 'react';
import SketchCanvas from './SketchCanvas';

export type { SketchHandle } from './SketchCanvas';

type Props = Omit<ComponentProps<typeof SketchCanvas>, 'onReady' | 'dom'>;

/**
 * A `SketchCanvas` that fills its parent. A WebView starts with its first props and misses those that come while it
 * loads, such as a picture whose download has just ended: so all are sent again once it listens.
 */
export function Sketch(props: Props) {
  const [starts, setStarts] = useState(0);
  // Reading `starts` makes it a new function, without which the canvas would not be drawn again.
  const sendAgain = async () => setStarts(starts + 1);
  return <SketchCanvas {...props} onReady={sendAgain} dom={{ style: { flex: 1 }, scrollEnabled: false }} />;
}
