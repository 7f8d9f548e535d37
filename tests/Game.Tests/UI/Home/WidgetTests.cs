/*
 * Tries out single widgets, each in a tiny scene that is written as markup in the test. Open has
 * to come first: it builds the scene, sets the game that Wait and Dispose use, and returns the
 * widget. Several tests let callbacks write into one list of texts, which shows what was told, how
 * often and in which order.
 */
using Drellix.Game.Tests.App;

namespace Drellix.Game.Tests.UI.Home;

public sealed class WidgetTests : IDisposable
{
    readonly List<string> _heard = [];
    GameRun _game = null!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_group_of_toggles_tells_each_choice_once()
    {
        var group = Open<OnlyOneToggleGroup>("""<OnlyOneToggleGroup/><Toggle value="true"/><Toggle/><Toggle/>""");
        group.ToggleTurnOn = index => _heard.Add($"{index}");
        group.TurnToggleOn(2);
        // Choosing what is already on tells nothing, so only 2 and then the click on 1 are heard.
        group.TurnToggleOn(2);
        _game.World.Scenes.FindAll<Toggle>()[1].Click();
        Assert.Equal("2 1", string.Join(' ', _heard));
        Assert.Single(_game.World.Scenes.FindAll<Toggle>(), toggle => toggle.Value);
    }

    [Fact]
    public void A_drop_down_tells_what_the_player_chose_only()
    {
        var dropDown = Open<LocalizeDropdown>("""<DropDown options="One, Two, Three"><LocalizeDropdown/></DropDown>""");
        dropDown.SetUpDropdownSelectCallback(index => _heard.Add(dropDown.GetOptionKey(index)));
        // Neither the default nor choosing it again is told. Indices start at zero, so option 1 is
        // "Two".
        dropDown.InitDefaultDropDown(2);
        dropDown.SelectOption(2);
        dropDown.SelectOption(1);
        Assert.Equal("Two", string.Join(' ', _heard));
    }

    [Fact]
    public void Pages_tell_what_a_finger_brought()
    {
        var swipe = Open<SwipeUI>("""
            <SwipeUI/><Pages name="pages" size="400 300"><Row anchor="tall left">
                <Panel size="400 300"/><Panel size="400 300"/><Panel size="400 300"/></Row></Pages>
            """);
        swipe.onChangeTabAction += page => _heard.Add($"{page}");
        // A page turned by code moves from 0 to 1 without a word. Only the swipe below is told.
        swipe.NextTab();
        _game.World.Loop.Frames(30);
        Assert.Equal((1, ""), (swipe.CurrentTab, string.Join(' ', _heard)));
        var middle = UITree.ToScreen(Vector2.Zero);
        _game.World.Input.PressPointer(middle);
        // The finger moves 50 to the left in each of five frames, 250 in all, so that the drag is
        // seen as a movement and not as a jump.
        for (int i = 1; i <= 5; i++)
        {
            _game.World.Input.MovePointer(middle - new Vector2(50 * i, 0));
            _game.World.Loop.Frames(1);
        }
        _game.World.Input.ReleasePointer(middle - new Vector2(250, 0));
        _game.World.Loop.Frames(30);
        Assert.Equal((2, "2"), (swipe.CurrentTab, string.Join(' ', _heard)));
    }

    [Theory]
    [InlineData("Short", false)]
    [InlineData("Much longer than its window", true)]
    public void Only_a_text_without_enough_room_runs(string text, bool runs)
    {
        var running = Open<ScrollingTMP>($"""
            <Scroll axis="Horizontal" size="300 50"><ScrollingTMP/><Label name="text" font="40" wrap="false" text="{text}" anchor="left"/></Scroll>
            """);
        var scroll = running.Get<Scroll>()!;
        // Long enough for a text that does not fit to have started running.
        Wait(1.5f);
        Assert.Equal((runs, runs), (running.isRunning, scroll.Offset.X > 0));
        // The new text fits, so the running has to stop and the offset go back to zero, also for
        // the text that ran before.
        _game.World.Scenes.FindFirst<Label>()!.Text = "New";
        Wait(0.1f);
        Assert.Equal((false, 0), (running.isRunning, scroll.Offset.X));
    }

