/*
 * Loads a small English and Vietnamese text book into the test's world and follows a term through
 * the chosen language, English and finally the term itself.
 */
namespace Drellix.Engine.Tests.Texts;

public class TextBookTests : WorldTest
{
    [Fact]
    public void A_term_falls_back_to_English_then_to_itself_and_is_reported_once()
    {
        World.UseContent(ContentIndex.Of(
            ("texts/en/home.txt", "language = English\n# Home\nplay = Play\nslot_x = Slot {0} of {1}\nlines = a\\nb = c"),
            ("texts/vi/home.txt", "language = Tiếng Việt\nplay = Chơi")), new ClassRegistry());
        var texts = World.Texts;
        int changes = 0;
        texts.Changed += () => changes++;
        texts.Language = "vi";
        // No content has the language "xx", so "vi" stays and Changed isn't raised a second time.
        texts.Language = "xx";
        Assert.Equal(("vi", 1, "Tiếng Việt"), (texts.Language, changes, texts.NameOf("vi")));
        Assert.Equal("Chơi|a\nb = c|nowhere||Chơi|50%",
            string.Join("|", texts["play"], texts["lines"], texts["nowhere"], texts[""], texts.Show("@play"), texts.Show("50%")));
        // One argument can't fill two places, so the template comes back unfilled instead of an
        // exception.
        Assert.Equal("Slot 1.5 of 2|Slot {0} of {1}", $"{texts.Format("slot_x", 1.5f, 2)}|{texts.Format("slot_x", 1)}");
        _ = texts["nowhere"];
        Assert.Single(World.Log.Lines, line => line.Text.Contains("nowhere"));
    }
}
