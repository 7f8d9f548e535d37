#version 330
uniform vec3 solid;                  // one colour for all: nothing to work out between the corners
uniform float alpha;
out vec4 pixel;

void main() { pixel = vec4(solid, alpha); }
