#version 330
in vec3 colour;
uniform float alpha;
out vec4 pixel;

void main() { pixel = vec4(colour, alpha); }
