using R3;

namespace Drellix.Engine.Timing;

/// <summary>
/// One pass of the loop as the streams see it. Work runs in the order of its joining; what joins during a run waits for
/// the next one, and with <paramref name="fromNextFrame"/> for the next frame, so that n frames are exact.
/// </summary>
sealed class FramePass(Func<long> frame, bool fromNextFrame) : FrameProvider
{
    struct Item
    {
        public IFrameRunnerWorkItem Work;
        public long Joined;
    }

    Item[] _items = new Item[64];
    int _count;

    public override long GetFrameCount() => frame();

    public override void Register(IFrameRunnerWorkItem work)
    {
        if (_count == _items.Length) Array.Resize(ref _items, _count * 2);
        _items[_count++] = new Item { Work = work, Joined = frame() };
    }

    public void Run()
    {
        long now = frame();
        int end = _count, kept = 0;
        for (int i = 0; i < end; i++)
        {
            var item = _items[i];
            bool goesOn = true;
            if (!fromNextFrame || item.Joined != now)
            {
                try
                {
                    goesOn = item.Work.MoveNext(now);
                }
                catch (Exception error)
                {
                    Log.Error(error, "stream");
                    goesOn = false;
                }
            }
            if (goesOn) _items[kept++] = item;
        }
        for (int i = end; i < _count; i++) _items[kept++] = _items[i];
        Array.Clear(_items, kept, _count - kept);
        _count = kept;
    }
}
