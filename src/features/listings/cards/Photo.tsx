import { Image } from '#/components/kit';

/** A picture of the marketplace, over whatever shows until it has come. */
export function Photo({ address }: { address: string }) {
  // A row that is used again must not show its former car meanwhile.
  return <Image source={address} recyclingKey={address} size="full" position="absolute" />;
}
