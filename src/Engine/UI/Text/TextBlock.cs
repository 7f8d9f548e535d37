namespace Drellix.Engine.UI.Text;

/// <summary>
/// A text in lines. Letters are kept in a buffer that only grows, so a label may show a new number in every frame without
/// leaving garbage.
/// </summary>
sealed class TextBlock
{
    /// <summary>A stretch of one line that looks alike.</summary>
    struct Run
    {
        public int Start, Length, Span, Line;
        public float X, Width;
    }

    /// <summary>From the middle of a line down to its baseline, as a share of the size.</summary>
    public const float BaselineShare = 0.364f;

    const float IconShare = 1.15f;

    readonly List<TextSpan> _spans = [];
    readonly List<Run> _runs = [];
    readonly List<float> _lines = [];
    char[] _letters = [];
    float _lineHeight;

    /// <summary>Letters without markup.</summary>
    public int Count { get; private set; }

    public ReadOnlySpan<char> Letters => _letters.AsSpan(0, Count);

    public int LineCount => _lines.Count;

    /// <summary>After <see cref="Layout"/>.</summary>
    public Vector2 Size { get; private set; }

    public FontLook Font { get; private set; }

    public void Set(ReadOnlySpan<char> text)
    {
        Reserve(text.Length);
        text.CopyTo(_letters);
        Count = text.Length;
        _spans.Clear();
        _spans.Add(default);
    }

    public void SetMarked(ReadOnlySpan<char> text, IReadOnlyList<string> icons, Palette palette)
    {
        Reserve(text.Length);
        Count = new Markup(_letters, _spans, icons, palette).Read(text);
    }

    public void ToUpper()
    {
        for (int i = 0; i < Count; i++) _letters[i] = char.ToUpperInvariant(_letters[i]);
    }

    /// <summary>Breaks the text into lines of at most the given width.</summary>
    public void Layout(in FontLook font, float width, ITextMeasure measure)
    {
        Font = font;
        _lineHeight = measure.LineHeight(font);
        _runs.Clear();
        _lines.Clear();
        float x = 0, inked = 0;
        int at = 0;
        while (at < Count)
        {
            if (_letters[at] == '\n')
            {
                EndLine();
                at++;
                continue;
            }
            int end = Breaks.After(Letters, at);
            bool isSpace = char.IsWhiteSpace(_letters[at]);
            float length = Measure(at, end, measure);
            if (x + length > width + 0.01f && !isSpace)
            {
                if (x > 0) EndLine();
                // A word longer than a line is cut where it must be.
                while (length > width && end > at + 1) length = Measure(at, end = Breaks.Before(Letters, at, end), measure);
            }
            for (int from = at; from < end;)
            {
                int to = Math.Min(end, EndOfSpan(SpanAt(from)));
                float part = Measure(from, to, measure);
                Append(from, to, x, part);
                x += part;
                from = to;
            }
            if (!isSpace) inked = x;
            at = end;
        }
        if (x > 0 || _lines.Count == 0 || _letters[Count - 1] == '\n') EndLine();
        float widest = 0;
        foreach (float line in _lines) widest = MathF.Max(widest, line);
        Size = new Vector2(widest, _lines.Count * _lineHeight);

        void EndLine()
        {
            _lines.Add(inked);
            x = inked = 0;
        }
    }

    /// <param name="tones">First and second tone of the icons that have colours of their own.</param>
    /// <param name="shown">Only so many letters, for text that is being typed.</param>
    public void Draw(IPainter painter, in Area area, Alignment align, Paint fill, Paint? second, Dictionary<string, Paint> tones, int shown = int.MaxValue)
    {
        float top = (align & Alignment.Top) != 0 ? area.Max.Y : (align & Alignment.Bottom) != 0 ? area.Min.Y + Size.Y : area.Centre.Y + Size.Y / 2;
        foreach (var run in _runs)
        {
            int length = Math.Min(run.Length, shown - run.Start);
            if (length <= 0) return;
            float free = area.Width - _lines[run.Line];
            float x = area.Min.X + run.X + ((align & Alignment.Left) != 0 ? 0 : (align & Alignment.Right) != 0 ? free : free / 2);
            float middle = top - (run.Line + 0.5f) * _lineHeight;
            var span = _spans[run.Span];
            var font = FontOf(span);
            font.Fill = span.Colour is { } colour ? colour : fill;
            if (span.Icon is { } icon)
            {
                float size = Font.Size * IconShare;
                bool hasTones = tones.TryGetValue(icon, out var own) && span.Colour is null;
                painter.Icon(new Vector2(x, middle - size / 2), new Vector2(size), icon, hasTones ? own.Top : font.Fill, hasTones ? (Paint)own.Foot : second);
            }
            else painter.Text(new Vector2(x, middle - BaselineShare * font.Size), Letters.Slice(run.Start, length), font);
        }
    }

    /// <summary>Where the caret stands behind so many letters of the first line, from the left of the text.</summary>
    public float CaretAt(int letter, ITextMeasure measure) => measure.Width(Letters[..Math.Min(letter, Count)], Font);

    void Append(int from, int to, float x, float width)
    {
        int span = SpanAt(from);
        if (_runs.Count > 0 && _runs[^1] is var last && last.Line == _lines.Count && last.Span == span
            && last.Start + last.Length == from && _spans[span].Icon is null)
        {
            _runs[^1] = last with { Length = to - last.Start, Width = last.Width + width };
            return;
        }
        _runs.Add(new Run { Start = from, Length = to - from, Span = span, Line = _lines.Count, X = x, Width = width });
    }

    float Measure(int from, int to, ITextMeasure measure)
    {
        float width = 0;
        while (from < to)
        {
            int span = SpanAt(from), end = Math.Min(to, EndOfSpan(span));
            width += _spans[span].Icon is not null ? Font.Size * IconShare : measure.Width(_letters.AsSpan(from, end - from), FontOf(_spans[span]));
            from = end;
        }
        return width;
    }

    FontLook FontOf(in TextSpan span) => span.IsBold && Font.Voice == FontVoice.Body ? Font with { Voice = FontVoice.Strong } : Font;

    int SpanAt(int letter)
    {
        int span = _spans.Count - 1;
        while (span > 0 && _spans[span].Start > letter) span--;
        return span;
    }

    int EndOfSpan(int span) => span + 1 < _spans.Count ? _spans[span + 1].Start : Count;

    void Reserve(int length)
    {
        if (_letters.Length < length) _letters = new char[Math.Max(16, length * 2)];
    }
}
