/*
 * Checks that QuadOrder joins quads into few calls without spoiling what covers what, and that it
 * knows a picture it has kept. The tests add quads through Add and have them arranged; Sorted then
 * holds their numbers in drawing order, and each of the Calls takes the next Count of them. Each
 * test gets its own, empty order.
 */
using Drellix.Desktop.Painting;

namespace Drellix.Desktop.Tests.Painting;

public class QuadOrderTests
{
    static readonly Cut _window = new(0, 0, 720, 1280), _list = new(0, 200, 720, 900);

    readonly QuadOrder _order = new();

    [Fact]
    public void Buttons_side_by_side_share_their_calls()
    {
        // The buttons are 110 wide and 120 apart, so none touches the next. All plates may
        // therefore go first, then all plain parts, then all pictures: 3 calls for 18 quads.
        for (int i = 0; i < 6; i++)
        {
            var corner = new Vector2(i * 120, 100);
            Add(0, QuadFill.Plate, _window, corner, new Vector2(110));
            Add(0, QuadFill.Plain, _window, corner + new Vector2(4), new Vector2(102));
            Add(7, QuadFill.Texture, _window, corner + new Vector2(20), new Vector2(70));
        }
        _order.Arrange();

        Assert.Equal([QuadFill.Plate, QuadFill.Plain, QuadFill.Texture], _order.Calls.ToArray().Select(call => call.Fill));
    }

    [Fact]
    public void What_lies_over_something_else_is_drawn_after_it()
    {
        // The fixed seed gives the same 600 quads in each run, so a failure can be repeated.
        var random = new Random(1);
        var needs = new List<(uint Texture, QuadFill Fill, Cut Cut)>();
        for (int i = 0; i < 600; i++)
        {
            var fill = (QuadFill)random.Next(4);
            // Pictures get texture 1 or 2, other fills 0; about one in five quads has the smaller
            // cut.
            needs.Add((fill == QuadFill.Texture ? (uint)random.Next(1, 3) : 0, fill, random.Next(5) == 0 ? _list : _window));
            Add(needs[i].Texture, fill, needs[i].Cut, new Vector2(random.Next(700), random.Next(1200)), new Vector2(random.Next(5, 40), random.Next(5, 40)));
        }
        _order.Arrange();

        int[] sorted = _order.Sorted.ToArray();
        // No quad is lost or drawn twice.
        Assert.Equal(Enumerable.Range(0, 600), sorted.Order());
        // Quads may change places freely unless they overlap; then the one added first must stay
        // first.
        for (int i = 0; i < sorted.Length; i++)
            for (int later = i + 1; later < sorted.Length; later++)
                if (sorted[later] < sorted[i]) Assert.False(Overlap(sorted[i], sorted[later]), $"{sorted[i]} is drawn before {sorted[later]}.");
        int at = 0;
        foreach (var call in _order.Calls)
            for (int i = 0; i < call.Count; i++)
            {
                var (texture, fill, cut) = needs[sorted[at++]];
                Assert.Equal(cut, call.Cut);
                // A quad without a texture may join a call with one, as it does not read it.
                if (texture != 0) Assert.Equal(texture, call.Texture);
                // Besides its own fill, a quad may be drawn by a call for any fill, and a plain
                // one by a call for plates.
                bool isKnown = fill == call.Fill || call.Fill == QuadFill.Any || (fill, call.Fill) == (QuadFill.Plain, QuadFill.Plate);
                Assert.True(isKnown, $"{fill} is drawn as {call.Fill}.");
            }
    }

    [Fact]
    public void A_picture_is_the_same_only_with_the_same_quads_textures_and_cuts()
    {
        // Nothing has been kept yet, so even an empty order is not as kept.
        Assert.False(_order.IsAsKept);
        Draw(7, _window, 50);
        _order.Keep();
        // Drawing joins what belongs together; that changes nothing about the picture.
        _order.Arrange();

        // What was kept outlasts Clear, so each of these is compared with the first picture. They
        // differ from it in nothing, the texture, the cut and the size.
        Check(true, 7, _window, 50);
        Check(false, 8, _window, 50);
        Check(false, 7, _list, 50);
        Check(false, 7, _window, 51);

        void Check(bool isSame, uint texture, Cut cut, float size)
        {
            Draw(texture, cut, size);
            Assert.Equal(isSame, _order.IsAsKept);
        }

        void Draw(uint texture, Cut cut, float size)
        {
            _order.Clear();
            for (int i = 0; i < 3; i++) Add(texture, QuadFill.Texture, cut, new Vector2(i * 10), new Vector2(size));
        }
    }

    void Add(uint texture, QuadFill fill, in Cut cut, Vector2 corner, Vector2 size)
    {
        // The corners go round, with the smallest at 0 and the largest at 2; Overlap relies on
        // this.
        var quad = _order.Add(texture, fill, cut, size.X * size.Y);
        quad[0].Place = corner;
        quad[1].Place = corner + new Vector2(size.X, 0);
        quad[2].Place = corner + size;
        quad[3].Place = corner + new Vector2(0, size.Y);
    }

    bool Overlap(int one, int other)
    {
        ReadOnlySpan<QuadVertex> a = _order[one], b = _order[other];
        // Quads that merely share an edge do not overlap.
        return a[0].Place.X < b[2].Place.X && b[0].Place.X < a[2].Place.X && a[0].Place.Y < b[2].Place.Y && b[0].Place.Y < a[2].Place.Y;
    }
}
