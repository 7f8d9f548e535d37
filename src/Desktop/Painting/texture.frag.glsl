#version 330
in vec2 p;
in vec4 a;
in vec4 b;
flat in vec4 m;
uniform sampler2D picture;
out vec4 colour;

// The first part of the shader of all shapes.
void main()
{
    vec4 t = texture(picture, p);
    vec4 faded = vec4(mix(t.rgb, vec3(dot(t.rgb, vec3(0.3, 0.59, 0.11))), m.w), t.a);
    colour = (m.x < 1.0 ? a * t.r + b * max(t.g - t.r, 0.0) : a * faded) * m.y;
}
