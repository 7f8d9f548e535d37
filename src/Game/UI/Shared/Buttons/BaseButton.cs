namespace Drellix.Game.UI.Shared;

/// <summary>One of several buttons of which one is chosen. What a kind does not show, it ignores.</summary>
public abstract class BaseButton : Component
{
    [Setting("Left out, the one on its own node.")] Button? _button;

    public Button Button => _button ??= Get<Button>()!;

    public virtual void SetImage(string? icon)
    {
    }

    /// <param name="style">Look of its surface.</param>
    public virtual void SetBGImage(string? style)
    {
    }

    public virtual void SetColor(Colour colour)
    {
    }

    /// <summary>From top to foot.</summary>
    public virtual void SetColorGradient(Colour color1, Colour color2)
    {
    }

    public virtual void DoAnim(bool isChoose)
    {
    }

    public virtual void Unlock(bool isUnlock)
    {
    }

    public virtual void SetNotify(bool isActive)
    {
    }
}
