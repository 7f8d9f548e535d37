using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>A passive or bonus in words and numbers. What is new fades in.</summary>
public sealed class SkillDetails : Component
{
    const float FadeTime = 0.2f, PunchTime = 0.25f, Punch = 0.12f;

    [Setting] Image _gifDescription;
    [Setting] TextWidget _nameTMP;
    [Setting] TextWidget _detailTMP;
    [Setting("As many as any passive has numbers.")] StatAbilityInfo[] _listStats = [];
    [Setting("Height of a row, by how many there are; the last one also counts for more.")] float[] _rowHeights = [96];
    [Setting("Holds a line that tells what is still missing.")] UIRect _notice;
    [Setting] TextWidget _noticeTMP;
    [Setting("In its place when nothing is left to do.")] UIRect _finished;

    public void Show(string name, string detail, string? picture)
    {
        _nameTMP.Text = name;
        _detailTMP.Text = detail;
        _gifDescription.Icon = picture;
        var all = (UIRect)Transform;
        all.Alpha = 0;
        all.FadeTo(1, FadeTime).On(Clock.Real);
    }

    /// <summary>Many rows are low, so that they leave room for the picture.</summary>
    public void ShowStats(IReadOnlyList<(string? Icon, string Name, string Now, string Next)> stats)
    {
        float height = Nearest.At(_rowHeights, stats.Count - 1);
        for (int i = 0; i < _listStats.Length; i++)
        {
            _listStats[i].Object.SetActive(i < stats.Count);
            if (i >= stats.Count) continue;
            var row = (UIRect)_listStats[i].Transform;
            row.SizeDelta = row.SizeDelta with { Y = height };
            _listStats[i].Show(stats[i].Icon, stats[i].Name, stats[i].Now, stats[i].Next);
        }
    }

    /// <param name="notice">Null hides the line.</param>
    /// <param name="isFull">The skill cannot rise any more; that takes no words.</param>
    public void Tell(string? notice, bool isFull)
    {
        _finished.Object.SetActive(isFull);
        if (isFull) notice = null;
        _notice.Object.SetActive(notice is not null);
        if (notice is not null) _noticeTMP.Text = notice;
    }

    /// <summary>The numbers have changed.</summary>
    public void Celebrate()
    {
        _gifDescription.Rect.PunchOnce(Punch, PunchTime);
        foreach (var stat in _listStats) stat.Celebrate();
    }
}
