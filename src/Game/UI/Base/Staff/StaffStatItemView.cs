using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Base;

/// <summary>How good somebody is in one of the working places.</summary>
public sealed class StaffStatItemView : Component
{
    /// <summary>Seconds.</summary>
    const float FillTime = 0.2f;

    [Setting("The place: one of the four where people work.")] public FacilityType PointType { get; private set; }
    [Setting] TextWidget _rankTMP;
    [Setting("Looks chosen for what somebody does best.")] Bar _powerFill;
    [Setting("Look chosen as well.")] Widget[] _marks = [];
    [Setting("Tells the rank by colour.")] RankPlate? _plate;

    /// <param name="share">Of the most that anybody can have.</param>
    public void Init(RankType rank, float share, bool isUsing)
    {
        _rankTMP.Text = rank.GetDescription();
        _plate?.Show(rank);
        foreach (var mark in _marks) mark.Chosen = isUsing;
        _powerFill.Chosen = isUsing;
        _powerFill.Value = 0;
        _powerFill.ValueTo(Math.Clamp(share, 0, 1), FillTime).On(Clock.Real);
    }
}
