#version 330
layout(location=0) in vec2 place;
layout(location=1) in vec2 at;
layout(location=2) in vec4 shape;
layout(location=3) in vec2 line;
layout(location=4) in vec4 first;
layout(location=5) in vec4 second;
layout(location=6) in vec4 mode;
uniform mat4 canvas;
out vec2 p;
flat out vec4 k;
flat out vec2 l;
out vec4 a;
out vec4 b;
flat out vec4 m;
flat out vec4 e;    // ways into a sector from its first and its last edge
void main()
{
    p = at; k = shape; l = line; a = first; b = second;
    m = vec4(floor(mode.x * 255.0 + 0.5), mode.yzw);
    e = vec4(cos(shape.z), sin(shape.z), -cos(shape.w), -sin(shape.w));
    gl_Position = canvas * vec4(place, 0.0, 1.0);
}
