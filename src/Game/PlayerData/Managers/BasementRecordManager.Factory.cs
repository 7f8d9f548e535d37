/*
 * Turns raw materials into processed ones for each whole hour that has passed.
 * ActiveFactoryProcess claims at once and then every minute through ClaimAllResource, which works
 * out the hours, runs ReceiveProcessedResource and ReceiveRawResource for each hour and type, and
 * finishes with UpdateTimeClaim. LastTimeUpdateClaim in the factory record carries the state
 * between claims and moves on in whole hours, so a begun hour is not lost. Raw and processed types
 * are matched by their distance from the first of their kind in the enum.
 */
using R3;

namespace Drellix.Game.PlayerData.Managers;

// The factory makes fuel and metals of raw ones, hour by hour, also while the game is closed.

public sealed partial class BasementRecordManager
{
    /// <summary>More are lost.</summary>
    const int MostHoursAtOnce = 48;

    const string FactoryReason = "factory";

    /// <summary>
    /// The distance from FuelResource also picks the raw type, counted from RawFuel, and the
    /// supplement, counted from ProcessingFuelIncrease. The three enum runs must keep the same
    /// order.
    /// </summary>
    static readonly ResourceType[] _processed = [ResourceType.FuelResource, ResourceType.CommonMetal, ResourceType.PreciousMetal];

    /// <summary>
    /// One object refilled for each report, so a handler has to read it during the call and not
    /// keep it.
    /// </summary>
    readonly ResourceProcessAmountSignal _processAmountSignal = new();

    [Inject] readonly FactoryConversionRate _conversionRates;

    IDisposable? _factoryTimer;

    /// <summary>
    /// Credits the hours that have passed, and from now on each full hour within a minute: a timer for the hour itself misses it when the
    /// game clock is corrected meanwhile.
    /// </summary>
    public void ActiveFactoryProcess()
    {
        // Calling again replaces the timer instead of adding a second one.
        _factoryTimer?.Dispose();
        ClaimAllResource();
        _factoryTimer = World.Current.Streams.Interval(SecondsBetweenScans, Clock.Real).Subscribe(_ => ClaimAllResource());
    }

    public void ClaimAllResource()
    {
        using var passage = Meanwhile.Begin();
        var factory = basement.FactoryRecord;
        long now = TimeUtils.GetCurrentTimestampInSeconds();
        if (factory.LastTimeUpdateClaim == -1 || TimeUtils.IsFromWrongClock(factory.LastTimeUpdateClaim))
        {
            // Starts over at the last full hour, so 7300 becomes 7200. The hours below then come
            // to 0 and nothing is credited this time.
            factory.LastTimeUpdateClaim = now - now % SecondsPerHour;
            TellFacility(FacilityType.Factory);
        }
        long hours = Math.Min((now - factory.LastTimeUpdateClaim) / SecondsPerHour, MostHoursAtOnce);
        if (hours <= 0) return;
        // Going hour by hour lets raw material found in one hour be processed in the next, which a
        // single call with all hours would not do.
        for (long i = 0; i < hours; i++)
            foreach (var type in _processed)
            {
                ReceiveProcessedResource(type, 1);
                ReceiveRawResource(type, 1);
            }
        // Moves past every full hour, including those above the limit: after 60 hours, 48 are
        // credited and the other 12 are gone.
        UpdateTimeClaim();
    }

    /// <summary>What an hour makes of a raw material, while there is enough of it.</summary>
    public float GetAmountProcessedInConstTime(ResourceType type)
    {
        // Red dots ask before the table has loaded.
        if (_conversionRates.Count == 0) return 0;
        int level = Math.Clamp(basement.FactoryRecord.Level, 0, _conversionRates.Count - 1);
        float amount = Array.Find(_conversionRates[level].AmountConversion, each => each.Type == type).Amount;
        // A percentage on top: 20 an hour with an effect of 50 become 30. Types that the factory
        // does not make get no bonus.
        int effect = IsProcessed(type) ? GetInfoSupplementEffect(SupplementItemType.ProcessingFuelIncrease + (type - ResourceType.FuelResource)) : 0;
        return amount + amount * effect / 100;
    }

    public void ReceiveProcessedResource(ResourceType type, int hours)
    {
        if (!CheckProcessed(type)) return;
        var raw = GetRawResourceEnumType(type);
        // One unit of raw material gives one unit of product, so the stock is the upper bound: a
        // rate of 5 with 3 in stock makes 3.
        float amount = Math.Min(GetAmountProcessedInConstTime(type) * hours, player.GetResourceWithTypeFloat(raw));
        if (amount <= 0) return;
        player.AddFloatResourceWithType(type, 0, amount, 0, FactoryReason);
        player.MinusFloatResourceWithType(raw, 0, amount, FactoryReason);
        TellProcessed(type, amount);
        TellProcessed(raw, -amount);
    }

    /// <summary>Raw materials that a supplement finds.</summary>
    public void ReceiveRawResource(ResourceType type, int hours)
    {
        if (!CheckProcessed(type)) return;
        // Reckoned from the full hourly rate, not from what was really processed, so an empty raw
        // stock can still fill up.
        float amount = GetAmountGenRawResource(type, GetAmountProcessedInConstTime(type) * hours);
        if (amount <= 0) return;
        var raw = GetRawResourceEnumType(type);
        player.AddFloatResourceWithType(raw, 0, amount, 0, FactoryReason);
        TellProcessed(raw, amount);
    }

    public void UpdateTimeClaim()
    {
        var factory = basement.FactoryRecord;
        long passed = TimeUtils.GetCurrentTimestampInSeconds() - factory.LastTimeUpdateClaim;
        if (passed < 0) return;
        // Adds only full hours: 9000 seconds passed move the mark by 7200, and 1800 count towards
        // the next claim.
        factory.LastTimeUpdateClaim += passed - passed % SecondsPerHour;
        TellFacility(FacilityType.Factory);
    }

    public float GetAmountGenRawResource(ResourceType type, float amountProcess) =>
        GetInfoSupplementEffect(SupplementItemType.PassiveRawResource) * amountProcess / 100;

    public ResourceType GetRawResourceEnumType(ResourceType processedType) =>
        IsProcessed(processedType) ? ResourceType.RawFuel + (processedType - ResourceType.FuelResource) : processedType;

    void TellProcessed(ResourceType type, float amount)
    {
        (_processAmountSignal.type, _processAmountSignal.amountProcess) = (type, amount);
        signalBus.Fire(_processAmountSignal);
    }

    static bool IsProcessed(ResourceType type) => _processed.Contains(type);

    /// <summary>
    /// Keeps other types out, since GetRawResourceEnumType returns them unchanged and raw and
    /// product would be the same.
    /// </summary>
    static bool CheckProcessed(ResourceType type)
    {
        if (!IsProcessed(type)) Log.Warning($"Process and processed type is the same: {type}. The factory leaves it alone.");
        return IsProcessed(type);
    }
}
