/*
 * Adds nothing to BaseNotifyView but a type for NotifyConfirmPresenter to name.
 */
namespace Drellix.Game.UI.Shared;

public sealed class NotifyConfirmView : BaseNotifyView;
