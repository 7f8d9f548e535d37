namespace Drellix.Game.Battle.Abilities;

/// <summary>A drone that flies beside its vehicle and fights on its own, by a script.</summary>
[Coming]
public class BaseDrone : ADrone
{
    [Setting] protected ActsControl _actsControl;

    public override Transform? Target => null;

    public override float TargetSize { get; set; }

    public override bool HasTarget => false;

    public override bool IsCloseTarget() => false;

    public override void ForceStopAction() => _actsControl.ForceStop();

    /// <summary>With its vehicle it comes onto the field, and leaves it.</summary>
    public virtual void SetActive(bool isOn) => Object.SetActive(isOn);
}
