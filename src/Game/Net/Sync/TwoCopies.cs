namespace Drellix.Game.Net.Sync;

/// <summary>In which of his two copies the player has done something since both were the same.</summary>
public enum Newer
{
    /// <summary>At most here: the server's is a part of this one.</summary>
    Here,

    /// <summary>Only in the server's.</summary>
    There,

    Both,
}

/// <summary>
/// The player exists here and on the server, and may play on several devices by turns. This is all by which he stays one player:
/// <list type="number">
/// <item>Whatever he does counts. What comes by itself does not, for it comes on his other device just as well.</item>
/// <item>The first thing that he does in a run, or after both copies have met, raises the count to the present moment. So the numbers from there on
/// belong to this device alone, and whoever sees one knows where it was done.</item>
/// <item>The server knows of a thing once it has said so. Of what it was told since then it may know any part, and its copy is no newer for that.</item>
/// <item>When both copies meet, the one in which he has done something since they were the same goes on. If that is true of both, he chooses.</item>
/// </list>
/// </summary>
public sealed class TwoCopies(UserRecord record)
{
    /// <summary>
    /// So many numbers belong together: more things than anybody does in a row. As microseconds they are a thirtieth of a second, so no two
    /// devices begin in the same one.
    /// </summary>
    public const long Stretch = 1 << 15;

    /// <summary>
    /// By so many stretches the beginning may lie ahead, almost an hour. Chance tells two devices apart whose clocks run behind a common copy, and
    /// needs room for it.
    /// </summary>
    const int MostAhead = 100_000;

    OtherData Counts => record.Other;

    /// <summary>He has done something in this run since both copies met, so the numbers at which the count is belong to it.</summary>
    public bool HasBegun { get; private set; }

    /// <summary>He has done something here of which the server has not yet said that it knows.</summary>
    public bool HasNews => Counts.Sequence > Counts.Agreed;

    /// <summary>Things done since the beginning of the last stretch.</summary>
    public long Recent => Counts.Sequence % Stretch;

    /// <summary>Single changes do not tell the server all: something has come by itself, could not leave, or has raised the count.</summary>
    public bool IsWholeDue { get; set; }

    /// <summary>Something changes here.</summary>
    /// <param name="canLeave">The server can hear of it at once.</param>
    /// <returns>Whether it counts.</returns>
    public bool Note(bool canLeave)
    {
        bool counts = !Meanwhile.IsPassing;
        IsWholeDue |= !canLeave || !HasBegun || !counts;
        if (counts && HasBegun) Counts.Sequence++;
        else if (counts) Begin();
        if (canLeave) Counts.Told = Counts.Sequence;
        return counts;
    }

    /// <param name="count">Of the server's copy.</param>
    public Newer Compare(long count)
    {
        bool isFromHere = IsTogether(count, Counts.Sequence), wasTold = IsTogether(count, Counts.Told) && count <= Counts.Told;
        if (count <= Counts.Agreed || wasTold || isFromHere && (HasBegun || count <= Counts.Sequence)) return Newer.Here;
        // A program that was killed has told the server more than the disk. Since then nothing was done here, or there would be another stretch.
        return HasNews && !isFromHere ? Newer.Both : Newer.There;
    }

    /// <summary>The server has said that it knows all up to this count.</summary>
    public void Agree(long count) => Counts.Agreed = Math.Clamp(count, Counts.Agreed, Counts.Sequence);

    /// <summary>The server gets the whole copy, so both are the same.</summary>
    public void Meet() => (HasBegun, IsWholeDue, Counts.Told) = (false, true, Counts.Sequence);

    /// <summary>The server's copy has taken the place of the one here.</summary>
    public void GiveWay() => (HasBegun, Counts.Agreed) = (false, Counts.Sequence);

    /// <summary>The player goes on with the copy here, although he has also done something in the server's. On all devices this one is the newer.</summary>
    /// <param name="count">Of the server's copy.</param>
    public void Overrule(long count)
    {
        Counts.Sequence = Math.Max(count, Counts.Sequence);
        Counts.Agreed = count;
        Begin();
    }

    /// <summary>Both counts belong to one stretch, and so to one device.</summary>
    static bool IsTogether(long one, long other) => one / Stretch == other / Stretch;

    void Begin()
    {
        // An older game did not note when both were the same.
        if (Counts.Agreed == 0) Counts.Agreed = Counts.Sequence;
        long now = (TimeUpdater.Now - TimeUtils.EpochTime).Ticks / TimeSpan.TicksPerMicrosecond;
        Counts.Sequence = (Math.Max(Counts.Sequence, now) / Stretch + Random.Shared.Next(1, MostAhead)) * Stretch;
        HasBegun = true;
    }
}
