namespace Drellix.Desktop.Painting;

/// <summary>
/// Puts quads into few calls: those that lie side by side come in whatever order needs the fewest changes of shader, texture and
/// cut, those that lie one over the other in the order in which they were added. Its arrays grow once and are used again.
/// </summary>
public sealed class QuadOrder
{
    /// <summary>Of a call, in nanoseconds where no graphics card draws.</summary>
    const float CallCost = 30_000;

    /// <summary>Of a pixel, by <see cref="QuadFill"/>.</summary>
    static readonly float[] _pixelCosts = [3, 9, 10, 14];

    /// <summary>In pixels: alike quads that follow each other this closely, as letters do, move together.</summary>
    const float Near = 8;

    /// <summary>Quads that are drawn at once.</summary>
    public struct Call
    {
        public uint Texture;
        public QuadFill Fill;
        public Cut Cut;
        /// <summary>In pixels.</summary>
        public float Area;
        public int Count;

        /// <summary>Shapes look at no texture and so go with any.</summary>
        public readonly bool Fits(in Call other) => Cut == other.Cut && (Texture == other.Texture || Texture == 0 || other.Texture == 0);

        public void Join(in Call other)
        {
            if (Texture == 0) Texture = other.Texture;
            Area += other.Area;
            Count += other.Count;
        }
    }

    /// <summary>Alike quads, one after the other.</summary>
    struct Run
    {
        public int From, To, Call;
        public Vector2 Min, Max;

        public void Take(int quad, Vector2 min, Vector2 max)
        {
            To = quad + 1;
            Min = Vector2.Min(Min, min);
            Max = Vector2.Max(Max, max);
        }
    }

    readonly QuadMemory _kept = new();
    QuadVertex[] _quads = new QuadVertex[4 * 512];

    /// <summary>What each quad needs, by its number. The first one of a run has the needs of all of it.</summary>
    Call[] _needs = new Call[512];

    Call[] _calls = new Call[64];
    Run[] _runs = new Run[128];
    int[] _sorted = [];
    int _runCount, _callCount;

    /// <summary>A number for the textures and cuts of all quads.</summary>
    int _look;

    /// <summary>In quads.</summary>
    public int Count { get; private set; }

    public ReadOnlySpan<Call> Calls => _calls.AsSpan(0, _callCount);

    /// <summary>The numbers of the quads in the order of their calls.</summary>
    public ReadOnlySpan<int> Sorted => _sorted.AsSpan(0, Count);

    public void Clear() => Count = _runCount = _callCount = _look = 0;

    /// <summary>Whether the quads are those of the last call of <see cref="Keep"/>.</summary>
    public bool IsAsKept => _kept.Is(Corners, _look);

    ReadOnlySpan<QuadVertex> Corners => _quads.AsSpan(0, Count * 4);

    public void Keep() => _kept.Keep(Corners, _look);

    /// <summary>Room for the corners of a quad, to be filled before the next one.</summary>
    public Span<QuadVertex> Add(uint texture, QuadFill fill, Cut cut, float area)
    {
        if (Count == _needs.Length)
        {
            Array.Resize(ref _needs, Count * 2);
            Array.Resize(ref _quads, Count * 8);
        }
        _look = HashCode.Combine(_look, texture, cut);
        _needs[Count] = new Call { Texture = texture, Fill = fill, Cut = cut, Area = area, Count = 1 };
        return _quads.AsSpan(Count++ * 4, 4);
    }

    /// <summary>The corners of a quad by its number.</summary>
    public ReadOnlySpan<QuadVertex> this[int quad] => _quads.AsSpan(quad * 4, 4);

    /// <summary>Finds the <see cref="Calls"/>, and which quads belong to each.</summary>
    public void Arrange()
    {
        _runCount = _callCount = 0;
        for (int i = 0; i < Count; i++) AddToRun(i);
        for (int i = 0; i < _runCount; i++) _runs[i].Call = CallOf(i);
        JoinSmall();
        SortByCalls();
    }

