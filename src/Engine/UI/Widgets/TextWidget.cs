namespace Drellix.Engine.UI.Widgets;

/// <summary>A widget with a text of its own.</summary>
public abstract class TextWidget : Widget
{
    readonly TextBlock _block = new();
    char[] _written = [];
    string? _text = "", _term;
    int _length, _termVersion;
    bool _plain, _upper, _shrink;
    bool _isOutdated = true;
    Vector2 _laidOutIn = new(float.NaN);

    /// <summary>With markup, unless the widget is plain.</summary>
    public string Text
    {
        get
        {
            FollowLanguage();
            return _text ??= new string(_written, 0, _length);
        }
        set
        {
            Write(value ?? "");
            _text = value ?? "";
        }
    }

    [Setting("Shows tags as they stand, for names and chat.")]
    public bool Plain
    {
        get => _plain;
        set => Change(ref _plain, value);
    }

    [Setting("Upper case.")]
    public bool Upper
    {
        get => _upper;
        set => Change(ref _upper, value);
    }

    [Setting("Takes a smaller type when it does not fit, then moves to and fro.")]
    public bool Shrink
    {
        get => _shrink;
        set => Change(ref _shrink, value);
    }

    /// <summary>Takes a smaller type than its style gives, so that several texts look alike; null for that of the style.</summary>
    public float? LargestFont
    {
        get;
        set
        {
            field = value;
            OutdateText();
        }
    }

    /// <summary>Size of the type after shrinking.</summary>
    public float ShownFontSize
    {
        get
        {
            LayOut();
            return _block.Font.Size;
        }
    }

    /// <summary>Size that the whole text takes, at the width that the node has.</summary>
    public Vector2 TextSize
    {
        get
        {
            LayOut();
            return _block.Size;
        }
    }

    /// <summary>Where its letters stand, in the node's own space; larger than the node when they do not fit.</summary>
    public Area TextPlace
    {
        get
        {
            var area = TextArea;
            var (size, align) = (TextSize, Look.Align);
            float left = (align & Alignment.Left) != 0 ? area.Min.X : (align & Alignment.Right) != 0 ? area.Max.X - size.X : area.Centre.X - size.X / 2;
            float foot = (align & Alignment.Bottom) != 0 ? area.Min.Y : (align & Alignment.Top) != 0 ? area.Max.Y - size.Y : area.Centre.Y - size.Y / 2;
            var corner = new Vector2(left, foot);
            return new Area(corner, corner + size);
        }
    }

    private protected TextBlock Block => _block;

    /// <summary>Where the text goes, in the node's own space.</summary>
    protected virtual Area TextArea => Rect.Area.Inside(Look.Pad);

    /// <summary>Long texts go on in another line.</summary>
    protected virtual bool Wraps => false;

    [Setting("What it says; \"@play\" is a term in the player's language.", Name = "text")]
    string Written
    {
        get => _term is null ? Text : "@" + _term;
        set
        {
            Text = value;
            if (value.Length < 2 || value[0] != '@') return;
            (_term, _termVersion) = (value[1..], 0);
        }
    }

    /// <summary>Shows letters from a buffer; equal ones cost nothing.</summary>
    public void Write(ReadOnlySpan<char> text)
    {
        _term = null;
        Keep(text);
    }

    /// <summary>Shows a number without making a string of it.</summary>
    public void Write(long number, string prefix = "", string suffix = "")
    {
        Span<char> letters = stackalloc char[prefix.Length + suffix.Length + 48];
        prefix.CopyTo(letters);
        number.TryFormat(letters[prefix.Length..], out int length, provider: System.Globalization.CultureInfo.InvariantCulture);
        suffix.CopyTo(letters[(prefix.Length + length)..]);
        Write(letters[..(prefix.Length + length + suffix.Length)]);
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        OutdateText();
    }

    protected override void OnLookChanged() => OutdateText();

    protected void OutdateText() => _laidOutIn = new Vector2(float.NaN);

    private protected void LayOut()
    {
        FollowLanguage();
        var area = TextArea;
        // A node that takes its size from its text has no width yet that could break it.
        bool hasWidth = Rect.IsSizeGiven || Rect.Anchor.IsWide;
        var room = new Vector2(hasWidth && (Wraps || _shrink) ? area.Width : float.PositiveInfinity, area.Height);
        if (!_isOutdated && _laidOutIn == room) return;
        if (_isOutdated)
        {
            _isOutdated = false;
            var written = _written.AsSpan(0, _length);
            if (_plain) _block.Set(written);
            else _block.SetMarked(written, Look.Sprites?.Icons ?? [], World.Content.Palette);
            if (_upper) _block.ToUpper();
            OnTextChanged();
        }
        _laidOutIn = room;
        var font = Look.Font;
        if (LargestFont is { } largest) font.Size = MathF.Min(font.Size, largest);
        var measure = World.UI.Measure;
        float longest = Wraps ? room.X : float.PositiveInfinity;
        _block.Layout(font, longest, measure);
        if (!_shrink || !hasWidth) return;
        while (font.Size > ThemeFont.Smallest && (_block.Size.X > area.Width + 0.5f || (_block.LineCount > 1 && _block.Size.Y > area.Height + 0.5f)))
        {
            font.Size = MathF.Max(ThemeFont.Smallest, font.Size - 2);
            _block.Layout(font, longest, measure);
        }
    }

    void Keep(ReadOnlySpan<char> text)
    {
        if (text.SequenceEqual(_written.AsSpan(0, _length))) return;
        if (_written.Length < text.Length) _written = new char[Math.Max(16, text.Length * 2)];
        text.CopyTo(_written);
        _length = text.Length;
        _text = null;
        _isOutdated = true;
    }

    void FollowLanguage()
    {
        if (_term is null || _termVersion == World.UI.TextVersion) return;
        _termVersion = World.UI.TextVersion;
        Keep(World.Texts[_term]);
    }

    /// <summary>The new text is about to be laid out.</summary>
    protected virtual void OnTextChanged()
    {
    }

    private protected void DrawText(IPainter painter, in Area area, int shown = int.MaxValue)
    {
        LayOut();
        var (first, second) = Ink;
        var tones = World.UI.Styles.Theme.Tones;
        float over = _block.Size.X - area.Width;
        if (!_shrink || over < 1 || _block.LineCount > 1)
        {
            _block.Draw(painter, area, Look.Align, first, second, tones, shown);
            return;
        }
        painter.PushClip(area.Min, area.Size);
        _block.Draw(painter, area.Moved(new Vector2(-over * ToAndFro(World.Time.RealNow, over), 0)), Alignment.Left, first, second, tones, shown);
        painter.PopClip();
    }

    /// <summary>Goes from 0 to 1 and back at a reading pace, with a rest at both ends.</summary>
    static float ToAndFro(float now, float way)
    {
        const float Rest = 1.5f, Pace = 60;
        float leg = Rest + way / Pace, at = now % (2 * leg);
        return at < leg ? MathF.Max(0, at - Rest) / (leg - Rest) : 1 - MathF.Max(0, at - leg - Rest) / (leg - Rest);
    }

    void Change(ref bool option, bool value)
    {
        if (option == value) return;
        option = value;
        _isOutdated = true;
    }
}
