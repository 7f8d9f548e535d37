namespace Drellix.Rascal.Orders;

/// <summary>One kind of thing that happens to a player with two devices. A new one is a class in the folder of events; nothing else names it.</summary>
abstract class AnEvent
{
    /// <summary>The next event comes when all is quiet again.</summary>
    protected const int Quiet = 0;

    /// <summary>Frames after which the next event may come; each makes an order of its own.</summary>
    public virtual int[] PausesOn(Device device) => [Quiet];

    /// <summary>It befalls both devices, or their server.</summary>
    public virtual bool IsForAll => false;

    /// <summary>So little time passes with it that the server does not write down what it knows.</summary>
    public virtual bool IsSudden => false;

    public virtual bool IsPossible(Household house, Device device) => IsForAll || device.IsOn;

    public abstract void Do(Household house, Device device);
}
