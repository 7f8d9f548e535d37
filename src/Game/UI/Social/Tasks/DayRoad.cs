using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Social;

/// <summary>The tasks as a road: each claimed one brings the squad a post further.</summary>
public sealed class DayRoad : Component
{
    /// <summary>Seconds.</summary>
    const float DriveTime = 0.45f;

    [Setting("Drives; its middle stands on the first post when nothing is claimed.")] UIRect _runner;
    [Setting("One for each task; what is too many stays hidden.")] Panel[] _posts = [];
    [Setting("From the start to the last post, in canvas units.")] float _length = 760;
    [Setting] Paint _passed = Colour.White;
    [Setting] Paint _ahead = Colour.White;

    float? _start;

    /// <param name="drives">The squad is seen on its way; else it stands there at once.</param>
    public void Show(int claimed, int total, bool drives)
    {
        _start ??= _runner.AnchoredPosition.X;
        for (int i = 0; i < _posts.Length; i++)
        {
            var post = _posts[i];
            post.Object.SetActive(i < total);
            if (i >= total) continue;
            post.Rect.AnchoredPosition = post.Rect.AnchoredPosition with { X = _length * (i + 1) / total };
            post.Fill = i < claimed ? _passed : _ahead;
        }
        float place = _start.Value + (total > 0 ? _length * Math.Min(claimed, total) / total : 0);
        _runner.KillTweens();
        if (drives) _runner.SlideTo(Axis.X, place, DriveTime);
        else _runner.AnchoredPosition = _runner.AnchoredPosition with { X = place };
    }
}
