using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Base;

/// <summary>How good somebody is in one of the working places.</summary>
public sealed class StaffStatItemView : Component
{
    /// <summary>Points that fill the bar, and seconds that it takes.</summary>
    const float FullPower = 450, FillTime = 0.2f;

    [Setting("The place: one of the four where people work.")] FacilityType _pointType;
    [Setting] TextWidget _rankTMP;
    [Setting("Looks chosen for what somebody does best.")] Bar _powerFill;

    public FacilityType PointType => _pointType;

    public void Init(string rank, int power, bool isUsing)
    {
        _rankTMP.Text = rank;
        _powerFill.Chosen = isUsing;
        _powerFill.Value = 0;
        _powerFill.ValueTo(Math.Clamp(power / FullPower, 0, 1), FillTime).On(Clock.Real);
    }
}
