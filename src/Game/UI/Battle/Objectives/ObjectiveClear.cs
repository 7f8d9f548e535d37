using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>The banner of a goal that was just reached: it unfolds, counts up to the goal and folds away.</summary>
public sealed class ObjectiveClear : Component
{
    /// <summary>Seconds: of both folds, of the count, and until it goes.</summary>
    const float FoldTime = 0.25f, CountTime = 0.45f, StayTime = 1.5f;

    [Setting("What is shown and hidden.")] UIRect _banner;
    [Setting] Label _objTxt;

    int _target;

    /// <param name="target">Percent.</param>
    public void SetTarget(float target)
    {
        _target = (int)target;
        _objTxt.Text = "";
        _banner.KillTweens();
        _banner.LocalScale = new Vector3(1, 0, 1);
        _banner.Object.Show();
        _banner.ScaleTo(1, FoldTime).WithEase(Ease.OutBack).OnComplete(Begin);
        AudioManager.Play2DSfx("accomplish");
    }

    protected override void OnCreated() => _banner.Object.Hide();

    void Begin()
    {
        _objTxt.CountTo(0, _target, CountTime, static percent => Figures.Share(percent, "0"));
        _banner.ScaleTo(new Vector3(1, 0, 1), FoldTime).After(StayTime).OnComplete(DeActive);
    }

    void DeActive() => _banner.Object.Hide();
}
