import Player, { type AnimationObject } from 'lottie-react-native';
import { View, type ViewProps } from 'react-native';

export type AnimationDocument = AnimationObject;

export interface LottieViewProps extends ViewProps {
  /** Without a document an empty box is laid out. */
  source?: AnimationDocument;
  /** Otherwise the last picture stands still. */
  autoPlay?: boolean;
  loop?: boolean;
}

/** Plays a vector animation. */
export function LottieView({ source, autoPlay = false, loop = false, ...rest }: LottieViewProps) {
  if (!source) return <View {...rest} />;
  return (
    <Player
      key={String(autoPlay)}
      source={source}
      autoPlay={autoPlay}
      loop={loop}
      progress={autoPlay ? 0 : 1}
      cacheComposition={false}
      {...rest}
    />
  );
}
