/** As a film is asked for: browsers turn a drawn stream black that is cut to another shape. */
const SIZE = { width: 1280, height: 720 };
const FRAMES_PER_SECOND = 15;

/** A clock on moving ground, so that each photo can be told from the others. */
export function drawnPicture(): MediaStream {
  const canvas = document.createElement("canvas");
  Object.assign(canvas, SIZE);
  const pen = canvas.getContext("2d");
  const stream = canvas.captureStream(FRAMES_PER_SECOND);

  const timer = setInterval(() => {
    if (!pen || stream.getTracks().every(({ readyState }) => readyState === "ended")) {
      clearInterval(timer);
      return;
    }
    const now = new Date();
    pen.fillStyle = `hsl(${(now.getTime() / 50) % 360} 35% 45%)`;
    pen.fillRect(0, 0, SIZE.width, SIZE.height);
    pen.fillStyle = "#fff";
    pen.textAlign = "center";
    pen.font = "56px sans-serif";
    pen.fillText("模拟相机", SIZE.width / 2, SIZE.height / 2 - 50);
    pen.fillText(now.toLocaleTimeString("zh-CN"), SIZE.width / 2, SIZE.height / 2 + 50);
  }, 1000 / FRAMES_PER_SECOND);
  return stream;
}

/** One low note. */
export function hummedSound(): MediaStream {
  const context = new AudioContext();
  const voice = new OscillatorNode(context, { frequency: 220 });
  const target = context.createMediaStreamDestination();
  voice.connect(new GainNode(context, { gain: 0.2 })).connect(target);
  voice.start();
  return target.stream;
}
