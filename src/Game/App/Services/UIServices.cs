using System.Globalization;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.App.Services;

/// <summary>Turns numbers and resources into what screens show.</summary>
public static class UIServices
{
    /// <summary>Length of a player's name, in characters.</summary>
    public const int MAX_CHARACTER_NAME = 15, MIN_CHARACTER_NAME = 1;

    const string MissingColour = "#FA534A", EnoughColour = "#50D3F3";

    /// <summary>Millions and billions in short.</summary>
    /// <param name="thousand">Thousands too.</param>
    public static string ConvertCurrency(int amount, bool thousand) => amount switch
    {
        >= 1_000_000_000 => Shorten(amount / 1e9) + "B",
        >= 1_000_000 => Shorten(amount / 1e6) + "M",
        >= 1000 when thousand => Shorten(amount / 1e3) + "k",
        _ => amount.ToString(CultureInfo.InvariantCulture),
    };

    /// <summary>The icon alone, for use within a text.</summary>
    public static string ToIconResource(ResourceRecord resource) => $"<sprite={GetIndexOfResourceType(resource.Type, resource.ItemID)}>";

    public static string ToResourceText(ResourceRecord resource) => ToIconResource(resource) + ConvertCurrency(resource.Amount, false);

    /// <summary>A line for a label whose icons are the sheet of currencies.</summary>
    public static string GetTextResource(ResourceRecord item) => $"<sprite={(int)ChangeResourceTypeToCurrency(item.Type)}>{item.Amount}\n";

    /// <summary>Line by line, for the same label.</summary>
    public static string ListResources(IEnumerable<ResourceRecord> items) => string.Concat(items.Select(GetTextResource)).TrimEnd();

    /// <summary>What there is of what is needed, in red when it is too little.</summary>
    public static string ToTextCompare(int amount, int requestAmount) =>
        $"<color={(amount < requestAmount ? MissingColour : EnoughColour)}>{amount}</color>/{requestAmount}";

    /// <summary>Number of an icon in the sheet of resources.</summary>
    public static int GetIndexOfResourceType(ResourceType type, int id) => type switch
    {
        ResourceType.Coin => 27,
        ResourceType.Cash => 28,
        ResourceType.Energy => 47,
        ResourceType.TuningReset => 6,
        ResourceType.OptionChangePart => 4,
        ResourceType.OptionLockPart => 5,
        ResourceType.EvoGear => 14,
        ResourceType.DogTag => 46,
        ResourceType.ScratchedNote => 49,
        ResourceType.BrokenShard => 48,
        ResourceType.FuelResource => 41,
        ResourceType.CommonMetal => 43,
        ResourceType.PreciousMetal => 45,
        ResourceType.RawFuel => 40,
        ResourceType.RawCMetal => 42,
        ResourceType.RawPMetal => 44,
        ResourceType.MetalAlloy => id + 19,
        ResourceType.WeaponShard => id + 2,
        ResourceType.DroneShard => id,
        ResourceType.AttachmentShard => id + 15,
        ResourceType.Blueprint => id + 7,
        ResourceType.EvoEngine => id + 21,
        ResourceType.TuningKit => id + 30,
        ResourceType.LimitBreakHammer => id + 17,
        ResourceType.SupplyTicket => 50,
        ResourceType.PowerCell => 51,
        ResourceType.UpgradeCircuit => 52,
        ResourceType.BattlePassExp => 54,
        ResourceType.BattleMedal => 53,
        ResourceType.AchievementPoint => 55,
        _ => 0,
    };

    /// <summary>A stat with the signs of its unit.</summary>
    public static string GetUnitValueAsString(string? value, UnitType type) => string.IsNullOrEmpty(value) ? "" : type switch
    {
        UnitType.Flat => value,
        UnitType.FlatAdd => $"+{value}",
        UnitType.FlatMinus => $"-{value}",
        UnitType.Percent => Figures.Share(value),
        UnitType.PercentAdd => "+" + Figures.Share(value),
        UnitType.PercentMinus => "-" + Figures.Share(value),
        _ => "",
    };

    /// <summary>An end of the range of a stat: without a sign before it.</summary>
    public static string GetUnitMinMaxValueAsString(string? value, UnitType type) => string.IsNullOrEmpty(value) ? "" : type switch
    {
        UnitType.Flat or UnitType.FlatAdd or UnitType.FlatMinus => value,
        UnitType.Percent or UnitType.PercentAdd or UnitType.PercentMinus => Figures.Share(value),
        _ => "",
    };

    public static Currency ChangeResourceTypeToCurrency(ResourceType type) => type switch
    {
        ResourceType.Energy => Currency.Energy,
        ResourceType.Cash => Currency.Cash,
        _ => Currency.Coin,
    };

    public static ItemType GetItemTypeFromResourceType(ResourceType type) => type switch
    {
        ResourceType.Vehicle => ItemType.Car,
        ResourceType.Weapon => ItemType.Weapon,
        ResourceType.Drone => ItemType.Drone,
        ResourceType.Attachment => ItemType.Attachment,
        _ => ItemType.Skin,
    };

    /// <summary>Sums records of the same type and item, in order of first appearance; the level is the first one's.</summary>
    /// <param name="showAmount">When false every amount becomes -1, which screens leave out.</param>
    public static ResourceRecord[] Combine(IEnumerable<ResourceRecord> resourceRecords, bool showAmount, bool forceStaffFirst)
    {
        var sums = new OrderedDictionary<(ResourceType, int), ResourceRecord>();
        foreach (var record in resourceRecords)
        {
            var key = (record.Type, record.ItemID);
            if (!sums.TryGetValue(key, out var sum)) sums.Add(key, record with { Amount = showAmount ? record.Amount : -1 });
            else if (showAmount) sums[key] = sum with { Amount = sum.Amount + record.Amount };
        }
        return forceStaffFirst ? [.. sums.Values.OrderBy(record => record.Type != ResourceType.Staff)] : [.. sums.Values];
    }

    /// <summary>Explains a resource beside what was tapped, where the scene has a bubble for it.</summary>
    /// <param name="percent">Share of the height of the screen above which the explanation opens below.</param>
    public static void ShowTooltipWithResourceRecord(UIRect rectTransform, ResourceRecord resourceRecord, float percent)
    {
        if (BubbleTooltip.Exists) BubbleTooltip.Instance.ShowTextResourceTooltip(rectTransform, resourceRecord, percent);
    }

    /// <summary>For what acts without being a button of its own; buttons play their sound themselves.</summary>
    public static void PlaySoundClick() => AudioManager.Play2DSfx("ui_button_click");

    /// <summary>The topmost thing under the pointer, if it is such a button.</summary>
    public static CustomButton? GetDrellixButtonWithPointer()
    {
        var world = World.Current;
        return world.UI.TopAt(UITree.FromScreen(world.Input.PointerPosition))?.Object.GetAbove<CustomButton>();
    }

    static string Shorten(double amount) => amount.ToString("0.##", Figures.Culture);
}
