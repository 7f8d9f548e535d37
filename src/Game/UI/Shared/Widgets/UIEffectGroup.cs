namespace Drellix.Game.UI.Shared;

/// <summary>Switches effects on and off together. Nodes turn grey, components such as a shine start and stop.</summary>
public sealed class UIEffectGroup : Component
{
    [Setting("What turns grey, with all below it.")] UIRect[] _greyed = [];
    [Setting("What only runs while the group is on.")] Component[] _uiEffects = [];

    public void SetActive(bool on)
    {
        foreach (var node in _greyed) node.Grey = on ? 1 : 0;
        foreach (var effect in _uiEffects) effect.Enabled = on;
    }
}
