namespace Drellix.Game.UI.Shared;

/// <summary>There is too little money; Yes leads to more.</summary>
public sealed class NotEnoughModel : ConfirmWindowBaseModel
{
    public Currency currency;
}