    void SortByCalls()
    {
        if (_sorted.Length < Count) _sorted = new int[_needs.Length];
        int next = 0;
        for (int call = 0; call < _callCount; call++)
        {
            foreach (ref readonly var run in _runs.AsSpan(0, _runCount))
            {
                if (run.Call != call) continue;
                for (int quad = run.From; quad < run.To; quad++) _sorted[next++] = quad;
            }
        }
    }

    void AddToRun(int quad)
    {
        var corners = this[quad];
        var min = Vector2.Min(Vector2.Min(corners[0].Place, corners[1].Place), Vector2.Min(corners[2].Place, corners[3].Place));
        var max = Vector2.Max(Vector2.Max(corners[0].Place, corners[1].Place), Vector2.Max(corners[2].Place, corners[3].Place));
        if (_runCount > 0)
        {
            ref var last = ref _runs[_runCount - 1];
            ref var needs = ref _needs[last.From];
            bool isNear = Overlap(last.Min - new Vector2(Near), last.Max + new Vector2(Near), min, max);
            if (isNear && needs.Fill == _needs[quad].Fill && needs.Fits(_needs[quad]))
            {
                needs.Join(_needs[quad]);
                last.Take(quad, min, max);
                return;
            }
        }
        if (_runCount == _runs.Length) Array.Resize(ref _runs, _runCount * 2);
        _runs[_runCount++] = new Run { From = quad, To = quad + 1, Min = min, Max = max };
    }

    /// <summary>The first call that fits and in which a run lies over all that it covers.</summary>
    int CallOf(int run)
    {
        ref readonly var own = ref _runs[run];
        ref readonly var needs = ref _needs[own.From];
        int least = 0;
        for (int i = run - 1; i >= 0 && least < _callCount - 1; i--)
            if (_runs[i].Call > least && Overlap(_runs[i].Min, _runs[i].Max, own.Min, own.Max)) least = _runs[i].Call;
        for (int i = least; i < _callCount; i++)
        {
            if (_calls[i].Fill != needs.Fill || !_calls[i].Fits(needs)) continue;
            _calls[i].Join(needs);
            return i;
        }
        if (_callCount == _calls.Length) Array.Resize(ref _calls, _callCount * 2);
        _calls[_callCount] = needs;
        return _callCount++;
    }

    /// <summary>Neighbours go together where a shader that can do both costs less than another call, as with a few letters on a plate.</summary>
    void JoinSmall()
    {
        Span<int> places = stackalloc int[_callCount];
        int last = -1;
        for (int i = 0; i < places.Length; i++)
        {
            if (last >= 0 && _calls[last].Fits(_calls[i]) && Together(_calls[last], _calls[i]) is { } fill)
            {
                _calls[last].Fill = fill;
                _calls[last].Join(_calls[i]);
            }
            else _calls[++last] = _calls[i];
            places[i] = last;
        }
        for (int i = 0; i < _runCount; i++) _runs[i].Call = places[_runs[i].Call];
        _callCount = last + 1;
    }

    static QuadFill? Together(in Call one, in Call other)
    {
        bool hasOnlyPlates = one.Fill is QuadFill.Plain or QuadFill.Plate && other.Fill is QuadFill.Plain or QuadFill.Plate;
        var fill = one.Fill == other.Fill ? one.Fill : hasOnlyPlates ? QuadFill.Plate : QuadFill.Any;
        float more = one.Area * (Cost(fill) - Cost(one.Fill)) + other.Area * (Cost(fill) - Cost(other.Fill));
        return more < CallCost ? fill : null;

        static float Cost(QuadFill fill) => _pixelCosts[(int)fill];
    }

    static bool Overlap(Vector2 min, Vector2 max, Vector2 otherMin, Vector2 otherMax) =>
        min.X < otherMax.X && max.X > otherMin.X && min.Y < otherMax.Y && max.Y > otherMin.Y;
}
