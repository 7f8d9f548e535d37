namespace Drellix.Game.UI.Base;

/// <summary>Leads to the map of one kind of things. A kind of which nothing can be built has no tab.</summary>
public sealed class CraftTypeTabButton : Component
{
    [Setting] ItemType _type;

    [Inject] readonly SignalBus _signal;
    [Inject] readonly BasementRecordManager _basementRecordManager;

    Button SelfBtn => field ??= Get<Button>()!;

    protected override void OnCreated()
    {
        SelfBtn.OnClick.Add(OnClick);
        Listen<ChangeCraftTypeTabSignal>(HandleOnSelectTab);
        Object.SetActive(_basementRecordManager.GetCraftItemCollectionWithType(_type).Count > 0);
    }

    void OnClick() => _signal.Fire(new ChangeCraftTypeTabSignal { type = _type });

    void HandleOnSelectTab(ChangeCraftTypeTabSignal signal)
    {
        SelfBtn.Chosen = signal.type == _type;
        if (signal.type != _type || !_basementRecordManager.IsNotSeenCraftTab(_type)) return;
        _basementRecordManager.SetSeenCraftTab(_type);
        _signal.Fire(new RevealItemSignal { itemType = CraftKind.Of(_type).NotSeen });
    }
}
