import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type PointerEvent } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { MapProps, MapRegion } from './types';

// Leaves room around the region, so that a marker on its edge is whole.
const REGION_SHARE = 0.8;
const STREETS_SIZE = 320;
const DRAG_THRESHOLD = 4;
const ZOOMS = [
  { label: 'Zoom in', sign: '+', factor: 0.5 },
  { label: 'Zoom out', sign: '−', factor: 2 },
];
const STREETS = `url("data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="320" fill="none"><path fill="#eef0eb" d="M0 0h320v320H0z"/><path fill="#cfe6c8" d="M44 44h72v72H44zM204 204h72v52h-72z"/><ellipse cx="80" cy="250" rx="28" ry="18" fill="#bcdcf2"/><path stroke="#fff" stroke-width="4" d="M40 0v320M120 0v320M280 0v320M0 40h320M0 120h320M0 280h320"/><path stroke="#fbe7b2" stroke-width="7" d="M200 0v320M0 200h320"/></svg>`,
)}")`;

/** A drawn town in place of map tiles. Markers lie where they belong, and it pans and zooms. */
export function PlatformMap(props: MapProps) {
  const { ref, initialRegion, markers, onPress, onMapReady, onRegionChange, onRegionChangeComplete } = props;
  const [region, setRegion] = useState(initialRegion);
  const [streetsOffset, setStreetsOffset] = useState({ x: 0, y: 0 });
  const [streetsSize, setStreetsSize] = useState(STREETS_SIZE);
  const drag = useRef<{ x: number; y: number; hasMoved: boolean }>(null);

  const reportReady = useEffectEvent(() => onMapReady?.());
  useEffect(() => reportReady(), []);

  function moveTo(next: MapRegion) {
    setRegion(next);
    onRegionChange?.(next);
  }

  function jumpTo(next: MapRegion, isGesture: boolean) {
    moveTo(next);
    onRegionChangeComplete?.(next, { isGesture });
  }

  useImperativeHandle(ref, () => ({ animateToRegion: (next) => jumpTo(next, false) }));

  function onPointerDown({ currentTarget, pointerId, clientX, clientY }: PointerEvent) {
    currentTarget.setPointerCapture(pointerId);
    drag.current = { x: clientX, y: clientY, hasMoved: false };
  }

  function onPointerMove({ currentTarget, clientX, clientY }: PointerEvent) {
    if (!drag.current) return;
    const dx = clientX - drag.current.x;
    const dy = clientY - drag.current.y;
    if (!drag.current.hasMoved && Math.hypot(dx, dy) < DRAG_THRESHOLD) return;
    drag.current = { x: clientX, y: clientY, hasMoved: true };
    setStreetsOffset(({ x, y }) => ({ x: x + dx, y: y + dy }));
    moveTo({
      ...region,
      latitude: region.latitude + (dy / currentTarget.clientHeight / REGION_SHARE) * region.latitudeDelta,
      longitude: region.longitude - (dx / currentTarget.clientWidth / REGION_SHARE) * region.longitudeDelta,
    });
  }

  function onPointerUp() {
    if (drag.current?.hasMoved) onRegionChangeComplete?.(region, { isGesture: true });
    else if (drag.current) onPress?.();
    drag.current = null;
  }

  function zoomBy(factor: number) {
    setStreetsSize(streetsSize / factor);
    jumpTo(
      { ...region, latitudeDelta: region.latitudeDelta * factor, longitudeDelta: region.longitudeDelta * factor },
      true,
    );
  }

  return (
    <View style={[styles.map, props.style]} testID={props.testID} onLayout={props.onLayout}>
      <div
        onPointerDown={onPointerDown}
        onPointerMove={onPointerMove}
        onPointerUp={onPointerUp}
        style={{
          position: 'absolute',
          inset: 0,
          cursor: 'grab',
          touchAction: 'none',
          background: `${STREETS} ${streetsOffset.x}px ${streetsOffset.y}px / ${streetsSize}px`,
        }}
      />
      {markers.map((marker) => {
        const left = 50 + ((marker.longitude - region.longitude) / region.longitudeDelta) * 100 * REGION_SHARE;
        const top = 50 - ((marker.latitude - region.latitude) / region.latitudeDelta) * 100 * REGION_SHARE;
        if (Math.max(Math.abs(left - 50), Math.abs(top - 50)) > 50) return null;
        return (
          <Pressable
            key={marker.key}
            role={marker.onPress ? 'button' : 'img'}
            focusable={Boolean(marker.onPress)}
            aria-label={marker.label}
            testID={marker.testID}
            onPress={marker.onPress}
            style={[styles.target, styles.marker, { left: `${left}%`, top: `${top}%` }]}
          >
            {marker.content ?? <View style={styles.pin} />}
          </Pressable>
        );
      })}
      <View style={styles.zoom}>
        {ZOOMS.map(({ label, sign, factor }) => (
          <Pressable key={label} role="button" aria-label={label} onPress={() => zoomBy(factor)} style={styles.target}>
            <Text style={styles.zoomSign}>{sign}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  map: { overflow: 'hidden' },
  target: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  marker: { position: 'absolute', transform: [{ translateX: '-50%' }, { translateY: '-50%' }] },
  pin: { width: 20, height: 20, borderWidth: 3, borderColor: '#fff', borderRadius: 10, backgroundColor: '#c5221f' },
  zoom: {
    position: 'absolute',
    top: 8,
    left: 8,
    borderRadius: 8,
    backgroundColor: '#fff',
    boxShadow: '0 1px 4px #0004',
  },
  zoomSign: { fontSize: 22, color: '#3c4043' },
});
