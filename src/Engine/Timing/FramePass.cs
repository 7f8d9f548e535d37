using R3;

namespace Drellix.Engine.Timing;

/// <summary>
/// One pass of the loop as the streams see it. Work runs in the order of its joining; what joins during a run waits for
/// the next one.
/// </summary>
sealed class FramePass(Func<long> frame) : FrameProvider
{
    IFrameRunnerWorkItem[] _items = new IFrameRunnerWorkItem[64];
    int _count;

    public override long GetFrameCount() => frame();

    public override void Register(IFrameRunnerWorkItem work)
    {
        if (_count == _items.Length) Array.Resize(ref _items, _count * 2);
        _items[_count++] = work;
    }

    public void Run()
    {
        long now = frame();
        int end = _count, kept = 0;
        for (int i = 0; i < end; i++)
        {
            var item = _items[i];
            bool goesOn = false;
            try
            {
                goesOn = item.MoveNext(now);
            }
            catch (Exception error)
            {
                Log.Error(error, "stream");
            }
            if (goesOn) _items[kept++] = item;
        }
        for (int i = end; i < _count; i++) _items[kept++] = _items[i];
        Array.Clear(_items, kept, _count - kept);
        _count = kept;
    }
}
