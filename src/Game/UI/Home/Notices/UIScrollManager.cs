/*
 * Queues notices and lets two slots swap roles to show them in a loop. StartScrolling does nothing
 * until Init has run and an entry was added. A new set of entries needs Refresh first, since
 * adding only appends. The loop runs as a routine, and _currentIndex names the entry in view,
 * which TakeAction relies on too.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Home;

/// <summary>A line that shows one notice after the other. Of its two slots one is in view while the next one waits.</summary>
public sealed class UIScrollManager : Component
{
    readonly record struct Entry(UIScrollData Data, Action? Action);

    [Setting("Axes along which the notices move.")] ScrollType type = ScrollType.YAxis;
    [Setting("Seconds for which one stays.")] float freezingTime = 1;
    [Setting("Seconds of a change.")] float movementTime = 0.5f;
    [Setting] Easing ease = Ease.Linear;
    [Setting("In view at first.")] UIScrollItem itemA;
    [Setting("Waits beside it.")] UIScrollItem itemB;

    readonly List<Entry> _datas = [];
    Routine? _seq;
    int _currentIndex;

    public bool Initialized { get; private set; }

    public void Init()
    {
        Refresh();
        Initialized = true;
    }

    public void AddScrollingData(in UIScrollData data, Action? action) => _datas.Add(new Entry(data, action));

    /// <summary>One notice stands still.</summary>
    public void StartScrolling()
    {
        if (!Initialized || _datas.Count == 0) return;
        itemA.SetUpMovement(type, movementTime, ease);
        itemB.SetUpMovement(type, movementTime, ease);
        itemA.SetContent(_datas[_currentIndex].Data);
        _seq?.Stop();
        if (_datas.Count > 1) _seq = StartRoutine(Scroll());
    }

    /// <summary>Back to the start, without notices.</summary>
    public void Refresh()
    {
        _currentIndex = 0;
        // Stopped before the list is emptied, because Scroll takes a remainder by the count when
        // it wakes.
        _seq?.Stop();
        _datas.Clear();
        itemA.Reset();
        itemB.Reset();
    }

    /// <summary>What a tap on the notice in view does.</summary>
    public void TakeAction()
    {
        if (_currentIndex < _datas.Count) _datas[_currentIndex].Action?.Invoke();
    }

    IEnumerator<Wait> Scroll()
    {
        Vector2 view = itemA.GetOriginPosition(), waiting = itemB.GetOriginPosition();
        var (shown, next) = (itemA, itemB);
        while (true)
        {
            yield return Wait.RealSeconds(freezingTime);
            // Wraps to the first: with 3 entries, index 2 is followed by (2 + 1) % 3 = 0.
            int following = (_currentIndex + 1) % _datas.Count;
            next.SetContent(_datas[following].Data);
            next.SetPosition(waiting);
            // Leaves on the side opposite the waiting place: if that is (0, -40), the old notice
            // slides to (0, 40).
            shown.Move(-waiting, null);
            next.Move(view, null);
            yield return Wait.RealSeconds(movementTime);
            // Changed only after the slide, so a tap during it still runs the action of the
            // leaving notice.
            _currentIndex = following;
            shown.SetPosition(waiting);
            (shown, next) = (next, shown);
        }
    }
}
