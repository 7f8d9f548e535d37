/*
 * Brings the player home, opens a random window that sells something and taps one random spot
 * there up to four times. Do picks between the base and the other shops; both open their windows
 * directly through the screens and return a text that goes into the report. Where a window belongs
 * above another one, Open puts the lower one there first and confirms that it is on top, and
 * otherwise the attempt ends early. The tapping at the end does not depend on which window came,
 * only on the buttons found at that time.
 */
using System.Text.RegularExpressions;
using Drellix.Game.Definitions.HomeBase;
using Drellix.Game.UI.Base;
using Drellix.Game.UI.Battle;
using Drellix.Game.UI.Garage;
using Drellix.Game.UI.Shop;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Rascal.Mischief;

/// <summary>Opens a window that sells something, and pays there in haste. By hand most of them take too many taps to be seen often.</summary>
sealed partial class GoShopping : AMischief
{
    /// <summary>Frames until the answer to a price is there.</summary>
    const int LongestThought = 20;

    /// <summary>
    /// Upper bounds for the draw, themselves excluded: the numbers run from 0 to 2.
    /// </summary>
    const int Missions = 3, Boosters = 3;

    static readonly ItemType[] _crafts = [ItemType.Attachment, ItemType.Drone, ItemType.Car];

    public override int Share => 60;

    public override bool IsPossible(Career career) => career.Device.IsAtHome && !CanvasTutorials.IsBusy;

    public override string Do(Career career, Random chance)
    {
        var device = career.Device;
        if (!HomeScreen.Reach(device)) return $"cannot leave {device.Screens.CurrentScreen?.GetType().Name}";
        // The base gets half of the draws once its feature is open; before that everything goes
        // elsewhere.
        string window = device.Player.IsOpen(Feature.Base) && chance.Next(2) == 0 ? OpenInBase(device, chance) : OpenElsewhere(device, chance);
        device.Look(HomeScreen.Way);
        // Buttons that look by name like a way out or a tab are left out, since a tap on them
        // would leave the window instead of paying.
        var prices = Array.FindAll(device.Fingers.FindButtons(), static button => !WayOut.IsMatch(button.Object.Name));
        if (!device.IsAtHome || prices.Length == 0) return window;
        // The place is taken once and kept. If the first tap opens a question or closes the
        // window, the next ones hit whatever is there by then, which a tap on the button itself
        // would not do.
        var place = Fingers.MiddleOf(prices[chance.Next(prices.Length)]);
        int times = chance.Next(1, 5);
        // One to four taps with 0 to 19 frames after each, so that some come before the previous
        // one is answered. A tap may also end the program, so the device is asked each time.
        for (int i = 0; i < times && device.IsOn; i++)
        {
            device.Fingers.Tap(place);
            device.Frames(chance.Next(LongestThought));
        }
        return $"{window}, {times} taps";
    }

