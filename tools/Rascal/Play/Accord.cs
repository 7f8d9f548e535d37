using System.Text.Json.Nodes;
using Drellix.Game.Net.Sync;
using Drellix.GameServer;

namespace Drellix.Rascal.Play;

/// <summary>The game and its server know the same. It may take a while, but it comes about whenever the line is good.</summary>
static class Accord
{
    /// <summary>Seconds of good weather before anybody asks for it, and then until it must have come.</summary>
    const float Least = 5, Most = 60;

    /// <summary>The game has to be somewhere where it can speak, and must not wait for the player.</summary>
    public static bool IsDue(Career career)
    {
        if (career.Line is not { } line || career.Device.IsLoading || !career.Device.IsOn) return false;
        return line.FineFor > Least && career.Device.World.Time.Scale > 0 && !(career.Device.IsDiskFull && AreDivided(career));
    }

    /// <summary>The player has to choose one of two copies. On a full disk he is not asked, as the other one could not be kept.</summary>
    static bool AreDivided(Career career) =>
        CopyOf(career) is { } copy && career.Device.Get<TwoCopies>().Compare(copy.Sequence) == Newer.Both;

    public static bool IsReached(Career career) =>
        career.Device.Get<NetworkMessageManager>().IsLoggedIn && CopyOf(career) is { } copy && copy.Sequence == career.Device.Get<UserRecord>().Other.Sequence;

    /// <summary>Lets time pass until the condition holds. False if it does not in a whole minute of good weather.</summary>
    public static bool Await(Career career, Func<bool> condition)
    {
        for (float end = career.Line!.FineFor + Most; !condition();)
        {
            if (career.Line.FineFor > end) return false;
            // Where nobody seems to be the game does not log in again.
            career.Device.World.Input.TurnWheel(default);
            career.Device.Frames(5);
            if (!IsDue(career)) return true;
        }
        return true;
    }

    /// <summary>Lets time pass until both know the same, but not for long.</summary>
    public static bool Seek(Career career)
    {
        for (int i = 0; i < 60 && career.Device.IsOn && !(IsDue(career) && IsReached(career)); i++)
        {
            career.Device.World.Input.TurnWheel(default);
            career.Device.Frames(20);
        }
        return career.Device.IsOn && IsDue(career) && IsReached(career);
    }

    /// <summary>As whom the server knows him here. A device that has lost all its files begins with an account of its own.</summary>
    public static Player? PlayerOf(Career career)
    {
        var players = career.Realm.Players;
        // At the beginning of a run nobody has read it yet.
        int code = career.Device.Get<UserRecord>().AuthInfo?.Code ?? 0;
        return Array.FindLast(players, player => player.Code == code) ?? players.LastOrDefault();
    }

    /// <summary>What the server has of the player.</summary>
    public static RecordCopy? CopyOf(Career career) => PlayerOf(career) is { Copy: { Record: not null, Base: not null } copy } ? copy : null;

    /// <summary>A gift of which there is only one: a metal that nothing else gives and nobody spends.</summary>
    /// <param name="number">Above those in the tables.</param>
    public static JsonObject MarkedGift(int number) => Player.Gift((int)MarkedMetal, 1, number);

    public const ResourceType MarkedMetal = ResourceType.MetalAlloy;
}
