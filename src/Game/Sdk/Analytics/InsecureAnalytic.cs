namespace Drellix.Game.Sdk;

/// <summary>Tells when the player opens the shop and the garage for the first time.</summary>
public sealed class InsecureAnalytic(SignalBus signalBus, UserRecordManager player, IClientLog clientLog) : IInitializable
{
    public const string Garage = "been_garage", Shop = "been_shop";

    /// <summary>Stands for players who have been there before anybody counted.</summary>
    const int Unknown = -1;

    public void Initialize() => signalBus.Subscribe<LoadBlueprintDataSucceededSignal>(BeginCount);

    public void Collect(string place)
    {
        int visits = InsecureDataServices.GetInt(place);
        if (visits is < 0 or >= int.MaxValue - 1) return;
        InsecureDataServices.SetInt(place, visits + 1);
        if (visits == 0) clientLog.LogProperty("first_" + place, "01", 0);
    }

    /// <summary>At the first start, when only old players know the first battle.</summary>
    void BeginCount()
    {
        int visits = player.GetTutorialState(0) ? Unknown : 0;
        foreach (string place in (ReadOnlySpan<string>)[Garage, Shop])
            if (!InsecureDataServices.HasKey(place)) InsecureDataServices.SetInt(place, visits);
    }
}
