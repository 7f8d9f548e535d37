namespace Drellix.Game.App.Device;

/// <summary>Counters of this run.</summary>
public static class StaticParams
{
    sealed class Counters
    {
        public short ShopGeneralNotify = 1;
        public readonly Dictionary<Notify, HashSet<StaffRecord>> SeenStaff = [];
    }

    /// <summary>Shows the shop's red dot until the shop was opened once.</summary>
    public static short ShopGeneralNotify
    {
        get => World.Current.Part<Counters>().ShopGeneralNotify;
        set => World.Current.Part<Counters>().ShopGeneralNotify = value;
    }

    /// <summary>Whose places the player has looked at: everybody whom the base had then, by the red dot of the place.</summary>
    public static Dictionary<Notify, HashSet<StaffRecord>> SeenStaff => World.Current.Part<Counters>().SeenStaff;
}
