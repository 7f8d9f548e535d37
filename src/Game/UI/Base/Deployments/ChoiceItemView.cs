using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>A record of a list of which one is chosen. The record knows it, since its row may come to show another one.</summary>
public abstract class ChoiceItemView<T> : AEnhanceItemView<T> where T : DataSelect
{
    [Setting] protected Button Button { get; private set; }

    public override void SetData(T data)
    {
        _data?.selectedChanged -= ShowChosen;
        base.SetData(data);
        data.selectedChanged += ShowChosen;
        ShowChosen(data.isChoose);
    }

    protected override void OnCreated() => Button.OnClick.Add(Choose);

    protected abstract void Choose();

    void ShowChosen(bool isChosen) => Button.Chosen = isChosen;
}
