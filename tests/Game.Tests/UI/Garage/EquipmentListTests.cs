/*
 * Checks the order in which equipment lists present attachments, mods and drones, and how an open
 * list behaves. Some tests build a list directly through `Infos` and call `LoadData`; others open
 * a panel through `Screens` and read what its scroll view holds. Items are compared by map ID, the
 * number that each `Add...ToInventory` call returns, so two items of the same kind stay distinct.
 * Items must be added and fitted before a list is loaded, because the expected orders depend on
 * both. The last tests also move the scroll offset by hand and run frames for the list to follow.
 */
using Drellix.Engine.Tests;

namespace Drellix.Game.Tests.UI.Garage;

/// <summary>In which order the equipment panels list what the player owns.</summary>
public sealed class EquipmentListTests : HomeRun
{
    const int Armour = 0, Charge = 2, LargeArmour = 6;

    EquipmentInfos Infos => Game.World.Project.Create<EquipmentInfos>();

    IScreenManager Screens => Game.Get<IScreenManager>();

    /// <summary>
    /// The fitted item stays on top through each change of filter, even when the chosen perk
    /// removes the others. Without a perk the level decides first: `better` is at level 1 and so
    /// stands above `small` and `large`, both at level 0.
    /// </summary>
    [Fact]
    public void Attachments_are_sorted_by_rank_or_by_the_chosen_perk_below_those_that_are_fitted()
    {
        int charge = Attach(Charge, 1), small = Attach(Armour, 0), large = Attach(LargeArmour, 0), better = Attach(Armour, 1);
        Player.AddAttachmentMapIDAtSlot(charge, 0);
        var attachments = Infos.MakeAttachments();
        Assert.Equal([charge, better, small, large], MapIDs(attachments.LoadData(-1)));

        // The filter is reached through a static member, so the list made above follows these
        // changes without being made again; only `LoadData` has to run once more.
        var filter = CachedAttachmentFilter.Current;
        filter.Choose((int)PerkStatType.HPPercent);
        Assert.Equal([charge, small, better, large], MapIDs(attachments.LoadData(-1)));
        // Turning reverses only the items that are not fitted: small, better, large becomes large,
        // better, small, while `charge` keeps its place.
        filter.Turn();
        Assert.Equal([charge, large, better, small], MapIDs(attachments.LoadData(-1)));
        filter.Choose((int)PerkStatType.DefPercent);
        Assert.Equal([charge], MapIDs(attachments.LoadData(-1)));
    }

    [Fact]
    public void Mods_for_the_gun_come_first_and_the_others_cannot_be_chosen()
    {
        // IDs 0 to 6 are added in turn, so an index in `mods` equals the mod's ID in the
        // expectations below.
        int[] mods = [.. Enumerable.Range(0, 7).Select(id => Player.AddModToInventory(id, 0, "test"))];
        Player.AddModMapIDAtSlot(mods[0], 0);
        var list = Infos.MakeMods().LoadData(-1, WMGunType.Energy);
        // Three groups follow one another: the fitted mod 0, then 6 and 1, which the energy gun
        // can take, then 5, 4, 3 and 2, which it cannot. Within a group the later one comes first.
        Assert.Equal([mods[0], mods[6], mods[1], mods[5], mods[4], mods[3], mods[2]], MapIDs(list));
        Assert.Equal([true, true, true, false, false, false, false], list.Select(mod => ((DataWeaponMod)mod).canSelect));
        Assert.Equal(mods[0], Assert.Single(list.Cast<ItemData>(), mod => mod.isChoose).MapID);
    }

    [Fact]
    public void Drones_of_the_chosen_slot_and_of_the_squad_come_before_the_newest()
    {
        // With slot 1 current, its drone 2 leads and drone 0 from slot 0 follows. The free drones
        // 3 and 1 end the list, the newer one first.
        int[] drones = [.. Enumerable.Range(0, 4).Select(id => Player.AddDroneToInventory(id, 0, "test"))];
        Player.UnlockSlot(1);
        Player.SetDroneMapIDAtSlot(drones[0], 0);
        Player.SetDroneMapIDAtSlot(drones[2], 1);
        BaseItem.CurrentSlot = 1;
        Assert.Equal([drones[2], drones[0], drones[3], drones[1]], MapIDs(Infos.MakeDrones().LoadData(-1)));
        // A map ID handed to `LoadData` decides which item is marked as chosen, here a drone that
        // is in no slot.
        Assert.Equal(drones[3], Assert.Single(Infos.MakeDrones().LoadData(drones[3]).Cast<ItemData>(), drone => drone.isChoose).MapID);
    }

