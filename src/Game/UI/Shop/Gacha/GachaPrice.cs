namespace Drellix.Game.UI.Shop;

/// <summary>How a draw is paid.</summary>
public enum GachaPayment { Free, Ticket, Money }

/// <param name="Cost">What a draw takes, unless it is free.</param>
public readonly record struct GachaPrice(GachaPayment Payment, ResourceRecord Cost);
