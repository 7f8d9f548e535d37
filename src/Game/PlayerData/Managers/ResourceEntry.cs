/*
 * Reads and changes the amount of a resource through delegates that the creator hands in, so an
 * entry holds no amount itself. Adding and spending take one path in both kinds: the sign is
 * checked, TryChange works out the new amount and tests it, then write stores it and tell reports
 * the change. WholeEntry counts whole numbers by id, while FractionEntry keeps one fractional
 * amount and ignores the id.
 */
namespace Drellix.Game.PlayerData.Managers;

/// <summary>One resource. What is refused changes nothing and tells nobody.</summary>
abstract class ResourceEntry(bool isByItem)
{
    /// <summary>Counted apart for each item id.</summary>
    public bool IsByItem => isByItem;

    /// <summary>The amount, fractions cut off.</summary>
    public abstract int Read(int id);

    /// <summary>So much more would not be refused.</summary>
    public abstract bool HasRoomFor(long number, int id);

    public abstract void Add(int number, int id, string? where, string? details);

    public abstract bool Spend(int number, int id, string? where, string? details);
}

sealed class WholeEntry(Func<int, int> read, Action<int, int> write, Action<int, int, string?, string?> tell, bool isByItem = false) : ResourceEntry(isByItem)
{
    public override int Read(int id) => read(id);

    public override bool HasRoomFor(long number, int id) => !DataServices.IsValueReachedThreshold(read(id) + number);

    public override void Add(int number, int id, string? where, string? details)
    {
        // Zero and negative numbers are dropped, so Add can't take anything away.
        if (number > 0) TryChange(number, id, where, details);
    }

    public override bool Spend(int number, int id, string? where, string? details) => number > 0 && TryChange(-number, id, where, details);

    bool TryChange(int change, int id, string? where, string? details)
    {
        int before = read(id);
        // Summed as long, since two large ints would wrap to a negative amount before the
        // threshold test.
        long amount = (long)before + change;
        // Only a spend is refused for ending below zero: 5 held and 8 spent gives -3. An addition
        // may leave a negative amount, so -5 plus 2 is stored as -3.
        if ((change < 0 && amount < 0) || DataServices.IsValueReachedThreshold(amount))
        {
            // An item that was asked for is listed from then on, if only with 0.
            if (IsByItem) write(id, before);
            return false;
        }
        write(id, (int)amount);
        tell(id, change, where, details);
        return true;
    }

    public void Set(int amount, int id, string? where, string? details)
    {
        // The caller's amount is stored as it is, and the difference is told: 10 set to 4 is told
        // as -6.
        int before = read(id);
        write(id, amount);
        tell(id, amount - before, where, details);
    }
}

sealed class FractionEntry(Func<float> read, Action<float> write, Action<float, string?, string?> tell) : ResourceEntry(isByItem: false)
{
    public float Read() => read();

    /// <summary>
    /// Cuts towards zero: 2.9 reads as 2, and a spend of 3 is refused.
    /// </summary>
    public override int Read(int id) => (int)read();

    public override bool HasRoomFor(long number, int id) => !DataServices.IsValueReachedThreshold(read() + number);

    public override void Add(int number, int id, string? where, string? details) => Add(number, where, details);

    public override bool Spend(int number, int id, string? where, string? details) => Spend((float)number, where, details);

    public void Add(float number, string? where, string? details)
    {
        if (number > 0) TryChange(number, where, details);
    }

    public bool Spend(float number, string? where, string? details) => number > 0 && TryChange(-number, where, details);

    bool TryChange(float change, string? where, string? details)
    {
        float amount = read() + change;
        if ((change < 0 && amount < 0) || DataServices.IsValueReachedThreshold(amount)) return false;
        write(amount);
        tell(change, where, details);
        return true;
    }
}
