namespace Drellix.Engine.UI.Widgets;

/// <summary>A surface for other nodes, or an empty node when its style has none.</summary>
public sealed class Panel : Widget;
