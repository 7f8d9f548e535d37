namespace Drellix.Engine.Assets;

/// <summary>Things that are loaded together, under one name.</summary>
public sealed class AssetLabel
{
    [Setting("The label itself.")] public string Name { get; private set; } = "";

    [Setting("Names of templates, icons, sounds and all else.")] public string[] Assets { get; private set; } = [];
}
