using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

public sealed class AvatarData : Data
{
    public int ID;
    public bool isChoose;
}

public sealed class AvatarCellView : GenericEnhanceCellView<AvatarData>;

/// <summary>A face that the player can choose.</summary>
public sealed class AvatarItem : AEnhanceItemView<AvatarData>
{
    readonly ChooseAvatarSignal _chooseAvatarSignal = new();

    [Setting] Button _container;
    [Setting] Image _itemImg;
    [Setting] UIRect _highlightObj;
    [Inject] readonly SignalBus _signal;
    [Inject] readonly AvatarPlayerSO _avatarSo;

    public override void UpdateUI()
    {
        _itemImg.Icon = _avatarSo.GetItemWithID(_data.ID);
        _container.Chosen = _data.isChoose;
        _highlightObj.Object.SetActive(_data.isChoose);
    }

    protected override void OnCreated() => _container.OnClick.Add(Choose);

    void Choose()
    {
        (_chooseAvatarSignal.ID, _chooseAvatarSignal.item) = (_data.ID, this);
        _signal.Fire(_chooseAvatarSignal);
    }
}
