/*
 * Tests the triangle meshes that shapes, bands and tracks turn into: their winding, volume and
 * visible area, and how meshes are shared, made and swept. Most tests set up one shape, let
 * TrianglesOf build it through World.Meshes and judge the bare triangles. Area sums such triangles
 * over a stretch of z, and Straight supplies the band of 1 by 80 on which ebb, taper and fray are
 * measured. The last three tests look at the mesh data itself.
 */
using System.Runtime.InteropServices;

namespace Drellix.Engine.Tests.Rendering;

public sealed class MeshTests : WorldTest
{
    public static TheoryData<Shape> Shapes => new()
    {
        new Box(), new Box { Bevel = 0.2f, Taper = new Vector2(0.5f), Turn = new Vector3(20, 30, 40) }, new Wedge(), new Wedge { Front = 0.3f },
        new Cylinder { Top = 0.4f }, new Cone(), new Ball { Rough = 0.4f },
        new Profile { Points = [new(-1, -0.5f), new(1, -0.5f), new(1.2f, 0), new(0.2f, 0.5f), new(-1, 0.5f)] },
    };

    [Theory]
    [MemberData(nameof(Shapes))]
    public void Faces_look_outwards_on_both_sides(Shape shape)
    {
        shape.At = new Vector3(3, 0, 0);
        shape.Mirror = true;
        float volume = 0;
        foreach (var (a, b, c) in TrianglesOf(shape, MeshDetail.Near))
        {
            // The shape stands at x = 3 and its mirror image at x = -3, so the sign of a.X tells
            // which body a triangle belongs to. The point lies a little off that body's centre,
            // and the normal given by the winding has to point away from it.
            var middle = new Vector3(MathF.Sign(a.X) * 3, -0.1f, -0.1f);
            Assert.True(Vector3.Dot(Vector3.Cross(b - a, c - a), (a + b + c) / 3 - middle) > 0);
            // This is the signed volume of the tetrahedron between the origin and the triangle.
            // What lies outside the body cancels out only if the skin has no holes.
            volume += Vector3.Dot(a, Vector3.Cross(b, c)) / 6;
        }
        // A closed skin encloses the same volume wherever it stands.
        Assert.InRange(volume, 0.2f, 4.2f);
    }

    [Theory]
    [InlineData(6, 4)]
    [InlineData(7, 12)]
    public void A_flat_ball_is_only_its_outline(int sides, int triangles)
    {
        var shape = new Ball { Size = new Vector3(4, 0.0001f, 2), Sides = sides };
        Assert.Equal(triangles, TrianglesOf(shape, MeshDetail.Standing).Count());
    }

    /// <summary>They would flicker as dark specks along its rim.</summary>
    [Fact]
    public void A_slab_on_the_ground_has_no_sides()
    {
        var slab = new SceneObject("Slab");
        slab.Add(new Box { Size = new Vector3(4, 0.0001f, 2), Bevel = 0 });
        var mesh = World.Meshes.OfShapes(slab, MeshDetail.Standing);
        // Without this an empty mesh would pass, since the loop below would check nothing.
        Assert.NotEqual(0, mesh.Corners.Length);
        // The top lies at half of 0.0001. A corner of the underside, at -0.00005, would miss that
        // by ten times the tolerance.
        foreach (int corner in mesh.Corners) Assert.Equal(0.00005f, mesh.Vertices[corner].Place.Y, 0.00001f);
    }

    [Fact]
    public void A_band_that_ebbs_is_whole_in_some_places_and_gone_in_others()
    {
        Assert.Equal(80, Area(Straight(), 0, 80), 0.1f);
        // Each piece is 2 long and 1 wide, so a whole one comes to about 2 and a vanished one to
        // exactly 0.
        var pieces = Enumerable.Range(0, 40).Select(i => Area(Straight(ebb: 11), i * 2, i * 2 + 2)).ToArray();
        Assert.Contains(pieces, area => area == 0);
        Assert.Contains(pieces, area => area > 1.9f);
    }

