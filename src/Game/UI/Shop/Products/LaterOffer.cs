namespace Drellix.Game.UI.Shop;

/// <summary>The small card that stands for a package until the player can have it.</summary>
public sealed class LaterOffer : Component
{
    [Setting("Tells the condition, also to a tap.")] Button _card;

    /// <param name="condition">What the player has to do first; null hides the card.</param>
    public void Show(string? condition)
    {
        Object.SetActive(condition is not null);
        _card.Text = condition ?? "";
    }

    protected override void OnCreated() => _card.OnClick.Add(() => ToastManager.Warn(_card.Text));
}
