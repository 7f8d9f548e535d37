namespace Drellix.Game.Definitions.Checking;

/// <summary>A column whose cells are terms, which the player reads in his language.</summary>
public sealed class TermAttribute() : ContentNameAttribute("Term");
