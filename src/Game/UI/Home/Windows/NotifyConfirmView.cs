/*
 * Gives the common notice view a type of its own.
 */
namespace Drellix.Game.UI.Home;

public sealed class NotifyConfirmView : BaseNotifyView;
