/*
 * Gives the network error popup its own view type on the shared confirm window.
 */
namespace Drellix.Game.Net.Flows.Windows;

public sealed class UIPopUpNetworkError : ConfirmWindowBaseView;
