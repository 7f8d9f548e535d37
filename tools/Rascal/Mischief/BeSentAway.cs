using Drellix.Game.Net.Sync;

namespace Drellix.Rascal.Mischief;

/// <summary>Somebody starts the game on another device of the same account, while the player is here. The server lets only one of them play.</summary>
sealed class BeSentAway : AServerMischief
{
    /// <summary>Frames.</summary>
    const int LongestLogin = 1200, LongestWord = 300;

    protected override string Do(Career career, RealmLine line, Random chance)
    {
        var device = career.Device;
        if (device.IsDiskFull || !Accord.IsDue(career) || !Accord.IsReached(career)) return "not before the server knows all";
        if (!LogInElsewhere(device, chance.Next())) return "nobody logs in there";
        for (int i = 0; i < LongestWord && !device.IsSentAway; i++) device.Frames(1);
        career.IsLeftUntold = !device.IsSentAway;
        device.End(chance);
        return career.IsLeftUntold ? "without a word" : "and told so";
    }

    static bool LogInElsewhere(Device device, int seed)
    {
        using var other = device.MakeCopy();
        other.Start(seed, static () => { });
        for (int i = 0; i < LongestLogin && !other.Get<NetworkMessageManager>().IsLoggedIn; i++) other.Frames(1);
        bool isIn = other.Get<NetworkMessageManager>().IsLoggedIn;
        other.Quit();
        device.TakeInHand();
        return isIn;
    }
}
