/*
 * Builds views from XML with a tween inside an image and reads the tweened value as the time goes
 * on. Each case gives four readings: at the start, after each of two advances of 0.1 s, and after
 * the picture was hidden and shown again. A tween that plays on show must be back at its beginning
 * in the last one. A separate test follows a number that counts up in a label.
 */
using Drellix.Engine.Tests.Content;

namespace Drellix.Engine.Tests.Tweens;

public class TweenContentTests : ContentTest
{
    [Theory]
    [InlineData("<Tween set='scale' from='0.5' time='0.2' play='show'/>", "0.5 0.75 1 0.5")]
    [InlineData("<Tween set='scale' to='2' time='0.2' play='show'/>", "1 1.5 2 1")]
    [InlineData("<Tween set='at' by='0 40' time='0.2' loops='-1' back='true' play='show'/>", "0 20 40 0")]
    [InlineData("<Tween set='alpha' from='0' time='0.2' play='show'/>", "0 0.5 1 0")]
    [InlineData("<Tween set='turn' by='90' time='0.2' play='show'/>", "0 45 90 0")]
    [InlineData("<Tween set='fill' from='1' to='0' time='0.2' play='show'/>", "1 0.5 0 1")]
    [InlineData("<Tween set='size' to='300 100' time='0.2' play='show'/>", "200 250 300 200")]
    [InlineData("<Tween set='colour' from='white' to='black' time='0.2' play='show'/>", "1 0.5 0 1")]
    [InlineData("<Tween set='scale' to='2' time='0.2'/>", "1 1 1 1")]
    public void A_tween_starts_anew_whenever_its_node_appears(string xml, string expected)
    {
        // The linear ease makes the middle reading the exact half: a scale from 0.5 to 1 reads
        // 0.75 after 0.1 of 0.2 s.
        Use($"<View name='Node'><Image name='Picture' size='200 100' colour='white'>{xml.Replace("/>", " ease='linear'/>")}</Image></View>");
        var picture = (UIRect)World.Content.Make("Node")!.Transform.Children[0];
        Assert.Equal("", Faults);
        string Read()
        {
            // Takes the first quoted value of the XML, so "set" has to be the first attribute of
            // each case.
            float value = xml.Split('\'')[1] switch
            {
                "at" => picture.AnchoredPosition.Y,
                "turn" => picture.LocalEuler.Z,
                "alpha" => picture.Alpha,
                "fill" => picture.Object.Get<Image>()!.Shown,
                "size" => picture.Width,
                "colour" => picture.Object.Get<Image>()!.Look.Colour.Top.G,
                _ => picture.LocalScale.X,
            };
            return MathF.Round(value, 2).ToString(System.Globalization.CultureInfo.InvariantCulture);
        }
        var seen = new List<string> { Read() };
        for (int i = 0; i < 2; i++)
        {
            // The canvas moves on real time.
            World.Time.Scale = 0;
            World.Loop.Advance(0.1f);
            seen.Add(Read());
        }
        picture.Object.SetActive(false);
        picture.Object.SetActive(true);
        // Read before any further advance, so the starting value must be applied as soon as the
        // picture appears.
        seen.Add(Read());
        Assert.Equal(expected, string.Join(" ", seen));
    }

    [Fact]
    public void Counters_run_through_their_label()
    {
        var label = UIRect.Make("Canvas").Add<Label>("Cash");
        label.CountTo(0, 1200, 0.5f, "+").WithEase(Ease.Linear);
        Assert.Equal("+0", label.Text);
        World.Loop.Frames(15);
        Assert.Equal("+600", label.Text);
        // The count takes 30 frames, and the 31st leaves room for rounding.
        World.Loop.Frames(16);
        Assert.Equal("+1200", label.Text);
    }
}
