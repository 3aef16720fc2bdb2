// A browser hands no scheme to a page. The local back end's return page posts the address to this channel.
import type * as Native from './incomingAddress';

export const onIncomingAddress: typeof Native.onIncomingAddress = (tell) => {
  const channel = new BroadcastChannel('incoming-address');
  channel.onmessage = ({ data }) => tell(String(data));
  return () => channel.close();
};
