let isSupported: boolean | undefined;

/** Whether flag emoji render; some systems draw letters or empty boxes instead. */
export function hasFlags() {
  isSupported ??= drawsColour('🇮🇩');
  return isSupported;
}

function drawsColour(text: string) {
  const size = 20;
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = size;
  const pen = canvas.getContext('2d', { willReadFrequently: true });
  if (!pen) return false;
  pen.font = `${size}px sans-serif`;
  pen.fillText(text, 0, size - 4);
  const { data } = pen.getImageData(0, 0, size, size);
  // Fallback letters and boxes are black, so a red pixel means that the flag was drawn.
  return data.some((level, at) => at % 4 === 0 && level > 128);
}
