using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Level;

/// <summary>Comes up with its stone when the squad passes, looks round and is gone again, as a trail in the earth.</summary>
public sealed class WeaselDecor : ColliderTrigger
{
    /// <summary>World units below the ground.</summary>
    const float Burrow = 0.5f;

    [Setting("The stone over its hole.")] Transform _rock;
    [Setting("The animal.")] Transform _weaselBody;
    [Setting("The earth over it while it digs.")] SceneObject? _movingFx;
    [Setting("Seconds of its way up.")] float _upTime = 0.7f;

    public override void OnTrigger() => SetEnable(true);

    public override void ExitTrigger() => SetEnable(false);

    public void SetEnable(bool isUp)
    {
        _rock.Object.SetActive(isUp);
        _weaselBody.Object.SetActive(isUp);
        _movingFx?.SetActive(!isUp);
        if (!isUp) return;
        Rise(_rock, _upTime / 2);
        Rise(_weaselBody, _upTime);
    }

    protected override void OnStarted() => SetEnable(false);

    static void Rise(Transform part, float seconds)
    {
        part.KillTweens();
        part.LocalPosition = part.LocalPosition.WithZ(Burrow);
        part.MoveLocalTo(Axis.Z, 0, seconds);
    }
}
