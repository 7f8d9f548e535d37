using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Home.Notices;

/// <summary>Tells of new VIP points: it drops in, counts them up, shows the new medal and leaves by itself.</summary>
public sealed class NotifyAutoHideManager : PersistentSingleton<NotifyAutoHideManager>
{
    /// <summary>Where it waits above the screen, in canvas units from its place.</summary>
    const float Away = 200;

    /// <summary>Seconds: to come, to grow, to wait, to count, to leave.</summary>
    const float DropTime = 0.5f, GrowTime = 0.2f, Pause = 0.4f, CountTime = 0.5f, LeaveTime = 0.4f;

    [Setting("Shown only meanwhile.")] SceneObject VipProgressContainer;
    [Setting] Image MedalVip;
    [Setting] TextWidget ProgressTMP;
    [Setting] TextWidget DeltaTMP;
    [Setting] TextWidget LevelVipTMP;
    [Setting("What moves.")] UIRect ProgressContainerTrans;
    [Setting("Its size as it comes in.")] Vector2 StartSizeContainer;
    [Setting("Its size with the points.")] Vector2 EndSizeContainer;
    [Setting("Where it rests.")] Vector2 EndPos;

    [Inject] readonly VIPBlueprint _vipBlueprint;
    [Inject] readonly VipSO _vipSo;

    TweenRun _showingSequence;

    public void OpenVipProgress(int previousVipPoint, int currentVipPoint)
    {
        _showingSequence.Kill();
        ProgressTMP.Transform.KillTweens();
        ShowLevel(previousVipPoint);
        VipProgressContainer.Show();
        (ProgressContainerTrans.SizeDelta, ProgressContainerTrans.AnchoredPosition) = (StartSizeContainer, EndPos with { Y = 0 });
        ProgressTMP.Write(previousVipPoint);
        DeltaTMP.Write(currentVipPoint - previousVipPoint, "+");
        ShowPoints(false);
        _showingSequence = World.Tweens.Sequence(ProgressContainerTrans).On(Clock.Real)
            .Append(ProgressContainerTrans.SlideTo(Axis.Y, EndPos.Y, DropTime).WithEase(Ease.OutBack))
            .Append(ProgressContainerTrans.ResizeTo(EndSizeContainer, GrowTime))
            .Call(() => ShowPoints(true))
            .Interval(Pause)
            .Append(ProgressTMP.CountTo(previousVipPoint, currentVipPoint, CountTime))
            .Join(DeltaTMP.CountTo(currentVipPoint - previousVipPoint, 0, CountTime, prefix: "+"))
            .Call(() =>
            {
                DeltaTMP.Object.Hide();
                ShowLevel(currentVipPoint);
                MedalVip.Transform.PunchScale(new Vector3(1.2f), GrowTime).On(Clock.Real);
            })
            .Interval(Pause)
            .Append(ProgressContainerTrans.SlideTo(Axis.Y, Away, LeaveTime))
            .Call(VipProgressContainer.Hide);
    }

    void ShowPoints(bool isShown)
    {
        ProgressTMP.Object.SetActive(isShown);
        DeltaTMP.Object.SetActive(isShown);
    }

    void ShowLevel(int points)
    {
        int level = _vipBlueprint.GetVipLevel(points);
        MedalVip.Icon = Nearest.At(_vipSo.VipDataList, level).IconSprite;
        LevelVipTMP.Text = $"VIP {level}";
    }
}
