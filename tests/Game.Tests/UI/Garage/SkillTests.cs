/*
 * Drives the skill window of a vehicle: what an upgrade takes and raises, what the labels show,
 * and which notice explains a skill that cannot be bought. The tests go through Open, which loads
 * the home scene, sets the power cells to an exact amount and opens the window. Text and Tap then
 * find labels and buttons by name at any depth below it.
 */
namespace Drellix.Game.Tests.UI.Garage;

public sealed class SkillTests : HomeRun
{
    const int Vehicle = 0, LateVehicle = 8;

    [Fact]
    public void A_skill_rises_for_its_price()
    {
        var window = Open(Vehicle, money: 10);
        string before = Text(window, "valueStatTMP");
        // This tap comes three frames after the opening and must take nothing. The same tap 15
        // frames later pays 4 of the 10 cells.
        Tap(window, "upgradeBtn");
        Assert.Equal(10, Player.GetResourceWithType(ResourceType.PowerCell, 0));
        // Only then the whole price has been counted up.
        Game.World.Loop.Frames(15);
        Tap(window, "upgradeBtn");
        Assert.Equal((1, 6), (Player.GetLevelPassive(Vehicle, 0), Player.GetResourceWithType(ResourceType.PowerCell, 0)));
        // The label counts from one: level 1 in the record reads as Lv.2.
        Assert.Equal("Lv.2/9", Text(window, "levelTMP"));
        Assert.NotEqual(before, Text(window, "valueStatTMP"));
    }

    [Fact]
    public void Without_the_price_nothing_is_taken_or_raised()
    {
        Tap(Open(Vehicle, money: 3), "upgradeBtn");
        Assert.Equal((0, 3), (Player.GetLevelPassive(Vehicle, 0), Player.GetResourceWithType(ResourceType.PowerCell, 0)));
    }

    [Fact]
    public void Each_number_of_a_skill_has_a_row()
    {
        // Inactive rows count too, so this is all the window can hold, whichever skill it shows.
        int rows = Open(Vehicle, money: 0).Object.GetAllBelow<StatAbilityInfo>(withInactive: true).Count;
        Assert.All(Game.Get<PlayerSkillBlueprint>().SelectMany(static vehicle => vehicle.SkillLevelCollection),
            passive => Assert.InRange(passive.PassiveStats.Length, 1, rows));
    }

    [Fact]
    public void The_way_to_the_shop_leaves_no_window_above_it()
    {
        Open(Vehicle, money: 0);
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Shop });
        Game.World.Loop.Frames(3);
        Assert.IsType<HomeScreenPresenter>(Game.Get<IScreenManager>().CurrentScreen);
    }

    [Theory]
    [InlineData(Vehicle, 1, "The vehicle must reach level 6.")]
    [InlineData(Vehicle, 5, "Rises by itself at level 21")]
    [InlineData(LateVehicle, 0, "Get this vehicle first.")]
    public void What_cannot_be_bought_says_why(int vehicle, int tab, string notice)
    {
        // With 100 cells in stock, the price is not what stands in the way.
        var window = Open(vehicle, money: 100);
        window.TabButtons.TurnToggleOn(tab);
        Assert.Equal(notice, Text(window, "noticeTMP"));
        Assert.False(window.Transform.FindDeep("pressUnlockContainer")!.Object.IsActive);
    }

    static string Text(SkillInfoView window, string label) => window.Transform.FindDeep(label)!.Object.Get<Label>()!.Text;

    static void Tap(SkillInfoView window, string button) => window.Transform.FindDeep(button)!.Object.Get<Button>()!.Click();

    SkillInfoView Open(int vehicle, int money)
    {
        OpenHome();
        // The whole stock is taken before the new amount is added, so a test has exactly the cells
        // it asked for.
        Player.MinusResourceWithType(ResourceType.PowerCell, 0, Player.GetResourceWithType(ResourceType.PowerCell, 0), "test");
        Player.AddResourceWithType(ResourceType.PowerCell, 0, money, 0, "test");
        Game.Get<IScreenManager>().OpenScreen<SkillInfoPresenter, SkillInfoModel>(new SkillInfoModel { id = vehicle });
        // The opening is not awaited; these frames have to bring the window up before it is
        // searched for.
        Game.World.Loop.Frames(3);
        return Game.World.Scenes.FindFirst<SkillInfoView>()!;
    }
}
