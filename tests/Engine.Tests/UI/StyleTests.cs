/*
 * Checks in what order style sources decide a widget's look, and that widgets already made follow
 * changed files. Use loads a fixed theme and view together with the styles of the moment; the test
 * makes the view once, then calls Use again to replace the styles under it.
 */
namespace Drellix.Engine.Tests.UI;

public class StyleTests : WorldTest
{
    const string Theme = "<Theme name='t'><colours>ink=000000, bone=ffffff, flare=ff0000</colours><fonts>body=34, title=64 display</fonts></Theme>";

    /// <summary>
    /// Replaces the whole content, so a style left out of the new text is gone.
    /// </summary>
    void Use(string styles) => World.UseContent(ContentIndex.Of(("t.xml", Theme), ("s.xml", $"<Content>{styles}</Content>"),
        ("v.xml",
            "<View name='V' size='300 200' style='card' radius='7'>"
            + "<Button name='B' style='buy' text='@play' border='ink 2'/><Label text='x' font='title'/></View>")),
        new ClassRegistry(typeof(World).Assembly));

    [Fact]
    public void A_look_comes_from_class_then_style_then_node_then_state_and_follows_the_files()
    {
        Use("""
            <Style name='Button' fill='ink' radius='10' edge='ink 12' font='body' colour='bone' size='200 90'><off fill='bone' colour='ink'/></Style>
            <Style name='buy' fill='flare ink' font='40 display'><on colour='flare'/></Style>
            <Style name='card' fill='bone 50%' radius='28' shadow='18'/>
            """);
        var view = World.Content.Make("V")!;
        Assert.Empty(World.Log.Lines);
        World.Loop.Frames(1);
        Widget panel = view.Get<Panel>()!;
        var button = view.GetBelow<Button>()!;
        // The node's radius 7 beats the card's 28, while the fill at half strength comes from the
        // card.
        Assert.Equal((7f, 0.5f, new Vector2(300, 200)), (panel.Look.Plate.Radius, panel.Look.Plate.Face.Top.A, panel.Rect.Size));
        // Fill and font size come from buy, radius and edge from the class style, and the border
        // from the node.
        Assert.Equal((new Paint(new Colour(1, 0, 0), Colour.Black), 10f, 2f, 12f, 40f),
            (button.Look.Plate.Face, button.Look.Plate.Radius, button.Look.Plate.BorderWidth, button.Look.Plate.EdgeHeight, button.Look.Font.Size));
        Assert.Equal((new Vector2(200, 90), "play"), (button.Rect.Size, button.Text));
        button.IsOff = true;
        // The class style's off part beats even the fill that buy sets for the normal state.
        Assert.Equal((new Paint(Colour.White), new Paint(Colour.Black)), (button.Look.Plate.Face, button.Look.Colour));
        button.Chosen = true;
        // Still off, but where both parts set a colour the on part wins.
        Assert.Equal(new Paint(new Colour(1, 0, 0)), button.Look.Colour);

        Use("<Style name='buy' fill='ink' size='50'/><Style name='card'/>");
        World.Loop.Frames(1);
        // The button is still off and chosen, yet the parts for those states went with the old
        // styles, so the plain fill of buy shows.
        Assert.Equal((new Vector2(50), new Paint(Colour.Black)), (button.Rect.Size, button.Look.Plate.Face));
    }
}
