using Raylib_cs;

namespace Drellix.Desktop.Drawing.Models;

/// <summary>The flat shadows of all models. Only their outlines are drawn, a few triangles in place of all faces of a model.</summary>
public sealed class ModelShadows : IDisposable
{
    /// <summary>In pixels: what may be missing at a corner, and the notches that may be filled between the parts of a wall.</summary>
    const float Smallest = 1, Deepest = 10;

    /// <summary>Kept shadows of one mesh; only walls that move ever need as many.</summary>
    const int MostKept = 256;

    readonly QuadBuffer<Vector2> _quads = new((2, Rlgl.FLOAT));
    readonly ShadowOutlines _outlines = new();
    Vector2 _slope;
    float _pixel;

    /// <param name="pixel">Its width on the ground, in world units.</param>
    public void Begin(Atmosphere air, float pixel)
    {
        _slope = air.Sun.Flat() / air.Sun.Z;
        // In steps, or a camera that moves up would make all kept shadows anew in each picture.
        _pixel = MathF.Pow(2, MathF.Floor(MathF.Log2(pixel)));
    }

    public void Add(ModelBatch batch)
    {
        foreach (ref readonly var copy in batch.Lined)
            if (copy.Casts) Add(Find(batch, copy), copy);
    }

    /// <summary>Draws what was added, with the shader in use.</summary>
    public void Draw() => _quads.Flush();

    public void Dispose() => _quads.Dispose();

    /// <summary>Walls stand still, so theirs are made with more care and kept, once they stood in the same way for two pictures.</summary>
    ShadowOutlines Find(ModelBatch batch, in ModelInstance copy)
    {
        ShadowOutlines? kept = null;
        var pose = new ShadowPose(copy.Row0 with { W = _slope.X }, copy.Row1 with { W = _slope.Y }, copy.Row2, _pixel);
        bool isKnown = batch.Role == MeshRole.Wall && batch.Shadows.TryGetValue(pose, out kept);
        if (kept is not null) return kept;
        _outlines.Throw(batch.Mesh.Solids, copy, _slope, _pixel * Smallest);
        if (batch.Role != MeshRole.Wall) return _outlines;
        if (batch.Shadows.Count >= MostKept) batch.Shadows.Clear();
        batch.Shadows[pose] = isKnown ? _outlines.Join(_pixel * Smallest, _pixel * Deepest) : null;
        return _outlines;
    }

    void Add(ShadowOutlines outlines, in ModelInstance copy)
    {
        var (at, bend) = (new Vector2(copy.Row0.W, copy.Row1.W), copy.Bend);
        for (int i = 0; i < outlines.Count; i++)
        {
            var outline = outlines[i];
            for (int corner = 1; corner + 1 < outline.Length; corner += 2)
            {
                if (_quads.IsFull) Draw();
                var quad = _quads.Take();
                quad[0] = Place(outline[0]);
                quad[1] = Place(outline[corner]);
                quad[2] = Place(outline[corner + 1]);
                quad[3] = corner + 2 < outline.Length ? Place(outline[corner + 2]) : quad[2];
            }
        }

        Vector2 Place(Vector3 corner) => at + corner.Flat() + bend * corner.Z;
    }
}
