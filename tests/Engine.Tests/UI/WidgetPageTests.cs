/*
 * Checks that a page in steady use allocates no managed memory. The constructor loads the real
 * content, from which the page is made; Work then plays frames with taps, a changing label, a
 * running resize and drawing. It runs once to warm up and once under Garbage.ExpectNone, with a
 * painter that does nothing, so that drawing adds no garbage of the test's own.
 */
namespace Drellix.Engine.Tests.UI;

public class WidgetPageTests : WorldTest
{
    readonly Silent _painter = new();

    public WidgetPageTests() =>
        World.UseContent(ContentIndex.Read(ContentFolder.Find()), new ClassRegistry(typeof(World).Assembly));

    [Fact]
    public void A_screen_at_work_leaves_no_garbage()
    {
        World.Audio.MakesAtOnce = true;
        var page = World.Content.Make("WidgetSheet")!;
        page.GetBelow<Slider>()!.Rect.ResizeTo(new Vector2(400, 96), 60);
        var counter = page.GetBelow<Label>()!;
        // What is created once on first use, such as caches and buffers, has to exist before the
        // measuring starts.
        Work(30);
        Garbage.ExpectNone(() => Work(60));

        void Work(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                // A tap on the first main button, a text that counts.
                var at = new Vector2(450, 1920 - 190);
                // Each tap is held for five frames, and i starts at 0 in each run, so 60 frames
                // give six whole taps and leave no pointer pressed.
                if (i % 10 == 0) World.Input.PressPointer(at);
                if (i % 10 == 5) World.Input.ReleasePointer(at);
                // The number and the texts around it are passed separately, since joining them
                // into a string here would itself be garbage.
                counter.Write(World.Time.Frame, "Frame ", " of many");
                World.Loop.Advance(1 / 60f);
                World.UI.Draw(_painter);
            }
        }
    }

    sealed class Silent : IPainter
    {
        public Matrix3x2 Transform { set { } }
        public float Alpha { set { } }
        public float Grey { set { } }
        public void Plate(Vector2 min, Vector2 size, in PlateLook look) { }
        public void Icon(Vector2 min, Vector2 size, string name, Paint first, Paint? second = null) { }
        public void Sector(Vector2 centre, float radius, float inner, float fromDegrees, float toDegrees, Paint fill) { }
        public void Text(Vector2 baseline, ReadOnlySpan<char> text, in FontLook font) { }
        public void Picture(Vector2 min, Vector2 size, object source, Colour tint) { }
        public void PushClip(Vector2 min, Vector2 size) { }
        public void PopClip() { }
    }
}
