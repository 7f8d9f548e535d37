using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>
/// A cell of the garage lists. A tap chooses it and opens a menu below it with what can be done. Cells are filled again for
/// other records while a list scrolls, so the record alone says whether it is chosen.
/// </summary>
public abstract class BaseItem : Component
{
    /// <summary>Seconds, and how much a new level grows meanwhile.</summary>
    const float PunchTime = 0.25f, Punch = 0.3f;

    const float FrameWidth = 6;

    [Setting("All that an empty place does not show.")] UIRect _container;
    [Setting] Button _button;
    [Setting("The picture of the item.")] Image _itemImg;
    [Setting] TextWidget _levelTMP;
    [Setting] Stars _stars;
    [Setting("Shows the slot that holds the item.")] TextWidget _equipTag;
    [Setting] UIRect _newTag;
    [Setting("Shown while the item can't be used; may be missing.")] UIRect? _lockTag;
    [Setting("The menu; may be missing.")] UIRect? _dropdown;
    [Setting("Its button.")] Button? _btnDropdown;

    [Inject] protected readonly SignalBus _signal;
    [Inject] protected readonly UserRecordManager _userRecordManager;

    readonly ChooseItemSignal _chooseItemSignal = new();
    Action? _action;
    int _level;

    /// <summary>The chosen slot of the squad, from 0.</summary>
    public static int CurrentSlot
    {
        get => GarageSelection.Current.CurrentSlot;
        set => GarageSelection.Current.CurrentSlot = value;
    }

    /// <summary>What it shows; null in an empty place.</summary>
    public ItemData? Data { get; private set; }

    public int mapID => Data?.MapID ?? -1;

    /// <summary>Not owned, or of no use here.</summary>
    public bool IsLocked { get; private set; }

    public bool IsMenuOpen => _dropdown is { Object.IsActive: true };

    /// <summary>The cell itself.</summary>
    public Button GetSelectButton => _button;

    /// <summary>The button of the menu.</summary>
    public Button GetDropdownButton => _btnDropdown!;

    protected TextWidget LevelLabel => _levelTMP;

    Action<bool> Selected => field ??= SelectedChanged;

    public void SetData(ItemData? data)
    {
        Data?.selectedChanged -= Selected;
        Data = data is { id: >= 0 } ? data : null;
        _container.Object.SetActive(Data is not null);
        HideDropDown();
        if (Data is null) return;
        Data.selectedChanged += Selected;
        _button.Chosen = Data.isChoose;
        ShowTags(Data);
        Show(Data);
    }

    /// <summary>Looks at its item again. A level that has risen shows it.</summary>
    public void Refresh()
    {
        if (Data is null) return;
        int before = _level;
        ShowTags(Data);
        Show(Data);
        if (IsMenuOpen) ShowAction(Data);
        if (_level <= before) return;
        _levelTMP.Rect.PunchOnce(Punch, PunchTime);
    }

    public void HideDropDown() => _dropdown?.Object.Hide();

    public void ShowDropDown()
    {
        if (Data is null || _dropdown is null || !ShowAction(Data)) return;
        _dropdown.Object.Show();
        Lift(Transform);
        if (Object.GetAbove<CellItemView>() is { } row) Lift(row.Transform);
    }

    /// <summary>Fills the cell with the item's own looks.</summary>
    protected abstract void Show(ItemData data);

    /// <summary>Offers what can be done with the item; false when there is nothing.</summary>
    protected virtual bool ShowAction(ItemData data) => false;

    /// <summary>The player has tapped the item.</summary>
    protected abstract void OnChosen(ItemData data);

    /// <summary>The item is not new any more, if it was.</summary>
    protected abstract void Inspect(ItemData data);

    protected void SetStateButton(string text, Action action, string style)
    {
        if (_btnDropdown is null) return;
        _btnDropdown.Text = text;
        _btnDropdown.Style = style;
        _btnDropdown.IsOff = false;
        _action = action;
    }

    /// <param name="level">From 0.</param>
    protected void ShowItem(string? picture, int level, bool isNew, bool isLocked)
    {
        _level = level;
        _itemImg.Icon = picture;
        _levelTMP.WriteLevel(level + 1);
        IsLocked = isLocked;
        ShowCorner(isNew);
        ShowChosen(_button.Chosen);
    }

    /// <param name="rank">From 0.</param>
    /// <param name="frame">Null leaves the cell without a frame of its own.</param>
    /// <param name="ground">Null leaves the cell as its style has it.</param>
    protected void ShowRank(int rank, int maxStars, Paint? frame, Paint? ground = null)
    {
        _stars.Count = maxStars;
        _stars.Lit = rank + 1;
        if (frame is { } paint) _button.Border = new Rim(paint, FrameWidth);
        if (ground is not null) _button.Fill = ground;
    }

    /// <summary>Another vehicle keeps the item although it is not in the squad.</summary>
    protected virtual bool IsKeptByVehicle(ItemData data) => false;

    protected override void OnCreated()
    {
        _button.OnClick.Add(OnClick_ChooseItem);
        _btnDropdown?.OnClick.Add(() =>
        {
            HideDropDown();
            if (Data is { } data) Inspect(data);
            _action?.Invoke();
        });
    }

    protected override void OnDisabled() => HideDropDown();

    protected override void OnDestroyed() => Data?.selectedChanged -= Selected;

    void OnClick_ChooseItem()
    {
        if (Data is not { } data) return;
        bool wasOpen = IsMenuOpen;
        ShowCorner(isNew: false);
        _chooseItemSignal.baseItem = this;
        _signal.Fire(_chooseItemSignal);
        Inspect(data);
        OnChosen(data);
        if (wasOpen) HideDropDown();
        else ShowDropDown();
    }

    void SelectedChanged(bool isChosen)
    {
        ShowChosen(isChosen);
        if (!isChosen) HideDropDown();
    }

    /// <summary>The chosen one looks chosen, also when it can't be used.</summary>
    void ShowChosen(bool isChosen)
    {
        _button.Chosen = isChosen;
        _button.IsOff = IsLocked && !isChosen;
    }

    /// <summary>There is room for one thing: the slot that holds the item, else that it is new, else that it can't be used.</summary>
    void ShowCorner(bool isNew)
    {
        bool isFree = !_equipTag.Object.IsSwitchedOn;
        _newTag.Object.SetActive(isFree && isNew);
        _lockTag?.Object.SetActive(isFree && !isNew && IsLocked);
    }

    void ShowTags(ItemData data)
    {
        bool isKept = data.slot < 0 && IsKeptByVehicle(data);
        _equipTag.Object.SetActive(data.slot >= 0 || isKept);
        if (isKept) _equipTag.Text = "E";
        else _equipTag.Write(data.slot + 1);
    }

    /// <summary>Above those around it, so that the menu is. Popups stay above all of them.</summary>
    static void Lift(Transform place) => place.SiblingIndex = place.Parent!.ChildCount - 1;
}
