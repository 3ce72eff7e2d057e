/*
 * Builds the tab bar icons in pairs, an outline and a filled version, from one drawing function
 * per tab. The function runs twice at load with different brushes, the results go through drawing,
 * and a wrapper then makes stroke and fill the same colour at render time. Because of that, inner
 * lines of a filled icon need a colour of their own or they would vanish into the body.
 */
import type { ReactNode } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';
import { Color } from '@/component/ui/theme/colors';
import { type Drawing, drawing } from './drawing';

/**
 * An absent field means inherit: without body the shape takes the icon's fill, and without detail
 * a line takes its stroke.
 */
type Brush = { body?: 'none'; detail?: string };

/** The tab bar gives its icons one fill; the outline follows it. */
const inOneColor = (Shape: Drawing): Drawing => {
  // Fill and stroke come after the spread, so a stroke passed by the caller is overridden.
  const Tab: Drawing = ({ fill = Color.GRAY_DARK, ...rest }) => <Shape {...rest} fill={fill} stroke={fill} />;
  return Tab;
};

/**
 * The outline brush empties the bodies; the filled one leaves them to inherit and paints the
 * details white.
 */
const tab = (name: string, draw: (brush: Brush) => ReactNode) => ({
  outline: inOneColor(drawing(`${name}Outline`, draw({ body: 'none' }))),
  filled: inOneColor(drawing(`${name}Filled`, draw({ detail: Color.WHITE }))),
});

/**
 * Adds the stroke prop only when a colour is given, otherwise the line inherits the outline
 * colour.
 */
const line = (d: string, stroke?: string) => <Path d={d} fill="none" {...(stroke && { stroke })} />;

/**
 * In truckPosting, body && Color.TRANSPARENT gives transparent wheels for the outline, where body
 * is 'none', and undefined for the filled icon, so those wheels inherit the fill. Parts guarded by
 * detail, such as the glint in search, appear only in the filled version.
 */
export const tabIcons = {
  dashboard: tab('Dashboard', ({ body }) => (
    <>
      <Rect fill={body} height={8.5} rx={1.5} width={7.2} x={3.5} y={3.5} />
      <Rect fill={body} height={5.3} rx={1.5} width={7.2} x={13.3} y={3.5} />
      <Rect fill={body} height={5.3} rx={1.5} width={7.2} x={3.5} y={15.2} />
      <Rect fill={body} height={8.5} rx={1.5} width={7.2} x={13.3} y={12} />
    </>
  )),
  search: tab('Search', ({ body, detail }) => (
    <>
      <Circle cx={10.8} cy={10.8} fill={body} r={7} />
      {line('M16 16l4.8 4.8')}
      {detail && line('M7.3 10.8a3.5 3.5 0 0 1 3.5-3.5', detail)}
    </>
  )),
  myLoads: tab('MyLoads', ({ body, detail }) => (
    <>
      <Path d="M12 3 20 7.3v9.4L12 21l-8-4.3V7.3Z" fill={body} />
      {line('M4.5 7.5l7.5 4.1 7.5-4.1M12 11.6v8.7M8 5.2l8 4.2', detail)}
    </>
  )),
  truckPosting: tab('TruckPosting', ({ body, detail }) => (
    <>
      <Path d="M2.5 7A1.2 1.2 0 0 1 3.7 5.8h9.6A1.2 1.2 0 0 1 14.5 7v10.2h-12Z" fill={body} />
      <Path d="M14.5 9.5h3.3a1.2 1.2 0 0 1 1 .5l2.4 3.3a1.2 1.2 0 0 1 .3.8v3.1h-7Z" fill={body} />
      {detail && line('M14.5 7v10', detail)}
      <Circle cx={7} cy={17.4} fill={body && Color.TRANSPARENT} r={2} {...(detail && { stroke: detail })} />
      <Circle
        cx={17.4}
        cy={17.4}
        fill={body && Color.TRANSPARENT}
        r={2}
        {...(detail && { stroke: detail })}
      />
    </>
  )),
  messages: tab('Messages', ({ body, detail }) => (
    <>
      <Path
        d="M5.3 4.5h13.4A1.8 1.8 0 0 1 20.5 6.3v8.4a1.8 1.8 0 0 1-1.8 1.8h-6L8.2 20.3v-3.8H5.3a1.8 1.8 0 0 1-1.8-1.8V6.3a1.8 1.8 0 0 1 1.8-1.8Z"
        fill={body}
      />
      {line('M7.5 8.8h9M7.5 12.2h5.5', detail)}
    </>
  )),
  more: tab('More', ({ body, detail }) => (
    <>
      <Circle cx={12} cy={12} fill={body} r={8.8} />
      {line('M8 12h.01M12 12h.01M16 12h.01', detail)}
    </>
  )),
};
