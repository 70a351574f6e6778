import { View } from 'react-native';

import { getBuildUrl } from '../buildConfiguration';
import { platformText } from '../texts';
import { PlayerPage } from './PlayerPage';

interface EmbeddedVideoProps {
  videoId: string;
  width: number;
  height: number;
  autoplay?: boolean;
}

/** A video of the video service that the build names, in the service's own player. */
export function EmbeddedVideo({ videoId, width, height, autoplay }: EmbeddedVideoProps) {
  const player = getBuildUrl('videoPlayerUrl');
  if (!player || !/^[\w-]+$/.test(videoId)) return null;

  return (
    <View style={{ width, height, backgroundColor: 'black' }}>
      <PlayerPage
        uri={`${player}/${videoId}?playsinline=1&autoplay=${autoplay ? 1 : 0}`}
        label={platformText('video_player_label')}
      />
    </View>
  );
}