    [Fact]
    public void A_button_lists_the_strongest_first_below_what_the_slot_holds()
    {
        // The levels are 3, 20, 1 and 9, and the weakest drone is fitted. Sorting by strength must
        // therefore leave `drones[2]` on top and order the rest 20, 9, 3; a second click brings
        // back newest first, which is 9, 20, 3.
        int[] drones = [.. new[] { 3, 20, 1, 9 }.Select(level => Player.AddDroneToInventory(0, level, "test"))];
        Player.SetDroneMapIDAtSlot(drones[2], 0);
        OpenHome();
        Screens.OpenScreen<DronePanelPresenter, SlotModel>(new SlotModel());
        Game.RunUntil(() => Screens.PresenterIsShowing<DronePanelPresenter>());
        var view = Screens.GetPresenterByType<DronePanelPresenter>()!.View;
        Assert.Equal([drones[2], drones[3], drones[1], drones[0]], MapIDs(view.ItemScrollView.Data));

        view.StrongestBtn!.Click();
        Assert.Equal([drones[2], drones[1], drones[3], drones[0]], MapIDs(view.ItemScrollView.Data));
        Assert.Equal(drones[2], view.ItemInfo.CurrentID);
        view.StrongestBtn.Click();
        Assert.Equal([drones[2], drones[3], drones[1], drones[0]], MapIDs(view.ItemScrollView.Data));
    }

    [Theory, InlineData(ItemType.Mod), InlineData(ItemType.Drone), InlineData(ItemType.Attachment)]
    public void What_arrives_while_its_list_is_open_is_listed_and_the_player_stays_where_he_is(ItemType type)
    {
        const int Many = 60;
        OpenHome();
        var view = type switch
        {
            ItemType.Mod => Open<WeaponModPresenter>().View,
            ItemType.Drone => Open<DronePanelPresenter>().View,
            _ => (BaseEquipmentView)Open<AttachmentPanelPresenter>().View,
        };
        // The first item arrives in an empty open list, so the hint for an empty list has to go as
        // well.
        int first = Add();
        Assert.Equal((first, false), (Assert.Single(MapIDs(view.ItemScrollView.Data)), view.NothingYet.Object.IsActive));

        for (int i = 0; i < Many; i++) Add();
        Signals.Fire(new ChooseEquipmentSignal { mapID = first });
        view.ItemScrollView.Choose(first);
        Game.World.Loop.Frames(2);
        var list = view.ItemScrollView.Object.GetBelow<RecyclingList>()!;
        // The offset needs enough rows to be valid, hence the 60 items added before. The frames on
        // either side let the list take in its rows and then the new offset.
        list.Offset = new Vector2(0, 700);
        Game.World.Loop.Frames(2);
        Assert.Contains(Add(), MapIDs(view.ItemScrollView.Data));
        Game.World.Loop.Frames(2);
        // The late arrival must move neither the scroll offset nor the choice in the list nor the
        // item shown beside it.
        Assert.Equal((700, first, first), (list.Offset.Y, view.ItemScrollView.ChosenID, view.ItemInfo.CurrentID));
        Assert.Equal("", Game.Errors);

        int Add() => type switch
        {
            ItemType.Mod => Player.AddModToInventory(0, 0, "test"),
            ItemType.Drone => Player.AddDroneToInventory(0, 0, "test"),
            _ => Attach(Armour, 0),
        };

        T Open<T>() where T : class, IScreenPresenter, IScreenPresenter<SlotModel> => Game.WaitFor(Screens.OpenScreen<T, SlotModel>(new SlotModel()))!;
    }

    [Fact]
    public void A_long_list_scrolls_without_garbage()
    {
        for (int i = 0; i < 500; i++) Player.AddDroneToInventory(i % 8, i % 60, "test");
        OpenHome();
        Screens.OpenScreen<DronePanelPresenter, SlotModel>(new SlotModel());
        Game.World.Loop.Frames(30);
        // Picks the scroll view by its 500 entries, as the search covers all views of this type in
        // the scenes.
        var list = Game.World.Scenes.FindAll<EquipmentScrollView>().First(static list => list.Data.Count == 500).Object.GetBelow<RecyclingList>()!;
        // An unmeasured first pass lets whatever is created once come into being, so that the
        // measured pass sees only what scrolling itself costs.
        Scroll();
        Garbage.ExpectNone(Scroll);
        // Proves that the list really moved: the last offset is 19,900, and a list stuck at its
        // start would pass the garbage check for nothing.
        Assert.InRange(list.StartIndex, 50, 100);

        void Scroll()
        {
            for (int place = 0; place < 20_000; place += 100)
            {
                list.Offset = new Vector2(0, place);
                Game.World.Loop.Frames(1);
            }
        }
    }

    int Attach(int id, int level) => Player.AddAttachmentToInventory(id, level, "test");

    static IEnumerable<int> MapIDs(IEnumerable<Data> list) => list.Select(item => ((ItemData)item).MapID);
}
