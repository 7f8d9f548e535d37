using Raylib_cs;

namespace Drellix.Desktop.Drawing.Shaders;

/// <summary>A shader of this program's own files. Values stay until they are set again.</summary>
public sealed unsafe class ShaderProgram : IDisposable
{
    readonly Shader _shader;
    readonly Dictionary<string, int> _places = [];

    const string Version = "#version 330";

    /// <param name="vertex">One file or several, joined in this order.</param>
    public ShaderProgram(string fragment, params ReadOnlySpan<string> vertex) : this(0, fragment, vertex)
    {
    }

    /// <param name="variant">The fragment shader knows it as VARIANT, and the compiler leaves out what that never needs.</param>
    public ShaderProgram(int variant, string fragment, params ReadOnlySpan<string> vertex)
    {
        string joined = "";
        foreach (var part in vertex) joined += Read(part);
        _shader = Raylib.LoadShaderFromMemory(joined, Read(fragment).Replace(Version, $"{Version}\n#define VARIANT {variant}"));
        if (!Raylib.IsShaderValid(_shader) || _shader.Id == Rlgl.GetShaderIdDefault())
            throw new InvalidOperationException($"The graphics driver refuses the shader \"{fragment}\".");
    }

    public void Use() => Rlgl.EnableShader(_shader.Id);

    public void Set(string name, float value) => Rlgl.SetUniform(PlaceOf(name), &value, (int)ShaderUniformDataType.Float, 1);

    public void Set(string name, Vector2 value) => Rlgl.SetUniform(PlaceOf(name), &value, (int)ShaderUniformDataType.Vec2, 1);

    public void Set(string name, Vector3 value) => Rlgl.SetUniform(PlaceOf(name), &value, (int)ShaderUniformDataType.Vec3, 1);

    public void Set(string name, Vector4 value) => Rlgl.SetUniform(PlaceOf(name), &value, (int)ShaderUniformDataType.Vec4, 1);

    /// <summary>The colour without its alpha.</summary>
    public void Set(string name, Colour colour) => Set(name, new Vector3(colour.R, colour.G, colour.B));

    /// <summary>Written for row vectors, as all matrices here.</summary>
    public void Set(string name, in Matrix4x4 matrix) => Rlgl.SetUniformMatrix(PlaceOf(name), Matrix4x4.Transpose(matrix));

    public void Dispose() => Raylib.UnloadShader(_shader);

    int PlaceOf(string name)
    {
        if (!_places.TryGetValue(name, out int place)) _places.Add(name, place = Raylib.GetShaderLocation(_shader, name));
        return place;
    }

    static string Read(string file)
    {
        using var stream = typeof(ShaderProgram).Assembly.GetManifestResourceStream(file + ".glsl")!;
        return new StreamReader(stream).ReadToEnd();
    }
}
