namespace Drellix.Engine.Tests.UI;

public class TapTests : WorldTest
{
    readonly UIRect _canvas;

    public TapTests() => _canvas = UIRect.Make("Canvas");

    Button AddButton(string name, Vector2 at, Vector2 size, UIRect? parent = null)
    {
        var button = (parent ?? _canvas).Add<Button>(name, at: at, size: size);
        button.OnClick.Add(() => Trace.Add(name));
        return button;
    }

    void Tap(float x, float y)
    {
        var at = UITree.ToScreen(new Vector2(x, y));
        World.Input.PressPointer(at);
        World.Loop.Frames(1);
        World.Input.ReleasePointer(at);
        World.Loop.Frames(1);
    }

    [Fact]
    public void A_tap_goes_to_what_is_seen_on_top()
    {
        AddButton("low", default, new Vector2(200));
        var high = AddButton("high", new Vector2(50, 0), new Vector2(200));
        World.Loop.Frames(1);
        Tap(0, 0);
        Tap(-80, 0);
        Assert.Equal("high low", TakeTrace());

        // Lifted without taking taps, as a tutorial does.
        (high.Rect.Order, high.Rect.Hits) = (91, false);
        World.Loop.Frames(1);
        Tap(0, 0);
        // A shield over all of it, on a canvas of its own.
        var shield = UIRect.Make("Shield");
        (shield.Anchor, shield.Hits, shield.Order) = (Anchor.Fill, true, 5);
        World.Loop.Frames(1);
        Tap(0, 0);
        high.Rect.Hits = null;
        World.Loop.Frames(1);
        Tap(0, 0);
        shield.IsShown = false;
        (high.Rect.Order, high.Interactable) = (null, false);
        World.Loop.Frames(1);
        Tap(0, 0);
        Assert.Equal("low high", TakeTrace());
    }

    [Fact]
    public void Small_controls_are_felt_around_them_but_never_through_a_neighbour()
    {
        _canvas.Add<Panel>("Ground", Anchor.Fill).Fill = Colour.White;
        AddButton("small", default, new Vector2(20));
        AddButton("other", new Vector2(60, 0), new Vector2(60));
        World.Loop.Frames(1);
        Tap(-40, 30);
        Tap(35, 0);
        Tap(-60, 0);
        Assert.Equal("small other", TakeTrace());
    }

    [Fact]
    public void Listeners_may_leave_within_a_click()
    {
        var button = AddButton("one", default, new Vector2(100));
        button.OnClick.Add(() => button.OnClick.RemoveAll());
        button.OnClick.Add(() => Trace.Add("never"));
        button.Object.SetActive(false);
        button.Click();
        button.Click();
        Assert.Equal("one", TakeTrace());
    }

    [Fact]
    public void Of_a_group_one_is_on_and_every_change_is_told()
    {
        var toggles = new Toggle[3];
        for (int i = 0; i < toggles.Length; i++)
        {
            int number = i;
            toggles[i] = UIRect.Make("Cell", _canvas).Add<Toggle>("Toggle", at: new Vector2(i * 100, 0), size: new Vector2(90));
            toggles[i].Group = "tabs";
            toggles[i].OnChange.Add(() => Trace.Add($"{number}{(toggles[number].Value ? "on" : "off")}"));
        }
        toggles[0].Value = true;
        World.Loop.Frames(1);
        Tap(200, 0);
        Tap(200, 0);
        Assert.Equal("0on 0off 2on", TakeTrace());
        Assert.Equal([false, false, true], toggles.Select(toggle => toggle.Value));
    }
}
