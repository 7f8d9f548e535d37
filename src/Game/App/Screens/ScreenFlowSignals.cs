namespace Drellix.Game.App.Screens;

/// <summary>A scene is about to be loaded: all screens of the present one end.</summary>
public sealed class StartLoadingNewSceneSignal;

/// <summary>The new scene stands, and what the old one used is released.</summary>
public sealed class FinishLoadingNewSceneSignal;
