namespace Drellix.Game.PlayerData;

/// <summary>
/// What comes by itself: energy, the work of the factory, rest, a new day. The player has done nothing then, so it makes no copy of him the
/// newer one. It would come on his other device just as well. So would what a mere look changes, such as a red dot that goes out.
/// </summary>
public static class Meanwhile
{
    sealed class Depth
    {
        public int Value;
    }

    /// <summary>The change that is just made comes by itself.</summary>
    public static bool IsPassing => World.Current.Part<Depth>().Value > 0;

    /// <summary>From here to the end of the block nothing is the player's doing.</summary>
    public static Passage Begin()
    {
        World.Current.Part<Depth>().Value++;
        return default;
    }

    public readonly ref struct Passage
    {
        public void Dispose() => World.Current.Part<Depth>().Value--;
    }
}
