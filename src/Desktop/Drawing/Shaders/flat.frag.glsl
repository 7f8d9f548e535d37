#version 330
in vec2 at;
in vec4 colour;

uniform sampler2D pictures;
out vec4 pixel;

void main() { pixel = texture(pictures, at) * colour; }