    [Fact]
    public void A_list_goes_to_its_end_and_back_until_a_finger_holds_it()
    {
        var list = Open<PingPongScroll>("""<Scroll size="300 200"><PingPongScroll speed="1"/><Panel size="300 600"/></Scroll>""");
        var scroll = list.Get<Scroll>()!;
        list.Reset();
        // Zero is the end of the list and one its beginning. It is at the end after 2.2 seconds
        // and near the beginning again after 3.6, where the wide tolerance allows for the
        // movement.
        Wait(2.2f);
        Assert.Equal(0, scroll.NormalPosition.Y, 0.01f);
        Wait(1.4f);
        Assert.Equal(1, scroll.NormalPosition.Y, 0.2f);
        // Lets the list set off again, so that the finger stops it on its way.
        Wait(1);
        list.OnPointerDown(null!);
        float held = scroll.NormalPosition.Y;
        Wait(1);
        Assert.Equal(held, scroll.NormalPosition.Y);
    }

    [Fact]
    public void A_node_grows_with_others()
    {
        var size = Open<HorizontalContentSize>("""
            <Panel size="300 200"><HorizontalContentSize changeSizeObjects="#A, #B"/><Panel name="A" size="10 50"/><Panel name="B" size="10 70"/></Panel>
            """);
        // The two nodes are 50 + 70 = 120 high. When A grows to 100 they make 170, and the 50 more
        // are added to the panel's own 200, which gives 250.
        size.Refresh();
        ((UIRect)size.Transform.Children.First()).Height = 100;
        size.Refresh();
        Assert.Equal(new Vector2(300, 250), ((UIRect)size.Transform).Size);
    }

    [Fact]
    public void A_tap_ends_a_line_before_it_begins_the_next()
    {
        var dialog = Open<TypeWriterDialog>("""
            <TypeWriterDialog useKeyAsStraightString="true" localizeKeys="Hello {0}!, Bye."/>
            <Panel name="typer" size="600 200"><TypeWriter speed="10"/><Label name="line" anchor="fill"/></Panel>
            """);
        dialog.OnDialogFinish.Add(() => _heard.Add("end"));
        // Fills the gap in the line before the first tap types it.
        dialog.AlterDialogLine("Hello {0}!", "Ada");
        dialog.OnClick_HandlePrintOrSkip();
        // The label holds the whole text from the start, even while it is still being typed.
        Assert.Equal(("Hello Ada!", true), (_game.World.Scenes.FindFirst<Label>()!.Text, dialog.IsTyping));
        dialog.OnClick_HandlePrintOrSkip();
        Assert.Equal((1, false), (dialog.LinePassed, dialog.IsTyping));
        // Two taps begin and end "Bye.". The others go past the last line, where the count must
        // stay at 2 and the end be told only once.
        for (int i = 0; i < 4; i++) dialog.OnClick_HandlePrintOrSkip();
        Assert.Equal((2, true, "end"), (dialog.LinePassed, dialog.IsDialogEmptyLines, string.Join(' ', _heard)));
    }

    /// <summary>
    /// Puts the markup into a view that fills the scene, and runs two frames so that the widgets
    /// have started before a test touches them.
    /// </summary>
    T Open<T>(string xml) where T : Component
    {
        _game = new GameRun($"""<Scene name="Room"><Object is="Sheet"/></Scene><View name="Sheet" anchor="fill">{xml}</View>""");
        _game.Open("Room");
        _game.World.Loop.Frames(2);
        return _game.World.Scenes.FindFirst<T>()!;
    }

    /// <summary>
    /// Counts 60 frames to the second, and a part of a frame is cut off.
    /// </summary>
    void Wait(float seconds) => _game.World.Loop.Frames((int)(seconds * 60));
}
