/*
 * Checks the card of one staff member, its buttons and the signals they send, and the profile with
 * its letters. Open makes a person in the wanted state and a card bound to them, Make places a
 * view on the home screen, and Tap and IsOn work on child nodes by name. The tests compare what
 * the card shows with the row data behind it and, for locking, with the record in the basement.
 */
namespace Drellix.Game.Tests.UI.Base;

public sealed class StaffCardTests : HomeRun
{
    readonly List<string> _heard = [];

    BasementRecordManager Basement => Game.Get<BasementRecordManager>();

    [Fact]
    public void The_options_open_with_one_tap_and_close_with_the_next()
    {
        var card = Open(StaffState.AVAILABLE, out _);
        Tap(card, "selfBtn");
        Assert.Equal((true, true), (IsOn(card, "dropDownOptions"), IsOn(card, "hightLightBG")));
        Tap(card, "selfBtn");
        // The second tap closes the options, but the card stays highlighted.
        Assert.Equal((false, true), (IsOn(card, "dropDownOptions"), IsOn(card, "hightLightBG")));
    }

    [Theory]
    [InlineData(StaffState.ON_MISSION)]
    [InlineData(StaffState.INJURED)]
    [InlineData(StaffState.ILL)]
    public void Who_is_busy_can_only_be_looked_at(StaffState state)
    {
        var card = Open(state, out var row);
        Tap(card, "selfBtn");
        Tap(card, "selectBtn");
        // A busy person's card is highlighted by the tap, yet it offers no options, and the select
        // button does not put the row into the list.
        Assert.Equal((false, true, false), (IsOn(card, "dropDownOptions"), IsOn(card, "hightLightBG"), row.isSelectIntoList));
    }

    [Fact]
    public void Whoever_is_locked_leaves_the_choice()
    {
        var card = Open(StaffState.AVAILABLE, out var row);
        Signals.Subscribe<SelectStaffToListSignal>(signal => _heard.Add($"+{signal.staffId}"));
        Signals.Subscribe<RemoveStaffFromListSignal>(signal => _heard.Add($"-{signal.staffId}"));
        Tap(card, "selectBtn");
        Tap(card, "selfBtn");
        Tap(card, "lockBtn");
        // Locking somebody who was chosen has to send the removal too, after the signal that added
        // them. Otherwise the listening list would keep a person who cannot be used.
        Assert.Equal([$"+{row.id}", $"-{row.id}"], _heard);
        Assert.Equal((StaffState.LOCK, false), (Basement.GetStaffWithId(row.id)!.State, row.isSelectIntoList));
    }

    [Fact]
    public void A_card_without_anybody_is_empty()
    {
        var card = Open(StaffState.AVAILABLE, out _);
        // Null stands for an empty place. The card was filled before, so this also shows that the
        // old content is hidden.
        card.InitInfo(null);
        Assert.False(IsOn(card, "container"));
    }

    /// <summary>
    /// E reaches up to and including 10, and 11 is the first D. Points far above the scale still
    /// get the top letter.
    /// </summary>
    [Theory]
    [InlineData(0, "E")]
    [InlineData(10, "E")]
    [InlineData(11, "D")]
    [InlineData(9999, "S++")]
    public void The_profile_gives_points_a_letter(int points, string letter)
    {
        OpenHome();
        var staff = new StaffRecord(false, [points, 0, 0, 0], 0) { ID = 77, Passive = -1 };
        Basement.SaveNewStaff(staff);
        var profile = Make<StaffDetailInfoView>("StaffProfile");
        profile.InitStaffInfo(staff.ID);
        // The points were given as the first stat, so the first row is the one to read.
        var row = profile.Object.GetAllBelow<StaffStatItemView>()[0];
        Assert.Equal(letter, row.Object.GetAllBelow<Label>()[0].Text);
    }

    StaffInfoView Open(StaffState state, out DataStaffItem row)
    {
        OpenHome();
        var staff = Basement.CreateNewStaffWithRank(3, 0, 1);
        Basement.SaveNewStaff(staff);
        // The state has to be set before InitInfo, which fills the card from it.
        staff.State = state;
        row = new DataStaffItem(staff.ID);
        var card = Make<StaffInfoView>("StaffInfoCard");
        card.InitInfo(row);
        return card;
    }

    /// <summary>
    /// Needs OpenHome first, because the view is placed under the home screen. The one frame lets
    /// the new components start before a test uses them.
    /// </summary>
    T Make<T>(string view) where T : Component
    {
        var screen = Game.World.Scenes.FindFirst<HomeScreenView>()!;
        var made = Game.World.Content.Make(view, screen.Transform, screen.Container)!;
        Game.World.Loop.Frames(1);
        return made.Get<T>()!;
    }

    static void Tap(StaffInfoView card, string button) => card.Transform.FindDeep(button)!.Object.Get<Button>()!.Click();

    static bool IsOn(StaffInfoView card, string node) => card.Transform.FindDeep(node)!.Object.IsActive;
}