    /// <summary>
    /// Opens one of three kinds of base window, with equal chances; the base tab has to be reached
    /// and free of other windows first.
    /// </summary>
    static string OpenInBase(Device device, Random chance)
    {
        if (HomeScreen.Turn(device, chance, static tab => tab == "base") is null || !HomeScreen.IsFree(device)) return "no base";
        var (screens, basement) = (device.Screens, device.Get<BasementRecordManager>());
        switch (chance.Next(3))
        {
            case 0:
                var craft = _crafts[chance.Next(_crafts.Length)];
                CraftItemNodeData[] nodes = [.. basement.GetCraftItemCollectionWithType(craft)];
                // The lab is opened at the tab of the drawn craft, and the item's window only once
                // the lab is on top.
                if (!Open<TechLabPresenter, FocusModel>(device, new FocusModel { tab = craft })) return "no tech lab";
                var node = new AbstractInfoCraftItemModel { CraftItemNodeData = nodes[chance.Next(nodes.Length)] };
                // Attachments and cars have info windows of their own; what remains of the three
                // crafts, the drone, takes the general one.
                if (craft == ItemType.Attachment) screens.OpenScreen<InfoAttachmentCraftItemPresenter, AbstractInfoCraftItemModel>(node);
                else if (craft == ItemType.Car) screens.OpenScreen<InfoVehicleCraftItemPresenter, AbstractInfoCraftItemModel>(node);
                else screens.OpenScreen<InfoCraftItemPresenter, AbstractInfoCraftItemModel>(node);
                return $"{craft} to build";
            case 1:
                SupplementItemData[] offers = [.. basement.GetAllSupplementItemDatas()];
                var offer = offers[chance.Next(offers.Length)];
                // The offer itself says where it belongs, so the window below it follows from the
                // offer: the factory for its own, the service center for all others.
                var place = (FacilityType)offer.FacilityID;
                bool isOpen = place == FacilityType.Factory
                    ? Open<FactoryPresenter, FactoryOpenModel>(device, new FactoryOpenModel())
                    : Open<ServiceCenterPresenter, ServiceCenterOpenModel>(device, new ServiceCenterOpenModel());
                if (!isOpen) return $"no {place}";
                screens.OpenScreen<SupplementInfoPresenter, SupplementDataModel>(new SupplementDataModel { NodeID = offer.NodeID, Type = place });
                return $"supplement {offer.NodeID} of the {place}";
            default:
                screens.OpenScreen<OverviewFactoryInfoPresenter>();
                return "more room";
        }
    }

    /// <summary>
    /// Opens one of five windows outside the base. A draw of 0 or 1 whose condition fails falls
    /// through to the default, so a player with neither pass nor missions gets the shop or garage
    /// tab in three of five cases instead of one.
    /// </summary>
    static string OpenElsewhere(Device device, Random chance)
    {
        var screens = device.Screens;
        switch (chance.Next(5))
        {
            case 0 when device.Player.CanAccessBattlePass(0):
                if (!Open<BattlePassPresenter, BattlePassModel>(device, new BattlePassModel())) return "no pass";
                screens.OpenScreen<PurchaseLevelPresenter, BattlePassModel>(new BattlePassModel());
                return "levels of the pass";
            case 1 when device.Player.IsOpen(Feature.Missions):
                int mission = chance.Next(Missions);
                var model = new BuyTicketModel { missionID = mission };
                device.World.Scenes.Active.Container.Resolve<MissionTickets>()
                    .OnDay(() => screens.OpenScreen<BuyMissionTicketsPresenter, BuyTicketModel>(model));
                return $"tickets for mission {mission}";
            case 2:
                int vehicle = device.Player.GetVehicleIDAtSlot(0);
                screens.OpenScreen<EnhanceCarPanelPresenter, EnhanceModel>(new EnhanceModel { mapId = vehicle, itemType = ItemType.Car, resetTab = true });
                return $"vehicle {vehicle}";
            case 3:
                screens.OpenScreen<BuyBoosterPresenter, BoosterViewModel>(new BoosterViewModel { BoosterID = chance.Next(Boosters) });
                return "boosters";
            // Turn gives null when it reaches no tab, and then nothing follows the colon.
            default: return $"the shop: {HomeScreen.Turn(device, chance, static tab => tab is "shop" or "garage")}";
        }
    }

    /// <summary>False when something else came above it, such as a question of the server.</summary>
    static bool Open<T, TModel>(Device device, TModel model) where T : class, IScreenPresenter
    {
        // The look between opening and checking gives the window time to come up, and anything
        // else time to cover it.
        device.Screens.OpenScreen<T, TModel>(model);
        device.Look(HomeScreen.Way);
        return device.IsAtHome && device.Screens.CurrentScreen is T;
    }

    /// <summary>
    /// Matches anywhere in the name and in any case, so "BtnClose" and "HomeTab" both count.
    /// </summary>
    [GeneratedRegex("close|back|outside|home|base|garage|shop|event", RegexOptions.IgnoreCase)]
    private static partial Regex WayOut { get; }
}
