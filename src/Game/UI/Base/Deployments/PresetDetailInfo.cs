/*
 * Sets one preset of staff against one deployment: crew and destination on a model stage, both
 * powers, the chance of success and the losses to expect. Show fills it all in one pass and may be
 * called again for another choice. DeploymentOdds works from the preset's barrack power, and its
 * result feeds the chance, the losses, the shared colour and the gauge.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>How a chosen group compares with the enemy, and what that means.</summary>
public sealed class PresetDetailInfo : Component
{
    /// <summary>Seconds.</summary>
    const float FillTime = 0.4f;

    /// <summary>
    /// Holds no arc itself, so one static property serves every panel; the tween passes in the arc
    /// to read and write.
    /// </summary>
    static readonly TweenProperty<Arc, float> _shown = new(arc => arc.Shown, (arc, value) => arc.Shown = value);

    [Setting] TextWidget _allyPowerText;
    [Setting] TextWidget _enemyPowerText;
    [Setting] TextWidget _successText;
    [Setting] TextWidget _predictLossText;
    [Setting("What a failure costs.")] TextWidget _failureLossText;
    [Setting("Fills as far as it may succeed.")] Arc _gauge;
    [Setting("Shows a model with a TruckCrew and a TripGoal.")] Stage _crew;
    [Setting] Paint _good;
    [Setting] Paint _fair;
    [Setting] Paint _poor;

    [Inject] readonly AvatarSO _avatars;

    public void Show(DeploymentData deployment, DataPreset preset)
    {
        Object.Show();
        // Without a model, or a TruckCrew in it, this step is skipped and the figures below are
        // still written.
        _crew.Model?.GetBelow<TruckCrew>()?.Show(preset.staffs.Select(staff => _avatars.GetAvatar((StaffAvatarType)staff.AvatarTypeID, staff.AvatarID)));
        _crew.Model?.GetBelow<TripGoal>()?.Show(deployment.ID);
        var odds = DeploymentOdds.Of(deployment, preset.GetPower((int)FacilityType.Barrack));
        _allyPowerText.Write(preset.GetPower((int)FacilityType.Barrack));
        _enemyPowerText.Write(deployment.CombatPower);
        // The rate is a fraction: 0.256 is written as 26. MathF.Round takes an exact half to the
        // even number, so 12.5 gives 12.
        _successText.WriteShare((long)MathF.Round(odds.SuccessRate * 100));
        _predictLossText.WriteShare(odds.Loss);
        _failureLossText.Text = World.Texts.Format("losses_of_failure_x", Figures.Share(BasementRecordManager.LossOf(odds.Loss, isSuccess: false)));
        _gauge.Colour = _allyPowerText.Colour = DeploymentOdds.ToneOf(odds.SuccessRate, _good, _fair, _poor);
        _gauge.Transform.KillTweens();
        World.Tweens.To(_gauge, _shown, odds.SuccessRate, FillTime).On(Clock.Real).WithEase(Ease.OutQuad);
    }
}
