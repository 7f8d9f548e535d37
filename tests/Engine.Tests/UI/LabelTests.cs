/*
 * Checks how labels break, mark, shrink, measure and reveal their text. Most tests build a label
 * with Make, run a frame so that it is laid out, and compare either its size or the text that
 * PainterLog writes for its drawing. The expected numbers rest on the fixed letter measures given
 * below, so they change with the font size or the label's size.
 */
namespace Drellix.Engine.Tests.UI;

/// <summary>A letter is half as wide as high and a line 1.2 times as high, so type of 40 has letters of 20 and lines of 48.</summary>
public class LabelTests : WorldTest
{
    readonly PainterLog _painter = new();

    /// <summary>
    /// Without a size the label takes its size from its text. Left and top alignment make the
    /// expected positions start at the label's corner.
    /// </summary>
    Label Make(string text, Vector2? size = null)
    {
        var label = UIRect.Make("Canvas").Add<Label>("Label", size: size);
        (label.Font, label.Align, label.Text) = ("40", Alignment.Left | Alignment.Top, text);
        return label;
    }

    /// <summary>
    /// At 160 wide a line holds 8 letters. The first baseline is at 21 and the next one 48 lower,
    /// at -27. Runs follow one another by width: "a " takes 40, so b begins at -80 + 40 = -40.
    /// Sprite 1 is the second icon, 46 wide, and sprite 9 has no icon and takes no room. The full
    /// stop may not begin a line, so it pulls the letter before it down, and "20 % !" stays whole
    /// though "bonus 20" would fit.
    /// </summary>
    [Theory]
    [InlineData("one two three", "\"one two \" 40 -80 21; \"three\" 40 -80 -27")]
    [InlineData("one<br>two", "\"one\" 40 -80 21; \"two\" 40 -80 -27")]
    [InlineData("abcdefghijkl", "\"abcdefgh\" 40 -80 21; \"ijkl\" 40 -80 -27")]
    [InlineData("a <b>b</b> <color=#ff0000>c", "\"a \" 40 -80 21; \"b\" 40 -40 21; \" \" 40 -20 21; \"c\" 40 0 21")]
    [InlineData("3 < 4 <oh>", "\"3 < 4 \" 40 -80 21; \"<oh>\" 40 -80 -27")]
    [InlineData("<sprite=1><sprite=9>!", "coin -80 13 46x46; \"!\" 40 -34 21")]
    [InlineData("中文字符不用空格。", "\"中文字符不用空\" 40 -80 21; \"格。\" 40 -80 -27")]
    [InlineData("bonus 20 % !", "\"bonus \" 40 -80 21; \"20 % !\" 40 -80 -27")]
    [InlineData("ประตู\u200Bบ้าน", "\"ประตู\u200B\" 40 -80 21; \"บ้าน\" 40 -80 -27")] // Thai words, with their invisible end
    [InlineData("กกกกกกกกี่กก", "\"กกกกกกก\" 40 -80 21; \"กี่กก\" 40 -80 -27")] // a word too long: the vowel stays above its letter
    public void Text_is_broken_and_marked(string text, string drawn)
    {
        var label = Make(text, new Vector2(160, 120));
        label.Sprites = new GlyphSheet { Icons = ["cash", "coin"] };
        World.Loop.Frames(1);
        Assert.Equal(drawn, _painter.Draw(World));
    }

    [Fact]
    public void Long_text_shrinks_to_the_smallest_type_and_then_moves()
    {
        var label = Make("a name that is long", new Vector2(260, 48));
        (label.Shrink, label.Wrap, label.Plain) = (true, false, true);
        World.Loop.Frames(1);
        // The 19 letters need 380 at size 40 but 19 x 13 = 247 at 26, which fits into 260 without
        // a cut.
        Assert.Contains("\" 26 ", _painter.Draw(World));
        Assert.StartsWith("\"", _painter.Last);
        label.Text = "<b>a name that is longer still";
        World.Loop.Frames(1);
        // Plain keeps the tag as three letters. The 30 letters would need 390 even at 26, so the
        // text is drawn inside a cut of the label's own area.
        Assert.StartsWith("cut -130 -24 260x48; \"<b>a name", _painter.Draw(World));
    }

    [Fact]
    public void A_text_beside_an_icon_shrinks_to_the_room_that_is_left()
    {
        var button = UIRect.Make("Canvas").Add<Button>("Button", size: new Vector2(200, 60));
        (button.Font, button.Text, button.Shrink) = ("40", "ten letter", true);
        World.Loop.Frames(1);
        // Ten letters of 20 fill the 200 exactly, which still counts as fitting.
        Assert.Equal(40, button.ShownFontSize);
        button.Icon = "coin";
        button.Text = "ten wide l";
        // Ten letters again, now 140 wide at 28, which leaves 60 for the icon and its gap. The
        // size is right without another frame.
        Assert.Equal(28, button.ShownFontSize);
    }

    [Fact]
    public void Takes_its_size_from_its_text_and_its_text_from_the_language()
    {
        var label = Make("four");
        World.Loop.Frames(1);
        Assert.Equal(new Vector2(80, 48), label.Rect.Size);
        label.Write(-1234567, "x ", "%");
        World.Loop.Frames(1);
        // Eleven characters of 20 make 220; the digits are not grouped here.
        Assert.Equal(("x -1234567%", 220), (label.Text, label.Rect.Width));
    }

    [Fact]
    public void Typed_text_calls_for_each_letter_until_the_rest_is_skipped()
    {
        var label = Make("");
        var writer = label.Object.Add<TypeWriter>();
        writer.OnLetter.Add(() => Trace.Add("tick"));
        writer.Speed = 60;
        writer.Type("a <b>b</b>");
        World.Loop.Frames(2);
        // Two letters are shown after two frames, but the space makes no tick, and the tags do not
        // count as letters.
        Assert.Equal(("tick", 2), (TakeTrace(), label.Shown));
        Assert.True(writer.Skip());
        // The second call finds nothing left to skip and says so.
        Assert.False(writer.Skip());
        World.Loop.Frames(5);
        Assert.Equal(("", false), (TakeTrace(), writer.IsTyping));
    }
}
