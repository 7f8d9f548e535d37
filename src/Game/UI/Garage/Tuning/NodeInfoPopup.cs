using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Garage;

/// <summary>What the chosen node gives and costs. It slides in from below.</summary>
public sealed class NodeInfoPopup : Component
{
    /// <summary>Canvas units.</summary>
    const float ClosedY = -1050, MaxHeight = 624, UsualHeight = 804, LongHeight = 984;

    /// <summary>What the cost leaves to the other parts.</summary>
    const float OtherHeight = 614;

    /// <summary>Of the cost when it is one kind of kit, and what sets it apart from the rows of what the node gives.</summary>
    const float OneRow = 82, OneRowGap = 20;

    /// <summary>How many costs need the long one.</summary>
    const int ManyCosts = 6;

    /// <summary>Kits beside each other.</summary>
    const int FewestColumns = 2, MostColumns = 5;

    /// <summary>Seconds.</summary>
    const float OpenTime = 0.3f, CloseTime = 0.1f;

    [Setting("What slides.")] UIRect _bgTrans;
    [Setting] TextWidget _nameTMP;
    [Setting("Lists what the node gives.")] AdvanceScrollView _scrollView;
    [Setting("Rows that it doesn't need make the popup lower.")] RecyclingList _effects;
    [Setting("Holds the cost.")] UIRect _resourcePanel;
    [Setting("Holds a button for each kind of kit that is needed.")] Grid _kits;
    [Setting("Such a button.")] ButtonTuningKit _kitButton;
    [Setting("Shown while more than one kind is needed.")] UIRect _several;
    [Setting("The only kind that is needed.")] ButtonTuningKit _onlyKit;

    readonly List<ButtonTuningKit> _buttonTuningKits = [];

    float _openY = float.NaN, _mostRows;

    public bool IsOpen { get; private set; }

    /// <summary>What it covers of the map, in canvas units.</summary>
    public float Height => IsOpen ? _bgTrans.Height : 0;

    /// <param name="isUnlocked">There is nothing left to pay for.</param>
    public void Show(List<Data> data, ResourceRecord[] resourceRecords, bool isUnlocked)
    {
        if (!IsOpen) VisualOpen();
        _scrollView.LoadData(data);
        bool isOne = SetTuningKits(resourceRecords);
        _resourcePanel.Object.SetActive(!isUnlocked);
        float height = isUnlocked ? MaxHeight : resourceRecords.Length < ManyCosts ? UsualHeight : LongHeight;
        _effects.Rect.Height = MathF.Min(_mostRows, _effects.StartOf(_effects.Count));
        _resourcePanel.Height = isOne ? OneRow : height - OtherHeight;
        _bgTrans.Height = height - _mostRows + _effects.Rect.Height - (isOne && !isUnlocked ? height - OtherHeight - OneRow - OneRowGap : 0);
    }

    public void ShowName(string nodeName) => _nameTMP.Text = nodeName.Length > 0 ? LocalizationManager.GetTranslation(nodeName) : "";

    public void VisualOpen()
    {
        IsOpen = true;
        Slide(_openY, OpenTime);
    }

    public void VisualClose()
    {
        IsOpen = false;
        Slide(ClosedY, CloseTime);
    }

    /// <summary>Open without sliding, to be drawn before the player sees it.</summary>
    public void Rehearse() => Stand(_openY);

    protected override void OnCreated()
    {
        _openY = _bgTrans.AnchoredPosition.Y;
        _mostRows = _effects.Rect.Height;
        Stand(ClosedY);
    }

    /// <summary>The next map begins without it.</summary>
    protected override void OnDisabled()
    {
        IsOpen = false;
        Stand(ClosedY);
    }

    void Stand(float y)
    {
        _bgTrans.KillTweens();
        _bgTrans.AnchoredPosition = _bgTrans.AnchoredPosition with { Y = y };
    }

    void Slide(float to, float seconds)
    {
        _bgTrans.KillTweens();
        _bgTrans.SlideTo(Axis.Y, to, seconds).WithEase(Ease.OutQuad);
    }

    /// <summary>The kits that are needed, in the order of their numbers.</summary>
    /// <returns>One kind is all.</returns>
    bool SetTuningKits(ResourceRecord[] records)
    {
        var needed = records.Where(record => record is { Type: ResourceType.TuningKit, Amount: > 0 }).OrderBy(record => record.ItemID).ToArray();
        bool isOne = needed.Length == 1;
        _several.Object.SetActive(!isOne);
        _onlyKit.SetActive(isOne);
        if (isOne)
        {
            _onlyKit.Init(needed[0].ItemID, needed[0].Amount);
            return true;
        }
        _kits.Columns = Math.Clamp(needed.Length, FewestColumns, MostColumns);
        while (_buttonTuningKits.Count < needed.Length)
            _buttonTuningKits.Add(World.Content.Make(_kitButton.Object, _kits.Transform, Container).Get<ButtonTuningKit>()!);
        for (int i = 0; i < _buttonTuningKits.Count; i++)
        {
            if (i < needed.Length) _buttonTuningKits[i].Init(needed[i].ItemID, needed[i].Amount);
            else _buttonTuningKits[i].SetActive(false);
        }
        return false;
    }
}
