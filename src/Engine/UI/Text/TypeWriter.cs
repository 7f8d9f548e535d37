namespace Drellix.Engine.UI.Text;

/// <summary>Writes the text of its label letter by letter, on real time.</summary>
public sealed class TypeWriter : Component
{
    Label? _label;
    float _typed;

    [Setting("Letters a second.")] public float Speed { get; set; } = 40;

    [Setting("What happens at each letter but spaces.")] public Calls OnLetter { get; private set; } = new();

    public bool IsTyping { get; private set; }

    /// <summary>Starts a text from its first letter.</summary>
    public void Type(string text)
    {
        _label ??= Object.GetBelow<Label>(withInactive: true);
        if (_label is null) return;
        _label.Text = text;
        (_label.Shown, _typed, IsTyping) = (0, 0, true);
        if (_label.LetterCount == 0) Finish();
    }

    /// <summary>Shows the rest at once; false when there is nothing to skip.</summary>
    public bool Skip()
    {
        if (!IsTyping) return false;
        Finish();
        return true;
    }

    protected internal override void OnFrame()
    {
        if (!IsTyping || _label is not { } label) return;
        int before = (int)_typed;
        _typed += Speed * World.Time.RealDelta;
        int now = Math.Min((int)_typed, label.LetterCount);
        label.Shown = now;
        for (int i = before; i < now && IsTyping; i++)
            if (!label.IsSpace(i)) OnLetter.Run();
        if (IsTyping && now == label.LetterCount) Finish();
    }

    void Finish()
    {
        IsTyping = false;
        _label!.Shown = int.MaxValue;
    }
}
