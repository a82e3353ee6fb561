export function VideoPage({ videoId }: { videoId: string }) {
  return (
    <iframe
      title="video"
      src={`https://www.youtube.com/embed/${encodeURIComponent(videoId)}?rel=0`}
      allow="fullscreen; encrypted-media; picture-in-picture"
      style={{ border: 0, width: '100%', height: '100%' }}
    />
  );
}
