namespace Drellix.Game.UI.Battle;

/// <summary>What texts over a battle turn to. The theme calls them "good", "bad" and "gold".</summary>
static class HudTones
{
    public static readonly Colour Good = new(0.37f, 0.86f, 0.58f), Bad = new(1, 0.4f, 0.45f), Gold = new(1, 0.79f, 0.25f);
}
