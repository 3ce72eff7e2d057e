import { Canvas } from '../images/canvas';

const desk = [121, 92, 66] as const;
const sheet = [250, 249, 244] as const;
const ink = [70, 74, 84] as const;
const stamp = [186, 62, 54] as const;

/** As a driver takes it: a sheet of paper on the passenger's seat. */
export const photographPaper = (lines: number): Buffer => {
  const canvas = new Canvas(900, 1200, desk);
  canvas.polygon([[96, 70], [812, 96], [790, 1130], [72, 1098]], sheet); // prettier-ignore
  canvas.line([[160, 160], [480, 172]], 16, ink); // prettier-ignore
  for (let index = 0; index < lines; index++) {
    const y = 240 + index * 44;
    canvas.line([[150, y], [430 + ((index * 137) % 250), y + 10]], 5, ink); // prettier-ignore
  }
  canvas.disc([640, 960], 84, stamp);
  canvas.disc([640, 960], 74, sheet);
  canvas.line([[590, 970], [625, 1000], [695, 920]], 12, stamp); // prettier-ignore
  return canvas.toPng();
};
