// The colours that all pictures share. A pair is a gradient, from top left to bottom right.
export const base = '#3A74FF';
export const blue = ['#6AA0FF', '#3A74FF'];
export const sky = ['#7CD0FF', '#2F9BFF'];
export const teal = ['#5FE0C4', '#17B59A'];
export const green = ['#7BE0A0', '#27B96A'];
export const gold = ['#FFDF7E', '#FFB02E'];
export const orange = ['#FFB077', '#FF7A3D'];
export const red = ['#FF8E7A', '#F5504B'];
export const pink = ['#FFA3BE', '#F4628F'];
export const violet = ['#B7A4FF', '#7D62F5'];
export const grey = ['#C3CBD9', '#97A2B6'];

export const ink = '#2B2B2B';
export const faint = '#8E97A8';
export const night = '#D1D1D1';
export const white = '#FFFFFF';
