/*
 * Hands the server's player record to a confirm window; null until a caller sets it.
 */
namespace Drellix.Game.Net.Flows.Windows;

public sealed class SelectDataCWModel : ConfirmWindowBaseModel
{
    /// <summary>The server's copy.</summary>
    public NetworkUserRecord? NwRecord;
}
