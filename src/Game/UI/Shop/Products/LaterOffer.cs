namespace Drellix.Game.UI.Shop;

/// <summary>A small picture that stands for a package until the player can have it.</summary>
public sealed class LaterOffer : Component
{
    [Setting("Says which level comes first. A tap explains it.")] Button _level;

    int _levels;

    /// <param name="levels">How many the player has to win first; 0 hides it.</param>
    public void Show(int levels)
    {
        _levels = levels;
        Object.SetActive(levels > 0);
        _level.Text = World.Texts.Format("level_x", levels);
    }

    protected override void OnCreated() => _level.OnClick.Add(() => ToastManager.Warn(World.Texts.Format("unlock_slot_free", _levels)));
}
