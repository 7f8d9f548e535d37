namespace Drellix.Game.App.Device;

/// <summary>Counters of this run.</summary>
public static class StaticParams
{
    sealed class Counters
    {
        public short ShopGeneralNotify = 1;
    }

    /// <summary>Shows the shop's red dot until the shop was opened once.</summary>
    public static short ShopGeneralNotify
    {
        get => World.Current.Part<Counters>().ShopGeneralNotify;
        set => World.Current.Part<Counters>().ShopGeneralNotify = value;
    }
}
