/*
 * Checks the buttons, name field and currency bar of the home screens. Most tests hand a scrap of
 * XML to Open, which builds a scene around it and returns the component under test; the currency
 * bar is taken from a whole page instead. Callbacks add words to _heard, which shows what was
 * called and in which order. Each test starts its own run, so _game is null until then and Dispose
 * allows for that.
 */
using Drellix.Game.Tests.App;

namespace Drellix.Game.Tests.UI.Home;

public sealed class ButtonTests : IDisposable
{
    readonly List<string> _heard = [];
    GameRun? _game;

    public void Dispose() => _game?.Dispose();

    [Fact]
    public void A_button_does_what_it_shows()
    {
        var button = Open<CustomButton>("""
            <Object name="Button"><CustomButton><buttonDisplays><Item displayText="upgrade"/>
                <Item displayText="max"/></buttonDisplays></CustomButton><Button name="button"/></Object>
            """);
        button.SetListener(() => _heard.Add("main"));
        // The change function takes the place of the main listener, so the first click is heard as
        // "other". The second click falls on a button that is off and adds nothing. SetBtnActive
        // brings the main listener back for the third.
        button.SetBtnChangeFunction(() => _heard.Add("other"), "Now");
        button.Button.Click();
        button.SetBtnDeActive();
        button.Button.Click();
        Assert.Equal((true, "max"), (button.Button.IsOff, button.Button.Text));
        button.SetBtnActive();
        button.Button.Click();
        Assert.Equal("other main", string.Join(' ', _heard));
    }

    [Fact]
    public void One_button_of_a_group_is_chosen()
    {
        var group = Open<ButtonGroupManager>("""
            <Object name="Group"><ButtonGroupManager chooseColor="ff0000, 00ff00" unChooseColor="0000ff"/>
                <Button><ChooseEquipButton/></Button><Button><ChooseEquipButton/></Button></Object>
            """);
        // One action for two buttons must be accepted without failing. The next call replaces it,
        // so the click further down is heard once, as "second".
        group.SetListener([() => _heard.Add("too few")]);
        group.SetListener([() => _heard.Add("first"), () => _heard.Add("second")]);
        group.ChooseButton(1);
        // The group has only buttons 0 and 1. Choosing 2 must leave 1 chosen, and an icon for
        // button 5 must be passed over.
        group.ChooseButton(2);
        group.SetImageIcon("coin", 5);
        group.Buttons[1].Button.Click();
        Assert.Equal("second", string.Join(' ', _heard));
        Assert.Equal((false, true), (group.Buttons[0].Button.Chosen, group.Buttons[1].Button.Chosen));
        // The two colours of chooseColor become the top and the foot of the chosen button: ff0000
        // above, 00ff00 below.
        Assert.Equal((new Colour(1, 0, 0), new Colour(0, 1, 0)), (group.Buttons[1].Button.Look.Colour.Top, group.Buttons[1].Button.Look.Colour.Foot));
    }

    /// <summary>
    /// From 1 to 15 characters fit; the two long names have exactly 15 and 16.
    /// </summary>
    [Theory]
    [InlineData("", false)]
    [InlineData("A", true)]
    [InlineData("Fifteen letters", true)]
    [InlineData("Sixteen letters!", false)]
    public void Names_have_a_fitting_length(string name, bool isValid)
    {
        var checker = Open<NameInputChecker>("""<Object name="Check"><NameInputChecker/><Button name="confirmButton"/></Object>""");
        checker.ValidateInput(name);
        // The answer is checked twice: as a returned value and as the state of the confirm button,
        // which ValidateInput has set.
        Assert.Equal((isValid, !isValid), (checker.ValidateInputField(name), _game!.World.Scenes.FindFirst<Button>()!.IsOff));
    }

    [Fact]
    public void Labels_of_a_group_share_the_smallest_type()
    {
        Open<GroupButtonChanger>("""
            <Object name="Group"><GroupButtonChanger/><Button text="Go" font="40" size="200 80"/>
                <Button text="A long caption" font="40" size="200 80"/></Object>
            """);
        _game!.World.Loop.Frames(2);
        // "Go" would fit at size 40, but the long caption does not fit a width of 200, so both
        // must show the smaller size of the caption.
        var sizes = _game.World.Scenes.FindAll<Button>().Select(button => button.ShownFontSize).ToList();
        Assert.True(sizes[0] == sizes[1] && sizes[0] < 40, string.Join(", ", sizes));
    }

    [Fact]
    public void A_guarded_button_acts_only_with_both_connections()
    {
        var guard = Open<NetworkCheckButton>("""
            <Object><ToastManager/></Object>
            <Button name="real"><Panel anchor="fill" hits="true"><NetworkCheckButton requireNetworkIcon="#sign"/><Panel name="sign"/></Panel></Button>
            """);
        var sign = guard.Transform.FindDeep("sign")!.Object;
        guard.Object.GetAbove<Button>()!.OnClick.Add(() => _heard.Add("acted"));
        // No connection has been reported yet at this click, and only the server at the next. Both
        // must stop at the guard and leave the sign up. Once the internet is there too, the click
        // reaches the button above and the sign goes.
        guard.OnPointerClick(null!);
        _game!.Signals.Fire(new ServerConnectionChangedSignal { IsConnected = true });
        guard.OnPointerClick(null!);
        Assert.Equal((0, true), (_heard.Count, sign.IsActive));
        _game.Signals.Fire(new InternetConnectionChangedSignal { IsConnected = true });
        guard.OnPointerClick(null!);
        Assert.Equal((1, false), (_heard.Count, sign.IsActive));
    }

    [Fact]
    public void The_currency_bar_follows_the_player_and_leads_to_the_shop()
    {
        _game = new GameRun();
        _game.Open("CardPage");
        _game.World.Loop.Frames(2);
        var bar = _game.World.Scenes.FindFirst<CurrencyBar>()!;
        var signals = _game.Signals;
        signals.Declare<NotEnoughMoneySignal>();
        signals.Declare<ChangeTabSignal>();
        signals.Subscribe<NotEnoughMoneySignal>(signal => _heard.Add($"{signal.currency}"));
        signals.Subscribe<ChangeTabSignal>(signal => _heard.Add($"{signal.targetTab} {signal.tab}"));
        _game.Get<UserRecordManager>().AddResource(new ResourceRecord { Type = ResourceType.Coin, Amount = 2_000_000 }, "test");
        // The label gets 60 frames to reach the new amount before it is read.
        _game.World.Loop.Frames(60);
        Assert.Equal("2M", bar.TransformBtnGold.Object.GetAllBelow<Label>(withInactive: true)[0].Text);
        // One click must give two signals in this order: first the currency that is short, then
        // the change to the shop tab.
        bar.TransformBtnCash.Object.Get<Button>()!.Click();
        Assert.Equal("Cash, Shop 1", string.Join(", ", _heard));
    }

    T Open<T>(string xml) where T : Component
    {
        // The XML is pasted into the view as it stands, so it may hold several objects side by
        // side.
        _game = new GameRun($"""<Scene name="Room"><Object is="Sheet"/></Scene><View name="Sheet" anchor="fill">{xml}</View>""");
        _game.Open("Room");
        return _game.World.Scenes.FindFirst<T>()!;
    }
}
