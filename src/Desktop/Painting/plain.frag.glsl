#version 330
in vec4 a;
flat in vec4 m;
out vec4 colour;

void main() { colour = a * m.y; }
