namespace Drellix.Engine.UI.Widgets;

/// <summary>States that change a look; several can hold at once, later ones win.</summary>
[Flags]
public enum WidgetState { Normal = 0, On = 1, Off = 2, Pressed = 4 }
