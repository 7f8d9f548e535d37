/*
 * Plays the garage with seeded random taps and checks after each step that money and equipment
 * still add up. A visit opens the garage tab when needed, taps a random reachable button, and
 * compares the coins spent on upgrades with the levels gained; then it presses back until home is
 * the current screen. `TapAnything` chooses only among buttons that `FindButtons` lets through,
 * which leaves out those that start a battle or leave home. The seed feeds both the tapping and
 * the game's own random source, so a failure can be repeated with the same seed.
 */
namespace Drellix.Game.Tests.UI.Garage;

/// <summary>A player who taps on anything that the garage and its screens offer, up to three times a frame.</summary>
public sealed class FastTappingTests : HomeRun
{
    const int Visits = 12, TapsEach = 30, MostBacks = 20;
    const string Where = "test";

    /// <summary>Begin a battle.</summary>
    static readonly string[] Fights = ["tryBtn", "btnFight"];

    /// <summary>Windows whose "btnNo" leads out of home, too: into a test drive, or out of the game.</summary>
    static readonly string[] Partings = ["UnlockVehicle", "InfoShop", "UIPopupExit"];

    IScreenManager Screens => Game.Get<IScreenManager>();

    HomeScreenPresenter Home => Screens.GetPresenterByType<HomeScreenPresenter>()!;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Whatever_one_taps_is_paid_once_fitted_once_and_leads_back(int seed)
    {
        // A seed tells all that happens, also on a busy machine.
        Game.World.Loop.Repeats = true;
        // Two separate sources share the seed: this one decides the taps, the next one serves the
        // game. Drawing extra numbers for the taps changes the whole sequence that follows.
        var random = new Random(seed);
        Game.World.Random = new RandomSource(seed);
        Equip();
        var vehicles = Game.Get<PlayerVehicleBlueprint>();
        // `before` has to be taken after `Equip`, so that vehicles given there do not count as
        // upgrades.
        int spent = 0, before = Worth();
        // Spending arrives as a negative change, so subtracting it makes `spent` grow. Coins that
        // move for other reasons count as 0.
        Game.Signals.Subscribe<CoinChangedSignal>(signal => spent -= signal.Where == "upgrade_vehicle" ? signal.ValueChange : 0);
        OpenHome();
        for (int visit = 0; visit < Visits; visit++)
        {
            for (int i = 0; i < TapsEach; i++)
            {
                if (Home.GetCurrentTab() != NavigateBtnEnum.Garage) OpenGarage();
                TapAnything(random);
                // An upgrade that is charged twice raises `spent` by two prices but `Worth` by
                // one, and this fails at the very tap that caused it.
                Assert.Equal(Worth() - before, spent);
                CheckFitted();
            }
            GoBack();
        }
        Assert.Equal("", Game.Errors);

        // Adds up the prices of the levels already climbed: a vehicle at level 2 counts records 0
        // and 1, one at level 0 counts nothing.
        int Worth() => Player.GetVehicles().Sum(vehicle =>
            Enumerable.Range(0, vehicle.Level).Sum(level => vehicles[vehicle.ID].GetLevelRecord(level).UpgradeCost.Amount));
    }

    /// <summary>Enough to try everything, and not enough to pay for all of it.</summary>
    void Equip()
    {
        // Its lessons are over.
        foreach (var lesson in Enum.GetValues<TutorialIndex>()) Player.SetCompleteStep((int)lesson);
        Player.AddCoin(10_000, Where);
        foreach (var kind in new[] { ResourceType.PowerCell, ResourceType.UpgradeCircuit, ResourceType.OptionChangePart, ResourceType.TuningKit })
            Player.AddResourceWithType(kind, 0, 30, 0, Where);
        for (int i = 0; i < 3; i++)
        {
            Player.UnlockSlot(i);
            Player.AddVehicleToInventory(i, 0, Where);
        }
        // The remainder gives two of each kind, with IDs 0, 1, 2, 0, 1, 2, so that look-alikes
        // with different map IDs can be mixed up if the game confuses them.
        for (int i = 0; i < 6; i++)
        {
            Player.AddDroneToInventory(i % 3, 0, Where);
            Player.AddModToInventory(i % 3, 0, Where);
            Player.AddAttachmentToInventory(i % 3, 0, Where);
        }
    }

    void CheckFitted()
    {
        var (slots, owned) = (Game.Get<UserRecord>().Data.Player.Garage, Game.Get<UserRecord>().Data.Inventory);
        Check(slots.Select(slot => slot.VehicleMapID), owned.ContainsVehicle);
        Check(slots.Select(slot => slot.DroneMapID), owned.ContainsDrone);
        Check(slots.SelectMany(slot => slot.ModMapIDs), owned.ContainsMod);
        Check(slots.SelectMany(slot => slot.AttachmentMapIDs), owned.ContainsAttachment);

        // Takes the map IDs from all slots together, so an item fitted in two slots is caught as
        // well as one fitted twice in the same slot.
        static void Check(IEnumerable<int> fitted, Predicate<int> isOwned)
        {
            // A negative map ID marks an empty place and may occur repeatedly.
            int[] items = [.. fitted.Where(item => item >= 0)];
            // `Distinct` keeps the first of each and their order, so the two are equal only
            // without duplicates: 4, 7, 4 would become 4, 7 and fail.
            Assert.Equal(items.Distinct(), items);
            Assert.All(items, item => Assert.True(isOwned(item)));
        }
    }

    void OpenGarage()
    {
        Home.OnClick_OpenGaragePanel();
        Game.World.Loop.Frames(20);
    }

    void TapAnything(Random random)
    {
        var buttons = FindButtons();
        if (buttons.Count == 0) PressBack();
        else
        {
            // The place is worked out once. If the first tap opens a window, the next ones still
            // land on the same spot and hit whatever lies there now.
            var place = UITree.ToScreen(buttons[random.Next(buttons.Count)].Rect.Centre);
            // One to three taps, since the upper bound is excluded, with no frame between them.
            for (int times = random.Next(1, 4); times > 0; times--)
            {
                Game.World.Input.PressPointer(place);
                Game.World.Input.ReleasePointer(place);
            }
        }
        Game.World.Loop.Frames(random.Next(1, 15));
    }

    /// <summary>Those that a tap on their middle reaches.</summary>
    List<Button> FindButtons() => Game.World.Scenes.FindAll<Button>().FindAll(button =>
        button.Interactable && !LeadsAway(button.Object) && Game.World.UI.TopAt(button.Rect.Centre) == button.Rect);

    /// <summary>
    /// The slashes make a window's name match only as a whole step of the path. "btnNo" in other
    /// windows remains fair game.
    /// </summary>
    static bool LeadsAway(SceneObject button) =>
        Fights.Contains(button.Name) || (button.Name == "btnNo" && Partings.Any(window => button.Path.Contains($"/{window}/", StringComparison.Ordinal)));

    /// <summary>Some windows stay until all is shown.</summary>
    void GoBack()
    {
        // The bound turns a screen that never closes into a failed assertion below instead of an
        // endless loop.
        for (int i = 0; i < MostBacks && Screens.CurrentScreen != Home; i++)
        {
            // The missions have a button in place of the key.
            if (Screens.CurrentScreen is MissionPanelPresenter missions) missions.View.BackBtn.Click();
            else PressBack();
            Game.World.Loop.Frames(60);
        }
        Assert.Equal(Home, Screens.CurrentScreen);
    }

    void PressBack()
    {
        Game.World.Input.PressKey(Key.Escape);
        Game.World.Input.ReleaseKey(Key.Escape);
    }
}
