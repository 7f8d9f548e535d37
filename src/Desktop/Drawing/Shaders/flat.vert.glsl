#version 330
layout(location=0) in vec3 corner;
layout(location=1) in vec2 uv;
layout(location=2) in vec4 paint;    // premultiplied; alpha 0 glows
layout(location=3) in vec4 form;     // see the other half

uniform mat4 view;
uniform float lift, strength;

out vec2 at;
out vec4 colour;
flat out vec4 kind;

void main()
{
    at = uv;
    colour = paint * strength;
    kind = form * 255.0;
    gl_Position = view * vec4(corner.xy, corner.z - lift, 1.0);
}
