using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>A stat that a node raises.</summary>
public sealed class TuningStatRow : ConstantSizeCellView
{
    [Setting] Image _icon;
    [Setting] TextWidget _name;
    [Setting] TextWidget _value;

    [Inject] readonly IconRollStatSO _statSo;
    [Inject] readonly StatsBlueprint _statsBlueprint;

    public override string Type => nameof(DataRollStat);

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        var stat = (DataRollStat)data[firstIndex];
        _icon.Icon = _statSo.GetItemWithID(stat.index);
        _name.Text = LocalizationManager.GetTranslation(_statSo.GetNameWithID(stat.index) ?? "");
        _value.Text = TuningStep.Show(UIServices.GetUnitValueAsString(stat.value, _statsBlueprint[stat.index].UnitType));
    }
}

/// <summary>A passive that a node raises.</summary>
public sealed class TuningSkillRow : ConstantSizeCellView
{
    [Setting] Image _icon;
    [Setting] TextWidget _name;
    [Setting] TextWidget _value;

    [Inject] readonly AbilitySO _abilitySo;
    [Inject] readonly PlayerSkillBlueprint _skills;

    public override string Type => nameof(SkillNodeData);

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        var skill = (SkillNodeData)data[firstIndex];
        _icon.Icon = _abilitySo.GetImgPassive(skill.vehicleID, skill.passiveID);
        _name.Text = _skills.GetNamePassive(skill.vehicleID, skill.passiveID);
        string next = skill.nextLv == 0 ? "" : $" >> <color=#{GameServices.INCREASE_COLOR_CODE}>+{skill.nextLv}</color>";
        _value.Text = TuningStep.Show(Figures.MoreLevels(skill.currentLv) + next);
    }
}

/// <summary>How a row writes what a node gives now and next.</summary>
static class TuningStep
{
    const string Sign = " >> ", End = "</color>", NowColour = "A9C7CE";

    /// <summary>What is now steps back, and the colour of what comes next also holds for the signs of its unit.</summary>
    public static string Show(string value)
    {
        int next = value.IndexOf(Sign, StringComparison.Ordinal);
        return next < 0 ? value : $"<color=#{NowColour}>{value[..next]} {Sign} {End}{value[(next + Sign.Length)..].Replace(End, "")}{End}";
    }
}
