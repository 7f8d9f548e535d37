using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>The card of an equipment panel: it describes one item of its kind. Items are named by their map ids, -1 is none.</summary>
public abstract class EquipmentInfo : Component
{
    protected const int MostStars = 10;

    /// <summary>Seconds, and how much the numbers grow meanwhile.</summary>
    const float PunchTime = 0.5f, Punch = 0.08f;

    [Setting] TextWidget _nameTMP;
    [Setting("May be missing.")] TextWidget? _levelTMP;
    [Setting("The picture of the item.")] Image _itemImg;
    [Setting("Its frame tells the rank; may be missing.")] Widget? _bgImg;
    [Setting] StarView _starView;
    [Setting("Holds what the item adds to the damage; may be missing.")] UIRect? _damageObj;
    [Setting("Marks the place while there is no item; may be missing.")] UIRect? _freePlace;
    [Setting("Played when the item has got better; may be missing.")] Sparks? _upgradeFX;
    [Setting("What grows for a moment when the item has got better.")] UIRect[] _efTransform = [];

    [Inject] protected readonly UserRecordManager _userRecordManager;
    [Inject] protected readonly ItemBGSO _itemBG;

    TweenRun _counting;
    float _damage;
    bool _hasRisen;

    /// <summary>The item shown.</summary>
    public int CurrentID { get; protected set; } = -1;

    /// <summary>Shows what is fitted in a slot of the squad.</summary>
    public abstract void ShowInfoWithSlot(int slot);

    public abstract void ShowInfoWithMapID(int mapID);

    protected override void OnCreated() => ListenWhileOn<UpgradeEquipmentSignal>(OnUpgrade);

    protected virtual void ShowNoneEquipment()
    {
        _counting.Kill();
        _damageObj?.Object.Hide();
        _nameTMP.Text = ScriptLocalization.none;
        _levelTMP?.Text = "";
        _itemImg.Icon = null;
        _bgImg?.Style = _itemBG.GetItemBGInfoWithStar(0);
        _starView.ShowStar(0, 0);
        _freePlace?.Object.Show();
    }

    /// <param name="level">From 0.</param>
    protected void ShowItem(string name, string? picture, int level, int mostStars = MostStars)
    {
        int rank = GameServices.ConvertLevelToRank(level);
        _freePlace?.Object.Hide();
        _nameTMP.Text = name;
        _levelTMP?.WriteLevel(level + 1);
        _itemImg.Icon = picture;
        _bgImg?.Style = _itemBG.GetItemBGInfoWithStar(rank);
        _starView.ShowStar(rank + 1, mostStars);
    }

    /// <param name="stars">Of an attachment.</param>
    protected void ShowRank(int stars, int of)
    {
        _bgImg?.Style = _itemBG.GetAttachmentBGWithStar(stars);
        _bgImg?.Fill = _itemBG.GetAttachmentGroundWithStar(stars);
        _starView.ShowStar(stars, of);
    }

    /// <summary>What the item adds to the damage. It counts up after an upgrade.</summary>
    protected void ShowDamage(TextWidget label, float damage, Func<float, string> write)
    {
        _counting.Kill();
        _damageObj?.Object.Show();
        label.Text = write(damage);
        if (_hasRisen) _counting = label.CountTo(_damage, damage, PunchTime, write).On(Clock.Real);
        _damage = damage;
    }

    void Celebrate()
    {
        _upgradeFX?.Play();
        foreach (var each in _efTransform) each.PunchOnce(Punch, PunchTime);
    }

    void OnUpgrade(UpgradeEquipmentSignal signal)
    {
        Celebrate();
        _hasRisen = true;
        ShowInfoWithMapID(CurrentID);
        _hasRisen = false;
    }
}
