/*
 * Checks the layout of interface rectangles: where an anchor, a position and a size put them on
 * the canvas, how they follow a thing in the world, and what survives a change of parent. Each
 * test builds rectangles in the world that its base class opens, changes settings, and compares
 * CanvasArea, the result in canvas units, with corners worked out by hand. Pair reads the settings
 * of a case from text, and Near does the comparing with a small tolerance.
 */
namespace Drellix.Engine.Tests.UI;

public class UIRectTests : WorldTest
{
    /// <summary>Where the lower left and upper right corners come out on the canvas, in a parent of 400 x 200 around (100, 50).</summary>
    [Theory]
    [InlineData("", "10 20", "40 60", 90, 40, 130, 100)]
    [InlineData("left top", "10 -20", "40 60", -90, 70, -50, 130)]
    [InlineData("right bottom", "-10 20", "40 60", 250, -30, 290, 30)]
    [InlineData("wide top", "0 -10", "-60 30", -70, 110, 270, 140)]
    [InlineData("fill", "0 0", "-20 -40", -90, -30, 290, 130)]
    public void Hangs_where_its_anchor_says(string anchor, string at, string size, float left, float bottom, float right, float top)
    {
        // The parent spans x -100 to 300 and y -50 to 150. In the "left top" case the child's
        // upper left corner is (-100, 150) + (10, -20) = (-90, 130), so 40 x 60 ends at (-50, 70).
        // Along a stretched side the size is added to the parent's: "wide top" is 400 - 60 = 340
        // wide.
        var parent = UIRect.Make("Parent");
        var rect = UIRect.Make("Child", parent);
        // Whatever the order in which the settings come.
        (rect.AnchoredPosition, rect.SizeDelta) = (Pair(at), Pair(size));
        // An empty anchor must parse too: it centres the child, here on (110, 70).
        Assert.True(Anchor.TryParse(anchor, out var side));
        rect.Anchor = side;
        (parent.SizeDelta, parent.AnchoredPosition) = (new Vector2(400, 200), new Vector2(100, 50));
        Near(new Area(new Vector2(left, bottom), new Vector2(right, top)), rect.CanvasArea);

        // The turning point moves nothing by itself.
        (rect.Pivot, parent.Pivot) = (new Vector2(0, 1), new Vector2(1, 0));
        // Writing the same position again would show a pivot that counts: measured from the pivot
        // at x = 1, the parent would span -300 to 100 instead of -100 to 300.
        parent.AnchoredPosition = new Vector2(100, 50);
        Near(new Area(new Vector2(left, bottom), new Vector2(right, top)), rect.CanvasArea);
        Assert.Equal(Pair(at).X, rect.AnchoredPosition.X, 0.01f);
    }

    [Fact]
    public void Follows_a_thing_beyond_the_edge_or_stays_whole_there()
    {
        new SceneObject("Camera") { Transform = { LocalPosition = new Vector3(0, 0, -20) } }.Add<Camera>();
        var node = UIRect.Make("Note");
        node.SizeDelta = new Vector2(200, 40);
        var follow = node.Object.Add<FollowPoint>();
        follow.Target = new SceneObject("Thing") { Transform = { LocalPosition = new Vector3(-50, 0, 0) } };
        World.Loop.Frames(1);
        // The target lies far to the left of the camera's view, so the whole note is off the
        // screen. With StaysWhole its left edge stops at the screen's left edge.
        Assert.True(node.CanvasArea.Max.X < UIRect.ScreenArea.Min.X);
        follow.StaysWhole = true;
        World.Loop.Frames(1);
        Assert.Equal(UIRect.ScreenArea.Min.X, node.CanvasArea.Min.X, 0.1f);
    }

    [Fact]
    public void Keeps_its_place_on_the_canvas_or_its_settings_when_it_moves_to_another_parent()
    {
        UIRect small = UIRect.Make("Small"), large = UIRect.Make("Large"), node = UIRect.Make("Node", small);
        (small.SizeDelta, large.SizeDelta) = (new Vector2(200), new Vector2(800));
        large.LocalScale = new Vector3(2);
        node.Anchor = Anchor.Fill;
        node.SizeDelta = new Vector2(-20);
        var before = node.CanvasArea;

        node.SetParent(large);
        // The parents differ in size and scale, so the node's own settings have to change for its
        // area to stay. With keepWorld false the settings stay instead, and the size follows the
        // new parent.
        Near(before, node.CanvasArea);
        node.SetParent(small, keepWorld: false);
        node.SetParent(large, keepWorld: false);
        Assert.Equal(large.Size + node.SizeDelta, node.Size);

        node.SetParent(small);
        // Large is not the node's parent here, so covering it has to allow for the difference
        // between both parents.
        node.Cover(large);
        Near(large.CanvasArea, node.CanvasArea);
    }

    /// <summary>
    /// Text that does not split into exactly two parts gives a zero vector.
    /// </summary>
    static Vector2 Pair(string text) => text.Split(' ') is [var x, var y] ? new Vector2(float.Parse(x), float.Parse(y)) : default;

    static void Near(in Area expected, in Area area) =>
        Assert.True((expected.Min - area.Min).Length() < 0.01f && (expected.Max - area.Max).Length() < 0.01f, $"{area} is not {expected}");
}
