namespace Drellix.Game.Net.Sync;

/// <summary>
/// Counts what the player does, also where the server cannot hear of it. So both can tell, whenever they meet, in which copy of him he has
/// gone on since both were the same.
/// </summary>
public sealed class DeedCount(UserRecord record)
{
    /// <summary>
    /// The first deed after a meeting raises the count to the present second times so many. As long as both sides are at the same second, he has
    /// done nothing on another device that the server knows.
    /// </summary>
    const long Leap = 1_000_000;

    /// <summary>Since both copies have met.</summary>
    bool _hasLeapt;

    /// <summary>Up to which count both were the same before the last leap.</summary>
    long _agreedBefore;

    OtherData Counts => record.Other;

    /// <summary>The server does not know all that he has done here.</summary>
    public bool IsAhead => Counts.Sequence > Counts.Agreed;

    /// <summary>Deeds since the last leap.</summary>
    public long Recent => Counts.Sequence % Leap;

    /// <param name="isTold">The server hears of it, and counts it by itself.</param>
    public void Add(bool isTold)
    {
        if (isTold && !_hasLeapt)
        {
            TakeLeap();
            return;
        }
        // What was ahead stays so until the server gets the whole copy, which the disk has to know of.
        bool wasAhead = IsAhead;
        Counts.Sequence++;
        if (isTold && !wasAhead) Agree();
    }

    /// <summary>Up to which count both copies are the same.</summary>
    /// <param name="count">Of the server's copy.</param>
    public long FindCommon(long count)
    {
        // All that the server knows is from here, also what has changed hands while the line ended. Only a killed program may have forgotten some.
        if (count >= Leap && count / Leap == Counts.Sequence / Leap) return Counts.Kept > 0 ? Counts.Kept : Counts.Sequence;
        // An older game did not note when they were the same: then the higher count is the newer copy.
        return Counts.Agreed > 0 ? Counts.Agreed : Counts.Sequence;
    }

    /// <summary>The copy here is about to take the place of the server's.</summary>
    public void Meet()
    {
        Counts.Kept = 0;
        if (IsAhead) TakeLeap();
    }

    /// <summary>Both copies are the same now.</summary>
    public void Agree() => Counts.Agreed = Counts.Sequence;

    /// <summary>The next deed is the first one after another meeting.</summary>
    public void Part() => _hasLeapt = false;

    /// <summary>The last deeds have not reached the server. Without them he may go on elsewhere.</summary>
    public void Miss() => Counts.Agreed = _agreedBefore;

    /// <summary>The player goes on with the copy here, although he has also gone on in the server's. On all devices this one is the newer.</summary>
    /// <param name="count">Of the server's copy.</param>
    public void Overrule(long count)
    {
        Counts.Sequence = Math.Max(count, Counts.Sequence);
        Counts.Agreed = count;
        TakeLeap();
    }

    void TakeLeap()
    {
        _agreedBefore = Math.Max(1, Counts.Agreed);
        // Two devices that have not heard of each other take different ones.
        Counts.Sequence = Math.Max(Counts.Sequence / Leap + 1, TimeUtils.GetCurrentTimestampInSeconds()) * Leap;
        _hasLeapt = true;
    }
}