    [Fact]
    public void A_band_narrows_to_a_point_at_both_ends_but_not_where_it_closes()
    {
        var band = Straight(taper: 9);
        // An end of 2 by 1 that did not narrow would have an area of 2. At most half of it may be
        // left, but not nothing.
        Assert.InRange(Area(band, 0, 2), 0.1f, 1);
        Assert.Equal(60, Area(band, 10, 70), 1.5f);
        Assert.InRange(Area(band, 78, 80), 0.1f, 1);

        Strip Ring(float taper) => new() { Points = [new(0, 0), new(9, 9), new(0, 18), new(-9, 9)], Closed = true, Width = 1, Taper = taper };
        // A closed band has no ends to narrow, so a taper must not change its area. The window
        // from -9 to 27 takes in the whole ring, whose points run from z = 0 to 18.
        Assert.Equal(Area(Ring(taper: 0), -9, 27), Area(Ring(taper: 6), -9, 27), 0.01f);
    }

    /// <summary>
    /// The track is 1 long, less than its fray of 4, and still has to keep its full area of 1 by 1.
    /// </summary>
    [Fact]
    public void A_track_may_be_too_short_to_break_up() =>
        Assert.Equal(1, Area(new Strip { Points = [new(0, 0), new(0, 1)], Width = 1, Fray = 4 }, 0, 2), 0.01f);

    [Fact]
    public void A_track_breaks_up_at_both_ends_in_pieces_as_broad_as_itself()
    {
        var track = Straight(fray: 12);
        Assert.Equal(Area(Straight(), 14, 66), Area(track, 14, 66), 0.1f);
        Assert.InRange(Area(track, 0, 12), 4, 10);
        Assert.InRange(Area(track, 68, 80), 4, 10);

        float first = 80, last = 0;
        foreach (var (a, b, c) in TrianglesOf(track, MeshDetail.Standing))
        {
            foreach (var place in (Vector3[])[a, b, c])
            {
                // Only corners at nearly the full half width of 0.5 count. Finding one within 7 of
                // each end shows that the pieces there are still as broad as the track.
                if (MathF.Abs(place.X) < 0.49f) continue;
                first = MathF.Min(first, place.Z);
                last = MathF.Max(last, place.Z);
            }
        }
        Assert.InRange(first, 0, 7);
        Assert.InRange(last, 73, 80);
    }

    [Fact]
    public void Pavements_of_several_colours_share_the_stones_of_one_street()
    {
        // The two parts of the range 0 to 1 must add up to the whole street, with no stone missing
        // or laid twice. The street measures 6 by 80, which is 480, and the joints may take 12 to
        // 22 percent of it.
        Pavement Paved(float from, float to) => new() { Points = [new(0, 0), new(0, 80)], Width = 6, Joint = 0.1f, Stones = new(from, to) };
        float all = Area(Paved(0, 1), 0, 80), most = Area(Paved(0, 0.8f), 0, 80), few = Area(Paved(0.8f, 1), 0, 80);
        Assert.InRange(all, 0.78f * 480, 0.88f * 480);
        Assert.InRange(few, 0.1f * all, 0.3f * all);
        Assert.Equal(all, most + few, 0.1f);
    }

    /// <summary>
    /// The last number is the width of road that is left. A whole band of 8 hides 6.6 of the 10,
    /// stopping 0.7 short of each of its edges. Moved 6 aside it overlaps only 3 of the road and
    /// hides 2.3. With dashes or a taper nothing is left out, so all 10 remain.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 3.4f)]
    [InlineData(0, 0, 6, 7.7f)]
    [InlineData(1.3f, 0, 0, 10)]
    [InlineData(0, 9, 0, 10)]
    public void A_band_is_left_out_where_a_whole_one_hides_it(float dash, float taper, float beside, float seen)
    {
        var road = new SceneObject("Road");
        road.Add(new Strip { Points = [new(0, 0), new(0, 60)], Width = 10 });
        road.Add(new Strip
        {
            Points = [new(0, 0), new(0, 60)], Width = 8, Ragged = 0.5f, At = new Vector3(0, 0.01f, 0), Dash = dash, Taper = taper, Beside = beside,
        });
        var mesh = World.Meshes.OfShapes(road, MeshDetail.Standing);
        var (area, first, last) = (0f, 60f, 0f);
        for (int i = 0; i < mesh.Corners.Length; i += 3)
        {
            var (a, b, c) = (mesh.Vertices[mesh.Corners[i]].Place, mesh.Vertices[mesh.Corners[i + 1]].Place, mesh.Vertices[mesh.Corners[i + 2]].Place);
            var (from, to) = (MathF.Min(a.Z, MathF.Min(b.Z, c.Z)), MathF.Max(a.Z, MathF.Max(b.Z, c.Z)));
            // Its ends stay whole.
            if (a.Y > 0 || from < 10 || to > 50) continue;
            area += Vector3.Cross(b - a, c - a).Length() / 2;
            (first, last) = (MathF.Min(first, from), MathF.Max(last, to));
        }
        // Dividing by the stretch that the counted triangles cover gives a width, wherever the
        // road happens to be cut along z.
        Assert.Equal(seen, area / (last - first), 0.01f);
    }

