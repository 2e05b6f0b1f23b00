import { useState } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { t } from '@/translations/i18n';
import type { MediaItem, MediaValue } from '../MediaItem';
import { DraggableTile } from './DraggableTile';
import { ImageBox } from './ImageBox';
import { MediaPlaceholder } from './MediaPlaceholder';
import { makeTileGrid } from './tileGrid';
import { VideoBox } from './VideoBox';

type Props = {
  media: MediaValue;
  onRemove: (file: MediaItem) => void;
  onMove: (from: number, to: number) => void;
};

const coverLabel = (index: number) => (index === 0 ? t('addListing:cover') : undefined);

/** The photos, to be put in order by dragging them, and after them the films. */
export const DraggableMediaList = ({ media: { images, videos }, onRemove, onMove }: Props) => {
  const [width, setWidth] = useState(0);
  const [draggedIndex, setDraggedIndex] = useState<number>();
  const finger = useSharedValue({ x: 0, y: 0 });
  const followFinger = useAnimatedStyle(() => ({
    transform: [{ translateX: finger.get().x }, { translateY: finger.get().y }],
  }));
  const grid = makeTileGrid(width);
  const count = images.length + videos.length;
  const { size } = grid;
  const dragged = draggedIndex === undefined ? undefined : images[draggedIndex];
  const frame = (index: number) => ({ ...grid.placeOf(index), width: size, height: size });

  return (
    <View
      style={{ height: width ? grid.heightOf(count) : undefined }}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width === 0 && <MediaPlaceholder count={count} />}
      {width > 0 &&
        images.map((file, index) => (
          <DraggableTile
            key={file.internalId}
            style={[frame(index), { opacity: index === draggedIndex ? 0.5 : 1 }]}
            finger={finger}
            onStart={() => setDraggedIndex(index)}
            onEnd={(x, y) => {
              setDraggedIndex(undefined);
              const { left, top } = grid.placeOf(index);
              const target = grid.indexAt(left + x, top + y, images.length);
              if (target !== undefined && target !== index) onMove(index, target);
            }}
          >
            <ImageBox
              file={file}
              index={index}
              label={coverLabel(index)}
              onRemove={dragged ? undefined : onRemove}
              onMakeCover={index > 0 ? () => onMove(index, 0) : undefined}
            />
          </DraggableTile>
        ))}
      {width > 0 &&
        videos.map((file, index) => (
          <View key={file.internalId} className="absolute" style={frame(images.length + index)}>
            <VideoBox file={file} onRemove={onRemove} />
          </View>
        ))}
      {dragged && draggedIndex !== undefined && (
        <Animated.View
          pointerEvents="none"
          className="absolute z-10 rounded-[10px] border-2 border-action-primary"
          style={[frame(draggedIndex), followFinger]}
        >
          <ImageBox file={dragged} index={draggedIndex} label={coverLabel(draggedIndex)} />
        </Animated.View>
      )}
    </View>
  );
};
