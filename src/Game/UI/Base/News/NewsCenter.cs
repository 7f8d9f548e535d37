namespace Drellix.Game.UI.Base;

/// <summary>Tells what changed in the base while the player was away: notices slide in, stay for a moment, and move up.</summary>
public sealed class NewsCenter : Component
{
    /// <summary>Seconds in which the others move up.</summary>
    const float MoveTime = 0.2f;

    [Setting("Places of the notices, from the top.")] NewsInfoView[] _newsInfoList = [];
    [Setting("Seconds between two notices.")] float _timeShowBetween = 0.1f;
    [Setting("Kinds of news; all when there are none.")] NewsType[] _newsTypes = [];

    [Inject] readonly BasementRecordManager _basementRecordManager;

    /// <summary>Those that show something stand first, the oldest on top.</summary>
    readonly List<NewsInfoView> _slots = [];

    Vector3[] _newsFeedPositions = [];
    Queue<NewsData> _queueNews = new();
    int _newsOnFeed, _expired;
    bool _isRemoving, _isShowing;

    public void ShowNews()
    {
        Reset();
        _isShowing = true;
        StartRoutine(Feed());
    }

    /// <summary>Forgets what was not shown. Notices in view end by themselves.</summary>
    public void ClearNews()
    {
        if (!_isShowing) return;
        _isShowing = false;
        if (_newsTypes.Length > 0) _basementRecordManager.ClearNews(_newsTypes);
        else _basementRecordManager.ClearNews();
        _queueNews.Clear();
    }

    protected override void OnCreated()
    {
        _slots.AddRange(_newsInfoList);
        _newsFeedPositions = [.. _slots.Select(slot => slot.Transform.LocalPosition)];
    }

    protected override void OnEnabled() => Reset();

    protected override void OnDisabled() => ClearNews();

    IEnumerator<Wait> Feed()
    {
        while (_isShowing)
        {
            if (_queueNews.Count == 0) _queueNews = TakeNews();
            if (_newsOnFeed < _slots.Count && _queueNews.Count > 0 && !_isRemoving) _slots[_newsOnFeed++].ShowInfo(_queueNews.Dequeue(), OnNoticeOver);
            yield return Wait.RealSeconds(_timeShowBetween);
        }
    }

    Queue<NewsData> TakeNews() =>
        _newsTypes.Length > 0 ? _basementRecordManager.GetNewsQueue(_newsTypes) : _basementRecordManager.GetNewsQueue();

    /// <summary>The next one may end while the others still move up.</summary>
    void OnNoticeOver()
    {
        _expired++;
        if (!_isRemoving) RemoveTop();
    }

    void RemoveTop()
    {
        _isRemoving = true;
        _expired--;
        _newsOnFeed--;
        var top = _slots[0];
        top.Object.Hide();
        _slots.RemoveAt(0);
        _slots.Add(top);
        top.Transform.LocalPosition = _newsFeedPositions[^1];
        for (int i = 0; i < _slots.Count - 1; i++) _slots[i].MoveTo(_newsFeedPositions[i], MoveTime);
        StartRoutine(FinishMove());
    }

    IEnumerator<Wait> FinishMove()
    {
        yield return Wait.RealSeconds(MoveTime);
        _isRemoving = false;
        if (_expired > 0) RemoveTop();
    }

    /// <summary>Nothing of an earlier showing counts any more.</summary>
    void Reset()
    {
        StopRoutines();
        _queueNews.Clear();
        _newsOnFeed = _expired = 0;
        _isRemoving = _isShowing = false;
        for (int i = 0; i < _slots.Count; i++)
        {
            _slots[i].Object.Hide();
            _slots[i].MoveTo(_newsFeedPositions[i], 0);
        }
    }
}
