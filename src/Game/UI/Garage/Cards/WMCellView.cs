using System.Text.RegularExpressions;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>A skill of a weapon mod. One that the mod will learn later says when.</summary>
public sealed partial class WMCellView : Component
{
    /// <summary>Seconds, and how much the text grows meanwhile.</summary>
    const float PunchTime = 0.4f, Punch = 0.05f;

    [Setting] TextWidget _titleTMP;
    [Setting("Played when the skill has got better.")] Sparks? _upgradeFx;
    [Setting] UIRect _iconLock;
    [Setting] UIRect _iconUnlock;
    [Setting] Paint _openColour = Colour.White;
    [Setting] Paint _lockedColour = Colour.White;

    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly WMLevelSkillBlueprint _wmLevelSkillBlueprint;
    [Inject] readonly WMExtraSkillBlueprint _wmExtraSkillBlueprint;

    /// <summary>-1 for the skill that can be upgraded, else the number of the extra skill.</summary>
    public int Level { get; private set; }

    public void SetData(ModSkillData data)
    {
        if (_userRecordManager.GetModItemByMapID(data.id) is not { } mod) return;
        Show(mod.ID, data.level, mod.SubLevel, data.level < 0 || _wmExtraSkillBlueprint.GetExtraLevelWithLevel(mod.ID, mod.Level) >= data.level);
    }

    public void SetDataShop(ModSkillData data) => Show(data.id, data.level, 0, data.level < 0);

    public void Unlock()
    {
        _upgradeFx?.Play();
        Transform.PunchOnce(Punch, PunchTime);
    }

    void Show(int mod, int level, int skillLevel, bool isAvailable)
    {
        Level = level;
        string title = level < 0 ? _wmLevelSkillBlueprint.GetDescription(mod, skillLevel) : _wmExtraSkillBlueprint.GetDescription(mod, level);
        if (isAvailable) title = Shares().Replace(title, "<color=good>$0</color>");
        else title += " " + World.Texts.Format("unlock_at_x", _wmExtraSkillBlueprint.GetRequireLevel(mod, level) + 1);
        _titleTMP.Text = title;
        _titleTMP.Colour = isAvailable ? _openColour : _lockedColour;
        _iconLock.Object.SetActive(!isAvailable);
        _iconUnlock.Object.SetActive(isAvailable);
    }

    /// <summary>As any language writes them: 20.5%, 20,5 % and %20,5.</summary>
    [GeneratedRegex(@"%\d+([.,]\d+)?|\d+([.,]\d+)?\s?%")]
    private static partial Regex Shares();
}
