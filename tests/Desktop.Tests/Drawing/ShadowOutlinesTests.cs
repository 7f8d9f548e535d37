/*
 * Compares the outlines that ShadowOutlines throws from the solids of a model with the shadows of
 * its single triangles, worked out here on their own. MeshOf builds the mesh, Standing puts it on
 * the ground, ShadowOf casts a corner, and Covers tells for a grid of places whether a shadow lies
 * there. Both ways use the same slope and the same copy, or they could not agree.
 */
using Drellix.Desktop.Drawing.Models;
using Drellix.Engine.Rendering.Models;
using Drellix.Engine.Rendering.Shapes;

namespace Drellix.Desktop.Tests.Drawing;

public sealed class ShadowOutlinesTests
{
    /// <summary>
    /// From -4 to 4 in both directions this makes about 160 x 160 places.
    /// </summary>
    const float Cell = 0.05f;

    /// <summary>
    /// How far a shadow moves for each unit of height: a corner 2 above the ground falls 1.1
    /// further along x and 0.9 along y.
    /// </summary>
    static readonly Vector2 _slope = new(0.55f, 0.45f);
    /// <summary>
    /// The third point lies within the triangle of the other three, which makes the dent.
    /// </summary>
    static readonly Vector2[] _arrow = [new(1, 0), new(-0.6f, 0.8f), new(-0.3f, 0), new(-0.6f, -0.8f)];

    public static TheoryData<string, Shape[]> Models => new()
    {
        { "turned box", [new Box { Size = new Vector3(2, 1, 0.6f), Turn = new Vector3(20, 30, 40) }] },
        { "pair of cones", [new Cone { At = new Vector3(1, 0, 0), Mirror = true }] },
        { "box on a cylinder", [new Cylinder { Size = new Vector3(2, 0.4f, 2) }, new Box { At = new Vector3(0.4f, 0.6f, 0) }] },
        { "profile with a dent", [new Profile { Points = _arrow, Turn = new Vector3(0, 0, 90), Size = new Vector3(0.4f, 1, 1) }] },
        { "bent band", [new Strip { Points = [new(-2, 0), new(0, 1), new(2, 0)], Width = 0.5f }] },
        { "half sunken ball", [new Ball { At = new Vector3(0, -0.5f, 0) }] },
    };

    [Theory]
    [MemberData(nameof(Models))]
    public void Outlines_cover_what_the_faces_of_the_model_shade(string name, Shape[] shapes)
    {
        // Places right on an edge may fall to either side by rounding, so one in a hundred may
        // differ: of 250 shaded ones, 2. At least 101 must be shaded, or a model without any
        // shadow would pass.
        var mesh = MeshOf(shapes);
        var copy = Standing();
        var outlines = new ShadowOutlines();
        outlines.Throw(mesh.Solids, copy, _slope, smallest: 0.001f);
        var faces = new List<Vector3[]>();
        for (int i = 0; i < mesh.Corners.Length; i += 3)
            faces.Add([.. mesh.Corners.Slice(i, 3).ToArray().Select(corner => ShadowOf(mesh.Vertices[corner].Place, copy))]);
        var (shaded, wrong) = (0, 0);
        foreach (var place in Places())
        {
            bool isShaded = faces.Exists(face => Covers(face, place));
            if (isShaded) shaded++;
            if (isShaded != Covers(outlines, place)) wrong++;
        }
        Assert.True(shaded > 100, name);
        Assert.True(wrong <= shaded / 100, $"{name}: {wrong} of {shaded}");
    }

    [Fact]
    public void What_is_below_the_ground_throws_no_shadow()
    {
        // Standing lifts the model by 0.5, so the middle of this ball lies 0.7 below the ground.
        var outlines = new ShadowOutlines();
        outlines.Throw(MeshOf([new Ball { At = new Vector3(0, -1.2f, 0) }]).Solids, Standing(), _slope, smallest: 0.001f);
        Assert.Equal(0, outlines.Count);
    }

    [Theory]
    [InlineData(1.02f, 1)]
    [InlineData(1.5f, 2)]
    public void Only_neighbours_without_a_gap_are_joined(float distance, int left)
    {
        var outlines = new ShadowOutlines();
        outlines.Throw(MeshOf([new Box(), new Box { At = new Vector3(distance, 0, 0) }]).Solids, Standing(), _slope, smallest: 0.01f);
        // Throw gives an outline to each box. Join then makes one of the two whose middles are
        // 1.02 apart, and leaves those 1.5 apart as they are.
        Assert.Equal(2, outlines.Count);
        Assert.Equal(left, outlines.Join(smallest: 0.01f, deepest: 0.1f).Count);
    }

    static MeshData MeshOf(Shape[] shapes)
    {
        var world = new World();
        world.Scenes.Open("Test");
        var thing = new SceneObject("Thing");
        foreach (var shape in shapes) thing.Add(shape);
        return world.Meshes.OfShapes(thing, MeshDetail.Standing);
    }

    /// <summary>Models have their height along y, the map has it against z.</summary>
    static ModelInstance Standing()
    {
        // The quarter turn takes y to -z, and the shift of -0.5 in z raises the model: what is at
        // y = -0.5 comes to stand on the ground, what is at 0.5 is 1 high.
        var copy = new ModelInstance();
        copy.Place(new Vector3(0, 0, -0.5f), Quaternion.CreateFromAxisAngle(Vector3.UnitX, -MathF.PI / 2), Vector3.One);
        return copy;
    }

    static Vector3 ShadowOf(Vector3 corner, in ModelInstance copy)
    {
        var at = new Vector4(corner, 1);
        // Up is -z, hence the minus. Corners below the ground count as height 0 and stay at their
        // own place instead of being shifted backwards.
        float height = MathF.Max(0, -Vector4.Dot(copy.Row2, at));
        return new Vector3(Vector4.Dot(copy.Row0, at) + _slope.X * height, Vector4.Dot(copy.Row1, at) + _slope.Y * height, 0);
    }

    static IEnumerable<Vector2> Places()
    {
        for (float x = -4; x < 4; x += Cell)
            for (float y = -4; y < 4; y += Cell) yield return new Vector2(x, y);
    }

    static bool Covers(ShadowOutlines outlines, Vector2 place)
    {
        for (int i = 0; i < outlines.Count; i++)
            if (Covers(outlines[i], place)) return true;
        return false;
    }

    static bool Covers(ReadOnlySpan<Vector3> outline, Vector2 place)
    {
        // A place within a convex outline has all edges on the same side, whichever way round the
        // corners go. A place on an edge gives 0 there and still counts as covered by the others;
        // an outline shrunk to a line covers nothing. Outlines with a dent would give wrong
        // answers.
        bool isLeft = false, isRight = false;
        for (int i = 0; i < outline.Length; i++)
        {
            var (a, b) = (outline[i], outline[(i + 1) % outline.Length]);
            float side = (b.X - a.X) * (place.Y - a.Y) - (b.Y - a.Y) * (place.X - a.X);
            isLeft |= side > 0;
            isRight |= side < 0;
        }
        return isLeft != isRight;
    }
}
