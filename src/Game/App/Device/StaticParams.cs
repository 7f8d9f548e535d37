namespace Drellix.Game.App.Device;

/// <summary>Counters of this run.</summary>
public static class StaticParams
{
    sealed class Counters
    {
        public short ShopGeneralNotify = 1;
        public readonly Dictionary<Notify, int> SeenStaff = [];
    }

    /// <summary>Shows the shop's red dot until the shop was opened once.</summary>
    public static short ShopGeneralNotify
    {
        get => World.Current.Part<Counters>().ShopGeneralNotify;
        set => World.Current.Part<Counters>().ShopGeneralNotify = value;
    }

    /// <summary>Whose places the player has looked at: the highest id that there was then, by the red dot of the place.</summary>
    public static Dictionary<Notify, int> SeenStaff => World.Current.Part<Counters>().SeenStaff;
}
