using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>A line with a name, a value and, if there is one, the next value.</summary>
public sealed class PopupInfoEvolve : Component
{
    [Setting] Label _textTMP;

    public void SetActive(bool isShown) => Object.SetActive(isShown);

    public void SetInfo(InfoEvolve info) =>
        _textTMP.Text = $"{info.Type} {info.CurrentValue}" + (info.NextValue.Length > 0 ? $" → <color=#{TextColours.Value}>{info.NextValue}</color>" : "");
}

/// <param name="NextValue">Empty when there is none.</param>
public readonly record struct InfoEvolve(string Type, string CurrentValue, string NextValue = "");