    static Strip Straight(float ebb = 0, float taper = 0, float fray = 0) =>
        new() { Points = [new(0, 0), new(0, 80)], Width = 1, Ebb = ebb, Taper = taper, Fray = fray };

    /// <summary>Of those of its triangles whose middle lies between two places along its way.</summary>
    float Area(Band shape, float from, float to)
    {
        float area = 0;
        foreach (var (a, b, c) in TrianglesOf(shape, MeshDetail.Standing))
        {
            // A triangle counts with its whole area at the place of its middle. The upper bound is
            // excluded, so adjoining windows do not count one twice.
            if ((a.Z + b.Z + c.Z) / 3 is var at && at >= from && at < to) area += Vector3.Cross(b - a, c - a).Length() / 2;
        }
        return area;
    }

    /// <summary>
    /// Runs only while it is enumerated, and asks for the mesh again each time. Corners holds three
    /// indices into Vertices for each triangle.
    /// </summary>
    IEnumerable<(Vector3 A, Vector3 B, Vector3 C)> TrianglesOf(Shape shape, MeshDetail detail)
    {
        var thing = new SceneObject("Thing");
        thing.Add(shape);
        var mesh = World.Meshes.OfShapes(thing, detail);
        for (int i = 0; i < mesh.Corners.Length; i += 3)
            yield return (mesh.Vertices[mesh.Corners[i]].Place, mesh.Vertices[mesh.Corners[i + 1]].Place, mesh.Vertices[mesh.Corners[i + 2]].Place);
    }

    [Fact]
    public void Equal_shapes_share_one_mesh()
    {
        Mesh MeshOf(float height)
        {
            var thing = new SceneObject("Thing");
            thing.Add(new Box { Size = new Vector3(1, height, 1) });
            thing.Add(new Cone());
            return thing.Get<Mesh>()!;
        }
        // The things are separate objects, so only a lookup by what their shapes are like can
        // yield the same data.
        Assert.Same(MeshOf(1).Data, MeshOf(1).Data);
        Assert.NotSame(MeshOf(1).Data, MeshOf(2).Data);
    }

    /// <summary>Wrecks, coins and crates first appear in the middle of a battle.</summary>
    [Fact]
    public void A_new_mesh_leaves_little_garbage()
    {
        long least = long.MaxValue, size = 0;
        // A new number of sides each round keeps an earlier mesh from being reused. Taking the
        // least of eight rounds leaves out what is allocated only once.
        for (int sides = 8; sides < 16; sides++)
        {
            var thing = new SceneObject("Thing");
            thing.Add(new Ball { Sides = sides });
            thing.Add(new Box { Mirror = true });
            long before = GC.GetAllocatedBytesForCurrentThread();
            var mesh = World.Meshes.OfShapes(thing);
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
            size = mesh.Vertices.Length * Marshal.SizeOf<MeshVertex>() + (mesh.Corners.Length + mesh.Hull.Length) * sizeof(int);
        }
        Assert.InRange(least, 0, size * 2);
    }

    [Fact]
    public void A_sweep_keeps_only_what_is_still_shown()
    {
        var (kept, gone) = (new SceneObject("Kept"), new SceneObject("Gone"));
        kept.Add(new Box());
        gone.Add(new Cone());
        var copies = new List<string>();
        var mesh = kept.Get<Mesh>()!.Data;
        // These disposables note in the list which drawn copies the sweep lets go.
        mesh.Drawn = R3.Disposable.Create(() => copies.Add("kept"));
        gone.Get<Mesh>()!.Data.Drawn = R3.Disposable.Create(() => copies.Add("gone"));
        gone.Get<Mesh>()!.Data.Coarse.Drawn = R3.Disposable.Create(() => copies.Add("its coarse form"));
        gone.Destroy();
        // A destroyed object ends with the frame, so one has to pass before the sweep.
        World.Loop.Frames(1);
        World.Meshes.Sweep(World.Scenes);
        Assert.Equal(["gone", "its coarse form"], copies);
        Assert.Same(mesh, World.Meshes.OfShapes(kept));
    }
}
