using Drellix.Desktop.Drawing.Shaders;

namespace Drellix.Desktop.Drawing.Models;

/// <summary>The pale rims around the dark outlines of those whom one has to find on any ground.</summary>
sealed class ModelRims : IDisposable
{
    /// <summary>Just above all that lies flat on the ground.</summary>
    const float Lift = 0.04f;

    static readonly Colour Pale = new(1, 0.86f, 0.78f);

    readonly ShaderProgram _program = new("solid.frag", "instance", "rim.vert");

    public void Draw(List<ModelBatch> batches, in Frame frame, float alpha)
    {
        var ground = DepthAt(frame.View.Matrix, Lift);
        _program.Use();
        _program.Set("view", frame.View.Matrix);
        _program.Set("size", frame.Size);
        _program.Set("ground", ground);
        _program.Set("unit", ground.Z - DepthAt(frame.View.Matrix, Lift + 1).Z);
        _program.Set("solid", Pale);
        _program.Set("alpha", alpha);
        foreach (var batch in batches)
            if (batch.HasRim) batch.DrawHull();
    }

    public void Dispose() => _program.Dispose();

    /// <summary>How deep a level plane lies in the picture: factors for x, y and w of any place there.</summary>
    static Vector3 DepthAt(in Matrix4x4 view, float height)
    {
        var start = Vector4.Transform(new Vector4(0, 0, -height, 1), view);
        Vector3 across = new(view.M11, view.M12, view.M14), along = new(view.M21, view.M22, view.M24), from = new(start.X, start.Y, start.W);
        var (first, second, third) = (Vector3.Cross(along, from), Vector3.Cross(from, across), Vector3.Cross(across, along));
        return (view.M13 * first + view.M23 * second + start.Z * third) / Vector3.Dot(across, first);
    }
}
