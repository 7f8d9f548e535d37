namespace Drellix.Rascal.Orders;

/// <summary>Something that the player has paid for, or a gift that he has taken.</summary>
sealed class Deed(Device on, bool isGift)
{
    public Device On => on;

    public bool IsGift => isGift;

    /// <summary>He has chosen a copy without it.</summary>
    public bool IsGivenUp { get; set; }

    /// <summary>Nobody could know of it any more when a program or the server was gone at once, or a new player has done it before he signed in.</summary>
    public bool IsExcused { get; set; }
}
