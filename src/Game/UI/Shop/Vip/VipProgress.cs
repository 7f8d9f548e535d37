/*
 * Plays one chain of tweens on the real clock when VIP points change. Show first stops what still
 * runs and puts level, place, size and texts back to the old points, then queues the steps from
 * the drop to the departure, and calls ended last.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shop;

/// <summary>Tells of new VIP points: it drops in, counts them up, shows the new medal and leaves.</summary>
public sealed class VipProgress : Component
{
    /// <summary>Where it waits above the screen, in canvas units from its place.</summary>
    const float Away = 200;

    /// <summary>Seconds: to come, to grow, to wait, to count, to leave.</summary>
    const float DropTime = 0.5f, GrowTime = 0.2f, Pause = 0.4f, CountTime = 0.5f, LeaveTime = 0.4f;

    [Setting] MedalVip MedalVip;
    [Setting] TextWidget ProgressTMP;
    [Setting] TextWidget DeltaTMP;
    [Setting] TextWidget LevelVipTMP;
    [Setting("What moves.")] UIRect ProgressContainerTrans;
    [Setting("Its size as it comes in.")] Vector2 StartSizeContainer;
    [Setting("Its size with the points.")] Vector2 EndSizeContainer;
    [Setting("Where it rests.")] Vector2 EndPos;

    [Inject] readonly VIPBlueprint _vipBlueprint;

    TweenRun _showingSequence;

    public void Show(int previousPoint, int currentPoint, Action ended)
    {
        _showingSequence.Kill();
        ProgressTMP.Transform.KillTweens();
        ShowLevel(previousPoint);
        (ProgressContainerTrans.SizeDelta, ProgressContainerTrans.AnchoredPosition) = (StartSizeContainer, EndPos with { Y = 0 });
        ProgressTMP.Write(previousPoint);
        DeltaTMP.Write(currentPoint - previousPoint, "+");
        // The texts already hold their starting values, but stay hidden until the container has
        // grown to its full size.
        ShowPoints(false);
        // Takes 2.6 seconds in all: 0.5 + 0.2 + 0.4 + 0.5 + 0.6 + 0.4. From 100 to 150 points, the
        // total climbs to 150 while "+50" runs down to "+0".
        _showingSequence = World.Tweens.Sequence(ProgressContainerTrans).On(Clock.Real)
            .Append(ProgressContainerTrans.SlideTo(Axis.Y, EndPos.Y, DropTime).WithEase(Ease.OutBack))
            .Append(ProgressContainerTrans.ResizeTo(EndSizeContainer, GrowTime))
            .Call(() => ShowPoints(true))
            .Interval(Pause)
            .Append(ProgressTMP.CountTo(previousPoint, currentPoint, CountTime))
            .Join(DeltaTMP.CountTo(currentPoint - previousPoint, 0, CountTime, prefix: "+"))
            .Call(() =>
            {
                DeltaTMP.Object.Hide();
                // The level text waits for the end of the medal's punch, which plays even if the
                // level is the same. The interval below covers the 0.2 seconds of the punch and
                // leaves 0.4 to read the result.
                MedalVip.DoChangeMedal(_vipBlueprint.GetVipLevel(currentPoint)).OnComplete(() => ShowLevel(currentPoint));
            })
            .Interval(Pause + GrowTime)
            .Append(ProgressContainerTrans.SlideTo(Axis.Y, Away, LeaveTime))
            .Call(ended);
    }

    void ShowPoints(bool isShown)
    {
        ProgressTMP.Object.SetActive(isShown);
        DeltaTMP.Object.SetActive(isShown);
    }

    void ShowLevel(int points)
    {
        int level = _vipBlueprint.GetVipLevel(points);
        MedalVip.SetVipLevel(level);
        LevelVipTMP.Text = $"VIP {level}";
    }
}
