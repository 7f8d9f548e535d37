#version 330
in vec2 at;
uniform sampler2D picture;
uniform vec2 part;
uniform float light;
out vec4 colour;
void main() { colour = vec4(texture(picture, (at - 0.5) * part + 0.5).rgb * light, 1.0); }
