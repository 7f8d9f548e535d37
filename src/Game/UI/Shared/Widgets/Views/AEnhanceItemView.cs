namespace Drellix.Game.UI.Shared;

/// <summary>Shows one record, in a list or alone.</summary>
public abstract class AEnhanceItemView<T> : Component
{
    protected T _data = default!;

    public virtual void SetData(T data)
    {
        _data = data;
        UpdateUI();
    }

    public abstract void UpdateUI();
}
