/*
 * Finds picture and colour for a buff in two tables, one keyed by BuffType and one by BuffHUDType.
 * Both lookups return the common base Look, so BuffVisualItem can treat the results alike.
 */
using BuffType = Drellix.Game.Battle.Combat.BuffSystem.BuffType;

namespace Drellix.Game.UI.Battle;

/// <summary>The icons of buffs, by what they do.</summary>
public sealed class BuffIconSO
{
    public abstract class Look
    {
        [Setting(Names = "Icon")] public string Sprite { get; private set; } = "";

        [Setting] public Paint Colour { get; private set; } = Engine.Rendering.Colour.White;
    }

    public sealed class BuffIcon : Look
    {
        [Setting] public BuffType BuffType { get; private set; }
    }

    public sealed class BuffHUDIcon : Look
    {
        [Setting] public BuffHUDType BuffType { get; private set; }
    }

    [Setting] BuffIcon[] _buffIcons = [];
    [Setting("For what is no buff of the tables.")] BuffHUDIcon[] _buffHUDIcons = [];

    /// <summary>
    /// Searches from the start, so the first entry wins if a type is listed twice; an unlisted type
    /// gives null.
    /// </summary>
    public Look? GetIconWithType(BuffType type) => Array.Find(_buffIcons, icon => icon.BuffType == type);

    public Look? GetIconWithType(BuffHUDType type) => Array.Find(_buffHUDIcons, icon => icon.BuffType == type);
}
