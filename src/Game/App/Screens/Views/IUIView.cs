namespace Drellix.Game.App.Screens.Views;

/// <summary>What a presenter fills: a screen, a popup or a small part of one.</summary>
public interface IUIView;
