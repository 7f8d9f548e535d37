using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Shop;

namespace Drellix.Rascal.Promises;

/// <summary>A tap takes just what the tapped control shows as its price, once, or nothing. A window that asks first names the same price.</summary>
sealed class PaidAsShown : APromise
{
    /// <summary>Taps that may still wait for the server.</summary>
    const int MostOpen = 30;

    /// <summary>Taps in a report.</summary>
    const int Shown = 3;

    readonly Dictionary<(ResourceType Type, int ID), float> _paid = [];
    readonly Dictionary<int, PriceTags?> _held = [];
    readonly Dictionary<IScreenPresenter, PriceTags> _openers = [];

    /// <summary>Those that end in this frame, and those before that have taken nothing yet, the last one first.</summary>
    readonly List<PriceTags> _taps = [], _open = [];

    string? _wrong;

    public override void Begin(Career career)
    {
        var device = career.Device;
        _held.Clear();
        Forget();
        device.Fingers.Pressing += (place, finger) => _held[finger] = PriceTags.Read(device, place);
        device.Fingers.Releasing += (_, finger) =>
        {
            if (_held.Remove(finger, out var tap) && tap is not null) _taps.Add(tap);
        };
        device.World.Scenes.Opened += _ => Forget();
        device.World.Loop.During(FramePhase.End, () => Judge(career));
    }

    public override void Listen(SignalBus signals)
    {
        signals.Subscribe<CoinChangedSignal>(change => Note(ResourceType.Coin, change.ValueChange));
        signals.Subscribe<CashChangedSignal>(change => Note(ResourceType.Cash, change.ValueChange));
        signals.Subscribe<EnergyChangedSignal>(change => Note(ResourceType.Energy, change.ValueChange));
        signals.Subscribe<FuelChangedSignal>(change => Note(ResourceType.FuelResource, change.ValueChange));
        signals.Subscribe<CMetalChangedSignal>(change => Note(ResourceType.CommonMetal, change.ValueChange));
        signals.Subscribe<PMetalChangedSignal>(change => Note(ResourceType.PreciousMetal, change.ValueChange));
        signals.Subscribe<SpecialResourceChangedSignal>(change =>
        {
            // Boosters are no price: they come along into a battle.
            if (change.type != ResourceType.Booster) Note(change.type, change.ValueChange, change.ItemID);
        });
        signals.Subscribe<ScreenShowSignal>(signal =>
        {
            // What opens later may have another reason. Levels of the pass are sold in any number: the opener shows the price of one.
            if (_taps is [var opener] && opener.Screen != signal.ScreenPresenter && signal.ScreenPresenter is not PurchaseLevelPresenter)
                _openers[signal.ScreenPresenter] = opener;
            else _openers.Remove(signal.ScreenPresenter);
        });
    }

    public override string? Ask(Career career) => _wrong;

    void Forget()
    {
        _paid.Clear();
        _openers.Clear();
        _taps.Clear();
        _open.Clear();
    }

    void Note(ResourceType type, float change, int id = -1)
    {
        if (change < 0) _paid[(type, id)] = _paid.GetValueOrDefault((type, id)) - change;
    }

    /// <summary>At the end of each frame.</summary>
    void Judge(Career career)
    {
        if (_paid.Count > 0) _wrong ??= FindFault(career);
        _paid.Clear();
        _open.InsertRange(0, _taps);
        if (_open.Count > MostOpen) _open.RemoveRange(MostOpen, _open.Count - MostOpen);
        _taps.Clear();
    }

    string? FindFault(Career career)
    {
        var icons = career.Device.Get<ResourceIconSO>();
        (string Icon, int Amount)[] paid = [.. _paid.Select(each =>
            (PriceTags.NameOf(icons.GetResourceIcon(each.Key.Type, each.Key.ID) ?? $"{each.Key.Type}"), (int)each.Value))];
        var faults = new List<string>();
        // What the server had to allow is paid later, maybe while the player taps something else. All such controls bear their price.
        var open = career.Line is null ? [] : _open.FindAll(tap => Array.TrueForAll(paid, each => tap.Bears(each.Icon)));
        foreach (var tap in (PriceTags[])[.. _taps, .. open])
        {
            if (Refute(tap, paid) is { } wrong)
            {
                if (faults.Count < Shown) faults.Add(wrong);
                continue;
            }
            _taps.Remove(tap);
            _open.Remove(tap);
            return null;
        }
        if (faults.Count == 0) faults.Add("he tapped nothing");
        return $"the player paid {string.Join(", ", paid.Select(static each => $"{each.Amount} {each.Icon}"))}; {string.Join("; ", faults)}";
    }

    string? Refute(PriceTags tap, (string Icon, int Amount)[] paid)
    {
        foreach (var (icon, amount) in paid)
        {
            if (tap.Refute(icon, amount) is { } wrong) return wrong;
            if (tap.Screen is { } screen && _openers.GetValueOrDefault(screen)?.RefuteQuestion(icon, amount) is { } other) return other;
        }
        return tap.FindUnpaid([.. paid.Select(static each => each.Icon)]);
    }
}
